// What counts for a whole side: passives summed up over its units, the one unit that holds a special passive, counters.
#pragma once

#include <array>
#include <span>
#include <vector>

#include "battle/Unit.h"

class Sides {
public:
    explicit Sides(Fire& fire) : fire(fire) {}

    // Summed up at the start, and again when a unit of the side falls or leaves. Who comes later waits for that.
    void ZhaiLuGongGongBeiDongList(Side);
    float GetGongGongBeiDongValueBySkillName(BeiDong name, Side side) const { return sums[size_t(side)][name]; }
    static std::span<const BeiDong> GongGong();  // those that the player can read about

    // The holders of special passives: found once, at the start. They hold them beyond their fall. Null: nobody.
    void ZhuCeTeShuLeiDicList();
    Unit* GetTeShuLeiObj(BeiDong name, Side side) const;
    // The same once its inner cooldown, named as the passive, is over; it begins anew.
    Unit* GetReadyTeShuLeiObj(BeiDong name, Side side, float seconds) const;

    // Who draws attacks for a side. Null: nobody, or fallen.
    Unit* GetChaoFeng(Side side) const;
    void SetChaoFeng(Side side, UnitId unit) { chaoFeng[size_t(side)] = unit; }
    bool IsChaoFeng(const Unit& unit) const { return chaoFeng[size_t(unit.side)] == unit.id; }

    int AddTempData(Side side, Key key, int addVal);  // the new total; nothing is added below 1
    int GetTempData(Side side, Key key) const;
    void ClearTempData(Side side, Key key);

    int GetJuLongWeiYaValue(int val_base, Side side) const;  // what a dungeon leaves of a gain of attack

private:
    static std::vector<BeiDong> OfSiWang();  // the special ones among the rules of deaths
    struct Holder {
        BeiDong name;
        UnitId unit;
    };
    Fire& fire;
    std::array<BeiDongValues, 2> sums;
    std::array<std::vector<Holder>, 2> holders;
    std::array<UnitId, 2> chaoFeng;
    std::array<std::vector<std::pair<Key, int>>, 2> tempData;
};
