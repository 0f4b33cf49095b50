#include "ui/panels/fire/one_shangfu_prefab.h"

#include <algorithm>
#include <array>
#include <ranges>
#include <utility>

#include "core/Numbers.h"
#include "engine/Canvas.h"
#include "engine/Font.h"
#include "engine/Picture.h"
#include "engine/Stage.h"
#include "ui/panels/fire/one_hero_prefab.h"

namespace {

const Register<one_shangfu_prefab> registered;

constexpr float kCard = FireZhanWei::kCard.x;
// Lanes on it: their upper edges, and how far they stay from its sides. On its hair; below the bar of a cast, between
// its states.
constexpr struct { float top, aside; } kOnIt[] = {{2, 6}, {40, 60}};
constexpr float kBeside[] = {96, 34, 158, 6};  // middles of their lines on the ground beside it
constexpr float kNarrow = 40;                  // ground beside a cell that has no room for large letters
constexpr float kBars = 240, kStarWide = 300;  // where bars begin; the widest star
// Letters, by kind, and those of notes
constexpr float kFew[] = {72, 96, 50}, kMany[] = {48, 58, 40};
constexpr int kFewNote = 42, kManyNote = 34;
constexpr float kRises = 20, kLeaves = 8;      // units, as it comes and goes
constexpr float kApart = 8;                    // one above the other
constexpr float kOlder = 0.6f;                 // how much is seen of it once another one has come
constexpr float kComes = 0.1f;                 // seconds
constexpr float kFades = 0.84f, kGone = 0.9f;  // shares of its time: from then on it fades, and makes room
constexpr float kHurry = 0.3f;                 // how much faster they go for each that waits

Rect Around(Vec2 middle, Vec2 size) { return {middle.x - size.x / 2, middle.y - size.y / 2, size.x, size.y}; }

}  // namespace

void one_shangfu_prefab::Words::Write(float letters, int notes, std::string_view between, float wide) {
    constexpr float kSmaller = 1.3f;                     // so much too long, they are only written smaller
    constexpr float kBareDigits = 0.26f, kBare = 0.22f;  // of a line, above and below its letters
    if (written == letters && wrapped == wide) return;
    written = letters;
    wrapped = wide;
    above = (kind == Kind::Word ? kBare : kBareDigits) * letters;
    below = note.empty() || between != "\n" ? above : kBare * float(notes);
    const std::string more = note.empty() ? "" : Str(between, "<size=", notes, ">", note, "</size>");
    const auto write = [&](const std::string& shown) {
        label.Set(shown + more, {.size = letters, .cut = {.bold = true}, .edge = {1, 0.97f, 0.88f}});
        size = label.Wrap(Box::kUnset);
    };
    write(text);
    if (kind != Kind::Word || size.x <= kSmaller * wide) return;
    std::string lines = text;
    std::ranges::replace(lines, ' ', '\n');
    write(lines);
}

void one_shangfu_prefab::Words::PlaceAt(Vec2 middle, float left, float right) {
    const float wide = std::min(size.x, right - left), high = (size.y - above - below) * wide / size.x;
    room = {std::clamp(middle.x - wide / 2, left, std::max(left, right - wide)), middle.y - high / 2, wide, high};
}

bool one_shangfu_prefab::Words::Stays() const { return passed < seconds * kGone; }

// It rises into its place, and out of it.
void one_shangfu_prefab::Words::Place(Canvas& canvas) const {
    const float comes = std::max(0.f, 1 - passed / kComes);
    const float leaves = std::clamp((passed / seconds - kFades) / (kGone - kFades), 0.f, 1.f);
    canvas.Move(away + Vec2{0, kRises * comes * comes - kLeaves * leaves * leaves});
    canvas.Fade((1 - comes) * (1 - leaves) * (isOld ? kOlder : 1));
}

void one_shangfu_prefab::Words::DrawStar(Canvas& canvas) const {
    constexpr float kWide = 1.5f, kLands = 0.12f;
    const auto star = Pictures::Get("look/critical");
    const float scale = 1 + 0.6f * std::max(0.f, 1 - passed / kLands),
                wide = std::min(kWide * room.width, kStarWide) * scale;
    const float high = wide * float(star->Height()) / float(star->Width());
    canvas.Clip({-kStarWide, -kStarWide, 3 * kStarWide, kStarWide + kBars});  // it lies behind the bars
    Place(canvas);
    canvas.DrawMoving(*star, Around(room.Middle(), {wide, high}), scale);
}

void one_shangfu_prefab::Words::Draw(Canvas& canvas) const {
    Place(canvas);
    const Vec2 middle = room.Middle();
    canvas.Scale(room.width / size.x, middle);
    label.Draw(canvas, Around(middle + Vec2{0, (below - above) / 2}, size), Box::Align::Center, Box::Align::Center);
}

void one_shangfu_prefab::Leave() {
    left = card->ZhanWei();
    card = nullptr;
}

const FireZhanWei& one_shangfu_prefab::ZhanWei() const { return card ? card->ZhanWei() : left; }

void one_shangfu_prefab::Float(const std::string& text, float seconds, Kind kind, const std::string& note) {
    waiting.push_back({.text = text, .note = note, .kind = kind, .seconds = seconds});
    Stage::LookChanged();
}

bool one_shangfu_prefab::IsFree(Rect room, bool sparesSigns) const {
    const auto isTaken = [&](const Words& each) { return each.Stays() && room.Touches(each.room); };
    return std::ranges::none_of(playing, isTaken) && !(card && card->Shows(room, sparesSigns));
}

