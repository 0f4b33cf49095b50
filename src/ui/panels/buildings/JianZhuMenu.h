// What can be done in each building.
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "model/Fwd.h"

class Panel_JianZhu;

struct JianZhuMenu {
    std::string key, label, picture;
    std::function<void()> act;

    static std::vector<JianZhuMenu> Of(Panel_JianZhu& panel);
};
