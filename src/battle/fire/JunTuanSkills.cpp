// What the legion skills do.
#include <algorithm>
#include <ranges>

#include "battle/Fire.h"

namespace {

struct Cast {
    Unit& from;
    const Skill_JunTuan& skill;
    float strength;  // 1, or 1.5

    int Value() const { return Round(strength * skill.SValue); }
    Units Own() const { return from.fire.board.Getone_hero_prefabListByGuanXi(from.side); }
    Units Others() const { return from.fire.board.Getone_hero_prefabListByGuanXi(Other(from.side)); }
};

void Circle(const Unit& unit) { unit.fire.view.Circles(unit, 1); }

// --- Damage to the weakest, and what it leaves on them ---

struct Wound {
    std::string_view name = {};  // none
    int seconds = 0;
    float ratio = 0;  // 0: a control
    K control = K::昏迷;
    int chance = 100;
    std::string_view icon = {};
};
struct Strike {
    std::string_view name;
    int count;
    School school;
    Wound wound = {};
};
constexpr Strike kStrikes[] = {
    {"团·火雨", 5, School::火, {.name = N::燃烧, .seconds = 10, .ratio = -0.5f, .chance = 30}},
    {"团·熔岩喷发", 8, School::火, {.name = N::燃烧, .seconds = 10, .ratio = -0.5f}},
    {"团·冰雹", 5, School::冰, {.name = N::寒冷, .seconds = 15, .control = K::寒冷}},
    {"团·酸雨", 5, School::自然, {.name = N::中毒, .seconds = 10, .ratio = -0.4f}},
    {"团·黑雾", 5, School::暗, {.name = N::腐蚀, .seconds = 10, .ratio = -0.4f}},
    {"团·奥术华光", 8, School::奥},
    {"团·惊雷", 1, School::自然},
    {"团·肢解", 1, School::物, {.name = N::流血, .seconds = 12, .ratio = -0.8f, .icon = "流血"}},
    {"团·落石", 5, School::物, {.name = N::昏迷, .seconds = 5, .control = K::昏迷, .chance = 20}},
};

void Put(const Wound& wound, const Cast& cast, Unit& to, School school) {
    if (wound.name.empty() || (wound.chance < 100 && Roll() > wound.chance)) return;
    if (wound.ratio != 0) to.AddState_ShiXue(cast.from, wound.name, wound.seconds, wound.ratio, school, wound.icon);
    else
        to.AddState({.type = wound.control,
                     .name = wound.name,
                     .seconds = wound.seconds,
                     .school = school,
                     .from = cast.from.id});
}

void Do(const Strike& strike, const Cast& cast) {
    const int attack = Round(cast.skill.SValue);
    for (Unit* unit : cast.from.GetClassListByTiaoJian_Di(
             {.pick = Pick::最低血量百分比, .count = strike.count, .isPaiChuZhaoHuanWu = true})) {
        const int left = strike.school == School::物 ? cast.from.GetJiSuanResult_wu(*unit, true, attack)
                                                     : cast.from.GetJiSuanResult_fa(*unit, strike.school, attack);
        const int damage = Round(cast.strength * float(left));
        if (damage <= 0) continue;
        unit->AddXue(-damage, {.name = strike.name, .school = strike.school, .from = cast.from.id});
        Put(strike.wound, cast, *unit, strike.school);
        Circle(*unit);
    }
}

// --- Control over one who is free of it ---

struct Control {
    std::string_view name;
    K type;
    std::string_view state;
};
constexpr Control kControls[] = {{"团·封印", K::封印, N::封印}, {"团·禁锢", K::禁锢, N::禁锢}};

void Do(const Control& control, const Cast& cast) {
    for (Unit* unit : cast.from.GetClassListByTiaoJian_Di({.pick = Pick::最少血量, .paiChuStates = {control.state}})) {
        unit->AddState(
            {.type = control.type, .name = control.state, .seconds = 8, .school = School::自然, .from = cast.from.id});
        Circle(*unit);
    }
}

// --- Strength for the whole side ---

struct Buff {
    std::string_view name;
    K type;
    std::string_view state;
};
constexpr Buff kBuffs[] = {
    {"团·增强伤害", K::伤害, "物伤增强"}, {"团·增强暴击", K::暴击, "暴击增强"},
    {"团·增强反击", K::反击, "反击增强"}, {"团·增强护甲", K::护甲, "护甲增强"},
    {"团·增强命中", K::命中, "命中增强"}, {"团·增强追击", K::追击, "追击增强"},
    {"团·增强反伤", K::反伤, "反伤增强"}, {"团·增强格挡", K::格挡, "格挡增强"},
    {"团·增强抗性", K::抗性, "抗性增强"}, {"团·增强法术格挡", K::法术格挡, "法术格挡增强"},
    {"团·增强闪避", K::闪避, "闪避增强"},
};

void Do(const Buff& buff, const Cast& cast) {
    for (Unit* unit : cast.Own()) {
        unit->AddState({.type = buff.type,
                        .name = buff.state,
                        .seconds = 10,
                        .value = float(cast.Value()),
                        .school = School::自然,
                        .from = cast.from.id,
                        .duiXiang = "己方"});
        Circle(*unit);
    }
}

// --- Summons ---

struct Summon {
    std::string_view name, zhaoHuanStr;
    int count = 1;
    int seconds = 30;
};
constexpr Summon kSummons[] = {
    {"团·召唤傀儡", "巨石傀儡_元素傀儡_100"},
    {"团·召唤蜥蜴", "蜥蜴_蜥蜴_100"},
    {"团·火炮支援", "火炮_火炮_100"},
    {"团·召唤恶魔守卫", "恶魔卫士_恶魔守卫_100"},
    {"团·召唤机械", "火焰机械_火焰机械_100"},
    {"团·召唤地狱火", "地狱火_地狱火_100"},
    {"团·召唤树人", "树人_树人卫士_100"},
    {"团·召唤迅猛龙", "迅猛龙_迅猛龙_100"},
    {"团·召唤僵尸", "僵尸_僵尸_100"},
    {"团·召唤土元素", "土元素_土元素_100"},
    {"团·召唤小鬼", "小鬼_小鬼_100"},
    {"团·召唤驯犬", "狼_驯犬_100_野兽1535"},
    {"团·召唤蜘蛛", "蜘蛛_蜘蛛_100_野兽9756"},
    {"团·召唤狼人", "狼人战士_狼人战士_30,狼人盗贼_狼人盗贼_30,狼人法师_狼人法师_40"},
    {"团·召唤鱼人", "鱼人战士_鱼人战士_50,鱼人法师_鱼人法师_50"},
    {"团·召唤飞虫", "飞行蝎_飞行蝎_100"},
    {"团·召唤沙虫", "沙虫_沙虫_100", 2},
    {"团·召唤毒爆虫", "脓疮爆弹虫_脓疮爆弹虫_100", 2},
    {"团·召唤自走炸弹", "自走炸弹_自走炸弹_100", 1, 3},
};

void Do(const Summon& summon, const Cast& cast) {
    const float more = cast.strength - 1;
    const bool isBomb = summon.seconds == 3;  // two at once from a master of machines
    const int count = isBomb && cast.from[B::机械大师·套] > 0 ? 2 : summon.count;
    cast.from.DoZhaoHuan(WithZiZhi(more, {.ZZhaoHuanStr = summon.zhaoHuanStr,
                                          .ZShiChang_chixu = summon.seconds,
                                          .ZCount_DieJia = summon.count}),
                         count);
}

// --- The others ---

// The newest state that helps its bearer, or that harms it, unless it is there to stay.
void RemoveNewest(Unit& unit, bool isZengYi) {
    Circle(unit);
    const auto newest = std::ranges::find_if(unit.states | std::views::reverse, [&](const Ref<State>& state) {
        return IsZengYi(state) == isZengYi && !IsKept(state) && !(isZengYi && state->StateName == "不灭");
    });
    if (newest != unit.states.rend()) unit.DelState(*newest, false);
}

struct Special {
    std::string_view name;
    void (*act)(const Cast&);
};
constexpr Special kSpecials[] = {
    {"团·驱散",
     [](const Cast& cast) {
         for (Unit* unit : cast.Others()) RemoveNewest(*unit, true);
     }},
    {"团·净化",
     [](const Cast& cast) {
         for (Unit* unit : cast.Own()) RemoveNewest(*unit, false);
     }},
    {"团·合击",
     [](const Cast& cast) {
         for (Unit* unit : cast.Own()) {
             unit->currCD_PuGong = 0;
             Circle(*unit);
         }
     }},
    {"团·补给",
     [](const Cast& cast) {
         for (Unit* unit : cast.Own()) {
             unit->AddXiaoHaoByAuto(cast.Value(), cast.skill.SName, true);
             Circle(*unit);
         }
     }},
    {"团·续命",
     [](const Cast& cast) {
         cast.from.AddXue(Round(0.1f * float(cast.from[A::最大血量])),
                          {.name = "团·续命", .school = School::神圣, .from = cast.from.id});
     }},
    {"团·复生", [](const Cast& cast) { cast.from.DoFuSheng(); }},
};

template <class Row, size_t size>
void TryDo(const Row (&rows)[size], const Cast& cast) {
    const auto row = std::ranges::find(rows, std::string_view(cast.skill.SName), &Row::name);
    if (row == std::end(rows)) return;
    if constexpr (std::is_same_v<Row, Special>) row->act(cast);
    else Do(*row, cast);
}

}  // namespace

void Legion::DoXiaoGuo(Unit& from, const Skill_JunTuan& skill, float strength) {
    const Cast cast{from, skill, strength};
    TryDo(kStrikes, cast);
    TryDo(kControls, cast);
    TryDo(kBuffs, cast);
    TryDo(kSummons, cast);
    TryDo(kSpecials, cast);
}
