#include "game/skills/SkillRules.h"

#include <algorithm>
#include <unordered_map>
#include <utility>

#include "catalogues/Skill_BaseManager.h"
#include "core/Joined.h"
#include "core/Numbers.h"
#include "game/Kinds.h"
#include "game/skills/SkillJiaCheng.h"
#include "game/skills/SkillStates.h"
#include "game/skills/SkillStrings.h"
#include "model/EnumNames.h"
#include "model/Skill.h"
#include "model/ZhiYe.h"

namespace skill_rules {

float Number::Of(float v) const {
    if (sign == 0) return constant;
    const float value = sign * v / divisor;
    return isWhole ? float(Round(value)) : value;
}

bool When::Holds(const Change& change) const {
    const Skill_ZhuDong& skill = *change.skill;
    const auto isOne = [](const std::vector<std::string_view>& of, std::string_view text) {
        return of.empty() || std::ranges::find(of, text) != of.end();
    };
    return isOne(skills, skill.SName) && isOne(sorts, skill.SSort) && isOne(elements, skill.SType_shanghai) &&
           (notElement.empty() || skill.SType_shanghai != notElement) && (order.empty() || skill.SWay == order) &&
           (zhiYe.empty() || change.zhiYe == zhiYe) && skill.SName.starts_with(nameBegins) &&
           skill.SName.find(nameHas) != std::string::npos && (!isFullSet || change.v >= 100) &&
           (!isForBow || skill.SXianDingWuQi == GoodsType::弓) &&
           (!isNotForBow || skill.SXianDingWuQi != GoodsType::弓) && (!isForOne || skill.SMuBiaoCount_max == 1) &&
           (!takesTime || skill.STime_shifa > 0) && (!isSummoning || skill.SZhaoHuanObj);
}

namespace {

Effect Raise(float Change::*sum, Number points) {
    return [=](Change& c) { c.*sum += points.Of(c.v); };
}
Effect Set(Text Skill_ZhuDong::*member, std::string_view text) {
    return [=](Change& c) { (*c.skill).*member = text; };
}

}  // namespace

Effect ValuePct(Number points) { return Raise(&Change::value, points); }
Effect StatePct(Number points) { return Raise(&Change::states, points); }
Effect CooldownPct(Number points) { return Raise(&Change::cooldown, points); }
Effect CostPct(Number points) { return Raise(&Change::cost, points); }
Effect CastPct(Number points) { return Raise(&Change::cast, points); }

Effect Scaling(Number added) {
    return [=](Change& c) { c.skill->SJiaCheng_ShuXing += added.Of(c.v); };
}
Effect Targets(Number added) {
    return [=](Change& c) {
        c.skill->SMuBiaoCount_min += int(added.Of(c.v));
        c.skill->SMuBiaoCount_max += int(added.Of(c.v));
    };
}
Effect Cooldown(Number seconds) {
    return [=](Change& c) { c.skill->STime_CD += seconds.Of(c.v); };
}
Effect Instant() {
    return [](Change& c) { c.skill->STime_shifa = 0; };
}
Effect Order(std::string_view way) { return Set(&Skill_ZhuDong::SWay, way); }
Effect Spread(std::string_view manYan) { return Set(&Skill_ZhuDong::SManYan, manYan); }
Effect Side(std::string_view duiXiang) { return Set(&Skill_ZhuDong::SDuiXiang, duiXiang); }
Effect Element(std::string_view type) { return Set(&Skill_ZhuDong::SType_shanghai, type); }

Effect Summon(std::function<void(SKill_ZhaoHuan&, float)> edit) {
    return [=](Change& c) {
        if (c.skill->SZhaoHuanObj) edit(*c.skill->SZhaoHuanObj, c.v);
    };
}
Effect MoreAtOnce(Number added) {
    return Summon([=](auto& summoned, float v) { summoned.ZCount_DieJia += int(added.Of(v)); });
}

Effect AddState(StateType type, std::string_view element, std::string_view name, Number value, int seconds,
                Number chance, std::string_view side, std::string_view icon) {
    return [=](Change& c) {
        c.skill->SState_list.push_back(New<Skill_Stat>({
            .StateType = type,
            .StateName = name,
            .ShangHaiType = element,
            .StateVal = value.Of(c.v),
            .StateSeconds_tot = seconds,
            .StateGaiLv = int(chance.Of(c.v)),
            .SDuiXiang = side,
            .SImage_Name = icon,
        }));
    };
}

Effect EachState(Which which, Edit edit) {
    return [=](Change& c) {
        for (const auto& state : c.skill->SState_list)
            if (which(*state)) edit(*state, c.v);
    };
}
Effect FirstState(Which which, Edit edit) {
    return [=](Change& c) {
        for (const auto& state : c.skill->SState_list)
            if (which(*state)) return edit(*state, c.v);
    };
}
Effect RemoveFirstState(std::string_view name) {
    return [=](Change& c) {
        auto& states = c.skill->SState_list;
        const auto first = std::ranges::find_if(states, [&](const auto& state) { return state->StateName == name; });
        if (first != states.end()) states.erase(first);
    };
}
Effect MarkStates(std::vector<std::string_view> names) {
    return [=](Change& c) {
        for (const auto& state : c.skill->SState_list)
            if (std::ranges::find(names, std::string_view(state->StateName)) != names.end() &&
                !state->SFuJiaMsgList.Contains(c.name))
                state->SFuJiaMsgList[c.name] = c.v;
    };
}
Effect SumOnState(std::string_view name) {
    return [=](Change& c) { SkillManager::AddStatFuJiaMsg(*c.skill, name, c.name, c.v); };
}

Which Named(std::string_view name) {
    return [=](const auto& state) { return state.StateName == name; };
}
bool IsDraining(const Skill_Stat& state) { return state.StateType == StateType::生命流失 && state.StateVal < 0; }
void MoreLikely(Skill_Stat& state, float v) { state.StateGaiLv += Round(v); }
void Certain(Skill_Stat& state, float) { state.StateGaiLv = 100; }
void Stronger(Skill_Stat& state, float v) { state.StateVal *= 1 + v / 100; }

namespace {

class Table {
public:
    explicit Table(std::vector<std::vector<Rule>> parts) : parts(std::move(parts)) {
        for (const auto& rules : this->parts)
            for (const Rule& rule : rules)
                for (const BeiDong name : rule.names) byName.emplace(name, &rule);
    }
    void Apply(const Skill_BeiDong& passive, Change& change) const {
        const auto found = byName.find(BeiDongOf(passive.SName));
        if (found == byName.end()) return;
        change.name = passive.SName;
        change.v = passive.SValue;
        if (found->second->when.Holds(change))
            for (const Effect& effect : found->second->effects) effect(change);
    }

private:
    std::vector<std::vector<Rule>> parts;
    std::unordered_map<BeiDong, const Rule*> byName;
};

bool IsOn(const Ref<Skill_BeiDong>& passive) { return passive->SIsJinYong != 1; }

// By how many levels the passives raise this skill.
int LevelsAdded(const Change& change) {
    int levels = 0;
    for (const auto& passive : change.passives) {
        if (!IsOn(passive)) continue;
        if (passive->SName.starts_with("主动技能增幅")) levels += Round(passive->SValue);
        else levels += passive->SName == "[主动技能]+1" && passive->SFuJiaMsg == change.skill->SName;
    }
    return levels;
}

Ref<Skill_ZhuDong> BuildAtLevel(const Skill_ZhuDong& skill, int level) {
    const std::string passives = Joined(skill.SBeiDongList_ZengQiang, ",", [](const auto& passive) {
        return Str(passive->SName, "_", passive->SLevel, "_", passive->SId);
    });
    const auto raised = Skill_BaseManager::CreateSkill_ZhuDongByName(skill.SName, level, passives);
    raised->SId = skill.SId;
    raised->SId_goods = skill.SId_goods;
    raised->SIsJinYong = skill.SIsJinYong;
    return raised;
}

void ApplyShengJie(Change& change) {
    static const Table table({ShengJieRules()});
    const auto& attached = change.skill->SBeiDongList_ZengQiang;
    for (size_t i = 0; i < attached.size(); ++i) table.Apply(*attached[i], change);

    const List<Text> list_kongZhi = SkillManager::GetKongZhiStateType();
    for (const auto& passive : attached)
        if (passive->SName == "技·持久")
            for (const auto& state : change.skill->SState_list)
                if (!list_kongZhi.Contains(NameOf(state->StateType))) state->StateSeconds_tot += Round(passive->SValue);
}

// Rules that look at the skill as all others have left it.
void ApplyLast(Change& change) {
    static const Table table({{
        {{B::天赋·伺机而动}, {.order = "逆位"}, {Scaling(V / 100)}},
        {{B::天赋·恶性毒药},
         {},
         {EachState([](const auto& state) { return IsDraining(state) && state.ShangHaiType == ShangHaiType::自然; },
                    [](auto& state, float v) { state.StateGaiLv = std::min(state.StateGaiLv + Round(v), 100); })}},
        {{B::夹枪带棒·套}, {.sorts = {伤害}, .zhiYe = ZhiYe::战士, .isFullSet = true}, {[](Change& c) {
             c.skill->SState_list = List<Ref<Skill_Stat>>::Empty();
         }}},
    }});
    for (const auto& passive : change.passives)
        if (IsOn(passive)) table.Apply(*passive, change);
}

void ApplySums(const Change& change) {
    const auto factor = [](float points) { return 1 + std::max(points, -90.f) / 100; };
    Skill_ZhuDong& skill = *change.skill;
    if (change.value != 0) skill.SValue = float(Round(factor(change.value) * skill.SValue));
    if (change.states != 0)
        for (const auto& state : skill.SState_list) state->StateVal *= factor(change.states);
    if (change.cooldown != 0 && skill.STime_CD > 0) skill.STime_CD *= factor(change.cooldown);
    if (change.cost != 0 && skill.SXiaoHao >= 1) skill.SXiaoHao = Round(factor(change.cost) * float(skill.SXiaoHao));
    if (change.cast != 0 && skill.STime_shifa > 0) skill.STime_shifa *= factor(change.cast);
}

}  // namespace
}  // namespace skill_rules

