#include "ui/panels/fire/FireZhanWei.h"

#include <algorithm>
#include <utility>

#include "model/GuaiWu.h"
#include "model/Hero.h"

namespace {

// By what it is among monsters: how large it is at least, and where there is room.
constexpr struct { float least = 1, most = 1; } kSizes[] = {{}, {}, {1.1f, 1.3f}, {1.1f, 1.3f}, {1.16f, 1.72f}, {}};

}  // namespace

Rect FireZhanWei::AreaOf(int row, int column) {
    return {float(72 + 360 * (column - 1)), float(290 + 320 * (row - 1) + (row >= 5 ? 50 : 0)), kCard.x, kCard.y};
}

bool FireZhanWei::SetRow(const std::optional<Row>& newRow) {
    const bool wasWhole = IsWhole();
    const float before = Share();
    row = newRow;
    return IsWhole() != wasWhole || Share() != before;
}

float FireZhanWei::Higher() const {
    constexpr float kOnCard = 50;  // heads stand out there, too
    return IsWhole() ? Tall() - kSoles - kOnCard : 0;
}

Vec2 FireZhanWei::Home() const {
    Rect cell = AreaOf(unit->row, unit->column);
    if (row) cell.y = row->top;
    return cell.Middle() + aside;
}

void FireZhanWei::Stand() {
    middle = Home();
    settled = 1;
}

void FireZhanWei::Stray(Vec2 way, float sizeThen) {
    sizeBefore = sizeThen;
    strayed = way;
    settled = 0;
}

bool FireZhanWei::Fit(const std::function<bool(int, int)>& isFree) {
    constexpr float kBetween = 0.4f;   // of that, where others stand at both sides
    constexpr float kUpwards = 0.5f;   // and of whole figures, which have it over their heads
    constexpr float kSqueezed = 1.1f;  // between two others they are no larger: their bars would lie over each other
    const auto [least, most] = kSizes[size_t(std::max(0, unit->hero->HGuaiWuType))];
    const auto sideOf = [](bool isLeft, bool isRight) { return isLeft == isRight ? 0.f : isLeft ? -1.f : 1.f; };
    isFreeBeside = {unit->column == 1 || isFree(0, -1), unit->column == 5 || isFree(0, 1)};
    const bool isFreeBehind = isFree(-1, 0);
    float room = IsWhole() && isFreeBehind ? kUpwards : 0;
    Vec2 way = {sideOf(isFreeBeside[0], isFreeBeside[1]), -1};
    for (const int next : {-1, 1}) {
        const bool isLeft = isFree(0, -1) && isFree(next, -1), isRight = isFree(0, 1) && isFree(next, 1);
        const float share = isLeft || isRight ? 1 : kBetween;
        if (IsWhole() || !isFree(next, 0) || share <= room) continue;
        room = share;
        way = {sideOf(isLeft, isRight), float(next)};
    }
    room = std::min(room, widest);
    if (hasStood) widest = room;  // it doesn't grow again
    const float before = size, seen = SizeNow();
    size = std::max(least, 1 + (most - 1) * room);
    if ((IsWhole() && !isFreeBehind) || (!isFreeBeside[0] && !isFreeBeside[1])) size = std::min(size, kSqueezed);
    if (IsWhole() && !isFreeBehind) {  // it stands further in front: whoever is behind keeps his bars
        way.y = (Tall() - kSoles) / (kCard.y / 2) + 1;
        if (unit->row != 4 && !isFree(1, 0)) size = 1;
    }
    const Vec2 more = kCard * ((size - 1) / 2);
    aside = IsWhole() || size > least ? Vec2{way.x * more.x, way.y * more.y} : Vec2{};
    const Vec2 home = Home();
    if (size == before && home == middle) return false;
    const Vec2 from = middle + Away();  // it may still be on its way
    middle = home;
    if (hasStood) Stray(from - home, seen);
    return true;
}

void FireZhanWei::Pass(float seconds) {
    hasStood = true;
    settled = std::min(1.f, settled + seconds / kSettles);
}

Rect FireZhanWei::Room() const {
    constexpr float kBeside = 14, kBelow = 30;  // frames, and the heads that stand out
    const float above = IsWhole() ? Higher() + 40 : 70;
    return {middle.x - (kCard.x / 2 + kBeside) * size, middle.y - (kCard.y / 2 + above) * size,
            (kCard.x + 2 * kBeside) * size, (kCard.y + above + kBelow) * size};
}

Vec2 FireZhanWei::Beside(bool isRight) const {
    constexpr float kBody = 76, kBroadest = 100, kCell = 172;  // half of their width
    constexpr float kFree = 184;                               // half a cell: the other half is its neighbour's
    const bool isFree = isFreeBeside[isRight];
    const float begins = IsWhole() ? (isFree ? kBroadest : kBody) * Share() : kCell;
    return {begins, std::min(kCell + (isFree ? kFree / size : 0), edges[isRight] / size)};
}
