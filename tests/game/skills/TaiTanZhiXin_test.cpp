/*
 * Follows one relic fragment from refusal to activation and across reopened slots. The fixture
 * sets up a player of a given side and then loads fragments and plan, and the test switches sides
 * to show that activation belongs to the side, not to the player's current work list.
 */
#include "model/TaiTanZhiXin.h"

#include "core/MyTool.h"
#include "game/Slot.h"
#include "game/player/UserSettings.h"
#include "game/player/User_OtherManager.h"
#include "game/skills/TaiTanZhiXinManager.h"
#include "model/Goods.h"
#include "model/Hero_save.h"

namespace {

class Relic : public Slot {
protected:
    Relic() { PlayOn("联盟"); }
    static void PlayOn(const char* side) {
        // The user is set before the reads below, since what they load differs by side.
        currCunDang.currUserObj = New<User>({.UZhenYing = side, .UHeroId = "main"});
        currCunDang.list_HeroSave = {New<Hero_save>({.HId = "main", .HZhiYe = "牧师", .HLevel = 9})};
        currCunDang.currUserOtherObj = New<User_Other>({.WorkNameList = List<Text>::Empty()});
        UserManager::ReadUserSetList();
        TaiTanZhiXinManager::ReadTaiTanZhiXinSuiPianList();
        TaiTanZhiXinManager::ReadTaiTanZhiXinFangAnObj();
    }
};

TEST_F(Relic, AFragmentOfAFinishedWorkIsActiveInEverySlotOfItsSide) {
    ASSERT_EQ(currCunDang.list_taitansuipian.size(), 42u);
    const Text work = currCunDang.list_taitansuipian[4]->TWorkName;
    EXPECT_EQ(currCunDang.list_taitansuipian[0]->TListJiangLi.size(), 3u);
    currCunDang.currUserObj->UMoney = 1000;
    // Fragments are numbered from 1, so 5 is the element at index 4. The money is there, which
    // leaves the unfinished work as the obstacle.
    EXPECT_NE(TaiTanZhiXinManager::JiHuoTaiTanSuiPian(5).Do(), "");
    EXPECT_EQ(TaiTanZhiXinManager::GetTotLingDaoLi_EWai(), 0);  // the work is not done
    User_OtherManager::AddWorkName(work);
    EXPECT_EQ(TaiTanZhiXinManager::JiHuoTaiTanSuiPian(5).Do(), "");
    EXPECT_EQ(TaiTanZhiXinManager::GetTotLingDaoLi_EWai(), 2);
    EXPECT_FALSE(TaiTanZhiXinManager::CheckIsHeChengTaiTanZhiXin());
    const std::string saved = MyTool::ToJSON(currCunDang.list_taitansuipian);

    Reopen();
    PlayOn("部落");
    EXPECT_EQ(TaiTanZhiXinManager::GetTotLingDaoLi_EWai(), 0);
    // PlayOn has emptied the list of finished works again, yet the fragment must stay active:
    // activation is stored and not worked out anew from the works.
    PlayOn("联盟");
    EXPECT_EQ(currCunDang.list_taitansuipian[4]->TIsJiHuo, 1);
    EXPECT_EQ(MyTool::ToJSON(currCunDang.list_taitansuipian), saved);
}

}  // namespace
