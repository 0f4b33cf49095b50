#include "game/goods/GoodsFuHua.h"

#include <algorithm>

#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/Lookup.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/CangKu.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/skills/SkillNames.h"
#include "game/skills/SkillStrings.h"
#include "model/Goods.h"
#include "model/ShuXing.h"
#include "model/Skill.h"

namespace {

constexpr std::string_view kFuHua = "_腐化";

struct Band {
    int from;  // of a roll from 1 to 100
    int least, most;
};
int RollBand(std::initializer_list<Band> bands) {
    const int roll = MyTool::RollDianOne(1, 100);
    const Band& band = *std::ranges::find_if(bands, [=](const Band& each) { return roll >= each.from; });
    return MyTool::RollDianOne(band.least, band.most);
}

// A further affix, at the level of the best there is. Its name, as players see it; empty: it bears them all.
std::string AddCiZhui(ZhuangBei_Msg& msg) {
    constexpr std::string_view kNever[] = {"[主动技能]+1", "[种族]克制", "攻击释放·[释放技]", "被攻击释放·[释放技]",
                                           "改头换面"};  // they need an aim
    auto owned = SkillManager::JieXiSkillBeiDongStr(msg.GCiZhuiStr);
    int level = 0;
    for (const auto& ciZhui : owned) level = std::max(level, ciZhui->SLevel);
    auto pool = Skill_BaseManager::CreateSkill_BeiDongListBySType(SkillType::装备词缀, level);
    std::erase_if(pool, [&](const auto& ciZhui) {
        const auto isNamed = [&](std::string_view name) { return ciZhui->SName == name; };
        return std::ranges::any_of(kNever, isNamed) ||
               std::ranges::any_of(owned, isNamed, [](const auto& each) { return std::string_view(each->SName); });
    });
    const auto added = MyTool::RollOneFromList(pool);
    if (!added) return "";
    owned.push_back(added);
    msg.GCiZhuiStr = SkillManager::GetSkillBeiDongStrByBeiDongList(owned);
    return SkillManager::GetSkill_SkillBeiDongShowName(*added, false);
}

// Both tell what has become of it.
std::string FuHuaMount(Goods& gObj) {
    const int gain = RollBand({{98, 650, 700}, {90, 600, 650}, {60, 500, 600}, {1, 400, 500}});
    gObj.GName += kFuHua;
    gObj.GZhuangBeiMsg->GFuJiaShuXing->HXue += gain;
    return Str(GoodsManager::GetGoodsShowName(gObj), " 被腐化了，生命值提升了 ", Blue(gain), " 点");
}

std::string FuHuaPiece(Goods& gObj) {
    constexpr const char* kRaised[] = {"血量",   "蓝量",   "盾量", "物伤", "冰伤", "火伤", "奥伤", "暗伤",
                                       "自然伤", "神圣伤", "护甲", "冰抗", "火抗", "奥抗", "暗抗", "自然抗"};
    gObj.GName += kFuHua;
    std::string report = Str("装备", GoodsManager::GetGoodsShowName(gObj), "被腐化了，结果如下：");
    for (const char* name : kRaised) {
        int& value = (*gObj.GZhuangBeiMsg->GFuJiaShuXing).*shuxing::Find(name)->field;
        if (value <= 0) continue;
        const int percent = GoodsManager::GetFuHuaBaiFenBiBySuiJi();
        value += Round(double(percent * value) / 100);
        report += GoodsManager::GetFuHuaShuoMing(name, percent);
    }
    if (const std::string ciZhui = AddCiZhui(*gObj.GZhuangBeiMsg); !ciZhui.empty())
        report += Str("\n获得词缀：", ciZhui);
    return Moss(report);
}

bool CanFuHua(const Goods& gObj) { return GoodsManager::IsFreeZhuangBei(gObj) && !GoodsManager::IsFuHua(gObj); }

// --- What it takes ---

// Each kind of equipment answers to one essence, and so do the old breeds of mounts.
constexpr std::pair<std::string_view, std::pair<std::string_view, int>> kJingHua[] = {
    {GoodsType::剑, {"死灵精华", 3}},   {GoodsType::匕首, {"巨龙精华", 3}}, {GoodsType::斧, {"野兽精华", 3}},
    {GoodsType::锤, {"荒野精华", 3}},   {GoodsType::长柄, {"大地精华", 3}}, {GoodsType::弓, {"蜂巢精华", 5}},
    {GoodsType::法杖, {"混沌精华", 5}}, {GoodsType::拳套, {"恶魔精华", 5}}, {GoodsType::布甲, {"火焰精华", 2}},
    {GoodsType::皮甲, {"生命精华", 2}}, {GoodsType::锁甲, {"水之精华", 2}}, {GoodsType::板甲, {"凡人精华", 2}},
    {GoodsSort::饰品, {"火焰精华", 2}}, {"骷髅马", {"死灵精华", 1}},        {"迅猛龙", {"巨龙精华", 1}},
    {"夜刃豹", {"野兽精华", 1}},        {"陆行鸟", {"荒野精华", 1}},        {"科多兽", {"大地精华", 1}},
    {"通用坐骑", {"火焰精华", 1}},      {"山羊", {"生命精华", 1}},          {"霜狼", {"水之精华", 1}},
    {"军马", {"凡人精华", 1}}};

const auto& Prices() {
    static const std::pair<std::string_view, Action> kPrices[] = {
        {GoodsSort::马匹, {.gold = 1000, .goods = {{"裂隙宝珠", 1}, {"异变之石", 2}, {"首领之血", 5}}}},
        {GoodsSort::饰品, {.gold = 1000, .goods = {{"裂隙宝珠", 1}, {"高级红色宝石", 2}, {"异变之石", 3}}}},
        {GoodsSort::防具, {.gold = 1500, .goods = {{"裂隙宝珠", 1}, {"高级绿色宝石", 2}, {"异变之石", 3}}}},
        {GoodsSort::武器, {.gold = 2000, .goods = {{"裂隙宝珠", 1}, {"高级蓝色宝石", 2}, {"异变之石", 4}}}}};
    return kPrices;
}

Action PriceOf(const Goods_Base& base) {
    Action price = Lookup(Prices(), base.GSort);
    const Text& kind = base.GSort == GoodsSort::马匹   ? base.GName_Base
                       : base.GSort == GoodsSort::饰品 ? base.GSort
                                                       : base.GType;
    if (const auto [name, count] = Lookup(kJingHua, kind); count > 0) price.goods[name] = count;
    return price;
}

Action FuHua(std::string_view gId, std::string (*corrupt)(Goods&), std::function<std::string()> refusal) {
    const auto gObj = GoodsManager::GetZhuangBeiById(gId);
    Action action = gObj ? PriceOf(*gObj->GObj_base) : Action();
    action.stack = Stack::First;
    action.poor = action.missing = "所需要材料不足！";
    action.refusal = std::move(refusal);
    action.gained = New<Gained>();
    action.act = [corrupt, id = Text(gId), gained = action.gained] {
        gained->text = corrupt(*GoodsManager::GetZhuangBeiById(id));
        Change<&CunDang::list_goods_baoguo>();
    };
    return action;
}

}  // namespace

