#include "ui/panels/fire/FireDongHua.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <optional>

#include "engine/Canvas.h"
#include "engine/Picture.h"
#include "engine/RichText.h"
#include "engine/Stage.h"

namespace {

const Register<FireDongHua> registered;

constexpr std::string_view kBolts[] = {"physical", "physical", "nature", "ice",   "fire",
                                       "arcane",   "shadow",   "holy",   "arcane"};
constexpr Vec2 kBolt = {360, 130};
constexpr float kCore = 0.82f;  // of a bolt's length lies behind its core

constexpr float kRise = 80;
constexpr float kAboveBars = 72;            // from a card's middle down to its life
constexpr float kSmall = 66, kLarge = 104;  // numbers
constexpr float kName = 72, kWidest = 330;  // what somebody does: no wider than his card
constexpr Vec2 kBurst = {230, 150};         // at most: it shall not cover the neighbours

Vec2 Between(Vec2 from, Vec2 to, float share) { return from + (to - from) * share; }
Rect Around(Vec2 middle, Vec2 size) { return {middle.x - size.x / 2, middle.y - size.y / 2, size.x, size.y}; }
float AngleOf(Vec2 way) { return -std::atan2(way.y, way.x) * 180 / std::numbers::pi_v<float>; }
// 1 until the last part of its time, then down to 0
float Fading(float share, float from) { return share < from ? 1 : (1 - share) / (1 - from); }

bool Meet(Rect a, Rect b) {
    return a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;
}

}  // namespace

void FireDongHua::Play(float seconds, Drawing draw, Rect room, Weight weight) {
    playing.push_back({std::max(seconds, 0.01f), 0, std::move(draw), room, weight});
    Stage::LookChanged();
}

void FireDongHua::OnFrame(float seconds) {
    if (playing.empty()) return;
    for (Playing& each : playing) each.passed += seconds;
    std::erase_if(playing, [](const Playing& each) { return each.passed >= each.seconds; });
    Stage::LookChanged();
}

void FireDongHua::Draw(Canvas& canvas) {
    for (const bool isText : {false, true})
        for (const Playing& each : playing) {
            if (isText != (each.room.width > 0)) continue;
            canvas.Save();
            each.draw(canvas, each.passed / each.seconds);
            canvas.Restore();
        }
}

void FireDongHua::Fly(Vec2 from, Vec2 to, School school, float seconds) {
    const auto bolt = Pictures::Get("look/bolt_" + std::string(kBolts[size_t(school)]));
    Play(seconds, [=, angle = AngleOf(to - from)](Canvas& canvas, float share) {
        const Vec2 core = Between(from, to, share);
        canvas.Rotate(angle, core);
        canvas.Draw(*bolt, {core.x - kBolt.x * kCore, core.y - kBolt.y / 2, kBolt.x, kBolt.y});
    });
}

void FireDongHua::Aim(Vec2 from, Vec2 to, Color color, float seconds) {
    const auto line = Pictures::Get("look/aim_line"), head = Pictures::Get("look/aim_head");
    const float length = std::hypot(to.x - from.x, to.y - from.y);
    Play(seconds, [=, angle = AngleOf(to - from)](Canvas& canvas, float share) {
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
        canvas.DrawMoving(*picture, Around(middle, {size * scale, size * scale}), scale, tint);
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

bool FireDongHua::Playing::IsIn(Rect place) const {
    Rect taken = room;
    taken.y -= kRise * passed / seconds;
    return taken.width > 0 && Meet(taken, place);
}

// One above the other, to the right and to the left, so that the face between them is still seen.
std::optional<Rect> FireDongHua::FindRoom(Rect wanted, Weight least) const {
    constexpr int kPlaces = 5;
    constexpr Vec2 kStep = {50, 60};
    for (int i = 0; i < kPlaces; ++i) {
        const float aside = i == 0 ? 0 : i % 2 ? kStep.x : -kStep.x;
        const Rect place = {std::clamp(wanted.x + aside, 0.f, std::max(0.f, kScreenWidth - wanted.width)),
                            wanted.y - kStep.y * float(i), wanted.width, wanted.height};
        if (std::ranges::none_of(playing, [&](const Playing& it) { return it.weight >= least && it.IsIn(place); }))
            return place;
    }
    return {};
}

bool FireDongHua::Float(Vec2 middle, const std::string& text, float seconds, Weight weight) {
    const bool isHeavy = weight == kHeavy;
    const auto label = std::make_shared<RichText>();
    const auto write = [&](float height) {
        label->Set(text, {.size = height, .cut = {.bold = true}, .edge = {1, 0.97f, 0.88f}});
        return label->Wrap(Box::kUnset);
    };
    Vec2 size = write(isHeavy ? kLarge : kSmall);
    if (isHeavy && size.x > kBurst.x) size = write(kLarge * kBurst.x / size.x);
    const Vec2 taken = {size.x * (isHeavy ? 1.3f : 1) + 16, size.y * (isHeavy ? 1.1f : 0.8f)};
    const Rect wanted = Around({middle.x, middle.y + kAboveBars - taken.y / 2}, taken);
    auto found = FindRoom(wanted, kAdded);
    if (!found) found = FindRoom(wanted, weight);
    if (!found && !isHeavy) return false;
    const Rect room = found.value_or(wanted);
    std::erase_if(playing, [&](const Playing& each) { return each.weight < weight && each.IsIn(room); });
    const Vec2 start = {room.x + room.width / 2, room.y + room.height / 2};
    const auto burst = isHeavy ? Pictures::Get("look/critical") : nullptr;
    Play(
        seconds,
        [=](Canvas& canvas, float share) {
            const Vec2 at = {start.x, start.y - kRise * share};
            const float landing = std::max(0.f, 1 - share * seconds / 0.12f);  // it comes down on its place
            canvas.Fade(Fading(share, 0.75f));
            if (isHeavy) canvas.Scale(1 + 0.6f * landing, at);
            if (burst)
                canvas.DrawMoving(*burst, Around(at, {std::min(size.x * 1.5f, kBurst.x), kBurst.y}),
                                  1 + 0.6f * landing);
            label->Draw(canvas, Around(at, size), Box::Align::Center, Box::Align::Center);
        },
        room, weight);
    return true;
}

void FireDongHua::Grow(Vec2 middle, const std::string& text, float seconds) {
    const auto label = std::make_shared<RichText>();
    const auto write = [&](float height) {
        label->Set(text, {.size = height, .cut = {.bold = true}, .edge = {1, 0.97f, 0.88f}});
        return label->Wrap(Box::kUnset);
    };
    Vec2 size = write(kName);
    if (size.x > kWidest) size = write(kName * kWidest / size.x);
    Play(
        seconds,
        [=](Canvas& canvas, float share) {
            canvas.Scale(0.4f + 0.6f * share, middle);
            label->Draw(canvas, Around(middle, size), Box::Align::Center, Box::Align::Center);
        },
        Around(middle, size), kHeavy);
}
