// What normal attacks and skills share: how blows are counted, who escapes them, the states they put.
#include "battle/Blows.h"

#include <algorithm>

#include "battle/Formulas.h"
#include "model/YinXiao.h"

void Blow::Begin(Unit& me, const Units& aimedAt) {
    for (const Unit* target : aimedAt) targets.push_back(target->id);
    if (targets.empty() || me.counters.lastGongJi == targets.front()) return;
    me.counters.lastGongJi = targets.front();
    me.counters.leiJiGongJiCount = 0;
}

void Blow::Arrived(const Unit& me, std::string_view name) {
    if (arrived >= sent && me.bol_canHasLog) me.fire.log.TryAddFireLog(FireLog::kDealt, me.HId(), name, line);
}

int MingZhongOn(const Unit& me, const Unit& to, int mingZhong, BeiDong hides) {
    mingZhong -= Round(to[hides]) + Round(to[B::融入自然]);
    for (const BeiDong big : {B::庞然大物, B::恐怖巨物})
        if (me[big] > 0) mingZhong -= 10;
    if (!me.Is(ZhongZu::龙) && me.GetGongGongBeiDong_Di(B::绿龙之威·套) > 0) mingZhong -= 5;
    const int above = me.Level() - to.Level();
    return above > 0 || me[B::克服胆怯] == 0 ? mingZhong + 2 * above : mingZhong;
}

namespace {

constexpr std::string_view kXueZi = "Img_Skill/大靴子";

void PaoSha(Unit& to, const Aim& aim) {
    const auto skill = to[B::抛沙] > 0 ? to.GetSkillZhuDongByName(Z::沙尘爆裂) : Ref<Skill_ZhuDong>();
    if (!skill || skill->STime_CD_curr <= 0) return;
    ShortenCD(*skill, aim.paoSha);
    if (aim.isPuGong) skill->SJiaCheng_ShuXing += to[B::抛沙] / 100;
}

bool TryGuiBi(const Unit& me, Unit& to, const Aim& aim, std::string* log) {
    const bool isWeak = to[B::求生本能] > 0 && to.JiSuanXueLiangBaiFenBi() <= 34;
    if (!Passes((isWeak ? to[B::求生本能] : 0) + to[B::钻地])) return false;
    to.fire.view.Sounds(YinXiao::攻击闪避);
    to.fire.view.Flashes(to, kXueZi);
    Write(log, ",", NameFor(me, to), "规避了攻击");
    PaoSha(to, aim);
    return true;
}

bool TryZhaoJia(Unit& me, Unit& to, std::string* log) {
    if (to[B::密不透风] <= 0 || to.wuQiType != GoodsType::长柄 || !Passes(to[B::密不透风] + to[B::反手一棒]))
        return false;
    to.fire.view.Sounds(YinXiao::攻击格挡);
    FloatBrief(to, "招架");
    Write(log, ",", NameFor(me, to), "招架了攻击");
    if (to[B::反手一棒] <= 0 || !to.IsReady(B::反手一棒, 1)) return true;
    to.DoFanJi(me);
    if (to[B::搏得生机] > 0)
        to.AddXue(int(to[B::搏得生机] * float(to[A::最大血量]) / 100),
                  {.name = "搏得生机", .school = School::自然, .from = to.id});
    return true;
}

}  // namespace

bool Strikes(Unit& me, Unit& to, const Aim& aim, std::string* log) {
    if (Roll() > aim.mingZhong) {
        Float(to, Tinted("#4F4F4F", "未命中"));
        if (aim.isPuGong) me.fire.view.Sounds(YinXiao::攻击未命中);
        Write(log, ",未击中", NameFor(me, to));
        return false;
    }
    if (to.GetStateCountByStateType(K::昏迷) > 0) return true;
    if (TryGuiBi(me, to, aim, log) || TryZhaoJia(me, to, log)) return false;
    if (!Passes(float(aim.shanBi))) return true;
    if (aim.isPuGong) {
        me.fire.view.Sounds(YinXiao::攻击闪避);
        me.fire.view.Flashes(to, kXueZi);
    }
    to.ChuLiShanBiFuJiaXiaoGuo(me);
    Write(log, ",", NameFor(me, to), "闪避了攻击");
    return false;
}

namespace {

// What a state is worth, by its kind and the strength of who puts it.
float StateValue(const Unit& from, const Unit& bearer, const Skill_Stat& state, School school) {
    switch (state.StateType) {
        case K::生命流失:
            return float(bearer.GetShiXueValueByShangHaiType(from, state.StateVal, school));
        case K::伤害:
        case K::护甲:
        case K::抗性:
            return float(from.GetStateValByShangHai(state.StateVal));
        case K::火盾:
        case K::闪电之盾:
        case K::生命护盾: {
            const auto value = float(Round(state.StateVal * float(from.GetGong(school))));
            return state.StateVal > 0 ? std::max(value, 10.f) : state.StateVal < 0 ? std::min(value, -10.f) : value;
        }
        default:
            return state.StateVal;
    }
}

}  // namespace

void PutState(Unit& me, Unit& target, const Skill_Stat& state, std::string* log) {
    if (!Passes(float(state.StateGaiLv))) return;
    Unit& bearer = state.SDuiXiang == "自身" ? me : target;
    const School school = SchoolOf(state.ShangHaiType);
    const int asked = Round(StateValue(me, bearer, state, school));
    const NewState put{.type = state.StateType,
                       .name = state.StateName,
                       .seconds = state.StateSeconds_tot,
                       .value = float(asked),
                       .school = school,
                       .from = me.id,
                       .duiXiang = state.SDuiXiang,
                       .icon = state.SImage_Name,
                       .fuJia = &state.SFuJiaMsgList};
    const std::string_view refused = bearer.AddState(put);
    // Some poison more strongly, and withering heals the undead.
    const int value = refused.empty() ? Round(bearer.states.back()->StateVal) : asked;
    if (put.type == K::生命流失 && asked < 0 && school == School::自然 && Passes(me[B::天赋·致命毒药]))
        bearer.AddState(put);
    Write(log, ",", bearer, "获得了状态", Olive(state.StateName));
    if (value > 0) Write(log, Green("+", value));
    if (value < 0) Write(log, Red(value));
    Write(log, refused);
}

void LogHit(std::string* log, const Unit& me, const Unit& to, int damage, bool isBaoJi, bool isGeDang,
            const JiaXueResult& result) {
    Write(log, ",", NameFor(me, to), "受到了", isBaoJi ? "[暴击]" : "", isGeDang ? "[格挡]" : "",
          to.isSiWang ? "[死亡]" : "", Red(damage), "点伤害", result.LogStr);
}

bool HasFallen(Unit& me, Unit& to) {
    if (!to.isSiWang) return false;
    me.ChuLiZhuiJiCheck(Unit::After::击杀);
    me.ChuLiJiShaFuJiaXiaoGuo(to);
    return true;
}

void GainNuQi(Unit& me, int base) {
    if (me.ZhiYe() == ZhiYe::战士) me.AddNuQi(base + Percent(me[B::狂暴姿态], base));
}

void GainKuiZeng(Unit& me) {
    if (me[B::女巫馈赠] > 0) me.AddLan(Percent(me[B::女巫馈赠], me[A::最大蓝量]), "女巫馈赠");
}
