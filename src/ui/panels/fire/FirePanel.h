// What panels over the battle share: it stands still while one is open, and goes on when the last one closes.
#pragma once

#include <algorithm>

#include "battle/Fire.h"
#include "ui/framework/BaseMonoBehaviour.h"

class FirePanel : public BaseMonoBehaviour {
public:
    void OnHide() override {
        Fire* paused = std::exchange(fire, nullptr);
        if (paused && !IsOverAnother()) paused->Pause(false);
    }

protected:
    void Stop(Fire& running) {
        fire = &running;
        fire->Pause(true);
    }

private:
    bool IsOverAnother() const {
        return std::ranges::any_of(GetObject().Parent()->Children(), [](const auto& panel) {
            const FirePanel* other = panel->template FindComponent<FirePanel>();
            return other && other->fire;
        });
    }

    Fire* fire = nullptr;
};
