// Whom a unit attacks and helps.
#include <algorithm>

#include "battle/Fire.h"

namespace {

constexpr int kRows_di[2][4] = {{4, 3, 2, 1}, {1, 2, 3, 4}};  // front first, back first
constexpr int kRows_wo[2][4] = {{5, 6, 7, 8}, {8, 7, 6, 5}};

constexpr std::pair<int, int> kZhouWei[][8] = {
    // columns and rows from the middle
    {{-1, -1}, {-1, 0}, {-1, 1}, {0, -1}, {0, 1}, {1, -1}, {1, 0}, {1, 1}},
    {{-1, 0}, {1, 0}},
    {{0, -1}, {0, 1}},
    {{-1, -1}, {-1, 1}, {1, -1}, {1, 1}},
};

bool HidesFromAttacks(const Unit& unit) {
    return unit.GetStateCountByStateType(K::隐身) > 0 || unit.hero->HName_model.find("图腾") != std::string::npos;
}

}  // namespace

Units Unit::GetKeGongJiHeroClassList(Way way, int count, ManYan spread, bool isDiFang, bool isHuShiChaoFeng) {
    if (registry[B::庞然大物] > 0) count += 1;
    if (registry[B::恐怖巨物] > 0) count += 2;
    if (count <= 0) return {};
    const Side targets = isDiFang ? Other(side) : side;
    if (GetStateCountByStateType(K::混乱) > 0 || way == Way::随机) {
        const bool isConfused = GetStateCountByStateType(K::混乱) > 0;
        Units found;
        for (int c = 1; c <= 5; ++c)
            for (int r = 1; r <= 8; ++r) {
                Unit* unit = fire.board.Getone_hero_prefabByZuoBiao(r, c);
                if (!unit) continue;
                if (isConfused ? unit != this : unit->side == targets && (isHuShiChaoFeng || !HidesFromAttacks(*unit)))
                    found.push_back(unit);
            }
        return Draw(std::move(found), count);
    }

    Unit* first = nullptr;
    if (isDiFang && !isHuShiChaoFeng) {
        if (counters.hId_juedou && !fire.bol_hasjuedou) {
            first = fire.board.FindActive(counters.hId_juedou);
            if (first && first->side == side) first = nullptr;
        } else {
            float chance = 30;
            for (const BeiDong name :
                 {B::荣耀圣令Ⅱ, B::天赋·正义之怒, B::天赋·伸展躯体, B::天赋·挑衅, B::天赋·强化嘲讽})
                chance += float(Round(registry[name]));
            if (registry[B::深海之影] > 0) chance += 30;
            if (float(Roll()) <= chance) first = fire.sides.GetChaoFeng(targets);
        }
    }
    const auto& rows = (targets == Side::敌 ? kRows_di : kRows_wo)[size_t(way)];
    for (const bool takesAll : {false, true}) {  // those who hide come last
        if (first || (takesAll && isHuShiChaoFeng)) break;
        Unit* summon = nullptr;
        for (int away = 0; away <= 8 && !first; ++away) {  // its own column, then left and right in turn
            const int c = column + (away % 2 ? -(away + 1) / 2 : away / 2);
            if (c < 1 || c > 5) continue;
            Unit* seen = nullptr;
            for (const int r : rows) {
                Unit* unit = fire.board.Getone_hero_prefabByZuoBiao(r, c);
                if (!unit || (!takesAll && !isHuShiChaoFeng && HidesFromAttacks(*unit))) continue;
                seen = unit;
                break;
            }
            if (!takesAll && registry[B::真视之眼] > 0 && (!seen || seen->CheckIsZhaoHuanWu())) summon = seen;
            else first = seen;
        }
        if (!first) first = summon;
    }
    if (!first) return {};
    Units found = {first};
    const float alone = first->model[B::独自承担];
    if (count < 2 || (alone > 0 && float(Roll()) <= alone)) return found;
    for (Unit* unit : Draw(GetHeroClassListZhouWei(*first, spread), count - 1)) found.push_back(unit);
    return found;
}

Units Unit::GetHeroClassListZhouWei(const Unit& middle, ManYan spread, Whose whose) const {
    Units found;
    for (const auto& [c, r] : kZhouWei[size_t(spread)]) {
        if (c == 0 && r == 0) break;
        Unit* unit = fire.board.Getone_hero_prefabByZuoBiao(middle.row + r, middle.column + c);
        if (unit && (whose == Whose::全部 || (whose == Whose::友军) == (unit->side == middle.side)))
            found.push_back(unit);
    }
    return found;
}
