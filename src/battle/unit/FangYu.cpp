// Armour, block, and whether a control takes hold.
#include <algorithm>

#include "battle/Fire.h"
#include "battle/Formulas.h"
#include "battle/Roles.h"
#include "model/GuanQia.h"
#include "model/TanSuo.h"

namespace {

// What a unit's passives add to its resistance against a control, and whether 黑暗使者 can undo it.
struct Control {
    K kind;
    A strength, resistance;
    BeiDong more[3];
    bool yieldsToDark;
};
constexpr Control kControls[] = {
    {K::昏迷, A::昏迷增强, A::昏迷抗性, {B::坚定意志, B::天赋·钢铁意志}, true},
    {K::禁锢, A::禁锢增强, A::禁锢抗性, {}, true},
    {K::封印, A::封印增强, A::封印抗性, {B::天赋·坚定意志, B::天赋·不灭信仰, B::蛛网守护}, false},
    {K::混乱, A::混乱增强, A::混乱抗性, {B::亡灵意志, B::天赋·坚定意志, B::天赋·不灭信仰}, false},
};

using namespace ZhongZu;
constexpr std::string_view kRenXing[] = {亡灵, 人类, 侏儒,   矮人,     暗夜精灵, 地精,
                                         兽人, 巨魔, 牛头人, 被遗忘者, 食人魔,   失落者};

}  // namespace

int Unit::GetJiSuanResult_wu(Unit& target, bool canGeDang, int fixed) {
    const int armour = &target == this ? 0 : target[A::护甲];
    const int attack = fixed >= 1 ? fixed : (*this)[A::物伤];
    int damage = formulas::Wu(attack, armour, target.Level());
    if (const int geDang = target[A::格挡]; canGeDang && geDang >= 1 && Roll() <= geDang) {
        bool isGeDang;
        damage = ChuLiGeDangVal(damage, School::物, target, isGeDang);
    }
    return target.CheckIsChuFaZeiWoBiHuo() ? 1 : damage;
}

int Unit::GetJiSuanResult_fa(Unit& target, School school, int fixed) {
    const School source = school == School::神圣 && registry[B::堕入黑暗] > 0 ? School::暗 : school;
    const int attack = fixed >= 1 ? fixed : fixed == 0 ? GetGong(source) : 0;
    const int resistance = &target == this || !CheckIsFaShang(school) ? 0 : target.GetFang(school);
    int damage = formulas::Fa(attack, resistance, (*this)[A::法穿], (*this)[A::法穿百分比]);
    if (const int geDang = target[A::法术格挡]; geDang >= 1 && Roll() <= geDang) {
        bool isGeDang;
        damage = ChuLiGeDangVal(damage, school, target, isGeDang);
    }
    return target.CheckIsChuFaZeiWoBiHuo() ? 1 : damage;
}

int Unit::GetJiSuanResult_wu_self(int fixed) {
    const int damage = formulas::Wu(fixed, (*this)[A::护甲], Level());
    const int geDang = (*this)[A::格挡];
    bool isGeDang;
    return geDang >= 1 && Roll() <= geDang ? ChuLiGeDangVal(damage, School::物, *this, isGeDang) : damage;
}

int Unit::GetJiSuanResult_fa_self(School school, int fixed) {
    const int damage = formulas::Fa(fixed, CheckIsFaShang(school) ? GetFang(school) : 0, 0, 0);
    const int geDang = (*this)[A::法术格挡];
    bool isGeDang;
    return geDang >= 1 && Roll() <= geDang ? ChuLiGeDangVal(damage, school, *this, isGeDang) : damage;
}

