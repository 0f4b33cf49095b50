#include "game/goods/GoodsYongTu.h"

#include "catalogues/PeiFangCatalogue.h"
#include "catalogues/PlayerTables.h"
#include "catalogues/ShiLiCatalogue.h"
#include "core/MyTool.h"
#include "game/goods/GoodsFuHua.h"
#include "game/goods/GoodsMoShuXiang.h"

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

}  // namespace

std::string GoodsManager::GetYongTu(std::string_view gName) {
    List<Text> uses = Crafts(gName);
    if (const auto buildings = LegionBuildings(gName); !buildings.empty())
        uses.push_back(Str("修建", MyTool::JoinStr(buildings, "、")));
    if (ShiLiCatalogue::IsMaterial(gName)) uses.push_back("请势力打造装备");
    if (auto wares = ShiLiCatalogue::GetWaresFor(gName); !wares.empty()) {
        constexpr size_t kNamed = 3;
        const bool hasMore = wares.size() > kNamed;
        if (hasMore) wares.resize(kNamed);
        uses.push_back(Str("换", MyTool::JoinStr(wares, "、"), hasMore ? "等" : ""));
    }
    if (ShiLiCatalogue::IsGift(gName)) uses.push_back("捐献给势力");
    if (IsForFuHua(gName)) uses.push_back("腐化装备或坐骑");
    if (GetNengLiangOf(gName) > 0) uses.push_back("给魔术箱补充能量");
    return MyTool::JoinStr(uses, "；");
}
