// Small movements: a stepwise one, a slide, a shake, a breath.
#pragma once

#include <optional>

#include "engine/Tween.h"
#include "ui/framework/BaseMonoBehaviour.h"

// Moves in steps from one place to another, given by their distance from the parent's upper left corner.
class comMoveDongHua : public BaseMonoBehaviour {
public:
    void LoadMoveDongHua(std::function<void()> callback, bool isXiaoHui);  // isXiaoHui: gone at the end

    // Set by layout files.
    float beginX = 0, beginY = 0, endX = 0, endY = 0;
    float time_add = 0.1f, time_tot = 1;  // between two steps, and planned for all
    float time_add_jianbian = 0;          // how much longer each step waits than the one before

private:
    Routine Move(std::function<void()> callback, bool isXiaoHui);
};

// Slides once along one axis, by a share of the screen.
class com_move_prefab : public BaseMonoBehaviour {
public:
    // xiaoHuiTime: seconds after which it is gone; below 0 it stays.
    void LoadCom_Move(float totTime, float moveStep, bool moveWay, std::function<void()> callback, float xiaoHuiTime);
};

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

// Somebody who breathes, as long as the player is about.
class com_huxi_prefab : public BaseMonoBehaviour {
public:
    void OnFrame(float seconds) override;
};
