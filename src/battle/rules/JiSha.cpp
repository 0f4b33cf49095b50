// A unit has killed: what it gains by it, in a fixed order.
#include "battle/Rules.h"

namespace {

// A pirate's kill heats the healer of pirates.
void LingHunYaoYin(Unit& me, const Unit&, float) {
    const Unit* holder = me.fire.sides.GetTeShuLeiObj(B::灵魂药引, me.side);
    const auto skill = holder ? holder->GetSkillZhuDongByName(Z::治疗波) : Ref<Skill_ZhuDong>();
    if (!skill) return;
    skill->SJiaCheng_ShuXing += (*holder)[B::灵魂药引] / 100;
    skill->STime_CD_curr = 0;
}

constexpr struct {
    BeiDong name;
    std::string_view label;
    void (*act)(Unit& me, const Unit& victim, float v);
} kRules[] = {
    {B::生命洗礼, "生命洗礼", [](Unit& me, const Unit&, float) { ResetFirstInCD(me); }},
    {B::复活僵尸, "复活僵尸",
     [](Unit& me, const Unit& victim, float) {
         if (!victim.Is(ZhongZu::亡灵)) me.DoZhaoHuan({.ZZhaoHuanStr = "僵尸_僵尸_100", .ZShiChang_chixu = 15});
     }},
    {B::海盗, "灵魂药引", LingHunYaoYin},
    {B::狂野战士, "狂野战士",
     [](Unit& me, const Unit&, float v) {
         me.AddXue(Percent(v, me[A::最大血量]),
                   {.name = "狂野战士", .school = School::物, .from = me.id, .isShown = false});
     }},
    {B::疯狂收割, "疯狂收割",
     [](Unit& me, const Unit&, float v) {
         const auto skill = me.GetSkillZhuDongByName(Z::旋风斩);
         if (!skill) return;
         skill->SJiaCheng_ShuXing += v / 100;
         me.DoGongJi_SKill_ForOther(skill);
     }},
};

}  // namespace

void Unit::ChuLiJiShaFuJiaXiaoGuo(Unit& victim) {
    if (side == Side::我 && !hanHua_jisha.empty() && IsReady("击杀喊话", 2)) fire.view.Shouts(*this, hanHua_jisha);
    for (const auto& rule : kRules)
        if (const float v = registry[rule.name]; v > 0) Guard(rule.label, [&] { rule.act(*this, victim, v); });
}
