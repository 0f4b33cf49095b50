/*
 * Creates formations and rolls their chance values. A bought one takes its cells, attributes and
 * passive from a fixed table, while one made after a plan draws its passives by lot; both end in
 * CreateOneZhenFa, which rolls potential and bonuses. Rolling anew creates whole formations by the
 * same path, holds each against the player's wish and copies only the first match into the owned
 * one. The actions check in their refusal what their act then takes for granted, so the refusal
 * must be asked first.
 */
#include "game/skills/ZhenFaNingLian.h"

#include <algorithm>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/skills/ZhenFaManager.h"
#include "model/Goods.h"
#include "model/Skill.h"
#include "model/User.h"

namespace {

constexpr int kMaster = 4;  // from this grade on, chance may give more

// Six steps of luck: mostly 0, once in five hundred the highest.
constexpr int kCommonQianLi = 15;  // potential, in hundredths
// The result is the number of steps that the roll has reached: 934 gives 0, 935 gives 1, 970 gives
// 2, and 999 or 1000 gives 5.
int RollLuck() {
    constexpr int kSteps[] = {935, 965, 987, 996, 999};  // of 1000
    return int(std::ranges::upper_bound(kSteps, MyTool::RollDianOne(1, 1000)) - std::begin(kSteps));
}

// What everybody can buy, by grade.
constexpr struct {
    // The order within attributes matters: the first becomes the main one, and later ones get
    // less.
    const char *name, *cells, *attributes, *passive;
} kGeneral[] = {
    {"一阶通用阵法", "2_3,4_3", "血量", "一击必杀"},
    {"二阶通用阵法", "1_3,2_3,4_2", "血量,物伤", "幻影杀手"},
    {"三阶通用阵法", "1_3,2_3,4_2,4_4", "血量,物伤,命中", "越挫越勇"},
    {"四阶通用阵法", "2_2,2_3,3_2,3_3", "血量,普攻速度,命中", "物伤成长"},
};

struct Bonus {
    Text ZhenFa::*name;
    int ZhenFa::*value;
};
// The position in this list is also the place that sets an attribute's strength, so reordering it
// would change the values of new formations.
constexpr Bonus kBonuses[] = {{&ZhenFa::ZShuXingName_zhu, &ZhenFa::ZShuXing_zhu},
                              {&ZhenFa::ZShuXingName_fu, &ZhenFa::ZShuXing_fu},
                              {&ZhenFa::ZShuXingName_ciyao, &ZhenFa::ZShuXing_ciyao}};
constexpr Text ZhenFa::*kSkills[] = {&ZhenFa::ZSkillName1, &ZhenFa::ZSkillName2, &ZhenFa::ZSkillName3};

// Equal values give no line at all. A gain needs its plus sign written out, while a loss brings
// its own minus.
std::string Difference(std::string_view what, double from, double to) {
    if (from == to) return "";
    return Str("\n", what, "：", to > from ? Str(Green("+", Round(to - from, 2))) : Str(Red(Round(to - from, 2))));
}
// An empty name stands for an empty slot, so a change is told as a skill gained, lost or replaced.
std::string Difference(int slot, const Text& from, const Text& to) {
    if (from == to) return "";
    const std::string what = from.empty() ? Str(Green("新增了技能《", Blue(to), "》"))
                             : to.empty() ? Str(Red("丢失了技能《", Blue(from), "》"))
                                          : Str(Tinted("#642100", "技能《", Blue(from), "》变成了《", Blue(to), "》"));
    return Str("\n技能", slot, "：", what);
}

// --- New ones ---

// place: 0 is the main one.
int JiSuanZhenFaShuXingBase(std::string_view shuXingName, int zPinJie, float jiaCheng, size_t place) {
    constexpr int kLevel = 60;
    constexpr float kLeast = 0.8f;
    const auto model = Goods_BaseManager::CreateZhuangBeiShuXingModelByName(shuXingName);
    // An attribute unknown to the catalogue is worth 0.
    if (!model) return 0;
    // Each place after the first takes 0.2 off the factor: a factor of 1.1 becomes 1.1, 0.9 and
    // 0.7. The level is fixed at 60 here, since a formation's own level is applied only later, for
    // the battle.
    return GoodsManager::JiSuanZhuangBeiShuXing(model->SValue_base, model->SValue_pinjie_add, model->SValue_level_add,
                                                zPinJie, kLevel, jiaCheng - 0.2f * float(place),
                                                GoodsManager::QuZhi::随机, kLeast);
}

}  // namespace

