// Talents that act once, soon after a unit has come to the board.
#include <algorithm>
#include <ranges>

#include "battle/TianFu.h"
#include "model/Goods.h"
#include "model/Hero.h"

using namespace tianfu;

namespace {

void GrowAll(Unit& me, std::initializer_list<A> names, int amount) {
    for (Unit* ally : Allies(me)) Grow(*ally, names, amount);
}
constexpr std::initializer_list<A> kKangXing = {A::冰抗, A::火抗, A::奥抗, A::暗抗, A::自然抗};

void Hide(Unit& me, float v) { me.PutOnSelf(K::隐身, "隐身", Round(v), School::自然); }

void WangZheZhuFu(Unit& me, float v) {
    for (Unit* ally : Allies(me)) {
        HShuXing& extra = *ally->hero->HShuXingObj_EWai;
        const int gain = Percent(v, ally->hero->HShuXingObj->HXue + extra.HXue);
        extra.HXue += gain;
        ally->xue += gain;
        ally->Changed();
    }
}

void SuDi(Unit& me, float v) {
    me.counters.val_sudi_temp = v;
    const Units enemies = Enemies(me);
    const auto strongest = std::ranges::max_element(enemies, {}, [](const Unit* unit) { return (*unit)[A::最大血量]; });
    if (strongest == enemies.end()) return;
    me.fire.view.Names(me, "标记宿敌");
    me.counters.currHId_sudi = (*strongest)->id;
}

void WuGenCiFu(Unit& me, float v) {
    for (Unit* ally : Allies(me))
        for (const shuxing::Field kangXing : shuxing::kKangXing) (*ally->hero->HShuXingObj).*kangXing += Round(v);
}

void ShenShengJingHua(Unit& me, float) {
    Show(me, "神圣净化");
    for (Unit* ally : Allies(me)) {
        const auto last = std::ranges::find_if(ally->states.rbegin(), ally->states.rend(), [](const Ref<State>& state) {
            return IsJianYi(state) && !IsKept(state);
        });
        if (last == ally->states.rend()) continue;
        ally->DelState(Ref<State>(*last), false);
        Float(*ally, Green("神圣净化"));
    }
}

void KuaiZhan(Unit& me, float v) {
    const int attack = int(v * float(me[A::物伤]) / 100);
    float& swordWay = me.counters.val_jiandaoleiji;
    for (Unit* to : Enemies(me) | std::views::reverse) {
        Strike(me, *to, "快斩", School::物, attack);
        swordWay = std::min(swordWay + me[B::剑道] + (me[B::剑意] > 0 ? 20.f : 0.f), 10'000.f);
    }
}

// With the edge of all weapons of its side.
void YiJianZhanHun(Unit& me, float v) {
    int edge = 0;
    for (const Unit* ally : Allies(me))
        for (const auto& goods : ally->hero->HZhuangBeiList)
            if (goods->GObj_base && goods->GObj_base->GSort == GoodsSort::武器 && goods->GZhuangBeiMsg &&
                goods->GZhuangBeiMsg->GFuJiaShuXing)
                edge += goods->GZhuangBeiMsg->GFuJiaShuXing->HGong_wu;
    if (edge < 1) return;
    for (Unit* to : me.GetClassListByTiaoJian_Di({.pick = Pick::随机})) {
        me.fire.view.Names(me, "一剑斩魂");
        Hurt(me, *to, "一剑斩魂", School::物, me.GetJiSuanResult_wu(*to, false, int(v * float(edge) / 100)));
    }
}

const Talents once(Talents::kOnce, [](auto& after) {
    after(0.18f, B::隐秘行动) = Hide;
    after(0.19f, B::隐密身形) = Hide;
    after(1.6f, B::拉风) = [](Unit& me, float v) {
        if (Round(v) > 0) me.PutOnSelf(K::嘲讽, "嘲讽", Round(v), School::物);
    };

    after(0.09f, B::天赋·王者祝福) = WangZheZhuFu;
    after(0.25f, B::宿敌) = SuDi;
    after(0.39f, B::英勇赞歌) = [](Unit& me, float) {
        GrowAll(me, {A::护甲, A::冰抗, A::火抗, A::奥抗, A::暗抗, A::自然抗}, 50);
    };
    after(0.39f, B::群体暴击加成) = [](Unit& me, float v) { GrowAll(me, {A::暴击}, Round(v)); };
    after(0.39f, B::群体命中加成) = [](Unit& me, float v) { GrowAll(me, {A::命中}, Round(v)); };
    after(0.39f, B::群体抗性加成) = [](Unit& me, float v) { GrowAll(me, kKangXing, Round(v)); };
    after(0.4f, B::月神之光) = [](Unit& me, float) { GrowAll(me, kKangXing, 50); };
    after(0.41f, B::救赎之光) = [](Unit& me, float) {
        for (Unit* ally : Allies(me)) ally->AddDun((*ally)[A::最大血量], "救赎之光", true);
    };
    after(0.42f, B::圣御之光) = [](Unit& me, float v) { GrowAll(me, kKangXing, Round(v)); };
    after(0.46f, B::捂根赐福) = WuGenCiFu;
    after(5, B::神圣净化·套) = ShenShengJingHua;

    after(0.32f, B::诅咒速递) = [](Unit& me, float v) {
        for (Unit* to : me.GetKeGongJiHeroClassList(Way::随机, Round(v)))
            to->AddState_ShiXue(me, "痛苦诅咒", 15, -0.5f, School::暗, "痛苦诅咒");
    };
    after(0.34f, B::邪能污染) = [](Unit& me, float) {
        for (Unit* to : Foes(me, 2)) to->AddState_ShiXue(me, N::腐蚀, 15, -0.5f, School::暗);
    };
    after(0.45f, B::天赋·先发制人) = [](Unit& me, float v) {
        for (Unit* to : me.GetKeGongJiHeroClassList(Way::随机, Random::Rules().Between(1, Round(v))))
            to->AddState_ShiXue(me, N::流血, 12, -0.8f, School::物);
    };
    after(1.5f, B::末日印记) = [](Unit& me, float v) {
        Show(me, "末日印记");
        for (Unit* to : me.GetClassListByTiaoJian_Di({.pick = Pick::随机, .count = Round(v)}) | std::views::reverse)
            to->AddState_ShiXue(me, N::腐蚀, 99, -1, School::暗);
    };
    after(0.47f, B::快斩) = KuaiZhan;
    after(0.48f, B::一剑斩魂) = YiJianZhanHun;
});

}  // namespace
