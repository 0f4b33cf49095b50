// A hit has landed: marks, cooldowns, pets, casts and summons that passives set off.
#include <algorithm>

#include "battle/Roles.h"
#include "battle/Rules.h"
#include "model/GuaiWu.h"

namespace {

bool IsArrow(const Hit& h) { return h.skill && h.skill->SXianDingWuQi == GoodsType::弓; }

constexpr int kMostZhuiLie = 20, kMostChuangShang = 8;

void ZhuiLie(Hit& h) {
    ++h.to.counters.count_zhuilie;
    h.to.Changed();
}

void XueZhiKuangBao(Hit& h) {
    if (!h.skill) return;
    h.Counts();
    const bool isBleeding = std::ranges::any_of(h.to.states, [](const Ref<State>& state) {
        return state->StateType == K::生命流失 && state->school == School::物 && state->StateVal < 0;
    });
    if (!isBleeding || !h.Chance(h.v)) return;
    if (const auto own = h.me.GetSkillZhuDongByName(h.skill->SName)) own->STime_CD_curr = 0;
}

void ZhiRuKongJu(Hit& h) {
    if (!h.IsReady(1)) return;
    const float chance = h.to.GuaiWuType() == GuaiWu::首领 ? h.v / 2 : h.v;
    for (const auto& skill : h.to.Skills())
        if (h.Chance(chance) && skill->STime_CD_curr < 2 * skill->STime_CD) ++skill->STime_CD_curr;
}

const Rules<Hit> marks(Hit::命中, [](auto& on) {
    on[B::追猎] = [](Hit& h) {
        if (h.to.counters.count_zhuilie < kMostZhuiLie) ZhuiLie(h);
    };
    on[B::狩猎之箭·套] = [](Hit& h) {
        if (h.me.ZhiYe() != ZhiYe::猎人 || !IsArrow(h)) return;
        if (h.to.counters.count_zhuilie < kMostZhuiLie && h.Counts()) ZhuiLie(h);
    };
    on[B::致死创伤] = [](Hit& h) {
        int& wounds = h.to.counters.totCount_zhisichuangshang;
        if (h.Chance(h.v) && wounds < kMostChuangShang) ++wounds;
    };
    on[B::怨灵诅咒] = [](Hit& h) {
        h.Counts();
        for (const auto& state : h.to.states)
            if (state->StateName == N::腐蚀) state->StateVal *= 1 + h.v / 100;
    };
    on[B::天赋·血之狂暴] = XueZhiKuangBao;
    on[B::植入恐惧] = ZhiRuKongJu;
});

void ShaLuMingLing(Hit& h) {
    if (!h.isBaoJi || !IsArrow(h) || !h.Chance(h.v) || !h.IsReady(0.5f)) return;
    h.Counts();
    Unit* pet = h.me.TryGetChongWuObj();
    if (!pet) return;
    if (h.Release(*pet, Z::撕咬, 6)) h.Log("，因触发杀戮命令", *pet, "发动了撕咬");
}

const Rules<Hit> actions(Hit::命中, [](auto& on) {
    on[B::杀戮命令] = ShaLuMingLing;
    on[B::野性侵略] = [](Hit& h) {
        if (h.skill || !h.Fires(h.v)) return;
        if (h.Release(Z::爪击, 0)) h.Log("，因触发野性侵略而释放了爪击");
    };
    on[B::妖风肆虐] = [](Hit& h) {
        if (!h.IsSkill({Z::愤怒}) || !h.Fires(h.v)) return;
        if (h.ReleaseNew(Z::飓风, 8)) h.LogFired();
    };
    on[B::天赋·脚踢] = [](Hit& h) {
        if (!h.skill || !h.Fires(h.v)) return;
        h.to.TryDaDuanShiFa();
        h.LogFired();
    };
    on[B::暗影滋生] = [](Hit& h) {
        if (h.school == School::物 || h.IsSkill({Z::暗影箭雨})) return;
        h.Counts();
        h.me.DoAddAnYingZiSheng(h.school == School::暗 ? 2 : 1);
    };
    on[B::瘟疫之风] = [](Hit& h) {
        if (h.Chance(h.v) && h.IsReady(0.5f)) h.me.DoWenYiZhiYun();
    };
    on[B::蛛网裹体] = [](Hit& h) {
        if (h.to.GetStateCountByStateType(K::禁锢) == 0 || !h.Chance(h.v)) return;
        h.me.DoZhaoHuan(
            WithZiZhi(0.5f, {.ZZhaoHuanStr = roles::kWenYiZhiZhu, .ZShiChang_chixu = 20, .ZCount_DieJia = 3}));
    };
});

}  // namespace
