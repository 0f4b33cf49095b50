// What counts for a whole side: passives summed up over its units, the one unit that holds a special passive, counters.
#pragma once

#include <algorithm>
#include <array>
#include <span>
#include <vector>

#include "battle/Roles.h"
#include "battle/Unit.h"

class Sides {
public:
    // What one unit of a side holds for all, beside what deaths set off.
    static constexpr BeiDong kTeShu[] = {
        B::借体萌芽·套,       B::烟火盛宴,      B::爆破艺术, B::狼王之威,    B::收拢小弟,           B::血腥指引,
        B::血腥指引Ⅱ,         B::炸弹支援,      B::腐化之血, B::精准预言·套, B::爵位共享,           B::食腐,
        B::偷食残渣,          B::霜寒爆裂,      B::灵魂药引, B::兽群庇护·套, B::领地意识·套,        B::电滋力场·套,
        B::自然分流,          B::冰霜印记,      B::异种毒囊, B::月神祈祷,    B::剧毒回响,           B::黑寡妇守护·套,
        B::黑寡妇之击·套,     B::寒霜馈赠,      B::胡吃海塞, B::忠诚护卫,    B::拥抱苦难,           B::亦真亦幻,
        B::血肉回响·套,       B::火神之怒,      B::雷神之怒, B::水神之怒,    B::风神之怒,           B::痛苦回收,
        B::魔语附和,          B::鲜血供养,      B::时间回溯, B::压人一头,    roles::kDaoZeiLingXiu, B::天赋·光辉守望,
        roles::kXueSeShenPan, B::天赋·训诫真言,
    };
    // One of them. To ask who holds another passive doesn't compile: nobody would ever be found.
    struct TeShu {
        BeiDong name;
        consteval TeShu(BeiDong asked) : name(asked) {  // NOLINT: written as the passive
            if (std::ranges::find(kTeShu, asked) == std::end(kTeShu)) throw "kTeShu lacks this passive";
        }
    };

    explicit Sides(Fire& fire) : fire(fire) {}

    // Summed up at the start, and again when a unit of the side falls or leaves. Who comes later waits for that.
    void ZhaiLuGongGongBeiDongList(Side);
    float GetGongGongBeiDongValueBySkillName(BeiDong name, Side side) const { return sums[size_t(side)][name]; }
    static std::span<const BeiDong> GongGong();  // those that the player can read about

    // The holders of special passives: found once, at the start. They hold them beyond their fall. Null: nobody.
    void ZhuCeTeShuLeiDicList();
    Unit* GetTeShuLeiObj(TeShu passive, Side side) const { return GetHolder(passive.name, side); }
    // The same once its inner cooldown, named as the passive, is over; it begins anew.
    Unit* GetReadyTeShuLeiObj(TeShu passive, Side side, float seconds) const;
    Unit* GetHolder(BeiDong name, Side side) const;  // also of those that stand in the table of what deaths set off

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
