// A unit's binding, its clocks, and what it decides to do.
#include "battle/Unit.h"

#include <algorithm>

#include "battle/Fire.h"
#include "battle/Rules.h"
#include "game/heroes/HeroNames.h"
#include "model/FireModel.h"
#include "model/GuaiWu.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/TanSuo.h"

namespace {

// The rest of a list of points after a second, which takes some from each.
template <class Points>
void Fade(Points& points, int loss) {
    std::erase_if(points, [&](const auto& each) { return each.second <= loss; });
    for (auto& each : points) each.second -= loss;
}

}  // namespace

Unit::Unit(Fire& fire, UnitId id, const FireModel& model)
    : fire(fire),
      id(id),
      side(SideOf(model.HGuanXi)),
      owner(fire.board.IdOf(model.HFromHeroId)),
      row(model.HRowNum),
      column(model.HColNum),
      talentClocks{{{2, {2 * kSecond, Clock::kLong}},
                    {3, {3 * kSecond, Clock::kLong}},
                    {5, {5 * kSecond, Clock::kLong}},
                    {8, {8 * kSecond, Clock::kLong}},
                    {10, {10 * kSecond, Clock::kLong}},
                    {15, {15 * kSecond, Clock::kLong}}}} {
    HShiChang_cunhuo = model.HShiChang_cunhuo;
    HShiChang_cunhuo_curr = model.HShiChang_cunhuo_curr;
    HXue_ChuShi = model.HXue_ChuShi;
    Bind(model);
    currZhiYe_base = hero->HZhiYe;
    bol_canHasLog = fire.log.Follows(HId());
    const GuanQia& guanQia = *fire.run.TGuanQiaObj;
    if (side == Side::敌 && guanQia.GNanDu == 0 && guanQia.GName.starts_with("新兵试炼"))  // recruits get an easy start
        AddState({.type = K::生命流失, .name = N::流血, .seconds = 99, .value = -30, .school = School::物});
    if (side == Side::我) YingYongLianXie();
    Ring(Talents::kOnce);
}

void Unit::Bind(const FireModel& model) {
    hero = model.HObj;
    label = HeroManager::GetHeroShowName(*hero, true);
    wuQiType = model.HWuQiType;
    hanHua_chuchang = model.FHanHua_chuchang;
    hanHua_siwang = model.FHanHua_siwang;
    hanHua_jisha = model.FHanHua_jisha;
    xue = model.HXue_curr;
    dun = model.HDun_curr;
    lan = model.HLan_curr;
    nuQi = model.HNuQi_curr;
    nengLiang = model.HNengLiang_curr;
    ZhaiLuBeiDongList(model);
    Changed();
}

void Unit::YingYongLianXie() {
    const auto& bond = fire.player.lObj_lianxie;
    if (!bond) return;
    if (bond->LShuXing_Name_zhu == "增伤") counters.val_zengshang_temp += bond->LShuXing_Value_zhu;
    if (bond->LShuXing_Name_zhu == "减伤") counters.val_jianshang_temp += bond->LShuXing_Value_zhu;
    const auto add = [&](std::string_view name, int value) {
        if (const auto* shuXing = shuxing::Find(name)) shuXing->Add(*hero->HShuXingObj_EWai, value);
    };
    add(bond->LShuXing_Name_fu, bond->LShuXing_Value_fu);
    add(bond->LShuXing_Name_ci, bond->LShuXing_Value_ci);
}

Unit* Unit::GetFrom() const { return owner ? fire.board.Find(owner) : nullptr; }

void Unit::Changed() { isChanged = true; }

void Unit::Later(float seconds, std::function<void()> task) {
    ++waiting;
    fire.Later(seconds, [this, task = std::move(task)] {
        --waiting;
        task();
    });
}

void Unit::Tick(int sixtieths) {
    currGongJiJianGe += Seconds(sixtieths);
    TickCast(sixtieths);
    TickCD(sixtieths);
    if (clock_333.Rings(sixtieths)) CheckAction();
    if (clock_555.Rings(sixtieths)) TryDoBengDai();
    if (clock_1.Rings(sixtieths)) CountSecond();
    for (auto& [period, clock] : talentClocks)
        if (clock.Rings(sixtieths)) Ring(period);
}

void Unit::TickCD(int sixtieths) {
    if (const int passed = clock_100.Rings(sixtieths)) CountDown(Seconds(passed));
}

