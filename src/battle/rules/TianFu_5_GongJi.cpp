// How talents strike, hinder and summon every five seconds.
#include <algorithm>
#include <ranges>

#include "battle/Blows.h"
#include "battle/Roles.h"
#include "battle/TianFu.h"
#include "model/Hero.h"

using namespace tianfu;

namespace {

// --- Strikes ---

void DaDiZhiChan(Unit& me, float v) {
    const float shocks = float(++me.counters.currCount_dadizhichan);
    const int attack = Round(std::min(v * shocks, 5000.f));
    for (Unit* to : Foes(me, 3)) Strike(me, *to, "大地之颤", School::自然, attack);
}

void SaFuLaSiZhiJi(Unit& me, float v) {
    Unit* to = Target(me);
    if (to && Strike(me, *to, "炉锤之击", School::火, Percent(v, me[A::火伤])).isKilled)
        Summon(me, "火焰之王_烈焰守卫_100", 30, 5);
}

void AnYingBiShou(Unit& me, float v) {
    const Units targets = Foes(me, 5);
    if (targets.empty()) return;
    Show(me, "暗影匕首");
    const float queen = me.model[B::女王加持];
    const int attack = Percent(v + queen, me[A::暗伤]);
    int sum = 0;
    for (Unit* to : targets) {
        const int damage = Strike(me, *to, "暗影匕首", School::暗, attack).damage;
        sum += damage;
        if (queen <= 0 || damage < 1) continue;
        Put(me, *to, K::昏迷, N::昏迷, 1, School::暗);
        Heal(me, me, "女王加持", School::暗, damage, false);
    }
    if (me[B::魔能匕首] > 0) me.AddDun(Percent(me[B::魔能匕首], sum), "魔能匕首", false, true);
    const int gain = Round(me[B::索命妖魂] * float(targets.size()));
    if (gain < 1) return;
    for (Unit* unit : {&me, queen > 0 ? me.TryGetChongWuObj() : nullptr}) {
        if (!unit) continue;
        Grow(*unit, {A::物伤, A::自然伤, A::暗伤}, gain);
        unit->AddLan(gain, "索命妖魂");
    }
}

void LongGuZhiBao(Unit& me, float v) {
    const Units targets = Foes(me, 5);
    if (targets.empty()) return;
    Show(me, "龙骨之雹");
    const int attack = Percent(v, me[A::暗伤]);
    for (Unit* to : targets)
        if (Strike(me, *to, "龙骨之雹", School::暗, attack).isKilled) Summon(me, "骸骨战士_骸骨战士_100", 30, 3);
}

void ZhanLiBingYu(Unit& me, float v) {
    const int attack = Percent(v, me[A::冰伤]);
    if (attack < 1) return;
    for (Unit* to : Foes(me, 4)) {
        Strike(me, *to, "颤栗冰雨", School::冰, attack);
        if (Passes(30)) Put(me, *to, K::混乱, N::混乱, 8, School::冰);
    }
}

const Talents strikes(5, [](auto& after) {
    after(0.24f, B::炉锤之击) = SaFuLaSiZhiJi;
    after(0.25f, B::大地之颤) = DaDiZhiChan;
    after(0.32f, B::死亡旋风) = [](Unit& me, float) { me.DoSiWangXuanFeng(); };
    after(0.34f, B::暗影匕首) = AnYingBiShou;
    after(0.47f, B::龙骨之雹) = LongGuZhiBao;
    after(0.48f, B::虫卵爆破) = [](Unit& me, float) {
        me.DoDuBao(me.id, 0);
        Summon(me, roles::kFeiQu, 30, 3);
    };
    after(0.57f, B::颤栗冰雨) = ZhanLiBingYu;
});

// --- Wounds ---

void DianRanQuTi(Unit& me, float v) {
    for (Unit* to : me.GetKeGongJiHeroClassList(Way::随机)) {
        Float(*to, Red("点燃躯体"));
        to->AddState_ShiXue(me, "点燃躯体", 15, -v / 100, School::火, "燃烧");
    }
}

void LongXueZhiTong(Unit& me, float) {
    const Units front = me.fire.board.GetClassListByWeiZheDang(Other(me.side));
    if (front.empty()) return;
    Show(me, "龙血之痛");
    struct Wound {
        std::string_view name;
        School school;
    };
    const std::vector<Wound> kinds = {
        {N::流血, School::物}, {N::中毒, School::自然}, {"腐蚀术", School::暗}, {N::燃烧, School::火}};
    for (Unit* to : front)
        for (const Wound& wound : Draw(kinds, 2)) to->AddState_ShiXue(me, wound.name, 12, -1.2f, wound.school);
}

const Talents wounds(5, [](auto& after) {
    after(0.19f, B::点燃躯体) = DianRanQuTi;
    after(0.36f, B::沉睡之云) = [](Unit& me, float) {
        for (Unit* to : Foes(me, 5)) to->AddState_ShiXue(me, N::中毒, 15, -0.8f, School::自然);
    };
    after(0.45f, B::龙血之痛) = LongXueZhiTong;
    after(0.53f, B::瘟疫使者的诅咒) = [](Unit& me, float v) {
        for (Unit* to : Foes(me, Round(v))) to->AddState_ShiXue(me, "暗影诅咒", 12, -0.8f, School::暗, "暗影撕咬");
    };
});

// --- Control ---

Units Without(const Unit& me, std::string_view state, int count = 1, bool isPaiChuZhaoHuanWu = false) {
    return me.GetClassListByTiaoJian_Di(
        {.pick = Pick::没有状态, .count = count, .states = {state}, .isPaiChuZhaoHuanWu = isPaiChuZhaoHuanWu});
}

void MeiHuo(Unit& me, float) {
    for (Unit* to : Without(me, N::禁锢))
        if (me.GetPanDingResult(K::禁锢, 100, *to)) Put(me, *to, K::禁锢, N::禁锢, 5, School::自然);
}

// Slows the quick skills of one enemy.
void HuoXin(Unit& me, float) {
    for (Unit* to : me.GetKeGongJiHeroClassList(Way::随机, 3)) {
        bool hasQuick = false;
        for (const auto& skill : to->Skills()) {
            if (skill->STime_CD >= 8) continue;
            skill->STime_CD += 1;
            hasQuick = true;
        }
        if (hasQuick) return;
    }
}

void ZhuWangPenShe(Unit& me, float v) {
    Show(me, "蛛网");
    for (Unit* to : Without(me, N::禁锢, Round(v), true)) Put(me, *to, K::禁锢, N::禁锢, 5, School::自然);
}

// What attack they have grown is gone.
void WaJieNuHou(Unit& me, float) {
    Show(me, "挫志咆哮");
    for (Unit* to : Enemies(me)) {
        HShuXing& grown = *to->hero->HShuXingObj_EWai;
        for (const shuxing::Field gong : shuxing::kGong) grown.*gong = 0;
    }
}

const Talents control(5, [](auto& after) {
    after(0.08f, B::魅惑) = MeiHuo;
    after(0.09f, B::惑心) = HuoXin;
    after(0.15f, B::灵魂颤栗) = [](Unit& me, float v) {
        for (Unit* to : Without(me, N::混乱)) Put(me, *to, K::混乱, N::混乱, Round(v), School::暗);
    };
    after(0.5f, B::黑暗闪光) = [](Unit& me, float) {
        const Units front = me.fire.board.GetClassListByWeiZheDang(Other(me.side));
        for (Unit* to : front | std::views::reverse) Put(me, *to, K::昏迷, N::昏迷, 3, School::暗);
    };
    after(0.52f, B::蛛网喷射) = ZhuWangPenShe;
    after(0.56f, B::瓦解怒吼) = WaJieNuHou;
});

// --- Summons and casts ---

const Talents summons(5, [](auto& after) {
    after(0.16f, B::孵化蜘蛛) = [](Unit& me, float) { Summon(me, "蜘蛛_小蜘蛛_100_野兽9756", 30, 1); };
    after(0.23f, B::熔岩溅射) = [](Unit& me, float) { me.DoGongJi_SKill_ForOther(NewChuFaSkill(me, Z::熔岩打击, 8)); };
    after(0.3f, B::翡翠之影) = [](Unit& me, float) {
        me.DoGongJi_SKill_ForOther(NewChuFaSkill(me, Z::召唤翡翠影, 10));
    };
    after(0.39f, B::快速繁殖) = [](Unit& me, float v) {
        if (Passes(v))
            Summon(me, "潜行蝎_异界潜伏者_20,工蝎_异界搬运者_30,甲虫蝎_异界防御者_30,飞行蝎_异界侦查者_20", 0, 3);
    };
    after(0.43f, B::天赋·胁迫) = [](Unit& me, float v) {
        if (Unit* pet = me.TryGetChongWuObj()) pet->TryDoGongJi_SKill_ForOtherByName(Z::低吼, Round(v));
    };
    after(0.46f, B::龙兽增援) = [](Unit& me, float v) {
        Summon(me, "青铜龙兽_青铜龙兽_60,多彩龙兽_多彩龙兽_40", 20, 5, Round(v));
    };
    after(0.54f, B::召唤孢子) = [](Unit& me, float v) {
        Show(me, "漫天毒雾");
        Summon(me, "瘟疫蘑菇_瘟疫蘑菇_100", 20, 3, Round(v));
    };
});

const Talents once(Talents::kOnce, [](auto& after) {
    after(0.22f, B::魅惑) = MeiHuo;
    after(0.24f, B::惑心) = HuoXin;
    after(0.33f, B::点燃躯体) = DianRanQuTi;
});

}  // namespace

void Unit::DoSiWangXuanFeng() {
    const Units targets = registry[B::死亡旋风] > 0 ? Foes(*this, 5) : Units();
    if (targets.empty()) return;
    Show(*this, "死亡旋风");
    const int attack = Percent(registry[B::死亡旋风], (*this)[A::物伤]) +
                       Percent(std::max(registry[B::生命之击], 0.f), (*this)[A::最大血量]);
    const float thirst = registry[B::嗜血打击];
    int heal = 0;
    for (Unit* to : targets) heal += Percent(thirst, Strike(*this, *to, "死亡旋风", School::物, attack).damage);
    if (registry[B::怒火中烧] > 0) registry.Add(B::死亡旋风, registry[B::怒火中烧]);
    if (thirst <= 0) return;
    Heal(*this, *this, "嗜血打击", School::物, heal, false);
    Grow(*this, {A::物伤}, 20);
}
