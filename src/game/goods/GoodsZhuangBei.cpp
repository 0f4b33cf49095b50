#include "game/goods/GoodsZhuangBei.h"

#include <algorithm>

#include "catalogues/GoodsTables.h"
#include "catalogues/Goods_BaseManager.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/Joined.h"
#include "core/Lookup.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/goods/GoodsFuMo.h"
#include "game/goods/GoodsKongWei.h"
#include "game/heroes/HeroLists.h"
#include "game/player/UserSettings.h"
#include "model/Goods.h"
#include "model/ShuXing.h"
#include "model/Skill.h"

namespace {

using MyTool::Rolls;
using ShuXingModel = ZhuangBeiShuXingModel;
using QianZhui = ZhuangBeiQianZhui;

constexpr std::string_view kShangHai[] = {"物伤", "冰伤", "火伤", "奥伤", "暗伤", "自然伤", "神圣伤"};

const EquipmentTypeRow& TypeOf(const Goods_Base& base) {
    static const EquipmentTypeRow none;  // no equipment
    const auto* row = tables::equipmentTypes.Find(base.GType.empty() ? base.GSort : base.GType);
    return row ? *row : none;
}

bool Has(std::string_view text, std::string_view part) { return text.find(part) != text.npos; }
bool IsListed(std::string_view names, std::string_view name) {
    return MyTool::GetStringListByStr(names).Contains(name);
}

// How many picks the name of an item steers: mostly one.
int RollPicks(int roll) { return roll >= 97 ? 4 : roll >= 90 ? 3 : roll >= 71 ? 2 : 1; }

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

int GetTotShuXingCountByZhuangBeiShuXing(const HShuXing& block) {
    return int(std::ranges::count_if(shuxing::kAll, [&](const shuxing::ShuXing& each) {
        return each.kind != shuxing::Kind::另计 && each.In(block) > 0;
    }));
}

// Returns how many attributes the prefix steered.
int AddMoreShuXing(Goods& gObj, const QianZhui& prefix, List<Ref<ShuXingModel>> pool, int nanDu, int roll) {
    const Goods_Base& base = *gObj.GObj_base;
    const auto isFull = [&] {
        return GetTotShuXingCountByZhuangBeiShuXing(*gObj.GZhuangBeiMsg->GFuJiaShuXing) >= gObj.GPinZhi;
    };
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

// Draws affixes until there are so many. Returns how many the prefix steered.
int DrawCiZhui(List<Text>& names, const Goods_Base& base, const QianZhui& prefix, int most) {
    if (most <= 0) return 0;
    const int picks = std::min(most, RollPicks(MyTool::RollDianOne(1, 100)));
    int left = picks;
    List<Text> favoured, others;
    bool hasNeeded = false;
    for (const auto& ciZhui : Skill_BaseManager::CreateSkill_BeiDongListBySType(SkillType::装备词缀)) {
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
    return picks;
}

// Returns the same.
int AddCiZhui(Goods& gObj, const QianZhui& prefix, int count_cizhuiJiaCheng) {
    const Goods_Base& base = *gObj.GObj_base;
    const int most = gObj.GPinZhi + count_cizhuiJiaCheng - (base.GSort == GoodsSort::武器 ? 0 : 1);
    List<Text> names;
    if (const auto cName = GoodsManager::GetWuQiCiZhuiByType(base.GType); !cName.empty()) names.push_back(cName);
    const int picks = DrawCiZhui(names, base, prefix, most);
    const int level = GoodsManager::GetMaxCiZhuiLevel(gObj);
    gObj.GZhuangBeiMsg->GCiZhuiStr = Joined(names, ",", [level](const Text& name) {
        return GoodsManager::GetCiZhuiStrByTiaoJian(name, std::max(level - 3, 1), level);
    });
    return picks;
}

// Name, attributes and affixes: two prefixes give the item its name, and steer what it gets.
void GetShuXingAndCiZhui(Goods& gObj, int nanDu, int count_cizhuiJiaCheng) {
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
            .GNaiJiu = kNaiJiu,
        }),
        .GPinZhi = gPinZhi,
        .GCount = 1,
    });
    if (base->GSort == GoodsSort::马匹) {
        RollMaPi(*gObj, nanDu);
    } else {
        GetShuXingAndCiZhui(*gObj, nanDu, count_cizhuiJiaCheng);
        SuiJiShengChengKongWei(*gObj);
    }
    return gObj;
}

