#include "game/goods/GoodsZhuangBei.h"

#include <algorithm>
#include <map>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/goods/GoodsKongWei.h"
#include "game/heroes/HeroLists.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/ShuXing.h"
#include "model/Skill.h"

namespace {

using MyTool::Rolls;
using ShuXingModel = ZhuangBeiShuXingModel;
using QianZhui = ZhuangBeiQianZhui;

constexpr std::string_view kShangHai[] = {"物伤", "冰伤", "火伤", "奥伤", "暗伤", "自然伤", "神圣伤"};

// How well a type of equipment takes to an attribute; 1 where nothing stands.
const std::map<std::string_view, std::map<std::string_view, float>> kFactors = {
    {"物伤",
     {{"斧", 1.06f}, {"锤", 1.04f}, {"匕首", 0.95f}, {"长柄", 1.1f}, {"法杖", 0.8f}, {"弓", 1.02f}, {"拳套", 1.05f}}},
    {"自然伤",
     {{"斧", 0.96f}, {"锤", 1.06f}, {"匕首", 1.08f}, {"长柄", 1.02f}, {"法杖", 1.15f}, {"弓", 1.05f}, {"拳套", 0.95f}}},
    {"火伤",
     {{"剑", 1.02f},
      {"斧", 1.02f},
      {"锤", 0.98f},
      {"匕首", 1.04f},
      {"长柄", 1.02f},
      {"法杖", 1.15f},
      {"弓", 1.08f},
      {"拳套", 1.05f}}},
    {"冰伤",
     {{"剑", 1.1f},
      {"斧", 0.96f},
      {"锤", 1.02f},
      {"匕首", 1.04f},
      {"长柄", 1.08f},
      {"法杖", 1.16f},
      {"弓", 1.02f},
      {"拳套", 0.97f}}},
    {"奥伤",
     {{"剑", 0.96f},
      {"斧", 1.04f},
      {"锤", 0.98f},
      {"匕首", 0.97f},
      {"长柄", 1.02f},
      {"法杖", 1.17f},
      {"弓", 1.06f},
      {"拳套", 0.95f}}},
    {"暗伤",
     {{"剑", 1.02f},
      {"斧", 0.96f},
      {"锤", 1.08f},
      {"匕首", 1.04f},
      {"长柄", 0.85f},
      {"法杖", 1.15f},
      {"弓", 0.92f},
      {"拳套", 0.98f}}},
    {"神圣伤",
     {{"剑", 1.02f},
      {"斧", 1.04f},
      {"锤", 1.06f},
      {"匕首", 1.1f},
      {"长柄", 0.96f},
      {"法杖", 1.14f},
      {"弓", 0.92f},
      {"拳套", 0.85f}}},
    {"普攻速度",
     {{"剑", 1.05f},
      {"斧", 0.96f},
      {"锤", 0.98f},
      {"匕首", 1.08f},
      {"长柄", 0.9f},
      {"法杖", 0.8f},
      {"弓", 0.88f},
      {"拳套", 1.1f}}},
    {"法穿",
     {{"剑", 1.04f}, {"斧", 0.96f}, {"锤", 1.02f}, {"匕首", 1.06f}, {"长柄", 0.92f}, {"法杖", 1.14f}, {"拳套", 0.97f}}},
};
// Heavy armour protects the body, light armour all else.
const std::map<std::string_view, float> kHeavy = {{"布甲", 0.9f}, {"皮甲", 1.f}, {"锁甲", 1.1f}, {"板甲", 1.2f}};
const std::map<std::string_view, float> kLight = {{"布甲", 1.2f}, {"皮甲", 1.1f}, {"锁甲", 1.f}, {"板甲", 0.9f}};
const std::map<std::string_view, const std::map<std::string_view, float>*> kArmourFactors = {
    {"血量", &kHeavy}, {"血量恢复", &kHeavy}, {"护甲", &kHeavy},   {"盾量", &kLight}, {"盾量恢复", &kLight},
    {"蓝量", &kLight}, {"蓝量恢复", &kLight}, {"自然抗", &kLight}, {"冰抗", &kLight}, {"火抗", &kLight},
    {"奥抗", &kLight}, {"暗抗", &kLight},     {"闪避", &kLight}};

float FactorOf(std::string_view gType, std::string_view shuxingName) {
    const auto in = [&](const std::map<std::string_view, float>& factors) {
        const auto found = factors.find(gType);
        return found == factors.end() ? 1 : found->second;
    };
    if (const auto armour = kArmourFactors.find(shuxingName); armour != kArmourFactors.end())
        return in(*armour->second);
    const auto weapon = kFactors.find(shuxingName);
    return weapon == kFactors.end() ? 1 : in(weapon->second);
}

bool Has(std::string_view text, std::string_view part) { return text.find(part) != text.npos; }
bool IsListed(std::string_view names, std::string_view name) {
    return MyTool::GetStringListByStr(names).Contains(name);
}

// How many picks the name of an item steers: mostly one.
int RollPicks(int roll) { return roll >= 97 ? 4 : roll >= 90 ? 3 : roll >= 71 ? 2 : 1; }

// What a kind of equipment always has.
struct ZhuShuXing {
    std::string_view kind;  // a sort, or a type of off-hands
    std::vector<std::string_view> shuXing;
    bool isStrong = false;
};
const ZhuShuXing& MainOf(const Goods_Base& base) {
    static const std::vector<ZhuShuXing> kinds = {{"武器", {"物伤"}, true},
                                                  {"防具", {"血量", "护甲"}, true},
                                                  {"马匹", {"血量", "护甲"}},
                                                  {"饰品", {"盾量"}},
                                                  {"盾", {"格挡", "法术格挡"}},
                                                  {"魔杖", {"法穿"}},
                                                  {"圣契", {"蓝量恢复"}},
                                                  {"神像", {"血量"}},
                                                  {"短刃", {"普攻速度"}},
                                                  {"箭袋", {"命中"}},
                                                  {"魔典", {"蓝量"}}};
    static const ZhuShuXing nothing;
    const auto found = std::ranges::find_if(
        kinds, [&](const ZhuShuXing& each) { return base.GSort == each.kind || base.GType == each.kind; });
    return found == kinds.end() ? nothing : *found;
}

void AddByName(Goods& gObj, std::string_view shuxingName, float jiaCheng) {
    if (const auto model = Goods_BaseManager::CreateZhuangBeiShuXingModelByName(shuxingName))
        GoodsManager::AddZhuangBeiShuXing(gObj, *model, jiaCheng);
}

// The models of what the item does not have yet, from the last to the first.
List<Ref<ShuXingModel>> Missing(const Goods& gObj, const List<Ref<ShuXingModel>>& models) {
    List<Ref<ShuXingModel>> missing;
    for (auto model = models.rbegin(); model != models.rend(); ++model)
        if (shuxing::Find((*model)->SName)->In(*gObj.GZhuangBeiMsg->GFuJiaShuXing) <= 0) missing.push_back(*model);
    return missing;
}

int CountShuXing(const HShuXing& block) {
    return int(std::ranges::count_if(shuxing::kAll, [&](const shuxing::ShuXing& each) {
        return each.kind != shuxing::Kind::另计 && each.In(block) > 0;
    }));
}

// Returns how many attributes the prefix steered.
int AddMoreShuXing(Goods& gObj, const QianZhui& prefix, List<Ref<ShuXingModel>> pool, int nanDu, int roll) {
    const Goods_Base& base = *gObj.GObj_base;
    const auto isFull = [&] { return CountShuXing(*gObj.GZhuangBeiMsg->GFuJiaShuXing) >= gObj.GPinZhi; };
    if (isFull()) return 0;
    pool = Missing(gObj, pool);
    const float factor =
        float(nanDu + gObj.GZhuangBeiMsg->GJiPinValue) * 0.05f - (base.GSort == GoodsSort::副手 ? 0.5f : 0.f);
    const int picks = std::min(gObj.GPinZhi, RollPicks(roll));

    List<Ref<ShuXingModel>> favoured, others;
    for (const auto& model : pool)
        if (model->SName == prefix.CCiTiao_BiXuan) GoodsManager::AddZhuangBeiShuXing(gObj, *model, factor + 1.2f);
    for (const auto& model : pool) {
        if (model->SLevel_min > base.GLevel) continue;
        const bool isMeant = model->SXianDing.empty() || Has(model->SXianDing, base.GType);
        if (isMeant && IsListed(prefix.CCiTiaoStr, model->SName)) favoured.push_back(model);
        else if (isMeant || Rolls(5)) others.push_back(model);
    }
    for (const auto& model : MyTool::RollDianFromList(favoured, picks)) {
        if (isFull()) break;
        GoodsManager::AddZhuangBeiShuXing(gObj, *model, factor + 1.1f);
    }
    while (!isFull() && !others.empty())
        GoodsManager::AddZhuangBeiShuXing(gObj, *MyTool::TakeOneFromList(others), factor + 0.9f);
    return picks;
}

// Returns how many affixes the prefix steered.
int AddCiZhui(Goods& gObj, const QianZhui& prefix, int count_cizhuiJiaCheng) {
    const Goods_Base& base = *gObj.GObj_base;
    const bool isWuQi = base.GSort == GoodsSort::武器;
    const int most = gObj.GPinZhi + count_cizhuiJiaCheng - (isWuQi ? 0 : 1);
    List<Text> names;
    if (const auto cName = GoodsManager::GetWuQiCiZhuiByType(base.GType); !cName.empty()) names.push_back(cName);

    int picks = 0;
    if (most > 0) {
        picks = std::min(most, RollPicks(MyTool::RollDianOne(1, 100)));
        int left = picks;
        List<Text> favoured, others;
        bool hasNeeded = false;
        for (const auto& ciZhui : Skill_BaseManager::CreateSkill_BeiDongListBySType("装备词缀")) {
            if (!hasNeeded && ciZhui->SName == prefix.CCiTiao_BiXuan && int(names.size()) < most) {
                names.push_back(ciZhui->SName);
                hasNeeded = true;
                --left;
                continue;
            }
            if (ciZhui->SLevel_min > base.GLevel) continue;
            const bool isMeant = ciZhui->SXianDing_other.empty() || ciZhui->SXianDing_other == base.GSort;
            if (isMeant && IsListed(prefix.CCiTiaoStr, ciZhui->SName)) favoured.push_back(ciZhui->SName);
            else if (isMeant || Rolls(5)) others.push_back(ciZhui->SName);
        }
        for (const Text& name : MyTool::RollDianFromList(favoured, left))
            if (int(names.size()) < most) names.push_back(name);
        if (const int free = most - int(names.size()); free > 0)
            for (const Text& name : MyTool::RollDianFromList(others, free)) names.push_back(name);
    }
    const int level = GoodsManager::GetMaxCiZhuiLevel(gObj);
    List<Text> entries;
    for (const Text& name : names)
        entries.push_back(GoodsManager::GetCiZhuiStrByTiaoJian(name, std::max(level - 3, 1), level));
    gObj.GZhuangBeiMsg->GCiZhuiStr = MyTool::JoinStr(entries);
    return picks;
}

// Name, attributes and affixes: two prefixes give the item its name, and steer what it gets.
void RollShuXingAndCiZhui(Goods& gObj, int nanDu, int count_cizhuiJiaCheng) {
    const Goods_Base& base = *gObj.GObj_base;
    const auto prefixes = [&](std::string_view cType) {
        auto list = Goods_BaseManager::CreateZhuangBeiQianZhuiModelListByType(cType);
        std::erase_if(list, [&](const auto& each) {
            return !each->CXianDing.empty() && !Has(each->CXianDing, base.GType.empty() ? base.GSort : base.GType);
        });
        return list;
    };
    auto models = Goods_BaseManager::CreateZhuangBeiShuXingModelListAll();
    if (base.GSort != GoodsSort::武器)
        std::erase_if(models, [](const auto& model) {
            return std::ranges::find(kShangHai, std::string_view(model->SName)) != std::end(kShangHai);
        });

    const auto ofShuXing = MyTool::RollOneFromList(prefixes("属性前缀"));
    auto list_ciZhui = prefixes("词条前缀");
    if (Rolls(60)) {
        const List<Text> fitting =
            Goods_BaseManager::CreateZhuangBeiQianZhuiModelNameListByQianZhuiName(ofShuXing->CName);
        auto narrowed = list_ciZhui;
        std::erase_if(narrowed, [&](const auto& each) { return !fitting.Contains(each->CName); });
        if (!narrowed.empty()) list_ciZhui = narrowed;
    }
    const auto ofCiZhui = MyTool::RollOneFromList(list_ciZhui);
    gObj.GName = Str(ofCiZhui->CName, ofShuXing->CName, "之", gObj.GName_base);

    GoodsManager::GetZhuangBeiZhuShuXing(gObj, nanDu, gObj.GZhuangBeiMsg->GJiPinValue);
    const int steered = AddMoreShuXing(gObj, *ofShuXing, models, nanDu, MyTool::RollDianOne(1, 100));
    gObj.GZhuangBeiMsg->GQiHeDu = steered + AddCiZhui(gObj, *ofCiZhui, count_cizhuiJiaCheng);
}

void RollMaPi(Goods& gObj, int nanDu) {
    const int pinZhi = gObj.GPinZhi, level = gObj.GObj_base->GLevel / 10;
    ZhuangBei_Msg& msg = *gObj.GZhuangBeiMsg;
    msg.GFuJiaShuXing->HSuDu_move = GoodsManager::GetMaPiSuDuByPinJie(pinZhi);
    GoodsManager::GetZhuangBeiZhuShuXing(gObj, nanDu, msg.GJiPinValue);
    const auto rollLevel = [=] { return MyTool::RollDianOne(std::max(level - 2, 1), std::max(level + 1, 1)); };
    if (pinZhi >= 4) {
        constexpr std::string_view kOfMaPi[] = {"血量恢复", "盾量恢复", "蓝量", "蓝量恢复", "奥抗",
                                                "冰抗",     "火抗",     "暗抗", "自然抗"};
        auto models = Goods_BaseManager::CreateZhuangBeiShuXingModelListAll();
        std::erase_if(models, [&](const auto& model) {
            return std::ranges::find(kOfMaPi, std::string_view(model->SName)) == std::end(kOfMaPi);
        });
        models = Missing(gObj, models);
        for (const auto& model : MyTool::RollDianFromList(models, pinZhi - 3))
            GoodsManager::AddZhuangBeiShuXing(gObj, *model, float(pinZhi) * 0.1f + 0.8f + float(nanDu) * 0.2f);
    }
    if (pinZhi >= 3) msg.GCiZhuiStr = Str("恢复增幅_", rollLevel());
    if (pinZhi >= 4) msg.GCiZhuiStr += Str(",经验增幅_", rollLevel());
}

}  // namespace