Ref<ZhenFa> ZhenFaManager::CreateOneZhenFa(std::string_view zName, int zPinJie, std::string_view zZuoBiao,
                                           const List<Text>& list_shuxingName, const List<Text>& list_skillName,
                                           float shuxingJiaCheng) {
    const int luck = RollLuck();
    // Without luck the potential is between 5 and 15 hundredths. Luck of 1 to 5 lifts it to 16 to
    // 20, so anything above 0.15 comes from luck alone.
    const int potential = luck > 0 ? kCommonQianLi + luck : MyTool::RollDianOne(5, kCommonQianLi);
    // Each bonus rolls its own luck, apart from that of the potential. At grade 4 the skill bonus
    // is 4 to 12 plus 0 to 10, and toughness is 4 to 8 plus 0 to 5.
    const auto made = New<ZhenFa>({
        .ZId = MyTool::CreateGuid(),
        .ZName = zName,
        .ZPosition_str = zZuoBiao,
        .ZJiaCheng_SkillXiShu = MyTool::RollDianOne(zPinJie, 3 * zPinJie) + 2 * RollLuck(),
        .ZJiaCheng_RenXing = MyTool::RollDianOne(zPinJie, 2 * zPinJie) + RollLuck(),
        .ZLevel = 1,
        .ZPinJie = zPinJie,
        .ZQianLi = float(potential) / 100,
    });
    // Both loops stop at the shorter side: names beyond the third are ignored, and with fewer the
    // remaining slots keep their defaults.
    for (size_t i = 0; i < std::size(kBonuses) && i < list_shuxingName.size(); ++i) {
        (*made).*kBonuses[i].name = list_shuxingName[i];
        (*made).*kBonuses[i].value = JiSuanZhenFaShuXingBase(list_shuxingName[i], zPinJie, shuxingJiaCheng, i);
    }
    for (size_t i = 0; i < std::size(kSkills) && i < list_skillName.size(); ++i)
        (*made).*kSkills[i] = list_skillName[i];
    return made;
}

Ref<ZhenFa> ZhenFaManager::CreateOneZhenFa_SuiJi(std::string_view zName, int zPinJie, std::string_view zZuoBiao,
                                                 const List<Text>& list_shuxingName) {
    auto pool = Skill_BaseManager::CreateSkill_BeiDongListBySType(SkillType::战斗);
    pool.Erase(&Skill_BeiDong::SXianZhiType, 2);  // only once in a party
    int count = 1;
    float factor = 1;
    if (zPinJie >= kMaster) {
        // Two separate rolls, so the number of passives and the strength of the attributes don't
        // depend on each other.
        const int many = MyTool::RollDianOne(1, 1000), strong = MyTool::RollDianOne(1, 1000);
        // Of 1000 rolls 5 give three passives and 26 give two; all others give one.
        count = many >= 996 ? 3 : many >= 970 ? 2 : 1;
        // The same way 3 of 1000 give a factor of 1.3, 6 give 1.2 and 32 give 1.1.
        factor = strong >= 998 ? 1.3f : strong >= 992 ? 1.2f : strong >= 960 ? 1.1f : 1.f;
    }
    List<Text> names;
    for (const auto& skill : MyTool::RollDianFromList(pool, count)) names.push_back(skill->SName);
    return CreateOneZhenFa(zName, zPinJie, zZuoBiao, list_shuxingName, names, factor);
}

