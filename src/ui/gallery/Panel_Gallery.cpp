#include "ui/gallery/Panel_Gallery.h"

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "model/ComModel.h"
#include "model/FireFangAn.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/User.h"
#include "ui/framework/cells/Image_showZhenFa.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/framework/cells/one_heroDuiWu_prefab.h"
#include "ui/framework/cells/one_heroShow_prefab.h"
#include "ui/framework/cells/one_heroselect_prefab.h"
#include "ui/framework/cells/one_skill_show_prefab.h"
#include "ui/framework/dialogs/GameObject_ShowTempMsg.h"
#include "ui/framework/dialogs/Panel_GetInputMsg.h"
#include "ui/framework/dialogs/Panel_comRecordSelect.h"
#include "ui/framework/widgets/comButton_withSelect.h"
#include "ui/framework/widgets/comDropdown.h"
#include "ui/framework/widgets/comLongClick.h"
#include "ui/framework/widgets/comMenuList.h"
#include "ui/framework/widgets/comMoves.h"
#include "ui/framework/widgets/comSlider_widthText.h"
#include "ui/framework/widgets/comToggle.h"
#include "ui/gallery/Panel_GalleryBench.h"
#include "ui/panels/heroes/Image_zhanwei_prefab.h"

namespace {
const Register<Panel_Gallery> registered;
constexpr const char* kCell = "Prefabs/Com/comButton";

const List<Text> kNames = {"灰狼", "棕熊", "巨龙", "骷髅"};
}  // namespace

void Panel_Gallery::OnCreate() {
    pages->LoadButtonGroup([this](const std::string&) {
        for (int page = 0; page < 4; ++page)
            Part(Str("Image_content", page + 1)).SetActive(page == pages->getCurrActionBtnIndex());
    });
    LoadWidgets();
    LoadLists();
    LoadDialogs();
    LoadCells();
}

void Panel_Gallery::LoadWidgets() {
    Object& page = Part("Image_content1");
    const auto tell = [this](const char* what) {
        return [this, what](const std::string& text) { Say(Str(what, "：", text)); };
    };
    page.Get<comToggle>("comToggle").LoadToggleGroup_DanXuan("乙", tell("单选"));
    page.Get<comToggle_duoxuan>("comToggle_duoxuan").LoadToggleGroup_DuoXuan("甲,丙", tell("多选"));
    page.Get<comDropdown>("comDropdown").LoadDropdownList(kNames, tell("下拉"));
    page.Get<comSlider_widthText>("comSlider_widthText")
        .LoadSliderCtr(
            0, 10, [this](float value) { Say(Str("滑块：", value)); }, 5);
    page.Get<comButton_withSelect2>("comButton_withSelect2").LoadButtonGroup(kNames, tell("选择"));
    page.Get<comButton_withSelect3>("comButton_withSelect3").LoadButtonGroup(kNames, tell("选择"), "巨龙");
    page.Get<comButtonGroup_dongtai>("comButtonGroup_dongtai")
        .LoadBtnGroup_dongtai(
            {{"a", "全部"}, {"b", "武器"}, {"c", "防具"}, {"d", "饰品"}, {"e", "材料"}, {"f", "制品"}, {"g", "杂物"}},
            tell("分类"));
    page.Get<comMenuList>("comMenuList").LoadComMenuList({{"查看", ""}, {"解雇", "red"}}, tell("菜单"));
    auto& longClick = page.Get<comLongClick>("longClick");
    longClick.invokeOnce = true;
    longClick.onPress.push_back([this] { Say("长按"); });
    MyOnClick(page.Child("doudong"), [&page] { page.Get<com_doudong_prefab>("doudong").loadDouDong(true); });
}

void Panel_Gallery::LoadLists() {
    List<int> thousand;
    for (int i = 1; i <= 1000; ++i) thousand.push_back(i);
    const auto fill = [this](Object& cell, int number) {
        cell.Get<Label>("Text").SetText(Str("第 ", number, " 行"));
        MyOnClick(cell, [this, number] { OpenWaringForm(Str("第 ", number, " 行"), kDone); });
    };
    numbers.Load(thousand, kCell, fill);
    Object& content = all->GetObject().Child("Viewport/Content");
    all->GetObject().Get<comFenYe>().LoadFenYeList<int>(
        *all, thousand, [&content, fill](const List<int>& page) { AppendToList(content, kCell, page, fill); });
}

