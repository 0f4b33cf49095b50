// Damage on its way to the hit points: what voids or softens it, the shield, what follows from their loss, and death.
#include <algorithm>

#include "battle/Formulas.h"
#include "battle/XueChange.h"
#include "model/GuaiWu.h"
#include "model/GuanQia.h"
#include "model/TanSuo.h"
#include "model/YinXiao.h"

namespace {

Tag WuDi(XueChange& hurt) {
    if (hurt.me.GetStateCountByStateType(K::无敌) == 0) return {};
    Float(hurt.me, Purple("免疫"));
    return "[免疫]";
}

// Immunity to a school. The mighty break through it, and fire and ice of another world.
Tag MianYi(XueChange& hurt) {
    constexpr BeiDong kMianYi[] = {B::无,       B::免疫物伤, B::免疫自然伤, B::免疫冰伤,
                                   B::免疫火伤, B::免疫奥伤, B::免疫暗伤};
    const School school = hurt.cause.school;
    if (school == School::无 || size_t(school) >= std::size(kMianYi)) return {};
    const Unit& me = hurt.me;
    if (me[kMianYi[size_t(school)]] <= 0 && (school == School::物 || me[B::免疫法伤] <= 0)) return {};
    if (const Unit* from = hurt.from) {
        const bool isFire = school == School::火;
        if (from->GuaiWuType() >= GuaiWu::强敌 ||
            ((isFire || school == School::冰 || school == School::暗) && (*from)[B::异界冰火] != 0) ||
            (isFire && ((*from)[B::异界之火] != 0 || me[B::永恒烈焰] != 0)))
            return {};
    }
    Float(me, "<color=#5B00AE>免疫", NameOf(school), "伤</color>");
    return "[免疫]";
}

Tag HuChiHaiSai(XueChange& hurt) {
    Unit* eater = hurt.me.side == Side::我 ? hurt.me.fire.sides.GetTeShuLeiObj(B::胡吃海塞, Side::我) : nullptr;
    if (!eater) return {};
    const int eaten = Percent(eater->model[B::胡吃海塞], hurt.Hit());
    hurt.amount += eaten;
    eater->counters.val_huchihaisai += eaten;
    return {};
}

int Less(int amount, int percent) { return percent < 1 ? amount : Round((1 - float(percent) / 100) * float(amount)); }
int FuBenJiaChengOf(const Unit& me) { return me.side == Side::我 ? me.fire.run.TFuBenJiaCheng : 0; }

// A share less. Ends what is nothing then.
Tag Lessen(XueChange& hurt, int percent) {
    if (percent < 1) return {};
    hurt.amount = Less(hurt.amount, percent);
    return hurt.amount >= 0 ? "[被减免]" : Tag();
}
Tag RenXing(XueChange& hurt) { return Lessen(hurt, hurt.me[A::韧性]); }
Tag FuBenJiaCheng(XueChange& hurt) { return Lessen(hurt, FuBenJiaChengOf(hurt.me)); }

Tag ZhiFaZhe(XueChange& hurt) {
    if (hurt.from && hurt.amount < 0 && hurt.amount > -40 &&
        hurt.from->GetGongGongBeiDongValueBySkillName(B::执法者·套) > 0)
        hurt.amount = -40;
    return {};
}

Tag LaoBingBuXiu(XueChange& hurt) {
    const float v = hurt.me[B::老兵不朽];
    if (v > 0 && hurt.Hit() <= Percent(v, hurt.me[A::物伤])) hurt.amount = -1;
    return {};
}

struct Step {
    std::string_view name;
    Tag (*act)(XueChange&);
};
constexpr Step kSteps[] = {{"无敌", WuDi},
                           {"免疫", MianYi},
                           {"胡吃海塞", HuChiHaiSai},
                           {"韧性减免", RenXing},
                           {"副本加成", FuBenJiaCheng},
                           {"执法者·套", ZhiFaZhe},
                           {"老兵不朽", LaoBingBuXiu},
                           {"救命", TryJiuMing}};

// --- The shield ---

void BreakShield(Unit& me, School school) {
    me.dun = 0;
    if (me[B::破盾重圆] > 0 && school != School::物 && me.IsReady(B::破盾重圆, 1)) me.dun = Round(me[B::破盾重圆]);
    if (me[B::天赋·潮汐庇佑] > 0) me.AddLan(Round(me[B::天赋·潮汐庇佑]), "潮汐庇佑", true);
    if (const float v = me.model[B::破盾之殇]; v > 0)
        for (Unit* enemy : me.GetClassListByTiaoJian_Di({.pick = Pick::最高蓝量百分比}))
            enemy->AddLan(-Percent(v, (*enemy)[A::最大蓝量]), "破盾之殇");
    if (me[B::灵魂护罩] > 0 && me.IsReady(B::灵魂护罩, 1)) me.TryDoGongJi_SKill_ForOtherByName(Z::暗影箭雨, 10);
    if (Unit* moon = me.fire.sides.GetReadyTeShuLeiObj(B::月神祈祷, me.side, 1)) moon->DoXingGuangZhuiLuo();
    me.DoNengLiangChongJi();
}

void ChuLiHuDun(XueChange& hurt, std::string* line) {
    Unit& me = hurt.me;
    if (me.dun <= 0 || hurt.amount >= 0) return;
    if (me.dun >= hurt.Hit()) {
        if (me.fire.run.TSuDu_curr < 4) Float(me, "吸收");
        me.dun -= hurt.Hit();
        hurt.amount = 0;
        Write(line, "[全部被盾吸收]");
        return hurt.Note("{盾吸收全部}");
    }
    hurt.amount += me.dun;
    Write(line, "[", Blue(me.dun), "点被盾吸收]");
    hurt.Note("盾吸收", me.dun);
    Guard("破盾", [&] { BreakShield(me, hurt.cause.school); });
}

// --- What the loss sets off ---

void ChuLiBianShen(Unit& me, int before, int now) {
    struct Form {
        BeiDong name;
        int percent;
    };
    for (const auto& [name, percent] :
         {Form{B::荒野恐狼, 80}, Form{B::荒野巨树, 50}, Form{B::恐怖巨虎, 30}, Form{B::恐怖巨蛇, 30}})
        if (me[name] > 0 && before > percent && now <= percent) me.DoBianShen2(NameOf(name));
}

void ChuLiJieDuan(Unit& me, int now) {
    constexpr int kPercents[] = {70, 50, 30};
    for (int phase = 1; phase <= 3; ++phase)
        if (now <= kPercents[phase - 1] && me.counters.currJieDuan_precent < phase) {
            me.counters.currJieDuan_precent = phase;
            me.DoEvent_JieDuan(phase);
        }
}

// Who would fall, and lives on with one hit point.
void ChuLiBinLinSiWang(XueChange& hurt) {
    Unit& me = hurt.me;
    if (me[B::垂死挣扎] > 0 && !std::exchange(me.counters.bol_isChuFaBinLinSiWang, true)) {
        me.xue = 1;
        me.PutOnSelf(K::不灭, "不灭", Round(me[B::垂死挣扎]), School::神圣, 0, "不灭");
        hurt.Note("垂死挣扎");
    }
    if (me.GetStateCountByStateType(K::不灭) > 0 || me[B::永恒不灭] > 0) {
        me.xue = 1;
        hurt.Note("永恒不灭");
    }
    const float v = me[B::生死相依];
    if (v <= 0) return;
    const Units bound = me.fire.board.Getone_hero_prefabListBySkillName(B::生死相依, me.side);
    if (std::ranges::none_of(bound, [&](const Unit* each) { return float(each->JiSuanXueLiangBaiFenBi()) >= v; }))
        return;
    me.xue = 1;
    hurt.Note("生死相依");
}

bool IsNovice(const Unit& me) {
    return me.HId() == me.fire.player.UHeroId && me.fire.run.TGuanQiaObj->GName.starts_with("新兵试炼");
}

// Takes the hit points. Returns a tag if something sets them anew.
Tag Take(XueChange& hurt) {
    Unit& me = hurt.me;
    const int before = me.JiSuanXueLiangBaiFenBi();
    me.xue += hurt.amount;
    me.Changed();
    if (hurt.amount < -2 * me.fire.player.UHeroLevel) me.fire.view.Sounds(YinXiao::扣血);
    const int now = me.JiSuanXueLiangBaiFenBi();
    Guard("变身", [&] { ChuLiBianShen(me, before, now); });
    Guard("阶段性事件", [&] { ChuLiJieDuan(me, now); });
    if (me[B::不灭金身] > 0 && me.JiSuanXueLiangBaiFenBi() <= 49) {
        me.xue = Round(0.5f * float(me[A::最大血量]));
        return "[不灭金身]";
    }
    if (me.xue <= 0 && IsNovice(me)) {
        me.xue = me[A::最大血量];
        return "[新手保护]";
    }
    if (me.xue <= 0) Guard("濒临死亡", [&] { ChuLiBinLinSiWang(hurt); });
    if (me.xue > 0 && me.model[B::影遁] > 0 && before >= 31 && now <= 29)
        me.PutOnSelf(K::隐身, "隐身", Round(me.model[B::影遁]), School::自然);
    return {};
}

}  // namespace

