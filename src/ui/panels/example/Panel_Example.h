// The example for new screens: a layout file, a component that fills it, and a script that plays it
// (tests/play/scenes/Panel_Example.pilot). `./play --scene Panel_Example` shows it.
#pragma once

#include <string>

#include "engine/Component.h"

class Panel_Example : public Component {
public:
    void OnCreate() override;

private:
    void AddGoods(const std::string& name);
    void ShowPlan();

    int packed = 0;
};
