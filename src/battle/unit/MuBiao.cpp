// Whom a unit attacks and helps.
#include <algorithm>

#include "battle/Fire.h"
#include "model/Hero.h"
#include "model/TanSuo.h"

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

// The allies in a unit's column: those before it (-1) or behind it (1).
Units InColumn(const Unit& me, int where) {
    const int back = me.side == Side::敌 ? -where : where;  // rows are counted from the enemy's end
    Units units = me.fire.board.Getone_hero_prefabListByGuanXi(me.side);
    std::erase_if(units,
                  [&](const Unit* unit) { return unit->column != me.column || back * (unit->row - me.row) <= 0; });
    return units;
}

bool HidesFromAttacks(const Unit& unit) {
    return unit.GetStateCountByStateType(K::隐身) > 0 || unit.Model().find("图腾") != std::string::npos;
}

// How many of a hundred attacks turn to who taunts.
float ChaoFengJiLv(const Unit& taunter) {
    float chance = taunter[B::深海之影] > 0 ? 60 : 30;
    for (const BeiDong name : {B::荣耀圣令Ⅱ, B::天赋·正义之怒, B::天赋·伸展躯体, B::天赋·挑衅, B::天赋·强化嘲讽})
        chance += float(Round(taunter[name]));
    return chance;
}

// By chance, of that side. Who is confused strikes at anybody.
Units DrawAny(const Unit& me, Side targets, int count) {
    const bool isConfused = me.GetStateCountByStateType(K::混乱) > 0;
    Units found;
    for (int c = 1; c <= 5; ++c)
        for (int r = 1; r <= 8; ++r) {
            Unit* unit = me.fire.board.Getone_hero_prefabByZuoBiao(r, c);
            if (!unit) continue;
            if (isConfused ? unit != &me : unit->side == targets && !HidesFromAttacks(*unit)) found.push_back(unit);
        }
    return Draw(std::move(found), count);
}

// Whom it has to attack: its opponent in a duel, else perhaps who taunts. Null: nobody.
Unit* GetChallenger(const Unit& me, Side targets) {
    if (me.counters.hId_juedou && !me.fire.bol_hasjuedou) {
        Unit* opponent = me.fire.board.FindActive(me.counters.hId_juedou);
        return opponent && opponent->side != me.side ? opponent : nullptr;
    }
    Unit* taunter = me.fire.sides.GetChaoFeng(targets);
    return taunter && Passes(ChaoFengJiLv(*taunter)) ? taunter : nullptr;
}

// The first in its own column, then left and right in turn. Null: nobody.
Unit* GetNearest(const Unit& me, const int (&rows)[4], bool takesHidden) {
    const auto firstIn = [&](int c) -> Unit* {
        for (const int r : rows)
            if (Unit* unit = me.fire.board.Getone_hero_prefabByZuoBiao(r, c))
                if (takesHidden || !HidesFromAttacks(*unit)) return unit;
        return nullptr;
    };
    const bool seesThrough = !takesHidden && me.registry[B::真视之眼] > 0;
    Unit* summon = nullptr;  // the nearest, if there is nobody else
    for (int away = 0; away <= 8; ++away) {
        const int c = me.column + (away % 2 ? -(away + 1) / 2 : away / 2);
        Unit* first = c < 1 || c > 5 ? nullptr : firstIn(c);
        if (!first) continue;
        if (!seesThrough || !first->CheckIsZhaoHuanWu()) return first;
        if (!summon) summon = first;
    }
    return summon;
}

}  // namespace

Units Unit::GetKeGongJiHeroClassList(Way way, int count, ManYan spread, bool isDiFang) {
    if (registry[B::庞然大物] > 0) count += 1;
    if (registry[B::恐怖巨物] > 0) count += 2;
    if (count <= 0) return {};
    const Side targets = isDiFang ? Other(side) : side;
    if (GetStateCountByStateType(K::混乱) > 0 || way == Way::随机) return DrawAny(*this, targets, count);

    const auto& rows = (targets == Side::敌 ? kRows_di : kRows_wo)[size_t(way)];
    Unit* first = isDiFang ? GetChallenger(*this, targets) : nullptr;
    for (const bool takesHidden : {false, true})  // those who hide come last
        if (!first) first = GetNearest(*this, rows, takesHidden);
    if (!first) return {};
    Units found = {first};
    const float alone = first->model[B::独自承担];
    if (count < 2 || (alone > 0 && float(Roll()) <= alone)) return found;
    for (Unit* unit : Draw(GetHeroClassListZhouWei(*first, spread), count - 1)) found.push_back(unit);
    return found;
}

Units Unit::GetHeroClassListZhouWei(const Unit& middle, ManYan spread) const {
    Units found;
    for (const auto& [c, r] : kZhouWei[size_t(spread)]) {
        if (c == 0 && r == 0) break;
        Unit* unit = fire.board.Getone_hero_prefabByZuoBiao(middle.row + r, middle.column + c);
        if (unit && unit->side == middle.side) found.push_back(unit);
    }
    return found;
}

