#include "ui/framework/widgets/comMoves.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <utility>

#include "engine/Input.h"
#include "engine/Slider.h"
#include "engine/Stage.h"

const Register<com_doudong_prefab> registered;
const Register<com_manman_prefab> registeredFilling;
const Register<com_huxi_prefab> registeredBreath;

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
    constexpr float kFills = 0.4f;
    const Slider& bar = GetObject().Get<Slider>();
    const float share = float((bar.Value() - bar.Min()) / (bar.Max() - bar.Min()));
    if (share != to) {
        from = share > to ? to : 0;  // a level gained begins a new one
        to = share;
        time = Stage::HasMotion() ? 0 : kFills;
    } else if (time >= kFills) {
        return;
    }
    time = std::min(time + seconds, kFills);
    GetObject().Get<Image>("Fill").SetShare(from + (to - from) * time / kFills);
}

void com_huxi_prefab::OnFrame(float seconds) {
    constexpr float kBreath = 2.8f, kDepth = 0.012f, kRests = 3 * kBreath;  // then nothing moves, and nothing is drawn
    const float time = std::min(float(Input::SinceTouch()), kRests);
    if (!Stage::HasMotion() || time - seconds >= kRests) return;
    Object& body = GetObject();
    const float grown = kDepth * (1 - std::cos(2 * std::numbers::pi_v<float> * time / kBreath)) / 2;
    body.SetScale(1 + grown);
    body.SetOffset({0, -grown * body.Size().y / 2});  // its feet stay where they are
}
