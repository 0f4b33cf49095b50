#include "ui/panels/fire/FireShouBi.h"

#include <utility>

#include "engine/Canvas.h"
#include "engine/Object.h"
#include "engine/Stage.h"
#include "ui/look/Look.h"

const Register<FireShouBi> registered;

bool FireShouBi::LoadShouBi(const std::string& key) {
    shoulder = Look::ShoulderOf(key);
    picture = shoulder == Vec2{} ? nullptr : Pictures::Get("Arm/" + key);
    return picture != nullptr;
}

void FireShouBi::Swing(float newSwing) {
    if (std::exchange(swing, newSwing) != newSwing) Stage::LookChanged(GetObject());
}

void FireShouBi::SetTint(Color newTint) {
    tint = newTint;
    Stage::LookChanged();
}

void FireShouBi::Draw(Canvas& canvas) {
    constexpr float kBack = 50, kInto = 70;  // degrees
    if (!picture) return;
    const Vec2 size = GetObject().Size();
    const float turn = swing * (swing < 0 ? kBack : kInto);
    canvas.Save();
    canvas.Rotate(shoulder.x < 0.5f ? turn : -turn, {shoulder.x * size.x, shoulder.y * size.y});
    canvas.DrawMoving(*picture, {0, 0, size.x, size.y}, GetObject().Parent()->Scale(), tint);
    canvas.Restore();
}
