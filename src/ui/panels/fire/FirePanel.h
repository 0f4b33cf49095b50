// What panels over the battle share: it stands still while one is open, and goes on when it closes.
#pragma once

#include "battle/Fire.h"
#include "core/AudioManager.h"
#include "ui/framework/BaseMonoBehaviour.h"

class FirePanel : public BaseMonoBehaviour {
public:
    void OnHide() override {
        if (Fire* paused = std::exchange(fire, nullptr)) paused->Pause(false);
    }

protected:
    void Stop(Fire& running) {
        AudioManager::PlayYinXiao(YinXiao::翻书轻);
        fire = &running;
        fire->Pause(true);
    }

private:
    Fire* fire = nullptr;
};
