// HGuaiWuType: what a unit is among monsters. Heroes are 普通; who joins a battle without a place in the plan (a pet,
// what was summoned) is 编外.
#pragma once

#include <string_view>

struct GuaiWu {
    enum Type { 编外 = -1, 普通, 精英, 强敌, 稀有, 首领, 副本怪 };

    // "虫后_变3" has mutated, and is a 虫后 still.
    static std::string_view PlainName(std::string_view hName) { return hName.substr(0, hName.find("_变")); }
};
