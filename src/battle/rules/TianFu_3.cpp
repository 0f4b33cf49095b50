// What talents do to the other side every three seconds.
#include <algorithm>
#include <ranges>

#include "battle/TianFu.h"

using namespace tianfu;

namespace {

constexpr std::string_view kMoGu = "瘟疫蘑菇_瘟疫蘑菇_100";

// The battery strikes, and keeps its charge.
void XuDianChi(Unit& me, float) {
    const int charge = me.counters.currVal_xudianchi;
    if (charge < 1) return;
    if (Unit* to = Target(me)) {
        const int damage = me.GetJiSuanResult_fa(*to, School::自然, charge);
        Hurt(me, *to, "蓄电池", School::自然, std::min(damage, 2000));
    }
    if (me[B::力场护盾] > 0) me.AddDun(Percent(me[B::力场护盾], me[A::最大盾量]), "力场护盾", true);
}

// --- Damage ---

void RenRouZhaDan(Unit& me, float v) {
    for (Unit* middle : Foes(me, 1)) {
        Strike(me, *middle, "人肉炸弹", School::火, Round(v));
        const Units around = me.GetHeroClassListZhouWei(*middle);
        for (Unit* to : around | std::views::reverse)
            if (to != middle) Strike(me, *to, "人肉炸弹", School::火, Round(v));
    }
}

void XieNengFuShi(Unit& me, float v) {
    Show(me, "末日迫近");
    const int attack = Percent(v, me[A::最大血量]);
    const Units targets = Foes(me, 5);
    Strike(me, me, "邪能腐蚀", School::暗, attack);
    for (Unit* to : targets) Strike(me, *to, "邪能腐蚀", School::暗, attack);
}

void XingChenZhuiLuo(Unit& me, float v) {
    Show(me, "奥术流星");
    const int attack = me[A::奥伤];
    const Units targets = Foes(me, 5);
    for (Unit* to : targets) Strike(me, *to, "星辰坠落", School::奥, attack);
    me.AddLan(Round(v * float(targets.size())), "星辰坠落");
}

void AnYingLieYan(Unit& me, float v) {
    const Units front = me.fire.board.GetClassListByWeiZheDang(Other(me.side));
    if (front.empty()) return;
    Show(me, "暗影烈焰");
    const int attack = Percent(v, me[A::暗伤]);
    if (attack > 0)
        for (Unit* to : front | std::views::reverse) Strike(me, *to, "暗影烈焰", School::暗, attack);
    me.registry.Add(B::暗影烈焰, 20);
}

void ShengMingFuBai(Unit& me, float v) {
    Hurt(me, me, "生命腐败", School::自然, Round(0.1f * float(me[A::最大血量])));
    Grow(me, {A::自然伤}, Round(0.1f * float(me[A::自然伤])));
    const int attack = Percent(v, me[A::自然伤]);
    for (Unit* to : Foes(me, 5)) Strike(me, *to, "生命腐败", School::自然, attack);
}

void SiWangZhanFang(Unit& me, float v) {
    const int attack = Percent(v, me[A::自然伤]);
    for (Unit* to : Foes(me, 5))
        if (Strike(me, *to, "死亡绽放", School::自然, attack).isKilled) Summon(me, kMoGu, 20, 3);
}

void BuMieTongChu(Unit& me, float) {
    const int attack = me[A::暗伤];
    for (Unit* to : Foes(me, 5)) {
        Strike(me, *to, "不灭痛楚", School::暗, attack);
        if (me.model[B::查房印记] > 0) Put(me, *to, K::抗拒, "抗拒", 8, School::暗);
    }
}

void ShenShengZhiNu(Unit& me, float) {
    const int damage = me[A::神圣伤];
    for (Unit* to : Foes(me, 5)) {
        Hurt(me, *to, "神圣之怒", School::神圣, to->Is(ZhongZu::亡灵) ? 2 * damage : damage);
        if (me.model[B::守夜印记] > 0) to->currCD_GongGong += 1;
    }
}

void TunShiXueRou(Unit& me, float v) {
    for (Unit* to : me.GetClassListByTiaoJian_Di({.pick = Pick::最多血量})) {
        const int amount = Percent(v, to->xue);
        Hurt(me, *to, "吞噬血肉", School::自然, amount);
        Heal(me, me, "吞噬血肉+", School::自然, amount);
    }
}

// Grit that flies at some enemies.
template <BeiDong name, int count>
void YangChen(Unit& me, float v) {
    for (Unit* to : Foes(me, count)) {
        const int damage = me.GetJiSuanResult_fa(*to, School::自然, Round(v));
        me.fire.Fly(me, *to, School::自然, [&me, damage](Unit* hit) {
            if (hit) Hurt(me, *hit, NameOf(name), School::自然, damage);
        });
    }
}

const Talents damage(3, [](auto& after) {
    after(0, B::无) = XuDianChi;
    after(0.16f, B::灰尘力场) = YangChen<B::灰尘力场, 4>;
    after(0.24f, B::火焰新星) = Pulse<B::火焰新星, School::火, 5>;
    after(0.3f, B::人肉炸弹) = RenRouZhaDan;
    after(0.32f, B::焚世烈焰) = Pulse<B::焚世烈焰, School::火, 8>;
    after(0.33f, B::邪能腐蚀) = XieNengFuShi;
    after(0.34f, B::星辰坠落) = XingChenZhuiLuo;
    after(0.45f, B::天赋·冲击波) = [](Unit& me, float v) {
        Show(me, "冲击波");
        const int attack = Percent(v, me[A::火伤]);
        for (Unit* to : Foes(me, 5)) Strike(me, *to, "天赋·冲击波", School::火, attack);
    };
    after(0.48f, B::暗影烈焰) = AnYingLieYan;
    after(0.5f, B::沙尘飞扬) = YangChen<B::沙尘飞扬, 5>;
    after(0.51f, B::星光坠落) = [](Unit& me, float) { me.DoXingGuangZhuiLuo(); };
    after(0.52f, B::生命腐败) = ShengMingFuBai;
    after(0.59f, B::瘟疫之云) = [](Unit& me, float) { me.DoWenYiZhiYun(); };
    after(0.6f, B::死亡绽放) = SiWangZhanFang;
    after(0.61f, B::吞噬血肉) = TunShiXueRou;
    after(0.65f, B::不灭痛楚) = BuMieTongChu;
    after(0.66f, B::神圣之怒) = ShenShengZhiNu;
});

// --- Control ---

void ZhaoMingDan(Unit& me, float) {
    for (Unit* to : Enemies(me)) {
        const auto hidden = std::ranges::find(to->states.rbegin(), to->states.rend(), K::隐身,
                                              [](const Ref<State>& state) { return state->StateType; });
        if (hidden != to->states.rend()) to->DelState(Ref<State>(*hidden), false);
    }
}

void AoShuZhenKong(Unit& me, float) {
    const auto stopped = std::ranges::count_if(Enemies(me), [](Unit* to) { return to->TryDaDuanShiFa(); });
    Heal(me, me, "奥术真空", School::奥, Round(float(stopped) * float(me[A::最大血量]) * 0.02f));
}

const Talents control(3, [](auto& after) {
    after(0.18f, B::憎恨怒视) = [](Unit& me, float) {
        for (Unit* to : Foes(me, 1)) Put(me, *to, K::混乱, N::混乱, 5, School::自然);
    };
    after(0.26f, B::包围之网) = [](Unit& me, float) {
        for (Unit* to : me.GetClassListByTiaoJian_Di({.pick = Pick::没有状态, .count = 2, .states = {N::禁锢}}))
            Put(me, *to, K::禁锢, N::禁锢, 8, School::自然);
    };
    after(0.49f, B::奥术真空) = AoShuZhenKong;
    after(0.57f, B::毒气逸散) = [](Unit& me, float) {
        for (Unit* to : Foes(me, 2)) to->AddState_ShiXue(me, N::中毒, 10, -0.8f, School::自然);
    };
    after(0.67f, B::照明弹) = ZhaoMingDan;
});

}  // namespace

void Unit::DoXingGuangZhuiLuo() {
    if (registry[B::星光坠落] <= 0) return;
    Show(*this, "施法速度");
    const Units targets = Foes(*this, 5);
    const int count = int(targets.size());
    int damage = Percent(registry[B::星光坠落], (*this)[A::神圣伤]);
    if (const float more = registry[B::月神祈祷]; more > 0)
        damage = Round((more * float(5 - count) / 100 + 1) * float(damage));
    for (Unit* to : targets) Hurt(*this, *to, "星光坠落", School::神圣, damage);
    AddLan(50 * count, "星光坠落");
    Grow(*this, {A::神圣伤}, 50 * count);
}

void Unit::DoWenYiZhiYun() {
    if (registry[B::瘟疫之云] <= 0) return;
    const int attack = Percent(registry[B::瘟疫之云], (*this)[A::自然伤]);
    for (Unit* to : Foes(*this, 5)) {
        Strike(*this, *to, "瘟疫之云", School::自然, attack);
        if (Passes(50)) to->AddState_ShiXue(*this, "瘟疫之云", 8, -0.6f, School::自然, "中毒");
    }
}
