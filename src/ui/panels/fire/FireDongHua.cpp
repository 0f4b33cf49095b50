#include "ui/panels/fire/FireDongHua.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <numbers>

#include "core/Numbers.h"
#include "core/Random.h"
#include "engine/Canvas.h"
#include "engine/Picture.h"
#include "engine/Stage.h"
#include "ui/panels/fire/one_hero_prefab.h"

namespace {

const Register<FireDongHua> registered;

constexpr float kBolt = 1.42f;  // units a pixel of its picture
constexpr float kTip = 65;      // of its pixels lie before its core

constexpr Vec2 kCard = {168, 148};  // from a unit's middle to its borders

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

// What great spells are made of, by school
// On the ground; out of it; from above at once; or in pieces, which raise what has the colour
enum class Comes { Spreads, Grows, Strikes, Falls };
struct Part {
    std::string_view picture;
    Comes way;
    float wide;
    Color tint = {};
};
constexpr Part kSpells[][2] = {
    {},
    {{"spell_ground", Comes::Spreads, 400, {0.3f, 0.2f, 0.1f}},
     {"spell_rock", Comes::Falls, 360, {0.86f, 0.76f, 0.62f}}},
    {{"spell_ground", Comes::Spreads, 400, {0.2f, 0.5f, 0.1f}},
     {"spell_thorns", Comes::Grows, 350, {0.5f, 0.8f, 0.25f}}},
    {{"spell_ground", Comes::Spreads, 400, {0.7f, 0.95f, 1}}, {"spell_spikes", Comes::Grows, 270, {0.75f, 0.95f, 1}}},
    {{"spell_ground", Comes::Spreads, 400, {1, 0.45f, 0.1f}}, {"bolt_fire", Comes::Falls, 300, {1, 0.6f, 0.2f}}},
    {{"spell_ground", Comes::Spreads, 400, {0.45f, 0.15f, 0.8f}}, {"bolt_arcane", Comes::Falls, 300, {0.9f, 0.6f, 1}}},
    {{"spell_ground", Comes::Spreads, 400, {0.12f, 0, 0.25f}},
     {"spell_thorns", Comes::Grows, 350, {0.42f, 0.25f, 0.7f}}},
    {{"spell_ground", Comes::Spreads, 400, {1, 0.85f, 0.3f}}, {"spell_beam", Comes::Strikes, 300, {1, 0.92f, 0.55f}}},
    {{"spell_ground", Comes::Spreads, 400, {0.5f, 0.6f, 1}}, {"spell_storm", Comes::Strikes, 270}},
};

// Where the pieces of one spell come down, and when: at both sides of whom it strikes, for everybody elsewhere
struct Piece {
    Vec2 beside;
    float size, after;
};
std::array<Piece, 5> Scatter() {
    const auto upTo = [](int most) { return float(Random::Display().Between(0, most)); };
    std::array<Piece, 5> pieces;
    float side = upTo(1) > 0 ? 1 : -1, after = 0;
    for (Piece& piece : pieces) {
        piece = {{side * (90 + upTo(80)), upTo(70) - 40}, 0.6f + upTo(50) / 100, after};
        side = -side;
        after += 0.04f + upTo(7) / 100;
    }
    return pieces;
}

// They come down slantwise, each in a part of the time, and raise dust or light.
void DrawFalling(Canvas& canvas, const Picture& picture, const Picture& dust, Color tint, const Piece& piece, Vec2 foot,
                 float wide, float share) {
    constexpr Vec2 kWay = {-200, 620};
    constexpr float kFalls = 0.3f, kStays = 0.3f, kDust = 0.5f, kCore = 0.75f;
    const float fallen = (share - piece.after) / kFalls, landed = (share - piece.after - kFalls) / kStays;
    if (fallen <= 0 || landed >= 1) return;
    const Vec2 lands = foot + piece.beside * (wide / 360);
    canvas.Save();
    if (fallen < 1) {
        const Vec2 core = lands - kWay * (1 - fallen), size = SizeOf(picture, wide * piece.size);
        canvas.Rotate(AngleOf(kWay), core);
        canvas.Draw(picture, {core.x - size.x * kCore, core.y - size.y / 2, size.x, size.y});
    } else {
        const float grown = 0.5f + 0.5f * landed;
        canvas.Fade(1 - landed);
        canvas.DrawMoving(dust, Around(lands, SizeOf(dust, wide * piece.size * kDust * grown)), grown, tint);
    }
    canvas.Restore();
}

}  // namespace

Color FireDongHua::ColorOf(School school) {
    constexpr Color kColors[] = {{},
                                 {},
                                 {0.6f, 1, 0.4f},
                                 {0.5f, 0.85f, 1},
                                 {1, 0.6f, 0.25f},
                                 {0.8f, 0.5f, 1},
                                 {0.6f, 0.4f, 0.9f},
                                 {1, 0.9f, 0.45f},
                                 {0.7f, 0.7f, 1}};
    return kColors[size_t(school)];
}

FireDongHua::Spot::Spot(const one_hero_prefab& bearer) : place(bearer.Middle()), bearer(&bearer) {}

Vec2 FireDongHua::Spot::Now() const {
    constexpr float kLower = 44;
    return bearer ? bearer->Middle() + Vec2{0, kLower * bearer->Size()} : place;
}

void FireDongHua::Play(float seconds, Drawing draw, float after) {
    playing.push_back({std::max(seconds, 0.01f), -after, std::move(draw)});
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
        if (each.passed < 0) continue;
        canvas.Save();
        each.draw(canvas, each.passed / each.seconds);
        canvas.Restore();
    }
}

