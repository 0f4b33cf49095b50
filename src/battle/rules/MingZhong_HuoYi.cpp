// A hit has landed: what the attacker gains by it, what it takes from the target, and whom it calls.
#include <algorithm>
#include <ranges>

#include "battle/Roles.h"
#include "battle/Rules.h"
#include "model/Hero.h"
#include "model/TanSuo.h"

namespace {

// --- Hit points, shields and mana ---

void XiXue(Hit& h) {
    const int heal = h.Percent(h.damage);
    const auto result = h.Heal(h.me, heal, School::自然);
    h.Log("，因", NameOf(h.name), "恢复了", Blue(heal), "点生命", result.LogStr);
}

const Rules<Hit> pools(Hit::命中, [](auto& on) {
    on[B::夜幕之盾] = [](Hit& h) {
        if (!h.IsSkill({Z::心灵震爆})) return;
        h.Counts();
        h.me.AddDun(h.Percent(h.damage), "夜幕之盾", false, true);
    };
    on[B::军团之柱] = [](Hit& h) {
        h.Counts();
        h.me.AddDun(Round(h.v), "军团之柱");
    };
    on[B::灵魂护罩] = [](Hit& h) {
        const int gain = h.me.AddDun(h.Percent(h.damage), "灵魂护罩");
        h.Log("，因灵魂护罩获得了", Blue(gain), "点护盾");
    };
    on[B::贪婪吸血] = [](Hit& h) {
        if (h.skill) XiXue(h);
    };
    on[B::嗜血狂乱] = [](Hit& h) {
        if (!h.skill) XiXue(h);
    };
    on[B::疯狂饮血] = [](Hit& h) { h.Heal(h.me, h.Percent(h.damage), h.school); };
    on[B::天赋·吸血鬼之拥] = [](Hit& h) {
        if (!h.IsSkill({Z::心灵震爆})) return;
        h.Counts();
        const int heal = std::min(h.Percent(h.damage), 1000);
        const auto result = h.Heal(h.me, heal, School::暗);
        h.Log("，因天赋·吸血鬼之拥恢复了", Blue(heal), "点生命", result.LogStr);
    };
    on[B::多彩之珠] = [](Hit& h) {
        if (!h.IsSkill({Z::冰封球})) return;
        h.Counts();
        const int heal = h.Percent(h.damage);
        const auto result = h.Heal(h.me, heal, School::冰);
        h.Log("，因多彩之珠获得了", Blue(heal), "点生命", result.LogStr);
    };
    on[B::冰霜印记] = [](Hit& h) {
        if (h.to.GetStateCountByStateType(K::寒冷) == 0) return;
        h.Counts();
        h.Heal(h.me, h.damage / 2, School::冰);
    };
    on[B::恶魔之吻·套] = [](Hit& h) {
        if (!h.me.Is(ZhongZu::恶魔)) return;
        h.Counts();
        const int heal = Round(0.05f * float(h.damage));
        const auto result = h.Heal(h.me, heal, h.school);
        h.me.AddEMoZhiWenValue(heal);
        h.Log("，因恶魔之吻·套吸取了", Green(heal), "点血量", result.LogStr);
    };
    on[B::次元转换] = [](Hit& h) {
        if (h.skill) return;
        const int gain = h.me.AddLan(h.Percent(h.damage));
        h.Log("，因次元转换获得", Blue(gain), "点法力");
    };
    on[B::奥术灵感] = [](Hit& h) {
        if (!h.skill || h.skill->SSort != SkillSort::伤害 || h.skill->SType_shanghai != ShangHaiType::奥) return;
        const int gain = h.me.AddLan(Round(h.v));
        h.Log("，因奥术灵感恢复了", Blue(gain), "点法力");
    };
});

// --- Attributes ---

void GainAnShang(Hit& h) {
    const int gain = h.me.AddShuXingValueByName(A::暗伤, Round(h.v));
    h.Log("，因", NameOf(h.name), "获得了", Blue(gain), "点暗伤");
}

void FengKuangSiYao(Hit& h) {
    if (!h.IsSkill({Z::撕咬}) || !h.IsReady(B::疯狂撕咬, 1)) return;  // both share one cooldown
    const int taken = std::min(h.to[A::物伤], Round(h.v));
    if (taken < 1) return;
    h.Counts();
    h.to.AddShuXingValueByName(A::物伤, -taken);
    const int gain = h.me.AddShuXingValueByName(A::物伤, taken);
    h.Log("，因", NameOf(h.name), "从", h.to, "身上吸收到了", Blue(gain), "点物伤");
}

// Pirates share what one of them takes, and wash off what clings to them.
void ShareLoot(Hit& h, int loot) {
    Unit& me = h.me;
    if (me[B::海盗] <= 0) return;
    if (me[B::带头作案·套] > 0 && h.IsReady(B::带头作案·套, 1))
        for (Unit* unit : me.fire.board.Getone_hero_prefabListByGuanXi(me.side))
            if (unit != &me && (*unit)[B::海盗] > 0) unit->AddGong(unit->GetMaxGong(), loot);
    if (me[B::身份洗白·套] <= 0 || !h.IsReady(B::身份洗白·套, 1)) return;
    me.AddXue(500, {.name = "身份洗白·套", .school = School::自然, .from = me.id, .isShown = false});
    me.AddShuXingValueByName(A::最大血量, 50);
    if (const auto last = me.FindLastJianYi()) me.DelState(last, true);
}

void JieLue(Hit& h) {
    if (!h.skill) return;
    Unit& me = h.me;
    const bool isSinging = me[B::海盗] > 0 && me.GetGongGongBeiDongValueBySkillName(B::海盗之歌) > 0;
    const int loot = Round(h.v) + (isSinging ? 2 : 0);
    const School taken = h.to.GetMaxGong();
    h.to.AddGong(taken, -loot);
    const School gained = me.GetMaxGong();
    const int gain = me.AddGong(gained, loot);
    me.fire.run.TDic_quanjucount[Str("劫掠_", NameOf(me.side))] += loot;
    ShareLoot(h, loot);
    h.Log("，因劫掠从", h.to, "身上掠夺了", Blue(gain), "点", NameOf(taken), "伤");
    if (gained != taken) h.Log("转", NameOf(gained), "伤");
}

void TunShiXueRou(Hit& h) {
    if (!h.IsSkill({Z::撕咬, Z::剧毒撕咬})) return;
    h.Counts();
    h.me.xue += Round(h.v);
    h.me.hero->HShuXingObj_EWai->HXue += Round(h.v);
    h.me.Changed();
    const float vomit = h.me[B::剧烈呕吐];
    if (vomit <= 0 || !h.Fires(vomit)) return;
    const Units targets = h.me.GetKeGongJiHeroClassList(Way::随机, 5);
    for (Unit* unit : targets | std::views::reverse)
        unit->AddState_ShiXue(h.me, N::中毒, 8, -0.5f, School::自然, "中毒");
    h.Log("，触发了剧烈呕吐");
}

const Rules<Hit> attributes(Hit::命中, [](auto& on) {
    on[B::堕落求知] = [](Hit& h) {
        if (h.school != School::暗) return;
        h.Counts();
        h.me.AddLan(Round(h.v), "堕落求知");
        h.me.AddShuXingValueByName(A::暗伤, Round(h.v));
    };
    on[B::天赋·暗影亲和] = [](Hit& h) {
        if (!h.IsSkill({Z::暗言术痛, Z::心灵震爆})) return;
        h.Counts();
        GainAnShang(h);
    };
    on[B::无尽黑暗] = [](Hit& h) {
        if (h.skill && h.skill->SType_shanghai != ShangHaiType::物 && h.skill->SType_shanghai != ShangHaiType::暗)
            GainAnShang(h);
    };
    on[B::阴影馈赠] = [](Hit& h) {
        if (h.me.GetStateCountByStateType(K::隐身) == 0) return;
        h.me.AddShuXingValueByName(A::自然伤, Round(h.v));
        h.Counts();
    };
    on[B::博采众长·套] = [](Hit& h) {
        if (h.skill && h.skill->STime_shifa > 0) h.me.AddGong(h.school, 5);
    };
    for (const BeiDong name : {B::疯狂撕咬, B::疯狂撕咬Ⅱ}) on[name] = FengKuangSiYao;
    on[B::劫掠] = JieLue;
    on[B::吞食血肉] = TunShiXueRou;
    on[B::元素领主] = [](Hit& h) {
        for (const School school : {School::冰, School::火, School::自然, School::奥, School::暗})
            h.fuJiaShang[size_t(school)] += h.v;
    };
    on[B::寒冰入体·套] = [](Hit& h) {
        if (h.school == School::冰) ++h.to.counters.currCount_HanBingRuTi;
    };
});

// --- Who comes, and what else happens ---

const Rules<Hit> actions(Hit::命中, [](auto& on) {
    on[B::冰冷呼唤·套] = [](Hit& h) {
        if ((!h.me.Is(ZhongZu::娜迦) && !h.me.Is(ZhongZu::鱼人)) || !h.Fires(10)) return;
        h.Summon(roles::kYuRenSuiCong, 30, 3);
    };
    on[B::飞龙助阵] = [](Hit& h) {
        if (h.Fires(h.v)) h.Summon(roles::kShuangTouFeiLong, 30, 1);
    };
    on[B::穴居强盗] = [](Hit& h) {
        if (h.Fires(h.v)) h.Summon(roles::kXueJuQiangDao, 30, 1);
    };
    on[B::怒火释放] = [](Hit& h) {
        if (h.skill || h.me.CheckNeiZhiCD(h.name) || !h.isBaoJi || !h.Chance(h.v)) return;
        h.me.SetNeiZhiCD(h.name, 0.5f);
        h.Counts();
        if (h.Release(Z::烈焰震击, 8)) h.Log("，因触发怒火释放释放了烈焰震击");
    };
    on[B::天赋·击退] = [](Hit& h) {
        const bool isInFront = h.to.row == 4 || h.to.row == 5;
        if (h.me.wuQiType != GoodsType::弓 || !isInFront || !h.Fires(h.v)) return;
        const int back = h.to.side == Side::敌 ? -1 : 1;
        h.me.fire.board.TryMoveHeroGameObj(h.to, h.to.column, h.to.row + back, false);
        h.Log("，因天赋·击退尝试对", h.to, "执行击退");
    };
    // As many phantoms as there are enemies at the first blow, each as strong as that
    on[B::幻影之刺] = [](Hit& h) {
        auto& phantoms = h.me.counters.list_huanyingzhici;
        if (h.skill || !phantoms.empty()) return;
        phantoms.assign(h.me.fire.board.Getone_hero_prefabListByGuanXi(Other(h.me.side)).size(), h.damage);
    };
});

}  // namespace
