#include "game/world/ChuanSongManager.h"

#include "core/Numbers.h"
#include "game/Slot.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/player/DaoJiShiManager.h"
#include "game/player/UserLists.h"
#include "game/player/UserManager.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "model/Goods.h"
#include "model/Hero_save.h"

namespace {

class ChuanSongTest : public Slot {
protected:
    ChuanSongTest() {
        currCunDang.currUserObj = nullptr;
        FireFangAnManager::ReadFireFangAnList();
        UserManager::CreateUserObj("联盟", "人类", "人类战士", "人型1", "沈小满");
        UserManager::UpdateUserObj_quyu("风车坡");
    }
    // "region!" can be used now.
    std::string Ways() {
        std::string text;
        for (const auto& way : ChuanSongManager::GetChuanSongList())
            text += Str(way->CQuYuName, way->CCanChuanSong ? "! " : " ");
        return text;
    }
    std::string Use(size_t index) {
        return ChuanSongManager::UseChuanSong(*ChuanSongManager::GetChuanSongList()[index]);
    }
};

TEST_F(ChuanSongTest, EachRestsAfterItsUseAndNoneLeadsToWhereThePartyStands) {
    JunTuanZhuDiManager::CreateJunTuanZhuDiObj("歇牛林");
    JunTuanZhuDiManager::AddNewChuanSongZhen("老河湾");
    EXPECT_EQ(Ways(), "麦溪镇! 老河湾! ");  // the base's own circle is not built yet
    JunTuanZhuDiManager::AddJunTuanZhuDiJianZhuLevel("军团传送阵");
    currCunDang.list_HeroSave[0]->HSkill_BeiDoneStr = "传送门_1";
    EXPECT_EQ(Ways(), "麦溪镇! 歇牛林! 老河湾! 晨钟城! ");

    EXPECT_EQ(Use(0) + Use(2), "");
    EXPECT_EQ(Ways(), "麦溪镇 歇牛林! 老河湾 晨钟城! ");
    EXPECT_EQ(DaoJiShiManager::GetDaoJiShiMinutesByKey("炉石CD"), 10);
    EXPECT_EQ(DaoJiShiManager::GetDaoJiShiMinutesByKey("军团传送阵_老河湾"), 55);
    UserManager::UpdateUserObj_quyu("晨钟城");
    EXPECT_EQ(Ways(), "麦溪镇 歇牛林! 老河湾 晨钟城 ");
}

TEST_F(ChuanSongTest, AFreeHearthstoneGoesBeforeALockedOne) {
    GoodsManager::GetStack("炉石", Stack::First)->GIsLock = 1;
    EXPECT_EQ(Ways(), "麦溪镇! ");
    const auto another = GoodsManager::CreateGoodsObjByGNameBase("炉石", 1);
    another->GFuJiaMsg = "晨钟城";
    currCunDang.list_goods_baoguo.push_back(another);
    EXPECT_EQ(Ways(), "晨钟城! ");
}

TEST_F(ChuanSongTest, ScrollsAreUsedUp) {
    GoodsManager::DelGoodsOne(*GoodsManager::GetStack("炉石", Stack::First));
    for (const char* region : {"守园殿", "战鼓城", "倒旗湾", "风车坡"}) UserManager::AddChuanSongJuanZhou(region, 1);
    EXPECT_EQ(Ways(), "倒旗湾! 守园殿! 风车坡! ");  // none to a city of the other side
    const auto bay = ChuanSongManager::GetChuanSongList()[0];
    EXPECT_EQ(ChuanSongManager::UseChuanSong(*bay), "");
    EXPECT_EQ(Ways(), "守园殿! 风车坡! ");
    EXPECT_EQ(ChuanSongManager::UseChuanSong(*bay), "传送卷轴数量不够");
}

}  // namespace
