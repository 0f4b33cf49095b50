// What the player's goods can be spent on.
#include "game/Slot.h"
#include "game/SlotLoading.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsJiaoHuan.h"
#include "game/goods/GoodsKeYong.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/heroes/HeroRecords.h"
#include "game/player/KuBuJi.h"
#include "game/player/UserManager.h"
#include "model/Goods.h"
#include "model/HeroRelated.h"

namespace {

class KeYong : public Slot {
protected:
    KeYong() {
        currCunDang.currUserObj = nullptr;
        ReadCunDangData("cundang1");
        UserManager::CreateUserObj("联盟", "人类", "人类战士", "人型1", "沈小满");
        Change<&CunDang::list_goods_baoguo>().clear();
    }
    static Ref<Goods> Put(const Ref<Goods>& gObj) {
        gObj->GPosition = "0";
        Change<&CunDang::list_goods_baoguo>().push_back(gObj);
        return gObj;
    }
};

TEST_F(KeYong, APieceIsAskedAboutForWhatThePlayerHasPutIntoIt) {
    const auto sword = Put(GoodsManager::CreateZhuangBeiByTiaoJian("制式长剑1", {}));
    GoodsJiaoHuan trade({}, 5);
    EXPECT_TRUE(trade.AddChuShou());
    EXPECT_FALSE(trade.IsAskedAbout());
    sword->GZhuangBeiMsg->GCiZhuiStr_FuMo = "附魔·物伤增强_1";
    EXPECT_TRUE(trade.IsAskedAbout());
    sword->GZhuangBeiMsg->GCiZhuiStr_FuMo = "";
    sword->GZhuangBeiMsg->GKongWeiList = {New<KongWeiModel>({.KBaoShiName = "四阶技能石"})};
    EXPECT_TRUE(trade.IsAskedAbout());

    sword->GZhuangBeiMsg->GKongWeiList.clear();
    const Text hId = currCunDang.currUserObj->UHeroId;
    sword->GPosition = hId;
    const auto sets = HeroManager::GetZhuangBeiFangAnListByHId(hId);
    for (const auto& [set, isAsked] : {std::pair{0, false}, {1, true}}) {
        for (const auto& each : sets) each->FZhuangBeiIds.clear();
        sets[size_t(set)]->FZhuangBeiIds = {sword->GId};
        EXPECT_EQ(GoodsManager::IsAskedAbout(*sword), isAsked) << set;
    }
}

TEST_F(KeYong, TheReservesAreFilledWithoutWhatIsLocked) {
    const auto potions = Put(GoodsManager::CreateGoodsObjByGNameBase("初级生命药水", 10));
    currCunDang.currUserObj->UKu_xue = 0;
    potions->GIsLock = 1;
    EXPECT_EQ(UserManager::DoBuChongKu(0, "低品质优先").Do(), "当前无法补充血量！");
    potions->GIsLock = 0;
    EXPECT_EQ(UserManager::DoBuChongKu(0, "低品质优先").Do(), "");
    EXPECT_GT(currCunDang.currUserObj->UKu_xue, 0);
}

}  // namespace
