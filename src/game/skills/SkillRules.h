// The words in which the tables say how passives change an active skill: the passive, when it acts, what it does.
//     {{B::天赋·月光}, {.skills = {Z::月火术, Z::星火术}}, {Targets(1)}},
// V stands for the passive's value.
#pragma once

#include <functional>
#include <string_view>
#include <vector>

#include "game/Kinds.h"
#include "game/Names.h"
#include "game/skills/SkillStrings.h"

namespace skill_rules {

using namespace SkillSort;     // 伤害, 治疗 …
using namespace ShangHaiType;  // 火, 冰 …

// An active skill while passives change it.
struct Change {
    Ref<Skill_ZhuDong> skill;
    const SkillManager::BeiDongList& passives;
    std::string_view zhiYe;

    // Percentage points. They sum up, and count once all rules have run.
    float value = 0;
    float states = 0;
    float cooldown = 0;
    float cost = 0;
    float cast = 0;

    // The passive whose rule runs.
    std::string_view name;
    float v = 0;
};

// --- Numbers: constants, or made from the passive's value ---
class Number {
public:
    constexpr Number(double constant) : constant(float(constant)) {}  // NOLINT: rules write them as literals
    constexpr Number(float sign, float divisor, bool isWhole) : sign(sign), divisor(divisor), isWhole(isWhole) {}

    float Of(float v) const;

    constexpr Number operator-() const { return {-sign, divisor, isWhole}; }
    constexpr Number operator/(float by) const { return {sign, by, isWhole}; }
    friend constexpr Number Nearest(Number n) { return {n.sign, n.divisor, true}; }

private:
    float constant = 0;
    float sign = 0;  // 0: a constant
    float divisor = 1;
    bool isWhole = false;
};
inline constexpr Number V(1.f, 1.f, false);

// --- When: all that is set must hold ---
struct When {
    std::vector<std::string_view> skills;  // it is one of these
    std::vector<std::string_view> sorts;
    std::vector<std::string_view> elements;
    std::string_view notElement;
    std::string_view order;  // picks its targets in this order
    std::string_view zhiYe;  // the hero's profession
    std::string_view nameBegins;
    std::string_view nameHas;
    bool isFullSet = false;  // the passive's value has reached 100, as that of a complete set does
    bool isForBow = false;   // the skill asks for a bow
    bool isNotForBow = false;
    bool isForOne = false;   // it has one target at most
    bool takesTime = false;  // to cast
    bool isSummoning = false;

    bool Holds(const Change& change) const;
};

// --- What ---
using Effect = std::function<void(Change&)>;

Effect ValuePct(Number points);
Effect StatePct(Number points);
Effect CooldownPct(Number points);
Effect CostPct(Number points);
Effect CastPct(Number points);

// All others act at once.
Effect Scaling(Number added);
Effect Targets(Number added);  // to the fewest and to the most
Effect Cooldown(Number seconds);
Effect Instant();  // takes no time to cast
Effect Order(std::string_view way);
Effect Spread(std::string_view manYan);
Effect Side(std::string_view duiXiang);
Effect Element(std::string_view type);

// What the skill brings, if it brings something.
Effect Summon(std::function<void(SKill_ZhaoHuan&, float v)> edit);
Effect MoreAtOnce(Number added);  // how many units of it may stand

// The states that the skill leaves: one more, or a change of each that fits or of the first.
using Which = std::function<bool(const Skill_Stat&)>;
using Edit = std::function<void(Skill_Stat&, float v)>;
Effect AddState(StateType type, std::string_view element, std::string_view name, Number value, int seconds,
                Number chance, std::string_view side, std::string_view icon = "");
Effect EachState(Which which, Edit edit);
Effect FirstState(Which which, Edit edit);
Effect RemoveFirstState(std::string_view name);
Effect MarkStates(std::vector<std::string_view> names);  // each remembers the passive and its value
Effect SumOnState(std::string_view name);                // the first does, and sums the values

Which Named(std::string_view name);
bool IsDraining(const Skill_Stat& state);  // takes life over time
void MoreLikely(Skill_Stat& state, float v);
void Certain(Skill_Stat& state, float v);
void Stronger(Skill_Stat& state, float v);

// --- The tables ---
struct Rule {
    std::vector<BeiDong> names;
    When when;
    std::vector<Effect> effects;
};
std::vector<Rule> ShengJieRules();  // of rank-up passives, which act on the one skill that they are attached to
std::vector<Rule> TianFuRules();    // of talents
std::vector<Rule> BeiDongRules();   // of all other passives

}  // namespace skill_rules
