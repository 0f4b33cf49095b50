#include "battle/Legion.h"

#include <algorithm>

#include "battle/Fire.h"
#include "battle/Formulas.h"
#include "game/heroes/HeroNames.h"
#include "game/skills/SkillNames.h"
#include "model/Hero.h"
#include "model/TanSuo.h"
#include "model/YinXiao.h"

namespace {

constexpr int kCharge = 100, kMostCharges = 5;
constexpr float kRetrySeconds = 2;
constexpr std::string_view kFuSheng = "团·复生";

bool IsReady(const Legion::JunTuanSkill& one, int charges) {
    return one.skill->STime_cd_curr <= 0 && one.skill->SCount_qi <= charges;
}

}  // namespace

// Of several carriers the one with the highest level casts it, the first among equals.
void Legion::ZhaiLuJunTuanSkill(Side side) {
    auto& skills = sides[size_t(side)].skills;
    skills.clear();
    for (const Unit* unit : fire.board.Getone_hero_prefabListByGuanXi(side))
        for (const auto& skill : unit->hero->HSkillList_JunTuan) {
            if (!skill || skill->SIsJinYong == 1) continue;
            const auto known =
                std::ranges::find_if(skills, [&](const auto& one) { return one.skill->SName == skill->SName; });
            if (known == skills.end()) skills.push_back({unit->id, skill});
            else if (known->skill->SLevel < skill->SLevel) *known = {unit->id, skill};
        }
    fire.view.SidesChanged();
}

void Legion::AddJunTuanQiLi(Unit& from, int addValue) {
    if (from[B::团队精神] > 0) addValue += Round(from[B::团队精神]);
    if (from[B::团结融合] > 0) addValue = Round((1 + from[B::团结融合] / 100) * float(addValue));
    AddJunTuanQiLiByGuanXi(from.side, addValue);
}

void Legion::AddJunTuanQiLiByGuanXi(Side side, int addValue) {
    if (addValue == 0) return;
    OneSide& one = sides[size_t(side)];
    one.qiLi = std::max(one.qiLi + addValue, 0);
    if (one.qiLi >= kCharge) {
        one.qiLi -= kCharge;
        one.count = std::min(one.count + 1, kMostCharges);
        if (side == Side::敌) TryAutoUseJunTuanJi_di();
        else if (fire.run.TJunTuanSkillYanShi < 1) TryAutoUseJunTuanJi_wo();
        else fire.Later(float(fire.run.TJunTuanSkillYanShi), [this] { TryAutoUseJunTuanJi_wo(); });
    }
    fire.view.SidesChanged();
}

void Legion::CountDown() {
    for (const OneSide& side : sides)
        for (const JunTuanSkill& one : side.skills)
            if (one.skill->STime_cd_curr > 0) --one.skill->STime_cd_curr;
}

void Legion::TryAutoUseJunTuanJi_di() {
    const OneSide& enemies = Of(Side::敌);
    std::vector<JunTuanSkill> ready;
    std::ranges::copy_if(enemies.skills, std::back_inserter(ready),
                         [&](const auto& one) { return IsReady(one, enemies.count); });
    if (!ready.empty()) DoJunTuanSkill(Draw(ready, 1).front());
}

// In the order of the battle plan. Each try goes on until it casts one or the charges are gone.
void Legion::TryAutoUseJunTuanJi_wo() {
    const OneSide& own = Of(Side::我);
    if (own.count < 1) return;
    for (const auto& [name, level] : fire.run.TJunTuanSkillDicListAutoUsing) {
        const auto one = std::ranges::find_if(own.skills, [&](const auto& it) { return it.skill->SName == name; });
        if (one == own.skills.end() || !IsReady(*one, own.count)) continue;
        if (name == kFuSheng && !CheckHasZhenWangHero()) continue;
        return DoJunTuanSkill(*one);
    }
    fire.Later(kRetrySeconds, [this] { TryAutoUseJunTuanJi_wo(); });
}

bool Legion::CanUse(const JunTuanSkill& own) const { return IsReady(own, Of(Side::我).count); }

bool Legion::CheckHasZhenWangHero() const { return fire.run.THeroList_wo.Contains(&Hero::HIsSiWang, 1); }

void Legion::DoJunTuanSkill(std::string_view sName) {
    const auto& skills = Of(Side::我).skills;
    const auto one = std::ranges::find_if(skills, [&](const auto& it) { return it.skill->SName == sName; });
    if (one == skills.end()) return;
    if (sName == kFuSheng && !CheckHasZhenWangHero())
        return fire.view.Notice(Side::我, "<color=red>当前没有阵亡的队友</color>");
    DoJunTuanSkill(*one);
}

void Legion::DoJunTuanSkill(const JunTuanSkill& one) {
    const Ref<Skill_JunTuan> skill = one.skill;  // a death on the way makes the list anew
    Unit* from = fire.board.FindActive(one.from);
    if (skill->STime_cd_curr > 0 || !from) return;
    fire.view.Sounds(YinXiao::号令);
    const Side side = from->side;
    OneSide& own = sides[size_t(side)];
    if (own.count < skill->SCount_qi) return;
    own.count -= skill->SCount_qi;

    skill->STime_cd_curr = float(skill->STime_cd_tot);
    const float faster = fire.sides.GetGongGongBeiDongValueBySkillName(B::血色信仰, side);
    if ((*from)[B::狂热信仰] > 0 && faster > 0) skill->STime_cd_curr *= 1 - faster / 100;
    DoXiaoGuo(*from, *skill, (*from)[B::团结融合] > 0 ? 1.5f : 1);
    fire.view.SidesChanged();
    if (fire.view.IsWatching())
        fire.view.Notice(side, Str(side == Side::敌 ? "<color=red>敌方 " : "<color=#006000>我方 ",
                                   HeroManager::GetHeroShowName(*from->hero, true), " 释放：</color>",
                                   SkillManager::GetSkill_SkillJunTuanShowName(*skill, false)));
    DoHouXu(*from);
}

// What a side's passives make of every legion skill that it casts.
void Legion::DoHouXu(Unit& from) {
    const Side side = from.side;
    const Units own = fire.board.Getone_hero_prefabListByGuanXi(side);
    for (Unit* unit : own) {
        const float zeal = (*unit)[B::狂热信仰];
        if (zeal <= 0) continue;
        unit->AddXue(Round(0.05f * float((*unit)[A::最大血量])),
                     {.name = "狂热信仰", .school = School::自然, .from = from.id});
        for (const School school : kSchools)
            if (const int gain = Percent(zeal, unit->GetGong(school)); gain > 0) unit->AddGong(school, gain);
    }
    if (const Unit* holder = fire.sides.GetTeShuLeiObj(B::炸弹支援, side))
        from.DoZhaoHuan({.ZZhaoHuanStr = "自走炸弹_自走炸弹_100", .ZShiChang_chixu = 3, .ZCount_DieJia = 8},
                        Round((*holder)[B::炸弹支援]));
    if (fire.sides.GetGongGongBeiDongValueBySkillName(B::火炮齐射, side) > 0)
        for (Unit* unit : own)
            if (unit->IsActive() && unit->Model() == "火炮") unit->DoZhuiJi();
}