bool GoodsManager::IsFuHua(const Goods& gObj) { return gObj.GName.ends_with(kFuHua); }

GoodsManager::GoodsList GoodsManager::GetFuHuaList(std::string_view gSort) {
    return GetBaoGuoList([=](const Goods& gObj) { return gObj.GObj_base->GSort == gSort && CanFuHua(gObj); });
}

Action GoodsManager::FuHuaZuoQi(std::string_view gId) {
    return FuHua(gId, FuHuaMount, [id = Text(gId)] {
        const auto gObj = GoodsManager::GetZhuangBeiById(id);
        if (!gObj) return "错误：找不到坐骑对象！";
        if (gObj->GObj_base->GSort != GoodsSort::马匹) return "错误：只能对坐骑执行腐化操作！";
        if (IsFuHua(*gObj)) return "错误：当前坐骑已经被腐化！";
        return CanFuHua(*gObj) ? "" : "错误：找不到坐骑对象！";
    });
}

Action GoodsManager::FuHuaZhuangBei(std::string_view gId) {
    return FuHua(gId, FuHuaPiece, [id = Text(gId)] {
        const auto gObj = GoodsManager::GetZhuangBeiById(id);
        if (!gObj) return "错误：找不到装备对象！";
        if (IsFuHua(*gObj)) return "错误：当前装备已经被腐化！";
        return CanFuHua(*gObj) ? "" : "错误：找不到装备对象！";
    });
}

int GoodsManager::GetFuHuaBaiFenBiBySuiJi() {
    return RollBand({{100, 25, 25}, {95, 23, 24}, {73, 19, 22}, {1, 15, 18}});
}

std::string GoodsManager::GetFuHuaShuoMing(std::string_view shuXingName, int val_fuhua) {
    return Str("\n", Indigo(shuXingName), val_fuhua < 0 ? Str(Red(val_fuhua, "%")) : Str(Green("+", val_fuhua, "%")));
}
