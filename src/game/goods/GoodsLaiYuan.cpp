#include "game/goods/GoodsLaiYuan.h"

#include <tuple>

#include "catalogues/GoodsTables.h"
#include "catalogues/Goods_BaseManager.h"
#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/Hero_BaseManager.h"
#include "catalogues/MapTables.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/PeiFangCatalogue.h"
#include "catalogues/PlayerTables.h"
#include "catalogues/QuYuTables.h"
#include "catalogues/ShiLiCatalogue.h"
#include "catalogues/WorkTables.h"
#include "core/CunDang.h"
#include "core/Joined.h"
#include "core/MyTool.h"
#include "core/Random.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/CaiJiManager.h"
#include "game/goods/GoodsBaoShi.h"
#include "game/goods/GoodsBaoShiHeCheng.h"
#include "game/goods/GoodsBaoZang.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsFenJie.h"
#include "game/goods/GoodsFuWu.h"
#include "game/goods/GoodsKeYong.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsPeiFang.h"
#include "game/goods/GoodsTeShu.h"
#include "game/heroes/HeroDiaoLuo.h"
#include "game/heroes/HeroMoXing.h"
#include "game/player/User_OtherManager.h"
#include "game/works/WorkFaBu.h"
#include "game/world/GuanQiaFuBen.h"
#include "game/world/MapGuaiWu.h"
#include "game/world/MapJuJiDian.h"
#include "game/world/MapLuJing.h"
#include "game/world/MapManager.h"
#include "game/world/ShiLiManager.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Hero_base.h"
#include "model/Map.h"
#include "model/User.h"

