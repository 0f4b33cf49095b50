#include "game/heroes/HeroBoard.h"

#include <algorithm>
#include <array>

#include "model/Hero.h"

void HeroManager::ShenQingZuoBiao(Hero& hObj, const List<Ref<Hero>>& list_has) {
    // The rows that each battle row tries, its own first. Row 5 faces the enemy. Columns: from the middle outwards.
    constexpr std::array<std::array<int, 4>, 4> kRows = {{{5, 6, 7, 8}, {6, 5, 7, 8}, {7, 8, 6, 5}, {8, 7, 6, 5}}};
    constexpr std::array<int, 5> kColumns = {3, 2, 4, 1, 5};
    if (hObj.HZhanWei < 1 || hObj.HZhanWei > int(kRows.size())) return;

    for (const int row : kRows[size_t(hObj.HZhanWei) - 1])
        for (const int column : kColumns) {
            if (std::ranges::any_of(
                    list_has, [&](const auto& other) { return other->HRowNum == row && other->HColNum == column; }))
                continue;
            hObj.HRowNum = row;
            hObj.HColNum = column;
            return;
        }
}
