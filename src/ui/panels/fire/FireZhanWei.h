// Where a unit stands on the field, and how large it is there: on its cell, or as a whole figure in a row of those.
// Whoever is dangerous stands out over the free cells around, and makes room for those who come later.
#pragma once

#include <array>
#include <functional>
#include <optional>

#include "battle/Unit.h"
#include "engine/Geometry.h"

class FireZhanWei {
public:
    static constexpr Vec2 kCard = {336, 296};
    static constexpr Vec2 kFigure = {280, 420};  // the tallest
    static constexpr float kSoles = 220;         // below its card's upper edge
    static constexpr float kSettles = 0.35f;  // seconds until it has another size or place, as long as the view takes
    static Rect AreaOf(int row, int column);  // of a cell

    struct Row {
        float top = 0, tall = 1;  // where it begins, and how tall its figures are: 1 at most
    };
    void SetUnit(const Unit& newUnit) { unit = &newUnit; }
    bool SetRow(const std::optional<Row>& newRow);  // none: it has a card. False: nothing looks different
    bool IsWhole() const { return row.has_value(); }
    float Share() const { return row ? row->tall : 1; }  // of the tallest
    float Tall() const { return IsWhole() ? kFigure.y * Share() : 0; }
    float Higher() const;  // how much higher than on a card its head is

    void Stand();                          // where its unit stands now
    void Stray(Vec2 way, float sizeThen);  // so far from there, and so large: it comes back
    // Asked for a row and a column beside its own. False: it stays as it is.
    bool Fit(const std::function<bool(int, int)>& isFree);
    void Pass(float seconds);

    Vec2 Middle() const { return middle; }  // of its card
    Vec2 Foot() const { return middle + Vec2{0, (IsWhole() ? 62.f : 88.f) * size}; }
    float Size() const { return size; }  // of its card: 1, as large as its cell
    // Its inverse goes evenly, as the field's scale does: who comes out of a hand is seen as large all the way.
    float SizeNow() const { return 1 / (1 / size + (1 / sizeBefore - 1 / size) * Left()); }
    Vec2 Away() const { return strayed * Left(); }  // on its way to another place
    Rect Room() const;                              // that it takes
    void SetSeen(const Rect& seen) { edges = {middle.x - seen.x, seen.x + seen.width - middle.x}; }
    // Where the ground beside it begins and ends: from its middle, in the units of its card
    Vec2 Beside(bool isRight) const;

private:
    Vec2 Home() const;                                            // the middle of its place
    float Left() const { return (1 - settled) * (1 - settled); }  // of its way: it goes as the field does

    const Unit* unit = nullptr;
    std::optional<Row> row;
    float size = 1;
    float widest = 1;       // how much of the free cells it may still take
    bool hasStood = false;  // and been seen
    Vec2 middle;
    Vec2 aside;                    // from its cell's middle, when it is larger
    std::array<float, 2> edges{};  // of what is seen, from its middle
    std::array<bool, 2> isFreeBeside{};
    float settled = 1;  // how much of its way it has gone from where it stood, as large as it was
    float sizeBefore = 1;
    Vec2 strayed;
};
