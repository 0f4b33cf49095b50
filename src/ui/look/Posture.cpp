/*
 * Moves the points of a drawing, so that one front view serves for many people. A key seeds a row
 * of random numbers and words pick builds from a table; both are settled once, and the function
 * that comes back holds the results by value. It takes and gives shares of the picture, while the
 * sums for persons and beings run in units of 512, with y growing downwards. Bent joins layers,
 * sends them through such a function and hands back a single layer.
 */
#include "ui/look/Posture.h"

#include <algorithm>
#include <cmath>
#include <memory>
#include <numbers>

#include "core/Numbers.h"
#include "core/Random.h"
#include "engine/Utf8.h"

namespace {

// In the units of the drawings, which are this wide and high.
constexpr float kSize = 512, kMiddle = kSize / 2;

// From 0 to 1 between two places
float Rise(float at, float from, float to) {
    // Level at both ends, so that parts blended by it meet without a crease. A quarter of the way
    // gives 0.25 * 0.25 * 2.5 = 0.16. The two places must differ.
    const float part = std::clamp((at - from) / (to - from), 0.f, 1.f);
    return part * part * (3 - 2 * part);
}
// 1 in the middle of an oval, 0 from its edge on
float Bulge(Vec2 point, Vec2 middle, Vec2 reach) {
    const Vec2 off = point - middle;
    const float across = off.x / reach.x, down = off.y / reach.y;
    // Each factor stops at 0 by itself: beyond both edges, two negative ones would multiply to a
    // lift again.
    return std::max(0.f, 1 - across * across) * std::max(0.f, 1 - down * down);
}
// As y grows downwards, positive degrees turn clockwise on the screen.
Vec2 Turned(Vec2 point, Vec2 around, float degrees) {
    const float angle = degrees * std::numbers::pi_v<float> / 180, cos = std::cos(angle), sin = std::sin(angle);
    const Vec2 off = point - around;
    return {around.x + cos * off.x - sin * off.y, around.y + sin * off.x + cos * off.y};
}

// Numbers from -1 to 1 that a key chooses
struct Chance {
    explicit Chance(std::string_view key) : seed(Random::SeedOf(key)) {}
    float Next() {
        // Wraps at 32 bits. The upper half is used, since the low bits of such a row repeat soon.
        seed = seed * 1664525 + 1013904223;
        return float(seed >> 16) / 32767.5f - 1;
    }
    // To one side or the other, seldom straight on
    float Side() {
        // The root drives small values outwards: 0.04 becomes 0.2.
        const float value = Next();
        return std::copysign(std::sqrt(std::abs(value)), value);
    }
    uint32_t seed;
};

struct Build {
    std::string_view words;
    float shoulders = 0;  // how much broader than usual
    float slope = 0;      // how far they hang
    float sinks = 0;      // how far the head sits between them
    float leans = 0;      // and before them, to the side
    float head = 0;       // how much larger it is
    float height = 0;     // how much taller he is
};
// All that fit are added up.
constexpr Build kBuilds[] = {
    {.words = "兽人 食人魔 巨人 雪人 熊怪 石腭怪 牛头人", .shoulders = 0.18f, .slope = 4, .sinks = 16},
    {.words = "矮人 野猪人", .shoulders = 0.18f, .slope = 8, .sinks = 18, .height = -20},
    {.words = "侏儒 地精 狗头人 林精 花妖", .shoulders = -0.24f, .slope = 14, .head = 0.03f, .height = -34},
    {.words = "暗夜精灵 鹰身人 娜迦 天使", .shoulders = -0.2f, .slope = 24, .sinks = -10, .head = -0.05f},
    {.words = "巨魔 豺狼人 狼人 僵尸 食尸鬼 失落者", .slope = 0, .sinks = 20, .leans = 18},
    {.words = "被遗忘者 骷髅 骸骨 昏星", .shoulders = -0.22f, .slope = 22, .sinks = -8},
    {.words = "战士 圣骑士 守 兵 铁匠", .shoulders = 0.1f, .slope = -4},
    {.words = "法师 牧师 掌柜 先生", .shoulders = -0.1f, .slope = 16, .sinks = -6},
    {.words = "盗贼 术士 贼 爷 奶 婆 翁 祖", .shoulders = -0.08f, .slope = -4, .sinks = 18, .leans = 16},
    {.words = "孩 童 徒 小", .shoulders = -0.24f, .slope = 14, .head = 0.05f, .height = -44},
    {.words = "厨 胖 掌勺 面 糕 屠", .shoulders = 0.22f, .slope = 12, .sinks = 14},
    {.words = "女", .shoulders = -0.12f, .slope = 12},
};
Build BuildOf(std::string_view said) {
    Build sum;
    for (const Build& each : kBuilds) {
        // A copy, to be eaten up word by word. A group counts once, however many of its words
        // occur: "兽人战士" meets two groups, which makes shoulders 0.28, slope 0 and sinks 16.
        std::string_view words = each.words;
        bool fits = false;
        while (!words.empty() && !fits) fits = said.find(TakeUntil(' ', words)) != said.npos;
        if (!fits) continue;
        // A field missing from this list would stay 0 in the sum.
        for (const auto part :
             {&Build::shoulders, &Build::slope, &Build::sinks, &Build::leans, &Build::head, &Build::height})
            sum.*part += each.*part;
    }
    return sum;
}

template <class Move>
Picture::Bend InUnits(Move move) {
    return [move](Vec2 share) { return move(share * kSize) * (1 / kSize); };
}

// What everybody has of his own: a long face or a round one, heavy jaws, a large nose
class Features {
public:
    explicit Features(Chance& chance)
        : broad(chance.Side() * 0.09f),
          jaw(chance.Side() * 0.13f),
          high(chance.Side() * 0.05f - 0.03f),
          nose(0.12f + chance.Side() * 0.32f),
          eyes(chance.Side() * 0.16f) {}

