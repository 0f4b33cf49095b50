// What the attacker's passives make of the damage of a hit.
#include <algorithm>

#include "battle/Roles.h"
#include "battle/Rules.h"
#include "catalogues/Skill_BaseManager.h"
#include "game/heroes/HeroLists.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/TanSuo.h"
#include "model/ZhiYe.h"

namespace {

void Up(Damage& h) { h.UP += h.v; }
void Down(Damage& h) { h.UP -= h.v; }
void UpX(Damage& h) { h.UPX += h.v; }
void Breaks(Damage& h) {
    if (Passes(h.v)) h.DEF = 0;
}

// Only against a race, or with a school: on[B::虫类杀手] = UpAgainst<ZhongZu::虫>;
template <const std::string_view& race>
void UpAgainst(Damage& h) {
    if (h.d.Is(race)) h.UP += h.v;
}
template <School school>
void UpWith(Damage& h) {
    if (h.school == school) h.UP += h.v;
}
void UpWithFa(Damage& h) {
    if (h.school != School::物) h.UP += h.v;
}
void UpInPuGong(Damage& h) {
    if (!h.skill) h.UP += h.v;
}

int Rows(const Damage& h) { return std::abs(h.a.row - h.d.row); }

template <class Test>
float Count(const Units& units, Test test) {
    return float(std::ranges::count_if(units, [&](const Unit* unit) { return test(*unit); }));
}
template <class Test>
float CountActive(const Damage& h, Test test) {
    return Count(h.a.fire.board.All(), [&](const Unit& unit) { return unit.IsActive() && test(unit); });
}
float CountFriends(const Damage& h) {  // on its side, without itself
    return CountActive(h, [&](const Unit& unit) { return unit.side == h.a.side && &unit != &h.a; });
}
float CountDemons(const Damage& h) {
    return Count(h.a.GetZhaoHuanWuList(), [](const Unit& unit) { return unit.Is(ZhongZu::恶魔); });
}

// The moon drives a werewolf to further casts.
void YueKuang(Damage& h, bool canAnYing, bool isGuarded) {
    const auto cast = [&](std::string_view skill) { h.a.TryDoGongJi_SKill_ForOtherByName(skill, 8); };
    if (canAnYing && h.a[B::暗影乱舞·套] > 0 && (!isGuarded || h.a.IsReady(B::暗影乱舞·套, 0.5f))) cast(Z::暗影箭);
    if (h.a[B::新月狂暴] > 0 && h.a.IsReady(B::新月狂暴, 0.5f))
        h.a.AddShuXingValueByName(A::暗伤, Round(h.a[B::新月狂暴]));
    if (h.a[B::残月狂暴] > 0 && h.a.IsReady(B::残月狂暴, 0.5f)) cast(Z::腐蚀之爪);
}

const Rules<Damage> always(Damage::攻击者, [](auto& on) {
    for (const BeiDong name : {B::军团勇士, B::怪力, B::首领之威, B::醉酒怒气, B::鲁莽, B::天赋·死亡之愿, B::军团之威})
        on[name] = Up;
    for (const BeiDong name : {B::副手·御守, B::戍卫}) on[name] = Down;
    on[B::武器·增幅] = UpX;
    on[B::隐退] = [](Damage& h) { h.UP -= float(h.a.Level()); };
    on[B::天赋·蓄势待发] = [](Damage& h) { h.UP += h.v + std::max(h.a[B::天赋·重创], 0.f) * h.v / 100; };
    on[B::总管的野望] = [](Damage& h) { h.UP += h.v + float(h.a.counters.currCount_naifadeyewang++); };
    on[B::以血换血] = [](Damage& h) {
        Up(h);
        const int paid = Round(0.05f * float(h.a[A::最大血量]));
        h.a.AddXue(-paid, {.name = NameOf(h.name), .school = School::物, .from = h.a.id});
    };
});

const Rules<Damage> races(Damage::攻击者, [](auto& on) {
    for (const BeiDong name : {B::附魔·屠龙, B::龙类杀手}) on[name] = UpAgainst<ZhongZu::龙>;
    for (const BeiDong name : {B::恶魔杀手, B::附魔·屠魔}) on[name] = UpAgainst<ZhongZu::恶魔>;
    for (const BeiDong name : {B::虫类杀手, B::震慑虫族}) on[name] = UpAgainst<ZhongZu::虫>;
    for (const BeiDong name : {B::天赋·元素杀手, B::元素杀手}) on[name] = UpAgainst<ZhongZu::元素>;
    for (const BeiDong name : {B::亡灵杀手, B::天赋·亡者审判}) on[name] = UpAgainst<ZhongZu::亡灵>;
    on[B::野兽杀手] = UpAgainst<ZhongZu::野兽>;
    on[B::排斥生魂] = [](Damage& h) {
        if (!h.d.Is(ZhongZu::亡灵)) Up(h);
    };
    on[B::天赋·野兽杀手] = [](Damage& h) {
        if (h.d.Is(ZhongZu::野兽) || h.d.Is(ZhongZu::龙)) Up(h);
    };
    on[B::人型杀手] = [](Damage& h) {
        if (HeroManager::CheckIsRenXing(h.d.hero->HSort)) Up(h);
    };
    on[B::谋杀] = [](Damage& h) {
        if (h.d.Is(ZhongZu::野兽) || h.d.Is(ZhongZu::龙) || HeroManager::CheckIsRenXing(h.d.hero->HSort)) Up(h);
    };
    on[B::天赋·布衣杀手] = [](Damage& h) {
        const auto* zhiYe = zhiye::Find(h.d.ZhiYe());
        if (zhiYe && zhiYe->armour == "制式布甲") Up(h);
    };
    on[B::天赋·人型杀手] = [](Damage& h) {
        if (h.d.CheckIsRenXing()) Up(h);
    };
    on[B::种族克制] = [](Damage& h) {
        if (h.d.Is(h.argument)) Up(h);
    };
});

// A skill profits from so much more attack as far as its scaling reaches.
void AddAttack(Damage& h, int attack) { h.BASE += Round(h.skill->SJiaCheng_ShuXing * float(attack)); }

const Rules<Damage> attacks(Damage::攻击者, [](auto& on) {
    on[B::天赋·神圣之力] = [](Damage& h) {
        if (h.IsShangHaiSkill() && h.school == School::神圣) AddAttack(h, h.Percent(h.a[A::物伤]));
    };
    on[B::天赋·先祖知识] = [](Damage& h) {
        if (h.IsShangHaiSkill() && h.school != School::物 && h.school != School::神圣)
            AddAttack(h, h.Percent(h.a[A::物伤]));
    };
    on[B::天赋·光明审判] = [](Damage& h) {
        if (h.IsSkill({Z::审判})) AddAttack(h, h.d[A::暗伤]);
    };
});

const Rules<Damage> schools(Damage::攻击者, [](auto& on) {
    for (const BeiDong name : {B::副手·法强, B::魔法生物}) on[name] = UpWithFa;
    on[B::极寒之躯] = UpWith<School::冰>;
    on[B::天赋·奥术集中] = UpWith<School::奥>;
    on[B::火焰强化] = UpWith<School::火>;
    on[B::暗影之殇] = UpWith<School::暗>;
    on[B::元素之歌] = on[B::魔法加深] = [](Damage& h) {
        if (h.school != School::物 && h.school != School::神圣) Up(h);
    };
    on[B::永生烈焰] = [](Damage& h) {
        if (h.school == School::火) h.UP += 50;
    };
    on[B::武器赋能·火舌] = [](Damage& h) {
        if (h.school != School::物) h.UP += 5;
    };
});

const Rules<Damage> skills(Damage::攻击者, [](auto& on) {
    for (const BeiDong name : {B::影杀, B::望星之力, B::天赋·乱舞}) on[name] = UpInPuGong;
    on[B::天赋·凝神射击] = [](Damage& h) {
        if (!h.skill && h.a.wuQiType == GoodsType::弓) Up(h);
    };
    on[B::霜寒之力] = [](Damage& h) {
        if (h.school == School::冰 && h.IsShangHaiSkill()) Up(h);
    };
    on[B::死吧虫子] = [](Damage& h) {
        if (h.IsSkill({Z::雷霆一击, Z::践踏}) && h.a.xue >= 2 * h.d.xue) Up(h);
    };
    on[B::天赋·怒不可遏] = [](Damage& h) {
        if (h.IsShangHaiSkill()) h.UP += std::min(float(h.a.GetSkillXiaoHao(*h.skill)), h.v);
    };
    on[B::蛮力] = [](Damage& h) {
        if ((!h.skill || h.a[B::野蛮转换] > 0) && Passes(h.v)) h.UP += 100;
    };
    on[B::暴躁之眼] = [](Damage& h) {
        if (h.school == School::物 && h.IsShangHaiSkill() && Passes(h.v)) h.BASE *= 2;
    };
    on[B::重拾信仰] = [](Damage& h) { h.UP += h.v * float(h.a.counters.currCount_skill); };
});

const Rules<Damage> health(Damage::攻击者, [](auto& on) {
    on[B::一击必杀] = [](Damage& h) {
        if (h.d.JiSuanXueLiangBaiFenBi() >= 71) UpX(h);
    };
    on[B::狂暴] = [](Damage& h) {
        if (h.a.JiSuanXueLiangBaiFenBi() <= 49) Up(h);
    };
    on[B::搏命之击] = [](Damage& h) {
        if (h.a.wuQiType == GoodsType::匕首 && h.d.JiSuanFaLiBaiFenBi() <= 49) Up(h);
    };
    on[B::不愿独生] = [](Damage& h) {
        const Unit* partner = h.a.fire.board.Find(h.a.counters.class_buyuanduhuo);
        if (partner && partner->JiSuanXueLiangBaiFenBi() >= 60) Up(h);
    };
    on[B::血性狂暴] = [](Damage& h) { h.UP += h.v * float(100 - h.a.JiSuanXueLiangBaiFenBi()) / 10; };
    on[B::欺凌] = [](Damage& h) { h.UP += h.v * float((100 - h.d.JiSuanXueLiangBaiFenBi()) / 10); };
    on[B::特色·姿态掌握] = [](Damage& h) {
        if (h.a[B::战斗姿态] > 0 && h.d.JiSuanXueLiangBaiFenBi() <= 20) h.UP += 5 * h.v;
    };
    on[B::愤怒之力] = [](Damage& h) {
        if (h.a.nuQi >= 51) Up(h);
    };
    on[B::寒霜之咬] = [](Damage& h) {
        if (h.d.dun >= 1) Up(h);
    };
    on[B::仇恨打击] = [](Damage& h) {
        const Units most = h.a.GetClassListByTiaoJian_Di({.pick = Pick::最多血量});
        if (!most.empty() && most[0] != &h.d) Up(h);
    };
});

const Rules<Damage> states(Damage::攻击者, [](auto& on) {
    on[B::天赋·重伤] = [](Damage& h) {
        if (h.d.GetStateCountByName(N::流血) > 0) Up(h);
    };
    on[B::冰霜印记] = [](Damage& h) {
        if (h.d.GetStateCountByStateType(K::寒冷) > 0) Up(h);
    };
    on[B::伏击] = [](Damage& h) {
        if (h.a.GetStateCountByStateType(K::隐身) > 0) Up(h);
    };
    on[B::粉碎] = [](Damage& h) {
        if (h.d.GetStateCountByStateType(K::昏迷) > 0) Up(h);
    };
    on[B::天赋·嗜血而狂] = on[B::见血封喉] = [](Damage& h) { h.UP += h.v * float(h.d.GetStateCountByName(N::流血)); };
    on[B::海盗] = [](Damage& h) { h.UP += h.v * float(h.d.GetStateCountByStateType(K::寒冷)); };
    on[B::天赋·碎冰] = [](Damage& h) {
        if (h.school == School::冰) h.UP += h.v * float(h.d.GetStateCountByStateType(K::寒冷));
    };
    on[B::毒杀] = [](Damage& h) {
        h.UP += h.v * float(std::ranges::count_if(h.d.states, [](const auto& state) {
                    return state->StateType == K::生命流失 && state->StateVal < 0 && state->school == School::自然;
                }));
    };
    on[B::追猎] = [](Damage& h) { h.UP += h.v * float(h.d.counters.count_zhuilie); };
});

const Rules<Damage> company(Damage::攻击者, [](auto& on) {
    on[B::统御之力] = [](Damage& h) { h.UP += h.v * float(h.a.GetZhaoHuanWuList().size()); };
    on[B::天赋·图腾武器] = [](Damage& h) {
        h.UP += h.v * Count(h.a.GetZhaoHuanWuList(),
                            [](const Unit& unit) { return unit.Model().find("图腾") != std::string::npos; });
    };
    on[B::恶魔学识] = on[B::天赋·恶魔支配] = [](Damage& h) { h.UP += h.v * CountDemons(h); };
    on[B::众生之力] = [](Damage& h) {
        h.UP += h.v * CountActive(h, [&](const Unit& unit) { return unit.side != h.a.side; });
    };
    on[B::聚众] = [](Damage& h) { h.UP += h.v * CountFriends(h); };
    on[B::野性释放] = [](Damage& h) {
        if (CountFriends(h) == 0) Up(h);
    };
    on[B::孤勇] = [](Damage& h) { h.UP += h.v * std::max(4 - CountFriends(h), 0.f); };
    on[B::杂货帮之力] = [](Damage& h) {
        h.UP += h.v * CountActive(h, [](const Unit& unit) { return unit[B::杂货帮之力] > 0; });
    };
    on[B::荣誉统领] = [](Damage& h) {  // the fallen count as well
        h.UP += h.v * Count(h.a.fire.board.All(), [&](const Unit& unit) { return unit.Is(h.a.ZhongZu()); });
    };
    on[B::幻影杀手] = [](Damage& h) {
        if (h.d.owner) Up(h);
    };
    on[B::天赋·驱散射击] = [](Damage& h) {
        if (h.d.CheckIsZhaoHuanWu()) Up(h);
    };
    on[B::天赋·独狼] = [](Damage& h) {
        if (!h.a.CheckHasChongWuOrZhaoHuanWu()) Up(h);
    };
});

const Rules<Damage> places(Damage::攻击者, [](auto& on) {
    on[B::自然加持] = [](Damage& h) { h.UP += h.v * float(Rows(h)); };
    on[B::定点清除] = [](Damage& h) {
        if (h.a.column == h.d.column) Up(h);
    };
    on[B::老东家的荣耀] = [](Damage& h) {
        if (h.a.fire.run.TGuanQiaObj->GQuYuName == roles::kBaLuoFu) Up(h);
    };
    on[B::暮钟城之主] = [](Damage& h) {
        if (h.a.fire.run.TGuanQiaObj->GQuYuName == roles::kSiTanSuoMu) Up(h);
    };
});

const Rules<Damage> comparisons(Damage::攻击者, [](auto& on) {
    on[B::血脉压制] = [](Damage& h) { h.UP += h.v * float(std::max(h.a.XueMai() - h.d.XueMai(), 0)); };
    on[B::无影] = [](Damage& h) { h.UP += h.v * std::max(h.d.GetCurrSuDu() - h.a.GetCurrSuDu(), 0.f) / 0.3f; };
    on[B::极光掠影] = [](Damage& h) { h.UP += 2 * h.v * std::max(h.d.GetCurrSuDu() - h.a.GetCurrSuDu(), 0.f); };
    on[B::蓄力] = [](Damage& h) {
        if (h.a.currGongJiJianGe > 3) Up(h);
    };
    on[B::猝不及防] = [](Damage& h) {
        const auto& hits = h.a.counters.dic_gongji;
        if (std::ranges::find(hits, h.d.id, &std::pair<UnitId, int>::first) == hits.end()) Up(h);
    };
    on[B::侏儒芯片A] = [](Damage& h) {
        if (h.BASE % 3 == 0) Up(h);
    };
});

const Rules<Damage> breaks(Damage::攻击者, [](auto& on) {
    for (const BeiDong name : {B::破甲, B::弱点掌握}) on[name] = Breaks;
    on[B::灭绝之眼] = [](Damage& h) {
        if (h.school != School::物 && h.IsShangHaiSkill()) Breaks(h);
    };
    on[B::失衡打击] = [](Damage& h) {
        if (h.a.IsReady(h.name, 5)) h.DEF = 0;
    };
    on[B::雷霆之锤] = [](Damage& h) { h.DEF = Round(float(h.DEF) * (1 - h.v / 100)); };
});

const Rules<Damage> sets(Damage::攻击者, [](auto& on) {
    on[B::寻找要害·套] = [](Damage& h) {
        if (h.a.ZhiYe() == ZhiYe::猎人) h.UP += float(std::max(h.d.LingDaoLi() - 80, 0));
    };
    on[B::刺客准则2·套] = [](Damage& h) {
        if (h.skill && h.skill->SWay == "逆位") h.UP += 20;
    };
    on[B::空中打击·套] = [](Damage& h) {
        if (h.a.Is(ZhongZu::鹰身人) && h.IsShangHaiSkill()) h.UP += 20;
    };
    on[B::狂乱之击·套] = [](Damage& h) {
        if (!h.skill) h.UP += 35;
    };
    on[B::牛气冲天·套] = [](Damage& h) {
        if (!h.skill && h.a.Is(ZhongZu::牛头人)) h.UP += 30;
    };
    on[B::夺命飞针·套] = [](Damage& h) {
        if (h.IsSkill({Z::毒针}) && h.a.ZhiYe() == ZhiYe::盗贼)
            h.UP += float(20 * h.a.counters.totCount_duomingfeizhen);
    };
    on[B::寒冰入体·套] = [](Damage& h) {
        if (h.school == School::冰) h.UP += float(5 * h.d.counters.currCount_HanBingRuTi);
    };
    on[B::狩猎之箭·套] = [](Damage& h) {
        static const float each = Skill_BaseManager::CreateSkill_BeiDongByName("追猎", 8)->SValue;
        if (h.a.ZhiYe() == ZhiYe::猎人 && h.skill && h.skill->SXianDingWuQi == GoodsType::弓)
            h.UP += each * float(h.d.counters.count_zhuilie);
    };
    on[B::半月狂暴·套] = [](Damage& h) {
        if (!h.a.Is(ZhongZu::狼人) || h.a.counters.currCount_pugong % 4 != 0) return;
        h.UP += 50;
        YueKuang(h, true, false);
    };
    on[B::月圆狂暴] = [](Damage& h) {
        if (h.a.counters.currCount_pugong % 3 != 0) return;
        Up(h);
        YueKuang(h, h.a.Is(ZhongZu::狼人), true);
    };
});

}  // namespace
