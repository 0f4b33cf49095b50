#include "main/life/Outfit.h"

#include <algorithm>
#include <map>
#include <set>

#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/MapTables.h"
#include "game/Kinds.h"
#include "game/goods/CangKuLanWei.h"
#include "game/goods/GoodsBaoShi.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsFenJie.h"
#include "game/goods/GoodsJiaoHuan.h"
#include "game/goods/GoodsMove.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsPeiFang.h"
#include "game/goods/GoodsZhiZao.h"
#include "game/heroes/HeroLists.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroSaveSkills.h"
#include "game/player/User_OtherManager.h"
#include "game/world/GuanQiaFuBen.h"
#include "game/world/ShiLiManager.h"
#include "main/life/Diary.h"
#include "main/life/Player.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Hero_save.h"
#include "model/ShiLi.h"

namespace {

using std::string_view;

// Prices tell neither how hard it was to come by, which makes it better, nor for whom it was made.
float WorthOf(const Goods& piece) {
    constexpr float kFitting = 3, kDifficulty = 0.05f, kStrength = 0.3f;
    const ZhuangBei_Msg& made = *piece.GZhuangBeiMsg;
    return float(GoodsManager::GetGoodsJiaZhi(piece)) * (made.GZhiYeXianDing.empty() ? 1 : kFitting) *
           (1 + kDifficulty * float(made.GNanDu) + kStrength * float(made.GQiangDu));
}

// The best that the bag has for each, the main hero first.
void Dress() {
    // Whoever left has left his things: more than the bag holds, and nothing can be taken off.
    if (GoodsManager::GetShengYuKongJianByPosition(kBaoGuo) < 1) {
        auto spare = GoodsManager::GetBaoGuoList(GoodsManager::IsFreeZhuangBei);
        std::ranges::sort(spare, {}, [](const auto& piece) { return GoodsManager::GetGoodsJiaZhi(*piece); });
        spare.resize(spare.size() / 2);
        GoodsJiaoHuan trade({}, 5);
        for (const auto& piece : spare) trade.Move(piece->GId, GoodsJiaoHuan::kDown, piece->GCount);
        if (trade.HasMoves()) Try(trade.JiaoHuan());
    }
    for (const auto& hero : HeroManager::GetHeroSaveListCurrFangAn()) {
        const auto types = HeroManager::GetZhuangBeiTypeListByZhiYe(hero->HZhiYe);
        for (const string_view sort : {GoodsSort::武器, GoodsSort::防具, GoodsSort::副手, GoodsSort::饰品}) {
            const auto worth = [](const Ref<Goods>& piece) { return WorthOf(*piece); };
            const auto worn = GoodsManager::GetGoodsListByTiaoJian({.gPosition = hero->HId, .gSort = sort});
            auto pieces = GoodsManager::GetGoodsListByTiaoJian({.gSort = sort, .level_end = hero->HLevel});
            std::erase_if(pieces, [&](const auto& piece) {
                const Text &type = piece->GObj_base->GType, &only = piece->GZhuangBeiMsg->GZhiYeXianDing;
                return !(type.empty() || types.Contains(type)) || !(only.empty() || only == hero->HZhiYe);
            });
            if (pieces.empty()) continue;
            const auto best = *std::ranges::max_element(pieces, {}, worth);
            if (!worn.empty() && worth(worn[0]) >= worth(best)) continue;
            if (!worn.empty() && !GoodsManager::ChangeGoodsPosition(worn[0]->GId, "0").empty()) continue;
            GoodsManager::ChangeGoodsPosition(best->GId, hero->HId);
        }
    }
}

// What armouries ask for.
bool IsWanted(const Text& goods) {
    static const auto wanted = [] {
        std::set<Text> found;
        for (const RegionRow& region : tables::regions.Rows())
            for (const auto& ware : ShiLiManager::GetShiLiZhuangBeiListByShiLiName(region.faction))
                for (const auto& material : ware->DList_cailiao) found.insert(material->GName);
        return found;
    }();
    return wanted.contains(goods);
}

// Recipes are learned, and those known already go with what is weaker than one's level deserves.
bool IsClutter(const Goods& gObj) {
    constexpr int kOutgrown = 10;  // levels
    return gObj.GName_base == "配方" ||
           (gObj.GObj_base->GSort == GoodsSort::制品 && gObj.GObj_base->GLevel + kOutgrown < Level());
}
void ReadRecipes() {
    for (const auto& recipe : GoodsManager::GetBaoGuoList([](const Goods& gObj) {
             return gObj.GName_base == "配方" && !User_OtherManager::CheckPeiFangIsXueXi(gObj.GFuJiaMsg);
         }))
        Try(GoodsManager::DoXueXiPeiFang(*recipe));
}

bool IsBetter(const Goods& piece, const Hero_save& hero) {
    if (piece.GZhuangBeiMsg->GZhiYeXianDing != hero.HZhiYe || piece.GObj_base->GLevel > hero.HLevel) return false;
    const auto worn = GoodsManager::GetGoodsListByTiaoJian({.gPosition = hero.HId, .gSort = piece.GObj_base->GSort});
    return worn.empty() || WorthOf(*worn[0]) < WorthOf(piece);
}

void OrderFor(const Hero_save& hero, std::string_view faction, const Ref<DuiHuanZhuangBei>& ware, Diary& diary) {
    const Action order = ShiLiManager::DoDuiHuanZhuangBei(faction, ware, 1);
    for (const auto& [material, count] : order.goods) Outfit::Redeem(material, count);
    if (Try(order)) {
        diary.Log(Str(hero.HName, " 换到 ", ware->DGObj->GName));
        return Dress();
    }
    for (const Cost& cost : order.GetCosts())
        if (cost.held < cost.needed) diary.GiveUp(Str(faction, "的装备，缺 ", cost.name));
    if (ShiLiManager::GetShiLiShengWangBySName(faction) < ware->DShengWang)
        diary.GiveUp(Str(faction, "的装备，缺 声望"));
}

}  // namespace