Ref<Goods> GoodsManager::CreateZhuangBeiByTiaoJian(std::string_view gName_base, const ZhuangBeiMaking& how) {
    const auto& [gPinZhi, nanDu, count_cizhuiJiaCheng, min_jipinzhi, qiangdu] = how;
    const auto base = Goods_BaseManager::CreateGoodsBaseByName_base(gName_base);
    if (!base) return {};
    constexpr const char* kWords[] = {"", "粗糙的", "优秀的", "精致的", "完美的", "传说的", "神话的"};
    const auto gObj = New<Goods>({
        .GId = MyTool::CreateGuid(),
        .GName_base = base->GName_Base,
        .GImg_replace = "",
        .GObj_base = base,
        .GName = Str(gPinZhi >= 1 && gPinZhi <= 6 ? kWords[gPinZhi] : "", base->GName_Base),
        .GZhuangBeiMsg = New<ZhuangBei_Msg>({
            .GIsSuiJi = 1,
            .GJiPinValue = std::max(CreateZhuangBeiJiPinZhi(nanDu, qiangdu), min_jipinzhi),
            .GNanDu = nanDu,
            .GCount_CiZhuiJiaCheng = count_cizhuiJiaCheng,
            .GFuJiaShuXing = New<HShuXing>(),
            .GCiZhuiStr = "",
            .GKongWeiList = List<Ref<KongWeiModel>>::Empty(),
            .GNaiJiu = 100,
        }),
        .GPinZhi = gPinZhi,
        .GCount = 1,
    });
    if (base->GSort == GoodsSort::马匹) {
        RollMaPi(*gObj, nanDu);
    } else {
        RollShuXingAndCiZhui(*gObj, nanDu, count_cizhuiJiaCheng);
        SuiJiShengChengKongWei(*gObj);
    }
    return gObj;
}

