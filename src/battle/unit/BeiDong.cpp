// The passives of a unit: what rules ask for by name, and what they walk.
#include <algorithm>

#include "battle/Fire.h"
#include "model/FireModel.h"
#include "model/Hero.h"

namespace {

// A set counts when all of it is there.
bool Counts(BeiDong name, float value) { return !IsTaoZhuang(name) || value >= 100; }

}  // namespace

void Unit::ZhaiLuBeiDongList(const FireModel& currFireModel) {
    registry.Clear();
    model.Clear();
    summed.clear();
    held.clear();
    for (const auto& [key, value] : currFireModel.FDicList_BeiDong) {
        const std::string_view text = key;
        const size_t mark = std::min(text.find('_', 1), text.size());
        const BeiDong name = BeiDongOf(text.substr(0, mark));
        if (!Counts(name, value)) continue;
        summed.push_back({name, std::string(text.substr(std::min(mark + 1, text.size()))), value});
        if (mark != text.size() || name == BeiDong::无) continue;  // the rule that knows the argument asks for it
        model.Set(name, value);
        registry.Set(name, value);
    }
    for (const auto& skill : hero->HSkillList_BeiDong)
        if (const BeiDong name = BeiDongOf(skill->SName); Counts(name, skill->SValue)) held.push_back({name, skill});
}

void Unit::AddBeiDongForFire(const Ref<Skill_BeiDong>& skill) {
    if (!skill) return;
    const BeiDong name = BeiDongOf(skill->SName);
    if (!Counts(name, skill->SValue) || std::ranges::find(held, name, &Held::name) != held.end()) return;
    hero->HSkillList_BeiDong.push_back(skill);
    held.push_back({name, skill});
    if (!model.Has(name)) {
        model.Set(name, skill->SValue);
        summed.push_back({name, "", skill->SValue});
    }
    if (registry[name] == 0) registry.Set(name, skill->SValue);
}

float Unit::GetGongGongBeiDongValueBySkillName(BeiDong name) const {
    const float value = fire.sides.GetGongGongBeiDongValueBySkillName(name, side);
    const float more = registry[B::充分利用];
    return value != 0 && more > 0 ? float(Round(value * (1 + more / 100))) : value;
}

float Unit::GetGongGongBeiDong_Di(BeiDong name) const {
    return fire.sides.GetGongGongBeiDongValueBySkillName(name, Other(side));
}

bool Unit::CheckNeiZhiCD(Key key) const {
    return std::ranges::find(dic_NeiZhiCD, key, &std::pair<Key, float>::first) != dic_NeiZhiCD.end();
}

void Unit::SetNeiZhiCD(Key key, float seconds) {
    const auto running = std::ranges::find(dic_NeiZhiCD, key, &std::pair<Key, float>::first);
    if (seconds == 0) std::erase_if(dic_NeiZhiCD, [&](const auto& each) { return each.first == key; });
    else if (running != dic_NeiZhiCD.end()) running->second += seconds;
    else dic_NeiZhiCD.emplace_back(key, seconds);
}

bool Unit::IsReady(Key key, float seconds) {
    if (CheckNeiZhiCD(key)) return false;
    SetNeiZhiCD(key, seconds);
    return true;
}
