// Reinforcements: summons that are still on their way, and those that found no free cell.
#pragma once

#include <array>

#include "battle/Unit.h"

class YuanBing {
public:
    explicit YuanBing(Fire& fire) : fire(fire) {}

    const List<Ref<YuanBingModel>>& Of(Side side) const { return queues[size_t(side)]; }
    bool AddOneYuanBing(const Ref<FireModel>&, int seconds);  // false: the 11th of a side is lost
    void CountDown();                                         // each second
    void TryAddOneYuanBing();                                 // one of each side that is due and finds a cell

private:
    Fire& fire;
    std::array<List<Ref<YuanBingModel>>, 2> queues;
};
