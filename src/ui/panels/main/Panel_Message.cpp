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
constexpr const char *kPlain_ = "普通", *kRuin = "遗迹地点";
}  // namespace

void Panel_Message::OnCreate() {
    MyOnClick(*btn_add, [this] { Write(nullptr); });
    pages.none = "还没有记下什么";
}

void Panel_Message::LoadMessage() {
    pages.Load([] { return currCunDang.list_message; }, "Prefabs/Main/one_message_prefab",
               [this](Object& row, const Note& note) { FillRow(row, note); });
}

void Panel_Message::FillRow(Object& row, const Note& note) {
    const bool isRuin = note->MType == kRuin;
    const std::string content = isRuin ? std::string(note->MContent) : MyTool::Typed(note->MContent);
    row.Get<Label>("comText").SetText(Str(Azure(note->MType), "：", Brown(content), "\n", Pale(note->MTime)));
    row.Child("Image_update").SetActive(!isRuin);
    MyOnClick(row.Child("Image_update"), [this, note] { Write(note); });
    MyOnClick(row.Child("Image_del"), [this, note] { Delete(note); });
    MyOnClick(row, [this, note] {
        if (note->MType == kRuin) DingWei(note);
    });
}

void Panel_Message::Write(const Note& note) {
    const auto entered = [this, note](const std::string& text) {
        if (note) UserManager::UpdateMessage(note->MId, text);
        else UserManager::AddMessage(kPlain_, text, false, "");
        OpenWaringForm(note ? "修改笔记成功！" : "添加笔记成功！", kDone);
        pages.Show(kSamePage);
    };
    Open<Panel_GetInputMsg>().LoadGetInputMsg(entered, note ? std::string(note->MContent) : "",
                                              note ? "更改笔记" : "添加笔记");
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
        if (const std::string refusal = MapManager::DingWei(note->MFuJiaMsg); !refusal.empty())
            return OpenWaringForm(refusal);
        OpenWaringForm(MapManager::GetDingWeiMsg(), kDone);
        Close();
    });
}