    Vec2 operator()(Vec2 point) const {
        constexpr Vec2 kNose = {kMiddle, 294};
        constexpr float kChin = 404, kHalf = 150, kEye = 42;
        // The ovals of the eyes end 2 units short of the middle line, so the change from one eye
        // to the other makes no jump there.
        const Vec2 eye = {point.x < kMiddle ? kMiddle - kEye : kMiddle + kEye, 250};
        point = Grown(Grown(point, kNose, {44, 50}, nose), eye, {40, 36}, eyes);
        // -1 at 104 and above, 0 at 254, 1 from the chin on: a jaw of 0.1 makes the chin a tenth
        // broader and the crown a tenth narrower. Heights are measured from the chin, which so
        // keeps its place on the neck.
        const float down = std::clamp((point.y - (kChin - kHalf)) / kHalf, -1.f, 1.f);  // from the crown to the chin
        return {kMiddle + (point.x - kMiddle) * (1 + broad + jaw * down), kChin + (point.y - kChin) * (1 + high)};
    }

private:
    // A share must stay below 0.5, or the edge folds over: along an axis the slope there is 1 - 2
    // * share, for the largest nose (0.44) still 0.12.
    static Vec2 Grown(Vec2 point, Vec2 middle, Vec2 reach, float share) {
        return point + (point - middle) * (share * Bulge(point, middle, reach));
    }
    // Initialized, and so drawn from the chance, in this order: moving a field gives every key
    // another face.
    float broad, jaw, high, nose, eyes;
};

constexpr float kHigh = 1.5f;  // a picture of somebody down to the feet, beside its width
constexpr float kTurn = 36;    // how far a nose moves at most

// In a portrait, who is short stands lower.
Picture::Bend BendOf(std::string_view key, std::string_view words, bool isPortrait) {
    // One row of numbers for everything below. A draw added in between changes all that follow it.
    Chance chance(key);
    // To the left, if at all: on the right is what he holds.
    const float turn = chance.Side() * kTurn, tilt = chance.Next() * 5 - 3, nods = chance.Next() * 8;
    Build build = BuildOf(words);
    const Features features(chance);
    // "被遗忘者女 孩子" adds up to -0.58, which no chance lifts above the lower limit of -0.36.
    build.shoulders = std::clamp(build.shoulders + chance.Side() * 0.12f, -0.36f, 0.32f);
    build.sinks += chance.Next() * 8;
    // The last draw, so leaving it out for whole figures keeps face and shoulders the same in both
    // pictures. Their height comes from HeightOf instead.
    build.height = isPortrait ? std::clamp(build.height - std::abs(chance.Next()) * 20, -56.f, 0.f) : 0;
    return InUnits([=](Vec2 point) {
        const float side = std::abs(point.x - kMiddle) / kMiddle;
        // Above 390 a point goes with the head, below 450 with the shoulders, and in between with
        // a mixture of both.
        const float head = 1 - Rise(point.y, 390, 450), body = Rise(point.y, 390, 430);
        // Fades to 0 at the rim of the face: nose and eyes wander while the outline stays.
        const float front = Bulge(point, {kMiddle, 270}, {150, 190});
        const Vec2 neck = {kMiddle, 410};
        const Vec2 own = features(point), faced = {own.x + turn * front, own.y + nods * front};
        // Tilted and enlarged about the neck, so that it stays joined; only then moved as a whole.
        const Vec2 held =
            neck + (Turned(faced, neck, tilt) - neck) * (1 + build.head) + Vec2{-build.leans, build.sinks};
        // The slope is taken back between 500 and 640, so that it does not skew a whole figure's
        // legs.
        const Vec2 shoulder = {kMiddle + (point.x - kMiddle) * (1 + build.shoulders * body),
                               point.y + build.slope * side * (body - Rise(point.y, 500, 640))};
        const Vec2 placed = shoulder + (held - shoulder) * head;
        return Vec2{placed.x, placed.y - build.height};
    });
}

}  // namespace