int GoodsManager::CreateZhuangBeiJiPinZhi(int nandu, int qiangdu) {
    constexpr int kFrom[] = {1000, 3000, 5000, 7000, 8500, 9300, 9700, 9900, 9960, 9990};
    const int roll = MyTool::RollDianOne(1, 10000);
    const int base = int(std::ranges::count_if(kFrom, [=](int from) { return roll >= from; }));
    return std::min(base + Round(float(nandu) * 0.1f + float(qiangdu) * 0.3f), 10);
}

void GoodsManager::GetZhuangBeiZhuShuXing(Goods& gObj, int nanDu, int jipinzhi) {
    static const std::map<std::string_view, std::vector<std::pair<std::string_view, int>>> schools = {
        {"魔杖", {{"冰伤", 18}, {"火伤", 18}, {"奥伤", 18}, {"暗伤", 18}, {"自然伤", 18}, {"神圣伤", 10}}},
        {"魔典", {{"冰伤", 18}, {"火伤", 18}, {"奥伤", 18}, {"暗伤", 18}, {"自然伤", 18}, {"神圣伤", 10}}},
        {"圣契", {{"神圣伤", 80}, {"物伤", 20}}},
        {"神像", {{"物伤", 30}, {"奥伤", 30}, {"自然伤", 40}}},
        {"短刃", {{"物伤", 70}, {"自然伤", 30}}},
        {"箭袋", {{"物伤", 60}, {"自然伤", 40}}}};

    const Goods_Base& base = *gObj.GObj_base;
    const auto s = float(jipinzhi + nanDu);
    const float strong = s * 0.06f + 1.2f, plain = s * 0.05f + 1;
    const ZhuShuXing& main = MainOf(base);
    for (const auto name : main.shuXing) AddByName(gObj, name, main.isStrong ? strong : plain);
    if (const auto school = schools.find(base.GType); base.GSort == GoodsSort::副手 && school != schools.end()) {
        int roll = MyTool::RollDianOne(1, 100);
        for (const auto& [name, weight] : school->second)
            if ((roll -= weight) <= 0) return AddByName(gObj, name, plain);
    }
}

