#include "ui/panels/goods/Panel_GoodsJiaoHuan.h"

#include <algorithm>

#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/goods/CangKu.h"
#include "game/goods/GoodsFenLei.h"
#include "game/goods/GoodsNames.h"
#include "game/player/UserSettings.h"
#include "model/Goods.h"
#include "model/User.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/framework/dialogs/Panel_sureForm.h"
#include "ui/panels/goods/Panel_Goods_CountSet.h"

namespace {

const Register<Panel_GoodsJiaoHuan> registered;

using Side = GoodsJiaoHuan::Side;
constexpr const char *kAll = "全部", *kTrade = "物品交易", *kLegion = "军团物品存取";
constexpr size_t kCells[] = {28, 35};  // above and below

}  // namespace

void Panel_GoodsJiaoHuan::OnCreate() {
    const auto heard = [this](const std::string&) {
        AudioManager::PlayYinXiao(YinXiao::翻书重);
        LoadLists(true);
    };
    btn_gPinJie->LoadButtonGroup(
        GoodsManager::GetGoodsPinJieList(), [this](const std::string&) { LoadLists(true); }, kAll);
    btn_gSort->LoadButtonGroup(
        GoodsManager::GetGoodsSortList(),
        [this, heard](const std::string& sort) {
            LoadTypes();
            heard(sort);
        },
        kAll);
    MyOnClick(*btn_chongzhi, [this] {
        AudioManager::PlayYinXiao(YinXiao::翻书重);
        for (auto* picker : {&btn_gPinJie, &btn_gSort}) (*picker)->SetCurrValue(kAll);
        LoadTypes();
        LoadLists(true);
    });
    MyOnClick(*btn_caozuoType, [this] {
        AudioManager::PlayYinXiao(YinXiao::点击);
        isExact = !isExact;
        LoadAnNiu();
    });
    MyOnClick(*btn_suoding, [this] {
        UserManager::SaveUserSet(Setting::物品交易显示锁定, isLockedShown ? "否" : "是");
        isLockedShown = !isLockedShown;
        LoadAnNiu();
        LoadLists(true);
    });
    MyOnClick(*btn_auto, [this] {
        if (exchange->IsTrade()) Mark(exchange->AddChuShou(), "已经把符合条件的物品添加到交易列表！");
        else Mark(exchange->AddCunChu(), "已把仓库中存在的物品添加到存储列表中！");
    });
    MyOnClick(*btn_xiuli, [this] { TryXiuLi(); });
    MyOnClick(*btn_sure, [this] { DoJiaoYi(); });
    MyOnClick(*btn_close, [this] { DoClose(); });
    MyOnClick(*btn_shuoming, [this] { DoOpenXinShouShuoMingForm(*tran_xinshoushuoming); });
}

void Panel_GoodsJiaoHuan::LoadTypes() {
    btn_gType->LoadButtonGroup(
        GoodsManager::GetGoodsTypeListByGoodsSort(btn_gSort->GetCurrValue()),
        [this](const std::string&) {
            AudioManager::PlayYinXiao(YinXiao::包裹翻动);
            LoadLists(true);
        },
        kAll);
}

void Panel_GoodsJiaoHuan::LoadGoodsJiaoHuan(const std::string& caoZuoType, const List<Ref<Goods>>& list_up,
                                            const std::string& hostFace, int currBeiLv_,
                                            const std::function<void()>& traded_) {
    img_host->SetPicture(hostFace);
    currBeiLv = currBeiLv_;
    traded = traded_;
    const bool isTrade = caoZuoType == kTrade;
    if (isTrade) {
        offered = list_up;
        exchange.emplace(offered, currBeiLv);
        if (UserManager::GetUserSetByKey(Setting::交易时自动添加杂物) == "开启") exchange->AddZaWu();
        const bool isAutomatic = UserManager::GetUserSetByKey(Setting::交易时自动修理装备) == "开启";
        if (isAutomatic && GoodsJiaoHuan::XiuLiZhuangBei().Do().empty()) return BeginAgain();
    } else {
        exchange.emplace(caoZuoType == kLegion ? kJunTuanCangKu : kCangKu);
    }
    text_showTitle->SetText(isTrade ? kTrade : caoZuoType == kLegion ? "军团仓库" : "仓库");
    text_showMoney->SetText(Str("金币：", Blue(currCunDang.currUserObj->UMoney)));
    text_showGouMaiBeiLv->SetText(isTrade ? Str("购买倍率：", Red(currBeiLv)) : Str());
    btn_xiuli->GetObject().SetActive(isTrade);
    tran_jinbi->SetActive(isTrade);
    btn_suoding->GetObject().SetActive(!isTrade);
    isExact = UserManager::GetUserSetByKey(Setting::交易时默认操作类型) == "精确操作";
    isLockedShown = isTrade || UserManager::GetUserSetByKey(Setting::物品交易显示锁定) == "是";
    for (auto* picker : {&btn_gPinJie, &btn_gSort}) (*picker)->SetCurrValue(kAll);
    LoadTypes();
    LoadAnNiu();
    LoadLists(true);
    DoOpenXinShouShuoMingForm(*tran_xinshoushuoming, kTrade);
}

