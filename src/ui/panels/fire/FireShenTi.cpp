#include "ui/panels/fire/FireShenTi.h"

#include <algorithm>
#include <utility>

#include "engine/Canvas.h"
#include "engine/Image.h"
#include "engine/Object.h"
#include "engine/Stage.h"
#include "engine/Tween.h"
#include "ui/look/Look.h"
#include "ui/panels/fire/FireZhanWei.h"

const Register<FireShenTi> registered;

void FireShenTi::LoadShenTi(const std::string& figure, float share) {
    const Vec2 size = FireZhanWei::kFigure * share;
    const float beside = (FireZhanWei::kCard.x - size.x) / 2;
    GetObject().SetBox({.left = beside, .top = FireZhanWei::kSoles - size.y, .right = beside, .height = size.y});
    if (std::exchange(shown, figure) == figure) return;
    shoulder = Look::ShoulderOf(figure);
    arm = shoulder == Vec2{} ? nullptr : Pictures::Get("Arm/" + figure);
    GetObject().Get<Image>().SetPicture((arm ? "Unarmed/" : "Standing/") + figure);
}

// Who falls does so where he is.
void FireShenTi::Move(Vec2 away, float newSwing) {
    if (hasFallen) return;
    GetObject().SetOffset(Vec2{0, (1 - GetObject().Scale()) * GetObject().Size().y / 2} + away);
    if (std::exchange(swing, newSwing) != newSwing) Stage::LookChanged(GetObject());
}

void FireShenTi::Grow(float speed) {
    constexpr float kGrows = 1.15f;
    Tween(GetObject()).ScaleTo(kGrows, 0.2f / speed).ScaleTo(1, 0.1f / speed).Start();
}

void FireShenTi::Wince() {
    constexpr float kWince = 0.6f;
    wince = kWince;
}

// It loses its colour, tips over and drops.
void FireShenTi::Fall(float seconds, bool isToTheLeft) {
    hasFallen = true;
    SetTint({0.62f, 0.62f, 0.7f});
    Tween(GetObject()).SetEase(Ease::In).TurnTo(isToTheLeft ? 80 : -80, seconds).Start();
    Tween(GetObject()).SetEase(Ease::In).MoveBy({0, -140}, seconds).FadeTo(0, seconds).Start();
}

void FireShenTi::SetTint(Color newTint) {
    tint = newTint;
    GetObject().Get<Image>().SetTint(tint);
}

void FireShenTi::OnFrame(float seconds) {
    constexpr float kPain = 0.25f;  // seconds that a blow makes it red
    if (pain > 0 && !hasFallen) {
        pain = std::max(0.f, pain - seconds / kPain);
        SetTint({1, 1 - 0.55f * pain, 1 - 0.6f * pain});
    }
    wince = std::max(0.f, wince - seconds);
    GetObject().Get<Image>().SetMood(hasFallen ? "Shut" : wince > 0 ? "Hurt" : isStunned ? "Shut" : "");
}

void FireShenTi::Draw(Canvas& canvas) {
    constexpr float kBack = 50, kInto = 70;  // degrees
    if (!arm) return;
    const Vec2 size = GetObject().Size();
    const float turn = swing * (swing < 0 ? kBack : kInto);
    canvas.Save();
    canvas.Rotate(shoulder.x < 0.5f ? turn : -turn, {shoulder.x * size.x, shoulder.y * size.y});
    if (GetObject().Scale() != 1) canvas.DrawMoving(*arm, {0, 0, size.x, size.y}, GetObject().Scale(), tint);
    else canvas.Draw(*arm, {0, 0, size.x, size.y}, tint);
    canvas.Restore();
}
