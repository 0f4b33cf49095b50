// HGuaiWuType: what a unit is among monsters. Heroes are 普通; who joins a battle without a place in the plan (a pet,
// what was summoned) is 编外.
#pragma once

struct GuaiWu {
    enum Type { 编外 = -1, 普通, 精英, 强敌, 稀有, 首领, 副本怪 };
};
