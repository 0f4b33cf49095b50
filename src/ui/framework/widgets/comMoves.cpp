#include "ui/framework/widgets/comMoves.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <utility>

#include "core/Random.h"
#include "engine/Input.h"
#include "engine/Slider.h"
#include "engine/Stage.h"

const Register<com_doudong_prefab> registered;
const Register<com_manman_prefab> registeredFilling;
const Register<com_guiwei_prefab> registeredGliding;
const Register<com_zhayan_prefab> registeredBlink;
const Register<com_huxi_prefab> registeredBreath;
const Register<com_fudong_prefab> registeredFloating;
const Register<com_zhuandong_prefab> registeredTurning;
const Register<com_shanshuo_prefab> registeredFlicker;
const Register<com_piaosan_prefab> registeredSmoke;
const Register<com_diantou_prefab> registeredNod;

void com_doudong_prefab::loadDouDong(bool dPostion, std::function<void()> callback) {
    const Vec2 distance = dPostion ? Vec2{kScreenWidth * 0.002f, 0} : Vec2{0, kScreenHeight * 0.002f};
    if (shake) Rest();
    home = GetObject().LocalPosition();
    if (callback) callbacks.push_back(std::move(callback));
    shake.emplace(GetObject());
    shake->MoveBy(distance, 0.05f)
        .MoveBy(distance * -1, 0.1f)
        .MoveBy(distance, 0.07f)
        .MoveBy({}, 0.02f)
        .Snap()
        .Then([this] {
            Rest();
            for (const auto& each : std::exchange(callbacks, {})) each();
        })
        .Start();
}

void com_doudong_prefab::Rest() {
    shake->Stop();
    shake.reset();
    GetObject().SetLocalPosition(home);
}

void com_manman_prefab::OnFrame(float seconds) {
    constexpr float kFills = 0.4f, kMost = 1.5f;
    const Slider& bar = GetObject().Get<Slider>();
    const float share = float((bar.Value() - bar.Min()) / (bar.Max() - bar.Min()));
    const float lasts = std::min(kFills * float(full + 1), kMost);
    if (share != to) {
        from = full > 0 || share > to ? to : 0;
        to = share;
        time = Stage::HasMotion() ? 0 : lasts;
    } else if (time >= lasts) {
        return;
    }
    time = std::min(time + seconds, lasts);
    const float way = from + (float(full) + to - from) * time / lasts;
    GetObject().Get<Image>("Fill").SetShare(time < lasts ? way - std::floor(way) : to);
    if (time == lasts) full = 0;
}

void com_guiwei_prefab::OnShow() {
    constexpr float kBelow = 90;
    home.reset();
    GetObject().SetOffset({0, away = Stage::HasMotion() ? kBelow : 0});
}

void com_guiwei_prefab::OnFrame(float seconds) {
    constexpr float kPace = 12;  // of what is left, a second
    const float now = GetObject().Area().y - away + GetObject().Parent()->Area().y;
    if (home && Stage::HasMotion()) away += *home - now;
    home = now;
    if (away == 0) return;
    away *= std::max(0.f, 1 - kPace * seconds);
    if (std::abs(away) < 1) away = 0;
    GetObject().SetOffset({0, away});
}

void Living::OnFrame(float seconds) {
    constexpr double kAwake = 8;
    if (!Stage::HasMotion()) return;
    const bool isAwake = std::min(Input::SinceTouch(), Stage::RealTime() - woken) < kAwake;
    if ((!isAwake && turn == 0) || !Stage::IsSeen(GetObject())) return;
    turn += seconds / lasts;
    if (turn >= 1) turn = isAwake ? turn - std::floor(turn) : 0;
    Live(turn);
}

namespace {
// Away from 0 and back.
float Wave(float turn) { return (1 - std::cos(2 * std::numbers::pi_v<float> * turn)) / 2; }

// Its feet stay where they are.
void Grow(Object& body, float by) {
    body.SetScale(1 + by);
    body.SetOffset({0, -by * body.Size().y / 2});
}
}  // namespace

com_zhayan_prefab::com_zhayan_prefab() : Living(Random::Display().Between(2.5f, 3.2f)) {}
void com_zhayan_prefab::Live(float turn) {
    constexpr float kFrom = 0.6f, kTo = 0.65f;
    GetObject().Get<Image>().SetMood(turn > kFrom && turn < kTo ? "Shut" : "");
}

void com_huxi_prefab::Live(float turn) {
    com_zhayan_prefab::Live(turn);
    Grow(GetObject(), 0.012f * Wave(turn));
}

void com_fudong_prefab::Live(float turn) { GetObject().SetOffset({0, -10 * Wave(turn)}); }
void com_zhuandong_prefab::Live(float turn) { GetObject().SetRotation(90 * turn); }

void com_shanshuo_prefab::Live(float turn) {
    Grow(GetObject(), 0.08f * Wave(turn) * Wave(3 * turn));
    GetObject().SetAlpha(1 - 0.25f * Wave(2 * turn));
}

void com_piaosan_prefab::Live(float turn) {
    constexpr float kWay = 120;
    const float way = turn < 0.5f ? turn : turn - 1;  // it rests halfway up
    GetObject().SetOffset({20 * way, -kWay * way});
    GetObject().SetAlpha(1 - 2 * std::abs(way));
}

void com_diantou_prefab::OnShow() {
    if (Stage::HasMotion()) Tween(GetObject()).Wait(0.25f).TurnTo(1.2f, 0.25f).Wait(0.3f).TurnTo(0, 0.35f).Start();
}