// They reach no higher than its head: there are the bars of who stands behind it.
bool one_shangfu_prefab::PushIn(Words& words) {
    constexpr size_t kMost = 3;
    constexpr float kHigh = 0.33f, kOver = 12;
    const float head = FireZhanWei::kSoles - ZhanWei().Tall();
    StandBeside(words, true);
    const float line = (Font::kLineHeight * words.written - 2 * words.above) * words.room.width / words.size.x;
    words.room.y = FireZhanWei::kSoles - kHigh * ZhanWei().Tall() - line / 2;
    float top = words.room.y;
    size_t count = 0;
    for (const Words& each : playing | std::views::filter(&Words::Stays)) {
        top -= kApart + each.room.height;
        ++count;
    }
    if (count >= kMost || (count > 0 && top < head - kOver)) return false;
    for (Words& each : playing) each.isOld = true;
    return true;
}

// As high as it stands already; at the left a little lower and nearer, as its neighbour's numbers rise there
void one_shangfu_prefab::StandBeside(Words& words, bool isRight) {
    constexpr float kMiddle = kCard / 2, kSmallest = 0.66f;
    constexpr float kReadable = 0.7f;  // smaller than that it isn't written: it rather lies on its figure
    constexpr float kNearer = 24, kLower = 26;
    const FireZhanWei& at = ZhanWei();
    const auto [begins, most] = at.Beside(isRight);
    const float ends = isRight ? most : most - kNearer;
    const float top = words.room.y + kLower * float(words.isRight - isRight);
    words.isRight = isRight;
    words.Write(kFew[size_t(words.kind)] * std::max(kSmallest, at.Share()), at.Share() < 1 ? kManyNote : kFewNote, "\n",
                ends - begins);
    const float nearest = std::min(begins, ends - kReadable * words.size.x);
    words.PlaceAt({kMiddle, 0}, kMiddle + (isRight ? nearest : -ends), kMiddle + (isRight ? ends : -nearest));
    words.room.y = top;
}

// At each side the newest pushes those before up, and lies over no cast's name. None stays at the side of who strikes
// its figure.
void one_shangfu_prefab::Stack() {
    constexpr float kCast = 186;
    const int striker = card ? card->StrikersSide() : 0;
    std::array<float, 2> above = {kCast, kCast};
    for (Words& each : playing | std::views::reverse) {
        if (!each.Stays()) continue;
        if (striker == (each.isRight ? 1 : -1)) {
            const float before = each.room.x;
            StandBeside(each, !each.isRight);
            if (each.passed > 0) each.away.x += before - each.room.x;
        }
        float& lowest = above[each.isRight];
        const float pushed = std::max(0.f, each.room.y + each.room.height - lowest);
        each.room.y -= pushed;
        each.away.y += pushed;
        lowest = each.room.y - kApart;
    }
}

// As near as can be, and not where the blow has come from
bool one_shangfu_prefab::FindPlaceBeside(Words& words, bool sparesSigns) const {
    constexpr float kMiddle = kCard / 2, kLeast = 90;
    const bool isFromLeft = card->LastBlow().way.x >= 0;
    for (const float y : kBeside)
        for (const bool isRight : {isFromLeft, !isFromLeft}) {
            const auto [begins, ends] = card->ZhanWei().Beside(isRight);
            const float wide = ends - begins;
            if (wide < kLeast) continue;
            if (ends < kMiddle + kNarrow) words.Write(kMany[size_t(words.kind)], kManyNote, "\n", wide);
            else words.Write(kFew[size_t(words.kind)], kFewNote, "\n", wide);
            isRight ? words.PlaceAt({kMiddle + begins, y}, kMiddle + begins, kMiddle + ends)
                    : words.PlaceAt({kMiddle - begins, y}, kMiddle - ends, kMiddle - begins);
            if (IsFree(words.room, sparesSigns)) return true;
        }
    return false;
}

// Signs are spared where there is room.
bool one_shangfu_prefab::FindPlace(Words& words) {
    if (ZhanWei().IsWhole()) return PushIn(words);
    if (card && (FindPlaceBeside(words, true) || FindPlaceBeside(words, false))) return true;
    words.Write(kMany[size_t(words.kind)], kManyNote, " ", kCard);
    for (const bool sparesSigns : {true, false})
        for (const auto [top, aside] : kOnIt)
            for (const float x : {0.f, kCard / 2, kCard}) {
                words.PlaceAt({x, 0}, aside, kCard - aside);
                words.PlaceAt({x, top + words.room.height / 2}, aside, kCard - aside);
                if (IsFree(words.room, sparesSigns)) return true;
            }
    return false;
}

void one_shangfu_prefab::OnFrame(float seconds) {
    constexpr float kPushed = 24;  // shares of its way a second
    if (playing.empty() && waiting.empty()) {
        if (!card) GetObject().Destroy();
        return;
    }
    for (Words& each : playing) {
        each.passed += seconds * (1 + kHurry * float(waiting.size()));
        each.away = each.away * std::max(0.f, 1 - seconds * kPushed);
    }
    std::erase_if(playing, [](const Words& each) { return each.passed >= each.seconds; });
    while (!waiting.empty() && FindPlace(waiting.front())) {
        playing.push_back(std::move(waiting.front()));
        waiting.pop_front();
    }
    if (ZhanWei().IsWhole()) Stack();
    Stage::LookChanged();
}

void one_shangfu_prefab::Draw(Canvas& canvas) {
    for (const bool isStar : {true, false})
        for (const Words& each : playing) {
            if (isStar && each.kind != Kind::Heavy) continue;
            canvas.Save();
            if (isStar) each.DrawStar(canvas);
            else each.Draw(canvas);
            canvas.Restore();
        }
}