void Panel_GoodsJiaoHuan::LoadAnNiu() {
    text_auto->SetText(exchange->IsTrade() ? "自动售卖" : "自动存储");
    text_suoding->SetText(isLockedShown ? Str("[显示锁定]") : Str(Crimson("[不显示锁定]")));
    text_caozuoType->SetText(isExact ? Str(Azure("精确操作")) : Str(Rust("批量操作")));
}

// --- The lists ---

bool Panel_GoodsJiaoHuan::IsShown(const Goods& goods) {
    const auto fits = [](const std::string& choice, std::string_view value) {
        return choice == kAll || choice == value;
    };
    return (isLockedShown || goods.GIsLock == 0) && fits(btn_gPinJie->GetCurrValue(), Str(goods.GPinZhi, "阶")) &&
           fits(btn_gSort->GetCurrValue(), goods.GObj_base->GSort) &&
           fits(btn_gType->GetCurrValue(), goods.GObj_base->GType);
}

void Panel_GoodsJiaoHuan::LoadLists(bool isGuiLingIndex) {
    LoadList(GoodsJiaoHuan::kUp, isGuiLingIndex);
    LoadList(GoodsJiaoHuan::kDown, isGuiLingIndex);
    const auto slots = [this](Side side) {
        const int used = exchange->GetPinGuCountByType(side), most = exchange->GetMaxSlots(side);
        return Str(Tinted(used > most ? "red" : "blue", used), " / ", most);
    };
    text_showKongJian_down->SetText(slots(GoodsJiaoHuan::kDown));
    const int money = exchange->GetTotMoneyGet();
    text_showKongJian_up->SetText(!exchange->IsTrade() ? "空间:" + slots(GoodsJiaoHuan::kUp)
                                  : money > 0          ? Green(money)
                                  : money < 0          ? Red(money)
                                                       : Str(Tinted("#4F4F4F", 0)));
}

void Panel_GoodsJiaoHuan::LoadList(Side side, bool isGuiLingIndex) {
    using Shown = GoodsJiaoHuan::Shown;
    List<Shown> shown;
    for (const Shown& each : exchange->Show(side))
        if (IsShown(*each.goods)) shown.push_back(each);
    Object& content = side == GoodsJiaoHuan::kUp ? *tran_content_up : *tran_content_down;
    com_FenYe_prefab& pager = side == GoodsJiaoHuan::kUp ? *class_fenye_up : *class_fenye_down;
    pager.LoadFenYeMessage<Shown>(
        shown,
        [this, side, &content](const List<Shown>& page) {
            if (side == GoodsJiaoHuan::kUp) LoadHost(page.size());
            List<Shown> cells = page;
            cells.resize(kCells[side]);
            const bool isShop = side == GoodsJiaoHuan::kUp && exchange->IsTrade();
            const auto* prefab = isShop ? "Prefabs/Main/one_huojia_prefab" : "Prefabs/Main/one_goodsgezi_prefab";
            FillList(content, prefab, cells, [&](Object& cell, const Shown& each) {
                if (isShop) LoadPrice(cell.Child("Image_price"), each);
                else cell.Get<Image>().SetPicture(side == GoodsJiaoHuan::kUp ? "" : "look/pocket");
                Object& goods = cell.Child("one_goodsshow_prefab");
                goods.SetActive(bool(each.goods));
                if (!each.goods) return;
                cell.SetName(each.goods->GName_base);
                goods.Get<one_goodsshow_prefab>().LoadGoodsShow(each.goods, each.isMoving);
                MyOnClick(
                    goods, [this, side, each] { Move(each.goods, side); }, side == GoodsJiaoHuan::kUp ? 0.2f : 0.4f);
            });
        },
        isGuiLingIndex);
}

