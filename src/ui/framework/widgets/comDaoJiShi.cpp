#include "ui/framework/widgets/comDaoJiShi.h"

#include <algorithm>

#include "core/Numbers.h"
#include "engine/Input.h"
#include "engine/Stage.h"
#include "game/player/GuaJi.h"
#include "ui/framework/Reading.h"

const Register<comDaoJiShi> registered;

void comDaoJiShi::OnFrame(float seconds) {
    standsFor += seconds;
    if (isHeld || Input::IsTouched() || Input::SinceTouch() >= standsFor || GuaJi::IsOn(GuaJi::kMayFight)) return;
    isHeld = true;
    ShowLock();
}

bool comDaoJiShi::GoOn() {
    const bool hasHeld = isRunning && isHeld;
    isHeld = false;
    standsFor = 0;
    ShowLock();
    return hasHeld;
}

void comDaoJiShi::ShowLock() {
    const bool stands = !isRunning || isHeld;
    text_seconds->GetObject().SetActive(!stands);
    tran_lock->SetActive(stands);
}

void comDaoJiShi::Show(int seconds, int total, bool isRunning_) {
    isRunning = isRunning_;
    seconds = std::max(seconds, 0);
    text_seconds->SetText(Str(seconds));
    ShowLock();
    // Each half of the disc shows what of its half ring has not been turned into the other.
    const float turned = 180 - 360 * float(seconds) / float(std::max(total, 1));
    left->SetRotation(std::min(turned, 0.0f));
    right->SetRotation(std::max(turned, 0.0f));
}

void comDaoJiShi::TellSwitched(bool isRunning) {
    OpenWaringForm(isRunning ? "接着倒数，数完自己往下走" : "停下了，等您来点", kDone);
}

bool comDaoJiShi::IsHeld() const { return isHeld || Input::IsTouched() || IsCovered(*this); }
