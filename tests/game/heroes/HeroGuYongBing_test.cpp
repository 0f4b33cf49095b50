#include "game/heroes/HeroGuYongBing.h"

#include <set>

#include "catalogues/GuYongBingCatalogue.h"
#include "core/MyTool.h"
#include "game/Slot.h"
#include "game/heroes/HeroPaiQian.h"
#include "game/player/DaoJiShiManager.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/User.h"

namespace {

class Mercenaries : public Slot {
protected:
    Mercenaries() {
        currCunDang.currUserObj->UZhenYing = "联盟";
        currCunDang.list_HeroSave = {New<Hero_save>({.HId = "main"})};
    }
};

TEST_F(Mercenaries, OffersStayUntilTheirTimeIsUp) {
    const auto offers = HeroManager::GetGuYongBingListByQuYuName("麦溪镇");
    EXPECT_TRUE(offers.size() >= 10 && offers.size() <= 16) << offers.size();
    EXPECT_EQ(offers.front()->GType, "临时");
    EXPECT_EQ(offers.back()->GType, "永久");
    EXPECT_EQ(offers.back()->GHObj->HIsGuYongBing, 0);
    const auto again = HeroManager::GetGuYongBingListByQuYuName("麦溪镇");
    EXPECT_EQ(again.front()->GHObj->HId, offers.front()->GHObj->HId);

    const auto offer = HeroManager::CreateOneGuYongBingByTiaoJian("临时", "联盟", 20, 3, "麦溪镇", {});
    EXPECT_EQ(offer->GMoney, 410);
    EXPECT_FALSE(offer->GHObj->HSkill_ZhuDongStr.empty());
}

TEST_F(Mercenaries, EveryoneHasAFaceOfHisOwn) {
    std::set<std::string> looks;
    for (const auto& offer : HeroManager::GetGuYongBingListByQuYuName("麦溪镇")) {
        const Hero_save& hero = *offer->GHObj;
        const auto face = GuYongBingCatalogue::ReadFace(hero.HImg_face);
        if (hero.HName == hero.HName_base) {
            EXPECT_FALSE(face) << hero.HName << " is known";
            continue;
        }
        EXPECT_EQ(face.value().model, hero.HName_base) << hero.HImg_face;
        EXPECT_TRUE(looks.insert(Str(hero.HSort, int(face->isWoman), face->head)).second) << hero.HImg_face;
    }
    for (const char* key :
         {"人型1930", "雪人1354", "人类牧师", "人类牧师417", "人类牧师3417", "人类牧师12417", "2417", ""})
        EXPECT_FALSE(GuYongBingCatalogue::ReadFace(key)) << key;
}

TEST_F(Mercenaries, WhoseTimeIsUpCannotBeHired) {
    currCunDang.currUserObj->UMoney = 1'000'000;
    const auto offer = HeroManager::GetGuYongBingListByQuYuName("麦溪镇").front();
    DaoJiShiManager::DelDaoJiShi("麦溪镇_雇佣兵刷新");
    EXPECT_EQ(HeroManager::GuYong(offer, "麦溪镇").Do(), "雇佣随从时出现了意外!");
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 1'000'000);
    EXPECT_EQ(HeroManager::GuYong(HeroManager::GetGuYongBingListByQuYuName("麦溪镇").front(), "麦溪镇").Do(), "");
}

TEST_F(Mercenaries, OneFollowsAtATime) {
    const auto offers = HeroManager::GetGuYongBingListByQuYuName("麦溪镇");
    ASSERT_TRUE(HeroManager::TryGuYongOneGuYongBing(offers[0]->GHObj->HId, "麦溪镇"));
    EXPECT_FALSE(HeroManager::TryGuYongOneGuYongBing(offers[0]->GHObj->HId, "麦溪镇"));
    ASSERT_TRUE(HeroManager::TryGuYongOneGuYongBing(offers[1]->GHObj->HId, "麦溪镇"));
    ASSERT_TRUE(HeroManager::TryGuYongOneGuYongBing(offers.back()->GHObj->HId, "麦溪镇"));
    EXPECT_EQ(currCunDang.list_HeroSave.size(), 3u);  // with the main character and the one who stays
    EXPECT_EQ(HeroManager::GetGuYongBingCurrDuiWu()->GHObj->HId, offers[1]->GHObj->HId);
    HeroManager::DelGuYongBing(offers[1]->GHObj->HId);
    EXPECT_FALSE(HeroManager::GetGuYongBingCurrDuiWu());
    EXPECT_EQ(currCunDang.list_HeroSave.size(), 2u);
}

TEST_F(Mercenaries, WhoMakesRoomLeavesHisErrandUnfinished) {
    const auto offers = HeroManager::GetGuYongBingListByQuYuName("麦溪镇");
    const auto hire = [&](size_t i) { return HeroManager::TryGuYongOneGuYongBing(offers[i]->GHObj->HId, "麦溪镇"); };
    ASSERT_TRUE(hire(0));
    HeroManager::AddPaiQianObj(New<PaiQianModel>({"p", "采集", offers[0]->GHObj->HId, "麦脚草", 30}), 30);
    ASSERT_TRUE(hire(offers.size() - 1));
    EXPECT_EQ(currCunDang.list_paiqian.size(), 1u) << "who stays sends nobody away";
    ASSERT_TRUE(hire(1));
    EXPECT_TRUE(currCunDang.list_paiqian.empty());
    EXPECT_EQ(DaoJiShiManager::GetDaoJiShiMinutesByKey("派遣_p"), 0);
    EXPECT_TRUE(currCunDang.list_goods_baoguo.empty());
}

TEST_F(Mercenaries, WhoseContractIsDamagedStaysUntilTheNextOne) {
    const auto hire = [] {
        const Text hId = HeroManager::GetGuYongBingListByQuYuName("麦溪镇")[0]->GHObj->HId;
        EXPECT_TRUE(HeroManager::TryGuYongOneGuYongBing(hId, "麦溪镇"));
        return hId;
    };
    hire();
    const auto user = currCunDang.currUserObj;
    const auto roster = currCunDang.list_HeroSave;
    CunDangManager::Commit();
    std::filesystem::resize_file(Folder() / MyTool::GetSavePath("cundang1", "guyongbing", "list_GuYongBing_己方"), 21);
    Reopen();
    CunDangManager::ReadList<&CunDang::list_GuYongBing>();
    currCunDang.currUserObj = user;
    currCunDang.list_HeroSave = roster;
    EXPECT_FALSE(HeroManager::GetGuYongBingCurrDuiWu());
    EXPECT_EQ(currCunDang.list_HeroSave.size(), 2u);
    const Text next = hire();
    EXPECT_EQ(HeroManager::GetGuYongBingCurrDuiWu()->GHObj->HId, next);
    EXPECT_EQ(currCunDang.list_HeroSave.size(), 2u);
}

}  // namespace
