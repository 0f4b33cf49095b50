#include "ui/panels/fire/FireShenTi.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <utility>

#include "core/Random.h"
#include "engine/Canvas.h"
#include "engine/Image.h"
#include "engine/Object.h"
#include "engine/Stage.h"
#include "engine/Tween.h"
#include "ui/look/Look.h"
#include "ui/panels/fire/FireZhanWei.h"

namespace {

const Register<FireShenTi> registered;

Rect Within(const Rect& all, const Rect& shares) {
    return {all.x + shares.x * all.width, all.y + shares.y * all.height, shares.width * all.width,
            shares.height * all.height};
}

// The highest point of a drawing, in shares of it
Vec2 TipOf(const Picture& drawing) {
    constexpr int kWide = 48, kHigh = 72;
    const Picture small = drawing.Drawn(kWide, kHigh);
    for (int y = 0; y < kHigh; ++y)
        for (int x = 0; x < kWide; ++x)
            if (small.Row(y)[x] >> 24 != 0) return {(float(x) + 0.5f) / kWide, float(y) / kHigh};
    return {0.5f, 0};
}

}  // namespace

void FireShenTi::OnCreate() {
    lived = float(Random::Display().Between(0, 100)) / 10;
    breath = float(Random::Display().Between(17, 24)) / 10;
}

void FireShenTi::LoadShenTi(const std::string& figure, float share) {
    const Vec2 size = FireZhanWei::kFigure * share;
    if (const float before = GetObject().GetBox().height; shown == figure && before != size.y) {
        GetObject().SetScale(GetObject().Scale() * before / size.y);
        Tween(GetObject()).ScaleTo(1, FireZhanWei::kSettles).Start();
    }
    const float beside = (FireZhanWei::kCard.x - size.x) / 2;
    GetObject().SetBox({.left = beside, .top = FireZhanWei::kSoles - size.y, .right = beside, .height = size.y});
    if (std::exchange(shown, figure) == figure) return;
    build = Look::BuildOf(figure);
    side = Look::StrikesToTheLeft(figure) ? -1 : 1;
    arm = build.shoulder == Vec2{} ? nullptr : Pictures::Get("Arm/" + figure);
    highest = nullptr;
    outline.reset();
    tip = {};
    GetObject().Get<Image>().SetPicture((arm || build.hasGround ? "Unarmed/" : "Standing/") + figure);
}

bool FireShenTi::IsSolid(Pointer pointer) const {
    constexpr int kWide = 10, kHigh = 15;  // a finger is no needle
    if (hasFallen) return false;
    if (cast > 0) return true;  // it holds its arm up
    if (!outline) outline = Pictures::Get("Standing/" + shown)->Drawn(kWide, kHigh);
    const Vec2 size = GetObject().Size(), foot = {size.x / 2, size.y}, from = pointer.local - foot;
    const float lean = pose.lean * std::numbers::pi_v<float> / 180;
    const Vec2 upright = foot + Vec2{std::cos(lean) * from.x - std::sin(lean) * from.y,
                                     std::sin(lean) * from.x + std::cos(lean) * from.y};
    const int x = int(upright.x / size.x * kWide), y = int(upright.y / size.y * kHigh);
    return outline->Row(std::clamp(y, 0, kHigh - 1))[std::clamp(x, 0, kWide - 1)] >> 24 != 0;
}

// Who falls does so where he is.
void FireShenTi::Move(Vec2 away, Vec2 newBlown, float newSwing) {
    if (hasFallen) return;
    GetObject().SetOffset(Vec2{0, (1 - GetObject().Scale()) * GetObject().Size().y / 2} + away);
    blown = newBlown;
    swing = newSwing;
}

void FireShenTi::Grow(float speed) {
    constexpr float kGrows = 1.15f;
    Tween(GetObject()).ScaleTo(kGrows, 0.2f / speed).ScaleTo(1, 0.1f / speed).Start();
}

void FireShenTi::Cast(float share, Color school) {
    if (std::exchange(cast, share) != share) Stage::LookChanged(GetObject());
    light = school;
}

void FireShenTi::Suffer(bool isHeavy) {
    pain = std::max(pain, isHeavy ? 1 : 0.7f);
    wince = std::max(wince, isHeavy ? 0.6f : 0.3f);
}

void FireShenTi::SetState(bool newIsStunned, bool newIsWeak) {
    isStunned = newIsStunned;
    isWeak = newIsWeak;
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
    constexpr float kPain = 0.3f, kThrows = 0.35f;  // seconds that a blow makes it red, and that it throws a spell
    if (pain > 0 && !hasFallen) {
        pain = std::max(0.f, pain - seconds / kPain);
        SetTint({1, 1 - 0.55f * pain, 1 - 0.6f * pain});
    }
    wince = std::max(0.f, wince - seconds);
    thrown = std::min(1.f, thrown + seconds / kThrows);
    Image& body = GetObject().Get<Image>();
    body.SetMood(hasFallen ? "Shut" : wince > 0 ? "Hurt" : isStunned ? "Shut" : "");
    if (hasFallen || std::exchange(pose, Hold()) == pose) return;
    body.SetStretch(pose.stretch);
    Stage::LookChanged(GetObject());
}

