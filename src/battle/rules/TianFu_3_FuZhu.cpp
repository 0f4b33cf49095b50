// What talents do for their own side every three seconds.
#include <algorithm>
#include <ranges>

#include "battle/Roles.h"
#include "battle/TianFu.h"
#include "model/Hero.h"

using namespace tianfu;

namespace {

Ref<State> First(const Unit& unit, bool (*test)(const Ref<State>&)) {  // null: none
    const auto found = std::ranges::find_if(unit.states, test);
    return found == unit.states.end() ? Ref<State>() : *found;
}

// --- Heals and shields ---

void HealShare(Unit& me, Unit& to, std::string_view name, School school, float v) {
    Heal(me, to, name, school, Percent(v, to[A::最大血量]));
}
Units AroundTuTeng(const Unit& totem) {
    Units units = totem.GetHeroClassListZhouWei(totem);
    std::erase(units, &totem);
    return units;
}

void ChaoXiBiHu(Unit& me, float v) {
    const int shield = Percent(v, me[A::自然伤]);
    if (shield < 1) return;
    for (Unit* to : Allies(me)) {
        if (!to->Is(ZhongZu::鱼人)) continue;
        to->AddDun(shield, "潮汐庇护", true, true);
        if (const auto first = First(*to, IsJianYi)) to->DelState(first, false);
    }
}

const Talents heals(3, [](auto& after) {
    after(0.28f, B::图腾恢复) = [](Unit& me, float) {
        if (Unit* to = Weakest(me)) to->AddState_ShiXue(me, "恢复", 8, 0.5f, School::神圣, {}, "己方");
    };
    after(0.31f, B::治愈娜迦) = [](Unit& me, float v) {
        if (!me.Is(ZhongZu::娜迦)) return;
        for (Unit* to : Allies(me)) HealShare(me, *to, "治愈娜迦", School::神圣, v);
    };
    after(0.38f, B::天赋·灵魂连接) = [](Unit& me, float v) {
        HealShare(me, me, "灵魂链接", School::暗, v);
        if (Unit* pet = me.TryGetChongWuObj()) HealShare(me, *pet, "灵魂链接", School::暗, v);
    };
    after(0.39f, B::天赋·生命通道) = [](Unit& me, float v) {
        for (Unit* to : me.GetZhaoHuanWuList()) HealShare(me, *to, "灵魂链接", School::自然, v);
    };
    after(0.41f, B::无) = [](Unit& me, float) {
        const float v = OfZhaoHuanZhe(me, B::天赋·恢复图腾);
        if (v <= 0) return;
        for (Unit* to : AroundTuTeng(me)) HealShare(me, *to, "天赋·恢复图腾", School::自然, v);
    };
    after(0.56f, B::亡者躯壳) = [](Unit& me, float) {
        Heal(me, me, "亡者躯壳", School::自然, Round(0.01f * float(me[A::最大血量])), false);
    };

    after(0.4f, B::天赋·火焰防护) = [](Unit& me, float v) { me.AddDun(Percent(v, me[A::火伤]), "火焰防护"); };
    after(0.42f, B::天赋·法力护盾) = [](Unit& me, float v) {
        me.AddDun(Round(v * float(me[A::蓝量])), "天赋·法力护盾", true);
    };
    after(0.55f, B::精准保护) = [](Unit& me, float v) {
        if (Unit* to = Weakest(me)) to->AddDun(Percent(v, me[A::自然伤]), "精准保护", true);
    };
    after(0.68f, B::潮汐庇护) = ChaoXiBiHu;
});

// --- Mana, rage and energy ---

void ShengMingFenLiu(Unit& me, float v) {
    if (me.JiSuanXueLiangBaiFenBi() <= 50 || me.JiSuanFaLiBaiFenBi() > 49) return;
    Hurt(me, me, "生命分流", School::暗, Round(v), false);
    me.AddLan(Round(v) / 4, "生命分流", true);
}

const Talents mana(3, [](auto& after) {
    after(0.04f, B::生命分流) = ShengMingFenLiu;
    after(0.08f, B::祷告) = [](Unit& me, float v) { me.AddLan(Percent(v, me[A::最大蓝量]), "祷告", true); };
    after(0.35f, B::浴火重生) = [](Unit& me, float v) {
        me.AddLan(Percent(v, me[A::最大蓝量]), "浴火重生", true);
        Grow(me, {A::火伤}, Round(0.05f * float(me[A::火伤])));
    };
    after(0.37f, B::天赋·野兽戒律) = [](Unit& me, float v) {
        me.AddXiaoHaoByAuto(Round(v), "野兽戒律", true);
        if (Unit* pet = me.TryGetChongWuObj()) pet->AddXiaoHaoByAuto(Round(v), "野兽戒律", true);
    };
    after(0.43f, B::无) = [](Unit& me, float) {
        const float v = OfZhaoHuanZhe(me, B::天赋·法力之潮图腾);
        if (v <= 0) return;
        for (Unit* to : AroundTuTeng(me)) to->AddXiaoHaoByAuto(Round(v), "法力之潮", true);
    };
});

// --- Sacrifice ---

void HeiAnQiYue(Unit& me, float v) {
    if (me.JiSuanXueLiangBaiFenBi() > 49) return;
    const Units summons = me.GetZhaoHuanWuList({}, true);
    if (summons.empty()) return;
    const int amount = Percent(v, (*summons.back())[A::最大血量]);
    Hurt(me, *summons.back(), "黑暗契约", School::暗, amount);
    Heal(me, me, "黑暗契约", School::暗, amount);
}

void HanBingXianJi(Unit& me, float) {
    if (me.JiSuanFaLiBaiFenBi() > 49) return;
    const Units allies = Allies(me);
    const auto first = std::ranges::find_if(allies, &Unit::CheckIsZhaoHuanWu);
    if (first == allies.end()) return;
    Hurt(me, **first, "冰冷献祭", School::冰, 500);
    me.AddLan(100, "冰冷献祭", true);
}

void YiYuWeiShi(Unit& me, float v) {
    Units fish = Allies(me);
    std::erase_if(fish, [](const Unit* unit) { return !unit->Is(ZhongZu::鱼人) || !unit->owner; });
    for (Unit* eaten : Draw(fish, 1)) {
        eaten->DoXiaoWang(&me, "被吞食");
        HealShare(me, me, "以鱼为食", School::自然, v);
    }
}

void TunShiEMo(Unit& me, float v) {
    const Units summons = me.GetZhaoHuanWuList();
    const auto first = std::ranges::find_if(summons, [](const Unit* unit) { return unit->Is(ZhongZu::恶魔); });
    if (first == summons.end()) return;
    Show(me, "吞噬恶魔");
    me.AddLan(Round(v), "天赋·吞噬恶魔");
    const Hero& eaten = *(*first)->hero;
    const std::string anew = Str(eaten.HName_model, "_", eaten.HName, "_100_", eaten.HImg_face);
    (*first)->DoXiaoWang(&me, "天赋·吞噬恶魔");
    Summon(me, anew, 20, 3);
}

const Talents sacrifice(3, [](auto& after) {
    after(0.06f, B::黑暗契约) = HeiAnQiYue;
    after(0.1f, B::冰冷献祭·套) = HanBingXianJi;
    after(0.22f, B::以鱼为食) = YiYuWeiShi;
    after(0.47f, B::天赋·吞噬恶魔) = TunShiEMo;
});

// --- Cleansing ---

bool IsWound(const Ref<State>& state) { return state->StateType == K::生命流失 && state->StateVal < 0; }

void ShangKouYuHe(Unit& me, float) {
    const Ref<State> wound = First(me, IsWound);
    if (!wound) return;
    std::erase(me.states, wound);  // closes without what the end of a state sets off
    me.ZhaiLuStateDicList();
    me.Changed();
}

void JianXinLiLian(Unit& me, float v) {
    auto harmful = me.states;
    std::erase_if(harmful, std::not_fn(IsJianYi));
    for (const auto& state : harmful | std::views::reverse) me.DelState(state, false);
    Grow(me, {A::自然伤}, Round(v * float(harmful.size())));
}

void ChuSuiZhiHou(Unit& me, float v) {
    int removed = 0;
    const Units allies = Allies(me);
    for (Unit* to : allies | std::views::reverse) {
        const auto last = to->FindLastJianYi();
        if (!last) continue;
        to->DelState(last, false);
        ++removed;
    }
    Grow(me, {A::火伤}, Round(v * float(removed)));
}

void JingShenZhiZhu(Unit& me, float) {
    if (OfZhaoHuanZhe(me, B::天赋·精神支柱) <= 0) return;
    int left = 2;
    const Units allies = Allies(me);
    for (Unit* to : allies | std::views::reverse) {
        const Ref<State> harmful = First(*to, IsJianYi);
        if (!harmful) continue;
        to->DelState(harmful, true);
        if (--left == 0) return;
    }
}

// --- The order of the red oath ---

Units ChiShi(const Unit& me) {
    Units units = Allies(me);
    std::erase_if(units, [](const Unit* unit) {
        const std::string_view model = unit->Model();
        return !model.starts_with(roles::kChiShi) && model != roles::kChiShiLingXiu;
    });
    return units;
}

void JingHua(Unit& me, float) {
    Float(me, Green("十字军净化"));
    for (Unit* to : ChiShi(me)) {
        const auto state = First(*to, [](const Ref<State>& each) { return IsJianYi(each) && !IsKept(each); });
        if (state) to->DelState(state, false);
    }
}

void HaoLing(Unit& me, float) {
    Float(me, Tinted("#6F00D2", "十字军号令"));
    for (Unit* to : ChiShi(me)) ResetFirstInCD(*to, 8);
}

void YingWuXueShe(Unit& me, float) {
    for (Unit* to : me.GetHeroList_ShenQian()) {
        if ((*to)[B::海盗] <= 0) continue;
        for (const auto& skill : to->Skills())
            if (skill->STime_CD_curr < 5) skill->STime_CD_curr = 0;
    }
}

const Talents cleansing(3, [](auto& after) {
    after(0.12f, B::十字军号令·套) = HaoLing;
    after(0.14f, B::十字军净化·套) = JingHua;
    after(0.2f, B::伤口自愈) = [](Unit& me, float) {
        const auto bleeding =
            First(me, [](const Ref<State>& state) { return state->StateName == N::流血 && !IsKept(state); });
        if (bleeding) me.DelState(bleeding, false);
    };
    after(0.23f, B::伤口愈合) = ShangKouYuHe;
    after(0.36f, B::鹦鹉学舌) = YingWuXueShe;
    after(0.44f, B::天赋·舔舐伤口) = [](Unit& me, float) {
        const Ref<State> wound = First(me, IsWound);
        if (!wound) return;
        me.fire.view.Names(me, "舔舐伤口");
        me.DelState(wound, true);
    };
    after(0.46f, B::无) = JingShenZhiZhu;
    after(0.63f, B::艰辛历练) = JianXinLiLian;
    after(0.64f, B::除岁之吼) = ChuSuiZhiHou;
});

// --- Growth and summons ---

void GrowIfAny(Unit& me, std::initializer_list<A> names, float v) {
    for (const A name : names)
        if (me[name] > 0) me.AddShuXingValueByName(name, Round(v));
}
void WuShangChengZhang(Unit& me, float v) { GrowIfAny(me, {A::物伤}, v); }

template <const std::string_view& who, int seconds, int most>
void Call(Unit& me, float) {
    Summon(me, who, seconds, most);
}
constexpr std::string_view kZhiZhu = "蜘蛛精英_蜘蛛精英_100", kLaoHu = "豹精英_豹精英_100_野兽598",
                           kDuShe = "毒蛇精英_毒蛇精英_100_野兽4317";

// Strange growths that are mostly flesh.
template <const std::string_view& who>
void ZiSheng(Unit& me, float) {
    me.DoZhaoHuan({.ZZhaoHuanStr = who,
                   .ZShiChang_chixu = 30,
                   .ZZiZhi_ewai_xue = 5,
                   .ZZiZhi_ewai_lan = 1,
                   .ZZiZhi_ewai_gong = 1,
                   .ZZiZhi_ewai_fang = 1,
                   .ZCount_DieJia = 3});
}

const Talents growth(3, [](auto& after) {
    after(0.02f, B::野性训练) = [](Unit& me, float v) {
        for (Unit* to : me.GetZhaoHuanWuList()) to->AddGong(School::物, Round(v));
    };
    after(0.03f, B::物伤成长) = WuShangChengZhang;
    after(0.03f, B::野蛮生长) = WuShangChengZhang;
    after(0.03f, B::法伤成长) = [](Unit& me, float v) {
        GrowIfAny(me, {A::冰伤, A::火伤, A::奥伤, A::暗伤, A::自然伤, A::神圣伤}, v);
    };
    after(0.62f, B::变异注射) = [](Unit& me, float v) {
        Heal(me, me, "变异注射", School::自然, Round(0.03f * float(me[A::最大血量])));
        Grow(me, {A::自然伤}, Percent(v, me[A::自然伤]));
    };

    after(0.25f, B::生产蜘蛛) = Call<kZhiZhu, 0, 1>;
    after(0.27f, B::召唤老虎) = Call<kLaoHu, 30, 1>;
    after(0.29f, B::召唤毒蛇) = Call<kDuShe, 30, 1>;
    after(0.53f, B::滋生触须) = ZiSheng<roles::kChuXuJingYing>;
    after(0.54f, B::滋生眼棱) = ZiSheng<roles::kYanLeng>;
    after(0.58f, B::亡者冲锋) = [](Unit& me, float) {
        me.DoZhaoHuan(WithZiZhi(0.5f, {.ZZhaoHuanStr = roles::kYouHun, .ZShiChang_chixu = 20, .ZCount_DieJia = 3}));
    };
});

}  // namespace