std::string GoodsManager::GetCiZhuiStrByTiaoJian(std::string_view cName, int level_min, int level_max) {
    const auto ciZhui = Skill_BaseManager::CreateSkill_BeiDongByName(cName, 1, Skill_BaseManager::kQuietly);
    if (!ciZhui) return "";
    std::string entry = Str(cName, "_", MyTool::RollDianOne(level_min, level_max));
    const auto sorts = [] { return HeroManager::GetHeroSortNameAll(false); };
    if (Has(cName, "[主动技能]"))
        entry += "__" + MyTool::RollOneFromList(Skill_BaseManager::CreateSkill_ZhuDongNameListByType("普通"));
    if (Has(cName, "[释放技]")) {
        List<Text> names = Skill_BaseManager::CreateSkill_ZhuDongNameListByType("普通");
        std::erase_if(names, [&](const Text& name) {
            const auto skill = Skill_BaseManager::CreateSkill_ZhuDongByName(name, 1);
            return skill->SSort == SkillSort::召唤 || skill->SSort == SkillSort::特殊;
        });
        entry += "__" + MyTool::RollOneFromList(names);
    } else if (Has(cName, "[种族]")) {
        entry += "__" + MyTool::RollOneFromList(sorts());
    } else if (Has(ciZhui->SkillDesc, "[种族A]") && Has(ciZhui->SkillDesc, "[种族B]")) {
        List<Text> both = sorts();
        both = MyTool::RollDianFromList(both, 2);
        entry += Str("__", both[0], "|", both[1]);
    }
    return entry;
}