Action ZhenFaManager::GouMaiTongYongZhenFa(std::string_view zName, int zPinJie, int money_need) {
    // The name given here serves only to find out whether the formation is owned. The new one is
    // named by the table, so both must agree for the grade.
    const auto refusal = [name = Text(zName), zPinJie]() -> std::string {
        if (currCunDang.currUserObj->ULevel_jindu < kLevel) return Str("需要主角升到", kLevel, "级或以上");
        if (const auto owned = currCunDang.list_zhenfa.Find(&ZhenFa::ZName, name))
            return "已经拥有阵法" + GetZhenFaShowName(*owned, true);
        return zPinJie < 1 || zPinJie > int(std::size(kGeneral)) ? "创建阵法对象失败" : "";
    };
    const auto act = [zPinJie] {
        // The refusal has turned away grades outside the table, so this index holds.
        const auto& general = kGeneral[zPinJie - 1];
        AddZhenFa(CreateOneZhenFa(general.name, zPinJie, general.cells, MyTool::GetStringListByStr(general.attributes),
                                  {general.passive}, 1));
    };
    return {.gold = money_need, .poor = Str("钱不够，需要", Blue(money_need), "金币"), .refusal = refusal, .act = act};
}

Action ZhenFaManager::NingLian(const ZhenFa& plan) {
    // The plan is copied into both lambdas, so the caller may change or drop its own afterwards.
    const auto refusal = [plan]() -> std::string {
        // The limit is checked first: with 20 formations no plan can be carried out, however good
        // it is.
        if (currCunDang.list_zhenfa.size() >= kMost) return "当前已经达到可拥阵法的上限！";
        if (plan.ZName.empty()) return "阵法名称不能为空";
        if (MyTool::GetStringListByStr(plan.ZPosition_str, true).size() != kEyes) return Str("阵眼位置必须是", kEyes);
        return CheckName(plan.ZName);
    };
    // Shared between the act and the action: the text exists only once the act has run, and the
    // caller then reads it through the action.
    const auto gained = New<Gained>();
    const auto act = [plan, gained] {
        // Always made at grade 4, so the chances for more passives and stronger attributes apply.
        AddZhenFa(CreateOneZhenFa_SuiJi(plan.ZName, kMaster, plan.ZPosition_str,
                                        {plan.ZShuXingName_zhu, plan.ZShuXingName_fu, plan.ZShuXingName_ciyao}));
        // The new formation is the last in the list, because AddZhenFa appends it and the refusal
        // has ruled out a name already taken.
        gained->text = GetZhenFaShowMsg(currCunDang.list_zhenfa.back());
    };
    return {.gold = 10000,
            .goods = {{"封印之石", 1}, {"异变之石", 3}, {"魔光碎片", 15}, {"不灭精华", 20}},
            .stack = Stack::First,
            .poor = "所需要材料不足！",
            .missing = "所需要材料不足！",
            .refusal = refusal,
            .act = act,
            .gained = gained};
}

// --- New rolls ---

std::string ZhenFaManager::ChongZhiZhenFa(std::string_view zId, const ZhenFa& zObj_new) {
    // The id must belong to an owned formation. Its name, cells, level, grade and lock stay; only
    // what chance gives is replaced.
    ZhenFa& owned = *GetZhenFaObjById(zId);
    std::string report = "当前阵法发生了以下变化：";
    for (const Bonus& bonus : kBonuses) {
        // Each difference is taken before its value is overwritten, or the report would find
        // nothing changed. These are base values, not those at the formation's level.
        report += Difference(owned.*bonus.name, owned.*bonus.value, zObj_new.*bonus.value);
        owned.*bonus.value = zObj_new.*bonus.value;
    }
    report += Difference("潜力", owned.ZQianLi, zObj_new.ZQianLi);
    report += Difference("技能加成", owned.ZJiaCheng_SkillXiShu, zObj_new.ZJiaCheng_SkillXiShu);
    report += Difference("韧性加成", owned.ZJiaCheng_RenXing, zObj_new.ZJiaCheng_RenXing);
    owned.ZQianLi = zObj_new.ZQianLi;
    owned.ZJiaCheng_SkillXiShu = zObj_new.ZJiaCheng_SkillXiShu;
    owned.ZJiaCheng_RenXing = zObj_new.ZJiaCheng_RenXing;
    int slot = 0;
    for (const auto skill : kSkills) {
        report += Difference(++slot, owned.*skill, zObj_new.*skill);
        owned.*skill = zObj_new.*skill;
    }
    Change<&CunDang::list_zhenfa>();
    return report;
}

