#include "ui/framework/widgets/comDaoJiShi.h"

#include <algorithm>

#include "core/Numbers.h"
#include "game/player/GuaJi.h"
#include "game/player/UserSettings.h"

const Register<comDaoJiShi> registered;

void comDaoJiShi::OnFrame(float seconds) {
    if (!then || !isRunning || isHeld || secondsLeft < 1) return;
    passed += seconds;
    if (passed < 1) return;
    passed = 0;
    --secondsLeft;
    ShowLeft();
    if (secondsLeft == 0) then();
}

void comDaoJiShi::CountDown(bool isOn, std::function<void()> then_) {
    then = std::move(then_);
    secondsLeft = secondsInAll = GuaJi::GetDaoJiShi();
    isRunning = isOn;
    ShowLeft();
}

void comDaoJiShi::Switch() {
    isRunning = !isRunning;
    UserManager::SaveUserSet(Setting::探索自动战斗, isRunning ? "开启" : "关闭");
    ShowLeft();
}

void comDaoJiShi::Stop() {
    isRunning = false;
    ShowLeft();
}

void comDaoJiShi::Show(int seconds, int total, bool isRunning_) {
    isRunning = isRunning_;
    text_seconds->SetText(Str(seconds));
    text_seconds->GetObject().SetActive(isRunning);
    tran_lock->SetActive(!isRunning);
    // Each half of the disc shows what of its half ring has not been turned into the other.
    const float turned = 180 - 360 * float(std::max(seconds, 0)) / float(std::max(total, 1));
    left->SetRotation(std::min(turned, 0.0f));
    right->SetRotation(std::max(turned, 0.0f));
}
