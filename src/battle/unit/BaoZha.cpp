// Units that burst: whom the blast strikes, and what one blast sets off elsewhere.
#include <algorithm>
#include <ranges>

#include "battle/Fire.h"
#include "battle/Formulas.h"
#include "catalogues/Skill_BaseManager.h"
#include "model/Hero.h"
#include "model/YinXiao.h"

namespace {

constexpr int kMostTargets = 9;

class BaoZha {
public:
    BaoZha(Unit& me, BeiDong name, School school, UnitId from) : me(me), name(name), school(school), from(from) {}

    // `act` gets each of the enemies, the last first.
    template <class Act>
    void Burst(Act act) {
        me.fire.view.Explodes(me);
        me.fire.view.Sounds(YinXiao::爆炸);
        Write(line, me, "释放了", NameOf(name));
        const Units targets = me.GetKeGongJiHeroClassList(Way::顺位, kMostTargets);
        for (Unit* to : targets | std::views::reverse) act(*to);
    }
    // What the target's resistance leaves of it. False: nothing.
    bool Strike(Unit& to, int amount) {
        const int damage = me.GetJiSuanResult_fa(to, school, amount);
        if (damage > 0) Hurt(to, damage);
        return damage > 0;
    }
    void Hurt(Unit& to, int damage) {
        const auto result = to.AddXue(-damage, {.name = NameOf(name), .school = school, .from = from});
        me.fire.view.Explodes(to);
        Write(line, "，对", to, "造成", Red(damage), "点", NameOf(school), "伤", result.LogStr);
    }
    void PutShiXue(Unit& to, std::string_view state) {
        const std::string_view refused = to.AddState_ShiXue(me, state, 12, -0.6f, school);
        Write(line, "，并附加了", state, "状态", refused);
    }
    void Log(std::string_view text, std::string_view refused) { Write(line, text, refused); }
    // After everything that it has set off.
    void End() {
        if (line) me.fire.log.TryAddFireLog(FireLog::kDealt, writer, NameOf(name), text);
    }

private:
    Unit& me;
    const BeiDong name;
    const School school;
    const UnitId from;
    const std::string_view writer = me.owner ? me.fire.board.HIdOf(me.owner) : me.HId();  // a summon's deeds are told
    std::string text;                                                                     // with its owner's
    std::string* const line = me.fire.log.Follows(writer) ? &text : nullptr;
};

void BurstOfSchool(Unit& me, BeiDong name, School school, UnitId from) {
    if (me[name] <= 0) return;
    BaoZha blast(me, name, school, from);
    const int amount = Percent(me[name], me.GetGong(school));
    blast.Burst([&](Unit& to) { blast.Strike(to, amount); });
    blast.End();
}

// A burst of one's own kind is heard by whoever lives on them.
Unit* OtherHolder(const Unit& me, Sides::TeShu passive) {
    Unit* holder = me.fire.sides.GetTeShuLeiObj(passive, me.side);
    return holder == &me ? nullptr : holder;
}

void FollowZiBao(Unit& me) {
    if (Unit* owner = me.GetFrom(); owner && (*owner)[B::爆破狂人·套] > 0)
        for (const auto& skill : owner->Skills())
            if (std::string_view(skill->SName).starts_with("放置")) ShortenCD(*skill, 2);
    if (Unit* holder = OtherHolder(me, B::烟火盛宴))
        holder->AddShuXingValueByName(A::火伤, Round(holder->model[B::烟火盛宴]));
    if (Unit* holder = OtherHolder(me, B::爆破艺术)) holder->DoZiBao(holder->id);
}

void FollowDuBao(Unit& me, UnitId from) {
    const Sides& sides = me.fire.sides;
    if (Unit* holder = sides.GetReadyTeShuLeiObj(B::自然分流, me.side, 0.5f))
        holder->TryDoGongJi_SKill_ForOtherByName(Z::喷吐毒液, 8);
    if (me[B::酸性爆裂] > 0 && Roll() <= 30 && me.IsReady(B::酸性爆裂, 0.5f)) me.DoDuBao(from, 0);
    if (Unit* holder = OtherHolder(me, B::异种毒囊);
        holder && me[B::异种毒囊] == 0 && holder->IsReady(B::异种毒囊, 0.5f))
        holder->DoDuBao(holder->id, 0);
    if (Unit* holder = sides.GetTeShuLeiObj(B::血肉回响·套, me.side))
        if (const auto burst = Skill_BaseManager::CreateSkill_BeiDongByName(NameOf(B::血爆), 8))
            holder->DoXueBao(burst->SValue, holder->id);
}

}  // namespace

void Unit::DoAnYingBaoZha(UnitId from) { BurstOfSchool(*this, B::暗影爆炸, School::暗, from); }
void Unit::DoAoShuBaoPo(UnitId from) { BurstOfSchool(*this, B::奥术爆破, School::奥, from); }

void Unit::DoZiBao(UnitId from) {
    if (registry[B::自爆] <= 0) return;
    BaoZha blast(*this, B::自爆, School::火, from);
    const int amount = Percent(registry[B::自爆], GetGong(School::火));
    blast.Burst([&](Unit& to) {
        if (blast.Strike(to, amount) && Roll() <= 30) blast.PutShiXue(to, N::燃烧);
    });
    FollowZiBao(*this);
    blast.End();
}

void Unit::DoDuBao(UnitId from, float forced) {
    const float value = forced > 0 ? forced : registry[B::毒爆];
    if (value <= 0) return;
    BaoZha blast(*this, B::毒爆, School::自然, from);
    int amount = Percent(value, GetGong(School::自然));
    for (const float more : {GetGongGongBeiDongValueBySkillName(B::远古之怒), registry[B::酸性爆裂]})
        if (more > 0) amount += Percent(more, amount);
    blast.Burst([&](Unit& to) {
        if (blast.Strike(to, amount)) blast.PutShiXue(to, N::中毒);
    });
    FollowDuBao(*this, from);
    blast.End();
}

void Unit::DoXueBao(float baiFenBi, UnitId from) {
    BaoZha blast(*this, B::血爆, School::神圣, from);
    const int max = GetShuXingValueByName(A::最大血量);
    const int own = registry[B::血肉爆破] > 0 ? Percent(registry[B::血肉爆破], max) : 0;
    const int most = (registry[B::血毒] > 0 ? 10000 : 1000) * (registry[B::汁液破碎] > 0 ? 2 : 1);
    int damage = std::min(Percent(baiFenBi, max), most);
    if (registry[B::死亡冲锋] > 0) damage = Round((registry[B::死亡冲锋] / 100 + 1) * float(damage));
    if (own > 0) AddXue(-own, {.name = NameOf(B::血肉爆破), .school = School::自然, .from = id, .isShown = false});

    const float curse = fire.sides.GetGongGongBeiDongValueBySkillName(B::鲜血诅咒, side);
    const Unit* fed = fire.sides.GetTeShuLeiObj(B::鲜血供养, side);
    blast.Burst([&](Unit& to) {
        if (damage < 1) return;
        blast.Hurt(to, damage + own);
        if (curse > 0 && GetPanDingResult(K::混乱, curse, to)) {
            const std::string_view refused =
                to.AddState({.type = K::混乱, .name = N::混乱, .seconds = 5, .school = School::自然, .from = id});
            blast.Log("，因鲜血诅咒附加了混乱状态", refused);
        }
        if (!fed) return;
        for (const auto& skill : fed->Skills())
            skill->SJiaCheng_ShuXing = std::min(skill->SJiaCheng_ShuXing + fed->model[B::鲜血供养], 400.f);
    });
    blast.End();
}