Skill_Stat Unit::GetShown(const Skill_Stat& state) const {
    Skill_Stat shown = state;
    if (state.StateType != K::生命流失 && state.StateType != K::生命护盾) return shown;
    const int amount = ForBeginners(*this, Round(state.StateVal));
    shown.StateVal = float(amount < 0 ? Less(Less(amount, (*this)[A::韧性]), FuBenJiaChengOf(*this)) : amount);
    return shown;
}

JiaXueResult Hurt(XueChange& hurt) {
    Unit& me = hurt.me;
    const auto end = [&](Tag tag) { return JiaXueResult{me.isSiWang, 0, std::string(tag)}; };
    for (const Step& step : kSteps) {
        Tag tag;
        Guard(step.name, [&] { tag = step.act(hurt); });
        if (!tag.empty()) return end(tag);
        if (me.isSiWang) return end(kWuXiao);  // something that a step set off has killed it
    }
    me.fire.view.Suffers(me, hurt.hitter, hurt.name, hurt.Hit());
    me.fire.log.TryAddShangHaiTongJi(hurt);
    std::string text;
    std::string* line = me.bol_canHasLog ? &text : nullptr;
    Write(line, me, "因", Brown(hurt.name), "受到了 ", Red(hurt.Hit()), " 点伤害");
    if (hurt.from) Write(line, "[来自", *hurt.from, "]");
    ChuLiHuDun(hurt, line);
    if (me.isSiWang) return end(kWuXiao);
    if (hurt.amount != hurt.asked) hurt.Note("实际", Olive(hurt.Hit()));
    if (hurt.amount != 0 && hurt.cause.isShown) me.fire.view.Counts(hurt);
    if (const Tag tag = Take(hurt); !tag.empty()) return end(tag);
    if (me.xue <= 0 && !me.isSiWang) Die(hurt, line);
    if (line) me.fire.log.TryAddFireLog(FireLog::kTaken, me.HId(), hurt.name, *line);
    return {me.isSiWang, hurt.amount, hurt.notes.empty() ? "" : Str("[", hurt.notes, "]")};
}
