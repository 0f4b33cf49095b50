#include "ui/framework/widgets/ItemSwap.h"

#include "core/Numbers.h"
#include "engine/Stage.h"

namespace {
const Register<ItemSwap> registered;

int Direction(float way, float forth, float back) { return way > forth ? 1 : way < -back ? -1 : 0; }
}  // namespace

void ItemSwap::LoadTuoZhuaiMessage(std::function<void(int, int)> newCallback, int newBackType) {
    callback = std::move(newCallback);
    backType = newBackType;
}

std::pair<int, int> ItemSwap::Way() const {
    const auto& [aside, up, down] = movePanDing;
    return {Direction(end.x - begin.x, aside, aside), Direction(end.y - begin.y, up, down)};
}

void ItemSwap::OnPress(Pointer pointer) {
    begin = end = pointer.world;
    taken = pointer.local + GetObject().Offset() * (1 / GetObject().Scale());
}

void ItemSwap::OnDrag(Pointer pointer) {
    end = pointer.world;
    isPulled = true;
    Follow();
}

void ItemSwap::Follow() {
    Object& object = GetObject();
    if (!isPulled) return;
    if (!isDragging && TryTake()) {
        isDragging = true;
        object.MoveToFront();
    }
    if (!isDragging) return;
    const Vec2 way = Stage::ToLocal(object, {end.x, kScreenHeight - end.y}) - taken;
    object.SetOffset(object.Offset() + way * object.Scale());
}

void ItemSwap::OnDragEnd(Pointer pointer) {
    isPulled = false;
    if (!std::exchange(isDragging, false)) return;  // it could not be taken
    end = pointer.world;                            // where it began, when the finger was lost
    const auto called = callback;
    if (backType != 0) return called(Round(end.x), Round(end.y));
    const auto [right, up] = Way();
    called(right, up);
}