int GoodsManager::RollNanDu() {
    constexpr std::pair<int, int> kNanDu[] = {{549, 4}, {849, 5}, {949, 6}, {989, 7}, {997, 8}, {1000, 9}};
    return LookupUpTo(kNanDu, MyTool::RollDianOne(1, 1000)) + UserManager::GetUserSetByKey_int(Setting::铁匠铺工艺等级);
}

int GoodsManager::CreateZhuangBeiJiPinZhi(int nandu, int qiangdu) {
    constexpr int kFrom[] = {1000, 3000, 5000, 7000, 8500, 9300, 9700, 9900, 9960, 9990};
    const int roll = MyTool::RollDianOne(1, 10000);
    const int base = int(std::ranges::count_if(kFrom, [=](int from) { return roll >= from; }));
    return std::min(Round(float(nandu) * 0.1f + float(qiangdu) * 0.3f) + base, 10);
}

void GoodsManager::GetZhuangBeiZhuShuXing(Goods& gObj, int nanDu, int jipinzhi) {
    const Goods_Base& base = *gObj.GObj_base;
    const auto s = float(jipinzhi + nanDu);
    const float strong = s * 0.06f + 1.2f, plain = s * 0.05f + 1;
    const bool isStrong = base.GSort == GoodsSort::武器 || base.GSort == GoodsSort::防具;
    const EquipmentTypeRow& type = TypeOf(base);
    for (const Text& name : MyTool::GetStringListByStr(type.always)) AddByName(gObj, name, isStrong ? strong : plain);
    if (type.schools.empty()) return;
    auto roll = float(MyTool::RollDianOne(1, 100));
    for (const auto& [name, percent] : type.schools)
        if ((roll -= percent) <= 0) return AddByName(gObj, name, plain);
}

std::string GoodsManager::GetCiZhuiStrByTiaoJian(std::string_view cName, int level_min, int level_max) {
    const auto ciZhui = Skill_BaseManager::CreateSkill_BeiDongByName(cName, 1, Skill_BaseManager::kQuietly);
    if (!ciZhui) return "";
    std::string entry = Str(cName, "_", MyTool::RollDianOne(level_min, level_max));
    const auto sorts = [] { return HeroManager::GetHeroSortNameAll(false); };
    if (Has(cName, "[主动技能]"))
        entry += "__" + MyTool::RollOneFromList(Skill_BaseManager::CreateSkill_ZhuDongNameListByType(SkillType::普通));
    if (Has(cName, "[释放技]")) {
        List<Text> names = Skill_BaseManager::CreateSkill_ZhuDongNameListByType(SkillType::普通);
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
    const auto* row = tables::equipmentTypes.Find(wType);
    return row ? row->affix : "";
}

int GoodsManager::GetMaPiSuDuByPinJie(int currPinJie) {
    const int roll = MyTool::RollDianOne(1, 200);
    return 2 * currPinJie + (roll >= 199 ? 3 : roll >= 195 ? 2 : roll >= 185 ? 1 : 0);
}

int GoodsManager::GetMaxCiZhuiLevel(const Goods& gObj) {
    return gObj.GObj_base->GLevel / 10 + std::max(gObj.GZhuangBeiMsg->GJiPinValue, 0) / 2 + 1;
}

bool GoodsManager::IsWeiYi(const Goods& gObj) {
    constexpr int kLegend = 5;
    return gObj.GPinZhi >= kLegend && !Has(gObj.GName, "制式");
}

bool GoodsManager::NeedsXuanWo(const Goods& gObj) { return gObj.GPinZhi == 5 && Has(gObj.GName, "制式"); }

List<Text> GoodsManager::GetZhuangBeiZhuShuXingNameList(const Goods& gObj) {
    return MyTool::GetStringListByStr(TypeOf(*gObj.GObj_base).always);
}

int GoodsManager::GetZhuangBeiShuXingByTiaoJian(const Goods& gObj, const ShuXingModel& shuXingModel, float jiaCheng,
                                                QuZhi getType) {
    if (!gObj.GZhuangBeiMsg || !gObj.GObj_base) return 0;
    const int value = JiSuanZhuangBeiShuXing(shuXingModel.SValue_base, shuXingModel.SValue_pinjie_add,
                                             shuXingModel.SValue_level_add, gObj.GPinZhi, gObj.GObj_base->GLevel,
                                             jiaCheng, getType, gObj.GZhuangBeiMsg->GJiPinValue >= 10 ? 1.1f : 0.9f);
    return Round(float(value) * Lookup(TypeOf(*gObj.GObj_base).factors, shuXingModel.SName, 1));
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