void Unit::TickCast(int sixtieths) {
    if (!casting.isRunning) return;
    casting.seconds += Seconds(sixtieths);
    if (clock_cast.Rings(sixtieths) && !CheckSkillCanDo(*casting.skill, casting.targets)) return CheXiaoGongJi_Skill();
    if (casting.seconds < casting.skill->STime_shifa) return;
    const Casting done = std::exchange(casting, {});
    DoGongJi_Skill_now(done.skill, done.targets, false);
    Changed();
}

void Unit::CountDown(float seconds) {
    for (float* cooldown : {&currCD_GongGong, &currCD_PuGong, &currCD_Skill})
        *cooldown = std::max(*cooldown - seconds, 0.f);
    std::erase_if(dic_NeiZhiCD, [&](const auto& each) { return each.second <= seconds; });
    for (auto& each : dic_NeiZhiCD) each.second -= seconds;
    for (const auto& skill : Skills()) ShortenCD(*skill, seconds);
}

void Unit::CountSecond() {
    Fade(dic_kongzhiState, 5);
    Fade(dic_stat_dikang, 2);
    for (size_t i = states.size(); i-- > 0;) {
        if (i >= states.size()) continue;  // the end of one can end others
        const auto state = states[i];
        state->StateSeconds_curr = std::max(state->StateSeconds_curr - 1, 0.f);
        if (state->StateSeconds_curr == 0) DelState(state, true);
    }
    std::erase_if(list_chixukouxue, [](State& change) { return --change.StateSeconds_curr <= 0; });
    if (HShiChang_cunhuo > 0 && HShiChang_cunhuo <= ++HShiChang_cunhuo_curr) {
        Unit* from = GetFrom();
        DoXiaoWang(from ? from : this, "存活时间到期");
    }
    if (HBianXing_shichang > 0 && --HBianXing_shichang <= 0) QuXiaoBianXing();
    Ring(1);
    Changed();
}

void Unit::Ring(int period) {
    for (const Talents::Row& talent : Talents::Of(period)) {
        const BeiDong name = talent.name;
        if (name != BeiDong::无 && registry[name] <= 0 && model[name] <= 0) continue;
        const auto act = [this, &talent] {
            Guard(NameOf(talent.name), [&] {
                const float v = registry[talent.name] > 0 ? registry[talent.name] : model[talent.name];
                if (v > 0 || talent.name == BeiDong::无) talent.act(*this, v);  // it may be gone by now
            });
        };
        if (talent.delay == 0) act();
        else Later(talent.delay, act);
    }
}

std::string_view Unit::HId() const { return hero->HId; }
const Text& Unit::Name() const { return hero->HName; }
const Text& Unit::Model() const { return hero->HName_model; }
const Text& Unit::ZhongZu() const { return hero->HSort; }
const Text& Unit::ZhiYe() const { return hero->HZhiYe; }
int Unit::Level() const { return hero->HLevel; }
int Unit::PinJie() const { return hero->HPinJie; }
int Unit::XueMai() const { return hero->HXueMai; }
int Unit::LingDaoLi() const { return hero->HLingDaoLi; }
int Unit::GuaiWuType() const { return hero->HGuaiWuType; }
const List<Ref<Skill_ZhuDong>>& Unit::Skills() const { return hero->HSkillList_ZhuDong; }
bool Unit::CheckIsZhaoHuanWu() const { return owner && hero->HGuaiWuType != GuaiWu::编外; }

void Unit::CheckAction() {
    if (!CheckCanXingDong(Doing::任何)) return;
    if (CheckCanXingDong(Doing::技能))
        if (const auto skill = CheckAndGetSkillZhuDongObj()) return DoGongJi_Skill(skill);
    if (CheckCanXingDong(Doing::普攻) && currCD_PuGong <= 0) DoGongJi_PuTong();
}

bool Unit::CheckCanXingDong(Doing doing) const {
    if (!IsActive() || registry[B::死物] > 0 || CheckNeiZhiCD("无法行动") || currCD_GongGong > 0 || casting.isRunning ||
        GetStateCountByStateType(K::昏迷) > 0)
        return false;
    switch (doing) {
        case Doing::任何:
            return true;
        case Doing::普攻:
            return GetStateCountByStateType(K::禁锢) == 0 && hero->HIsJinYongPuGong != 1;
        case Doing::技能:
            return GetStateCountByStateType(K::混乱) == 0 && GetStateCountByStateType(K::封印) == 0 &&
                   registry[B::剑道] <= 0;
    }
    return true;
}
