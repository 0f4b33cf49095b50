#include "game/player/UserFuLu.h"

#include <tuple>

#include "core/Numbers.h"
#include "game/Slot.h"
#include "game/goods/GoodsCreate.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/ShuXing.h"
#include "model/User.h"

namespace {

class FuLu : public Slot {
protected:
    FuLu() {
        UserManager::ReadFuLuSetModel();
        CunDangManager::ReadList<&CunDang::currFuLuSetFangAnList>();
        CunDangManager::ReadList<&CunDang::list_goods_baoguo>();
        currCunDang.list_HeroSave = {New<Hero_save>({.HId = "main"})};
    }
    static FuLuSetModel& Rule() { return *currCunDang.currFuLuSetModel; }
    static void Keep(const char* race, int level, int pinJie) {
        Rule().list_fulu.push_back(
            New<Hero_save>({.HId = race, .HSort = race, .HPinJie = pinJie, .HLevel = level, .HZiZhi_xue = 4.2f}));
    }
    static void Give(int scrolls) {
        currCunDang.list_goods_baoguo.push_back(GoodsManager::CreateGoodsObjByGNameBase("契约卷轴", scrolls));
    }
};

TEST_F(FuLu, PeopleAskForGoldAndAllOthersForScrolls) {
    const std::tuple<const char*, int, int, int> cases[] = {
        {"兽人", 1600, 0, 2}, {"野兽", 0, 3, 3}, {"食人魔", 0, 3, 3}, {"其它", 0, 6, 3}};
    for (const auto& [race, gold, scrolls, pinJie] : cases) {
        Keep(race, 20, pinJie);
        const Action taking = UserManager::ShouFuFuLu(race);
        EXPECT_EQ(taking.gold, gold) << race;
        EXPECT_EQ(taking.goods.empty() ? 0 : *taking.goods.Find("契约卷轴"), scrolls) << race;
    }
}

TEST_F(FuLu, ACaptiveJoinsForOneStackOfScrollsWhileThereIsRoom) {
    Keep("野兽", 20, 3);
    Give(2);
    Give(2);
    EXPECT_NE(UserManager::ShouFuFuLu("野兽").Do().find("需要<color=blue>3</color>个"), std::string::npos);
    Give(3);
    currCunDang.list_HeroSave.resize(230, currCunDang.list_HeroSave[0]);
    EXPECT_EQ(UserManager::ShouFuFuLu("野兽").Do(), "当前已达到可拥有的随从上限<color=blue>230</color>");
    EXPECT_EQ(Rule().list_fulu.size(), 1u);
    const auto contract = GoodsManager::CreateGoodsObjByGNameBase("生命契约_6", 1);
    currCunDang.list_goods_baoguo.push_back(contract);
    EXPECT_EQ(UserManager::DuiHuanQiYue(*contract).Do(), "") << "who has one always comes";
    currCunDang.list_HeroSave.resize(229);
    EXPECT_EQ(UserManager::ShouFuFuLu("野兽").Do(), "");
    EXPECT_EQ(currCunDang.list_HeroSave.back()->HZiZhi_xue, 1) << "what can't be is mended";
    EXPECT_TRUE(Rule().list_fulu.empty());
    EXPECT_EQ(currCunDang.list_goods_baoguo.size(), 2u);
}

TEST_F(FuLu, APresetKeepsTheConditionsButNobodyWhoIsKept) {
    Keep("野兽", 20, 3);
    Rule().FKey = "狼";
    Rule().FXueMai = 5;
    Rule().FList_zhudong = {"火球术"};
    UserManager::SaveFuLuSetFangAn("第1种");
    UserManager::SaveFuLuSetFangAn("第2种");
    UserManager::ClearFuLuSetModel();
    EXPECT_EQ(Str(Rule().FKey, Rule().FXueMai, Rule().FList_zhudong.size(), Rule().list_fulu.size()),
              "0"
              "01");

    UserManager::SaveFuLuSetFangAn("第1种");
    Reopen();
    CunDangManager::ReadList<&CunDang::currFuLuSetFangAnList>();
    UserManager::ReadFuLuSetModel();
    const auto& presets = currCunDang.currFuLuSetFangAnList;
    ASSERT_EQ(presets.size(), 2u);
    EXPECT_EQ(presets[0]->FKey, "");
    UserManager::LoadFuLuSetFangAn(*presets[1]);
    EXPECT_EQ(Str(Rule().FKey, Rule().FXueMai, Rule().FList_zhudong[0], Rule().list_fulu.size()), "狼5火球术1");
    Rule().FKey = "熊";
    EXPECT_EQ(presets[1]->FKey, "狼");
}

}  // namespace