void Panel_Gallery::LoadDialogs() {
    const std::string text = Str("一支", Azure("旅团"), "穿过荒原，", Rust("三天三夜"), "没有停下脚步。");
    const List<std::pair<std::string, std::function<void()>>> openers = {
        {"确认", [=, this] { Ask(text, [this] { OpenWaringForm("是", kPlain); }); }},
        {"短消息", [=, this] { OpenMessageForm_duan(text, "", 3); }},
        {"长消息", [=, this] { OpenMessageForm_long(Str(text, "\n\n", text, text, text), "远行"); }},
        {"提示", [this] { OpenWaringForm(Str("钱不够，需要", Blue(200))); }},
        {"数量",
         [this] {
             OpenCountSetForm(
                 1, 30, [this](int count) { OpenWaringForm(Str(count), kDone); }, 8);
         }},
        {"录入",
         [this] {
             Open<Panel_GetInputMsg>().LoadGetInputMsg(
                 [this](const std::string& typed) { OpenWaringForm(typed, kDone); }, "林小风", "输入主角名称",
                 {"中文", "数字"});
         }},
        {"记录选择",
         [this] {
             List<Ref<ComModel>> records;
             for (const Text& name : kNames) records.push_back(New<ComModel>({.Id = name, .Value_string1 = name}));
             const auto choose = [this](const std::string& id) { OpenWaringForm(id, kDone); };
             Open<Panel_comRecordSelect>().LoadRecordSelectMessage("选择目标", records, choose, choose, true);
         }},
        {"对话",
         [this] {
             PlayDialogEvent(
                 {New<DialogModel>({"左", "老猎人", "人型2105", "前面就是黑松谷了，夜里别点火。"}),
                  New<DialogModel>({"右", "林小风", "人型4393", Str("多谢，我们天亮前就", Red("离开"), "。")})},
                 [this] { OpenWaringForm("对话结束", kPlain); });
         }},
        {"获得物品",
         [this] {
             PlayGoodsTiaoDong(
                 {New<GoodsMoveModel>({"金币", "金币 × 120"}), New<GoodsMoveModel>({"生命药水", "生命药水 × 2"})});
         }},
        {"上升提示",
         [this] {
             GetObject()
                 .Parent()
                 ->Get<GameObject_ShowTempMsg>("GameObject_ShowTempMsg")
                 .LoadTempMessageList({"力量提升", "体力提升"}, 1);
         }},
        {"制造台", [this] { Open<Panel_GalleryBench>(); }},
        {"工作台", [this] { Open<Panel_GalleryBenches>(); }},
        {"忙碌", [this] { DoBehindLoadingForm([this] { OpenWaringForm("完成", kDone); }); }},
    };
    FillList(*dialogs, kCell, openers, [](Object& cell, const auto& opener) {
        cell.Get<Label>("Text").SetText(opener.first);
        MyOnClick(cell, opener.second);
    });
}

