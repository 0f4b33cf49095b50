#include "ui/framework/dialogs/GameObject_dialog.h"

#include "core/AudioManager.h"
#include "core/Numbers.h"
#include "engine/Input.h"
#include "model/User.h"

namespace {
const Register<GameObject_dialog> registered;
const Register<Image_dialog> registeredBox;

constexpr float kPause = 0.5f;  // between two lines
constexpr float kGuard = 0.4f;  // one tap too many doesn't reach what opened behind the last line
}  // namespace

void GameObject_dialog::LoadDialogEvent(const List<Ref<DialogModel>>& list, std::function<void()> action) {
    if (list.empty()) return action();
    scenes.push_back({list, std::move(action)});
    GetObject().MoveToFront();
    if (scenes.size() > 1) return;
    Input::Opened(GetObject());
    LoadDialogCurr();
}

void GameObject_dialog::LoadDialogCurr() {
    const auto& line = scenes.front().lines.at(currIndex);
    Image_dialog& box = line->DShowWay == "左" ? *tran_dialog_left : *tran_dialog_right;
    tran_zhezhao->SetActive(true);
    box.GetObject().SetActive(true);
    box.LoadDialog(line, [this] { Next(); });
}

void GameObject_dialog::Next() {
    std::function<void()> callback;
    if (++currIndex == scenes.front().lines.size()) {
        callback = std::move(scenes.front().callback);
        scenes.pop_front();
        currIndex = 0;
    }
    if (!scenes.empty()) Delay(kPause, [this] { LoadDialogCurr(); });
    else
        Delay(kGuard, [this] {
            if (scenes.empty()) tran_zhezhao->SetActive(false);
        });
    if (callback) callback();
}

void Image_dialog::LoadDialog(const Ref<DialogModel>& line, std::function<void()> callback) {
    AudioManager::PlayYinXiao(YinXiao::翻书轻);
    const bool isPath = line->DShowImgNo.find("Hero_Face") != std::string::npos;
    SetImageShow(*img_heroFace, Str(isPath ? "" : "Hero_Face/", line->DShowImgNo));
    text_showHeroName->SetText(line->DShowName);
    text_showContent->PlayTextShow(line->DContent);
    MyOnClick(*btn_click, [this, callback = std::move(callback)] {
        Close();
        callback();
    });
}
