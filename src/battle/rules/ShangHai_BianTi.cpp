// What the variants of a skill make of its damage.
#include <algorithm>

#include "battle/Rules.h"

namespace {

void Up(Damage& h) { h.UP += h.v; }
void UpAgainstWeak(Damage& h) {
    if (h.d.JiSuanXueLiangBaiFenBi() <= 49) h.UP += h.v;
}

const Rules<Damage> rules(Damage::变体, [](auto& on) {
    for (const BeiDong name : {B::审判·愤怒之锤, B::夹击·腰斩}) on[name] = UpAgainstWeak;
    on[B::星火术·吞噬] = [](Damage& h) { h.DEF = 0; };
    on[B::寒冰箭·极寒延伸] = [](Damage& h) { h.UP += h.v * float(std::abs(h.a.row - h.d.row)); };
    on[B::愤怒·复仇] = Up;
    on[B::冷箭·附冰] = [](Damage& h) { h.BASE += h.Percent(h.a[A::冰伤]); };
    on[B::顺劈斩·斩杀] = [](Damage& h) {
        if (float(h.d.JiSuanXueLiangBaiFenBi()) < 20 + std::max(h.a[B::天赋·强化斩杀], 0.f)) Up(h);
    };
    on[B::逆袭·刺杀] = [](Damage& h) {
        constexpr std::string_view strong[] = {ZhiYe::战士, ZhiYe::圣骑士, ZhiYe::萨满, ZhiYe::猎人};
        h.UP += std::ranges::count(strong, std::string_view(h.d.ZhiYe())) > 0 ? -h.v : h.v;
    };
    on[B::盾击·复仇] = [](Damage& h) { h.UP += h.v * float(h.a.counters.currCount_BeiGongJi); };
    on[B::毁伤·恶意] = [](Damage& h) { h.UP += h.v * float(h.a.counters.currCount_LianJiDian); };
    on[B::寒冰箭·碎冰] = [](Damage& h) { h.UP += h.v * float(h.d.GetStateCountByName(N::寒冷)); };
    on[B::腐蚀之爪·夺魂] = [](Damage& h) {
        if (h.d[A::暗伤] <= 0) Up(h);
    };
    on[B::正义追击·无畏] = [](Damage& h) {
        if (h.d.PinJie() > h.a.PinJie()) Up(h);
    };
});

}  // namespace
