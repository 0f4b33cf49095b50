#include "ui/gallery/Panel_Gallery.h"

#include "core/Numbers.h"
#include "ui/framework/dialogs/GameObject_ShowTempMsg.h"
#include "ui/framework/dialogs/Panel_GetInputMsg.h"
#include "ui/framework/dialogs/Panel_comRecordSelect.h"
#include "ui/framework/dialogs/Panel_showMessage_more.h"
#include "ui/framework/widgets/comButton_withSelect.h"
#include "ui/framework/widgets/comDropdown.h"
#include "ui/framework/widgets/comLongClick.h"
#include "ui/framework/widgets/comMenuList.h"
#include "ui/framework/widgets/comMoves.h"
#include "ui/framework/widgets/comSlider_widthText.h"
#include "ui/framework/widgets/comToggle.h"

namespace {
const auto registered = Register<Panel_Gallery>("Panel_Gallery");
constexpr const char* kCell = "Prefabs/Com/comButton";

const List<Text> kNames = {"灰狼", "棕熊", "巨龙", "骷髅"};
}  // namespace

void Panel_Gallery::OnCreate() {
    pages->LoadButtonGroup([this](const std::string&) {
        for (int page = 0; page < 3; ++page)
            GetObject()
                .Child(Str("Canvas/Image_content/Image_content", page + 1))
                .SetActive(page == pages->getCurrActionBtnIndex());
    });
    LoadWidgets();
    LoadLists();
    LoadDialogs();
}

void Panel_Gallery::LoadWidgets() {
    Object& page = GetObject().Child("Canvas/Image_content/Image_content1");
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
    List<int> numbers;
    for (int i = 1; i <= 1000; ++i) numbers.push_back(i);
    const auto fill = [this](Object& cell, int number) {
        cell.Get<Label>("Text").SetText(Str("第 ", number, " 行"));
        MyOnClick(cell, [this, number] { OpenWaringForm(Str("第 ", number, " 行"), kDone); });
    };
    pager->LoadFenYeMessage<int>(numbers, [this, fill](const List<int>& page) { FillList(*rows, kCell, page, fill); });
    Object& content = all->GetObject().Child("Viewport/Content");
    all->GetObject().Get<comFenYe>().LoadFenYeList<int>(
        *all, numbers, [&content, fill](const List<int>& page) { AppendToList(content, kCell, page, fill); });
}

void Panel_Gallery::LoadDialogs() {
    const std::string text = "一支<color=#004B97>旅团</color>穿过荒原，<color=#A23400>三天三夜</color>没有停下脚步。";
    const List<std::pair<std::string, std::function<void()>>> openers = {
        {"确认", [=, this] { OpenSureForm(text, [this](bool yes) { OpenWaringForm(yes ? "是" : "否", kPlain); }); }},
        {"短消息", [=, this] { OpenMessageForm_duan(text, "", 3); }},
        {"长消息", [=, this] { OpenMessageForm_long(Str(text, "\n\n", text, text, text), "远行"); }},
        {"长确认",
         [=, this] {
             OpenAndGetFormClass<Panel_showMessage_more>("Panel_showMessage_more")
                 .LoadSureMessage(text, [this](bool yes) { OpenWaringForm(yes ? "是" : "否", kPlain); });
         }},
        {"提示", [this] { OpenWaringForm("钱不够，需要<color=blue>200</color>"); }},
        {"数量",
         [this] {
             OpenCountSetForm(
                 1, 30, [this](int count) { OpenWaringForm(Str(count), kDone); }, 8);
         }},
        {"录入",
         [this] {
             OpenAndGetFormClass<Panel_GetInputMsg>("Panel_GetInputMsg")
                 .LoadGetInputMsg([this](const std::string& typed) { OpenWaringForm(typed, kDone); }, "林小风",
                                  "输入主角名称", {"中文", "数字"});
         }},
        {"记录选择",
         [this] {
             List<Ref<ComModel>> records;
             for (const Text& name : kNames) records.push_back(New<ComModel>({.Id = name, .Value_string1 = name}));
             const auto choose = [this](const std::string& id) { OpenWaringForm(id, kDone); };
             OpenAndGetFormClass<Panel_comRecordSelect>("Panel_comRecordSelect")
                 .LoadRecordSelectMessage("选择目标", records, choose, choose, true);
         }},
        {"对话",
         [this] {
             PlayDialogEvent(
                 {New<User::DialogModel>({"左", "老猎人", "人型2105", "前面就是黑石谷了，夜里别点火。"}),
                  New<User::DialogModel>({"右", "林小风", "人型4393", "多谢，我们天亮前就<color=red>离开</color>。"})},
                 [this] { OpenWaringForm("对话结束", kPlain); });
         }},
        {"获得物品",
         [this] {
             PlayGoodsTiaoDong({New<Goods::GoodsMoveModel>({"金币", "金币 × 120"}),
                                New<Goods::GoodsMoveModel>({"生命药水", "生命药水 × 2"})});
         }},
        {"上升提示",
         [this] {
             GetObject()
                 .Parent()
                 ->Get<GameObject_ShowTempMsg>("GameObject_ShowTempMsg")
                 .LoadTempMessageList({"力量提升", "体力提升"}, 1);
         }},
        {"忙碌", [this] { DoBehindLoadingForm([this] { OpenWaringForm("完成", kDone); }); }},
    };
    FillList(*dialogs, kCell, openers, [](Object& cell, const auto& opener) {
        cell.Get<Label>("Text").SetText(opener.first);
        MyOnClick(cell, opener.second);
    });
}
