// A trader with nothing but gold, every recipe, and smiths who make only the finest: whatever is bought, made, taken
// apart and sold again brings less than it cost. What doesn't is named.
#include <algorithm>
#include <limits>
#include <map>
#include <tuple>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/QuYuTables.h"
#include "catalogues/ShiLiCatalogue.h"
#include "core/MyTool.h"
#include "core/Random.h"
#include "game/Kinds.h"
#include "game/Slot.h"
#include "game/goods/GoodsBaoShi.h"
#include "game/goods/GoodsBaoShiHeCheng.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsFenJie.h"
#include "game/goods/GoodsFuWu.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsPaiMaiManager.h"
#include "game/goods/GoodsPeiFang.h"
#include "game/goods/GoodsTeShu.h"
#include "model/Goods.h"
#include "model/HeroRelated.h"
#include "works/Recipes.h"

namespace {

constexpr double kNever = std::numeric_limits<double>::infinity();
constexpr int kFinest = 4;  // the best quality that smiths make
constexpr int kMerchant = 5,
              kAuction = 5;  // the least that they ask: so many times what it sells for, or its bare value

// The auction asks for the bare value, and the fifth quality sells for thirteen times that. There are three at most,
// now and then: whoever finds one may have the gain.
constexpr std::string_view kBargain = "灵能旋涡";

constexpr const char* kRation = "军粮";  // all food becomes that, piece for piece, if the player likes

struct Thing {
    double cost = kNever;  // gold, at the best price
    double worth = 0;      // gold, whatever is done with it
};
struct Making {
    std::string product;
    double gold = 0;
    std::map<std::string, double> materials;
};

class GoldLoops : public Slot {
protected:
    GoldLoops() {
        Random::Rules().SetSeed(1);
        currCunDang.currUserObj->ULevel_jindu = 60;
        currCunDang.currUserOtherObj = New<User_Other>();
        for (const auto& base : Goods_BaseManager::CreateGoodsBaseListByTiaoJian("", ""))
            Offer(*GoodsManager::CreateGoodsObjByGoodsBase(base, 1));
        constexpr int kOften = 400;  // until every kind of lot has been there
        for (int i = 0; i < kOften; ++i)
            for (const auto& lot : GoodsPaiMaiManager::GetNewPaiMaiGoodsList())
                if (const auto& base = *lot->PGoodsObj->GObj_base; base.GName_Base != kBargain)
                    Lower(things[std::string(base.GName_Base)].cost, kAuction * base.GJiaZhi);

        for (const ServiceRow& person : tables::services.Rows())
            if (person.service == "卖货物")
                for (const Text& name : MyTool::GetStringListByStr(person.goods)) Sell(name, person.price);
        for (const char* building : {"旅店", "工匠大厅"})
            for (const auto& [name, count] : GoodsManager::GetHuoJia(building)) Sell(name, kMerchant);

        for (const auto& recipe : GetAllRecipes())
            if (recipe->PType != "附魔") Learn(*recipe);
        for (const auto& [name, thing] : std::map(things))
            if (GoodsManager::CheckBaoShiCanHeCheng(name))
                makings.push_back({GoodsManager::GetBaoShiNameByPinJie(name), 0, {{name, 3}}});
        for (const std::string_view faction : KeysOf("factions")) Deal(faction);
        for (const ServiceRow& person : tables::services.Rows()) {
            for (const auto& ware : ShiLiCatalogue::GetShop(person.shop))
                if (!ware.currency.empty()) Exchange(std::string(ware.currency), ware.price, ware.goods);
            for (const FuWuDuiHuan& exchange : GoodsManager::GetFuWuDuiHuanList(person.service))
                if (exchange.guaiwuType < 0) Exchange(std::string(person.goods), exchange.price, exchange.target);
        }
        for (const auto& meal : GoodsManager::CreateJunLiangDuiHuanList())
            Exchange(kRation, meal->JunLiang_need, meal->ShiWuName);
        for (const auto& [name, thing] : std::map(things))
            if (const auto base = Goods_BaseManager::CreateGoodsBaseByName_base(name);
                base && base->GType == GoodsType::食物)
                Exchange(name, 1, kRation);
        while (Cheapen()) {}
    }

    // What is special nobody sells but these.
    void Sell(const std::string& name, int price) {
        Lower(things[name].cost,
              price * GoodsManager::GetGoodsJiaZhi(*GoodsManager::CreateGoodsObjByGNameBase(name, 1)));
    }
    void Offer(const Goods& gObj) {
        Thing& thing = things[std::string(gObj.GName)];
        thing.worth = GoodsManager::GetGoodsJiaZhi(gObj);
        if (gObj.GObj_base->GSort != GoodsSort::特殊) Lower(thing.cost, kMerchant * thing.worth);
    }
    void Add(Making making, const Goods& product) {
        making.product = product.GName;
        Thing& thing = things[making.product];
        thing.worth = std::max<double>(thing.worth, GoodsManager::GetGoodsJiaZhi(product));
        if (GoodsManager::CheckIsZhuangBei(product.GObj_base)) apart[making.product] = TakeApart(product);
        makings.push_back(std::move(making));
    }

