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

constexpr Vec2 kCard = {168, 148};             // from a unit's middle to its borders: its texts are no wider
constexpr float kFades = 0.7f, kGone = 0.78f;  // shares of its time: a text fades, others may take its place

Vec2 Between(Vec2 from, Vec2 to, float share) { return from + (to - from) * share; }
// As wide as this, in its own proportions
Vec2 SizeOf(const Picture& picture, float width) {
    return {width, width * float(picture.Height()) / float(picture.Width())};
}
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
        scale = std::min(1.f, 2 * kCard.x / size.x);
    }
    // What they cover: letters have little above and below them.
    Rect Room(Vec2 middle) const { return Around(middle, Vec2{size.x, size.y * 0.56f} * scale); }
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
    // From one card's border to the other's: its head would be hidden behind a figure.
    const Vec2 way = to - from;
    const Vec2 border = way * std::min(kCard.x / std::abs(way.x), kCard.y / std::abs(way.y));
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

// Beside the unit's face, or below its eyes when the words are too long for that: the lowest place on its own card, so
// that nobody takes them for a neighbour's. Others that were seen for such a share of their time make way.
std::optional<Vec2> FireDongHua::FindRoom(Vec2 middle, const Words& words, float seen) const {
    constexpr float kTop = -132, kBars = 110;    // from the middle down
    constexpr Rect kEyes = {-56, -46, 112, 80};  // of all sorts of beings
    const Rect card = {middle.x - kCard.x, middle.y + kTop, 2 * kCard.x, kBars - kTop};
    std::vector<Rect> taken = {{middle.x + kEyes.x, middle.y + kEyes.y, kEyes.width, kEyes.height}};
    for (const Playing& each : playing)
        if (each.passed < seen * each.seconds && Meet(each.room, card)) taken.push_back(each.room);

    const float aside = kCard.x - words.size.x * words.scale / 2, half = words.Room({}).height / 2;
    for (float y = kBars - half; y >= kTop + half; y -= 2)
        for (const float x : {aside, -aside}) {
            const Vec2 place = middle + Vec2{x, y};
            if (std::ranges::none_of(taken, [&](Rect each) { return Meet(each, words.Room(place)); })) return place;
        }
    return {};
}

bool FireDongHua::Float(Vec2 middle, const std::string& text, float seconds, bool isHeavy) {
    const Words words(text, isHeavy ? 88 : 56);
    auto start = FindRoom(middle, words, isHeavy ? 0.5f : kGone);
    for (const float seen : {0.25f, 0.f})
        if (!start && isHeavy) start = FindRoom(middle, words, seen);
    if (!start) return false;
    const Rect room = words.Room(*start);
    std::erase_if(playing,
                  [&](const Playing& each) { return each.passed < kFades * each.seconds && Meet(each.room, room); });
    if (isHeavy) Flash(*start, "look/critical", 290, 0.8f, seconds / 2);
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