// Whoever casts holds his arm up, and throws what he has cast.
float FireShenTi::Swing() const {
    constexpr float kUp = 0.25f, kDown = 0.45f;  // shares of its throw
    if (cast > 0 || (thrown < kUp && swing <= 0)) return -1;
    if (swing != 0 || thrown >= 1) return swing;
    return thrown < kDown ? 2 * (thrown - kUp) / (kDown - kUp) - 1 : (1 - thrown) / (1 - kDown);
}

// Its weapon draws it along. An animal rears up, and comes down on its foe. Who rests breathes, and shifts his weight
// now and then; who is stunned sways.
FireShenTi::Pose FireShenTi::Hold() const {
    constexpr int kSteps = 3;  // of a breath: each costs drawing time
    constexpr float kBreaths = 6, kTurn = 2 * std::numbers::pi_v<float>;
    const float breaths = lived / breath, shifts = std::max(0.f, std::fmod(breaths, kBreaths) - kBreaths + 1);
    const float full = std::round(kSteps * (0.5f - 0.5f * std::cos(kTurn * breaths))) / kSteps;

    const float now = Swing(), back = std::max(0.f, -now) * (cast > 0 ? 0.4f + 0.8f * cast : 1),
                into = std::max(0.f, now);
    const float lean = now != 0    ? (arm ? 9 * into - 7 * back : 11 * into - 14 * back)
                       : isStunned ? 4 * std::sin(kTurn * breaths)
                                   : 2 * std::sin(kTurn / 2 * shifts);
    const float high = 1 + (isWeak ? 0.03f : 0.016f) * full + (arm ? 0.03f : 0.06f) * back - 0.07f * into -
                       (isStunned || isWeak ? 0.05f : 0) - 0.003f * std::hypot(blown.x, blown.y);
    return {.lean = side * (lean + 0.25f * std::abs(blown.y)) - 0.3f * blown.x,
            .stretch = {1 + 0.6f * (1 - high), high},
            .swing = now};
}

void FireShenTi::Lean(Canvas& canvas) const {
    const Vec2 size = GetObject().Size();
    if (pose.lean != 0) canvas.Rotate(pose.lean, {size.x / 2, size.y});
}

// Its image comes after it, and leans with it.
void FireShenTi::Draw(Canvas& canvas) { Lean(canvas); }

void FireShenTi::DrawAbove(Canvas& canvas) {
    constexpr float kRoom = 0.25f;  // around a raised arm
    const Vec2 all = GetObject().Size(), size = {all.x * pose.stretch.x, all.y * pose.stretch.y};
    const Rect body = {(all.x - size.x) / 2, all.y - size.y, size.x, size.y};
    const Rect raised = Within(body, {-kRoom / 2, -kRoom, 1 + kRoom, 1 + kRoom});
    canvas.Save();
    Lean(canvas);
    if (arm) DrawArm(canvas, body, raised);
    if (cast > 0) DrawSpell(canvas, arm ? raised : body);
    canvas.Restore();
}

void FireShenTi::DrawArm(Canvas& canvas, const Rect& body, const Rect& raised) {
    constexpr float kInto = 70, kUp = -0.3f;  // degrees; from there on it is held up
    const Vec2 scale = pose.stretch * GetObject().Scale();
    if (pose.swing == 0 && scale == Vec2{1, 1}) {
        canvas.Draw(*arm, body, tint);
        return;
    }
    if (!highest) highest = Pictures::Get("Raised/" + shown);
    const bool wasPatient = canvas.SetPatient(true);  // it can stay down until the other picture is drawn
    const bool isUp = pose.swing < kUp && canvas.DrawMoving(*highest, raised, scale, tint);
    canvas.SetPatient(wasPatient);
    if (isUp) return;
    const Rect joint = Within(body, {build.shoulder.x, build.shoulder.y});
    canvas.Save();
    if (pose.swing != 0) canvas.Rotate(-side * kInto * pose.swing, {joint.x, joint.y});
    canvas.DrawMoving(*arm, body, scale, tint);
    canvas.Restore();
}

// It glows at the tip of what is held up, and grows.
void FireShenTi::DrawSpell(Canvas& canvas, const Rect& raised) {
    constexpr float kGlow = 200;
    if (!highest) highest = Pictures::Get("Standing/" + shown);
    if (tip == Vec2{}) tip = TipOf(*highest);
    const Rect at = Within(raised, {tip.x, tip.y});
    const auto glow = Pictures::Get("look/glow");
    for (const auto& [wide, color] : {std::pair(60 + 150 * cast, light), {20 + 70 * cast, Color{}}})
        canvas.DrawMoving(*glow, {at.x - wide / 2, at.y - wide / 2, wide, wide}, wide / kGlow, color);
}