namespace {

bool HasAnyState(const Unit& unit, const std::vector<std::string_view>& names) {
    return std::ranges::any_of(names, [&](std::string_view name) { return unit.GetStateCountByName(name) > 0; });
}

// In percent, without a fraction.
int LanOf(const Unit& unit) {
    const int most = unit[A::最大蓝量];
    return most == 0 ? 0 : unit.lan * 100 / most;
}

// The first of them by a value, ties in the order of their coming.
template <class Value>
Units FirstBy(Units units, int count, Value value) {
    std::ranges::stable_sort(units, {}, value);
    if (int(units.size()) > count) units.resize(size_t(std::max(count, 0)));
    return units;
}

template <class Test>
Units DrawThose(Units units, int count, Test test) {
    std::erase_if(units, [&](const Unit* unit) { return !test(*unit); });
    return Draw(std::move(units), count);
}

Units Select(const Unit& me, Side side, const TiaoJian& wish) {
    Units units = me.fire.board.Getone_hero_prefabListByGuanXi(side);
    std::erase_if(units, [&](const Unit* unit) {
        return (wish.isPaiChuSelf && unit == &me) || (wish.isPaiChuZhaoHuanWu && unit->CheckIsZhaoHuanWu()) ||
               std::ranges::count(wish.paiChuSort, std::string_view(unit->ZhongZu())) > 0 ||
               HasAnyState(*unit, wish.paiChuStates);
    });
    const auto hasLan = [](const Unit* unit) { return (*unit)[A::最大蓝量] >= 1; };
    switch (wish.pick) {
        case Pick::随机:
            return Draw(std::move(units), wish.count);
        case Pick::最少血量:
            return FirstBy(std::move(units), wish.count, &Unit::xue);
        case Pick::最多血量:
            return FirstBy(std::move(units), wish.count, [](const Unit* unit) { return -unit->xue; });
        case Pick::最低血量百分比:
            return FirstBy(std::move(units), wish.count, &Unit::JiSuanXueLiangBaiFenBi);
        case Pick::最少护盾:
            return FirstBy(std::move(units), wish.count, &Unit::dun);
        case Pick::有减益:
            return DrawThose(std::move(units), wish.count,
                             [](const Unit& unit) { return unit.GetJianYiStateCount() > 0; });
        case Pick::有增益:
            return DrawThose(std::move(units), wish.count,
                             [](const Unit& unit) { return unit.GetZengYiStateCount() > 0; });
        case Pick::有状态:
            return DrawThose(std::move(units), wish.count,
                             [&](const Unit& unit) { return HasAnyState(unit, wish.states); });
        case Pick::没有状态:
            return DrawThose(std::move(units), wish.count,
                             [&](const Unit& unit) { return !HasAnyState(unit, wish.states); });
        case Pick::最低蓝量百分比:
            std::erase_if(units, [&](const Unit* unit) { return !hasLan(unit) || unit->lan >= (*unit)[A::最大蓝量]; });
            return FirstBy(std::move(units), wish.count, [](const Unit* unit) { return LanOf(*unit); });
        case Pick::最高蓝量百分比:
            std::erase_if(units, [&](const Unit* unit) { return !hasLan(unit); });
            return FirstBy(std::move(units), wish.count, [](const Unit* unit) { return -LanOf(*unit); });
    }
    return {};
}

}  // namespace

Units Unit::GetClassListByTiaoJian_Di(const TiaoJian& wish) const { return Select(*this, Other(side), wish); }
Units Unit::GetClassListByTiaoJian_Wo(const TiaoJian& wish) const { return Select(*this, side, wish); }

Units Unit::GetHeroList_ShenQian() const { return InColumn(*this, -1); }
Units Unit::GetHeroList_ShenHou() const { return InColumn(*this, 1); }

Units Unit::GetHaiDaoListShenHou() const {
    Units units = GetHeroList_ShenHou();
    std::erase_if(units, [](const Unit* unit) { return (*unit)[B::海盗] <= 0; });
    return units;
}

int Unit::GetYuRenCountShenHou() const {
    return int(std::ranges::count_if(GetHeroList_ShenHou(), [](const Unit* unit) { return unit->Is(ZhongZu::鱼人); }));
}

Units Unit::GetZhaoHuanWuList(std::string_view hName, bool zhaoHuanWuOnly) const {
    Units summons;
    for (Unit* unit : fire.board.All())
        if (unit->owner == id && unit->IsActive() && (hName.empty() || unit->Name() == hName) &&
            (!zhaoHuanWuOnly || unit->HShiChang_cunhuo != 0))
            summons.push_back(unit);
    return summons;
}

bool Unit::CheckHasChongWuOrZhaoHuanWu() const { return !GetZhaoHuanWuList().empty(); }

Unit* Unit::TryGetChongWuObj() const { return fire.board.Getone_hero_prefabById(hero->HChongWuId); }

bool Unit::CheckJiFangNeedZhiLiao() const {
    return std::ranges::any_of(fire.board.All(), [&](const Unit* unit) {
        return unit->side == side && unit->IsActive() && unit->JiSuanXueLiangBaiFenBi() <= 95 &&
               (fire.run.TIsZhiLiaoZhaoHuan != 0 || !unit->CheckIsZhaoHuanWu());
    });
}
