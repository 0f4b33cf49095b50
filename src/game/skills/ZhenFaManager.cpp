#include "game/skills/ZhenFaManager.h"

#include <algorithm>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/skills/SkillNames.h"
#include "game/world/MapManager.h"
#include "model/Goods.h"
#include "model/Map.h"
#include "model/Skill.h"
#include "model/User.h"
#include "model/ZhenFa.h"

namespace {

// Six steps of luck: mostly 0, once in five hundred 5.
int RollLuck() {
    constexpr int kSteps[] = {935, 965, 987, 996, 999};  // of 1000
    return int(std::ranges::upper_bound(kSteps, MyTool::RollDianOne(1, 1000)) - std::begin(kSteps));
}

// What everybody can buy, by grade.
constexpr struct {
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
constexpr Bonus kBonuses[] = {{&ZhenFa::ZShuXingName_zhu, &ZhenFa::ZShuXing_zhu},
                              {&ZhenFa::ZShuXingName_fu, &ZhenFa::ZShuXing_fu},
                              {&ZhenFa::ZShuXingName_ciyao, &ZhenFa::ZShuXing_ciyao}};
constexpr Text ZhenFa::*kSkills[] = {&ZhenFa::ZSkillName1, &ZhenFa::ZSkillName2, &ZhenFa::ZSkillName3};

std::string Difference(std::string_view what, double from, double to) {
    if (from == to) return "";
    return Str("\n", what, "：", to > from ? Str(Green("+", Round(to - from, 2))) : Str(Red(Round(to - from, 2))));
}
std::string Difference(int slot, const Text& from, const Text& to) {
    if (from == to) return "";
    const std::string what = from.empty() ? Str(Green("新增了技能《", Blue(to), "》"))
                             : to.empty() ? Str(Red("丢失了技能《", Blue(from), "》"))
                                          : Str(Tinted("#642100", "技能《", Blue(from), "》变成了《", Blue(to), "》"));
    return Str("\n技能", slot, "：", what);
}

}  // namespace

Ref<ZhenFa> ZhenFaManager::GetZhenFaObjById(std::string_view zId) {
    return currCunDang.list_zhenfa.Find(&ZhenFa::ZId, zId);
}

int ZhenFaManager::JiSuanZhenFaShuXing(int val_base, int currLevel, float currQianLi) {
    return Round((float(currLevel - 1) * 0.1f * currQianLi + 1) * float(val_base));
}

Ref<ZhenFaForFire> ZhenFaManager::CreateZhenFaForFireByZhenFaObj(const Ref<ZhenFa>& currZhenFaObj) {
    if (!currZhenFaObj) return {};
    const ZhenFa& known = *currZhenFaObj;
    const auto shuXing = [&](int base) { return JiSuanZhenFaShuXing(base, known.ZLevel, known.ZQianLi); };
    const auto skill = [&](const Text& name) {
        return name.empty() ? nullptr : Skill_BaseManager::CreateSkill_BeiDongByName(name, known.ZLevel);
    };
    auto cells = List<Ref<ZuoBiao>>::Empty();
    for (const Text& cell : MyTool::GetStringListByStr(known.ZPosition_str)) {
        const size_t mark = std::min(cell.find('_'), cell.size() - 1);
        const int row = MyTool::TryConvertToInt(cell.substr(0, mark)),
                  column = MyTool::TryConvertToInt(cell.substr(mark + 1));
        if (row > 0 && column > 0) cells.push_back(MapManager::CreateZuoBiaoObjByZuoBiao(row, column));
    }
    return New<ZhenFaForFire>({.ZId = known.ZId,
                               .ZName = known.ZName,
                               .ZList_ZuoBiao = cells,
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

// --- New ones ---

namespace {

int JiSuanZhenFaShuXingBase(std::string_view shuXingName, int zPinJie, float jiaCheng) {
    constexpr int kLevel = 60;
    constexpr float kLeast = 0.8f;
    const auto model = Goods_BaseManager::CreateZhuangBeiShuXingModelByName(shuXingName);
    if (!model) return 0;
    return GoodsManager::JiSuanZhuangBeiShuXing(model->SValue_base, model->SValue_pinjie_add, model->SValue_level_add,
                                                zPinJie, kLevel, jiaCheng, GoodsManager::QuZhi::随机, kLeast);
}

}  // namespace

Ref<ZhenFa> ZhenFaManager::CreateOneZhenFa(std::string_view zName, int zPinJie, std::string_view zZuoBiao,
                                           const List<Text>& list_shuxingName, const List<Text>& list_skillName,
                                           float shuxingJiaCheng) {
    const int luck = RollLuck();
    const int potential = luck > 0 ? 15 + luck : MyTool::RollDianOne(5, 15);  // hundredths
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
    for (size_t i = 0; i < std::size(kBonuses) && i < list_shuxingName.size(); ++i) {
        (*made).*kBonuses[i].name = list_shuxingName[i];
        (*made).*kBonuses[i].value =
            JiSuanZhenFaShuXingBase(list_shuxingName[i], zPinJie, shuxingJiaCheng - 0.2f * float(i));
    }
    for (size_t i = 0; i < std::size(kSkills) && i < list_skillName.size(); ++i)
        (*made).*kSkills[i] = list_skillName[i];
    return made;
}

Ref<ZhenFa> ZhenFaManager::CreateOneZhenFa_SuiJi(std::string_view zName, int zPinJie, std::string_view zZuoBiao,
                                                 const List<Text>& list_shuxingName) {
    constexpr int kBest = 4;  // of the grades
    auto pool = Skill_BaseManager::CreateSkill_BeiDongListBySType(SkillType::战斗);
    pool.Erase(&Skill_BeiDong::SXianZhiType, 2);  // only once in a party
    int count = 1;
    float factor = 1;
    if (zPinJie >= kBest) {
        const int many = MyTool::RollDianOne(1, 1000), strong = MyTool::RollDianOne(1, 1000);
        count = many >= 996 ? 3 : many >= 970 ? 2 : 1;
        factor = strong >= 998 ? 1.3f : strong >= 992 ? 1.2f : strong >= 960 ? 1.1f : 1.f;
    }
    List<Text> names;
    for (const auto& skill : MyTool::RollDianFromList(pool, count)) names.push_back(skill->SName);
    return CreateOneZhenFa(zName, zPinJie, zZuoBiao, list_shuxingName, names, factor);
}

void ZhenFaManager::AddZhenFa(const Ref<ZhenFa>& zObj) {
    auto& owned = Change<&CunDang::list_zhenfa>();
    if (owned.Contains(&ZhenFa::ZName, zObj->ZName)) return;
    owned.push_back(zObj);
}

Action ZhenFaManager::GouMaiTongYongZhenFa(std::string_view zName, int zPinJie, int money_need) {
    const auto refusal = [name = Text(zName), zPinJie]() -> std::string {
        constexpr int kLevel = 30;
        if (currCunDang.currUserObj->ULevel_jindu < kLevel) return Str("需要主角升到", kLevel, "级或以上");
        if (const auto owned = currCunDang.list_zhenfa.Find(&ZhenFa::ZName, name))
            return "已经拥有阵法" + GetZhenFaShowName(*owned, true);
        return zPinJie < 1 || zPinJie > int(std::size(kGeneral)) ? "创建阵法对象失败" : "";
    };
    const auto act = [zPinJie] {
        const auto& general = kGeneral[zPinJie - 1];
        AddZhenFa(CreateOneZhenFa(general.name, zPinJie, general.cells, MyTool::GetStringListByStr(general.attributes),
                                  {general.passive}, 1));
    };
    return {.gold = money_need, .poor = Str("钱不够，需要", Blue(money_need), "金币"), .refusal = refusal, .act = act};
}

// --- Changes ---

std::string ZhenFaManager::ChongZhiZhenFa(std::string_view zId, const ZhenFa& zObj_new) {
    ZhenFa& owned = *GetZhenFaObjById(zId);
    std::string report = "当前阵法发生了以下变化：";
    for (const Bonus& bonus : kBonuses) {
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

template <class Act>
void Update(std::string_view zId, Act act) {
    const auto owned = ZhenFaManager::GetZhenFaObjById(zId);
    if (!owned) return;
    act(*owned);
    Change<&CunDang::list_zhenfa>();
}

}  // namespace

void ZhenFaManager::UpdateZhenFa_Level(std::string_view zId, int level) {
    Update(zId, [=](ZhenFa& owned) { owned.ZLevel = level; });
}
void ZhenFaManager::UpdateZhenFa_Name(std::string_view zId, std::string_view name) {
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
    const ZhenFaForFire& inBattle = *CreateZhenFaForFireByZhenFaObj(zObj);
    const std::string grade = MyTool::GetColorByPinZhi(zObj->ZPinJie);
    std::string text = Str("名称：", GetZhenFaShowName(*zObj, false), "\n等级：", Blue(inBattle.ZLevel), "    品阶：",
                           Tinted(grade, inBattle.ZPinJie), "    潜力：", Tinted("#9F0050", Round(inBattle.ZQianLi, 2)),
                           "\n属性：", Brown(inBattle.ZShuXingName_zhu, " +", inBattle.ZShuXing_zhu));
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
