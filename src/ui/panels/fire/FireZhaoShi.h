// How somebody's blows look where he casts no spell: by his weapon, his profession, or what kind of being he is.
#pragma once

#include <string_view>

#include "engine/Geometry.h"

class Hero;

struct FireZhaoShi {
    std::string_view name = "burst";  // "look/bolt_…" flies, "look/mark_…" is left on whom it strikes
    Color tint;
    bool isNear = false;  // who strikes so goes up to his foe, if he can

    static const FireZhaoShi& Of(const Hero& hero);
};
