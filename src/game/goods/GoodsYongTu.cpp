#include "game/goods/GoodsYongTu.h"

#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/PeiFangCatalogue.h"
#include "catalogues/PlayerTables.h"
#include "catalogues/ShiLiCatalogue.h"
#include "core/MyTool.h"
#include "game/goods/GoodsFenJie.h"
#include "game/goods/GoodsFuHua.h"
#include "game/goods/GoodsMoShuXiang.h"

namespace {

// The first of them: a sheet is no list.
std::string Some(List<Text> names) {
    constexpr size_t kNamed = 3;
    const bool hasMore = names.size() > kNamed;
    if (hasMore) names.resize(kNamed);
    return Str(MyTool::JoinStr(names, "、"), hasMore ? "等" : "");
}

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
    if (const auto wares = ShiLiCatalogue::GetWaresFor(gName); !wares.empty()) uses.push_back(Str("换", Some(wares)));
    if (ShiLiCatalogue::IsGift(gName)) uses.push_back("捐献给势力");
    if (IsForFuHua(gName)) uses.push_back("腐化装备或坐骑");
    if (GetNengLiangOf(gName) > 0) uses.push_back("给魔术箱补充能量");
    return MyTool::JoinStr(uses, "；");
}

std::string GoodsManager::GetLaiYuan(std::string_view gName) {
    List<Text> sources;
    if (const std::string pieces = GetFenJieLaiYuan(gName); !pieces.empty()) sources.push_back(pieces);
    if (const auto dungeons = GuanQiaCatalogue::GetFuBenOfDrop(gName); !dungeons.empty())
        sources.push_back(Str("副本", Some(dungeons)));
    for (const ArenaRow& arena : tables::arenas.Rows())
        for (const auto& ware : ShiLiCatalogue::GetShop(arena.name))
            if (ware.goods == gName) sources.push_back(Str(arena.name, "的积分"));
    return MyTool::JoinStr(sources, "；");
}
