// What may go unasked, and who.
#include "game/Slot.h"
#include "game/SlotLoading.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsGaiZao.h"
#include "game/goods/GoodsJiaoHuan.h"
#include "game/goods/GoodsKeYong.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroJiaoChu.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/Action.h"
#include "game/player/KuBuJi.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "game/works/WorkManager.h"
#include "game/works/WorkTiJiao.h"
#include "model/FireFangAn.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/Work.h"

namespace {

class KeYong : public Slot {
protected:
    KeYong() {
        currCunDang.currUserObj = nullptr;
        ReadCunDangData("cundang1");
        UserManager::CreateUserObj("联盟", "人类", "人类战士", "人型1", "沈小满");
        Change<&CunDang::list_goods_baoguo>().clear();
        currCunDang.list_work = {
            New<Work>({.WList_Goods = {New<WorkGoods>({.GetWay = "自行准备", .XGName = kPotion, .XGCount_need = 4})}})};
        currCunDang.currZuoQiPeiYangObj =
            New<ZuoQiPeiYangModel>({.ZList_re = {New<ZuoQiPeiYangModelRecord>({.RGoodsName = "麦酒"})}});
    }
    static Ref<Goods> Put(const Ref<Goods>& gObj) {
        Change<&CunDang::list_goods_baoguo>().push_back(gObj);
        return gObj;
    }
    static Ref<Goods> Put(const char* name, int count, int isLocked = 0) {
        const auto gObj = Put(GoodsManager::CreateGoodsObjByGNameBase(name, count));
        gObj->GIsLock = isLocked;
        return gObj;
    }
    static Ref<Hero_save> Own(int jingYan = 0) {
        HeroManager::AddHeroSaveByHObj(*HeroManager::CreateHeroObjByHName_base("狼", "狼", 1, 10, {1, 1, 1, 1}));
        currCunDang.list_HeroSave.back()->HJingYan = jingYan;
        return currCunDang.list_HeroSave.back();
    }

