#include "ui/panels/main/Panel_KaiQiDongHua.h"

#include <utility>

#include "core/AudioManager.h"

const Register<Panel_KaiQiDongHua> registered;

void Panel_KaiQiDongHua::LoadKaiQiDongHua(std::function<void()> callback_, const std::string& currTitle,
                                          float totSeconds_) {
    callback = std::move(callback_);
    totSeconds = totSeconds_;
    currTotTime = 0;
    text_showTitle->SetText(currTitle);
    slider_jindu->SetBounds(0, totSeconds);
    slider_jindu->SetValue(0);
    MyOnClick(*btn_zhezhao, [] {});
    MyOnClick(*btn_close, [this] {
        AudioManager::PlayYinXiao(YinXiao::翻书轻);
        Close();
    });
}

void Panel_KaiQiDongHua::OnFrame(float seconds) {
    if (!callback) return;
    currTotTime += seconds;
    slider_jindu->SetValue(currTotTime);
    if (currTotTime < totSeconds) return;
    Close();  // first, as the action may begin the next one
    std::exchange(callback, nullptr)();
}
