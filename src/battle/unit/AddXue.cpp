// The one road by which hit points change, and the part of it that heals.
#include <algorithm>

#include "battle/Formulas.h"
#include "battle/Roles.h"
#include "battle/XueChange.h"
#include "catalogues/Skill_BaseManager.h"
#include "model/GuanQia.h"
#include "model/TanSuo.h"
#include "model/YinXiao.h"

// Also of the fallen, whose last blow still flies.
static bool IsFollowed(const Unit* unit) { return unit && unit->bol_canHasLog; }

XueChange::XueChange(Unit& me, int amount, const Cause& cause)
    : me(me),
      cause(cause),
      name(cause.name.empty() ? "普攻" : cause.name),
      text(cause.text.value_or(name)),
      asked(amount),
      amount(amount),
      hitter(me.fire.board.FindActive(cause.from)),
      from(hitter && hitter->GetFrom() ? hitter->GetFrom() : hitter),
      fromId(from ? from->id : cause.from),
      isRead(IsFollowed(&me) || IsFollowed(me.fire.board.FindRemembered(cause.from)) || IsFollowed(from)) {}

int ForBeginners(const Unit& me, int amount) {
    const int level = me.fire.player.ULevel_jindu;
    return me.side == Side::我 && level < 50 ? Round((1 - float(50 - level) / 100) * float(amount)) : amount;
}

JiaXueResult Unit::AddXue(int addValue, const Cause& cause) {
    const Fire::Nesting nesting(fire);
    if (addValue == 0 || isSiWang || nesting.IsTooDeep()) return {isSiWang, 0, std::string(kWuXiao)};
    if (addValue < 0 && registry[B::相位转换] > 0 && !IsReady(B::相位转换, 0.1f)) return {false, 0, "[相位转换]"};
    XueChange change(*this, addValue, cause);
    change.amount = ForBeginners(*this, addValue);
    return change.amount > 0 ? Heal(change) : Hurt(change);
}

namespace {

void ChuLiSiWangJiaoYi(XueChange& heal) {
    const Fire& fire = heal.me.fire;
    if (heal.me.side != Side::我 || fire.run.TGuanQiaObj->GName != roles::kChaFang || !fire.FuBen("副本·死亡教义") ||
        Skill_BaseManager::CreateSkill_ZhuDongByName(heal.name, 1))
        return;
    heal.amount = Round((1 - std::min(fire.FuBenValue("副本·死亡教义"), 95.f) / 100) * float(heal.amount));
}

// What weakens a heal. False: nothing is left of it.
bool Weaken(XueChange& heal) {
    Unit& me = heal.me;
    ChuLiSiWangJiaoYi(heal);
    if (me.side == Side::我 && heal.from == &me)
        heal.amount = Round((1 - double(me.fire.FuBenValue("副本·巨龙威压")) / 100) * heal.amount);
    if (me.GetStateCountByStateType(K::抗拒) > 0) heal.amount /= 2;
    if (me.counters.totCount_zhisichuangshang > 0)
        heal.amount = Round((1 - 0.1f * float(me.counters.totCount_zhisichuangshang)) * float(heal.amount));
    if (heal.cause.school == School::神圣 && me[B::邪能防护] > 0) heal.amount /= 2;
    if (heal.amount <= 0) return false;
    if (heal.from && (*heal.from)[B::心浮气躁] > 0) heal.amount = Round(0.4f * float(heal.amount));
    return true;
}

// What a heal brings beyond the maximum. Returns what became shield.
int Overflow(XueChange& heal) {
    Unit& me = heal.me;
    const int room = std::max(me[A::最大血量] - me.xue, 0);
    const int overflow = heal.amount - room;
    if (overflow <= 0) return 0;
    if (me.Is(ZhongZu::鱼人) && heal.hitter && heal.hitter != &me && heal.hitter->model[B::潮汐祭祀] > 0)
        me.AddGong(me.GetMaxGong(), Percent(heal.hitter->model[B::潮汐祭祀], overflow));
    if (heal.cause.yiChuZhuanDun) {
        heal.amount = room;
        return me.AddDun(overflow, "血量溢出转盾量");
    }
    if (!heal.from || (*heal.from)[B::特色·精神守护] <= 0 || me.dun >= 500) return 0;
    const int shielded = Percent((*heal.from)[B::特色·精神守护], overflow);
    if (shielded < 1) return 0;
    heal.amount = room;
    return me.AddDun(shielded, "特色·精神守护");
}

void LogHeal(const XueChange& heal, int shielded) {
    const Unit& me = heal.me;
    me.fire.log.TryAddShangHaiTongJi(heal);
    if (!me.bol_canHasLog || heal.name == "自然恢复血量") return;
    std::string line;
    Write(&line, me, "因", Navy(heal.name), "获得了 ", Green(heal.amount), " 点治疗");
    if (shielded > 0) Write(&line, "[", Blue(shielded), "转护盾]");
    if (heal.from) Write(&line, "[来自", *heal.from, "]");
    me.fire.log.TryAddFireLog(FireLog::kTaken, me.HId(), heal.name, line);
}

}  // namespace

JiaXueResult Heal(XueChange& heal) {
    Unit& me = heal.me;
    if (!Weaken(heal)) return {false, 0, std::string(kWuXiao)};
    const int shielded = Overflow(heal);
    if (heal.cause.isShown) me.fire.view.Counts(heal);
    if (heal.amount > 2 * me.fire.player.UHeroLevel) me.fire.view.Sounds(YinXiao::恢复轻);
    me.xue = std::min(me.xue + heal.amount, me[A::最大血量]);
    me.Changed();
    LogHeal(heal, shielded);
    if (heal.amount != heal.asked) heal.Note("实际", Olive(heal.amount));
    if (shielded > 0) heal.Note(shielded, "转盾");
    return {false, heal.amount, heal.notes.empty() ? "" : Str("[", heal.notes, "]")};
}

void Unit::AddXue_chixu(int addValue, int seconds, UnitId from) {
    if (seconds < 2) return;
    State share;
    share.StateVal = float(addValue / (seconds / 2));
    const bool heals = share.StateVal > 0;
    share.StateName = heals ? "回血" : "扣血";
    share.SImage_Name = heals ? "治疗波" : "流血";
    share.StateSeconds_tot = share.StateSeconds_curr = seconds;
    share.from = from;
    list_chixukouxue.push_back(share);
}