// Seen before the lowest shelves, as large as they are free.
void Panel_GoodsJiaoHuan::LoadHost(size_t shown) {
    constexpr size_t kShelves = 4, kOnOne = 7;
    constexpr float kShelf = 258;
    const size_t free = kShelves - (shown + kOnOne - 1) / kOnOne;
    img_host->GetObject().SetActive(free >= 2);
    Box box = img_host->GetObject().GetBox();
    box.width = box.height = kShelf * float(std::min<size_t>(free, 3));
    img_host->GetObject().SetBox(box);
}

// Of what the shop sells, not of what the player lays there.
void Panel_GoodsJiaoHuan::LoadPrice(Object& price, const GoodsJiaoHuan::Shown& shown) const {
    price.SetActive(shown.goods && !shown.isMoving);
    if (price.IsActive())
        price.Get<Label>("comText").SetText(Str(GoodsManager::GetGoodsJiaZhi(*shown.goods) * currBeiLv));
}

void Panel_GoodsJiaoHuan::Move(const Ref<Goods>& goods, Side from) {
    AudioManager::PlayYinXiao(YinXiao::包裹翻动);
    const auto move = [this, goods, from](int count) {
        exchange->Move(goods->GId, from, count);
        LoadLists(false);
    };
    if (isExact) Open<Panel_Goods_CountSet>().LoadGoodsCountSet(goods, move);
    else move(goods->GCount);
}

void Panel_GoodsJiaoHuan::Mark(bool hasAdded, const char* done) {
    if (!hasAdded) return OpenWaringForm("没找到符合条件的物品！", kDone);
    AudioManager::PlayYinXiao(YinXiao::包裹翻动);
    LoadLists(true);
    OpenWaringForm(done, kDone);
}

// --- Repairs ---

void Panel_GoodsJiaoHuan::TryXiuLi() {
    const Action repair = GoodsJiaoHuan::XiuLiZhuangBei();
    if (Refuses({.refusal = repair.refusal})) return;
    AskAndDo(Str("确定要", Red("花费", Blue(repair.gold), "金币"), "修理所有装备吗？"), repair,
             [this] { BeginAgain(); });
}

// After a repair: nothing is marked any more, but for junk that is marked by itself.
void Panel_GoodsJiaoHuan::BeginAgain() {
    AudioManager::PlayYinXiao(YinXiao::打造);
    AudioManager::PlayYinXiao(YinXiao::翻书轻);
    LoadGoodsJiaoHuan(kTrade, offered, img_host->PicturePath(), currBeiLv, traded);
    if (traded) traded();
    OpenWaringForm("修理装备成功！", kDone);
}

// --- Done ---

void Panel_GoodsJiaoHuan::DoJiaoYi() {
    const bool isTrade = exchange->IsTrade();
    const int money = isTrade ? exchange->GetTotMoneyGet() : 0;
    const Action deal = exchange->JiaoHuan();
    Do(deal, [=, this] {
        AudioManager::PlayYinXiao(isTrade ? YinXiao::拍卖成功 : YinXiao::包裹翻动);
        if (isTrade) {
            auto news = GoodsManager::GetGoodsMoveListByGoodsList(deal.gained->goods);
            if (money > 0) news.insert(news.begin(), New<GoodsMoveModel>({"金币", Str("获得金币 × ", money)}));
            PlayGoodsTiaoDong(news);
        }
        if (traded) traded();
        Close();
    });
}

void Panel_GoodsJiaoHuan::DoClose() {
    AudioManager::PlayYinXiao(YinXiao::摩擦);
    if (!exchange->HasMoves()) return Close();
    if (!exchange->IsTrade()) {
        if (exchange->JiaoHuan().Do().empty()) {
            AudioManager::PlayYinXiao(YinXiao::包裹翻动);
            if (traded) traded();
        }
        return Close();
    }
    const auto deal = [this] {
        DoJiaoYi();
        Close();
    };
    Open<Panel_sureForm>().openTwoWays(Str("当前", Brown("交易还没有点确定"), "，是否", Red("执行交易"), "后再关闭？"),
                                       {"成 交", deal}, {"不交易", [this] { Close(); }});
}