Picture::Layer Posture::Bent(std::vector<Picture::Layer> figure, Picture::Bend bend) {
    Picture whole = Picture::FromLayers(int(kSize / 2), int(kSize / 2), std::move(figure));
    return {std::make_shared<Picture>(Picture::Bent(std::move(whole), std::move(bend)))};
}

Picture::Bend Posture::OfWhole(std::string_view key, std::string_view words) {
    return [bend = BendOf(key, words, false)](Vec2 share) {
        // Shares of the height become shares of the width and back again; otherwise turning would
        // distort.
        const Vec2 placed = bend({share.x, share.y * kHigh});
        return Vec2{placed.x, placed.y / kHigh};
    };
}

// What hangs straight down from the shoulder by 1 ends 0.64 to its right and 0.77 above it.
Picture::Bend Posture::Raised(Vec2 shoulder) {
    constexpr float kDegrees = -140;
    return [shoulder](Vec2 share) {
        const Vec2 turned = Turned({share.x, share.y * kHigh}, {shoulder.x, shoulder.y * kHigh}, kDegrees);
        return Vec2{turned.x, turned.y / kHigh};
    };
}

// A child's -44 gives 0.85; "侏儒孩子" with -78 would give 0.765 and is held at 0.8.
float Posture::HeightOf(std::string_view words) { return std::clamp(0.96f + BuildOf(words).height / 400, 0.8f, 1.f); }

Picture::Bend Posture::OfPerson(std::string_view key, std::string_view words) { return BendOf(key, words, true); }

Picture::Bend Posture::OfBeing(std::string_view key, const BeingLook& being, bool mayTurnRound) {
    Chance chance(key);
    const bool isSeenFromTheSide = being.eyesReach == 0, isAnimal = !being.body.empty();
    const float turn = isSeenFromTheSide ? 0 : chance.Side() * (isAnimal ? 44.f : 26.f), tilt = chance.Side() * 6;
    // Draws a number only if both conditions hold, so the slimness below can differ for one key
    // with mayTurnRound.
    const bool isMirrored = isSeenFromTheSide && mayTurnRound && chance.Next() > 0;
    const Vec2 snout = {kMiddle, being.eyesY * kSize + 120};
    const float slim = chance.Side() * 0.13f;  // or stout
    // One direction shrinks and neither grows: 0.1 makes the width 0.9, -0.1 the height 0.9. The
    // height shrinks towards the lower edge, where the being stands.
    const Vec2 size = {1 - std::max(0.f, slim), 1 - std::max(0.f, -slim)};
    return InUnits([=](Vec2 point) {
        const float front =
            Bulge(point, {kMiddle, kMiddle}, {230, 250}) + (isAnimal ? 0.5f * Bulge(point, snout, {110, 130}) : 0);
        const Vec2 built = {kMiddle + (point.x + turn * front - kMiddle) * size.x, kSize - (kSize - point.y) * size.y};
        const Vec2 placed = Turned(built, {kMiddle, 400}, tilt);
        return isMirrored ? Vec2{kSize - placed.x, placed.y} : placed;
    });
}

Picture::Layer Posture::Within(std::vector<Picture::Layer> figure) {
    constexpr float kFree = 0.37f, kRoom = 0.072f;
    const auto pressed = [](float off) {
        const float over = std::abs(off) - kFree;
        // Starts with slope 1, so no crease shows, and never gets farther than 0.442 from the
        // middle: the side at 1 comes to 0.938.
        return over <= 0 ? off : std::copysign(kFree + kRoom * std::tanh(over / kRoom), off);
    };
    return Bent(std::move(figure), [pressed](Vec2 share) {
        return Vec2{0.5f + pressed(share.x - 0.5f), share.y < 0.5f ? 0.46f + pressed(share.y - 0.46f) : share.y};
    });
}

Picture::Layer Posture::Closed(std::vector<Picture::Layer> figure) {
    constexpr float kFree = 0.78f, kEnd = 1.06f, kDrawn = 1.2f;  // clothes go on so far below their picture
    return Bent(std::move(figure), [](Vec2 share) {
        // Held at 0 or more, as a negative base has no such power. The two halves of y meet at
        // 0.78; a share of 1 comes to 0.975 and is drawn in to 0.87 of its width.
        const float left = std::clamp((kDrawn - share.y) / (kDrawn - kFree), 0.f, 1.f);
        const float y = share.y < kFree ? share.y : kEnd - (kEnd - kFree) * std::pow(left, 1.6f);
        const float down = std::max(0.f, (y - kFree) / (kEnd - kFree));
        return Vec2{0.5f + (share.x - 0.5f) * (1 - 0.4f * down * down * down), y};
    });
}

bool Posture::IsLeftHanded(std::string_view key) { return Random::SeedOf(key) >> 9 & 1; }

Picture::Layer Posture::Mirrored(std::vector<Picture::Layer> figure) {
    return Bent(std::move(figure), [](Vec2 share) { return Vec2{1 - share.x, share.y}; });
}
