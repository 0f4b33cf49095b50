#include "ui/panels/goods/Panel_BaoGuo.h"

#include <algorithm>
#include <ranges>

#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/Tints.h"
#include "engine/Stage.h"
#include "game/Kinds.h"
#include "game/goods/CangKu.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsFenLei.h"
#include "game/goods/GoodsMove.h"
#include "game/goods/GoodsNames.h"
#include "game/player/UserManager.h"
#include "model/Goods.h"
#include "model/ShuXing.h"
#include "model/User.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/framework/dialogs/Panel_GetInputMsg.h"
#include "ui/panels/goods/GoodsShiYong.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"
#include "ui/panels/heroes/Panel_ZhiYeXunZhangList.h"
#include "ui/panels/main/Panel_Main.h"
#include "ui/panels/workshops/Panel_BaoShiCangKu.h"
#include "ui/panels/workshops/Panel_Goods_CiZhuiSet.h"

struct Panel_BaoGuo::View {
    const char *name, *title, *other;  // other: what the button leads to
    const char *top, *slot;            // pictures
    CangKu storage;
};
const Panel_BaoGuo::View Panel_BaoGuo::kViews[] = {
    {"包裹", "包 裹", "仓库", "look/bag_flap", "look/pocket", kBaoGuo},
    {"仓库", "仓 库", "包裹", "look/beam", "", kCangKu},
};

namespace {

const Register<Panel_BaoGuo> registered;

constexpr const char *kAll = "全部", *kWorks = "任务";

const List<Text> kShuXing = {
    kAll,       "血量",     "血量恢复", "盾量",     "盾量恢复", "蓝量",     "蓝量恢复",     "物伤", "冰伤",
    "火伤",     "奥伤",     "暗伤",     "自然伤",   "神圣伤",   "护甲",     "冰抗",         "火抗", "奥抗",
    "暗抗",     "自然抗",   "普攻速度", "命中",     "精准",     "法穿",     "暴击",         "暴伤", "暴抗",
    "反伤",     "反击",     "追击",     "格挡",     "格挡加成", "法术格挡", "法术格挡加成", "闪避", "昏迷增强",
    "昏迷抗性", "禁锢增强", "禁锢抗性", "封印增强", "封印抗性", "混乱增强", "混乱抗性"};

bool CanBeDeleted(const Goods& gObj) {
    constexpr const char* kKept[] = {"炉石", "超级炉石", "咚克的魔术箱T200型"};
    return gObj.GIsLock == 0 && gObj.GObj_base->GType != GoodsType::宝箱 &&
           std::ranges::find(kKept, gObj.GName_base) == std::end(kKept);
}

}  // namespace

void Panel_BaoGuo::OnCreate() {
    List<Text> sorts = GoodsManager::GetGoodsSortList();
    sorts.push_back(kWorks);
    const auto load = [this](comButton_withSelect2& picker, const List<Text>& choices) {
        picker.LoadButtonGroup(
            choices,
            [this, &picker](const std::string&) {
                if (&picker != &*btnGroup_gShuXing) AudioManager::PlayYinXiao(YinXiao::翻书重);
                if (&picker == &*btnGroup_gSort) LoadCurrTypeByGSort();
                LoadGoodsList(true);
            },
            kAll);
    };
    load(*btnGroup_gPinJie, GoodsManager::GetGoodsPinJieList());
    load(*btnGroup_gShuXing, kShuXing);
    load(*btnGroup_gSort, sorts);

    btnGroup_other->LoadButtonGroup(
        {"职业勋章", "宝石仓库", "词缀仓库"},
        [this](const std::string& store) {
            if (store == "宝石仓库") Open<Panel_BaoShiCangKu>().LoadBaoShiCangKu(true);
            else if (store == "词缀仓库") Open<Panel_Goods_CiZhuiSet>().LoadCiZhuiSet(true);
            else Open<Panel_ZhiYeXunZhangList>().LoadZhiYeXunZhangList([this] { LoadBaoGuo(kViews[0].name); });
        },
        "fix");

    MyOnClick(*btn_chongzhi, [this] {
        AudioManager::PlayYinXiao(YinXiao::翻书重);
        ResetFilters();
        LoadGoodsList(false);
    });
    MyOnClick(
        *btn_zhengli,
        [this] {
            GoodsManager::AuToZhengLi(view->storage);
            LoadBaoGuo(view->name);
            AudioManager::PlayYinXiao(YinXiao::包裹翻动);
            OpenWaringForm("整理包裹完成！", kDone);
        },
        0.2f);
    MyOnClick(*btn_qiehuan, [this] {
        AudioManager::PlayYinXiao(YinXiao::包裹翻动);
        ShowView(kViews[view == &kViews[0]]);
        LoadGoodsList(false);
    });
    MyOnClick(*btn_shuoming, [this] { DoOpenXinShouShuoMingForm(*tran_xinshoutishi); });
}

