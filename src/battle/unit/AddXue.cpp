// The one road by which hit points change.
#include <algorithm>

#include "battle/Fire.h"

JiaXueResult Unit::AddXue(int addValue, const Cause& cause) {
    const Fire::Nesting nesting(fire);
    if (addValue == 0 || isSiWang || nesting.IsTooDeep()) return {isSiWang, 0, "[无效]"};
    Unit* hitter = fire.board.FindActive(cause.from);
    Unit* from = hitter && hitter->GetFrom() ? hitter->GetFrom() : hitter;  // a summon's deeds are its owner's
    if (addValue > 0) {
        xue = std::min(xue + addValue, (*this)[A::最大血量]);
    } else {
        const int absorbed = std::min(dun, -addValue);
        dun -= absorbed;
        addValue += absorbed;
        xue += addValue;
    }
    Changed();
    if (from && from->bol_canHasLog) fire.log.TryAddShangHaiTongJi(*from, cause.name, addValue);
    if (xue <= 0) {
        xue = 0;
        DoSiWang(from);
    }
    return {isSiWang, addValue, {}};
}
