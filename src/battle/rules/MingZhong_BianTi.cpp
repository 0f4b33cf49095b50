// A hit has landed: what variants add to the skill that made it.
#include <algorithm>
#include <ranges>

#include "battle/Roles.h"
#include "battle/Rules.h"
#include "model/ZhiYe.h"

namespace {

// --- The attacker gains ---

void HuoDeFaLi(Hit& h) {
    const int gain = h.Percent(h.damage);
    if (gain < 1) return;
    h.Counts();
    const int came = h.me.AddLan(gain);
    h.Log("，因", NameOf(h.name), "获得了", came, " 点法力");
}
void HuoDeHuDun(Hit& h) {
    const int gain = h.Percent(h.damage);
    if (gain < 1) return;
    h.Counts();
    const int came = h.me.AddDun(gain);
    h.Log("，因", NameOf(h.name), "获得了", came, " 点护盾");
}

void QiDingShenXian(Hit& h) {
    if (!h.Fires(h.v)) return;
    for (const auto& skill : h.me.Skills()) {
        if (skill->SSort != SkillSort::伤害 || skill->STime_CD_curr <= 0) continue;
        ShortenCD(*skill, 1);
        h.Log("，因奥术冲击·气定神闲减少了", skill->SName, " 1秒CD");
    }
}

const Rules<Hit> gains(Hit::命中变体, [](auto& on) {
    on[B::奥术冲击·充能] = HuoDeFaLi;
    on[B::奥术冲击·法力护盾] = HuoDeHuDun;
    on[B::奥术冲击·奥术光辉] = [](Hit& h) {
        const int gain = h.me.AddShuXingValueByName(A::奥伤, Round(h.v));
        h.Log("，因奥术冲击·奥术光辉获得了", gain, " 点奥伤");
    };
    on[B::奥术冲击·气定神闲] = QiDingShenXian;
    on[B::撕咬·进食] = [](Hit& h) {
        const int heal = h.Percent(h.damage);
        if (heal < 1) return;
        h.Counts();
        const auto result = h.Heal(h.me, heal, School::无);
        h.Log("，因撕咬·进食恢复了", Blue(heal), "点生命", result.LogStr);
    };
    on[B::撕咬·进化] = [](Hit& h) {
        if (Round(h.v) < 1) return;
        h.Counts();
        const int gain = h.me.AddShuXingValueByName(A::物伤, Round(h.v));
        h.Log("，因撕咬·进化获得了", Blue(gain), "点物伤");
    };
    on[B::凶猛撕咬·吸血] = [](Hit& h) {
        h.me.AddXue(h.Percent(h.damage),
                    {.name = NameOf(h.name), .school = School::自然, .from = h.me.id, .text = "凶猛撕咬"});
    };
    on[B::顺劈斩·嗜血] = [](Hit& h) {
        const int heal = h.Percent(h.damage);
        if (heal < 11) return;
        h.Counts();
        const auto result =
            h.me.AddXue(heal, {.name = "嗜血", .school = School::物, .from = h.me.id, .isShown = false});
        h.Log("，因顺劈斩·嗜血获得了", heal, "点血量", result.LogStr);
    };
    on[B::正义追击·审判] = [](Hit& h) {
        const auto skill = h.me.GetSkillZhuDongByName(Z::审判);
        if (!skill || skill->STime_CD_curr <= 0) return;
        h.Counts();
        ShortenCD(*skill, 1);
    };
    on[B::暗影箭·灾变] = [](Hit& h) {
        if (!h.Fires(h.v)) return;
        if (h.Summon(roles::kDiYuHuo, 40, 1) > 0) h.Log("，因暗影箭·灾变召唤了地狱火");
    };
});

// --- The target loses ---

void PoHuai(Hit& h) {
    const int loss = Round(h.v);
    if (loss < 1) return;
    h.Counts();
    const std::string lost = h.to.AddXiaoHaoByAuto(-loss, {}, false, h.log != nullptr);
    h.Log("，因", NameOf(h.name), lost);
}

void XueRuo(Hit& h, int loss) {
    if (loss < 1) return;
    h.Counts();
    const int lost = -h.to.AddZiYuan(-loss);
    h.Log("，因", NameOf(h.name), "削弱了", h.to, " ", Blue(lost), "点", zhiye::ZiYuanOf(h.to.ZhiYe()));
}

// What is still to come of its wounds comes at once, by half.
void QingSuan(Hit& h) {
    int sum = 0;
    const auto states = h.to.states;
    for (const auto& state : states | std::views::reverse) {
        if (state->StateType != K::生命流失 || state->StateVal >= 0) continue;
        sum += Round(state->StateVal * state->StateSeconds_curr * 0.5f);
        h.to.DelState(state, true);
    }
    if (sum >= 0) return;
    h.Counts();
    const auto result = h.Deal(h.to, -sum, School::暗);
    h.Log("，因暗影箭·清算对", h.to, "造成了", -sum, " 点伤害", result.LogStr);
}

void JingHua(Hit& h) {
    h.Counts();
    const auto found = std::ranges::find_if(h.to.states, IsZengYi);
    if (found == h.to.states.end()) return;
    const Ref<State> state = *found;
    if (h.to.DelState(state, false)) h.Log("，因正义追击·净化清除了", h.to, "的", state->StateName, "状态");
}

void DingZui(Hit& h) {
    const int share = h.Percent(h.to[A::血量]);
    if (share < 10) return;
    h.Counts();
    const int damage = std::min(share, 2000);
    const auto result =
        h.to.AddXue(-damage, {.name = "定罪", .school = School::神圣, .from = h.me.id, .isShown = false});
    h.Log("，因审判·定罪扣除了", h.to, " ", damage, "点血量", result.LogStr);
}

void MingHun(Hit& h) {
    const int damage = h.Percent(h.me[A::血量]);
    if (damage < 11) return;
    h.Counts();
    h.Deal(h.me, damage, School::物);
    const auto result = h.Deal(h.to, damage, School::物);
    h.Log("，因投掷·命魂对", h.to, "造成了", Blue(damage), "点物伤", result.LogStr);
}

const Rules<Hit> losses(Hit::命中变体, [](auto& on) {
    for (const BeiDong name : {B::暗影箭·破坏, B::毁伤·恶性毒药}) on[name] = PoHuai;
    on[B::毒针·截脉] = [](Hit& h) { XueRuo(h, Round(h.v)); };
    on[B::逆袭·瓦解] = [](Hit& h) {
        XueRuo(h, zhiye::PaysWithMana(h.to.ZhiYe()) ? h.Percent(h.me[A::最大蓝量]) : Round(h.v));
    };
    on[B::暗影箭·清算] = QingSuan;
    on[B::正义追击·净化] = JingHua;
    on[B::审判·定罪] = DingZui;
    on[B::投掷·命魂] = MingHun;
    on[B::喷吐毒液·蚀甲] = [](Hit& h) {
        if (Round(h.v) < 1) return;
        h.Counts();
        const int loss = -h.to.AddShuXingValueByName(A::护甲, -Round(h.v));
        h.Log("，因喷吐毒液·蚀甲削弱了", h.to, " ", Blue(loss), "点护甲");
    };
    on[B::冲撞·击溃] = [](Hit& h) {
        h.Counts();
        h.to.AddDun(-h.to.dun, NameOf(h.name));
        h.Log("，因冲撞·击溃清空了", h.to, "的盾量");
    };
    on[B::腐蚀之爪·暗语] = [](Hit& h) {
        for (const auto& state : h.to.states)
            if (!IsZengYi(state)) state->StateSeconds_curr += float(Round(h.v));
    };
    on[B::勾取·集火] = [](Hit& h) {
        h.Counts();
        h.Put(K::嘲讽, N::嘲讽, 10, School::物);
    };
    on[B::凶猛撕咬·休克] = [](Hit& h) {
        h.Counts();
        h.to.currCD_PuGong += h.v;
    };
    on[B::飞扑·击倒] = [](Hit& h) {
        h.Counts();
        h.to.currCD_Skill = float(Round(h.v));
    };
    on[B::飞扑·瘫痪] = [](Hit& h) {
        h.Counts();
        h.to.currCD_PuGong = float(Round(h.v));
    };
    on[B::致死打击·夺魂] = [](Hit& h) {
        if (!h.IsSkill({Z::致死打击}) || float(Roll()) >= h.v) return;
        h.Counts();
        h.to.currCD_GongGong += 2;
    };
});

// --- Those around the target ---

void ZhenDang(Hit& h) {
    if (!h.Fires(30)) return;
    for (Unit* unit : h.ZhouWei()) {
        const int damage = h.Wu(*unit, Round(h.v));
        if (damage < 1) continue;
        const auto result = h.Deal(*unit, damage, School::物);
        h.Log("，因锤击·震荡对", *unit, "造成了", Blue(damage), "点物伤", result.LogStr);
    }
}

void YuBo(Hit& h) {
    h.Counts();
    const int attack = h.Percent(h.damage);
    for (Unit* unit : h.ZhouWei()) {
        const int damage = h.Fa(*unit, School::奥, attack);
        if (damage < 1) continue;
        const auto result =
            unit->AddXue(-damage, {.name = NameOf(h.name), .school = School::奥, .from = h.me.id, .text = "余波"});
        h.Log("，因星火术·余波对", *unit, "造成了", Blue(damage), "点奥术伤害", result.LogStr);
    }
}

void BengSui(Hit& h) {
    const int attack = h.Percent(h.damage);
    if (attack < 6) return;
    h.Counts();
    for (Unit* unit : h.ZhouWei()) {
        const int damage = h.Wu(*unit, attack);
        if (damage < 1) continue;
        const auto result = h.Deal(*unit, damage, School::物);
        h.Log("，因投石·崩碎对", *unit, "造成了", Blue(damage), "点物伤", result.LogStr);
    }
}

std::string_view Stun(const Hit& h, Unit& unit, School school) {
    return unit.AddState({.type = K::昏迷, .name = N::昏迷, .seconds = 3, .school = school, .from = h.me.id});
}

const Rules<Hit> around(Hit::命中变体, [](auto& on) {
    on[B::锤击·震荡] = ZhenDang;
    on[B::星火术·余波] = YuBo;
    on[B::投石·崩碎] = BengSui;
    on[B::锤击·撼地] = [](Hit& h) {
        if (!h.Fires(30)) return;
        for (Unit* unit : h.ZhouWei()) h.LogFired(Stun(h, *unit, School::物));
    };
    on[B::星火术·震荡] = [](Hit& h) {
        h.Counts();
        for (Unit* unit : h.ZhouWei()) {
            if (!h.me.GetPanDingResult(K::昏迷, h.v, *unit)) continue;
            const std::string_view refused = Stun(h, *unit, School::奥);
            h.Log("，因星火术·震荡对", *unit, "的附加了昏迷状态", refused);
        }
    };
    // Of the fire that the hit's end brings
    on[B::火刃·灼热] = [](Hit& h) { h.zhuoRe = h.v; };
    on[B::火刃·热浪] = [](Hit& h) {
        h.Counts();
        h.isReLang = true;
    };
});

}  // namespace
