// A skill has been cast: what the caster's passives change by it. Skills, attributes, pools, states, and direct damage.
#include <algorithm>
#include <ranges>

#include "battle/Blows.h"
#include "battle/Roles.h"
#include "battle/Rules.h"
#include "catalogues/Skill_BaseManager.h"
#include "model/ZhiYe.h"

namespace {

using ZhuDong = Skill_ZhuDong;

constexpr float kMostScaling = 3;

bool IsShangHai(const Hit& h) { return h.skill->SSort == SkillSort::伤害; }

// --- The caster's skills ---

void MoLiNingJu(Hit& h) {
    int& stacks = h.me.counters.currCount_moliningju;
    const auto own = h.me.GetSkillZhuDongByName(h.skill->SName);
    const bool isOne = h.school == School::冰 || h.school == School::火 || h.school == School::奥;
    if (stacks > 9 || !isOne || !own) return;
    h.Counts();
    if (own->SJiaCheng_ShuXing < kMostScaling) own->SJiaCheng_ShuXing += 0.15f;
    ++stacks;
}

void HuoYanQinHe(Hit& h) {
    int& stacks = h.me.counters.currCount_huoyanqinhe;
    if (h.school != School::火 || stacks > 9) return;
    h.Counts();
    ++stacks;
    for (const auto& skill : h.me.Skills())
        if (skill->SType_shanghai == ShangHaiType::火) skill->SJiaCheng_ShuXing += h.v / 100;
}

const Rules<Hit> skills(Hit::施法, [](auto& on) {
    on[B::天赋·冷血] = [](Hit& h) {
        const auto own = h.me.GetSkillZhuDongByName(Z::背刺);
        if (!h.IsSkill({Z::背刺}) || !own) return;
        h.Counts();
        own->SJiaCheng_ShuXing += 0.1f;
    };
    on[B::净化灵魂] = [](Hit& h) {
        if (!h.IsSkill({Z::治疗波}) && h.Fires(h.v)) h.ShortenCD(Z::治疗波, 2);
    };
    on[B::天赋·烈焰火球] = [](Hit& h) {
        if (h.IsSkill({Z::烈焰风暴}) && h.Counts()) h.Improve(Z::火球术);
    };
    on[B::天赋·月之狂怒] = [](Hit& h) {
        if (h.IsSkill({Z::愤怒}) && h.Counts()) h.Improve(Z::愤怒);
    };
    on[B::恐怖箭雨] = [](Hit& h) {
        if (h.IsSkill({Z::暗影箭雨}) && h.Counts()) h.Improve(Z::暗影箭雨);
    };
    on[B::渡劫] = [](Hit& h) {
        if (h.IsSkill({Z::九天雷狱})) h.Improve(Z::九天雷狱);
    };
    on[B::自然生长Ⅱ] = [](Hit& h) {
        if (h.school == School::自然) h.Improve(h.skill->SName);
    };
    on[B::罪恶之躯] = [](Hit& h) {
        if (h.school != School::暗 || !h.Improve(h.skill->SName)) return;
        float& scaling = h.me.GetSkillZhuDongByName(h.skill->SName)->SJiaCheng_ShuXing;
        scaling = std::min(scaling, kMostScaling);
    };
    on[B::魔力凝聚·套] = MoLiNingJu;
    on[B::天赋·火焰亲和] = HuoYanQinHe;
    on[B::月井之光] = [](Hit& h) {
        if (h.skill->SSort != SkillSort::治疗 || !h.Improve(Z::真言术盾)) return;
        h.Counts();
        h.ResetCD(Z::真言术盾);
    };
    on[B::节奏大师] = [](Hit& h) {
        if (h.school == School::奥) h.me.currCD_PuGong = std::max(h.me.currCD_PuGong - 0.5f, 0.f);
    };
    on[B::圣光回响·套] = [](Hit& h) {
        const bool isHoly = IsShangHai(h) && h.school == School::神圣 && h.me.ZhiYe() == ZhiYe::圣骑士;
        if (!isHoly || !h.me.GetSkillZhuDongByName(Z::圣光术)) return;
        h.Counts();
        h.ShortenCD(Z::圣光术, 1);
    };
    on[B::冰火共鸣] = [](Hit& h) {
        if (!h.IsSkill({Z::寒冰箭, Z::火球术})) return;
        h.Counts();
        h.ResetCD(h.IsSkill({Z::寒冰箭}) ? Z::火球术 : Z::寒冰箭);
    };
    on[B::黑潮涌动] = [](Hit& h) {
        if (h.IsSkill({Z::暗灭, Z::心灵震爆}) && h.Counts()) h.ResetCD(Z::暗影箭雨);
    };
});

// --- Attributes ---

void AoShuHuiXiang(Hit& h) {
    if (!IsShangHai(h) || h.school != School::奥) return;
    h.me.AddShuXingValueByName(A::最大蓝量, 30);
    const int most = h.me[A::最大蓝量];
    const bool isInspired = h.me[B::奥术灵感] > 0 && h.Chance(30);
    h.me.AddLan(isInspired ? most : h.Percent(most));
}

void ShiKongYanHua(Hit& h) {
    const int power = h.me[A::奥伤];
    h.me.fire.sides.AddTempData(h.me.side, "时光之力", int(h.v * float(power) / 100));
    h.me.AddLan(int(float(h.me[A::最大蓝量]) * 0.03f));
    h.me.AddShuXingValueByName(A::奥伤, 20);
}

void ZiRanQinHe(Hit& h) {
    h.Counts();
    const int gain = h.me.AddShuXingValueByName(A::自然伤, Round(h.v));
    const bool isMoon = h.me[B::天赋·月之轨道] > 0 && h.me.AddShuXingValueByName(A::奥伤, Round(h.v)) == gain;
    h.Log("，因自然亲和获得了", Blue(gain), isMoon ? "点自然伤和奥伤" : "点自然伤");
}

const Rules<Hit> attributes(Hit::施法, [](auto& on) {
    on[B::兄弟情谊] = [](Hit& h) {
        if (!h.Fires(30)) return;
        for (Unit* ally : h.me.GetHeroList_ShenHou()) ally->AddGong(ally->GetMaxGong(), Round(h.v));
    };
    on[B::奥术回响] = AoShuHuiXiang;
    on[B::时空演化] = ShiKongYanHua;
    on[B::自然亲和] = ZiRanQinHe;
    on[B::飞升] = [](Hit& h) {
        if (!h.IsSkill({Z::九天雷狱})) return;
        const int power = h.me[A::自然伤];
        h.me.AddShuXingValueByName(A::自然伤, h.Percent(power));
        h.me.AddDun(power, "飞升", true);
    };
    on[B::月色沉淀·套] = [](Hit& h) {
        if (!h.IsSkill({Z::月火术, Z::星火术}) || h.me.ZhiYe() != ZhiYe::德鲁伊) return;
        h.Counts();
        h.me.AddShuXingValueByName(A::奥伤, 20);
    };
    on[B::古神赐福] = [](Hit& h) {
        if (h.me.Name() != roles::kHuoWang || !IsShangHai(h) || h.school != School::火) return;
        h.Counts();
        h.me.AddShuXingValueByName(A::火伤, Round(h.v));
    };
    on[B::天赋·愤怒掌握] = [](Hit& h) {
        if (h.skill->SXianDingZhiYe != ZhiYe::战士) return;
        h.Counts();
        const int gain = h.me.AddShuXingValueByName(A::物伤, Round(0.03f * float(h.me[A::物伤])));
        h.Log("，因天赋·愤怒掌握获得了", Blue(gain), "点物伤");
    };
});

// --- Mana, rage, shields and stacks ---

void YuanShiKuangNu(Hit& h) {
    const int gain = h.me.AddZiYuan(Round(h.v), NameOf(h.name));
    h.Counts();
    const std::string_view ziYuan = zhiye::ZiYuanOf(h.me.ZhiYe());
    h.Log("，因天赋·原始狂怒获得了", Blue(gain), "点", ziYuan == "蓝量" ? "法力" : ziYuan);
}

// A skill that stuns leaves a breath of the wild, and pain with it for who has been through much.
void ManHuangZhiQi(Hit& h) {
    const auto& states = h.skill->SState_list;
    const bool stuns = states.Contains(&Skill_Stat::StateName, N::昏迷);
    int& stacks = h.me.counters.totCount_manhuangzhiqi;
    if (!stuns || stacks > 2 || !h.IsReady(1)) return;
    ++stacks;
    const float pain = h.me.model[B::历尽劫难];
    if (pain <= 0) return;
    h.me.AddXue(-(h.me[A::最大血量] / 10),
                {.name = "历尽劫难", .school = School::物, .from = h.me.id, .isShown = false});
    h.me.AddShuXingValueByName(A::物伤, int(pain * float(h.me[A::物伤]) / 100));
}

void BaoNueShiFang(Hit& h) {
    int& stacks = h.me.counters.totCount_manhuangzhiqi;
    if (!h.IsSkill({Z::重击}) || stacks < 1) return;
    --stacks;
    for (const auto& skill : h.me.Skills())
        if (skill->SSort == SkillSort::伤害)
            skill->SJiaCheng_ShuXing = std::min(skill->SJiaCheng_ShuXing + h.v / 100, kMostScaling);
    const float body = h.me.model[B::蛮荒体质];
    if (body <= 0) return;
    h.me.AddXue(Round(body), {.name = "蛮荒体质", .school = School::自然, .from = h.me.id});
    if (const auto last = h.me.FindLastJianYi()) h.me.DelState(last, false);
}

const Rules<Hit> pools(Hit::施法, [](auto& on) {
    on[B::纯洁圣印] = [](Hit& h) {
        if (h.IsSkill({Z::审判}) && h.Counts()) h.me.counters.isChunJieShengYin = true;
    };
    on[B::祈福] = [](Hit& h) {
        h.Counts();
        const int gain = h.me.AddLan(Round(h.v), "祈福");
        h.Log("，因祈福获得了", Blue(gain), "点法力");
    };
    on[B::愤怒掌握] = [](Hit& h) {
        if (h.me.ZhiYe() == ZhiYe::战士) h.me.AddNuQi(Round(h.v), "愤怒掌握");
    };
    on[B::能量回馈] = [](Hit& h) {
        h.Counts();
        const int gain = h.me.AddDun(Round(h.v), "能量回馈", true);
        h.Log("，因能量回馈获得了", Blue(gain), "点护盾");
    };
    on[B::天赋·原始狂怒] = YuanShiKuangNu;
    on[B::光铸护盾·套] = [](Hit& h) {
        if (!h.IsSkill({Z::神圣之盾})) return;
        h.Counts();
        h.me.AddDun(Round(1.5f * float(h.me[A::神圣伤])), "光铸护盾");
    };
    on[B::夺命飞针·套] = [](Hit& h) {
        int& stacks = h.me.counters.totCount_duomingfeizhen;
        if (h.me.ZhiYe() == ZhiYe::盗贼 && h.IsSkill({Z::毒针}) && stacks <= 9) ++stacks;
    };
    on[B::天赋·法力燃烧] = [](Hit& h) {
        if (!h.IsSkill({Z::真言术盾})) return;
        h.Counts();
        const auto drain = Skill_BaseManager::CreateSkill_BeiDongByName("法力抽取", Round(h.v));
        if (drain) h.me.DoFaLiChouQuByValue(Round(drain->SValue));
    };
    on[B::蛮荒之气] = ManHuangZhiQi;
    on[B::暴虐释放] = BaoNueShiFang;
});

// --- States ---

void Hide(Hit& h) { h.me.PutOnSelf(K::隐身, N::隐身, 5, School::自然); }

void CuoZhiNuHou(Hit& h) {
    if (!h.IsSkill({Z::战吼})) return;
    h.Counts();
    for (Unit* enemy : h.me.GetKeGongJiHeroClassList(Way::随机, 5)) {
        const auto weaken = [&](K type, std::string_view name, float value) {
            enemy->AddState(
                {.type = type, .name = name, .seconds = 8, .value = value, .school = School::物, .from = h.me.id});
        };
        weaken(K::伤害, "伤害削弱", -100);
        weaken(K::命中, "命中削弱", -h.v);
    }
}

const Rules<Hit> states(Hit::施法, [](auto& on) {
    on[B::力量强化] = [](Hit& h) {
        if (IsShangHai(h) && h.Counts()) h.me.PutOnSelf(K::伤害, "力量强化", 8, School::物, h.v);
    };
    on[B::冰冷气流] = [](Hit& h) {
        if (!h.Fires(h.v)) return;
        for (Unit* enemy : h.me.GetKeGongJiHeroClassList(Way::顺位, 9))
            enemy->AddState({.type = K::寒冷, .name = N::寒冷, .seconds = 10, .school = School::冰, .from = h.me.id});
    };
    on[B::天赋·毒液飞溅] = [](Hit& h) {
        if (!h.IsSkill({Z::涂毒})) return;
        h.Counts();
        h.me.AddSkillSateForPuGong(TuDu());
    };
    on[B::天赋·挫志怒吼] = CuoZhiNuHou;
    on[B::地穴刺客] = [](Hit& h) {
        if (h.skill->SMuBiaoCount_max == 1 && h.Counts()) Hide(h);
    };
    on[B::拟态花妖] = [](Hit& h) {
        if (h.IsSkill({Z::鞭笞}) && h.Chance(30) && h.IsReady(30)) Hide(h);
    };
    on[B::刺客准则2·套] = [](Hit& h) {
        if (h.skill->SWay == "逆位" && h.me.ZhiYe() == ZhiYe::盗贼 && h.Counts()) Hide(h);
    };
});

// --- Damage ---

void DiYuLieYan(Hit& h) {
    if (!h.IsSkill({Z::献祭, Z::暗影箭})) return;
    h.Counts();
    const int attack = h.Percent(h.me[A::火伤]);
    Units burnt = h.ZhouWei();
    burnt.push_back(&h.to);
    burnt.push_back(&h.me);
    for (Unit* unit : burnt | std::views::reverse)
        unit->AddXue(-h.Fa(*unit, School::火, attack),
                     {.name = NameOf(h.name), .school = School::火, .from = h.me.id, .text = "地狱烈焰"});
}

void PoHuaiFengBao(Hit& h) {
    if (!IsShangHai(h)) return;
    h.Counts();
    Units struck = h.ZhouWei();
    struck.push_back(&h.to);
    for (Unit* unit : struck) {
        const int damage = h.Wu(*unit, Round(h.v));
        const auto result = h.Deal(*unit, damage, School::物, Hit::kShown);
        h.Log("，因破坏风暴对", *unit, "造成", Red(damage), "点伤害", result.LogStr);
    }
}

// A demon of the caster's burns, and half of its life with it.
void ZhuoReXianJi(Hit& h) {
    if (!h.IsSkill({Z::献祭}) || h.me.ZhiYe() != ZhiYe::术士) return;
    const Units summons = h.me.GetZhaoHuanWuList();
    const auto demon = std::ranges::find_if(summons, [](const Unit* unit) { return unit->Is(ZhongZu::恶魔); });
    if (demon == summons.end()) return;
    h.Counts();
    const int damage = Round(0.5f * float((**demon)[A::最大血量]));
    (*demon)->DoXiaoWang(&h.me, "灼热献祭");
    const auto result =
        h.to.AddXue(-damage, {.name = NameOf(h.name), .school = School::火, .from = h.me.id, .text = "灼热献祭"});
    h.Log("，因灼热献祭·套对", h.to, "造成", Red(damage), "点火焰伤害", result.LogStr);
}

// Shadow flames strike the front line.
void DoAnYingLieYan_ChuFa(Hit& h) {
    if (h.school != School::暗 || !h.Chance(h.v) || !h.IsReady(0.5f)) return;
    const auto flames = Skill_BaseManager::CreateSkill_BeiDongByName("暗影烈焰", 8);
    const Units front = h.me.fire.board.GetClassListByWeiZheDang(Other(h.me.side));
    if (!flames || front.empty()) return;
    h.me.fire.view.Flashes(h.me, "Img_Skill/暗影烈焰");
    const int attack = Percent(flames->SValue, h.me[A::暗伤]);
    if (attack < 1) return;
    for (Unit* enemy : front | std::views::reverse)
        if (const int damage = h.Fa(*enemy, School::暗, attack); damage > 0)
            enemy->AddXue(-damage, {.name = "暗影烈焰", .school = School::暗, .from = h.me.id});
}

const Rules<Hit> damage(Hit::施法, [](auto& on) {
    on[B::天赋·地狱烈焰] = DiYuLieYan;
    on[B::破坏风暴] = PoHuaiFengBao;
    on[B::灼热献祭·套] = ZhuoReXianJi;
    on[B::催生烈焰] = DoAnYingLieYan_ChuFa;
    on[B::女妖之箭] = [](Hit& h) {
        if (h.skill->SXianDingWuQi != GoodsType::弓) return;
        h.Counts();
        h.me.Later(0.3f, [&me = h.me] { Talents::Do(me, 5, B::暗影匕首); });
    };
});

}  // namespace
