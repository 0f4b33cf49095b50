#include "game/goods/GoodsYongTu.h"

#include "catalogues/PeiFangCatalogue.h"
#include "catalogues/PlayerTables.h"
#include "catalogues/QuYuTables.h"
#include "catalogues/ShiLiCatalogue.h"
#include "catalogues/WorkTables.h"
#include "core/Joined.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsFuHua.h"
#include "game/goods/GoodsLaiYuan.h"
#include "game/goods/GoodsMoShuXiang.h"
#include "game/heroes/Hero_ZhiYeXunZhangManager.h"
#include "game/player/User_OtherManager.h"
#include "game/skills/ZhenFaManager.h"
#include "game/skills/ZhenFaNingLian.h"
#include "game/world/JunTuanZhuDiManager.h"

namespace {

List<Text> Crafts(std::string_view gName) {
    constexpr const char *kEnchanting = "附魔", *kMagicBox = "合成配方";
    List<Text> uses, made;
    for (const Text& type : PeiFangCatalogue::GetTypesThatTake(gName))
        if (type == kEnchanting) uses.push_back(type);
        else if (type == kMagicBox) uses.push_back("放进魔术箱合成");
        else made.push_back(type);
    if (!made.empty()) uses.insert(uses.begin(), Str("制作", MyTool::JoinStr(made, "、")));
    return uses;
}

List<Text> LegionBuildings(std::string_view gName) {
    List<Text> buildings;
    for (const LegionBillRow& bill : tables::legionBills.Rows())
        if (MyTool::AsksFor(bill.materials, gName)) buildings.push_back(bill.name);
    return buildings;
}

// What is paid for once, at a master's or in one's base.
List<Text> Services(std::string_view gName) {
    std::vector<std::pair<const char*, Action>> services = {{"凝练阵法", ZhenFaManager::NingLian({})},
                                                            {"重置阵法", ZhenFaManager::GetChongZhiPrice(1)},
                                                            {"改良铁匠铺工艺", JunTuanZhuDiManager::GaiLiangGongYi()}};
    for (int level = 1; level <= 5; ++level) {
        services.emplace_back("提升阵法", ZhenFaManager::GetShengJiPrice(level));
        services.emplace_back("换职业勋章", Hero_ZhiYeXunZhangManager::GetShangPin(ZhiYe::战士, level, "").purchase);
    }
    List<Text> uses;
    for (const auto& [use, price] : services)
        if (price.goods.Contains(Text(gName)) && !uses.Contains(use)) uses.push_back(use);
    for (const auto& [fuBen, token] : User_OtherManager::kXingXiangTokens)
        if (token == gName) uses.push_back(Str("换", fuBen, "首领的形象"));
    return uses;
}

}  // namespace

std::string GoodsManager::GetYongTu(std::string_view gName) {
    List<Text> uses = Crafts(gName);
    if (const auto buildings = LegionBuildings(gName); !buildings.empty())
        uses.push_back(Str("修建", MyTool::JoinStr(buildings, "、")));
    if (const auto smiths = ShiLiCatalogue::GetSmiths(gName); !smiths.empty())
        uses.push_back(Str("请", Joined(smiths, "、", [](const Text& who) { return GetShiLiZaiNa(who); }), "打造装备"));
    if (const auto wares = ShiLiCatalogue::GetWaresFor(gName); !wares.empty())
        uses.push_back(Str("换", MyTool::JoinSome(wares)));
    if (const std::string_view glad = ShiLiCatalogue::WhoIsGiven(gName); !glad.empty())
        uses.push_back("捐献给" + (glad.find(',') == glad.npos ? GetShiLiZaiNa(glad) : "主城"));
    std::ranges::move(Services(gName), std::back_inserter(uses));
    if (IsForFuHua(gName)) uses.push_back("军团祭坛的腐化");
    if (GetNengLiangOf(gName) > 0) uses.push_back("给魔术箱补充能量");
    if (tables::ringMaterials.Has(gName))
        uses.push_back(Str("环任务偶尔收，要先有", GetFuBenLaiYuan("没写地址的信"), "的没写地址的信"));
    return MyTool::JoinStr(uses, "；");
}