namespace {

// The last level at which there is nothing better of its type yet. Dragons' hide takes no other's place.
constexpr int kNoLimit = 999;
int LastLevelOf(const Goods_Base& material) {
    int last = kNoLimit;
    for (const auto& other : Goods_BaseManager::CreateGoodsBaseListByTiaoJian(material.GSort, material.GType))
        if (other->GLevel > material.GLevel && other->GName_Base != HeroManager::kLongPi)
            last = std::min(last, other->GLevel - 1);
    return last;
}
std::string LevelsOf(const Goods_Base& material) {  // "1到6级"
    const int last = LastLevelOf(material);
    return Str(material.GLevel, last < kNoLimit ? Str("到", last, "级") : "级以上");
}

std::string AtTimes(std::string_view trade, int from) {  // "野外采药，50级以上的部分地方偶尔有"
    return Str("野外", trade, from > 0 ? Str("，", from, "级以上的部分地方") : "", "偶尔有");
}

// What one comes upon while gathering something else, often or (isForEach) once in a hundred pieces.
std::string ByLuck(std::string_view gName, bool isForEach) {
    for (const auto& trade : CaiJiManager::kZhuanYe)
        for (const GatheringRow& beside : tables::gathering.FindAll(trade.gType))
            if (beside.goods == gName && beside.isForEach == isForEach) return AtTimes(trade.name, beside.from);
    return "";
}

// A trade brings them home: of what grows or lies in a place, the best that fits its level. Where there are few such
// places, they are named.
std::string ByTrade(std::string_view gName) {
    constexpr size_t kFew = 3;
    const auto material = Goods_BaseManager::CreateGoodsBaseByName_base(gName);
    const auto* trade =
        material && material->GSort == GoodsSort::材料 ? CaiJiManager::FindByType(material->GType) : nullptr;
    if (!trade || !ByLuck(gName, false).empty()) return "";
    const auto best =
        Goods_BaseManager::CreateGoodsBaseObjForMaxLevel(material->GSort, material->GType, material->GLevel);
    if (best->GName_Base != material->GName_Base) {
        const auto deepest = Goods_BaseManager::CreateGoodsBaseObjForMaxLevel(best->GSort, best->GType, kNoLimit);
        const bool isRare = CaiJiManager::GetXiYouCaiLiao(*deepest) == gName;
        return isRare ? AtTimes(trade->name, CaiJiManager::kXiYouLevel) : "";
    }
    const std::string how =
        Str("野外", trade->name, GoodsManager::GetZhuanYeValueByGoodsLevel(material->GLevel), "点，");
    const auto regions = MapManager::GetQuYuOfZiYuan(material->GType, material->GLevel, LastLevelOf(*material));
    if (regions.size() > kFew) return Str(how, LevelsOf(*material), "的部分地方");
    return how + Joined(regions, "、", [](const auto& region) { return Str(region->QMapName, "的", region->QName); });
}

// Whoever skins beasts has of hides the best that fits their level, among the loot.
std::string ByHide(std::string_view gName) {
    const auto material = Goods_BaseManager::CreateGoodsBaseByName_base(gName);
    if (!material || material->GType != GoodsType::毛皮 || gName == HeroManager::kLongPi) return "";
    const int needed = HeroManager::GetBoPiNeed(material->GLevel);
    return Str("剥皮", needed > 0 ? Str(needed, "点起") : "", "，", LevelsOf(*material), "的部分野兽和龙");
}

bool HasOnHim(const Text& model, std::string_view gName) {
    const auto drops = MyTool::GetStringListByStr(Hero_BaseManager::CreateHero_BaseByXiuZheng(model)->HDiaoLuo);
    return std::ranges::any_of(drops, [drop = Str(gName, "_")](const Text& each) { return each.starts_with(drop); });
}

// Who of a region has it on him: no friend, and not rare. Empty: nobody.
Text GetBearer(const RegionRow& region, std::string_view gName) {
    for (const MonsterRow* monster : MonstersOf(region.name)) {
        const auto models = MyTool::GetStringListByStr(monster->models);
        if (std::ranges::none_of(models, [&](const Text& model) { return HasOnHim(model, gName); })) continue;
        const Text name = monster->names.substr(0, monster->names.find(','));
        const auto place = Map_BaseManager::CreateQuYuObjDetailByName(region.name);
        if (MapManager::GetGuaiWuNameListByQuYuObj(*place, false).Contains(name)) return name;
    }
    return "";
}

// The nearest in the open whom one can fight, else the nearest of all: "露水怪（雾后田 浇水坑）等身上".
std::string ByMonster(std::string_view gName) {
    const auto material = Goods_BaseManager::CreateGoodsBaseByName_base(gName);
    if (!material || (material->GSort != GoodsSort::材料 && material->GSort != GoodsSort::特殊)) return "";
    const int least = gName.ends_with(HeroManager::kJingHua) ? HeroManager::kJingHuaLevel : 1;
    for (const bool isEasy : {true, false}) {
        const Text nearest = MapManager::GetZuiJin(MapManager::Here(), [&](std::string_view name) {
            const RegionRow& region = *tables::regions.Find(name);
            return region.level >= least && (!isEasy || MapManager::CanFightAt(name)) &&
                   !GetBearer(region, gName).empty();
        });
        if (nearest.empty()) continue;
        const RegionRow& region = *tables::regions.Find(nearest);
        return Str(GetBearer(region, gName), "（", region.map, " ", region.name, "）等身上");
    }
    return "";
}

// "分期镇实验室"; of who stands in the open, the region alone.
std::string PlaceOf(std::string_view person) {
    const std::string_view region = WorkTables::RegionOfPerson(person);
    return Str(region, WorkManager::GetHouseOf(region, person));
}

// "分期镇实验室的机器商·保三天". Empty: the player isn't let in there.
std::string GetPerson(std::string_view name) {
    const auto region = Map_BaseManager::CreateQuYuObjByName(WorkTables::RegionOfPerson(name));
    if (!region || !MapManager::IsWelcome(*region)) return "";
    return Str(name.starts_with(region->QName) ? "" : PlaceOf(name) + "的", name);
}

// While he has any left for the player.
std::vector<ShiLiCatalogue::Ware> WaresOf(std::string_view shop, std::string_view gName) {
    auto wares = ShiLiCatalogue::GetShop(shop);
    std::erase_if(wares, [&](const auto& ware) {
        return ware.goods != gName || (ware.limit > 0 && ShiLiManager::GetDuiHuanShengYu(gName, ware.limit) < 1);
    });
    return wares;
}

bool Sells(const ServiceRow& person, std::string_view gName) {
    return person.service == "卖货物" && MyTool::GetStringListByStr(person.goods).Contains(gName);
}
constexpr int kDear = 100;  // times what the goods are worth: nobody should travel there without knowing the price

// Who sells them for gold, and where; not to the other side.
List<Text> ByTraders(std::string_view gName) {
    List<Text> sources, factions, sellers;
    int reputation = 0;
    bool isInCapitals = false;
    for (const FactionRow& faction : tables::factions.Rows()) {
        const bool isOpen = faction.home.empty() || faction.home == currCunDang.currUserObj->UZhenYing;
        if (!isOpen || !std::ranges::count(tables::services.Rows(), faction.name, &ServiceRow::shop)) continue;
        for (const auto& ware : WaresOf(faction.name, gName)) {
            factions.push_back(GoodsManager::GetShiLiZaiNa(faction.name));
            reputation = ware.reputation;
            isInCapitals |= !faction.home.empty();
        }
    }
    for (const ServiceRow& person : tables::services.Rows())
        if (person.price < kDear && Sells(person, gName))
            if (const std::string who = GetPerson(person.name); !who.empty()) sellers.push_back(who);
    if (!factions.empty())  // whoever speaks to the quartermasters of the capitals is only offered rations
        sources.push_back(Str(isInCapitals ? "主城战备大厅的" : MyTool::JoinSome(factions) + "的军需官在",
                              "势力兑换里卖，声望", reputation, "起"));
    if (!sellers.empty()) sources.push_back(MyTool::JoinSome(sellers) + "有卖");
    return sources;
}

std::string ByDearTrader(std::string_view gName) {
    for (const ServiceRow& person : tables::services.Rows())
        if (person.price >= kDear && Sells(person, gName))
            if (const std::string who = GetPerson(person.name); !who.empty()) {
                const int worth = GoodsManager::GetGoodsJiaZhi(*GoodsManager::CreateGoodsObjByGNameBase(gName, 1));
                return Str(who, "有卖，", worth * person.price, " 金币");
            }
    return "";
}

// Who takes for it what only another fight brings, often a harder one.
List<Text> ByBarter(std::string_view gName) {
    List<Text> sources;
    for (const ServiceRow& person : tables::services.Rows())
        for (const auto& ware : WaresOf(person.shop, gName))
            if (const std::string who = GetPerson(person.name); !ware.currency.empty() && !who.empty())
                sources.push_back(Str(who, "收", ware.currency, "换"));
    return sources;
}

// Who takes so many of something else for it.
std::string ByCollector(std::string_view gName) {
    for (const ServiceRow& person : tables::services.Rows())
        for (const FuWuDuiHuan& exchange : GoodsManager::GetFuWuDuiHuanList(person.service))
            if (exchange.target == gName)
                return Str("在", PlaceOf(person.name), "用", exchange.price, "个", person.goods, "换");
    return "";
}

// What the two who put a price on one head pay.
std::string ByBounty(std::string_view gName) {
    for (const BountyRow& row : tables::bounties.Rows())
        if (row.reward.starts_with(Str(gName, "_")))
            if (const std::string who = GetPerson(row.from); !who.empty())
                return Str(who, "的悬赏《", row.name, "》（", GuanQiaCatalogue::Find(Str("任务_", row.name))->GLevel,
                           "级）");
    return "";
}

// Equipment that a faction makes to order.
std::string ByArmoury(std::string_view gName) {
    for (const FactionRow& faction : tables::factions.Rows())
        for (const auto& piece : ShiLiCatalogue::GetArmoury(faction.name))
            if (piece.name == gName)
                return Str(GoodsManager::GetShiLiZaiNa(faction.name), "打造，声望", piece.reputation, "起");
    return "";
}

// Where a map leads, or behind the rift that opens there.
std::string ByTreasure(std::string_view gName) {
    if (GoodsManager::IsInBaoZang(gName)) return "挖宝";
    return GuanQiaCatalogue::CreateDiaoLuoList("邪能裂隙").Contains(&DiaoLuoModel::DName, gName) ? "挖宝挖出的邪能裂隙"
                                                                                                 : "";
}

// Three of a lower grade make one.
std::string ByHeCheng(std::string_view gName) {
    const std::string lower = GoodsManager::GetBaoShiNameByPinJie(gName, -1);
    if (GoodsManager::CheckBaoShiCanJinJie(lower)) return Str("宝石仓库用", lower, "和邪神雕塑炼成");
    return GoodsManager::CheckBaoShiCanHeCheng(lower) ? Str("铁匠铺用", lower, "合成") : "";
}

// Moon-cloth is washed there.
std::string ByTreeHouse(std::string_view gName) {
    if (gName != "月布") return "";
    List<Text> towns;
    for (const PlaceRow& place : tables::places.Rows())
        if (MapManager::HasJianZhu(place.region, "树屋")) towns.push_back(place.region);
    return Str(MyTool::JoinSome(towns), "的树屋用恶魔布转换");
}

// "热汤谷的聚集点": a map's own dish is learnt from what is won there.
std::string WinningsWith(const Text& recipe) {
    for (const Text& map : MapManager::GetMapNameListAll())
        if (Map_BaseManager::GetShiWuPeiFangNameListByMapName(map).Contains(recipe)) return map + "的聚集点";
    return "战利品";
}

// Until the player has earned the box itself.
std::string ByMagicBox() {
    constexpr const char *kCraft = "魔术箱合成", *kBox = "咚克的魔术箱T200型";
    for (const WorkRow& work : tables::works.Rows())
        if (work.reward == kBox && (work.side.empty() || work.side == currCunDang.currUserObj->UZhenYing) &&
            !User_OtherManager::CheckWorkIsDone(work.name))
            return Str(kCraft, "（", WorkTables::Map(work), "的任务《", work.name, "》送魔术箱）");
    return kCraft;
}

Ref<PeiFangModel> FindRecipe(std::string_view gName) {
    const auto common = PeiFangCatalogue::CreatePeiFangModelObjByName(gName);
    return common ? common : PeiFangCatalogue::CreatePeiFangModelObjByName(Str("特殊|", gName));
}
bool IsKnown(const PeiFangModel& recipe) {
    return currCunDang.currUserOtherObj && User_OtherManager::CheckPeiFangIsXueXi(recipe.PGoodsName);
}
bool IsTaught(const PeiFangModel& recipe) { return recipe.PGetWay == "教堂学习"; }

// Who makes them, and, until he knows how, where he learns it.
std::string ByRecipe(std::string_view gName) {
    const auto recipe = FindRecipe(gName);
    if (!recipe) return "";
    const std::string craft = recipe->PGoodsName == gName ? Str("制作", recipe->PType) : ByMagicBox();
    if (IsKnown(*recipe)) return craft;
    if (IsTaught(*recipe)) {
        const int least = GoodsManager::GetXueXiDengJi(*recipe);
        const bool isEarly = currCunDang.currUserObj && currCunDang.currUserObj->ULevel_jindu < least;
        return Str(craft, "，", isEarly ? Str(least, "级起") : "", "教堂教配方");
    }
    const std::string unread = GoodsManager::GetWeiYong(
        [&](const Goods& gObj) { return gObj.GName_base == "配方" && gObj.GFuJiaMsg == recipe->PGoodsName; });
    if (!unread.empty()) return Str(craft, "，配方", unread);
    const std::string scroll = Str("配方_", recipe->PGoodsName);
    std::string from = GoodsManager::GetFuBenLaiYuan(scroll);
    if (from.empty()) from = ByTreasure(scroll);
    return Str(craft, "，配方出自", from.empty() ? WinningsWith(recipe->PGoodsName) : from);
}
// Whoever wants to can make it: that is surer than what falls.
bool IsSurelyMade(std::string_view gName) {
    const auto recipe = FindRecipe(gName);
    return recipe && (IsKnown(*recipe) || IsTaught(*recipe));
}

}  // namespace

