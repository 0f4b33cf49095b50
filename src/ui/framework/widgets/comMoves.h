// Small movements: a shake, a breath.
#pragma once

#include <optional>

#include "engine/Tween.h"
#include "ui/framework/BaseMonoBehaviour.h"

// Shakes, and ends where it began. One that is shaken again before it rests shakes anew, and then runs all callbacks.
class com_doudong_prefab : public BaseMonoBehaviour {
public:
    void loadDouDong(bool dPostion, std::function<void()> callback = nullptr);  // true: sideways

private:
    void Rest();

    std::optional<Tween> shake;
    Vec2 home;
    std::vector<std::function<void()>> callbacks;
};

// A bar that fills up to a new value, for a player's eyes only.
class com_manman_prefab : public BaseMonoBehaviour {
public:
    void OnShow() override { to = 0; }
    void OnFrame(float seconds) override;

private:
    float from = 0, to = 0, time = 0;
};

// Somebody who breathes, as long as the player is about.
class com_huxi_prefab : public BaseMonoBehaviour {
public:
    void OnFrame(float seconds) override;
};
