// What an error of ours breaks off: a run of battles, a bloodline trial. Both live in memory alone.
#pragma once

#include <string>

#include "model/Fwd.h"

struct ZhongDuan {
    Ref<TanSuo> run;  // null: there is none
    Ref<XueMaiJinHuaModel> trial;

    static ZhongDuan Now();  // what goes on
    // Ends it, and costs nothing: what has been won counts. What the player is told of it; the empty text: nothing.
    std::string JieSuan() const;
};