Ref<Skill_ZhuDong> SkillManager::YingYongSkillBeiDongJiaCheng(Ref<Skill_ZhuDong> sObj_zhudong,
                                                              const BeiDongList& list_beidong,
                                                              std::string_view currZhiYe) {
    using namespace skill_rules;
    Change change{sObj_zhudong, list_beidong, currZhiYe};

    auto& attached = sObj_zhudong->SBeiDongList_ZengQiang;
    if (attached.IsNull()) attached = BeiDongList::Empty();
    for (const auto& passive : list_beidong)
        if (IsOn(passive) && passive->SType == SkillType::技能升阶 &&
            Skill_BaseManager::CheckSkill_BeiDongZengQiangIsShiPei(*sObj_zhudong, *passive))
            attached.push_back(passive);
    if (const int levels = LevelsAdded(change); levels > 0)
        change.skill = BuildAtLevel(*sObj_zhudong, sObj_zhudong->SLevel + levels);

    static const Table table({TianFuRules(), BeiDongRules()});
    ApplyShengJie(change);
    for (const auto& passive : list_beidong)
        if (IsOn(passive)) table.Apply(*passive, change);
    ApplyLast(change);
    ApplySums(change);
    return change.skill;
}

void SkillManager::KeepFirstCost(Skill_ZhuDong& skill, std::string_view zhiYe) {
    if (zhiye::PaysWithMana(zhiYe) || skill.SSort == SkillSort::召唤 || skill.STime_shifa != 0) return;
    if (const auto first = Skill_BaseManager::CreateSkill_ZhuDongByName(skill.SName, 1))
        skill.SXiaoHao = first->SXiaoHao;
}
