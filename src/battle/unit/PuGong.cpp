// The normal attack, from its choice of targets to its hits. Counters and pursuits are normal attacks with a label.
#include <memory>

#include "battle/Fire.h"

namespace {

constexpr std::string_view kLabels[] = {"普攻", "反击", "追击"};

// One attack, for all its hits.
struct Attack {
    Unit::Label label;
    School school;
    Way way;
    int mingZhong;
    UnitId first;
    int sent = 0, arrived = 0;
    int firstDamage = 0;
    std::string log;
};

}  // namespace

void Unit::DoFanJi(Unit& class_gongji) { DoGongJi_PuTong(Label::反击, {&class_gongji}); }
void Unit::DoZhuiJi() { DoGongJi_PuTong(Label::追击); }

void Unit::DoGongJi_PuTong(Label label, const Units& given, bool isWuXiaoHao) {
    if (GetStateCountByStateType(K::禁锢) > 0) return;
    counters.currCount_chufa = 0;
    const Units targets = given.empty() ? GetKeGongJiHeroClassList(gongjiWay_pugong) : given;
    if (targets.empty()) return;
    fire.view.Strikes(*this);
    ++counters.currCount_pugong;
    if (label == Label::普攻) {
        if (!isWuXiaoHao) {
            currCD_GongGong = JiSuanGongGongCD();
            currCD_PuGong += GetCurrSuDu();
        }
        fire.legion.AddJunTuanQiLi(*this, 2);
    }
    const auto attack =
        std::make_shared<Attack>(Attack{label, School::物, gongjiWay_pugong, (*this)[A::命中], targets.front()->id});
    if (bol_canHasLog) Write(&attack->log, *this, "执行了", kLabels[size_t(label)]);
    for (Unit* target : targets) {
        ++attack->sent;
        fire.Fly(*this, *target, attack->school, [this, attack](Unit* to) {
            ++attack->arrived;
            std::string* log = bol_canHasLog ? &attack->log : nullptr;
            if (to && Roll() <= attack->mingZhong) {
                const ShangHai hit = GetShangHaiVal(*to, attack->school, 0, 0, 1, nullptr);
                const JiaXueResult result = to->AddXue(
                    -hit.damage, {.name = kLabels[size_t(attack->label)], .school = attack->school, .from = id});
                Write(log, ",", *to, "受到了", hit.isBaoJi ? "[暴击]" : "", to->isSiWang ? "[死亡]" : "", "<color=red>",
                      hit.damage, "</color>点伤害", result.LogStr);
                const std::string more =
                    ChuLiMingZhongFuJiaXiaoGuo(*to, hit.damage, attack->school, {}, hit.isBaoJi, true);
                Write(log, more);
            } else if (to) {
                Write(log, ",未击中", *to);
            }
            if (log && attack->arrived == attack->sent)
                fire.log.TryAddFireLog(FireLog::kDealt, *this, kLabels[size_t(attack->label)], *log);
        });
    }
}
