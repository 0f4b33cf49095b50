/*
 * These tests pin down what gathering, chests, treasure maps and rifts yield, and what a hero sent
 * away brings home. Loot is random, so they check ranges, often over many draws, under a fixed
 * seed. The first half asks the loot functions directly for lists of goods. The second half sends
 * a hero off, runs the countdown down and settles the errand, then reads the report, the bag, the
 * purse and the hero. That hero is one object shared by the fixture and the save, so what an
 * errand changes can be read from the fixture.
 */
#include <algorithm>

#include "catalogues/Goods_BaseManager.h"
#include "core/Random.h"
#include "game/Slot.h"
#include "game/goods/CaiJiManager.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsBaoZang.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/HeroPaiQian.h"
#include "game/heroes/HeroSaveSkills.h"
#include "game/player/DaoJiShiManager.h"
#include "game/player/UserSettings.h"
#include "game/works/Work_BaseManager.h"
#include "model/FireFangAn.h"
#include "model/Goods.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/Work.h"

namespace {

class CaiJi : public Slot {
protected:
    CaiJi() {
        Random::Rules().SetSeed(4);
        UserManager::ReadUserSetList();
        currCunDang.currUserObj->UHeroLevel = currCunDang.currUserObj->ULevel_jindu = 40;
        currCunDang.currUserObj->UZhenYing = "联盟";
        hero->HZhuanYe = "采药";
        hero->HZhuanYeLevel = 100;
        // The list gets the same object that the fixture holds. Without this, a level or skill
        // gained by an errand couldn't be read back through "hero".
        currCunDang.list_HeroSave = {hero};
    }
    static int CountOf(const List<Ref<Goods>>& list, std::string_view name) {
        int count = 0;
        for (const auto& gObj : list) count += gObj->GName_base == name ? gObj->GCount : 0;
        return count;
    }
    static List<Ref<Goods>> Gather(const char* resource, int skill) {
        return CaiJiManager::GetCaiJiList(Goods_BaseManager::CreateGoodsBaseByName_base(resource), skill);
    }
    // Plays one errand from start to settlement and returns its report. Instead of waiting, it
    // shortens the running countdown by "passed", which therefore has to happen between adding the
    // errand and settling it. The errand and its countdown must be gone afterwards even when the
    // report says that it was too short.
    std::string Send(const char* type, const char* target, int days, float passed) {
        const auto sent = New<PaiQianModel>({"p", type, hero->HId, target, days});
        HeroManager::AddPaiQianObj(sent, days);
        DaoJiShiManager::AddDaoJiShi_mintues(-passed);
        const std::string report = HeroManager::JieSuanPaiQian(sent);
        EXPECT_TRUE(currCunDang.list_paiqian.empty());
        EXPECT_TRUE(currCunDang.list_DaoJiShi.empty());
        return report;
    }