std::string_view GoodsManager::GetWuQiCiZhuiByType(std::string_view wType) {
    constexpr std::pair<std::string_view, std::string_view> kCiZhui[] = {
        {"弓", "武器·远攻"},   {"拳套", "武器·暴发"}, {"锤", "武器·震荡"},  {"法杖", "武器·灵感"},
        {"长柄", "武器·贪婪"}, {"匕首", "武器·急速"}, {"斧", "武器·撕裂"},  {"剑", "武器·增幅"},
        {"神像", "副手·拟态"}, {"箭袋", "副手·连发"}, {"盾", "副手·御守"},  {"短刃", "副手·利刃"},
        {"圣契", "副手·眷顾"}, {"魔杖", "副手·法强"}, {"魔典", "副手·魔典"}};
    for (const auto& [gType, cName] : kCiZhui)
        if (gType == wType) return cName;
    return "";
}

int GoodsManager::GetMaPiSuDuByPinJie(int currPinJie) {
    const int roll = MyTool::RollDianOne(1, 200);
    return 2 * currPinJie + (roll >= 199 ? 3 : roll >= 195 ? 2 : roll >= 185 ? 1 : 0);
}

int GoodsManager::GetMaxCiZhuiLevel(const Goods& gObj) {
    return gObj.GObj_base->GLevel / 10 + std::max(gObj.GZhuangBeiMsg->GJiPinValue, 0) / 2 + 1;
}

