// A month of a player's life between the auction house, an arena, an inn and the mailbox. Whatever happens there, each
// piece, coin and point that the player has is one that came in and was not spent, and so says the disk.
#include <map>
#include <set>

#include "core/Numbers.h"
#include "game/Slot.h"
#include "game/SlotLoading.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsBaoShi.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsFuWu.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsPaiMaiManager.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "game/player/YouJianModelManager.h"
#include "game/world/JingJiChangModelManager.h"
#include "game/world/ShiLiManager.h"
#include "model/Goods.h"
#include "model/HeroRelated.h"
#include "model/JingJiChangModel.h"
#include "model/ShiLi.h"
#include "model/YouJianModel.h"

namespace {

using namespace JingJiChangModelManager;
using Wealth = std::map<std::string, int64_t>;

constexpr const char* kArena = "半帆竞技场";

struct Side {
    const char *zhenYing, *race, *model;
};

class Month : public Slot, public testing::WithParamInterface<Side> {
protected:
    Month() {
        const auto& [zhenYing, race, model] = GetParam();
        ReadCunDangData("cundang1");
        UserManager::CreateUserObj(zhenYing, race, model, "人型1", "沈小满");
        Change<&CunDang::currUserObj>()->ULevel_jindu = 20;
        UserManager::SaveUserSet(Setting::食物自动转换为军粮, "否");
        GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase("军粮", 200));
        UserManager::AddMoney(20000);
        owned = Count();
    }

    // Wherever it lies.
    static Wealth Count() {
        Wealth all = {{"金币", currCunDang.currUserObj->UMoney}, {"积分", Arena().JScore}};
        const auto add = [&](const List<Ref<Goods>>& list) {
            for (const auto& gObj : list) all[std::string(gObj->GName)] += gObj->GCount;
        };
        add(currCunDang.list_goods_baoguo);
        for (const auto& letter : currCunDang.list_youjian) {
            all["金币"] += letter->YMoney;
            add(letter->YGoodsList);
        }
        for (const auto& entry : currCunDang.list_baoshi_cangku) all[std::string(entry->GName)] += entry->GCount;
        std::erase_if(all, [](const auto& each) { return each.second == 0; });
        return all;
    }
    static JingJiChangModel& Arena() { return *GetJingJiChangModelByJName(kArena, false); }

