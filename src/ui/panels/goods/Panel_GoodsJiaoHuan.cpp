#include "ui/panels/goods/Panel_GoodsJiaoHuan.h"

#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/goods/CangKu.h"
#include "game/goods/GoodsFenLei.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/ZhuangBeiMsg.h"
#include "game/player/UserSettings.h"
#include "game/player/YuYanManager.h"
#include "model/Goods.h"
#include "model/User.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/framework/dialogs/Panel_sureForm.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"
#include "ui/panels/goods/Panel_Goods_CountSet.h"
#include "ui/panels/goods/comGoodsMsg.h"

namespace {

const Register<Panel_GoodsJiaoHuan> registered;

using Side = GoodsJiaoHuan::Side;
constexpr const char *kAll = "全部", *kTrade = "物品交易", *kLegion = "军团物品存取";
constexpr size_t kCells[] = {28, 35};  // above and below

// A book of a language that the player has learnt: nobody can read it.
bool IsZhangWo(const Goods& goods) {
    return goods.GName == "语言书籍" && YuYanManager::CheckYuYanIsJiHuo(goods.GFuJiaMsg);
}

}  // namespace

void Panel_GoodsJiaoHuan::OnCreate() {
    const auto heard = [this](const std::string&) {
        AudioManager::PlayYinXiao(YinXiao::翻书重);
        LoadLists(true);
    };
    btn_gPinJie->LoadButtonGroup(GoodsManager::GetGoodsPinJieList(), heard, kAll);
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
        UserManager::SaveUserSet("物品交易显示锁定", isLockedShown ? "否" : "是");
        isLockedShown = !isLockedShown;
        LoadAnNiu();
        LoadLists(true);
    });
    MyOnClick(*btn_auto, [this] {
        if (exchange->IsTrade()) Mark(exchange->AddChuShou(), "已经把符合条件的物品添加到交易列表！");
        else Mark(exchange->AddCunChu(isLockedShown), "已把仓库中存在的物品添加到存储列表中！");
    });
    MyOnClick(*btn_xiuli, [this] { TryXiuLi(); });
    MyOnClick(*btn_sure, [this] { Ask(exchange->IsAskedAbout() ? "确定要这样成交吗？" : "", [this] { DoJiaoYi(); }); });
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
                                            int currBeiLv_, const std::function<void()>& traded_) {
    currBeiLv = currBeiLv_;
    traded = traded_;
    const bool isTrade = caoZuoType == kTrade;
    if (isTrade) {
        exchange.emplace(list_up, currBeiLv);
        if (UserManager::GetUserSetByKey("交易时自动添加杂物") == "开启") exchange->AddZaWu();
        const bool isAutomatic = UserManager::GetUserSetByKey("交易时自动修理装备") == "开启";
        if (const Action repair = GoodsJiaoHuan::XiuLi(); isAutomatic && repair.Do().empty()) TellXiuLi(repair.gold);
    } else {
        exchange.emplace(caoZuoType == kLegion ? kJunTuanCangKu : kCangKu);
    }
    text_showTitle->SetText(isTrade ? kTrade : caoZuoType == kLegion ? "军团仓库" : "仓 库");
    text_wupin->SetText(Str(Grey("按住一样东西，看它是什么")));
    LoadMoney();
    text_showGouMaiBeiLv->SetText(isTrade ? Str("购买倍率：", Red(currBeiLv)) : Str());
    btn_xiuli->GetObject().SetActive(isTrade);
    tran_jinbi->SetActive(isTrade);
    btn_suoding->GetObject().SetActive(!isTrade);
    isExact = UserManager::GetUserSetByKey("交易时默认操作类型") == "精确操作";
    isLockedShown = isTrade || UserManager::GetUserSetByKey("物品交易显示锁定") == "是";
    for (auto* picker : {&btn_gPinJie, &btn_gSort}) (*picker)->SetCurrValue(kAll);
    LoadTypes();
    LoadAnNiu();
    LoadLists(true);
    DoOpenXinShouShuoMingForm(*tran_xinshoushuoming, kTrade);
}

void Panel_GoodsJiaoHuan::LoadMoney() { text_showMoney->SetText(Str("金币：", Blue(currCunDang.currUserObj->UMoney))); }

void Panel_GoodsJiaoHuan::LoadAnNiu() {
    text_auto->SetText(exchange->IsTrade() ? "自动售卖" : "自动存储");
    text_suoding->SetText(isLockedShown ? Str("显示锁定") : Str(Crimson("不显示锁定")));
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
    tran_wupin->SetActive(!class_fenye_up->HasPages());
    const auto slots = [this](Side side) {
        const int used = exchange->GetSlots(side), most = exchange->GetMaxSlots(side);
        return Str(Tinted(used > most ? "red" : "blue", used), " / ", most);
    };
    text_showKongJian_down->SetText(slots(GoodsJiaoHuan::kDown));
    const int money = exchange->GetMoney();
    text_showKongJian_up->SetText(!exchange->IsTrade() ? "空间:" + slots(GoodsJiaoHuan::kUp)
                                  : money > 0          ? Green("收入 ", money)
                                  : money < 0          ? Red("付出 ", -money)
                                                       : Str(Tinted("#4F4F4F", 0)));
}

