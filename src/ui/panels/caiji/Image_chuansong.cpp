#include "ui/panels/caiji/Image_chuansong.h"

#include <utility>

#include "core/AudioManager.h"

const Register<Image_chuansong> registered;

void Image_chuansong::LoadChuanSongDongHua(std::function<void()> callback_, const std::string& currText,
                                           float totSeconds_) {
    AudioManager::PlayYinXiao(YinXiao::翻书轻);
    GetObject().SetActive(true);
    callback = std::move(callback_);
    totSeconds = totSeconds_;
    currTotTime = 0;
    text_show->SetText(currText);
    slider_jindu->SetBounds(0, totSeconds);
    slider_jindu->SetValue(0);
}

void Image_chuansong::OnFrame(float seconds) {
    currTotTime += seconds;
    slider_jindu->SetValue(currTotTime);
    if (currTotTime < totSeconds) return;
    GetObject().SetActive(false);
    std::exchange(callback, nullptr)();
}
