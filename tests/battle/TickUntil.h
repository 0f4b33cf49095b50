// Lets a battle go on until something is so.
#pragma once

#include <gtest/gtest.h>

#include <functional>

#include "battle/Fire.h"

inline void TickUntil(Fire& fire, const std::function<bool()>& isSo) {
    for (int i = 0; i < 3000; ++i, fire.Tick())
        if (isSo()) return;
    ADD_FAILURE() << "a battle that never gets there";
}