List<Text> GoodsManager::GetZhuangBeiZhuShuXingNameList(const Goods& gObj) {
    const auto& names = MainOf(*gObj.GObj_base).shuXing;
    return std::vector<Text>(names.begin(), names.end());
}

int GoodsManager::GetZhuangBeiShuXingByTiaoJian(const Goods& gObj, const ShuXingModel& shuXingModel, float jiaCheng,
                                                QuZhi getType) {
    if (!gObj.GZhuangBeiMsg || !gObj.GObj_base) return 0;
    const int value = JiSuanZhuangBeiShuXing(shuXingModel.SValue_base, shuXingModel.SValue_pinjie_add,
                                             shuXingModel.SValue_level_add, gObj.GPinZhi, gObj.GObj_base->GLevel,
                                             jiaCheng, getType, gObj.GZhuangBeiMsg->GJiPinValue >= 10 ? 1.1f : 0.9f);
    return Round(float(value) * FactorOf(gObj.GObj_base->GType, shuXingModel.SName));
}

bool GoodsManager::AddZhuangBeiShuXing(Goods& gObj, const ShuXingModel& shuXingModel, float jiaCheng) {
    return SetZhuangBeiShuXingValue(gObj, shuXingModel.SName,
                                    GetZhuangBeiShuXingByTiaoJian(gObj, shuXingModel, jiaCheng, QuZhi::随机));
}

bool GoodsManager::SetZhuangBeiShuXingValue(Goods& gObj, std::string_view shuxingName, int shuxingValue) {
    const auto* shuXing = shuxing::Find(shuxingName);
    const bool canBear = shuXing && shuXing->kind != shuxing::Kind::另计 && shuXing->field != &HShuXing::HRenXing;
    if (!canBear || !gObj.GZhuangBeiMsg || !gObj.GZhuangBeiMsg->GFuJiaShuXing) return false;
    shuXing->Set(*gObj.GZhuangBeiMsg->GFuJiaShuXing, shuxingValue);
    return true;
}

int GoodsManager::JiSuanZhuangBeiShuXing(int val_base, int val_pinjie_jiacheng, int val_level_jiacheng, int currPinJie,
                                         int currLevel, float jiaCheng, QuZhi getType, float minBeiLv) {
    const float value = (float(val_pinjie_jiacheng * currPinJie) / 100 + 1) *
                        (float(val_base * val_level_jiacheng * currLevel) / 100 + float(val_base)) * jiaCheng;
    const int lowest = std::max(Round(value * minBeiLv), 1), highest = Round(value * 1.2f);
    return getType == QuZhi::随机 ? MyTool::RollDianOne(lowest, highest) : getType == QuZhi::上限 ? highest : lowest;
}
