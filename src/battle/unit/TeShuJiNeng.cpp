// Special skills: each does something of its own, at once, to whom it has found.
#include <algorithm>
#include <ranges>

#include "battle/Blows.h"
#include "battle/Formulas.h"
#include "model/Hero.h"

Skill_Stat TuDu() {
    return {.StateType = K::生命流失,
            .StateName = N::中毒,
            .ShangHaiType = ShangHaiType::自然,
            .StateVal = -0.3f,
            .StateSeconds_tot = 12,
            .StateGaiLv = 100,
            .SDuiXiang = "敌方",
            .SImage_Name = "中毒"};
}

namespace {

struct TeShu {
    Unit& me;
    Cast& cast;
    const Units& targets;
    std::string* log;

    auto FromLast() const { return targets | std::views::reverse; }
    JiaXueResult Deal(Unit& to, int amount, School school, const Unit& from) const {
        return to.AddXue(-amount, {.name = cast.skill->SName, .school = school, .from = from.id});
    }
    void Strike(Unit& to, int amount, School school, const Unit& from) const {
        const auto result = Deal(to, amount, school, from);
        Write(log, "，对", NameFor(to, to), "造成了", Red(amount), "点伤害", result.LogStr);
    }
    // What follows a blow that needs no projectile.
    void Follow(Unit& to, int damage, bool isBaoJi, bool isFirst) const {
        if (isFirst) Write(log, me.ChuLiGongJiFuJiaXiaoGuo(to, damage, School::物, false, cast.isChuFaSkill));
        Write(log, me.ChuLiMingZhongFuJiaXiaoGuo(to, damage, School::物, cast.skill, isBaoJi, cast.isChuFaSkill));
    }
};

void FaLiBaoPo(TeShu& t) {
    for (Unit* to : t.FromLast()) to->AddLan(-to->lan, "法力爆破", true);
}

void ShengMingKuWei(TeShu& t) {
    for (Unit* to : t.FromLast()) {
        const int most = Round(0.8f * float((*to)[A::最大血量]));
        to->hero->HShuXingObj_EWai->HXue = most - to->hero->HShuXingObj->HXue;
        to->xue = std::min(to->xue, std::max(most, 1));
        to->Changed();
    }
}

void QunTiQuSan(TeShu& t) {
    for (Unit* to : t.FromLast())
        if (const auto last = to->FindLastJianYi()) to->DelState(last, true);
}

void HuoTiBaoPo(TeShu& t) {
    for (Unit* to : t.FromLast()) {
        const int damage = Round(0.6f * float(to->xue));
        for (Unit* ally : to->GetHeroClassListZhouWei(*to) | std::views::reverse)
            t.Strike(*ally, damage, School::神圣, *to);
        to->DoXiaoWang(&t.me, "活体爆破");
    }
}

void SmearSkills(TeShu& t) {
    for (const auto& skill : t.me.Skills()) {
        if (skill->SSort != SkillSort::伤害 || skill->SState_list.size() >= 3) continue;
        skill->SState_list.push_back(New(TuDu()));
        return;
    }
}

// Who lives on leavings profits by every finishing blow of its side.
void TouShiCanZha(Unit& me) {
    Unit* holder = me.fire.sides.GetTeShuLeiObj(B::偷食残渣, me.side);
    if (!holder || !me.IsReady(B::偷食残渣, 0.5f)) return;
    holder->AddShuXingValueByName(A::物伤, Percent((*holder)[B::偷食残渣], (*holder)[A::物伤]));
    holder->PutOnSelf(K::隐身, "隐身", 3, School::物);
}

// Spends all combo points.
void TiGu(TeShu& t) {
    Unit& me = t.me;
    const int points = std::exchange(me.counters.currCount_LianJiDian, 0);
    if (points == 0) return;
    const bool isBaoJi = Passes(float(me[A::暴击]) + me[B::天赋·无情]);
    float share = 0.2f + 0.06f * float(t.cast.skill->SLevel);
    if (isBaoJi) share *= float(me[A::暴伤]) / 100 + 1.5f;
    if (me[B::黑寡妇行动·套] > 0) share += 0.2f;
    int attack = Round(share * float(me[A::物伤] * points)) + 100;
    for (const BeiDong name : {B::天赋·强化剔骨, B::天赋·谋杀}) attack = Round(float(attack) * (1 + me[name] / 100));
    for (Unit* to : t.targets) {
        const int damage = me.GetJiSuanResult_wu(*to, true, attack);
        t.Strike(*to, damage, School::物, me);
        Write(t.log, isBaoJi ? "[暴击]" : "");
        t.Follow(*to, damage, isBaoJi, to == t.targets.front());
    }
    if (me[B::天赋·无情打击] > 0) me.AddNengLiang(Round(me[B::天赋·无情打击]), "天赋·无情打击");
    if (me[B::天赋·无情] > 0 && Passes(float(20 * points))) ++me.counters.currCount_LianJiDian;
    TouShiCanZha(me);
}

void SheMingYiJi(TeShu& t) {
    const int damage = std::min(Round(0.2f * float(t.me[A::最大血量])), 2000);
    const Units found = t.me.GetKeGongJiHeroClassList(Way::顺位);
    if (found.empty()) return;
    t.Deal(t.me, damage, School::神圣, t.me);
    for (Unit* to : found | std::views::reverse) {
        t.Strike(*to, damage, School::神圣, t.me);
        t.Follow(*to, damage, false, to == found.front());
    }
}

void Transform(TeShu& t, std::string_view model, int seconds, std::string_view face) {
    for (Unit* to : t.targets) {
        to->DoBianXing(model, seconds, face);
        Write(t.log, "，", NameFor(*to, *to), "被变形了", to->beforeBianXing ? "" : "[免疫]");
    }
}
void YaoShu(TeShu& t) { Transform(t, "小动物", 8, "小动物901"); }
void BianYangShu(TeShu& t) { Transform(t, "小动物", 10, "小动物16205"); }
void BianWeiDiJing(TeShu& t) {
    for (Unit* to : t.FromLast()) to->DoBianXing("地精战士", 10, "人型7232");
}

void LiLiangShuaiJie(TeShu& t) {
    for (Unit* to : t.FromLast()) to->AddShuXingValueByName(A::物伤, -150);
}

void ShengMingHongXi(TeShu& t) {
    int total = 0;
    for (Unit* to : t.FromLast()) {
        const int share = Round(0.2f * float(to->xue));
        if (share <= 0) continue;
        t.Deal(*to, share, School::无, t.me);
        total += share;
    }
    if (total > 0) t.Deal(t.me, -total, School::无, t.me);
}

void TunShiHuanYing(TeShu& t) {
    for (Unit* to : t.FromLast()) to->DoXiaoWang(&t.me, "吞噬幻影");
}

void ShengMingFanZhao(TeShu& t) { t.Deal(t.me, -Round(0.4f * float(t.me[A::最大血量])), School::神圣, t.me); }

constexpr std::pair<std::string_view, void (*)(TeShu&)> kTeShu[] = {
    {Z::法力爆破, FaLiBaoPo},       {Z::生命枯萎, ShengMingKuWei},
    {Z::群体驱散, QunTiQuSan},      {Z::活体爆破, HuoTiBaoPo},
    {Z::涂毒, SmearSkills},         {Z::剔骨, TiGu},
    {Z::舍命一击, SheMingYiJi},     {Z::妖术, YaoShu},
    {Z::变羊术, BianYangShu},       {Z::贬为地精, BianWeiDiJing},
    {Z::力量衰竭, LiLiangShuaiJie}, {Z::生命虹吸, ShengMingHongXi},
    {Z::吞噬幻影, TunShiHuanYing},  {Z::生命返照, ShengMingFanZhao}};

}  // namespace

void DoTeShuJiNeng(Unit& me, Cast& cast, const Units& targets, std::string* log) {
    TeShu context{me, cast, targets, log};
    for (const auto& [name, act] : kTeShu)
        if (cast.skill->SName == name) return act(context);
}
