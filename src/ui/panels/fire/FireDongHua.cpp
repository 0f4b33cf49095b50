#include "ui/panels/fire/FireDongHua.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "engine/Canvas.h"
#include "engine/Picture.h"
#include "engine/Stage.h"

namespace {

const Register<FireDongHua> registered;

constexpr std::string_view kBolts[] = {"physical", "physical", "nature", "ice",   "fire",
                                       "arcane",   "shadow",   "holy",   "arcane"};
constexpr Vec2 kBolt = {250, 90};
constexpr float kCore = 0.82f;  // of a bolt's length lies behind its core

constexpr Vec2 kCard = {168, 148};  // from a unit's middle to its borders

Vec2 Between(Vec2 from, Vec2 to, float share) { return from + (to - from) * share; }
// As wide as this, in its own proportions
Vec2 SizeOf(const Picture& picture, float width) {
    return {width, width * float(picture.Height()) / float(picture.Width())};
}
Rect Around(Vec2 middle, Vec2 size) { return {middle.x - size.x / 2, middle.y - size.y / 2, size.x, size.y}; }
float AngleOf(Vec2 way) { return -std::atan2(way.y, way.x) * 180 / std::numbers::pi_v<float>; }
// From a card's middle on this way
Vec2 ToBorder(Vec2 way) {
    return way * std::min(kCard.x / std::max(1.f, std::abs(way.x)), kCard.y / std::max(1.f, std::abs(way.y)));
}
// 1 until the last part of its time, then down to 0
float Fading(float share, float from) { return share < from ? 1 : (1 - share) / (1 - from); }

}  // namespace

void FireDongHua::Play(float seconds, Drawing draw) {
    playing.push_back({std::max(seconds, 0.01f), 0, std::move(draw)});
    Stage::LookChanged();
}

void FireDongHua::OnFrame(float seconds) {
    if (playing.empty()) return;
    for (Playing& each : playing) each.passed += seconds;
    std::erase_if(playing, [](const Playing& each) { return each.passed >= each.seconds; });
    Stage::LookChanged();
}

void FireDongHua::Draw(Canvas& canvas) {
    for (const Playing& each : playing) {
        canvas.Save();
        each.draw(canvas, each.passed / each.seconds);
        canvas.Restore();
    }
}

void FireDongHua::Fly(Vec2 from, Vec2 to, School school, float seconds) {
    const auto bolt = Pictures::Get("look/bolt_" + std::string(kBolts[size_t(school)]));
    // From one card's border to the other's, off their faces
    const Vec2 border = ToBorder(to - from);
    Play(seconds, [=, from = from + border, to = to - border, angle = AngleOf(to - from)](Canvas& canvas, float share) {
        const Vec2 core = Between(from, to, share);
        canvas.Rotate(angle, core);
        canvas.Draw(*bolt, {core.x - kBolt.x * kCore, core.y - kBolt.y / 2, kBolt.x, kBolt.y});
    });
}

void FireDongHua::Aim(Vec2 from, Vec2 to, Color color, float seconds) {
    const auto line = Pictures::Get("look/aim_line"), head = Pictures::Get("look/aim_head");
    // From one card's border to the other's: its head would be hidden behind a figure.
    const Vec2 way = to - from;
    const Vec2 border = ToBorder(way);
    const float length = std::max(80.f, std::hypot(way.x, way.y) - 2 * std::hypot(border.x, border.y));
    Play(seconds, [=, from = from + border, angle = AngleOf(way)](Canvas& canvas, float share) {
        canvas.Fade(Fading(share, 0.6f));
        canvas.Rotate(angle, from);
        canvas.DrawMoving(*line, {from.x, from.y - 9, length - 30, 18}, length / 400, color);
        canvas.Draw(*head, {from.x + length - 74, from.y - 34, 74, 68}, color);
    });
}

void FireDongHua::Flash(Vec2 middle, const std::string& path, float size, float growsTo, float seconds, Color tint) {
    const auto picture = Pictures::Get(path);
    Play(seconds, [=](Canvas& canvas, float share) {
        const float scale = 1 + (growsTo - 1) * (1 - (1 - share) * (1 - share));
        canvas.Fade(Fading(share, 0.5f));
        canvas.DrawMoving(*picture, Around(middle, SizeOf(*picture, size) * scale), scale, tint);
    });
}

void FireDongHua::Ring(Vec2 middle, float seconds) {
    const auto ring = Pictures::Get("look/card_aura");
    Play(seconds, [=](Canvas& canvas, float share) {
        const float wave = std::fmod(share * seconds, 0.6f) / 0.6f;  // one ring after the other rises
        canvas.Fade(1 - wave);
        canvas.Draw(*ring, Around({middle.x, middle.y + 90 - 130 * wave}, {328, 104}));
    });
}