void Panel_BaoGuo::DrawAhead() {
    constexpr int kMost = 300;
    constexpr Vec2 kPocket = {224, 224};
    Stage::DrawAhead("look/bag", {1944, 2906});
    for (const auto& gObj : currCunDang.list_goods_baoguo | std::views::take(kMost))
        Stage::DrawAhead(one_goodsshow_prefab::GetPicture(*gObj), kPocket);
}

void Panel_BaoGuo::LoadBaoGuo(const std::string& bName) {
    AudioManager::PlayYinXiao(YinXiao::翻书轻);
    ShowView(kViews[bName == kViews[1].name]);
    ResetFilters();
    LoadGoodsList(true);
    DoOpenXinShouShuoMingForm(*tran_xinshoutishi, "包裹");
}

void Panel_BaoGuo::ShowView(const View& next) {
    view = &next;
    text_showTitle->SetText(view->title);
    img_top->SetPicture(view->top);
    tran_shelves->SetActive(view->storage == kCangKu);
    text_btn_qiehuan->SetText(Str("切换到", view->other));
    img_btn_qiehuan->SetPicture(Str("Img_Service/", view->other));
}

// --- The list ---

void Panel_BaoGuo::ResetFilters() {
    for (auto* picker : {&btnGroup_gPinJie, &btnGroup_gShuXing, &btnGroup_gSort}) (*picker)->SetCurrValue(kAll);
    LoadCurrTypeByGSort();
}

// Each sort has types of its own.
void Panel_BaoGuo::LoadCurrTypeByGSort() {
    btnGroup_gType->LoadButtonGroup(
        GoodsManager::GetGoodsTypeListByGoodsSort(btnGroup_gSort->GetCurrValue()),
        [this](const std::string&) {
            AudioManager::PlayYinXiao(YinXiao::翻书重);
            LoadGoodsList(false);
        },
        kAll);
}

List<Ref<Goods>> Panel_BaoGuo::GetGoodsList() {
    const auto chosen = [](const std::string& choice) { return choice == kAll ? "" : choice; };
    const std::string sort = chosen(btnGroup_gSort->GetCurrValue()), type = chosen(btnGroup_gType->GetCurrValue()),
                      attribute = chosen(btnGroup_gShuXing->GetCurrValue()), grade = btnGroup_gPinJie->GetCurrValue();
    const List<Text> grades = GoodsManager::GetGoodsPinJieList();
    auto goods =
        GoodsManager::GetGoodsListByTiaoJian({.gSort = sort == kWorks ? GoodsSort::特殊 : sort,
                                              .gType = type,
                                              .gPinZhi = int(std::ranges::find(grades, grade) - grades.begin()),
                                              .gName_base = sort == kWorks ? "任务品" : "",
                                              .cangkuType = view->storage});
    if (const auto* wanted = shuxing::Find(attribute))
        std::erase_if(goods, [&](const Ref<Goods>& gObj) {
            return GoodsManager::CheckIsZhuangBei(gObj->GObj_base) &&
                   wanted->In(*gObj->GZhuangBeiMsg->GFuJiaShuXing) == 0;
        });
    std::ranges::stable_sort(goods, {},
                             [](const Ref<Goods>& gObj) { return std::string_view(gObj->GObj_base->GType); });
    return goods;
}