int Unit::ChuLiGeDangVal(int damage, School school, Unit& target, bool& isGeDang) {
    isGeDang = false;
    const bool isFa = CheckIsFaShang(school);
    int chance = target[isFa || target[B::天赋·神圣之盾] > 0 ? A::法术格挡 : A::格挡];
    chance -= Round(registry[B::组合·忽视格挡]) + Round(model[B::破盾]);
    chance += 2 * std::min(target.Level() - Level(), 0);
    if (registry[B::天赋·碾压之势] > 0) chance -= 10;
    if (fire.run.TGuanQiaObj->GName == roles::kDaWang) chance += Round(target[B::大王护卫]);
    if (chance < 1 || Roll() > chance) return damage;

    const int share = std::min(target[isFa ? A::法术格挡加成 : A::格挡加成] + 40, 80);
    int left = Round((1 - float(share) / 100) * float(damage));
    const float more = target[B::副手·眷顾] + target[B::防护增强] + target[B::神圣格挡];
    if (more > 0) left = Round((1 - more / 100) * float(left));
    if (target[B::神域格挡] > 0) left = 1;
    target.ChuLiGeDangFuJiaXiaoGuo();
    isGeDang = true;
    return left;
}

void Unit::ChuLiGeDangFuJiaXiaoGuo() {
    if (registry[B::贪婪索取] > 0 && Passes(registry[B::贪婪索取]))
        if (const int heal = Round(float((*this)[A::最大血量]) * 0.03f); heal >= 1)
            AddXue(heal, {.name = "贪婪索取", .school = School::物, .from = id, .isShown = false});
    if (registry[B::愤怒格挡·套] > 0) AddShuXingValueByName(A::反伤, 20);
    if (registry[B::防守反击] > 0) DoSiWangXuanFeng();
}

bool Unit::GetPanDingResult(K kind, float chance, const Unit& target) {
    const auto control = std::ranges::find(kControls, kind, &Control::kind);
    if (chance <= 0 || control == std::end(kControls)) return false;
    int resistance = target[control->resistance];
    for (const BeiDong name : control->more) resistance += Round(std::max(target[name], 0.f));
    if (control->yieldsToDark && registry[B::天赋·黑暗使者] > 0 && Passes(registry[B::天赋·黑暗使者])) resistance = 0;
    return Passes(float((*this)[control->strength]) + chance - float(resistance));
}

int Unit::JiSuanSkillShangHaiBase(const Skill_ZhuDong& skill) const {
    const School school = SchoolOf(skill.SType_shanghai);
    const int attack = GetGong(school == School::神圣 && registry[B::堕入黑暗] > 0 ? School::暗 : school);
    return Round(skill.SValue + skill.SJiaCheng_ShuXing * float(attack));
}

int Unit::GetShiXueValueByShangHaiType(const Unit& from, float ratio, School school) const {
    const int amount = Round(float(from.GetGong(school)) * ratio);
    if (ratio > 0) return std::max(amount, 10);
    const int defence = &from == this ? 0 : GetFang(school);
    const int left = CheckIsFaShang(school) ? formulas::Fa(amount, defence, from[A::法穿], from[A::法穿百分比])
                                            : formulas::Wu(amount, defence, Level());
    return std::min(left, -5);
}

int Unit::GetStateValByShangHai(float ratio) const {
    const int ofXueMai = 2 * XueMai();
    return std::min(Round(float(Level()) * ratio) + (ratio >= 0 ? ofXueMai : -ofXueMai), 100);
}

int Unit::JiSuanXieEBianChi(School school) {
    if (registry[B::恶毒鞭笞] <= 0) return 0;
    int sum = 0;
    for (const Unit* ally : fire.board.Getone_hero_prefabListByGuanXi(side))
        if (ally != this && ally->Is(ZhongZu()) && Passes(registry[B::恶毒鞭笞])) sum += ally->GetGong(school);
    return sum;
}

int Unit::JiSuanKangXingBaoLiu() const {
    const GuanQia& guanQia = *fire.run.TGuanQiaObj;
    return side == Side::敌 && guanQia.GType != GuanQiaType::PK ? 5 * guanQia.GQiangDu + 2 * guanQia.GNanDu : 0;
}

// A pirate before it in its column shelters it.
bool Unit::CheckIsChuFaZeiWoBiHuo() const {
    if (registry[B::贼窝避祸] <= 0) return false;
    return std::ranges::any_of(GetHeroList_ShenQian(), [](const Unit* ally) { return (*ally)[B::海盗] > 0; });
}

bool Unit::CheckIsRenXing() const { return std::ranges::count(kRenXing, std::string_view(ZhongZu())) > 0; }
