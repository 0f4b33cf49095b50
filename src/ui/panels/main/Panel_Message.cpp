#include "ui/panels/main/Panel_Message.h"

#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/player/UserLists.h"
#include "game/world/MapLuJing.h"
#include "game/world/TanSuoYiJiManager.h"
#include "model/User.h"
#include "ui/framework/dialogs/Panel_GetInputMsg.h"

namespace {
const Register<Panel_Message> registered;
constexpr const char *kPlain_ = "普通", *kRuin = "遗迹地点", *kNew = "新建";
}  // namespace

void Panel_Message::LoadMessage() {
    const auto notes = [] {
        auto list = currCunDang.list_message;
        list.push_back(New<MessageModel>({.MType = kNew, .MContent = "添加新的信息"}));
        return list;
    };
    pages.Load(notes, "Prefabs/Main/one_message_prefab", [this](Object& row, const Note& note) { FillRow(row, note); });
}

void Panel_Message::FillRow(Object& row, const Note& note) {
    const bool isRuin = note->MType == kRuin;
    const std::string content = isRuin ? std::string(note->MContent) : MyTool::Typed(note->MContent),
                      time = note->MTime.empty() ? "" : Str("    [", Pale(note->MTime), "]");
    row.Get<Label>("comText").SetText(Str(Azure(note->MType), "：", Brown(content), time));
    row.Child("Image_update").SetActive(!isRuin);
    row.Child("Image_del").SetActive(note->MType != kNew);
    MyOnClick(row.Child("Image_update"), [this, note] { Write(note); });
    MyOnClick(row.Child("Image_del"), [this, note] { Delete(note); });
    MyOnClick(row, [this, note] {
        if (note->MType == kRuin) DingWei(note);
    });
}

void Panel_Message::Write(const Note& note) {
    const bool isNew = note->MType == kNew;
    const auto entered = [=, this](const std::string& text) {
        if (isNew) UserManager::AddMessage(kPlain_, text, false, "");
        else UserManager::UpdateMessage(note->MId, text);
        OpenWaringForm(isNew ? "添加笔记成功！" : "修改笔记成功！", kDone);
        pages.Show(kSamePage);
    };
    Open<Panel_GetInputMsg>().LoadGetInputMsg(entered, isNew ? "" : std::string(note->MContent),
                                              isNew ? "添加笔记" : "更改笔记");
}

void Panel_Message::Delete(const Note& note) {
    const char* what = note->MType == kRuin ? "遗迹地点" : "笔记";
    Ask(Str("确定要", Red("删除当前", what), "吗？"), [=, this] {
        if (note->MType == kRuin) TanSuoYiJiManager::DelOneYiJiDiDianModel(note->MId);
        UserManager::DelMessage(note->MId);  // a ruin's note goes with it
        OpenWaringForm(Str("删除", what, "成功！"), kDone);
        pages.Show(kSamePage);
    });
}

void Panel_Message::DingWei(const Note& note) {
    Ask(Str("确定要", Red("定位到"), Brown(note->MFuJiaMsg), "吗？"), [=, this] {
        if (const std::string refusal = MapManager::DoDingWei(note->MFuJiaMsg); !refusal.empty())
            return OpenWaringForm(refusal);
        OpenWaringForm("已经成功定位到" + Brown(note->MFuJiaMsg), kPlain);
        Close();
    });
}
