/*
 * Looks after the formations a player owns and works out what they are worth in battle. The save
 * holds base values and a level; the values at that level are computed anew for each battle copy
 * and never written back. Changes to a single formation go through Update, which finds it by its
 * id, alters it in place and reports the list as changed. The texts shown to the player take their
 * numbers from the battle copy, so they agree with what counts in a fight.
 */
#include "game/skills/ZhenFaManager.h"

#include <algorithm>

#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/skills/SkillNames.h"
#include "game/world/MapManager.h"
#include "model/Map.h"
#include "model/Skill.h"
#include "model/User.h"
#include "model/ZhenFa.h"

// The result is the save's own object, so whoever changes it must also report the change, as
// Update does.
Ref<ZhenFa> ZhenFaManager::GetZhenFaObjById(std::string_view zId) {
    return currCunDang.list_zhenfa.Find(&ZhenFa::ZId, zId);
}

// Level 1 gives the base value, and each further level adds a tenth of the potential. With base
// 200, level 11 and potential 0.15 the factor is 10 * 0.1 * 0.15 + 1 = 1.15, which gives 230.
int ZhenFaManager::JiSuanZhenFaShuXing(int val_base, int currLevel, float currQianLi) {
    return Round((float(currLevel - 1) * 0.1f * currQianLi + 1) * float(val_base));
}

List<Ref<ZuoBiao>> ZhenFaManager::GetZuoBiaoList(std::string_view zPosition_str) {
    auto cells = List<Ref<ZuoBiao>>::Empty();
    for (const Text& cell : MyTool::GetStringListByStr(zPosition_str)) {
        // In "2_3" the mark is at 1, so the row is "2" and the column "3". Without a mark, find
        // gives the highest size_t, and adding 1 would wrap to 0: "23" would be read as row 23 and
        // column 23. The upper bound prevents that and leaves the column empty.
        const size_t mark = std::min(cell.find('_'), cell.size() - 1);
        const int row = MyTool::TryConvertToInt(cell.substr(0, mark)),
                  column = MyTool::TryConvertToInt(cell.substr(mark + 1));
        // Rows and columns count from 1. A cell with anything less is dropped, and the rest of the
        // list still counts.
        if (row > 0 && column > 0) cells.push_back(MapManager::CreateZuoBiaoObjByZuoBiao(row, column));
    }
    return cells;
}

Ref<ZhenFaForFire> ZhenFaManager::CreateZhenFaForFireByZhenFaObj(const Ref<ZhenFa>& currZhenFaObj) {
    if (!currZhenFaObj) return {};
    const ZhenFa& known = *currZhenFaObj;
    const auto shuXing = [&](int base) { return JiSuanZhenFaShuXing(base, known.ZLevel, known.ZQianLi); };
    // A slot without a name becomes null, and users of the battle copy have to check for that.
    // Passives are created at the formation's own level.
    const auto skill = [&](const Text& name) {
        return name.empty() ? nullptr : Skill_BaseManager::CreateSkill_BeiDongByName(name, known.ZLevel);
    };
    // Only the three attributes grow with the level. The bonuses to skills and toughness go over
    // as they are.
    return New<ZhenFaForFire>({.ZId = known.ZId,
                               .ZName = known.ZName,
                               .ZList_ZuoBiao = GetZuoBiaoList(known.ZPosition_str),
                               .ZShuXingName_zhu = known.ZShuXingName_zhu,
                               .ZShuXingName_fu = known.ZShuXingName_fu,
                               .ZShuXingName_ciyao = known.ZShuXingName_ciyao,
                               .ZShuXing_zhu = shuXing(known.ZShuXing_zhu),
                               .ZShuXing_fu = shuXing(known.ZShuXing_fu),
                               .ZShuXing_ciyao = shuXing(known.ZShuXing_ciyao),
                               .ZJiaCheng_SkillXiShu = known.ZJiaCheng_SkillXiShu,
                               .ZJiaCheng_RenXing = known.ZJiaCheng_RenXing,
                               .ZSkillObj1 = skill(known.ZSkillName1),
                               .ZSkillObj2 = skill(known.ZSkillName2),
                               .ZSkillObj3 = skill(known.ZSkillName3),
                               .ZLevel = known.ZLevel,
                               .ZPinJie = known.ZPinJie,
                               .ZQianLi = known.ZQianLi});
}

// --- Changes ---

void ZhenFaManager::AddZhenFa(const Ref<ZhenFa>& zObj) {
    auto& owned = Change<&CunDang::list_zhenfa>();
    // Names are unique among the owned formations. The caller isn't told when nothing was added,
    // so it should check the name beforehand.
    if (owned.Contains(&ZhenFa::ZName, zObj->ZName)) return;
    owned.push_back(zObj);
}

namespace {

// An unknown id does nothing at all, and then no change is reported either.
template <class Act>
void Update(std::string_view zId, Act act) {
    const auto owned = ZhenFaManager::GetZhenFaObjById(zId);
    if (!owned) return;
    act(*owned);
    Change<&CunDang::list_zhenfa>();
}

}  // namespace