    // People take so many of one thing for another.
    void Exchange(const std::string& given, int count, std::string_view taken) {
        Add({"", 0, {{given, count}}}, *GoodsManager::CreateGoodsObjByGNameBase(taken, 1));
    }

    void Learn(const PeiFangModel& recipe) {
        const auto product = GoodsManager::CreateGoodsByPeiFang(recipe, {.gPinZhi = kFinest});
        const bool isOfBox = recipe.PType == "合成配方";  // it takes energy; here that costs nothing
        if (GoodsManager::CheckIsZhuangBei(product->GObj_base)) product->GName = recipe.PGoodsName;
        Add({"", isOfBox ? 0. : recipe.PMoney_need, MaterialsOf(recipe.PGoodsStr_need)}, *product);
    }
    // Factions sell for loyalty, too, which they give for presents, and make equipment to order.
    void Deal(std::string_view faction) {
        double loyalty = kNever;
        for (const auto& gift : ShiLiCatalogue::GetGifts(faction))
            if (gift.loyalty > 0) Lower(loyalty, things[std::string(gift.goods)].cost / gift.loyalty);
        for (const auto& ware : ShiLiCatalogue::GetShop(faction))
            if (ware.currency.empty() && (ware.loyalty == 0 || loyalty < kNever))
                Lower(things[std::string(ware.goods)].cost, ware.price + (ware.loyalty ? ware.loyalty * loyalty : 0));
        for (const auto& piece : ShiLiCatalogue::GetArmoury(faction))
            Add({"", double(piece.gold), MaterialsOf(piece.materials)},
                *GoodsManager::CreateZhuangBeiByGName_special(piece.name, piece.difficulty, piece.strength, 0));
    }

    std::map<std::string, double> MaterialsOf(std::string_view text) {
        std::map<std::string, double> materials;
        for (const auto& each : GoodsManager::CreateGoodsListByStr(text)) {
            materials[std::string(each->GName)] += each->GCount;
            Offer(*each);
        }
        return materials;
    }
    // What comes of it on average.
    static std::map<std::string, double> TakeApart(const Goods& piece) {
        constexpr int kOften = 300;
        static std::map<std::tuple<bool, int, int>, std::map<std::string, double>> known;
        auto& materials = known[{piece.GObj_base->GSort == "武器", piece.GObj_base->GLevel, piece.GPinZhi}];
        if (materials.empty())
            for (int i = 0; i < kOften; ++i)
                for (const auto& each : GoodsManager::GetFenJieCaiLiaoByGoods(piece))
                    materials[std::string(each->GName)] += 1. / kOften;
        return materials;
    }

    double CostOf(const Making& making) {
        double cost = making.gold;
        for (const auto& [name, count] : making.materials) cost += count * things[name].cost;
        return cost;
    }
    // Both say whether anything has changed.
    bool Cheapen() {
        bool isCheaper = false;
        for (const Making& making : makings) isCheaper |= Lower(things[making.product].cost, CostOf(making));
        return isCheaper;
    }
    // What is taken apart brings what its materials do, and a material what is made of it, if the others are bought.
    bool Enrich() {
        bool isRicher = false;
        const auto raise = [&](const std::string& name, double worth) {
            double& known = things[name].worth;
            if (worth <= known + 0.5) return;
            known = worth;
            isRicher = true;
        };
        for (const auto& [name, materials] : apart) {
            double worth = 0;
            for (const auto& [material, count] : materials) worth += count * things[material].worth;
            raise(name, worth);
        }
        for (const Making& making : makings)
            for (const auto& [name, count] : making.materials) {
                const double others = CostOf(making) - count * things[name].cost;
                if (others < kNever) raise(name, (things[making.product].worth - others) / count);
            }
        return isRicher;
    }

    static bool Lower(double& known, double price) {
        const bool isLower = price < known;
        if (isLower) known = price;
        return isLower;
    }

    std::map<std::string, Thing> things;
    std::vector<Making> makings;
    std::map<std::string, std::map<std::string, double>> apart;
};

}  // namespace

TEST_F(GoldLoops, NothingIsSoldForMoreThanItCosts) {
    constexpr int kMostSteps = 20;
    for (int step = 0; step < kMostSteps && Enrich(); ++step) {}
    for (const auto& [name, thing] : things) EXPECT_GE(thing.cost, thing.worth) << name;
}
