#include "battle/TianFu.h"

#include <algorithm>

#include "model/FireModel.h"
#include "model/Hero.h"

namespace tianfu {

Units Foes(Unit& me, int count) {
    Units units = me.GetKeGongJiHeroClassList(Way::随机, count);
    std::ranges::reverse(units);
    return units;
}
Unit* Target(Unit& me) {
    const Units units = me.GetKeGongJiHeroClassList(Way::顺位);
    return units.empty() ? nullptr : units.front();
}
Units Allies(const Unit& me) { return me.fire.board.Getone_hero_prefabListByGuanXi(me.side); }
Units Enemies(const Unit& me) { return me.fire.board.Getone_hero_prefabListByGuanXi(Other(me.side)); }
Unit* Weakest(const Unit& me) {
    const Units units = me.GetClassListByTiaoJian_Wo({.pick = Pick::最低血量百分比});
    return units.empty() ? nullptr : units.front();
}

bool IsTuTeng(const Unit& me) { return me.Model().find("图腾") != std::string::npos; }
float OfZhaoHuanZhe(const Unit& totem, BeiDong name) {
    const Unit* from = IsTuTeng(totem) ? totem.GetFrom() : nullptr;
    return from ? (*from)[name] : 0;
}

namespace {
JiaXueResult Change(Unit& me, Unit& to, std::string_view name, School school, int amount, bool isShown) {
    constexpr std::string_view kTianFu = "天赋·";
    constexpr std::pair<std::string_view, std::string_view> kShort[] = {
        {"生命抽取", "抽取"}, {"灵魂抽取", "抽取"}, {"抽离生魂", "抽取"}, {"自然生长", "生长"}};
    std::string_view text = name.starts_with(kTianFu) ? name.substr(kTianFu.size()) : name;
    for (const auto& [start, shown] : kShort)
        if (name.starts_with(start)) text = shown;
    return to.AddXue(amount, {.name = name, .school = school, .from = me.id, .text = text, .isShown = isShown});
}
}  // namespace

Struck Hurt(Unit& me, Unit& to, std::string_view name, School school, int amount, bool isShown) {
    if (amount < 1) return {};
    const bool wasDead = to.isSiWang;
    const auto result = Change(me, to, name, school, -amount, isShown);
    return {amount, result.IsSiWang && !wasDead};
}
Struck Strike(Unit& me, Unit& to, std::string_view name, School school, int attack) {
    const int damage =
        school == School::物 ? me.GetJiSuanResult_wu(to, true, attack) : me.GetJiSuanResult_fa(to, school, attack);
    return Hurt(me, to, name, school, damage);
}
void Heal(Unit& me, Unit& to, std::string_view name, School school, int amount, bool isShown) {
    if (amount > 0) Change(me, to, name, school, amount, isShown);
}

void Pulse(Unit& me, float v, BeiDong name, School school, int count) {
    const int attack = Percent(v, me.GetGong(school));
    if (attack < 1) return;
    for (Unit* to : Foes(me, count)) Strike(me, *to, NameOf(name), school, attack);
}

void Put(Unit& me, Unit& to, K type, std::string_view name, int seconds, School school) {
    to.AddState({.type = type, .name = name, .seconds = seconds, .school = school, .from = me.id});
}

void Show(const Unit& me, std::string_view picture) {
    if (me.fire.view.IsWatching()) me.fire.view.Flashes(me, Str("Img_Skill/", picture));
}

namespace {
// Those of a talent's summons that are there or on their way.
int CountOf(const Unit& me, std::string_view zhaoHuanStr) {
    const UnitId master = me.owner ? me.owner : me.id;
    const auto isOne = [&](const Text& name) {
        return zhaoHuanStr.find(Str("_", name, "_")) != std::string_view::npos;
    };
    const auto here = std::ranges::count_if(
        Allies(me), [&](const Unit* unit) { return unit->owner == master && isOne(unit->Name()); });
    const auto waiting = std::ranges::count_if(me.fire.yuanBing.Of(me.side), [&](const auto& each) {
        return each->FObj->HFromHeroId == me.fire.board.HIdOf(master) && isOne(each->FObj->HObj->HName);
    });
    return int(here + waiting);
}
}  // namespace

void Summon(Unit& me, std::string_view zhaoHuanStr, int seconds, int most, int count) {
    // A new one takes the place of one whose time runs. Nobody makes room who stays for good.
    if (seconds == 0) count = std::min(count, most - CountOf(me, zhaoHuanStr));
    if (count < 1) return;
    me.DoZhaoHuan({.ZZhaoHuanStr = zhaoHuanStr, .ZShiChang_chixu = seconds, .ZCount_DieJia = most}, count);
}
void Grow(Unit& me, std::initializer_list<A> names, int amount) {
    for (const A name : names) me.AddShuXingValueByName(name, amount);
}

}  // namespace tianfu
