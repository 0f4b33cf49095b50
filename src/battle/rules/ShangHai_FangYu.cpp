// What the defender's passives make of the damage of a hit. v is the defender's.
#include <algorithm>

#include "battle/Roles.h"
#include "battle/Rules.h"
#include "model/GuanQia.h"
#include "model/TanSuo.h"

namespace {

void Down(Damage& h) { h.DOWN += h.v; }
void DownAgainstFa(Damage& h) {
    if (h.school != School::物) h.DOWN += h.v;
}
template <int amount>
void DownBy(Damage& h) {
    h.DOWN += amount;
}

int LostXue(const Damage& h) { return 100 - h.d.JiSuanXueLiangBaiFenBi(); }

template <class Test>
float Count(const Units& units, Test test) {
    return float(std::ranges::count_if(units, [&](const Unit* unit) { return test(*unit); }));
}

const Rules<Damage> always(Damage::防御者, [](auto& on) {
    for (const BeiDong name : {B::永恒壁垒, B::天赋·预知, B::副手·御守, B::伤害减免, B::石像形态, B::天神下凡, B::戍卫,
                               B::邪能防护, B::冰甲术, B::神域格挡, B::熔岩铠甲, B::奥术护体, B::月光屏障})
        on[name] = Down;
    for (const BeiDong name : {B::防御姿态, B::粘性躯壳}) on[name] = DownBy<15>;
    on[B::拉风] = DownBy<5>;
    on[B::鲁莽] = [](Damage& h) { h.DOWN -= h.v; };
});

const Rules<Damage> schools(Damage::防御者, [](auto& on) {
    for (const BeiDong name : {B::天赋·神圣感知, B::天赋·法术屏障, B::魔法抵抗}) on[name] = DownAgainstFa;
    on[B::天赋·魔法吸收] = [](Damage& h) {
        if (h.school != School::物) h.DOWN += 15;
    };
    on[B::魔化皮肤] = [](Damage& h) {
        if (h.school != School::物 && h.school != School::神圣) Down(h);
    };
    on[B::返祖之躯] = [](Damage& h) {
        if (h.school == School::物) Down(h);
    };
    on[B::异种甲壳] = [](Damage& h) {
        if (h.school == School::物) h.DOWN += std::min(h.v, 80.f);
    };
    on[B::光铸屏障·套] = [](Damage& h) {
        if (h.school != School::物) h.DOWN += 20;
    };
    on[B::罪恶之躯] = [](Damage& h) {
        if (h.school == School::神圣) h.UP += 100;
    };
    on[B::趋吉避凶] = [](Damage& h) {
        if (h.d.counters.shanghaiType_qujibixiong == h.school) Down(h);
    };
});

const Rules<Damage> attackers(Damage::防御者, [](auto& on) {
    on[B::肢体改造] = [](Damage& h) {
        if (!h.a.Is(ZhongZu::亡灵)) Down(h);
    };
    on[B::生者退避] = [](Damage& h) {
        if (h.d.Is(ZhongZu::亡灵) && !h.a.Is(ZhongZu::亡灵)) Down(h);
    };
    on[B::暴力抗拒·套] = [](Damage& h) {
        if (h.a.ZhiYe() != ZhiYe::战士) return;
        const int attack = h.d[A::物伤];
        h.DOWN += float(attack < 220 ? attack / 20 : 10);
    };
    on[B::毒性感应] = [](Damage& h) {
        if (h.a.GetStateCountByName(N::中毒) > 0) Down(h);
    };
    on[B::炽热防御] = [](Damage& h) {
        if (h.a.JiSuanXueLiangBaiFenBi() <= 49) Down(h);
    };
    on[B::不动如山] = [](Damage& h) { h.DOWN += h.v * std::max(h.d.GetCurrSuDu() - h.a.GetCurrSuDu(), 0.f) / 0.3f; };
    on[B::虚无形态] = [](Damage& h) {
        if (h.d.counters.currCount_xuwuxingtai < 1) return;
        Down(h);
        --h.d.counters.currCount_xuwuxingtai;
    };
    on[B::过载保护·套] = [](Damage& h) {
        if (h.d.Is(ZhongZu::机械))
            h.DOWN += float(std::min(Round(float(h.d.counters.currCount_BeiGongJi) / 5 * 2), 24));
    };
});

const Rules<Damage> itself(Damage::防御者, [](auto& on) {
    on[B::血骑士] = on[B::痛苦压制] = [](Damage& h) { h.DOWN += h.v * float(LostXue(h)) / 10; };
    on[B::痛苦压制Ⅱ] = [](Damage& h) { h.DOWN += h.v * float(LostXue(h)) / 5; };
    on[B::特色·姿态掌握] = [](Damage& h) {
        if (h.d[B::防御姿态] > 0 && h.d.JiSuanXueLiangBaiFenBi() <= 20) h.DOWN += 5 * h.v;
    };
    on[B::脚底下生根·套] = [](Damage& h) {
        if (h.d.Is(ZhongZu::矮人) || h.d.Is(ZhongZu::侏儒)) h.DOWN += 10;
    };
    on[B::神圣使命] = [](Damage& h) {
        const int attack = h.a.GetGong(h.a[B::堕入黑暗] > 0 ? School::暗 : School::神圣);
        h.DOWN += std::min(float(attack) / 100 * h.v, 25.f);
    };
    on[B::挂牌熊的庇护] = [](Damage& h) {
        h.DOWN += float(2 * std::min(h.a.counters.currCount_fanji, 5) + h.d[A::反击] / 8);
    };
    on[B::赤霞护体] = [](Damage& h) {
        const int shields = h.d.GetStateCountByStateType(K::火盾);
        if (shields > 0) h.DOWN += float(std::min(Round(h.a[A::火伤] * 0.01 * shields), 20));
    };
    on[B::钢筋铁骨] = [](Damage& h) { h.DOWN += float(h.d[A::护甲]) / 200; };
    on[B::尖刺防御·套] = [](Damage& h) { h.DOWN += float(std::min(h.d[A::反伤] / 30, 10)); };
    on[B::侏儒芯片B] = [](Damage& h) {
        if (h.BASE % 3 == 0) Down(h);
    };
});

const Rules<Damage> company(Damage::防御者, [](auto& on) {
    on[B::孤勇] = [](Damage& h) {
        const auto count = h.d.fire.board.Getone_hero_prefabListByGuanXi(h.d.side).size();
        h.DOWN += h.v * std::max(5 - float(count), 0.f);
    };
    on[B::伙计帮衬] = [](Damage& h) {
        h.DOWN += h.v * Count(h.a.fire.board.Getone_hero_prefabListByGuanXi(h.a.side),
                              [](const Unit& unit) { return unit[B::海盗] > 0; });
    };
    on[B::荣誉统领] = [](Damage& h) {  // the fallen count as well
        h.DOWN += h.v * Count(h.d.fire.board.All(), [&](const Unit& unit) { return unit.Is(h.d.ZhongZu()); });
    };
    on[B::统御之体] = [](Damage& h) { h.DOWN += h.v * float(h.d.GetZhaoHuanWuList().size()); };
    on[B::鱼鳞铠甲] = [](Damage& h) { h.DOWN += h.v * float(h.a.GetYuRenCountShenHou()); };
    on[B::肢体遮挡] = [](Damage& h) {
        const auto isZhiTi = [](const Unit& unit) {
            return std::ranges::count(roles::kZhiTi, std::string_view(unit.Model())) > 0;
        };
        if (Count(h.d.GetZhaoHuanWuList(), isZhiTi) > 0) h.DOWN += 60;
    };
    on[B::海盗] = [](Damage& h) { h.DOWN += h.d.GetGongGongBeiDongValueBySkillName(B::海盗之歌); };
});

const Rules<Damage> places(Damage::防御者, [](auto& on) {
    on[B::伤害预判] = [](Damage& h) { h.DOWN += h.v * float(std::abs(h.a.row - h.d.row)); };
    on[B::老东家的荣耀] = [](Damage& h) {
        if (h.d.fire.run.TGuanQiaObj->GQuYuName == roles::kBaLuoFu) Down(h);
    };
});

}  // namespace
