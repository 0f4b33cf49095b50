#include "ui/framework/widgets/comMoves.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <utility>

#include "core/MyTool.h"
#include "engine/Input.h"
#include "engine/Stage.h"

const auto registered = Register<comMoveDongHua>()
                            .Value("beginX", &comMoveDongHua::beginX)
                            .Value("beginY", &comMoveDongHua::beginY)
                            .Value("endX", &comMoveDongHua::endX)
                            .Value("endY", &comMoveDongHua::endY)
                            .Value("time_add", &comMoveDongHua::time_add)
                            .Value("time_tot", &comMoveDongHua::time_tot)
                            .Value("time_add_jianbian", &comMoveDongHua::time_add_jianbian);
const Register<com_move_prefab> registeredSlide;
const Register<com_doudong_prefab> registeredShake;
const Register<com_huxi_prefab> registeredBreath;

void comMoveDongHua::LoadMoveDongHua(std::function<void()> callback, bool isXiaoHui) {
    Start(Move(std::move(callback), isXiaoHui));
}

Routine comMoveDongHua::Move(std::function<void()> callback, bool isXiaoHui) {
    const float steps = std::max(1.f, std::ceil(time_tot / time_add));
    float pause = time_add;
    for (float step = 0; step <= steps; ++step) {
        MyTool::LeftTop(GetObject(), beginX + (endX - beginX) * step / steps, beginY + (endY - beginY) * step / steps);
        if (step == steps) break;
        co_await Seconds(pause);
        pause += time_add_jianbian;
    }
    if (callback) callback();
    if (isXiaoHui) GetObject().Destroy();
}

void com_move_prefab::LoadCom_Move(float totTime, float moveStep, bool moveWay, std::function<void()> callback,
                                   float xiaoHuiTime) {
    const Vec2 distance = moveWay ? Vec2{0, moveStep * kScreenHeight} : Vec2{moveStep * kScreenWidth, 0};
    Tween(GetObject())
        .MoveBy(distance, totTime)
        .Snap()
        .Then([this, callback = std::move(callback), xiaoHuiTime] {
            if (xiaoHuiTime >= 0) Delay(xiaoHuiTime, [this] { GetObject().Destroy(); });
            if (callback) callback();
        })
        .Start();
}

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

void com_huxi_prefab::OnFrame(float seconds) {
    constexpr float kBreath = 2.8f, kDepth = 0.012f, kRests = 3 * kBreath;  // then nothing moves, and nothing is drawn
    const float time = std::min(float(Input::SinceTouch()), kRests);
    if (!Stage::HasMotion() || time - seconds >= kRests) return;
    Object& body = GetObject();
    const float grown = kDepth * (1 - std::cos(2 * std::numbers::pi_v<float> * time / kBreath)) / 2;
    body.SetScale(1 + grown);
    body.SetOffset({0, -grown * body.Size().y / 2});  // its feet stay where they are
}
