// What is asked of a unit's states.
#include <algorithm>

#include "battle/Fire.h"
#include "game/skills/SkillStates.h"

bool IsZengYi(const Ref<State>& state) { return SkillManager::CheckStateIsZengYi(*state); }
bool IsJianYi(const Ref<State>& state) { return !IsZengYi(state); }
bool IsKept(const Ref<State>& state) { return state->SFuJiaMsgList.Contains(kKept); }

void Unit::ZhaiLuStateDicList() {
    std::array<float, kStateTypes> sums{};
    stateCounts = {};
    for (const auto& state : states) {
        sums[size_t(state->StateType)] += state->StateVal;
        ++stateCounts[size_t(state->StateType)];
    }
    std::ranges::transform(sums, stateSums.begin(), [](float sum) { return Round(sum); });
}

int Unit::GetStateCountByName(std::string_view name) const {
    return int(std::ranges::count_if(states, [&](const auto& state) { return state->StateName == name; }));
}

Ref<State> Unit::TryGetStateObjByName(std::string_view name) const {
    const auto state = std::ranges::find_if(states, [&](const auto& each) { return each->StateName == name; });
    return state == states.end() ? Ref<State>() : *state;
}

static Ref<State> FindLast(const Unit& unit, bool (*test)(const Ref<State>&)) {
    const auto state = std::find_if(unit.states.rbegin(), unit.states.rend(), test);
    return state == unit.states.rend() ? Ref<State>() : *state;
}
Ref<State> Unit::FindLastZengYi() const { return FindLast(*this, IsZengYi); }
Ref<State> Unit::FindLastJianYi() const { return FindLast(*this, IsJianYi); }

int Unit::GetZengYiStateCount() const { return int(std::ranges::count_if(states, IsZengYi)); }

int Unit::GetJianYiStateCount() const { return int(states.size()) - GetZengYiStateCount(); }

void Unit::AddSkillSateForPuGong(const Skill_Stat& state) { list_stat_pugongchufa.push_back(state); }
