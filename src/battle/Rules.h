// The rules of passives, in tables for the events that set them off.
//
//     const Rules<Hit> rules(Hit::命中, [](auto& on) {
//         on[B::攻击腐蚀] = [](Hit& h) {
//             if (!h.Fires(h.v)) return;
//             h.PutShiXue(N::腐蚀, 8, -0.5f, School::暗);
//             h.LogFired();
//         };
//         for (const BeiDong name : {B::庇佑, B::怪力}) on[name] = Up;
//     });
//
// A table stands in any file of rules/ and joins the others of its event by itself. A passive has one rule at most for
// an event. To find all rules of a passive search for B:: and its name.
#pragma once

#include <array>
#include <stdexcept>
#include <string>

#include "battle/Fire.h"
#include "battle/Formulas.h"

// Event: what rules get. Event::When: the moments that have tables.
template <class Event>
class Rules {
public:
    using When = typename Event::When;
    using Act = void (*)(Event&);

    class Table {
    public:
        Act& operator[](BeiDong name) {
            Act& act = acts[size_t(name)];
            if (act) throw std::logic_error("two rules for " + std::string(NameOf(name)));
            return act;
        }

    private:
        std::array<Act, kMostBeiDong> acts{};
        friend Rules;
    };

    template <class Fill>
    Rules(When when, Fill fill) {
        fill(Tables()[size_t(when)]);
    }
    static Act Of(When when, BeiDong name) { return Tables()[size_t(when)].acts[size_t(name)]; }  // null: no rule

private:
    static std::array<Table, size_t(Event::count)>& Tables() {
        static std::array<Table, size_t(Event::count)> tables{};
        return tables;
    }
};

// What happens between two units: a blow, a heal, a cast. `me` is the one whose passive it is.
class Hit {
public:
    enum When {
        命中,      // my hit has landed
        命中变体,  // …by a skill with this variant
        攻击,      // my attack or damaging skill is over, hit or not
        治疗,      // my heal has landed
        治疗变体,
        助友,  // my skill has reached an ally
        助友变体,
        施法,  // my skill is cast
        施法变体,
        被攻击,  // I was hit and stand
        闪避,    // I have dodged
        反击,    // I strike back
        上状态,  // a state of mine lands on somebody
        count
    };

    Unit& me;
    Unit& to;        // the other one
    int damage = 0;  // or the amount of a heal, a shield, mana
    School school = School::无;
    Skill_ZhuDong* skill = nullptr;  // null: a normal attack
    bool isBaoJi = false;
    bool isPuGong = false;
    bool mayTrigger = true;      // false: a cast that was set off by an effect
    int targets = 0;             // of the cast
    int percentBefore = 100;     // a healer's hit points before
    State* state = nullptr;      // of 上状态
    std::string* log = nullptr;  // null: nobody reads it

    // The passive whose row runs
    BeiDong name = BeiDong::无;
    float v = 0;
    std::string_view fuJia = {};  // what it carries: the name of a skill
    When when = count;

    // Walks a unit's passives, one by one or summed up, or a skill's variants, and runs those that have a row.
    void RunBeiDong(When when);
    void RunSummed(When when);
    void RunVariants(When when);

    // --- Conditions ---
    bool IsSkill(std::initializer_list<std::string_view> names) const;
    bool Chance(float percent) const { return float(Roll()) <= percent; }
    bool Fires(float percent) { return Chance(percent) && Counts(); }  // rolls, and counts when it comes up
    bool Counts();  // towards the limit of an attack or a reaction; true
    // Whether this passive's inner cooldown is over. If so it begins anew.
    bool IsReady(float seconds) { return IsReady(name, seconds); }
    bool IsReady(Key key, float seconds) { return me.IsReady(key, seconds); }

    // --- Effects. Their name for statistics and log is the passive's ---
    enum Shown { kQuiet, kShown };
    int Percent(int amount) const { return ::Percent(v, amount); }  // v% of it
    JiaXueResult Deal(Unit& target, int amount, School of, Shown shown = kQuiet);
    JiaXueResult Heal(Unit& target, int amount, School of, Shown shown = kQuiet);
    std::string_view Put(K type, std::string_view stateName, int seconds, School of, float value = 0);  // on `to`
    std::string_view PutShiXue(std::string_view stateName, int seconds, float ratio, School of,
                               std::string_view icon = {});
    Units ZhouWei() const { return me.GetHeroClassListZhouWei(to); }    // who stands around `to`, on its side
    int Summon(std::string_view zhaoHuanStr, int seconds, int dieJia);  // with what the skill's variants add: how many
    void Call(std::string_view zhaoHuanStr, int seconds, int dieJia);   // without
    // Casts at once: its own skill, or a new one of this level if it has none; or always a new one. False: it was busy
    // or sealed, or found nobody.
    bool Release(std::string_view skillName, int level) { return Release(me, skillName, level); }
    static bool Release(Unit& unit, std::string_view skillName, int level);
    bool ReleaseNew(std::string_view skillName, int level, bool isChuFaSkill = true);
    static bool Pursue(Unit& unit);  // false: it was held fast, or found nobody
    // On a skill of its own, for the rest of the battle. False: it has none of this name.
    bool Improve(std::string_view skillName) const;  // scales better, by v percent
    bool ResetCD(std::string_view skillName) const;
    bool ShortenCD(std::string_view skillName, float seconds) const;  // false also if it is ready

