// A hit has landed: more damage that passives add, for some at a price.
#include <algorithm>
#include <ranges>

#include "battle/Rules.h"
#include "model/Hero.h"
#include "model/TanSuo.h"

namespace {

// Damage as it is, without the target's defence.
void DealPlain(Hit& h, int damage, School school, std::string_view what) {
    const auto result = h.Deal(h.to, damage, school);
    h.Log("，因", NameOf(h.name), "对", h.to, "造成了", Blue(damage), "点", what, result.LogStr);
}

void AoShuChongJi(Hit& h) {
    if (!h.Chance(30)) return;
    const int damage = h.Fa(h.to, School::奥, Round(h.v));
    if (damage < 1) return;
    h.Counts();
    const auto result = h.Deal(h.to, damage, School::奥, Hit::kShown);
    h.Log("，因触发奥术冲击对", h.to, "造成了", damage, "点奥术伤害", result.LogStr);
}

void ZhuoReZhiQuan(Hit& h) {
    if (!h.Chance(h.v)) return;
    const int damage = h.Fa(h.to, School::火, Round(float(h.me[A::火伤]) / 2));
    if (damage < 1) return;
    h.Counts();
    const auto result = h.Deal(h.to, damage, School::火);
    h.Log("，因触发灼热之拳对", h.to, "造成了", damage, "点火焰伤害", result.LogStr);
}

// It grows with every hit, and breaks over the one who wields it.
void MoNengZhangWo(Hit& h) {
    int& total = h.me.counters.totVal_monengzhangwo;
    total += Round(h.v);
    if (total >= 500) {
        total -= 500;
        h.me.AddXue(-500, {.name = "魔能溃散", .school = School::奥, .from = h.me.id});
        h.me.AddShuXingValueByName(A::物伤, 50);
    }
    h.Counts();
    const int damage = h.Fa(h.to, School::奥, total);
    const auto result = h.Deal(h.to, damage, School::奥);
    h.Log("，因魔能掌握对", h.to, "造成了", damage, "点奥术伤害", result.LogStr);
}

void LeiTingZhiNu(Hit& h) {
    h.Counts();
    const int damage = h.Fa(h.to, School::自然, h.Percent(h.me[A::自然伤]));
    const auto result = h.Deal(h.to, damage, School::自然);
    h.Log("，因雷霆之怒Ⅱ对", h.to, "造成了", damage, "点自然伤害", result.LogStr);
    if (h.me[B::雷霆吸收] <= 0) return;
    h.me.AddShuXingValueByName(A::自然伤, 2);
    // The later battles of the run build their units from these.
    if (const auto hero = h.me.fire.run.THeroList_wo.Find(&Hero::HId, h.me.HId())) hero->HShuXingObj->HGong_ziran += 2;
    const int shield = h.me.AddDun(h.Percent(damage), {}, false, true);
    h.Log("，因雷霆吸收获得2点基础自然伤，并获得", shield, "点护盾");
}

// Tears a bleeding wound open.
void XueZhiKuangBao(Hit& h) {
    if (!h.skill || h.skill->SSort != SkillSort::伤害 || h.skill->SType_shanghai != ShangHaiType::物 ||
        h.me.currZhiYe_base != ZhiYe::德鲁伊)
        return;
    const auto wound = h.to.TryGetStateObjByName(N::流血);
    if (!wound) return;
    h.Counts();
    const int change = Round(wound->StateVal * wound->StateSeconds_curr * 0.5f * 1.5f);
    h.to.DelState(wound, false);
    const auto result =
        h.to.AddXue(change, {.name = NameOf(h.name), .school = School::物, .from = h.me.id, .text = "血之狂暴"});
    h.Log("，因血之狂暴·套对", h.to, "造成了", Blue(-change), "点物伤", result.LogStr);
    if (h.me[B::血之狂欢·套] <= 0) return;
    const auto own = h.me.GetSkillZhuDongByName(h.skill->SName);
    if (!own) return;
    own->STime_CD_curr = 0;
    if (own->SJiaCheng_ShuXing < 2) own->SJiaCheng_ShuXing += 0.1f;
}

void BingDongDaJi(Hit& h) {
    if (h.to.GetStateCountByName(N::寒冷) < 1) h.Put(K::寒冷, N::寒冷, 10, School::冰);
    else h.Deal(h.to, h.Fa(h.to, School::冰, h.Percent(h.me[A::冰伤])), School::冰);
}

void SiShi(Hit& h) {
    int paid = h.Percent(h.me[A::血量]);
    if (paid < 101) return;
    h.Counts();
    paid = std::min(paid, 3000);
    h.Deal(h.me, paid, School::神圣);
    const auto result = h.Deal(h.to, paid / 2, School::神圣, Hit::kShown);
    h.Log("，因死士对", h.to, "造成了", Red(paid / 2), "点伤害", result.LogStr);
}

const Rules<Hit> target(Hit::命中, [](auto& on) {
    on[B::灼热冲击] = [](Hit& h) {
        if (!h.Fires(50)) return;
        const int damage = h.Fa(h.to, School::火, Round(h.v));
        const auto result = h.Deal(h.to, damage, School::火);
        h.Log("，因触发灼热冲击对", h.to, "造成了", damage, "点火焰伤害", result.LogStr);
    };
    on[B::灼热之拳] = ZhuoReZhiQuan;
    on[B::火焰巨口] = [](Hit& h) {
        if (!h.IsSkill({Z::撕咬, Z::剧毒撕咬})) return;
        h.Counts();
        DealPlain(h, h.Fa(h.to, School::火, h.Percent(h.me[A::火伤])), School::火, "火伤");
    };
    on[B::魔能掌握] = MoNengZhangWo;
    on[B::奥术冲击] = AoShuChongJi;
    on[B::雷霆之怒Ⅱ] = LeiTingZhiNu;
    on[B::天赋·火焰冲击] = [](Hit& h) {
        if (!h.IsSkill({Z::火球术})) return;
        h.Counts();
        DealPlain(h, h.Percent(h.damage), School::火, "伤害");
    };
    on[B::威慑凝视] = [](Hit& h) {
        if (h.Fires(h.v)) DealPlain(h, Round(1.5f * float(h.damage)), School::物, "物伤");
    };
    on[B::冰冻打击] = BingDongDaJi;
    on[B::冰冷窒息] = [](Hit& h) {
        if (h.to.GetStateCountByStateType(K::寒冷) < 1) return;
        h.Counts();
        const int damage = std::min(h.Percent(h.me[A::最大血量]), 1000);
        const auto result = h.Deal(h.to, damage, School::冰, Hit::kShown);
        h.Log("，因冰冷窒息对", h.to, "造成了", Red(damage), "点伤害", result.LogStr);
    };
    on[B::血之狂暴·套] = XueZhiKuangBao;
    on[B::封印解除] = [](Hit& h) {
        DealPlain(h, h.Percent(h.me[A::神圣伤]), School::神圣, "神圣伤");
        if (const auto state = h.to.FindLastZengYi()) h.to.DelState(state, false);
    };
    on[B::死士] = SiShi;
});

const Rules<Hit> around(Hit::命中, [](auto& on) {
    on[B::天赋·烈焰花环] = [](Hit& h) {
        if (!h.IsSkill({Z::火球术})) return;
        h.Counts();
        const int attack = h.Percent(h.damage);
        for (Unit* unit : h.ZhouWei() | std::views::reverse) {
            const int damage = h.Fa(*unit, School::火, attack);
            const auto result = h.Deal(*unit, damage, School::火);
            h.Log("，因天赋·烈焰花环对", *unit, "造成了", Blue(damage), "点火焰伤害", result.LogStr);
        }
    };
    on[B::天赋·冰锥术] = [](Hit& h) {
        if (!h.IsSkill({Z::寒冰箭}) || !h.IsReady(2)) return;
        h.Counts();
        const int attack = h.Percent(h.damage);
        for (Unit* unit : h.ZhouWei() | std::views::reverse) {
            const int damage = h.Fa(*unit, School::冰, attack);
            if (damage < 1) continue;
            const auto result = unit->AddXue(-damage, {.name = Z::冰锥术, .school = School::冰, .from = h.me.id});
            h.Log("，因冰锥术对", *unit, "造成了", damage, "点冰伤害", result.LogStr);
        }
    };
    on[B::轰击] = [](Hit& h) {
        if (h.skill) return;
        h.Counts();
        const int attack = h.Percent(h.damage);
        for (Unit* unit : h.ZhouWei()) {
            const int damage = h.Wu(*unit, attack);
            const auto result = h.Deal(*unit, damage, School::物, Hit::kShown);
            h.Log("，因轰击对", *unit, "造成了", Blue(damage), "点伤害", result.LogStr);
        }
    };
    on[B::天赋·琥珀风暴] = [](Hit& h) {
        if (!h.IsSkill({Z::献祭}) || !h.Fires(h.v)) return;
        for (Unit* unit : h.ZhouWei() | std::views::reverse) {
            const std::string_view refused = unit->AddState_ShiXue(h.me, N::献祭, 10, -0.6f, School::火, "献祭");
            h.Log("，因天赋·琥珀风暴为", *unit, "附加了献祭状态", refused);
        }
    };
});

}  // namespace
