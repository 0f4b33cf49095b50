// Small movements: a shake, a breath.
#pragma once

#include <optional>

#include "engine/Stage.h"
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
    // The new value, just set, lies so many full bars further.
    void PassFull(int times) { full = times; }
    void OnFrame(float seconds) override;

private:
    float from = 0, to = 0, time = 0;
    int full = 0;
};

// Glides to where it belongs: from below when it is shown, and whenever something above it has come or gone.
class com_guiwei_prefab : public BaseMonoBehaviour {
public:
    void OnShow() override;
    void OnFrame(float seconds) override;

private:
    std::optional<float> home;  // where it belongs, in what holds its list
    float away = 0;             // how far below that it still is
};

// What lives moves on for some seconds after a touch, or after somebody woke it. Then it rests where it belongs, and
// nothing is drawn.
class Living : public BaseMonoBehaviour {
public:
    static void Wake() { woken = Stage::RealTime(); }
    void OnFrame(float seconds) override;

protected:
    explicit Living(float seconds) : lasts(seconds) {}
    virtual void Live(float turn) = 0;  // how much of one movement has passed: at 0 it rests

private:
    float lasts, turn = 0;
    inline static double woken = 0;
};

class com_zhayan_prefab : public Living {  // blinks
public:
    com_zhayan_prefab();
    void Live(float turn) override;
};
class com_huxi_prefab : public com_zhayan_prefab {  // breathes, too
public:
    void Live(float turn) override;
};
class com_fudong_prefab : public Living {  // rises and falls
public:
    com_fudong_prefab() : Living(1.6f) {}
    void Live(float turn) override;
};
class com_zhuandong_prefab : public Living {  // turns: four sails
public:
    com_zhuandong_prefab() : Living(3.6f) {}
    void Live(float turn) override;
};
class com_shanshuo_prefab : public Living {  // flickers
public:
    com_shanshuo_prefab() : Living(0.9f) {}
    void Live(float turn) override;
};
class com_piaosan_prefab : public Living {  // drifts away, and comes anew: smoke
public:
    com_piaosan_prefab() : Living(4) {}
    void Live(float turn) override;
};

// Tips the head when it appears: somebody who speaks.
class com_diantou_prefab : public BaseMonoBehaviour {
public:
    void OnShow() override;
};
