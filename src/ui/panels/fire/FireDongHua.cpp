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

constexpr float kCell = 360;     // of the board: a unit's texts are no wider
constexpr float kFades = 0.75f;  // from this share of its time on a text fades, and others may take its place

Vec2 Between(Vec2 from, Vec2 to, float share) { return from + (to - from) * share; }
Rect Around(Vec2 middle, Vec2 size) { return {middle.x - size.x / 2, middle.y - size.y / 2, size.x, size.y}; }
float AngleOf(Vec2 way) { return -std::atan2(way.y, way.x) * 180 / std::numbers::pi_v<float>; }
// 1 until the last part of its time, then down to 0
float Fading(float share, float from) { return share < from ? 1 : (1 - share) / (1 - from); }

bool Meet(Rect a, Rect b) {
    return a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;
}

}  // namespace

struct FireDongHua::Words {
    std::shared_ptr<RichText> label = std::make_shared<RichText>();
    Vec2 size;
    float scale;

    Words(const std::string& text, float height) {
        label->Set(text, {.size = height, .cut = {.bold = true}, .edge = {1, 0.97f, 0.88f}});
        size = label->Wrap(Box::kUnset);
        scale = std::min(1.f, kCell / size.x);
    }
    // What they cover: letters have little above and below them.
    Rect Room(Vec2 middle) const { return Around(middle, Vec2{size.x - 4, size.y * 0.59f} * scale); }
    void Draw(Canvas& canvas, Vec2 middle) const {
        canvas.Scale(scale, middle);
        label->Draw(canvas, Around(middle, size), Box::Align::Center, Box::Align::Center);
    }
};

void FireDongHua::Play(float seconds, Drawing draw, Rect room) {
    playing.push_back({std::max(seconds, 0.01f), 0, std::move(draw), room});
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

// The place nearest to the unit's feet, on its own card so that nobody takes the words for a neighbour's, and off its
// eyes. Others that were seen for such a share of their time make way.
std::optional<Vec2> FireDongHua::FindRoom(Vec2 middle, const Words& words, float seen) const {
    constexpr float kTop = -112, kEyes = -14, kFeet = 34, kBars = 112;  // from the middle down
    const Rect card = {middle.x - kCell / 2, middle.y + kTop, kCell, kBars - kTop};
    std::vector<Rect> taken = {Around({middle.x, middle.y + kEyes}, {84, 24})};
    for (const Playing& each : playing)
        if (each.passed < seen * each.seconds && Meet(each.room, card)) taken.push_back(each.room);

    const float aside = std::min(94.f, (kCell - words.size.x * words.scale) / 2);
    for (float away = 0; away < card.height; away += 2)
        for (const float y : {kFeet - away, kFeet + away})
            for (const float x : {aside, -aside}) {
                const Vec2 place = middle + Vec2{x, y};
                const Rect room = words.Room(place);
                if (room.y >= card.y && room.y + room.height <= card.y + card.height &&
                    std::ranges::none_of(taken, [&](Rect each) { return Meet(each, room); }))
                    return place;
            }
    return {};
}

bool FireDongHua::Float(Vec2 middle, const std::string& text, float seconds, bool isHeavy) {
    const Words words(text, isHeavy ? 104 : 66);
    auto start = FindRoom(middle, words, isHeavy ? 0.5f : kFades);
    for (const float seen : {0.25f, 0.f})
        if (!start && isHeavy) start = FindRoom(middle, words, seen);
    if (!start) return false;
    const Rect room = words.Room(*start);
    std::erase_if(playing,
                  [&](const Playing& each) { return each.passed < kFades * each.seconds && Meet(each.room, room); });
    if (isHeavy) Flash(*start, "look/critical", 250, 0.7f, seconds / 2);
    Play(
        seconds,
        [=, start = *start](Canvas& canvas, float share) {
            const float landing = std::max(0.f, 1 - share * seconds / 0.12f);  // it comes down on its place
            const Vec2 at = {start.x, start.y - 80 * std::pow(share, 4.f)};    // and passes the face only as it fades
            canvas.Fade(Fading(share, kFades));
            if (isHeavy) canvas.Scale(1 + 0.6f * landing, at);
            words.Draw(canvas, at);
        },
        room);
    return true;
}

void FireDongHua::Grow(Vec2 middle, const std::string& text, float seconds) {
    const Words words(text, 72);
    Play(
        seconds,
        [=](Canvas& canvas, float share) {
            canvas.Scale(0.4f + 0.6f * share, middle);
            words.Draw(canvas, middle);
        },
        words.Room(middle));
}