    // As a member it is made before the constructor body runs, which then gives it a profession
    // and puts it into the save.
    const Ref<Hero_save> hero = New<Hero_save>({.HId = "h", .HName = "长角", .HLevel = 40});
};

TEST_F(CaiJi, SkillBringsMoreUntilThePlaceIsAsHard) {
    for (int i = 0; i < 40; ++i) {
        // The skill is 150 in both draws, so the gap between 6 to 8 and 4 to 6 comes from the
        // plants alone.
        const int easy = CountOf(Gather("铁骨藤", 150), "铁骨藤"), hard = CountOf(Gather("蓝雾兰", 150), "蓝雾兰");
        EXPECT_TRUE(easy >= 6 && easy <= 8) << easy;  // level 25
        EXPECT_TRUE(hard >= 4 && hard <= 6) << hard;  // level 30
        EXPECT_EQ(CountOf(Gather("鬼眼蕨", 150), "生命精华"), 0);
    }
}

TEST_F(CaiJi, AFishThatSomebodyAskedForBitesUntilThereAreEnough) {
    currCunDang.currUserObj->UQuYuName = "破网湾";
    currCunDang.list_work = {Work_BaseManager::CreateWorkByName("三代倪三竿")};
    // Each catch is put into the bag before the next cast. The cast is for 溪鲫, and the fish of the
    // quest comes along with it.
    for (int i = 0; i < 8; ++i) GoodsManager::AddGoodsList(Gather("溪鲫", 50));
    int caught = 0;
    for (const auto& gObj : currCunDang.list_goods_baoguo) caught += gObj->GName == "响鳞鱼" ? gObj->GCount : 0;
    // Exactly 5, not at least 5: further casts must not bring more once the quest has enough.
    EXPECT_EQ(caught, 5);
}

TEST_F(CaiJi, ChestsHoldGoldFirstAndNoChests) {
    const auto loot = GoodsManager::GetGoodsListByKaiBaoXiang(60, 10);
    EXPECT_EQ(loot[0]->GName_base, "金币");
    EXPECT_TRUE(loot[0]->GCount >= 3000 && loot[0]->GCount <= 6000) << loot[0]->GCount;
    EXPECT_LE(CountOf(loot, "梦境之石"), 10);
    int pieces = 0;
    for (const auto& gObj : loot) {
        EXPECT_NE(gObj->GObj_base->GType, "宝箱");
        // The check gives true or false, which adds 1 or 0. The sum has to be the 10 that was
        // passed in above.
        pieces += GoodsManager::CheckIsZhuangBei(gObj->GObj_base);
    }
    EXPECT_EQ(pieces, 10);
}

TEST_F(CaiJi, AMapLeadsToGoldAndASealingStone) {
    for (int i = 0; i < 20; ++i) {
        const auto loot = GoodsManager::GetGoodsListByCangBaoTu();
        // The gold is read by position, so it must stay the first entry of the list.
        EXPECT_TRUE(loot[0]->GCount >= 600 && loot[0]->GCount <= 3000);
        EXPECT_GE(CountOf(loot, "封印之石"), 1);
        EXPECT_GE(loot.size(), 8u);
    }
}

TEST_F(CaiJi, BehindARiftLieAnOffHandAndASkillStone) {
    EXPECT_TRUE(GoodsManager::GetGoodsListByFuHuaLieXie(0).empty());
    for (int i = 0; i < 20; ++i) {
        const auto loot = GoodsManager::GetGoodsListByFuHuaLieXie(1);
        EXPECT_TRUE(std::ranges::any_of(loot, [](const auto& gObj) { return gObj->GObj_base->GSort == "副手"; }));
        // The skill stone is looked for at the end of the list, and it must carry a skill. The
        // off-hand may lie anywhere.
        EXPECT_TRUE(loot.back()->GName_base.ends_with("技能石") && !loot.back()->GFuJiaMsg.empty());
    }
    EXPECT_EQ(GoodsManager::GetTeShuJiNengShiNameList().size(), 143u);
}

TEST_F(CaiJi, SomebodySentToGatherIsPaidForTheDaysThatPassed) {
    EXPECT_NE(Send("采集", "麦脚草", 30, 2).find("采集时长过短"), std::string::npos);
    EXPECT_TRUE(currCunDang.list_goods_baoguo.empty());
    // 8 to 10 rounds; a skill of 100 is worth 20 % more on a herb of level 10.
    const std::string report = Send("采集", "麦脚草", 30, 30);
    const int found = GoodsManager::GetGoodsCountByName("麦脚草");
    EXPECT_TRUE(found >= 11 && found <= 14) << report;
    // Two herbs are worth one point of skill, rounded down: 11 found raise 100 to 105, and 14
    // raise it to 107.
    EXPECT_EQ(hero->HZhuanYeLevel, 100 + found / 2);
}

TEST_F(CaiJi, SomebodySentToTrainComesBackWiser) {
    hero->HLevel = 10;
    currCunDang.currUserObj->UHeroId = hero->HId;
    EXPECT_NE(Send("历练", "碎瓶荒野", 30, 0.4f).find("历练时长过短"), std::string::npos);
    EXPECT_NE(Send("历练", "收刀坪", 30, 30).find("找不到相关怪物"), std::string::npos);  // nobody may fight there
    // Neither the errand cut short nor the one to a place without monsters may give experience.
    EXPECT_EQ(hero->HLevel, 10);
    const std::string report = Send("历练", "碎瓶荒野", 90, 90);
    EXPECT_GT(hero->HLevel, 10) << report;
    EXPECT_NE(report.find("获得物品"), std::string::npos) << report;

    // From here on the settings turn away goods below level 60 and odds and ends. The same errand
    // must still name what it found and bring in gold.
    UserManager::SaveUserSet(Setting::获取物品的最低等级, "60");
    UserManager::SaveUserSet(Setting::获取装备的最低等级, "60");
    UserManager::SaveUserSet(Setting::是否获取杂物, "否");
    const int before = currCunDang.currUserObj->UMoney;
    EXPECT_NE(Send("历练", "碎瓶荒野", 90, 90).find("获得物品"), std::string::npos) << "sold or not";
    EXPECT_GT(currCunDang.currUserObj->UMoney, before);
}

TEST_F(CaiJi, AnErrandCostsRationsAndNothingThatTheHeroHas) {
    GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase("军粮", 8));
    // A thing placed with the hero and a record naming him in a plan stand for what he has. Both
    // must still be there once he has left.
    currCunDang.list_goods_baoguo.push_back(New<Goods>({.GPosition = hero->HId}));
    currCunDang.list_FireFangAn = {New<FireFangAn>({.FRecordList = {New<FangAnRecord>({hero->HId, 3, 5})}})};
    const auto send = [&](int days) {
        return HeroManager::PaiQian({.PType = "采集", .PHId = hero->HId, .PMuBiao = "麦脚草", .PTotDays = days}).Do();
    };
    EXPECT_NE(send(90), "");
    EXPECT_EQ(GoodsManager::GetGoodsCountByName("军粮"), 8);
    // Sixty days take 6 of the 8 rations. At that rate ninety would take 9, one more than there
    // are, and the refusal above left the 8 untouched.
    EXPECT_EQ(send(60), "");
    EXPECT_EQ(currCunDang.list_paiqian.size(), 1u);
    EXPECT_EQ(GoodsManager::GetGoodsCountByName("军粮"), 2);
    EXPECT_TRUE(currCunDang.list_goods_baoguo.Contains(&Goods::GPosition, hero->HId));
    EXPECT_EQ(currCunDang.list_FireFangAn[0]->FRecordList.size(), 1u);
}

}  // namespace