Action ZhenFaManager::GetShengJiPrice(int level) {
    static constexpr const char* kStones[] = {"一阶强化石", "二阶强化石", "三阶强化石", "四阶强化石", "五阶强化石"};
    // There is one stone for each level from 1 to 5, so the last raise leads to level 6. Any other
    // level is refused before it can index the stones.
    if (level < 1 || level > int(std::size(kStones))) return {.refusal = [] { return "阵法不能再提升了"; }};
    // From level 3 on to 4 it takes 3000 gold, one 三阶强化石, 3 异变之石, 6 魔光碎片 and 12 不灭精华.
    return {.gold = 1000 * level,
            .goods = {{kStones[level - 1], 1}, {"异变之石", level}, {"魔光碎片", 2 * level}, {"不灭精华", 4 * level}},
            .stack = Stack::First,
            .poor = "所需要材料不足！",
            .missing = "所需要材料不足！"};
}

Action ZhenFaManager::ShengJi(std::string_view zId) {
    const auto owned = GetZhenFaObjById(zId);
    // A formation that isn't found is priced as level 0, which gives the refusal.
    Action raise = GetShengJiPrice(owned ? owned->ZLevel : 0);
    // The id is copied into a Text because the action may run after the view's characters are
    // gone.
    raise.act = [id = Text(zId)] { Update(id, [](ZhenFa& raised) { ++raised.ZLevel; }); };
    return raise;
}

std::string ZhenFaManager::CheckName(std::string_view zName) {
    constexpr int kShortest = 3, kLongest = 7;
    // Both ends are allowed: 3 and 7 characters pass, 2 and 8 don't.
    if (const int length = MyTool::Length(zName); length < kShortest || length > kLongest)
        return Str("阵法名称长度必须在", kShortest, "到", kLongest, "个字符之间");
    return currCunDang.list_zhenfa.Contains(&ZhenFa::ZName, zName) ? "当前阵法名称已存在！" : "";
}
void ZhenFaManager::UpdateZhenFa_Name(std::string_view zId, std::string_view name) {
    // The name isn't checked here, so CheckName has to be asked first. Capturing the bare view is
    // enough, since Update calls the lambda before it returns.
    Update(zId, [=](ZhenFa& owned) { owned.ZName = name; });
}
void ZhenFaManager::SetZhenFaLockOrNot(std::string_view zId, int isLock) {
    Update(zId, [=](ZhenFa& owned) { owned.ZIsLock = isLock; });
}
void ZhenFaManager::DelZhenFa(std::string_view zId) { Change<&CunDang::list_zhenfa>().Erase(&ZhenFa::ZId, zId); }

// --- Texts ---

std::string ZhenFaManager::GetZhenFaShowName(const ZhenFa& zObj, bool bol_getLevel) {
    return Tinted(MyTool::GetColorByPinZhi(zObj.ZPinJie), zObj.ZName, bol_getLevel ? Str(" L", zObj.ZLevel) : "");
}

std::string ZhenFaManager::GetZhenFaShowMsg(const Ref<ZhenFa>& zObj) {
    // The formation must not be null, as the result is dereferenced at once.
    const ZhenFaForFire inBattle = *CreateZhenFaForFireByZhenFaObj(zObj);
    const std::string grade = MyTool::GetColorByPinZhi(zObj->ZPinJie);
    std::string text = Str("名称：", GetZhenFaShowName(*zObj, false), "\n等级：", Blue(inBattle.ZLevel), "    品阶：",
                           Tinted(grade, inBattle.ZPinJie), "    潜力：", Tinted("#9F0050", Round(inBattle.ZQianLi, 2)),
                           "\n属性：", Brown(inBattle.ZShuXingName_zhu, " +", inBattle.ZShuXing_zhu));
    // The second and third attribute may be missing: the bought formation of grade 1 has only one.
    // The main one is printed in any case.
    for (const auto& [name, value] : {std::pair(inBattle.ZShuXingName_fu, inBattle.ZShuXing_fu),
                                      std::pair(inBattle.ZShuXingName_ciyao, inBattle.ZShuXing_ciyao)})
        if (!name.empty()) text += Str("    ", Brown(name, " +", value));
    text += Str("\n技能加成：", Blue(inBattle.ZJiaCheng_SkillXiShu, "%"), "    韧性加成：",
                Blue(inBattle.ZJiaCheng_RenXing));
    for (const auto& skill : {inBattle.ZSkillObj1, inBattle.ZSkillObj2, inBattle.ZSkillObj3})
        if (skill) text += "\n" + SkillManager::GetSkill_SkillBeiDongShowName(*skill, true);
    text += "\n阵法触发：进入战斗前，当所有阵眼上都站有随从时激活阵法，当前所有随从获得阵法加成";
    return Grey(text);
}