    // What the target's armour or resistance leaves of an attack. 0: of all that the unit has.
    int Wu(Unit& target, int attack) const { return me.GetJiSuanResult_wu(target, true, attack); }
    int Fa(Unit& target, School of, int attack) const { return me.GetJiSuanResult_fa(target, of, attack); }

    // What the passives of one hit gather for its end (rules/MingZhong_YuanSu.cpp).
    float fuJiaShang[9] = {};  // more damage, by school
    float zhuoRe = 0;          // percent more of the fire
    bool isReLang = false;     // the fire strikes all around

    int& ChuFa();  // how much has been set off so far

    template <class... Parts>
    void Log(const Parts&... parts) const {
        Write(log, parts...);
    }
    void LogFired(std::string_view refused = {}) const { Log("，触发了", NameOf(name), refused); }
};

// The first of a unit's skills that is not ready; those that take longer than so many seconds are passed over. Null:
// none.
Skill_ZhuDong* FirstInCD(const Unit&, float most = 1e9f);
void ResetFirstInCD(const Unit&, float most = 1e9f);

// The damage of one hit, while it is computed. Attacker and defender are a and d; DEF to OUT are the running values.
class Damage {
public:
    enum When {
        变体,      // before armour: the variants of the skill
        攻击者,    // the attacker's passives
        防御者,    // the defender's
        额外伤害,  // after the critical hit: the attacker's once more
        count
    };

    Unit &a, &d;
    School school;
    const Skill_ZhuDong* skill;     // null: a normal attack
    int baoJi_ewai, baoShang_ewai;  // what the attack adds to the chance and the damage of a critical hit
    float beiLv;                    // of a normal attack
    int DEF = 0, BASE = 0;
    float UP = 0, UPX = 0, DOWN = 0;  // percent
    int levels = 0;                   // that the attacker is above the defender, as far as they count
    int OUT = 0;
    bool isBaoJi = false;

    BeiDong name = BeiDong::无;
    float v = 0;
    std::string_view argument = {};  // of 种族克制: the race

    void Run(When when);  // over the passives of the unit in question

    // --- Conditions ---
    bool IsSkill(std::initializer_list<std::string_view> names) const;
    bool IsShangHaiSkill() const { return skill && skill->SSort == SkillSort::伤害; }

    // --- Effects ---
    int Percent(int amount) const { return ::Percent(v, amount); }  // v% of it
    void Pay(int amount);                                           // the attacker's hit points, for this passive
};

// A battle's opening, for one unit.
class Opening {
public:
    enum When { 开战, count };
    explicit Opening(Unit& me) : me(me) {}

    Unit& me;
    BeiDong name = BeiDong::无;
    float v = 0;

    bool IsFirst(Key family);  // one form, stance or pet of a family

private:
    std::vector<Key> done;
};

// Talents that a unit's clocks set off. Only who holds the passive is asked, so a talent needs no test of its own.
//
//     const Talents talents(2, [](auto& after) {
//         after(0.09f, B::电刑) = [](Unit& me, float v) { … };
//     });
//
// The period is in seconds of battle time: 1, 2, 3, 5, 8, 10, 15, or kOnce, when the unit is bound. The delay is in
// seconds of game time after that; 0: at once. 无 in place of a passive: everybody's.
class Talents {
public:
    static constexpr int kOnce = 0;
    struct Row {
        float delay;
        BeiDong name;
        void (*act)(Unit& me, float v);
    };
    class List {
    public:
        auto& operator()(float delay, BeiDong name) { return Add(delay, name).act; }

    private:
        Row& Add(float delay, BeiDong name);
        std::vector<Row> rows;  // by delay
        friend Talents;
    };

    template <class Fill>
    Talents(int period, Fill fill) {
        fill(ListOf(period));
    }
    static const std::vector<Row>& Of(int period) { return ListOf(period).rows; }
    static void Do(Unit& me, int period, BeiDong name);  // at once, if the unit holds it

private:
    static List& ListOf(int period);
};