void Panel_BaoGuo::LoadGoodsList(bool isGuiLingIndex) {
    text_showMoney->SetText(Str("金币：", Blue(currCunDang.currUserObj->UMoney)));
    const int slots = UserManager::GetBaoGuoGeZiMaxCount(view->storage);
    text_kongjian->SetText(
        Str(Blue(GoodsManager::GetCurrUseingKongJianByPosition(view->storage)), "  / ", Brown(slots)));
    for (auto* picker : {&btnGroup_gPinJie, &btnGroup_gShuXing, &btnGroup_gSort, &btnGroup_gType})
        (*picker)
            ->Part("Image_show")
            .Get<Image>()
            .SetPicture((*picker)->GetCurrValue() == kAll ? "look/pill" : "look/pill_chosen");

    List<Ref<Goods>> goods = GetGoodsList();
    goods.resize(size_t(std::max(0, slots)));
    class_fenye->LoadFenYeMessage<Ref<Goods>>(
        goods,
        [this](const List<Ref<Goods>>& page) {
            FillList(*tran_content, "Prefabs/Main/one_goodsgezi_prefab", page,
                     [this](Object& cell, const Ref<Goods>& gObj) {
                         cell.Get<Image>().SetPicture(view->slot);
                         Object& shown = cell.Child("one_goodsshow_prefab");
                         shown.SetActive(gObj != nullptr);
                         if (!gObj) return;
                         cell.SetName(gObj->GName_base);
                         shown.Get<one_goodsshow_prefab>().LoadGoodsShow(gObj);
                         MyOnClick(
                             shown, [this, gObj] { OpenGoods(gObj); }, 0.1f);
                     });
        },
        isGuiLingIndex);
}

// --- One of them ---

void Panel_BaoGuo::OpenGoods(const Ref<Goods>& gObj) {
    const bool isZhuangBei = GoodsManager::CheckIsZhuangBei(gObj->GObj_base);
    comButtonMenu::Menu menu;
    if (view->storage == kBaoGuo) {
        const char* what = isZhuangBei ? "装备" : "物品";
        if (gObj->GIsLock) menu["解锁物品"] = Olive("解锁", what);
        else menu["锁定物品"] = Rust("锁定", what);
        if (CanBeDeleted(*gObj)) menu["删除物品"] = Red("删除", what);
        for (const auto* use : GoodsShiYong::FindAll(*gObj)) menu[use->key] = use->label;
    }
    const auto chosen = [this, gObj](const std::string& key) { Do(key, gObj); };
    OpenGoodsMsg(*this, gObj, menu, chosen);
}

void Panel_BaoGuo::Do(const std::string& key, const Ref<Goods>& gObj) {
    if (key == "删除物品") return DelGoods(gObj);
    if (key == "锁定物品" || key == "解锁物品") {
        GoodsManager::LockGoodsOrNot(gObj->GId, key == "锁定物品");
        return AudioManager::PlayYinXiao(YinXiao::开关);
    }
    const auto* use = GoodsShiYong::Find(*gObj, key);
    if (!use) return;
    use->use(Beside<Panel_Main>(), gObj);
    if (use->closesBag) Close();
}

void Panel_BaoGuo::DelGoods(const Ref<Goods>& gObj) {
    constexpr const char* kCode = "744";
    AudioManager::PlayYinXiao(YinXiao::包裹翻动);
    const std::string name = GoodsManager::GetGoodsShowName(*gObj);
    const auto entered = [=, this](const std::string& text) {
        if (text != kCode) return OpenWaringForm("验证失败，操作中止！");
        GoodsManager::DelGoodsOne(*gObj);
        LoadBaoGuo(view->name);
        OpenWaringForm(name + "已被删除！");
        AudioManager::PlayYinXiao(YinXiao::包裹翻动);
    };
    Ask(Str("确定要", Red("删除 ", name, " × ", Blue(gObj->GCount), " "), "吗？"),
        [=, this] { Open<Panel_GetInputMsg>().LoadGetInputMsg(entered, "", Str("请输入“", Red(kCode), "”确认")); });
}
