#include "ui/panels/fire/FireDongHua.h"

#include <algorithm>
#include <cmath>
#include <limits>
#include <numbers>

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

constexpr Vec2 kCard = {168, 148};        // from a unit's middle to its borders
constexpr float kReach = 172;             // to the sides: as far go its texts
constexpr float kTop = -130;              // and up
constexpr float kFades = 0.7f;            // share of its time: then others may take a text's place
constexpr float kSize = 56, kSmall = 46;  // of a number that is alone, or one of many

Vec2 Between(Vec2 from, Vec2 to, float share) { return from + (to - from) * share; }
// As wide as this, in its own proportions
Vec2 SizeOf(const Picture& picture, float width) {
    return {width, width * float(picture.Height()) / float(picture.Width())};
}
Rect Around(Vec2 middle, Vec2 size) { return {middle.x - size.x / 2, middle.y - size.y / 2, size.x, size.y}; }
float AngleOf(Vec2 way) { return -std::atan2(way.y, way.x) * 180 / std::numbers::pi_v<float>; }
// 1 until the last part of its time, then down to 0
float Fading(float share, float from) { return share < from ? 1 : (1 - share) / (1 - from); }

float Overlap(Rect a, Rect b) {
    const float width = std::min(a.x + a.width, b.x + b.width) - std::max(a.x, b.x);
    const float height = std::min(a.y + a.height, b.y + b.height) - std::max(a.y, b.y);
    return std::max(0.f, width) * std::max(0.f, height);
}

}  // namespace

struct FireDongHua::Words {
    std::shared_ptr<RichText> label = std::make_shared<RichText>();
    Vec2 size;
    float scale;

    Words(const std::string& text, float height) {
        label->Set(text, {.size = height, .cut = {.bold = true}, .edge = {1, 0.97f, 0.88f}});
        size = label->Wrap(Box::kUnset);
        scale = std::min(1.f, 2 * kReach / size.x);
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

// At the edges of the unit's own card, so that nobody takes them for a neighbour's: numbers from its bars up, words
// from its head down. When many come at once they rather hide each other than its eyes, the oldest first.
Vec2 FireDongHua::FindRoom(Vec2 middle, float bars, const Words& words, bool isFromTop) const {
    constexpr Rect kEyes = {-56, -46, 112, 80};  // of all sorts of beings
    constexpr float kStep = 4, kDear = 10;
    const Rect eyes = {middle.x + kEyes.x, middle.y + kEyes.y, kEyes.width, kEyes.height};
    const float aside = kReach - words.size.x * words.scale / 2, half = words.Room({}).height / 2;
    Vec2 best = middle;
    float least = std::numeric_limits<float>::max();
    for (float down = kTop + half; down <= bars - half; down += kStep)
        for (const float x : {aside, -aside}) {
            const Vec2 place = middle + (isFromTop ? Vec2{-x, down} : Vec2{x, kTop + bars - down});
            const Rect room = words.Room(place);
            float hidden = kDear * Overlap(room, eyes);
            for (const Playing& each : playing)
                hidden += Overlap(room, each.room) * std::max(0.f, kFades - each.passed / each.seconds);
            if (hidden >= least) continue;
            best = place;
            least = hidden;
            if (hidden <= 0) return best;
        }
    return best;
}

void FireDongHua::Float(Vec2 middle, float bars, const std::string& text, float seconds, Kind kind) {
    const bool isHeavy = kind == Kind::Heavy, isWord = kind == Kind::Word;
    const Rect card = Around(middle, kCard * 2);
    const bool isOneOfMany = 2 <= std::ranges::count_if(playing, [&](const Playing& each) {
                                 return each.passed < kFades * each.seconds && Overlap(each.room, card) > 0;
                             });
    const Words words(text, isHeavy ? 88 : isWord || isOneOfMany ? kSmall : kSize);
    const Vec2 start = FindRoom(middle, bars, words, isWord);
    const float rise = isWord ? 20 : 80;  // no word hides the bars of who stands behind
    if (isHeavy) Flash(start, "look/critical", 290, 0.8f, seconds / 2);
    Play(
        seconds,
        [=](Canvas& canvas, float share) {
            const float landing = std::max(0.f, 1 - share * seconds / 0.12f);  // it comes down on its place
            const Vec2 at = {start.x, start.y - rise * std::pow(share, 4.f)};  // and passes the face only as it fades
            canvas.Fade(Fading(share, kFades));
            if (isHeavy) canvas.Scale(1 + 0.6f * landing, at);
            words.Draw(canvas, at);
        },
        words.Room(start));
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