std::string GoodsManager::GetShiLiZaiNa(std::string_view faction) {
    for (const ServiceRow& person : tables::services.Rows()) {
        const std::string_view town = WorkTables::RegionOfPerson(person.name);
        if (person.shop == faction && MapManager::IsWelcome(*Map_BaseManager::CreateQuYuObjByName(town)))
            return Str(PlaceOf(person.name), "的", faction);
    }
    return std::string(faction);
}

// First the easiest, not in the other side's land.
std::string GoodsManager::GetFuBenLaiYuan(std::string_view drop) {
    auto dungeons = GuanQiaCatalogue::GetFuBenOfDrop(drop);
    std::ranges::stable_sort(dungeons, {}, [](const Text& name) {
        const GuanQia& dungeon = *GuanQiaCatalogue::Find(name);
        return std::tuple(MapManager::IsHostile(MapManager::MapOf(dungeon.GQuYuName)), dungeon.GLevel,
                          dungeon.GQiangDu);
    });
    const int least = GuanQiaCatalogue::GetNanDuOfDrop(drop);
    if (dungeons.empty()) return "";
    return Str("副本", MyTool::JoinSome(dungeons),
               least > 1 ? Str("，", GuanQiaManager::GetFuBenNanDu(least), "难度起") : "");
}