void Panel_GoodsJiaoHuan::LoadList(Side side, bool isGuiLingIndex) {
    using Shown = GoodsJiaoHuan::Shown;
    List<Shown> shown;
    for (const Shown& each : exchange->Show(side))
        if (each.isMoving || IsShown(*each.goods)) shown.push_back(each);  // no filter hides what is to be paid
    Object& content = side == GoodsJiaoHuan::kUp ? *tran_content_up : *tran_content_down;
    com_FenYe_prefab& pager = side == GoodsJiaoHuan::kUp ? *class_fenye_up : *class_fenye_down;
    pager.LoadFenYeMessage<Shown>(
        shown,
        [this, side, &content](const List<Shown>& page) {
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
                auto& shown = goods.Get<one_goodsshow_prefab>();
                shown.LoadGoodsShow(each.goods, each.isMoving);
                shown.OnHold([this, each] { OpenGoodsMsg(*this, each.goods); });
                MyOnClick(
                    goods, [this, side, each] { Move(each.goods, side); }, 0.2f);
            });
        },
        isGuiLingIndex);
}

// Of what the shop sells, not of what the player lays there.
void Panel_GoodsJiaoHuan::LoadPrice(Object& price, const GoodsJiaoHuan::Shown& shown) const {
    price.SetActive(shown.goods && !shown.isMoving);
    if (!price.IsActive()) return;
    const Goods& goods = *shown.goods;
    const bool isKnown = IsZhangWo(goods);
    price.Child("Image_jinbi").SetActive(!isKnown);
    price.Get<Label>("comText").SetText(isKnown ? Str(Grey("已掌握"))
                                                : Str(GoodsManager::GetGoodsJiaZhi(goods) * currBeiLv));
}

void Panel_GoodsJiaoHuan::Move(const Ref<Goods>& goods, Side from) {
    AudioManager::PlayYinXiao(YinXiao::包裹翻动);
    const bool isBought = exchange->IsTrade() && from == GoodsJiaoHuan::kUp;
    const std::string note = isBought ? GetZuoQiNote(*goods) : "";
    text_wupin->SetText(
        Str(GoodsManager::GetGoodsShowName(*goods), "　",
            goods->GZhuangBeiMsg ? GoodsManager::GetShuXingLine(*goods) : GoodsManager::GetGoodsDesc(*goods->GObj_base),
            note.empty() ? "" : "\n", note));
    const auto move = [this, goods, from](int count) {
        exchange->Move(goods->GId, from, count);
        LoadLists(false);
    };
    if (isExact && goods->GCount > 1) Open<Panel_Goods_CountSet>().LoadGoodsCountSet(goods, move);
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
    const Action repair = GoodsJiaoHuan::XiuLi();
    AskAndDo(Str("确定要", Red("花费", Blue(repair.gold), "金币"), "修理所有装备吗？"), repair, [this, repair] {
        TellXiuLi(repair.gold);
        LoadMoney();
        LoadLists(false);
    });
}

void Panel_GoodsJiaoHuan::TellXiuLi(int paid) {
    AudioManager::PlayYinXiao(YinXiao::打造);
    OpenWaringForm(Str("修理装备成功！花了 ", paid, " 金币"), kDone);
}

// --- Done ---

bool Panel_GoodsJiaoHuan::DoJiaoYi() {
    const bool isTrade = exchange->IsTrade(), hasMoves = exchange->HasMoves();
    const int money = isTrade ? exchange->GetMoney() : 0;
    const List<Ref<Goods>> left = exchange->GetLeft();
    const Action deal = exchange->JiaoHuan();
    if (const std::string refusal = deal.Do(); !refusal.empty()) {
        OpenWaringForm(refusal);
        return false;
    }
    AudioManager::PlayYinXiao(isTrade ? YinXiao::拍卖成功 : YinXiao::包裹翻动);
    if (isTrade) {
        auto news = GoodsManager::GetGoodsMoveListByGoodsList(deal.gained->goods);
        if (money > 0) news.insert(news.begin(), New<GoodsMoveModel>({"金币", Str("获得金币 × ", money)}));
        PlayGoodsTiaoDong(news);
        exchange.emplace(left, currBeiLv);  // the shop stays open
        LoadMoney();
        LoadLists(false);
    } else {
        Close();
    }
    if (traded && hasMoves) traded();
    return true;
}

void Panel_GoodsJiaoHuan::DoClose() {
    AudioManager::PlayYinXiao(YinXiao::摩擦);
    if (!exchange->HasMoves()) return Close();
    if (!exchange->IsTrade()) {
        if (!DoJiaoYi()) Close();
        return;
    }
    const auto deal = [this] {
        if (DoJiaoYi()) Close();
    };
    Open<Panel_sureForm>().openTwoWays(Str("当前", Brown("交易还没有点确定"), "，是否", Red("执行交易"), "后再关闭？"),
                                       {"成 交", deal}, {"不交易", [this] { Close(); }});
}