    void Get(const std::string& name, int64_t count) {
        if ((owned[name] += count) == 0) owned.erase(name);
    }
    // What it costs goes, what it gives comes; or neither.
    bool Do(const Action& action) {
        const auto costs = action.GetCosts();
        const std::string refusal = action.Do();
        if (refusal.empty()) {
            for (const Cost& cost : costs) Get(cost.name, -cost.needed);
            if (action.gained)
                for (const auto& gObj : action.gained->goods) Get(std::string(gObj->GName), gObj->GCount);
        }
        EXPECT_EQ(Count(), owned) << refusal;
        return refusal.empty();
    }
    void Find(const char* name, int count) {
        GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase(name, count));
        Get(name, count);
        EXPECT_EQ(Count(), owned) << name;
    }

    // The cheapest lot, and how many lots are new.
    size_t VisitAuction() {
        const size_t before = lots.size();
        GoodsPaiMaiManager::TryShuaXinPaiMaiGoods();
        std::set<std::string> shown;
        for (const auto& lot : currCunDang.list_paimai) {
            EXPECT_TRUE(shown.insert(std::string(lot->Id)).second) << "offered twice";
            EXPECT_GT(lot->PDayShengYu, 0);
        }
        lots.insert(shown.begin(), shown.end());
        if (currCunDang.list_paimai.empty()) return 0;  // all were bought
        const auto cheapest = std::ranges::min_element(currCunDang.list_paimai, {}, &GoodsPaiMai::PPrice);
        const Text id = (*cheapest)->Id;
        const int count = (*cheapest)->PGoodsObj->GCount;
        if (Do(GoodsPaiMaiManager::DoPaiMai(id, count))) {
            ++bought;
            EXPECT_FALSE(Do(GoodsPaiMaiManager::DoPaiMai(id, count))) << "sold once";
        }
        return lots.size() - before;
    }
    // Fights a match a day, and loses the fifth. True: a new season has begun.
    bool VisitArena() {
        GetJingJiChangModelByJName(kArena, true);
        EXPECT_EQ(Count(), owned) << "the score stays";
        const bool isNew = IsOpen(Arena());
        if (isNew) {
            const auto heroes = GetHeroListForBaoMing(Arena());
            EXPECT_EQ(heroes.size(), currCunDang.list_HeroSave.size()) << "nobody is still entered";
            AddJingJiHero(kArena, "1V1", HeroManager::CreateHeroObjByHeroSave(heroes[0]));
            EXPECT_TRUE(Do(DoBaoMing(kArena, GetBaoMingCount(Arena()) * kBaoMingFei)));
        }
        const ChangCiModel& contest = *Arena().JList_ChangCi[0];
        if (!CanTiaoZhan(Arena(), contest)) return isNew;
        if (contest.JChangCi == 5) {
            SetJingJiChangShiBai(kArena, "1V1");
        } else {
            AddJingJiChangChangCi(kArena, "1V1");
            Get("积分", 1);
        }
        EXPECT_EQ(Count(), owned);
        return isNew;
    }
    void ReadLetters() {
        const auto letters = currCunDang.list_youjian;
        for (const auto& letter : letters) {
            YouJianModelManager::GetYouJianFuJian(letter->YId);
            YouJianModelManager::GetYouJianFuJian(letter->YId);  // a second tap
            EXPECT_EQ(Count(), owned) << letter->YTitle;
            if (!YouJianModelManager::HasFuJian(*letter)) YouJianModelManager::DelYouJian(letter->YId);
        }
    }
    void ThrowAway(std::string_view name) {
        Action action;
        for (const auto& gObj : currCunDang.list_goods_baoguo)
            if (gObj->GName == name && gObj->GPosition == "0") action.pieces[gObj->GId] = gObj->GCount;
        EXPECT_TRUE(Do(action));
    }

    Wealth owned;
    std::set<std::string> lots;  // all that were seen
    int bought = 0;
};

TEST_P(Month, LosesAndDoublesNothing) {
    constexpr const char* kHeavy = "制式长剑1";
    const auto foods = GoodsManager::CreateJunLiangDuiHuanList();
    const auto wares = GetShiLiDuiHuanListByJingJiChangName(kArena);
    std::string batches, seasons;
    int meals = 0;
    size_t mostLetters = 0;
    for (int day = 0; day <= 30; ++day) {
        SCOPED_TRACE(Str("day ", day));
        if (VisitAuction() > 0) batches += Str(" ", day);
        if (VisitArena()) seasons += Str(" ", day);
        meals += Do(GoodsManager::DuiHuanJunLiang(*foods[size_t(day) % foods.size()], 1 + day % 3));
        if (day % 10 == 9) Do(ShiLiManager::DoDuiHuan(kArena, wares[0], 1));
        for (int i = 0; i < 7; ++i) Find(kHeavy, 1);
        Find("一阶强化石", 2);
        mostLetters = std::max(mostLetters, currCunDang.list_youjian.size());
        if (day % 6 == 5) ThrowAway(kHeavy);
        if (day % 3 == 2) ReadLetters();

        UserManager::AddTimeLiuDong(1);
        EXPECT_EQ(CunDangManager::Commit(), "");
        ReadCunDangData("cundang1");
        EXPECT_EQ(Count(), owned) << "on the disk";
    }
    EXPECT_EQ(batches, " 0 15 30");
    EXPECT_EQ(seasons, " 0 30");
    EXPECT_GT(bought, 10);
    EXPECT_GT(meals, 10);
    EXPECT_GT(mostLetters, 3u) << "the bag ran over";
}

INSTANTIATE_TEST_SUITE_P(OfEachSide, Month,
                         testing::Values(Side{"联盟", "人类", "人类战士"}, Side{"部落", "兽人", "兽人战士"}),
                         [](const auto& side) { return std::string(side.index ? "Tribe" : "Alliance"); });

}  // namespace