// From a weapon to a body, in a bow that passes between the columns, off the faces on its way. It is still seen where
// it lands, and what it has drawn behind it follows.
void FireDongHua::Fly(Vec2 from, Spot to, const FireZhaoShi& look, Color wake, float size, float seconds, float after) {
    constexpr float kBow = 150, kBent = 0.24f;  // of its length at most
    constexpr float kLands = 0.12f;             // seconds in which it bursts
    constexpr float kBursts = 0.8f;             // how much larger it becomes then
    constexpr float kLong = 0.6f, kHigh = 26;   // of what it draws behind it: a share of its way
    constexpr int kPieces = 4;
    const auto bolt = Pictures::Get(Str("look/bolt_", look.name)), line = Pictures::Get("look/wake");
    turnsLeft = from.x > kScreenWidth - 400 || (from.x > 400 && !turnsLeft);
    const auto draw = [=, turnsLeft = turnsLeft, scale = kBolt * size](Canvas& canvas, float share) {
        const float passed = share * (seconds + kLands);
        const float flown = std::min(1.f, passed / seconds), landed = std::max(0.f, (passed - seconds) / kLands);
        const Vec2 way = to.Now() - from;
        const float length = std::max(1.f, std::hypot(way.x, way.y)), bow = std::min(kBow, kBent * length);
        const Vec2 aside = Vec2{-way.y, way.x} * (((way.y > 0) == turnsLeft ? 1.f : -1.f) * bow / length);
        const auto at = [&](float part) { return from + way * part + aside * (4 * part * (1 - part)); };
        const float begins = std::max(0.f, flown - kLong * (1 - landed));
        Vec2 last = at(begins);
        for (int i = 1; i <= kPieces; ++i) {
            const Vec2 next = at(begins + (flown - begins) * float(i) / kPieces), piece = next - last;
            const float high = kHigh * float(i) / kPieces;
            canvas.Save();
            canvas.Fade(0.8f * float(i) / kPieces);
            canvas.Rotate(AngleOf(piece), last);
            canvas.Draw(*line, {last.x, last.y - high / 2, std::max(1.f, std::hypot(piece.x, piece.y)), high}, wake);
            canvas.Restore();
            last = next;
        }
        canvas.Fade(1 - landed);
        canvas.Rotate(AngleOf(way + aside * (4 - 8 * flown)), last);
        const float grown = 1 + kBursts * landed, now = scale * grown;
        const Vec2 all = Vec2{float(bolt->Width()), float(bolt->Height())} * now;
        canvas.DrawMoving(*bolt, {last.x + kTip * now - all.x, last.y - all.y / 2, all.x, all.y}, grown, look.tint);
    };
    Play(seconds + kLands, draw, after);
}

void FireDongHua::Burst(Vec2 foot, float size, School school, float after, float seconds, bool isGround) {
    constexpr float kAhead = 0.12f;  // it is there before it hurts
    const Part& part = kSpells[size_t(school)][isGround ? 0 : 1];
    if (part.picture.empty()) return;
    const auto picture = Pictures::Get(std::string("look/").append(part.picture));
    const auto dust = Pictures::Get(school == School::物 ? "look/mark_puff" : "look/mark_burst");
    const auto pieces = Scatter();
    const auto draw = [=, size = SizeOf(*picture, part.wide * size)](Canvas& canvas, float share) {
        if (part.way == Comes::Falls) {
            for (const Piece& piece : pieces)
                DrawFalling(canvas, *picture, *dust, part.tint, piece, foot, size.x, share);
            return;
        }
        const float grown = part.way == Comes::Strikes ? 1 : std::min(1.f, 0.2f + 4 * share);
        const Vec2 now = size * grown;
        canvas.Fade(Fading(share, 0.5f));
        canvas.DrawMoving(*picture, {foot.x - now.x / 2, foot.y - (isGround ? now.y / 2 : now.y), now.x, now.y}, grown,
                          part.tint);
    };
    Play(seconds, draw, std::max(0.f, after - kAhead));
}

void FireDongHua::Rise(Vec2 middle, const std::string& path, float size, float seconds) {
    constexpr float kHigh = 150;
    const auto picture = Pictures::Get(path);
    Play(seconds, [=](Canvas& canvas, float share) {
        canvas.Fade(std::min(1.f, 4 * share) * Fading(share, 0.4f));
        canvas.Draw(*picture, Around({middle.x, middle.y - kHigh * share}, SizeOf(*picture, size)));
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

void FireDongHua::Flash(Spot spot, const std::string& path, float size, float growsTo, float seconds, Color tint) {
    const auto picture = Pictures::Get(path);
    Play(seconds, [=](Canvas& canvas, float share) {
        const float scale = 1 + (growsTo - 1) * (1 - (1 - share) * (1 - share));
        canvas.Fade(Fading(share, 0.5f));
        canvas.DrawMoving(*picture, Around(spot.Now(), SizeOf(*picture, size) * scale), scale, tint);
    });
}

void FireDongHua::Ring(Vec2 foot, float size, float seconds) {
    constexpr Vec2 kWide = {328, 104};
    constexpr float kHigh = 130;
    constexpr float kWave = 0.6f;  // seconds: one ring after the other rises
    const auto ring = Pictures::Get("look/card_aura");
    Play(seconds, [=](Canvas& canvas, float share) {
        const float wave = std::fmod(share * seconds, kWave) / kWave;
        canvas.Fade(1 - wave);
        canvas.Draw(*ring, Around({foot.x, foot.y - kHigh * wave * size}, kWide * size));
    });
}
