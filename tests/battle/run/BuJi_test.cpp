#include "battle/run/BuJi.h"

#include <gmock/gmock.h>

#include "battle/Bout.h"
#include "core/Numbers.h"
#include "game/Slot.h"
#include "game/goods/CangKu.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsMove.h"
#include "game/heroes/HeroBuild.h"
#include "game/player/UserSettings.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/ShuXing.h"
#include "model/TanSuo.h"

namespace {

using testing::ElementsAre;

class Waves : public Slot {
protected:
    Waves() {
        UserManager::ReadUserSetList();
        for (const int kind : {kBaoGuo, kCangKu, kJunTuanCangKu}) GoodsManager::ReadGoodsList(kind);
    }
    std::string Use(std::string_view name) {
        GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase(name, 1));
        return UseingGoods(*run, *GoodsManager::GetStack(name, Stack::First));
    }
    std::vector<std::string> Bonuses() const {
        std::vector<std::string> names;
        for (const auto& bonus : run->TJiaChengList) names.push_back(Str(bonus->JName, bonus->JValue));
        return names;
    }

    User& user = *currCunDang.currUserObj;
    Ref<TanSuo> run = CreateRun({.own = "人类战士", .enemies = "狼"});
    Hero& hero = *run->THeroList_wo.front();
};

}  // namespace

TEST_F(Waves, ConsumablesAddFourBonusesAndReplaceTheirLike) {
    EXPECT_EQ(Use("初级符文卷轴"), "");
    EXPECT_EQ(Use("高级符文卷轴"), "");  // in place of the first
    for (const auto* name : {"火抗药剂", "冰抗药剂", "暗抗药剂"}) EXPECT_EQ(Use(name), "");
    EXPECT_THAT(Bonuses(), ElementsAre("伤害加成25", "火抗加成30", "冰抗加成30", "暗抗加成30"));
    EXPECT_EQ(Use("自然抗药剂"), "");  // a fifth: the oldest goes
    EXPECT_THAT(Bonuses(), ElementsAre("火抗加成30", "冰抗加成30", "暗抗加成30", "自然抗加成30"));
    EXPECT_FALSE(GoodsManager::GetStack("火抗药剂", Stack::First));

    EXPECT_NE(Use("神圣之水"), "");
    EXPECT_TRUE(GoodsManager::GetStack("神圣之水", Stack::First)) << "what adds nothing is not spent";
}

TEST_F(Waves, SuppliesAreFreeForBeginnersAndThenComeFromThePools) {
    struct Case {
        int level, pool, percent, after, left;
    };
    hero.HShuXingObj->HXue = 1000;
    hero.HShuXingObj_EWai->HXue = 0;
    hero.HPrecent_lan = 100;
    for (const auto& [level, pool, percent, after, left] :
         {Case{19, 0, 50, 70, 0}, Case{19, 0, 85, 100, 0}, Case{20, 500, 50, 70, 300}, Case{20, 50, 50, 55, 0},
          Case{20, 0, 50, 50, 0}, Case{20, 500, 0, 0, 500}}) {
        user.ULevel_jindu = level;
        user.UKu_xue = pool;
        hero.HPrecent_xue = percent;
        EXPECT_EQ(DoBuJi(*run), after != percent);
        EXPECT_EQ(hero.HPrecent_xue, after);
        EXPECT_EQ(user.UKu_xue, left);
    }
}

TEST_F(Waves, HolyWaterRaisesTheFallenAsLongAsThereIsSome) {
    hero.HIsSiWang = 1;
    hero.HPrecent_xue = 0;
    GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase("神圣之水", 1));
    EXPECT_TRUE(ReviveWithShenShengZhiShui(*run).empty()) << "only where the player has it so";
    UserManager::SaveUserSet(Setting::自动使用神圣之水, "开启");
    EXPECT_EQ(ReviveWithShenShengZhiShui(*run).size(), 1u);
    EXPECT_EQ(hero.HPrecent_xue, 100);
    EXPECT_FALSE(TryUseShenShengZhiShui(*run, hero));

    run->THeroList_wo.push_back(HeroManager::CloneHeroObj(run->THeroList_wo[0]));
    for (const auto& each : run->THeroList_wo) each->HIsSiWang = 1;
    GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase("神圣之水", 1));
    EXPECT_EQ(ReviveWithShenShengZhiShui(*run), List<Ref<Hero>>{run->THeroList_wo[0]}) << "in their order";
}
