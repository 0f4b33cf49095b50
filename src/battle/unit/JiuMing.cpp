// What turns damage aside, answers it, or keeps from death.
#include "battle/XueChange.h"

Tag TryJiuMing(XueChange& hurt) {
    hurt.max = hurt.me[A::最大血量];
    hurt.cur = hurt.me.xue;
    return {};
}