// Each cell in the states that a list can bring it into.
void Panel_Gallery::LoadCells() {
    const auto item = [](const char* name, int quality, int count) {
        const auto row = Goods_BaseManager::CreateGoodsBaseByName_base(name);
        return New<Goods>({.GName_base = name, .GObj_base = row, .GName = name, .GPinZhi = quality, .GCount = count});
    };
    List<Ref<Goods>> goods = {nullptr,
                              item("铁矿石", 1, 1),
                              item("银铃草", 1, 999),
                              item("初级生命药水", 2, 1250),
                              item("闪耀蓝色宝石", 4, 25999),
                              item("制式长剑3", 3, 1),
                              item("制式板甲7", 5, 1),
                              item("炉石", 6, 1)};
    goods[5]->GZhuangBeiMsg = New<ZhuangBei_Msg>({.GJiPinValue = 7, .GQiHeDu = 3});
    goods[6]->GZhuangBeiMsg = New<ZhuangBei_Msg>({.GCount_xing = 4});
    goods[7]->GIsLock = 1;
    FillList(cells->Child("goods"), "Prefabs/Main/one_goodsshow_prefab", goods,
             [&](Object& cell, const Ref<Goods>& gObj) {
                 cell.Get<one_goodsshow_prefab>().LoadGoodsShow(gObj, gObj == goods[2]);
             });

    const auto hero = [](const char* id, const char* name, const char* zhiYe, const char* face) {
        return New<Hero_save>({.HId = id,
                               .HSort = ZhongZu::人类,
                               .HZhiYe = zhiYe,
                               .HName = name,
                               .HName_base = "人类战士",
                               .HPinJie = 2,
                               .HLevel = 12,
                               .HJingYan = 5000,
                               .HCurrPrecent_Xue = 80,
                               .HCurrPrecent_Lan = 45,
                               .HJingLi = 60,
                               .HImg_face = face});
    };
    const List<Ref<Hero_save>> heroes = {hero("a", "林小风", "战士", "人型4393"),
                                         hero("b", "木骨", "猎人", "人型11288"), hero("c", "团子", "德鲁伊", "野兽101"),
                                         hero("d", "一个名字很长很长的法师", "法师", "人型3344")};
    heroes[1]->HZhuanYe = "采矿";
    heroes[1]->HIsGuYongBing = 1;
    heroes[2]->HIsLock = 1;
    heroes[2]->HSkill_BeiDoneStr = "回春光环_3";
    heroes[3]->HPinJie = 5;
    const auto plan = New<FireFangAn>({.FName = "方案1"});
    plan->FRecordList = {New<FangAnRecord>({"a", 3, 5}), New<FangAnRecord>({"c", 2, 6})};
    CunDangManager::currCunDangName = "gallery";  // moving a token saves the plan
    Change<&CunDang::currUserObj>() = New<User>({.UMoney = 12480, .UFangAnName = plan->FName});
    Change<&CunDang::list_FireFangAn>() = {plan};
    Change<&CunDang::list_HeroSave>() = heroes;
    FillList(cells->Child("heroes"), "Prefabs/Main/one_heroShow_prefab", heroes,
             [&](Object& cell, const Ref<Hero_save>& hObj) {
                 cell.Get<one_heroShow_prefab>().LoadHeroShow(hObj, plan, hObj == heroes[0]);
             });

    Object& skills = cells->Child("skills");
    const auto slot = [&]() -> one_skill_show_prefab& {
        return CreateGameObj_fromPool("Prefabs/Main/one_skill_show_prefab", skills).Get<one_skill_show_prefab>();
    };
    slot().LoadSkillShow_pugong(true);
    slot().LoadSkillShow_zhudong(Skill_BaseManager::CreateSkill_ZhuDongByName("火球术", 3), true);
    slot().LoadSkillShow_zhudong({});
    slot().LoadSkillShow_beidong(Skill_BaseManager::CreateSkill_BeiDongByName("连击", 4));
    slot().LoadSkillShow_beidong(Skill_BaseManager::CreateSkill_BeiDongByName("火球术·点燃", 2));
    slot().LoadSkillShow_juntuan(Skill_BaseManager::CreateSkill_JunTuanByName("团·火雨", 2));

    Object& rows = cells->Child("rows");
    AppendToList(rows, "Prefabs/Main/one_heroDuiWu_prefab", heroes,
                 [](Object& cell, const auto& hObj) { cell.Get<one_heroDuiWu_prefab>().LoadHeroDuiWuShow(hObj); });
    CreateGameObj_fromPool("Prefabs/Main/one_heroselect_prefab", rows)
        .Get<one_heroselect_prefab>()
        .LoadHeroSelectForSingel();
    const auto picked = New<Hero>({});
    picked->HName = "林小风";
    picked->HSort = ZhongZu::人类;
    picked->HZhiYe = ZhiYe::战士;
    picked->HPinJie = 3;
    picked->HImg_face = "人型4393";
    CreateGameObj_fromPool("Prefabs/Main/one_heroselect_prefab", rows)
        .Get<one_heroselect_prefab>()
        .LoadHeroSelectForRecord(
            picked, [this](const Ref<Hero>& hObj) { OpenWaringForm(hObj->HName, kDone); },
            [this] { OpenWaringForm("换人", kPlain); });

    cells->Get<Image_showZhenFa>("formation")
        .LoadShowZhenFa({New<ZuoBiao>({1, 3}), New<ZuoBiao>({2, 2}), New<ZuoBiao>({2, 4})});
    cells->Get<Image_zhanwei_prefab>("grid").LoadZhanWei(
        [this](const auto& hObj) { OpenWaringForm(hObj->HName, kPlain); });
}
