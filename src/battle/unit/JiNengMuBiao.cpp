// Whom a skill reaches.
#include <algorithm>

#include "battle/Fire.h"
#include "game/skills/SkillLists.h"
#include "game/skills/SkillStates.h"
#include "model/GuaiWu.h"
#include "model/TanSuo.h"

namespace {

using ZhuDong = Skill_ZhuDong;

ManYan ManYanOf(const ZhuDong& skill) {
    if (skill.SManYan == "横排") return ManYan::横排;
    if (skill.SManYan == "竖排") return ManYan::竖排;
    return skill.SManYan == "叉状" ? ManYan::叉状 : ManYan::四周;
}

// Whom these sorts help or hinder. The others strike along the columns.
struct Sort {
    std::string_view name;
    bool isDiFang;
    Pick pick;
    bool isPaiChuSelf = false;
};
constexpr Sort kSorts[] = {
    {SkillSort::增益, false, Pick::没有状态},
    {SkillSort::减益, true, Pick::没有状态},
    {SkillSort::治疗, false, Pick::最低血量百分比},
    {SkillSort::护盾, false, Pick::最少护盾},
    {SkillSort::法力, false, Pick::最低蓝量百分比, true},
};

int GetCount(Unit& me, const ZhuDong& skill) {
    const auto variant = [&](std::string_view skillName, BeiDong name) {
        return skill.SName == skillName && Passes(me.GetSkillZengQiangValueBySName(&skill, name));
    };
    int count = me.GetSkillZuoYongCount(skill);
    count += variant(Z::邪恶攻击, B::邪恶攻击·乱舞) + variant(Z::闪电箭, B::闪电箭·传导);
    if (skill.SSort == SkillSort::伤害) count += Passes(me[B::副手·连发]);
    for (const BeiDong name : {B::特色·先祖眷顾, B::天赋·横扫攻击, B::天赋·剑刃乱舞}) count += Passes(me[name]);
    if (skill.SType_shanghai == ShangHaiType::冰) count += Passes(me[B::冰冷蔓延]);
    if (skill.SName == Z::圣光术) {
        const int casts = ++me.counters.totCount_shengguangshu;
        if (casts % 3 == 0 && me[B::天赋·圣洁之光] > 0) count += 4;
        if (const int every = Round(me[B::天赋·圣光庇护]); every > 0 && casts % every == 0) count += 4;
    }
    return count;
}

Units GetSelfAndAround(Unit& me, const ZhuDong& skill, int count) {
    Units targets = {&me};
    if (skill.SSort != SkillSort::治疗 && skill.SSort != SkillSort::增益) return targets;
    for (Unit* ally : me.GetHeroClassListZhouWei(me, ManYanOf(skill)))
        if (int(targets.size()) < count) targets.push_back(ally);
    return targets;
}

Way GetWay(const Unit& me, const ZhuDong& skill) {
    if (me[B::反其之道] > 0) return Way::逆位;
    if (me[B::乱中取胜] > 0 || Passes(me[B::空中之舞])) return Way::随机;
    return skill.SWay == "逆位" ? Way::逆位 : skill.SWay == "随机" ? Way::随机 : Way::顺位;
}

Units GetTargets(Unit& me, const ZhuDong& skill) {
    const int count = GetCount(me, skill);
    if (skill.SDuiXiang == "自身") return GetSelfAndAround(me, skill, count);
    if (SkillManager::CheckSkillIsZhaoHuan(skill)) return {&me};
    const auto sort = std::ranges::find(kSorts, std::string_view(skill.SSort), &Sort::name);
    if (sort == std::end(kSorts))
        return me.GetKeGongJiHeroClassList(GetWay(me, skill), count, ManYanOf(skill), skill.SDuiXiang == "敌方");

    TiaoJian wish{.pick = sort->pick, .count = count, .isPaiChuSelf = sort->isPaiChuSelf};
    wish.isPaiChuZhaoHuanWu = !sort->isDiFang && me.fire.run.TIsZhiLiaoZhaoHuan == 0;
    if (wish.pick == Pick::没有状态)
        for (const auto& state : skill.SState_list)
            if (SkillManager::GetStateDieJiaCountByStatType(state->StateType) == 1)
                wish.states.push_back(state->StateName);
    return sort->isDiFang ? me.GetClassListByTiaoJian_Di(wish) : me.GetClassListByTiaoJian_Wo(wish);
}

// --- Special skills, by name ---

Units Enemies(Unit& me) { return me.fire.board.Getone_hero_prefabListByGuanXi(Other(me.side)); }

template <class Test>
Units EnemiesWith(Unit& me, Test test) {
    Units units = Enemies(me);
    std::erase_if(units, [&](const Unit* unit) { return !test(*unit); });
    return units;
}

Units OneToTransform(Unit& me) {
    return Draw(EnemiesWith(me, [](const Unit& unit) { return unit.GuaiWuType() <= GuaiWu::精英; }), 1);
}
Units Self(Unit& me) { return {&me}; }
Units First(Unit& me) { return me.GetKeGongJiHeroClassList(Way::顺位); }
Units OnlyFirst(Unit& me) {
    Units targets = First(me);
    if (targets.size() > 1) targets.resize(1);
    return targets;
}

struct TeShu {
    std::string_view name;
    Units (*find)(Unit& me);
};
constexpr TeShu kTeShu[] = {
    {Z::吞噬幻影, [](Unit& me) { return EnemiesWith(me, [](const Unit& unit) { return unit.CheckIsZhaoHuanWu(); }); }},
    {Z::生命虹吸, Enemies},
    {Z::生命枯萎, Enemies},
    {Z::力量衰竭, Enemies},
    {Z::法力爆破, [](Unit& me) { return EnemiesWith(me, [](const Unit& unit) { return unit.lan >= 1; }); }},
    {Z::贬为地精,
     [](Unit& me) { return Draw(EnemiesWith(me, [](const Unit& unit) { return !unit.CheckIsZhaoHuanWu(); }), 1); }},
    {Z::妖术, OneToTransform},
    {Z::变羊术, OneToTransform},
    {Z::活体爆破, [](Unit& me) { return me.GetClassListByTiaoJian_Di({.pick = Pick::最少血量}); }},
    {Z::群体驱散,
     [](Unit& me) {
         Units allies = me.fire.board.Getone_hero_prefabListByGuanXi(me.side);
         std::erase_if(allies, [](const Unit* unit) { return unit->GetJianYiStateCount() == 0; });
         if (allies.size() > 8) allies.resize(8);
         return allies;
     }},
    {Z::舍命一击, [](Unit& me) { return me.JiSuanXueLiangBaiFenBi() >= 51 ? First(me) : Units{}; }},
    {Z::剔骨, OnlyFirst},
    {Z::涂毒,
     [](Unit& me) {
         const bool isOneClean = std::ranges::any_of(me.Skills(), [](const auto& skill) {
             return skill->SSort == SkillSort::伤害 && std::ranges::count_if(skill->SState_list, [](const auto& state) {
                                                           return state->StateName == N::中毒;
                                                       }) < 3;
         });
         return isOneClean ? Units{&me} : Units{};
     }},
    {Z::生命返照, Self},
};

}  // namespace

Units Unit::GetClassHeroListBySkillZhuDong(const ZhuDong& skill) {
    if (skill.SSort != SkillSort::特殊) return GetTargets(*this, skill);
    const auto special = std::ranges::find(kTeShu, std::string_view(skill.SName), &TeShu::name);
    return special == std::end(kTeShu) ? Units{} : special->find(*this);
}
