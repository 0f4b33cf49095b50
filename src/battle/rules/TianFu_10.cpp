// What talents do every eight, ten and fifteen seconds. Most of it comes once more as soon as a unit stands on the
// board.

#include "battle/Roles.h"
#include "battle/TianFu.h"
#include "model/YinXiao.h"

using namespace tianfu;

namespace {

// --- States of its own ---

void ShengMingJuanGu(Unit& me, float v) {
    me.PutOnSelf(K::生命护盾, "生命护盾", Round(v), School::物, me.GetShiXueValueByShangHaiType(me, 0.3f, School::物));
}
void HuoYanJuanGu(Unit& me, float v) {
    me.PutOnSelf(K::火盾, "火盾", Round(v), School::火, me.GetShiXueValueByShangHaiType(me, 0.3f, School::火));
}
void ShanDianJuanGu(Unit& me, float v) {  // lightning is as strong as its nature
    me.PutOnSelf(K::闪电之盾, "闪电之盾", Round(v), School::电,
                 me.GetShiXueValueByShangHaiType(me, 0.3f, School::自然));
}

void DunRuYinYing(Unit& me, float) {
    me.PutOnSelf(K::隐身, N::隐身, 3, School::自然);
    Heal(me, me, "遁入阴影", School::自然, Round(0.05f * float(me[A::最大血量])), false);
    Show(me, "隐身");
    if (me[B::猎豹残影] > 0) Summon(me, "豹精英_豹精英_100_野兽633", 30, 3);
}
void WeiZhuangTiZhi(Unit& me, float v) { me.PutOnSelf(K::隐身, N::隐身, Round(v), School::自然); }

// --- Its own side ---

void HeXiaYaoJi(Unit& me, float v) {
    me.fire.view.Sounds(YinXiao::喝药);
    Heal(me, me, "喝下药剂", School::神圣, Percent(v, me[A::最大血量]));
}

void ShenShengGuangHui(Unit& me, float) {
    const int shield = Percent(150, me[A::神圣伤]);
    for (Unit* to : Allies(me))
        if (!to->CheckIsZhaoHuanWu()) to->AddDun(shield, "神圣光辉", true);
}

void TunShiJinHua(Unit& me, float v) {
    const Units summons = me.GetZhaoHuanWuList();
    if (summons.empty()) return;
    summons.front()->DoXiaoWang(&me, "吞噬进化");
    Grow(me, {A::冰伤, A::火伤, A::奥伤, A::暗伤, A::自然伤, A::神圣伤}, Round(v));
}

// --- Others ---

void MiHuan(Unit& me, float) {
    Unit* to = Target(me);
    if (to && me.GetPanDingResult(K::混乱, 100, *to)) Put(me, *to, K::混乱, N::混乱, 5, School::无);
}

void MoRiPoJin(Unit& me, float v) {
    for (Unit* to : Foes(me, 5)) to->AddState_ShiXue(me, "末日迫近", Round(v), -1, School::暗, "末日迫近");
}

// Confuses the two rows of the other half that are nearest.
void QiChangYaPo(Unit& me, float) {
    const int nearest = me.side == Side::敌 ? 5 : 3;
    const Units units = me.fire.board.All();
    for (Unit* to : units)
        if (to->row == nearest || to->row == nearest + 1) Put(me, *to, K::混乱, N::混乱, 10, School::物);
}

// Time stands still for everybody else.
void ShiGuangLiuShi(Unit& me, float) {
    Show(me, "时光流逝");
    for (Unit* to : me.fire.board.All())
        if (to != &me && to->IsActive()) to->SetNeiZhiCD("无法行动", 4);
}

// --- Summons ---

void DiaoWangQuan(Unit& me, float v) { Summon(me, "凋亡犬_凋亡犬_100", 0, 5, Round(v)); }
void GuShouZhiYing(Unit& me, float) { Summon(me, "鼓手之影_鼓手之影_100", 30, 5); }

const Talents every10(10, [](auto& after) {
    after(0, B::生命眷顾) = ShengMingJuanGu;
    after(0.05f, B::火焰眷顾) = HuoYanJuanGu;
    after(0.1f, B::闪电眷顾) = ShanDianJuanGu;
    after(0.15f, B::迷幻) = MiHuan;
    after(0.2f, B::幻影之姿) = [](Unit& me, float) { me.DoFenShen(1, 30); };
    after(0.21f, B::天赋·林间低语) = [](Unit& me, float v) {
        if (Unit* to = Weakest(me)) Heal(me, *to, "天赋·林间低语", School::自然, Percent(v, me[A::自然伤]));
    };
    after(0.21f, B::天赋·神圣恩典) = [](Unit& me, float v) {
        if (Unit* to = Weakest(me)) Heal(me, *to, "天赋·神圣恩典", School::神圣, Percent(v, (*to)[A::最大血量]));
    };
    after(0.22f, B::凋亡犬) = DiaoWangQuan;
    after(0.23f, B::喝下药剂) = HeXiaYaoJi;
    after(0.24f, B::末日迫近) = MoRiPoJin;
    after(0.25f, B::气场压迫) = QiChangYaPo;
    after(0.26f, B::荣耀圣令Ⅱ) = [](Unit& me, float) { me.PutOnSelf(K::嘲讽, "嘲讽", 10, School::物); };
    after(0.27f, B::天赋·寒冰屏障) = [](Unit& me, float) { me.PutOnSelf(K::神佑, "神佑", 10, School::冰); };
    after(0.28f, B::护卫龙蛋) = [](Unit& me, float) { Summon(me, roles::kLongBing, 30, 3, 4); };
    after(0.29f, B::时光流逝) = ShiGuangLiuShi;
    after(0.3f, B::神圣光辉·套) = ShenShengGuangHui;
    after(0.3f, B::吞噬进化) = TunShiJinHua;
    after(0.31f, B::遁入阴影) = DunRuYinYing;
    after(0.32f, B::全体集合) = [](Unit& me, float) {
        Summon(me, "死亡骑士队长_死亡骑士学徒_100_亡灵11148", 30, 5, Random::Rules().Between(2, 4));
    };
    after(0.33f, B::亡者增援) = [](Unit& me, float) {
        Summon(me, "瘟疫石像鬼_瘟疫石像鬼_30,瘟疫食尸鬼_瘟疫食尸鬼_30,瘟疫憎恶_瘟疫憎恶_40", 30, 4, 2);
    };
});
const Talents every8(8, [](auto& after) { after(0.01f, B::鼓手之影) = GuShouZhiYing; });
const Talents every15(15, [](auto& after) { after(0, B::伪装体质) = WeiZhuangTiZhi; });

const Talents once(Talents::kOnce, [](auto& after) {
    after(0.08f, B::生命眷顾) = ShengMingJuanGu;
    after(0.12f, B::火焰眷顾) = HuoYanJuanGu;
    after(0.14f, B::闪电眷顾) = ShanDianJuanGu;
    after(0.16f, B::伪装体质) = WeiZhuangTiZhi;
    after(0.2f, B::迷幻) = MiHuan;
    after(0.28f, B::凋亡犬) = DiaoWangQuan;
    after(0.35f, B::遁入阴影) = DunRuYinYing;
    after(0.36f, B::鼓手之影) = GuShouZhiYing;
    after(0.37f, B::末日迫近) = MoRiPoJin;
    after(0.38f, B::气场压迫) = QiChangYaPo;
    after(0.43f, B::时光流逝) = ShiGuangLiuShi;
    after(0.44f, B::神圣光辉·套) = ShenShengGuangHui;
});

}  // namespace