    static constexpr const char* kPotion = "初级生命药水";
};

TEST_F(KeYong, WhatSomebodyWaitsForStays) {
    const auto most = Put(kPotion, 10), locked = Put(kPotion, 5, 1), few = Put(kPotion, 3), meal = Put("麦酒", 1);
    const auto feast = Put("磨坊圆饼", 5);
    UserManager::SaveUserSet("洗月布需要的食物", "磨坊圆饼");
    const auto sword = Put(GoodsManager::CreateZhuangBeiByTiaoJian("制式长剑1", {}));
    sword->GPosition = "0";
    for (const auto& [gObj, spare] : {std::pair{most, 6}, {locked, 0}, {few, 3}, {meal, 0}, {feast, 2}, {sword, 1}})
        EXPECT_EQ(GoodsManager::GetSpareCount(*gObj), spare) << gObj->GName;
    sword->GZhuangBeiMsg->GCiZhuiStr_FuMo = "附魔·物伤增强_1";
    EXPECT_EQ(GoodsManager::GetSpareCount(*sword), 0) << "an enchantment doesn't go unasked";
    sword->GZhuangBeiMsg->GCiZhuiStr_FuMo = "";
    sword->GZhuangBeiMsg->GKongWeiList = {New<KongWeiModel>({.KBaoShiName = "四阶技能石"})};
    EXPECT_EQ(GoodsManager::GetSpareCount(*sword), 0);
    Put(GoodsManager::CreateZhuangBeiByTiaoJian("军马", {}))->GPosition = "0";
    GoodsJiaoHuan trade({}, 5);
    EXPECT_FALSE(trade.AddChuShou()) << "a stone isn't sold with the plain piece that holds it, nor a plain horse";
    trade.Move(most->GId, GoodsJiaoHuan::kDown, 6);
    EXPECT_EQ(trade.GetLoss(), "");
    trade.Move(most->GId, GoodsJiaoHuan::kDown, 1);
    EXPECT_NE(trade.GetLoss().find("还要用它"), std::string::npos) << "a work's potion isn't sold without a word";
    for (const auto& [paid, isTold] : {std::pair{6, false}, {7, true}})
        EXPECT_EQ(
            GoodsManager::AskChongZhi({.goods = {{kPotion, paid}}}, "血量", 5).find("还要用它") != std::string::npos,
            isTold)
            << "nor spent on new rolls";

    currCunDang.currUserObj->UKu_xue = 0;
    UserManager::BuChongKu(0, "低品质优先").Do();
    EXPECT_GT(currCunDang.currUserObj->UKu_xue, 0);
    EXPECT_GE(most->GCount, 4);
    EXPECT_EQ(locked->GCount, 5);
}

TEST_F(KeYong, FoodIsOfferedWhereItWouldFillSomething) {
    const auto isTold = [](int room, const char* where) {
        currCunDang.currUserObj->UKu_jingli = UserManager::GetMaxKu_jingli() - room;
        return UserManager::BuChongKu(2, "低品质优先").GetRefusal().find(where) != std::string::npos;
    };
    Put("军粮", 5);
    EXPECT_TRUE(isTold(10, "军粮"));
    EXPECT_FALSE(isTold(9, "军粮"));
    currCunDang.list_goods_cangku = {GoodsManager::CreateGoodsObjByGNameBase("冰镇牛奶", 5)};
    EXPECT_TRUE(isTold(6, "仓库"));
    EXPECT_FALSE(isTold(5, "仓库")) << "nobody fetches what is too large";
}

TEST_F(KeYong, TheLeastThatNothingBindsGoesFirst) {
    const auto isWolf = [](const Hero_save& hObj) { return hObj.HName == "狼"; };
    const auto old = Own(), fresh = Own(), dreams = Own(), trained = Own(), planned = Own(), raised = Own(),
               seasoned = Own(7), better = Own();
    better->HPinJie = 2;
    ++raised->HXueMai;
    dreams->HSkill_BeiDongMengJing = "生命增强_3";
    currCunDang.currZuoQiPeiYangObj->HId = trained->HId;
    currCunDang.list_FireFangAn = {New<FireFangAn>({.FRecordList = {New<FangAnRecord>({.FHId = planned->HId})}})};
    EXPECT_EQ(HeroManager::GetKeJiaoChu(isWolf), fresh);
    EXPECT_EQ(HeroManager::AskJiaoChu(*fresh), "");
    for (const auto& gone : {old, fresh}) HeroManager::DelHeroSave(Text(gone->HId));
    EXPECT_EQ(HeroManager::GetKeJiaoChu(isWolf), better);
    EXPECT_EQ(HeroManager::AskJiaoChu(*better), "");
    better->HPinJie = 4;
    EXPECT_NE(HeroManager::AskJiaoChu(*better), "");
    HeroManager::DelHeroSave(Text(better->HId));
    EXPECT_EQ(HeroManager::GetKeJiaoChu(isWolf), seasoned);
    for (const auto& bound : {dreams, trained, planned, raised, seasoned})
        EXPECT_NE(HeroManager::AskJiaoChu(*bound).find("狼"), std::string::npos);
    planned->HSkill_BeiDongMengJing = "生命增强_3";
    EXPECT_NE(HeroManager::AskJiaoChu(*planned).find("翡翠技能"), std::string::npos) << "what is dear is told, too";
}

TEST_F(KeYong, AMutantIsWhatAWorkAsksForButDoesntGoUnasked) {
    const Work hunt{.WType = "捕捉", .WList_SuiCong = {New<WorkSuiCong>({.SName = "狼", .SPinJie = 1})}};
    const auto plain = Own(), mutant = Own();
    mutant->HName = "狼_变2";
    EXPECT_EQ(WorkManager::GetHeroesFor(hunt)[0], plain);
    HeroManager::DelHeroSave(Text(plain->HId));
    EXPECT_TRUE(WorkManager::CheckWorkIsDone(hunt));
    EXPECT_NE(WorkManager::AskTiJiao(hunt), "");
}

}  // namespace
