#include "ui/panels/fire/FireShiYe.h"

#include <algorithm>
#include <utility>

#include "engine/Canvas.h"
#include "engine/Object.h"
#include "ui/panels/fire/one_hero_prefab.h"

namespace {

const Register<FireShiYe> registered;

constexpr Rect kRoom = {20, 262, 1904, 2602};    // of the screen, between both sides' spirits: all cells fill it
constexpr float kNearest = 2.2f, kWidest = 900;  // and no fighter is wider than that
constexpr float kFarthest = 0.9f;                // cells are never smaller than they are
constexpr float kGate = 1.2f;                    // seconds: until then all is drawn as large as it stays

Rect Both(const Rect& a, const Rect& b) {
    const float x = std::min(a.x, b.x), y = std::min(a.y, b.y);
    return {x, y, std::max(a.x + a.width, b.x + b.width) - x, std::max(a.y + a.height, b.y + b.height) - y};
}

}  // namespace

// Those who are many stand in the middle.
void FireShiYe::Show(const std::vector<Rect>& rooms, int newRows) {
    if (rooms.empty()) return;
    const bool wasAround = std::exchange(isAround, false), isSame = std::exchange(rows, newRows) == newRows;
    Rect all = isSame && open > 0 ? seen : rooms[0];
    float widest = 0, middles = 0;
    for (const Rect& room : rooms) {
        all = Both(all, room);
        widest = std::max(widest, room.width);
        middles += room.Middle().x / float(rooms.size());
    }
    if (all == seen) return wasAround ? GoTo(before) : void();
    seen = all;
    const Vec2 middle = GetObject().Size() * 0.5f;
    const float fits = std::min(kRoom.width / seen.width, kRoom.height / seen.height);
    const float scale = std::clamp(fits, rows > 0 ? kFarthest : 1, std::min(kNearest, kWidest / widest));
    Vec2 offset = kRoom.Middle() - middle - (seen.Middle() - middle) * scale;
    const float free = std::max(0.f, (kRoom.width - seen.width * scale) / 2);
    offset.x += std::clamp((seen.Middle().x - middles) * scale, -free, free);
    GoTo({scale, offset});
}

void FireShiYe::ShowAround(Vec2 home, const std::vector<Rect>& places) {
    constexpr float kLowest = 3000;  // of the screen: there the menu begins
    if (!std::exchange(isAround, true)) before = to;
    const View now = Now();
    const Vec2 away = home - GetObject().Size() * 0.5f, at = home + away * (now.scale - 1) + now.offset;
    float scale = now.scale;
    const auto fit = [&](float room, float way) {
        if (way > 0) scale = std::min(scale, room / way);
    };
    for (const Rect& place : places) {
        fit(at.x - kRoom.x, home.x - place.x);
        fit(kRoom.x + kRoom.width - at.x, place.x + place.width - home.x);
        fit(kLowest - at.y, place.y + place.height - home.y);
    }
    scale = std::min(now.scale, std::max(scale, rows > 0 ? kFarthest : 1));
    GoTo({scale, now.offset + away * (now.scale - scale)});
}

FireShiYe::View FireShiYe::Now() const {
    return {GetObject().Scale(), GetObject().Area().Middle() - GetObject().Size() * 0.5f};
}

void FireShiYe::GoTo(const View& view) {
    from = Now();
    to = view;
    passed = open > 0 ? 0 : 1;
    if (open == 0) Look(to);
}

Rect FireShiYe::Seen() const {
    const Vec2 size = GetObject().Size() * (1 / to.scale),
               middle = GetObject().Size() * 0.5f - to.offset * (1 / to.scale);
    return {middle.x - size.x / 2, middle.y - size.y / 2, size.x, size.y};
}

void FireShiYe::Look(const View& view) {
    GetObject().SetScale(view.scale);
    GetObject().SetOffset(view.offset);
}

void FireShiYe::DrawAbove(Canvas& canvas) { canvas.SetLoose(false); }

void FireShiYe::Draw(Canvas& canvas) {
    canvas.SetLoose(open > kGate);
    if (rows > 0) return;
    constexpr float kWide = 4, kAway = 6;
    constexpr Color kEdge = {1, 1, 1, 0.13f};
    for (int row = 1; row <= 8; ++row)
        for (int column = 1; column <= 5; ++column) {
            const Rect cell = FireZhanWei::AreaOf(row, column);
            const float left = cell.x - kAway, top = cell.y - kAway;
            const float wide = cell.width + 2 * kAway, high = cell.height + 2 * kAway;
            for (const float y : {top, top + high - kWide}) canvas.Fill({left, y, wide, kWide}, kEdge);
            for (const float x : {left, left + wide - kWide})
                canvas.Fill({x, top + kWide, kWide, high - 2 * kWide}, kEdge);
        }
}

void FireShiYe::OnFrame(float seconds) {
    open += seconds;  // whoever came before has stood there from the beginning
    if (passed >= 1) return;
    passed = std::min(1.f, passed + seconds / FireZhanWei::kSettles);
    const float share = passed * (2 - passed);  // whoever goes there is in sight all the way
    Look({from.scale + (to.scale - from.scale) * share, from.offset + (to.offset - from.offset) * share});
}
