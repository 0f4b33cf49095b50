// A skill has been cast: what the caster's passives send after it. Other skills, more attacks, summons.
#include "battle/Roles.h"
#include "battle/Rules.h"

namespace {

bool IsLeiDian(const Hit& h) { return h.IsSkill({Z::闪电箭, Z::闪电链}); }

// --- Skills: the caster's own, or one of the level given ---

void FuChouShengYin(Hit& h) {
    const bool isDue = h.IsSkill({Z::审判}) || (h.IsSkill({Z::制裁之锤}) && h.me[B::愤怒之锤·套] > 0);
    const float chance = h.v + h.me[B::天赋·强化复仇圣印] + (h.me[B::复仇者·套] > 0 ? 20 : 0);
    if (!isDue || !h.Fires(chance)) return;
    if (h.Release(Z::奉献, 8)) h.Log(",因触发复仇圣印释放了奉献");
}

const Rules<Hit> byName(Hit::施法, [](auto& on) {
    on[B::天赋·野蛮打击] = [](Hit& h) {
        if (h.Fires(h.v)) h.Release(Z::劈砍, 10);
    };
    on[B::寒冰之雨] = [](Hit& h) {
        if (h.Chance(h.v) && h.IsReady(0.5f)) h.Release(Z::暴风雪, 8);
    };
    on[B::天赋·月怒] = [](Hit& h) {
        if (h.IsSkill({Z::愤怒}) && h.Fires(h.v)) h.Release(Z::月火术, 8);
    };
    on[B::引动天雷] = [](Hit& h) {  // a cast like any other, with all that follows from one
        if (h.IsSkill({Z::闪电箭, Z::闪电链, Z::风暴打击}) && h.Fires(h.v))
            h.me.TryDoGongJi_SKill_ForOtherByName(Z::九天雷狱, 8, false);
    };
    on[B::天赋·猛击] = [](Hit& h) {
        if (h.skill->SMuBiaoCount_max != 1 || !h.Chance(40) || !h.IsReady(0.5f)) return;
        h.Counts();
        if (h.Release(Z::英勇打击, 8)) h.Log("，因天赋·猛击触发了英勇打击");
    };
    on[B::流沙之力] = [](Hit& h) {
        if (h.skill->SMuBiaoCount_max != 1 || !h.Chance(h.v) || !h.IsReady(2)) return;
        h.Counts();
        h.Release(Z::飓风, 8);
    };
    on[B::天赋·调整] = [](Hit& h) {
        if (h.skill->SWay != "逆位" || !h.Chance(h.v) || !h.IsReady(0.5f)) return;
        h.Counts();
        h.Release(Z::直刺, 10);
    };
    on[B::天赋·箭矢指引] = [](Hit& h) {
        if (h.skill->SXianDingWuQi == GoodsType::弓 && h.Fires(h.v)) h.Release(Z::剧毒箭雨, 10);
    };
    on[B::天赋·灼热之痛] = [](Hit& h) {
        if (!h.IsSkill({Z::献祭}) || !h.Chance(h.v)) return;
        h.Release(Z::灼热之痛, 0);
        h.Counts();
    };
    on[B::折射月光] = [](Hit& h) {
        if (h.IsSkill({Z::真言术盾})) h.Release(Z::神圣新星, 0);
    };
    on[B::天赋·圣光照耀] = [](Hit& h) {
        if (h.IsSkill({Z::审判}) && h.Fires(h.v)) h.Release(Z::神圣新星, 10);
    };
    on[B::圣光的裁决] = [](Hit& h) {
        if (h.skill->SSort == SkillSort::伤害 && h.school == School::神圣 && h.Fires(h.v)) h.Release(Z::圣光之刃, 8);
    };
    on[B::暗星坠落] = [](Hit& h) {
        if (h.IsSkill({Z::心灵震爆}) && h.Fires(80)) h.Release(Z::暗影箭雨, 10);
    };
    on[B::天赋·闪电环绕] = [](Hit& h) {
        if (IsLeiDian(h) && h.Fires(h.v)) h.Release(Z::闪电之盾, 10);
    };
    on[B::天赋·气定神闲] = [](Hit& h) {
        if (h.IsSkill({Z::奥术冲击}) && h.Fires(h.v)) h.Release(Z::魔爆术, 10);
    };
    on[B::天赋·斧精通] = [](Hit& h) {
        if (h.me.wuQiType != GoodsType::斧 || !h.Chance(h.v) || !h.IsReady(1)) return;
        h.Counts();
        if (h.Release(Z::撕裂, 8)) h.Log("，因天赋·斧精通触发了撕裂");
    };
    on[B::毒性追踪·套] = [](Hit& h) {
        if (h.me.ZhiYe() != ZhiYe::猎人 || h.skill->SXianDingWuQi != GoodsType::弓) return;
        if (!h.Chance(float(2 * h.to.counters.count_zhuilie))) return;
        h.Release(Z::毒蛇钉刺, 8);
        h.Counts();
    };
    on[B::天赋·星火术] = [](Hit& h) {
        if (h.IsSkill({Z::月火术}) && h.Fires(h.v)) h.Release(Z::星火术, 8);
    };
    on[B::天赋·雷电风暴] = [](Hit& h) {
        if (IsLeiDian(h) && h.Fires(h.v)) h.Release(Z::雷电风暴, 10);
    };
    on[B::天赋·月之轨道] = [](Hit& h) {
        if (h.IsSkill({Z::月火术}) && h.Fires(h.v)) h.Release(Z::奥术流星, 10);
    };
    on[B::天赋·冰封球] = [](Hit& h) {
        if (!h.IsSkill({Z::寒冰箭}) || !h.Chance(h.v) || !h.IsReady(2)) return;
        h.Counts();
        h.Release(Z::冰封球, 10);
    };
    on[B::暗极生光] = [](Hit& h) {
        if (!h.IsSkill({Z::暗言术痛})) return;
        h.Counts();
        h.Release(Z::恢复, Round(h.v));
    };
    on[B::天赋·龙翼打击] = [](Hit& h) {
        if (h.IsSkill({Z::凶猛撕咬}) && h.Fires(h.v)) h.Release(Z::巨龙扫尾, 10);
    };
    on[B::狂热信仰] = [](Hit& h) {
        Unit* judge = h.me.fire.sides.GetReadyTeShuLeiObj(roles::kXueSeShenPan, h.me.side, 1);
        if (!judge) return;
        h.Counts();
        judge->TryDoGongJi_SKill_ForOtherByName(Z::审判, 8);
    };
    on[B::复仇圣印] = FuChouShengYin;
});

// --- Skills that are always new ---

void Follow(Hit& h, std::string_view skillName, int level) {
    if (h.ReleaseNew(skillName, level)) h.LogFired();
}

const Rules<Hit> anew(Hit::施法, [](auto& on) {
    on[B::雷电感应·套] = [](Hit& h) {
        if (!IsLeiDian(h) || !h.Fires(15)) return;
        if (h.ReleaseNew(Z::雷电风暴, 6)) h.Log(",触发了雷电感应·套");
    };
    on[B::黑铁正义] = [](Hit& h) {
        if (!h.IsSkill({Z::审判}) || !h.Fires(h.v)) return;
        h.Release(Z::制裁之锤, 0);
        h.Log("，触发了制裁之锤");
    };
    on[B::剧毒之刺] = [](Hit& h) {
        if (h.IsSkill({Z::毒蛇钉刺, Z::冷箭, Z::瞄准射击}) && h.Fires(h.v)) Follow(h, Z::剧毒箭雨, 6);
    };
    on[B::火焰连弹] = [](Hit& h) {
        if (!h.IsSkill({Z::火球术})) return;
        h.Counts();
        Follow(h, Z::火焰连弹, Round(h.v));
    };
    on[B::风暴征兆] = [](Hit& h) {
        if (h.Fires(15)) Follow(h, Z::暴风雪, Round(h.v));
    };
    on[B::雷霆之势] = [](Hit& h) {
        if (h.Fires(15)) Follow(h, Z::雷霆一击, Round(h.v));
    };
});

// --- More attacks ---

const Rules<Hit> attacks(Hit::施法, [](auto& on) {
    on[B::夹枪带棒·套] = [](Hit& h) {
        if (h.skill->SSort != SkillSort::伤害 || h.me.ZhiYe() != ZhiYe::战士 || !h.IsReady(0.5f)) return;
        h.me.DoGongJi_PuTong();
        h.Counts();
    };
    on[B::天赋·正义追击] = [](Hit& h) {
        if (!h.IsSkill({Z::审判})) return;
        h.Counts();
        if (Hit::Pursue(h.me)) h.LogFired();
    };
    on[B::天赋·剑精通] = [](Hit& h) {
        if (h.me.wuQiType != GoodsType::剑 || !h.Chance(h.v) || !h.IsReady(1)) return;
        h.Counts();
        if (Hit::Pursue(h.me)) h.Log("，因天赋·剑精通触发了追击");
    };
    on[B::死缠烂打] = [](Hit& h) {
        if (h.IsReady(0.5f)) h.me.DoGongJi_PuTong(Unit::Label::普攻, {}, true);
    };
    on[B::秀翻全场] = [](Hit& h) {
        if (h.skill->SSort != SkillSort::伤害 || h.skill->STime_shifa != 0 || !h.IsReady(1)) return;
        for (Unit* ally : h.me.fire.board.Getone_hero_prefabListByGuanXi(h.me.side))
            if (h.Chance(h.v)) ally->currCD_PuGong = 0;
    };
});

// --- Summons ---

const Rules<Hit> summons(Hit::施法, [](auto& on) {
    on[B::天赋·雷霆召唤] = [](Hit& h) {
        if (IsLeiDian(h) && h.Fires(h.v)) h.Call(roles::kFengYuanSu, 30, 3);
    };
    on[B::乌鸦之语] = [](Hit& h) {
        if (h.skill->STime_shifa > 0) h.Call(roles::kWuYa, 30, 1);
    };
    on[B::天赋·强化毒蛇钉刺] = [](Hit& h) {
        if (!h.IsSkill({Z::毒蛇钉刺}) || h.me.wuQiType != GoodsType::弓 || !h.Fires(h.v)) return;
        h.me.DoZhaoHuan(
            {.ZZhaoHuanStr = roles::kYanJingShe, .ZPinJie = h.me.GetZhaoHuanPinJie(), .ZShiChang_chixu = 20});
    };
    on[B::天赋·风暴之子] = [](Hit& h) {
        if (!h.IsSkill({Z::暴风雪})) return;
        h.Counts();
        h.Call(roles::kShuiYuanSu, Round(h.v), 2);
    };
});

}  // namespace
