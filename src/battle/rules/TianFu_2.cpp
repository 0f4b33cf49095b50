// What talents do every two seconds.
#include <algorithm>
#include <ranges>

#include "battle/Roles.h"
#include "battle/TianFu.h"
#include "catalogues/Skill_BaseManager.h"

using namespace tianfu;

namespace {

Unit* FirstZhaoHuanWu(const Unit& me, std::string_view race = {}) {  // of its side, whoever summoned it
    for (Unit* unit : Allies(me))
        if (unit->CheckIsZhaoHuanWu() && (race.empty() || unit->Is(race))) return unit;
    return nullptr;
}

// --- Damage ---

void ShanDianZhiDun(Unit& me, float) {
    const int shield = me.GetStateShuXingValByType(K::闪电之盾);
    if (shield <= 0) return;
    for (Unit* to : me.GetKeGongJiHeroClassList(Way::顺位, 5, ManYan::叉状)) {
        Hurt(me, *to, "闪电之盾", School::电, me.GetJiSuanResult_fa(*to, School::自然, shield));
        if (Passes(me[B::天赋·闪电麻痹])) Put(me, *to, K::电感, "闪电麻痹", 10, School::自然);
    }
}

void DianXing(Unit& me, float v) {
    const float more = me[B::电弧];
    const int attack = Percent(v, me[A::自然伤]);
    if (attack < 1) return;
    for (Unit* to : Foes(me, more > 0 ? Round(more) + 1 : 1)) Strike(me, *to, "闪电冲击", School::自然, attack);
}

void JuDuPenShe(Unit& me, float v) {
    const int attack = Percent(v, me[A::自然伤]);
    for (Unit* to : Foes(me, 2)) {
        Strike(me, *to, "剧毒喷射", School::自然, attack);
        if (Passes(30)) to->AddState_ShiXue(me, "剧毒喷射", 10, -1, School::自然, "中毒");
    }
}

// Two brothers hold each other's lightning back.
bool AreTwinsUp(const Unit& me) {
    return std::ranges::all_of(roles::kShuangShengZi, [&](std::string_view twin) {
        return std::ranges::any_of(me.fire.board.All(),
                                   [&](const Unit* unit) { return unit->IsActive() && unit->Name() == twin; });
    });
}
void LianSuoShanDian(Unit& me, float v) {
    const int attack = Percent(v, me[A::自然伤]) * (AreTwinsUp(me) ? 1 : 5);
    for (Unit* to : Foes(me, 5)) {
        Strike(me, *to, "连锁闪电", School::自然, attack);
        if (me[B::增强电流] <= 0) continue;
        Grow(me, {A::自然伤}, Round(me[B::增强电流]));
        if (me.GetPanDingResult(K::禁锢, 30, *to)) Put(me, *to, K::禁锢, N::禁锢, 5, School::自然);
    }
}

void ShengMingXianJi(Unit& me, float v) {
    const int paid = Percent(v, me[A::最大血量]);
    const Units targets = Foes(me, 5);
    if (paid < 2 || targets.empty()) return;
    Hurt(me, me, "生命献祭", School::自然, paid);
    for (Unit* to : targets) Hurt(me, *to, "生命献祭", School::自然, paid / 2);
}

void XueXingPaiChi(Unit& me, float) {
    const int damage = Round(0.1f * float(me[A::最大血量]));
    if (Unit* to = Target(me)) Hurt(me, *to, "血型排斥", School::自然, damage);
    me.DoXueBao(30, me.id);
}

void MoRiShenPan(Unit& me, float v) {
    Show(me, "审判");
    const int damage = me[A::神圣伤];
    const Units targets = Foes(me, 5);
    const int gain = Round(v * float(targets.size()));
    for (Unit* to : targets) Hurt(me, *to, "末日审判", School::神圣, damage);
    me.AddLan(gain);
    Grow(me, {A::神圣伤}, gain);
}

const Talents damage(2, [](auto& after) {
    after(0.05f, B::无) = ShanDianZhiDun;
    after(0.06f, B::生命献祭) = ShengMingXianJi;
    after(0.07f, B::烈焰附体) = Pulse<B::烈焰附体, School::火, 5>;
    after(0.08f, B::暗影灼烧) = Pulse<B::暗影灼烧, School::暗, 3>;
    after(0.09f, B::电刑) = DianXing;
    after(0.16f, B::剧毒喷射) = JuDuPenShe;
    after(0.18f, B::血型排斥) = XueXingPaiChi;
    after(0.2f, B::末日审判) = MoRiShenPan;
    after(0.51f, B::连锁闪电) = LianSuoShanDian;
    after(0.54f, B::死寒气息) = Pulse<B::死寒气息, School::冰, 20>;
});

// --- Mana, heals, shields ---

void MoFaXinZang(Unit& me, float v) {
    if (me[A::蓝量] <= 100) return;
    me.AddLan(-100);
    Grow(me, {A::奥伤}, Percent(v, me[A::奥伤]));
    for (const auto& skill : me.Skills())
        if (skill->SType_shanghai == ShangHaiType::奥) skill->STime_CD_curr = 0;
}

const Talents help(2, [](auto& after) {
    after(0.1f, B::法力燃烧) = [](Unit& me, float v) {
        if (Unit* to = Target(me)) to->AddLan(-Round(v), "法力燃烧", true);
    };
    after(0.11f, B::能量激活) = [](Unit& me, float v) {
        for (Unit* to : me.GetClassListByTiaoJian_Wo({.pick = Pick::最低蓝量百分比}))
            to->AddLan(Percent(v, (*to)[A::最大蓝量]), "能量激活", true);
    };
    after(0.12f, B::紧急救治) = [](Unit& me, float v) {
        if (Unit* to = Weakest(me)) Heal(me, *to, "紧急救治", School::神圣, Percent(v, (*to)[A::最大血量]));
    };
    after(0.13f, B::天赋·黑暗黎明) = [](Unit& me, float v) {
        const int amount = Percent(v, me[A::神圣伤]);
        for (Unit* to : me.GetClassListByTiaoJian_Wo({.pick = Pick::最低血量百分比, .count = 3}))
            Heal(me, *to, "天赋·黑暗黎明", School::神圣, amount);
    };
    after(0.52f, B::暮光庇护) = [](Unit& me, float v) { me.AddDun(Percent(v, me[A::神圣伤]), "暮光庇护", true); };
    after(0.53f, B::魔法心脏) = MoFaXinZang;
});

// --- Growth and sacrifice ---

void TunShiJinHua(Unit& me, float) {
    Unit* eaten = me.Is(ZhongZu::虫) ? FirstZhaoHuanWu(me, ZhongZu::虫) : nullptr;
    if (!eaten) return;
    Show(me, "吞噬进化");
    constexpr A kGong[] = {A::冰伤, A::火伤, A::奥伤, A::暗伤, A::自然伤, A::物伤};
    int gains[std::size(kGong)];
    std::ranges::transform(kGong, gains, [&](A name) { return Round(0.5f * float((*eaten)[name])); });
    Heal(me, me, "吞噬进化", School::自然, (*eaten)[A::最大血量]);
    for (size_t i = 0; i < std::size(kGong); ++i) me.AddShuXingValueByName(kGong[i], gains[i]);
    eaten->DoXiaoWang(&me, "吞噬进化");
    if (me[B::不良反应·套] <= 0) return;
    if (const auto burst = Skill_BaseManager::CreateSkill_BeiDongByName(NameOf(B::毒爆), 8))
        me.DoDuBao(me.id, burst->SValue);
}

void HuanYingMoZhou(Unit& me, float) {
    const auto& skills = me.Skills();
    const auto slow = std::ranges::find_if(
        skills, [](const auto& skill) { return skill->STime_shifa > 0 && skill->SSort == SkillSort::伤害; });
    Unit* spent = slow == skills.end() ? nullptr : FirstZhaoHuanWu(me);
    if (!spent) return;
    const Ref<Skill_ZhuDong> skill = *slow;
    spent->DoXiaoWang(&me, "");
    me.DoGongJi_SKill_ForOther(skill);
}

void KuangBaoZhanYi(Unit& me, float v) {
    me.AddNengLiang(Round(v));
    Grow(me, {A::物伤}, Round(v));
    const auto first = std::ranges::find_if(me.states, IsJianYi);
    if (first != me.states.end()) me.DelState(Ref<State>(*first), false);
}

void PoJianChongSheng(Unit& me, float) {
    Grow(me, {A::最大血量}, Round(0.05f * float(me[A::最大血量])));
    for (const auto& skill : me.Skills()) skill->STime_CD_curr = 0;
    if (me[B::血毒] > 0) me.DoXueBao(30, me.id);
}

const Talents growth(2, [](auto& after) {
    after(0.14f, B::吞噬进化·套) = TunShiJinHua;
    after(0.15f, B::幻影魔咒) = HuanYingMoZhou;
    after(0.17f, B::狂暴战意) = KuangBaoZhanYi;
    after(0.19f, B::破茧重生) = PoJianChongSheng;
});

}  // namespace