namespace {

// All as float, so that one comparison in ComesTrue serves for whole numbers and fractions alike.
constexpr float (*kValues[])(const ZhenFa& rolled) = {
    [](const ZhenFa& each) { return float(each.ZShuXing_zhu); },
    [](const ZhenFa& each) { return float(each.ZShuXing_fu); },
    [](const ZhenFa& each) { return float(each.ZShuXing_ciyao); },
    [](const ZhenFa& each) { return each.ZQianLi; },
    [](const ZhenFa& each) { return float(each.ZJiaCheng_SkillXiShu); },
    [](const ZhenFa& each) { return float(each.ZJiaCheng_RenXing); },
};

List<Text> SkillsOf(const ZhenFa& zhenFa) {
    auto names = List<Text>::Empty();
    for (const auto skill : kSkills)
        if (!(zhenFa.*skill).empty()) names.push_back(zhenFa.*skill);
    return names;
}

// Passives may sit in any slot. With a wish for A and a count of 2, a roll of B and A passes, A
// alone fails by the count, and B and C fail by the name. Empty names in the wish ask for nothing.
bool ComesTrue(const ZhenFaChongZhi& wish, const ZhenFa& rolled) {
    const List<Text> skills = SkillsOf(rolled);
    return int(skills.size()) >= wish.skillCount &&
           std::ranges::all_of(SkillsOf(wish.least), [&](const Text& name) { return skills.Contains(name); }) &&
           std::ranges::all_of(kValues, [&](const auto& value) { return value(rolled) >= value(wish.least); });
}

}  // namespace

// Everything grows evenly with the count: 3 rolls take 6000 gold, 3 不稳定的激发器, 6 异变之石 and 12 大地精华.
Action ZhenFaManager::GetChongZhiPrice(int count) {
    return {.gold = 2000 * count,
            .goods = {{"不稳定的激发器", count}, {"异变之石", 2 * count}, {"大地精华", 4 * count}}};
}

Action ZhenFaManager::ChongZhi(const Ref<ZhenFaChongZhi>& chongZhi) {
    const auto refusal = [=]() -> std::string {
        // Asked for the full number of rolls, so the materials can't run out halfway.
        return GetZhenFaObjById(chongZhi->zId) ? GetChongZhiPrice(chongZhi->most).GetRefusal() : "找不到阵法";
    };
    const auto act = [=] {
        // A copy, so that name, grade, cells and attributes stay the same for all rolls, whatever
        // happens to the owned one.
        const ZhenFa owned = *GetZhenFaObjById(chongZhi->zId);
        std::string& report = chongZhi->report = "开始执行重置阵法：";
        // The count and the result are taken as they stand, so each run needs a fresh wish.
        while (!chongZhi->isFound && chongZhi->rolled < chongZhi->most) {
            const auto fresh =
                CreateOneZhenFa_SuiJi(owned.ZName, owned.ZPinJie, owned.ZPosition_str,
                                      {owned.ZShuXingName_zhu, owned.ZShuXingName_fu, owned.ZShuXingName_ciyao});
            // Counted before the test, so the roll that succeeds is paid for as well.
            const std::string which = Str("第", Blue(++chongZhi->rolled));
            chongZhi->isFound = ComesTrue(*chongZhi, *fresh);
            // Only a match is written into the owned formation. Rolls that miss are dropped and
            // leave it as it was.
            report += chongZhi->isFound ? Str("\n", Green(which, "重置成功"), "：\n", ChongZhiZhenFa(owned.ZId, *fresh))
                                        : Str("\n", Amber(which, "重置没能完成匹配"));
        }
        if (!chongZhi->isFound)
            report += Str("\n", Red("因次数消耗完毕而终止，阵法重置失败，请检查条件设定是否合理！"));
        // The returned action has no price of its own, so this is the only payment. If 10 rolls
        // were allowed and the fourth matched, it is 8000 gold and the goods for 4.
        void(GetChongZhiPrice(chongZhi->rolled).Do());  // there was enough for all that were wished for
    };
    return {.refusal = refusal, .act = act};
}
