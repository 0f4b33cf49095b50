#include "ui/framework/widgets/comLongClick.h"

#include "engine/Stage.h"

namespace {
const auto registered =
    Register<comLongClick>().Value("invokeOnce", &comLongClick::invokeOnce).Value("interval", &comLongClick::interval);

void Call(const comLongClick::Handlers& handlers) {
    const auto called = handlers;  // a handler may change them
    for (const auto& handler : called) handler();
}
}  // namespace

void comLongClick::OnPress(Pointer pointer) {
    isPointerDown = true;
    recordTime = Stage::GameTime();
    position = pointer.world;
    Call(onClickDown);
}

void comLongClick::OnFrame(float) {
    if ((invokeOnce && hadInvoke) || !isPointerDown || Stage::GameTime() - recordTime <= interval) return;
    hadInvoke = true;
    Call(onPress);
}

void comLongClick::Ended(Pointer pointer) {
    isPointerDown = hadInvoke = false;
    position = pointer.world;
}
void comLongClick::OnRelease(Pointer pointer) {
    Ended(pointer);
    Call(onRelease);
}
void comLongClick::OnLeave(Pointer pointer) { Ended(pointer); }