void Outfit::Enlarge() {
    while (Try(GoodsManager::GouMaiLanWei(kBaoGuo))) {}
    const auto size = [](const Ref<Goods>& bag) { return GoodsManager::GetBeiBaoKongJianByName(bag->GName_base); };
    const auto bags = [&](const std::string& position) {
        auto found = GoodsManager::GetGoodsListByTiaoJian({.gPosition = position, .gType = GoodsType::包裹});
        std::ranges::sort(found, {}, size);
        return found;
    };
    for (auto free = bags("0"); !free.empty(); free.pop_back()) {
        const auto used = bags(Str(kBaoGuo, "_包裹"));
        const bool isMore = int(used.size()) < GoodsManager::GetLanWeiCount(kBaoGuo);
        if (isMore || size(used[0]) < size(free.back()))
            GoodsManager::ChangeBeiBao(free.back()->GId, kBaoGuo, isMore ? "" : string_view(used[0]->GId));
    }
}

void Outfit::Craft() {
    constexpr const char* kTrade = "制造";
    constexpr int kUseful = 8, kRich = 20;  // levels; times the price
    const auto me = HeroManager::GetHeroSaveZhuJue();
    if (me->HZhuanYe != kTrade && !Try(HeroManager::XueXiZhuanYe(me->HId, kTrade))) return;
    for (const string_view type : {GoodsSort::武器, GoodsSort::防具, GoodsSort::副手, GoodsSort::饰品}) {
        for (const auto& recipe : GoodsManager::GetPeiFangListForXueXi(type))
            if (GoodsManager::GetGoodsBaseByPeiFang(*recipe)->GLevel + kUseful > Level() &&
                GoodsManager::GetHuaFei(*recipe) * kRich < Me().UMoney)
                Try(GoodsManager::DoXueXiPeiFang(*recipe));
        for (const auto& recipe : GoodsManager::GetZhiZaoPeiFangList(type))
            if (recipe->PGoodsLevel + kUseful > Level() && recipe->PMoney_need * kRich < Me().UMoney)
                while (Try(GoodsManager::ZhiZaoGoods({.peiFang = recipe}))) {}
    }
}

