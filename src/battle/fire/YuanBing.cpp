#include "battle/YuanBing.h"

#include "battle/Fire.h"
#include "model/FireModel.h"

bool YuanBing::AddOneYuanBing(const Ref<FireModel>& unit, int seconds) {
    auto& queue = queues[size_t(SideOf(unit->HGuanXi))];
    const bool hasRoom = queue.size() < 10;
    if (hasRoom) queue.push_back(New<YuanBingModel>({unit, seconds}));
    fire.view.SidesChanged();
    return hasRoom;
}

void YuanBing::CountDown() {
    for (const auto& queue : queues)
        for (const auto& waiting : queue)
            if (waiting->FSeconds > 0) --waiting->FSeconds;
}

// The last that came is the first to enter.
void YuanBing::TryAddOneYuanBing() {
    for (const Side side : {Side::敌, Side::我}) {
        auto& queue = queues[size_t(side)];
        for (size_t i = queue.size(); i-- > 0;) {
            if (queue[i]->FSeconds > 0 || !fire.board.CreateOne_hero_PrefabByZhaoHuan(*queue[i]->FObj)) continue;
            queue.erase(queue.begin() + ptrdiff_t(i));
            fire.view.SidesChanged();
            break;
        }
    }
}
