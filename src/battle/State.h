// A state on a unit: the record that the whole game knows, and who put it there.
#pragma once

#include <string_view>

#include "battle/Names.h"
#include "battle/Tasks.h"

struct State : Skill_Stat {
    School school = School::无;
    UnitId from;   // in place of SFromId, which stays empty
    int glow = 0;  // what the screen shows around the unit while it lasts; 0: nothing
};

bool IsZengYi(const Ref<State>& state);                // whether it helps its bearer
bool IsJianYi(const Ref<State>& state);                // or harms it
bool IsKept(const Ref<State>& state);                  // ordinary cleansing leaves it
inline constexpr std::string_view kKept = "无法移除";  // what such a state carries with it

// What AddState is asked for: me.AddState({.type = K::昏迷, .name = N::昏迷, .seconds = 3, .school = School::物,
// .from = id})
struct NewState {
    K type;
    std::string_view name;
    int seconds;
    float value = 0;
    School school = School::无;
    UnitId from = {};
    std::string_view duiXiang = "敌方";
    std::string_view icon = {};                // empty: that of its kind
    const OrderedMap<float>* fuJia = nullptr;  // extra data to attach
    bool canHasFuJia = true;
};
