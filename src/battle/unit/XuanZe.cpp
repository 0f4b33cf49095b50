// Which skill a unit uses, and what that costs.
#include <algorithm>
#include <ranges>
#include <tuple>

#include "battle/Blows.h"
#include "battle/Roles.h"
#include "game/skills/SkillLists.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/TanSuo.h"
#include "model/ZhiYe.h"

namespace {

using ZhuDong = Skill_ZhuDong;

bool IsZhaoHuan(const ZhuDong& skill) { return SkillManager::CheckSkillIsZhaoHuan(skill); }

bool CanEverPay(const Unit& me, int cost) { return cost <= (zhiye::PaysWithMana(me.ZhiYe()) ? me[A::最大蓝量] : 100); }

// A skill's place in the order that the player has given; behind all of them without one.
int PlaceInOrder(std::string_view order, std::string_view name) {
    int place = 0;
    for (const auto& part : std::views::split(order, ',')) {
        if (std::string_view(part.begin(), part.end()) == name) break;
        ++place;
    }
    return place;
}

bool NeedsTargets(const ZhuDong& skill) {
    using namespace SkillSort;
    constexpr std::string_view sorts[] = {伤害, 治疗, 增益, 减益, 护盾, 法力};
    return std::ranges::count(sorts, std::string_view(skill.SSort)) > 0;
}

}  // namespace

Ref<ZhuDong> Unit::CheckAndGetSkillZhuDongObj() {
    if (!CheckCanXingDong(Doing::任何)) return {};
    casting.targets.clear();
    const bool isJinGu = GetStateCountByStateType(K::禁锢) > 0, isFengYin = GetStateCountByStateType(K::封印) > 0;
    const auto isReady = [&](const ZhuDong& skill) {
        if (skill.SIsJinYong == 1 || skill.STime_CD_curr > 0 || (skill.STime_shifa == 0 && currCD_Skill > 0))
            return false;
        return !(skill.SType_shanghai == ShangHaiType::物 ? isJinGu : isFengYin);
    };
    const auto& skills = Skills();
    // Summons come first: a unit saves up for them.
    const bool isZhaoHuanFirst = std::ranges::any_of(skills, [&](const auto& skill) {
        return isReady(*skill) && IsZhaoHuan(*skill) && CanEverPay(*this, skill->SXiaoHao);
    });
    const auto finds = [&](const ZhuDong& skill) {
        for (const Unit* target : GetClassHeroListBySkillZhuDong(skill)) casting.targets.push_back(target->id);
        return !casting.targets.empty();
    };

    std::optional<bool> needsHealing;  // asked when the first healing comes up
    const auto isWanted = [&](const ZhuDong& skill) {
        if (!isReady(skill) || (isZhaoHuanFirst && !IsZhaoHuan(skill)) || !CheckManZuXiaoHao(skill.SXiaoHao))
            return false;
        if (skill.SSort != SkillSort::治疗) return true;
        if (!needsHealing) needsHealing = CheckJiFangNeedZhiLiao();
        return *needsHealing;
    };
    Ref<ZhuDong> best;
    std::tuple<int, int, float> placeOfBest;
    for (const auto& skill : skills) {
        if (!isWanted(*skill)) continue;
        if (skill->SYouXianJi == 0) {  // the special ones, whenever they find somebody
            if (skill->SSort == SkillSort::特殊 && finds(*skill)) return skill;
            continue;
        }
        const std::tuple place(PlaceInOrder(hero->HSkillOrderStr, skill->SName), skill->SYouXianJi, skill->STime_shifa);
        if (best && placeOfBest <= place) continue;
        best = skill;
        placeOfBest = place;
    }
    return best && finds(*best) ? best : Ref<ZhuDong>();
}

bool Unit::CheckSkillCanDo(const ZhuDong& skill, const std::vector<UnitId>& targets) const {
    return !NeedsTargets(skill) ||
           std::ranges::any_of(targets, [&](UnitId target) { return fire.board.FindActive(target); });
}

void Unit::CheXiaoGongJi_Skill() {
    Float(*this, Tinted("#BF0060", "技能中止"));
    casting = {};
    Changed();
}

bool Unit::CheckManZuXiaoHao(int need) const {
    if (ZhiYe() == ZhiYe::战士) return nuQi >= std::min(need, 100);
    if (ZhiYe() == ZhiYe::盗贼) return nengLiang >= std::min(need, 100);
    return lan >= need;
}

