// What the player's goods can be spent on.
#include "game/Slot.h"
#include "game/SlotLoading.h"
#include "game/goods/GoodsCreate.h"
#include "game/player/KuBuJi.h"
#include "game/player/UserManager.h"
#include "model/Goods.h"

namespace {

using KeYong = Slot;

TEST_F(KeYong, TheReservesAreFilledWithoutWhatIsLocked) {
    currCunDang.currUserObj = nullptr;
    ReadCunDangData("cundang1");
    UserManager::CreateUserObj("联盟", "人类", "人类战士", "人型1", "沈小满");
    const auto potions = GoodsManager::CreateGoodsObjByGNameBase("初级生命药水", 10);
    Change<&CunDang::list_goods_baoguo>() = {potions};
    currCunDang.currUserObj->UKu_xue = 0;
    potions->GIsLock = 1;
    EXPECT_EQ(UserManager::DoBuChongKu(0, "低品质优先").Do(), "当前无法补充血量！");
    potions->GIsLock = 0;
    EXPECT_EQ(UserManager::DoBuChongKu(0, "低品质优先").Do(), "");
    EXPECT_GT(currCunDang.currUserObj->UKu_xue, 0);
}

}  // namespace
