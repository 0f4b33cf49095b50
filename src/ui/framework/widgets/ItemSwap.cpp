#include "ui/framework/widgets/ItemSwap.h"

#include "core/Numbers.h"

namespace {
const Register<ItemSwap> registered;

int Direction(float way, float least) { return way > least ? 1 : way < -least ? -1 : 0; }
}  // namespace

void ItemSwap::LoadTuoZhuaiMessage(std::function<void(int, int)> newCallback, int newBackType) {
    callback = std::move(newCallback);
    backType = newBackType;
}

void ItemSwap::OnDragBegin(Pointer) {
    begin = end = GetObject().WorldPosition();
    isDragging = true;
}

void ItemSwap::OnDrag(Pointer pointer) {
    if (!isDragging) return;  // it couldn't be taken when the finger began to move
    end = pointer.world;
    GetObject().SetWorldPosition(end);
}

void ItemSwap::OnDragEnd(Pointer) {
    if (!std::exchange(isDragging, false)) return;
    const auto called = callback;
    if (backType != 0) return called(Round(end.x), Round(end.y));
    called(Direction(end.x - begin.x, movePanDing), Direction(end.y - begin.y, movePanDing));
}