OrderedMap<int> GoodsManager::GetHuoJia(std::string_view building) {
    constexpr int kStack = 999;
    if (building == "旅店")
        return {{"果汁", kStack}, {"清凉果", kStack},   {"粗制奶酪", kStack}, {"冰镇牛奶", kStack}, {"啤酒", kStack},
                {"麦酒", kStack}, {"烤野猪肉", kStack}, {"蜂蜜面包", kStack}, {"磨坊圆饼", kStack}, {"灵魂宝珠", 1}};
    constexpr int kSilver = 20, kGold = 40;  // the poorer rod can't take apart what is worn from these levels on
    const int level = currCunDang.currUserObj->ULevel_jindu;
    const char* rod = level < kSilver ? "符文铜棒" : level < kGold ? "符文银棒" : "符文金棒";
    return {{"香料", kStack}, {"蘑菇", kStack}, {"肥硕的叶片", kStack}, {"亚麻布", kStack},
            {"棉布", kStack}, {rod, 1},         {"保险丝", kStack},     {"螺栓", kStack}};
}

std::string GoodsManager::GetLaiYuan(std::string_view gName) {
    List<Text> sources;
    const auto add = [&](const std::string& source) {
        if (!source.empty()) sources.push_back(source);
    };
    const Random::Instead display(Random::Display());
    for (const char* building : {"工匠大厅", "旅店"})
        if (GetHuoJia(building).Contains(gName)) add(Str(building, "有卖"));
    std::ranges::move(ByTraders(gName), std::back_inserter(sources));
    add(ByTreeHouse(gName));
    add(ByTrade(gName));
    if (const std::string skinned = ByHide(gName); !skinned.empty()) {
        add(ByMonster(gName));  // who leaves it to anybody
        add(skinned);
    }
    add(GetFenJieLaiYuan(gName));
    add(HeroManager::GetWhoLeaves(gName));
    if (sources.empty()) add(ByMonster(gName));
    add(ByLuck(gName, false));
    const bool isMadeFirst = IsSurelyMade(gName);
    if (isMadeFirst) add(ByRecipe(gName));
    add(ByBounty(gName));
    add(GetFuBenLaiYuan(gName));
    add(ByArmoury(gName));
    add(ByTreasure(gName));
    add(ByLuck(gName, true));
    add(ByHeCheng(gName));
    if (!isMadeFirst) add(ByRecipe(gName));
    if (std::ranges::count(HeroManager::kJinHuaDuiHuan, gName, &std::pair<const char*, int>::first) > 0)
        add("主城军政大厅的血脉试炼，用积分换");
    for (const ArenaRow& arena : tables::arenas.Rows())
        if (std::ranges::count(ShiLiCatalogue::GetShop(arena.name), gName, &ShiLiCatalogue::Ware::goods) > 0)
            add(Str(arena.name, "的积分"));
    std::ranges::move(ByBarter(gName), std::back_inserter(sources));
    add(ByCollector(gName));
    add(ByDearTrader(gName));
    if (sources.empty()) add(HeroManager::GetWhoEats(gName));
    return MyTool::JoinStr(sources, "；");
}

std::string GoodsManager::GetLaiYuan_one(std::string_view gName) {
    const std::string all = GetLaiYuan(gName);
    return all.substr(0, all.find("；"));
}

std::string GoodsManager::GetTaoZhuangLaiYuan(const Goods& gObj) {
    const Text name = gObj.GName.substr(0, gObj.GName.find('_'));  // as it was before its corruption
    const ZhuangBeiTeShu* row = Goods_BaseManager::GetZhuangBeiTeShu(name);
    return row && row->ciZhui.find("·套") != row->ciZhui.npos ? GetLaiYuan(name) : "";
}