// What nobody wears, the best of it taken apart at the highest level; and materials, when the bag gets full.
void Outfit::Sell() {
    constexpr int kOfUse = 4;  // quality
    Dress();
    ReadRecipes();
    if (IsAtTop())
        Try(GoodsManager::FenJie(GoodsManager::GetBaoGuoList([](const Goods& gObj) {
            return gObj.GPinZhi >= kOfUse && gObj.GObj_base->GLevel == Level() && GoodsManager::IsFreeZhuangBei(gObj);
        })));
    GoodsJiaoHuan trade({}, 5);
    const bool isFull = GoodsManager::GetShengYuKongJianByPosition(kBaoGuo) < kRoom;
    for (const auto& goods : GoodsManager::GetBaoGuoList([&](const Goods& gObj) {
             const Text& sort = gObj.GObj_base->GSort;
             return GoodsManager::IsFreeZhuangBei(gObj) ||
                    (gObj.GPosition == "0" &&
                     (sort == GoodsSort::杂物 || (isFull && IsClutter(gObj)) ||
                      (isFull && sort == GoodsSort::材料 && !(IsAtTop() && IsWanted(gObj.GName)))));
         }))
        trade.Move(goods->GId, GoodsJiaoHuan::kDown, goods->GCount);
    if (trade.HasMoves()) Try(trade.JiaoHuan());
}

void Outfit::BuyWood() {
    constexpr int kStack = 999, kEnough = 60, kPrice = 5;
    const auto wood = GoodsManager::CreateGoodsObjByGNameBase("木料", kStack);
    const int missing = kEnough - GoodsManager::GetGoodsCountByName(wood->GName);
    GoodsJiaoHuan trade({wood}, kPrice);
    if (missing > 0) trade.Move(wood->GId, GoodsJiaoHuan::kUp, missing);
    if (trade.HasMoves()) Try(trade.JiaoHuan());
}

void Outfit::Fetch(std::string_view gem, int needed) {
    const int missing = needed - GoodsManager::GetCaiLiaoCount(gem);
    const int fetched = std::min(missing, GoodsManager::GetBaoShiCount(gem));
    if (fetched > 0) Try(GoodsManager::DelGoodsBaoShi({GoodsManager::CreateGoodsObjByGNameBase(gem, fetched)}));
}

void Outfit::Redeem(const Text& goods, int needed) {
    Fetch(goods, needed);
    struct Loot {
        Ref<GuanQia> dungeon;
        Ref<DiaoLuoModel> drop;
    };
    static const auto known = [] {
        std::multimap<Text, Loot> found;
        for (const Text& name : GuanQiaCatalogue::GetFuBenNameListAll()) {
            const auto dungeon = GuanQiaCatalogue::CreateGuanQiaByName(name, 0);
            const auto add = [&](const auto& drops) {
                for (const auto& drop : drops)
                    if (drop->DJiFen_duihuan > 0) found.emplace(drop->DName, Loot{dungeon, drop});
            };
            for (const auto& wave : dungeon->GRecordList) add(wave->GDiaoLuoList);
            add(dungeon->GuanQiaDiaoLuoList);
        }
        return found;
    }();
    const auto isMissing = [&] { return GoodsManager::GetGoodsCountByName(goods) < needed; };
    const auto [begin, end] = known.equal_range(goods);
    for (auto each = begin; each != end; ++each) {
        const auto& [dungeon, drop] = each->second;
        const auto shown = GuanQiaManager::CreateDuiHuanGoods(*dungeon, *drop);
        while (isMissing() && Try(GuanQiaManager::DuiHuanDiaoLuo(dungeon, drop, shown, 1))) {}
    }
    constexpr string_view kGoblin = "地精兑换";
    for (const auto& ware : ShiLiManager::GetShiLiDuiHuanListByShiLiName(kGoblin))
        while (ware->DGObj->GName == goods && isMissing()) {
            Redeem(ware->DBiZhong, ware->DMoney);
            if (!Try(ShiLiManager::DoDuiHuan(kGoblin, ware, 1))) break;
        }
}

void Outfit::Order(const Text& faction, const List<Ref<DuiHuanZhuangBei>>& wares, Diary& diary) {
    for (const auto& hero : HeroManager::GetHeroSaveListCurrFangAn())
        for (const auto& ware : wares)
            if (IsBetter(*ware->DGObj, *hero)) OrderFor(*hero, faction, ware, diary);
}
