#include "ui/panels/fire/FireLuoDian.h"

#include <utility>

#include "engine/Canvas.h"
#include "engine/Object.h"
#include "engine/Picture.h"
#include "engine/Stage.h"

namespace {
const Register<FireLuoDian> registered;
}

void FireLuoDian::Show(std::vector<Rect> newCells, bool newAreWhole) {
    areWhole = newAreWhole;
    if (cells == newCells) return;
    cells = std::move(newCells);
    Stage::LookChanged(GetObject());
}

void FireLuoDian::ShowNext(const Rect& cell) {
    if (std::exchange(next, cell) != cell) Stage::LookChanged(GetObject());
}

void FireLuoDian::Draw(Canvas& canvas) {
    constexpr Vec2 kRing = {328, 104}, kLight = {560, 230};
    constexpr float kFeet = 206;
    constexpr Color kFree = {1, 1, 1, 0.15f}, kNext = {1, 1, 1, 0.5f};
    const auto ring = Pictures::Get("look/card_aura"), light = Pictures::Get("look/glow");
    for (const Rect& cell : cells) {
        const bool isNext = cell == next;
        if (!areWhole) {
            canvas.Fill(cell, isNext ? kNext : kFree);
            continue;
        }
        const auto around = [foot = Vec2{cell.x + cell.width / 2, cell.y + kFeet}](Vec2 size) {
            return Rect{foot.x - size.x / 2, foot.y - size.y / 2, size.x, size.y};
        };
        if (isNext) canvas.Draw(*light, around(kLight));
        canvas.Draw(*ring, around(kRing));
    }
}
