// An attack or a damaging skill is over, whether it hit or not: what it sets off.
#include <algorithm>
#include <ranges>

#include "battle/Blows.h"
#include "battle/Rules.h"
#include "catalogues/Skill_BaseManager.h"
#include "game/skills/SkillStrings.h"

namespace {

// --- Skills that follow ---

constexpr Key kShanDianLian = "触发闪电链";  // those that release a chain of lightning share it

void DoDianNengChaoZai(Unit& me) {
    if (me[B::电能超载·套] <= 0 || me.ZhiYe() != ZhiYe::萨满) return;
    me.TryDoGongJi_SKill_ForOtherByName(Z::风暴打击, 8);
    for (const auto& skill : me.Skills())
        if (skill->SSort == SkillSort::伤害 && skill->SType_shanghai == ShangHaiType::自然 &&
            skill->SJiaCheng_ShuXing < 3)
            skill->SJiaCheng_ShuXing += 0.1f;
}

void AnCangShaJi(Hit& h) {
    if (!h.isPuGong || h.me.ZhiYe() != ZhiYe::盗贼 || !h.Fires(40)) return;
    auto needle = h.me.GetSkillZhuDongByName(Z::毒针);
    needle = needle ? SkillManager::CloneSkill_SkillZhuDong(*needle) : NewChuFaSkill(h.me, Z::毒针, 8);
    needle->SJiaCheng_ShuXing += 0.2f * float(h.me.counters.totCount_duomingfeizhen);
    h.me.DoGongJi_SKill_ForOther(needle);
}

const Rules<Hit> skills(Hit::攻击, [](auto& on) {
    on[B::天赋·风暴打击] = [](Hit& h) {
        if (h.isPuGong && h.Fires(h.v)) h.Release(Z::雷电风暴, 10);
    };
    on[B::冰凌飞溅] = [](Hit& h) {
        if (h.Fires(h.v)) h.Release(Z::寒冰箭, 8);
    };
    on[B::冰雪之体] = [](Hit& h) {
        if (h.Fires(h.v)) h.Release(Z::冰封球, 10);
    };
    on[B::冰冷之息] = [](Hit& h) {
        if (h.Chance(h.v) && h.IsReady(1) && h.Counts()) h.Release(Z::冰霜吐息, 10);
    };
    on[B::冰雪乱舞·套] = [](Hit& h) {
        if (h.Fires(40)) h.Release(Z::暴风雪, 8);
    };
    on[B::影杀] = [](Hit& h) {
        const auto stealth = h.me.TryGetStateObjByName(N::隐身);
        if (!h.isPuGong || !stealth || !h.Fires(40)) return;
        h.Release(Z::旋风之击, 8);
        h.me.DelState(stealth, false);
    };
    on[B::组合·雷切] = [](Hit& h) {
        if (!h.isPuGong || h.me.CheckNeiZhiCD(kShanDianLian) || !h.Fires(h.v)) return;
        h.me.SetNeiZhiCD(kShanDianLian, 0.5f);
        if (h.ReleaseNew(Z::闪电链, 10)) h.Log(",触发了组合·雷切");
    };
    on[B::旋涡武器] = [](Hit& h) {
        if (!h.isPuGong || h.me.CheckNeiZhiCD(kShanDianLian) || !h.Fires(h.v)) return;
        h.me.SetNeiZhiCD(kShanDianLian, 0.5f);
        if (h.Release(Z::闪电链, 6)) h.Log(",因旋涡武器释放了闪电链");
    };
    on[B::暗藏杀机·套] = AnCangShaJi;
    on[B::绿龙之息·套] = [](Hit& h) {
        if (!h.isPuGong && h.Fires(30)) h.ReleaseNew(Z::酸性吐息, 4);
    };
    on[B::闪电加身·套] = [](Hit& h) {
        if (h.me.ZhiYe() != ZhiYe::萨满 || h.me.CheckNeiZhiCD(h.name) || !h.Fires(25)) return;
        h.me.SetNeiZhiCD(h.name, 0.5f);
        DoDianNengChaoZai(h.me);
    };
    on[B::攻击释放·释放技] = [](Hit& h) {
        if (!h.Fires(5)) return;
        if (h.ReleaseNew(h.fuJia, Round(h.v))) h.Log(",触发了释放技", h.fuJia);
    };
});

// --- Who comes ---

const Rules<Hit> summons(Hit::攻击, [](auto& on) {
    on[B::引蛇出洞] = [](Hit& h) {
        if (!h.isPuGong && h.Fires(h.v)) h.Summon("毒蛇_毒蛇_100", 30, 1);
    };
    on[B::雏龙助战] = [](Hit& h) {
        if (h.isPuGong && h.Fires(h.v)) h.Summon("雏龙_雏龙_100", 20, 0);
    };
    on[B::讲台之魂] = [](Hit& h) {
        if (h.Fires(h.v)) h.Summon("讲台之魂_讲台之魂_100", 30, 1);
    };
    on[B::残影] = [](Hit& h) {
        if (!h.Fires(h.v)) return;
        h.me.DoFenShen(1, 15);
        h.Log(",触发了残影");
    };
});

// --- More damage ---

void RongYanPenJian(Hit& h) {
    if (!h.Fires(h.v)) return;
    const Units targets = h.me.GetKeGongJiHeroClassList(Way::随机, 3);
    for (Unit* unit : targets | std::views::reverse) {
        const int damage = h.Fa(*unit, School::火, 500);
        const auto result = h.Deal(*unit, damage, School::火);
        h.Log("，因熔岩喷溅对", *unit, "造成了", damage, "点火属性伤害", result.LogStr);
    }
}

void ZhengYiZhiHuo(Hit& h) {
    Units targets = h.me.fire.board.Getone_hero_prefabListByGuanXi(Other(h.me.side));
    std::erase_if(targets, [](const Unit* unit) { return unit->CheckIsZhaoHuanWu(); });
    for (Unit* unit : Draw(targets, 1)) {
        h.Deal(*unit, h.Fa(*unit, School::火, h.me[A::火伤]), School::火, Hit::kShown);
        if (h.me[B::划名印记] > 0)
            unit->AddState({.type = K::封印, .name = N::封印, .seconds = 10, .school = School::火, .from = h.me.id});
    }
}

void LiChangGongMing(Hit& h) {
    if (!h.Fires(h.v)) return;
    static const int kAttack = Round(Skill_BaseManager::CreateSkill_BeiDongByName("灰尘力场", 6)->SValue);
    for (Unit* target : h.me.GetKeGongJiHeroClassList(Way::随机, 4)) {
        const int damage = h.me.GetJiSuanResult_fa(*target, School::自然, kAttack);
        h.me.fire.Fly(h.me, *target, School::自然, [damage, from = h.me.id](Unit* to) {
            if (to) to->AddXue(-damage, {.name = "灰尘力场", .school = School::自然, .from = from});
        });
    }
}

const Rules<Hit> damage(Hit::攻击, [](auto& on) {
    // The target's own strength; if it has none, the attacker's
    on[B::神之陨落] = [](Hit& h) {
        if (!h.Chance(20) || !h.IsReady(1)) return;
        h.Deal(h.to, h.me.GetJiSuanResult_wu(h.to, true, h.Percent(h.to[A::物伤])), School::物);
    };
    on[B::雷霆之怒] = [](Hit& h) {
        if (!h.Fires(40)) return;
        const int damage = h.Fa(h.to, School::自然, Round(h.v));
        const auto result = h.Deal(h.to, damage, School::自然);
        h.Log("，因雷霆之怒对", h.to, "造成了", damage, "点自然伤害", result.LogStr);
    };
    on[B::熔岩喷溅] = RongYanPenJian;
    on[B::正义之火] = ZhengYiZhiHuo;
    on[B::力场共鸣] = LiChangGongMing;
});

// --- Cooldowns ---

void LianHuanZhiJi(Hit& h) {
    if (!h.Fires(h.v)) return;
    if (h.me.currCD_PuGong > 0.5f) {
        h.me.currCD_PuGong -= 0.5f;
        return;
    }
    const auto& skills = h.me.Skills();
    const auto found = std::ranges::find_if(skills, [](const auto& skill) { return skill->STime_CD_curr > 0.5f; });
    if (found == skills.end()) return;
    (*found)->STime_CD_curr -= 0.5f;
    h.Log(",因连环之击使", (*found)->SName, "的CD减少了", Blue("0.5"), "秒");
}

void PeiHeZuoZhan(Hit& h) {
    const Unit* pet = h.me.TryGetChongWuObj();
    if (!h.isPuGong || !pet) return;
    h.Counts();
    for (const auto& skill : pet->Skills()) ShortenCD(*skill, 1);
}

void QunLangZhanShu(Hit& h) {
    if (!h.Fires(h.v)) return;
    for (const Unit* unit : h.me.GetZhaoHuanWuList())
        if (const auto bite = unit->GetSkillZhuDongByName(Z::撕咬); bite && unit->Model() == "狼")
            bite->STime_CD_curr = 0;
    h.Log(",触发了群狼战术");
}

const Rules<Hit> cooldowns(Hit::攻击, [](auto& on) {
    on[B::特色·疾风骤雨] = [](Hit& h) {
        if (!h.isPuGong && h.Chance(h.v)) h.me.currCD_PuGong = 0;
    };
    on[B::连环之击] = LianHuanZhiJi;
    on[B::特色·姿态掌握] = [](Hit& h) {
        const float rage = h.me[B::天赋·狂化] > 0 ? 0.5f * float(h.me[A::怒气]) : 0;
        if (h.isPuGong && h.me[B::狂暴姿态] > 0 && h.Chance(3 * (h.v + rage))) ResetFirstInCD(h.me, 8);
    };
    on[B::天赋·狂野之弦] = [](Hit& h) {
        if (h.isPuGong && h.me.wuQiType == GoodsType::弓 && h.Counts()) ResetFirstInCD(h.me, 6);
    };
    on[B::打磨战技] = [](Hit& h) {
        h.me.counters.val_pugong_beilvjiacheng += h.v;
        ResetFirstInCD(h.me);
    };
    on[B::天赋·配合作战] = PeiHeZuoZhan;
    on[B::群狼战术] = QunLangZhanShu;
    on[B::冰冷之爪Ⅱ] = [](Hit& h) {
        if (h.isPuGong) h.me.counters.bol_binglengzhizhua = true;
    };
});

// --- What the attacker gains, and the rest ---

void HengChongZhiZhuang(Hit& h) {
    if (!h.Fires(h.v)) return;
    for (Unit* unit : h.ZhouWei()) {
        if (!h.me.GetPanDingResult(K::昏迷, 100, *unit)) continue;
        const std::string_view refused =
            unit->AddState({.type = K::昏迷, .name = N::昏迷, .seconds = 3, .school = School::物, .from = h.me.id});
        h.Log(",因横冲直撞为", *unit, "施加了昏迷状态", refused);
    }
}

const Rules<Hit> gains(Hit::攻击, [](auto& on) {
    on[B::越战越勇] = [](Hit& h) {
        h.Counts();
        const int gain = h.me.AddGong(h.school, 4);
        h.Log(",因越战越勇获得了", Blue(gain), "点", NameOf(h.school), "伤");
    };
    on[B::隐秘出击] = [](Hit& h) {
        if (h.Fires(h.v)) h.me.PutOnSelf(K::隐身, N::隐身, 5, School::自然);
    };
    on[B::远古祝福] = [](Hit& h) {
        if (!h.Fires(10)) return;
        h.me.PutOnSelf(K::伤害, "远古祝福", 6, School::自然, float(Round(h.v)), "远古祝福");
        h.LogFired();
    };
    on[B::横冲直撞] = HengChongZhiZhuang;
    on[B::电力转换] = [](Hit& h) {
        if (h.me[B::蓄电池] <= 0) return;
        h.Counts();
        const float share = (h.me[B::蓄电池] + h.me[B::快速充电]) * h.v / 100;
        h.me.counters.currVal_xudianchi += Percent(share, h.damage);
    };
    on[B::攻击指引] = [](Hit& h) {
        if (!h.isPuGong || !h.Fires(h.v)) return;
        for (Unit* unit : h.me.GetZhaoHuanWuList()) unit->AddXiaoHaoByAuto(5, "攻击指引");
        h.Log(",触发了攻击指引");
    };
    on[B::正义追击] = [](Hit& h) {
        if ((h.me.counters.currCount_pugong + h.me.counters.currCount_skill) % 5 != 0) return;
        h.Counts();
        if (Hit::Pursue(h.me)) h.Log(",触发了正义追击");
    };
    on[B::剑道] = [](Hit& h) {
        float& sum = h.me.counters.val_jiandaoleiji;
        if (h.isPuGong) sum = std::min(sum + h.v + (h.me[B::剑意] > 0 ? 10.f : 0.f), 10000.f);
    };
});

}  // namespace

std::string Unit::ChuLiGongJiFuJiaXiaoGuo(Unit& target, int damage, School school, bool isPuGong, bool mayTrigger) {
    std::string log;
    Hit hit{.me = *this,
            .to = target,
            .damage = damage,
            .school = school,
            .isPuGong = isPuGong,
            .mayTrigger = mayTrigger,
            .log = bol_canHasLog ? &log : nullptr};
    if (mayTrigger) hit.RunBeiDong(Hit::攻击);
    Unit* summoner = GetFrom();
    if (Is(ZhongZu::恶魔) && summoner && Passes((*summoner)[B::恶魔供奉])) summoner->AddLan(10, "恶魔供奉");
    GainNuQi(*this, 15);
    return log;
}