namespace {

// Both roll for one chance after the other, until one comes up.
bool CostsNothing(Unit& me, const ZhuDong& skill) {
    const auto variant = [&](BeiDong name) { return me.GetSkillZengQiangValueBySName(&skill, name); };
    if (skill.SName == Z::治疗波 && Passes(me[B::先祖治疗])) return true;
    if (Passes(variant(B::技·灵感))) return true;
    if (skill.SName == Z::愤怒 && Passes(variant(B::愤怒·清晰预兆))) return true;
    if (skill.SType_shanghai == ShangHaiType::神圣 && Passes(me[B::副手·眷顾])) return true;
    return skill.SType_shanghai == ShangHaiType::奥 && Passes(me[B::天赋·奥术专注]);
}
bool IsReadyAgain(Unit& me, const ZhuDong& skill) {
    const auto variant = [&](BeiDong name) { return me.GetSkillZengQiangValueBySName(&skill, name); };
    if (skill.SName == Z::愤怒 && Passes(variant(B::愤怒·清晰预兆))) return true;
    if (skill.SName == Z::闪电箭 && Passes(variant(B::闪电箭·回响))) return true;
    if (Passes(me[B::风之祝福])) return true;
    if (skill.SType_shanghai == ShangHaiType::奥 && Passes(me[B::天赋·奥术专注])) return true;
    if ((skill.SName == Z::毁伤 || skill.SName == Z::背刺) && Passes(me[B::天赋·切割])) return true;
    return skill.SSort == SkillSort::治疗 && Passes(me[B::谋定后动]);
}

}  // namespace

int Unit::GetSkillXiaoHao(const ZhuDong& skill) {
    int cost = skill.SXiaoHao;
    if (cost <= 0) return cost;
    if (CostsNothing(*this, skill)) return 0;
    for (const float more : {side == Side::我 ? fire.FuBenValue("副本·能量挥霍") : 0,
                             -GetGongGongBeiDong_Di(B::红龙精华), GetGongGongBeiDong_Di(roles::kShouLingZuZhou)}) {
        if (more != 0) cost = Round(float(cost) * (1 + more / 100));
        if (cost < 1) break;
    }
    return cost;
}

float Unit::GetSkillCD(const ZhuDong& skill) {
    const Unit& me = *this;
    if (Passes(GetSkillZengQiangValueBySName(&skill, B::技·回响))) return 0;

    float seconds = skill.STime_CD;
    if (seconds > 0) {
        if (IsReadyAgain(*this, skill)) seconds = 0;
        else if (me[B::法力狂潮] > 0 && JiSuanFaLiBaiFenBi() >= 50) seconds /= 2;
    }
    if (seconds > 0) {
        float longer = float(GetStateShuXingValByType(K::技能CD) + 15 * GetStateCountByStateType(K::寒冷));
        if (me[B::启迪] > 0 && me[B::启迪] > float(Roll())) longer -= 20;
        if (me[B::天赋·独狼] > 0 && !CheckHasChongWuOrZhaoHuanWu()) longer -= 25;
        if (GetStateCountByStateType(K::隐身) > 0) longer -= me[B::天赋·伺机待发];
        longer -= GetGongGongBeiDong_Di(B::红龙精华);
        if (side == Side::我 && fire.run.TGuanQiaObj->GName == roles::kBingKu)
            longer += fire.FuBenValue("副本·冰封之地");
        seconds *= 1 + std::clamp(longer, -80.f, 80.f) / 100;
    }
    if (skill.STime_shifa == 0) seconds *= 1 + fire.FuBenValue("副本·入学准则") / 100;
    return seconds + GetGongGongBeiDong_Di(B::群体残废);
}

float Unit::JiSuanGongGongCD() const {
    float seconds = 0.5f + 0.1f * float(std::max(fire.run.TGuanQiaObj->GQiangDu - 3, 0));
    if (fire.FuBen("副本·古神低语")) seconds += 0.5f;
    if (fire.FuBen("副本·蛛网重重")) seconds += 1;
    return seconds + GetGongGongBeiDong_Di(B::流沙陷阱);
}

Ref<ZhuDong> Unit::GetSkillZhuDongByName(std::string_view name) const {
    const auto& skills = Skills();
    const auto found =
        std::ranges::find_if(skills, [&](const auto& each) { return each->SName == name && each->SIsJinYong == 0; });
    return found == skills.end() ? Ref<ZhuDong>() : *found;
}

float Unit::GetSkillZengQiangValueBySName(const ZhuDong* skill, BeiDong name) {
    if (!skill) return 0;
    for (const auto& variant : skill->SBeiDongList_ZengQiang)
        if (variant->SName == NameOf(name)) return variant->SValue;
    return 0;
}

int Unit::GetSkillZuoYongCount(const ZhuDong& skill) {
    const int least = skill.SMuBiaoCount_min, most = skill.SMuBiaoCount_max;
    const int more = Round(GetSkillZengQiangValueBySName(&skill, B::技·贪婪));
    return (least == most ? least : Random::Rules().Between(least, most)) + more / 100 + Passes(float(more % 100));
}

void ShortenCD(ZhuDong& skill, float seconds) { skill.STime_CD_curr = std::max(skill.STime_CD_curr - seconds, 0.f); }
