// A fight between heroes fresh from their templates, apart from any save: for tools, tests and benchmarks.
#pragma once

#include <string_view>

#include "model/Fwd.h"

struct Bout {
    std::string_view own, enemies;  // models: "人类战士,狼"; enemies may be who is met in an encounter: "署长"
    int level = 30;
    int speed = 1;      // 1 to 4
    uint32_t seed = 1;  // of the heroes: their skills are drawn
    bool hasLog = false;
};
// Becomes the current run. An error for an unknown model.
Ref<TanSuo> CreateRun(const Bout& bout);
