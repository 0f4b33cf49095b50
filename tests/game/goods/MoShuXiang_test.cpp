// The magic box.
#include "catalogues/PeiFangCatalogue.h"
#include "core/Numbers.h"
#include "game/Slot.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsMoShuXiang.h"
#include "game/goods/GoodsPeiFang.h"
#include "game/goods/GoodsTeShu.h"
#include "model/Goods.h"

namespace {

class MoShuXiang : public Slot {
protected:
    MoShuXiang() { currCunDang.currUserOtherObj = New<User_Other>(); }
    static void Give(const char* name, int count) {
        currCunDang.list_goods_baoguo.push_back(GoodsManager::CreateGoodsObjByGNameBase(name, count));
    }
    static std::string Bag() {
        std::string text;
        for (const auto& gObj : currCunDang.list_goods_baoguo) text += Str(gObj->GName, gObj->GCount, " ");
        return text;
    }
    static int& Energy() { return currCunDang.currUserObj->UMoShuXiangNengLiang; }
};

TEST_F(MoShuXiang, ItBurnsTheLowestMaterialsUntilItIsFull) {
    EXPECT_EQ(GoodsManager::BuChongNengLiang().Do(), "") << "there is nothing to burn";
    EXPECT_EQ(Energy(), 0);
    Energy() = 97;
    Give("魔光碎片", 4);
    const Action refill = GoodsManager::BuChongNengLiang();
    EXPECT_EQ(refill.Do(), "");
    EXPECT_NE(refill.gained->text.find("<color=blue>12<"), std::string::npos);
    EXPECT_EQ(Energy(), 100);
    EXPECT_EQ(Bag(), "魔光碎片3 ");
    EXPECT_EQ(GoodsManager::BuChongNengLiang().Do(), "当前能量已满");

    Energy() = 40;
    Give("棉布", 5);
    Give("奇异之尘", 7);
    currCunDang.list_goods_baoguo.back()->GIsLock = 1;  // which makes no difference
    Give("灵魂之尘", 10);
    Give("奇异之尘", 3);
    Give("微光碎片", 20);  // of the same level as the second dust
    EXPECT_EQ(GoodsManager::BuChongNengLiang().Do(), "");
    EXPECT_EQ(Energy(), 100);
    EXPECT_EQ(Bag(), "魔光碎片3 棉布5 微光碎片10 ");
}

TEST_F(MoShuXiang, ItTakesMaterialsAndEnergy) {
    const auto crystal = PeiFangCatalogue::CreatePeiFangModelObjByName("特殊|灵气水晶");
    Give("奥术水晶", 22);
    EXPECT_EQ(GoodsManager::HeCheng(crystal).Do(), "材料不够");
    Give("连结水晶", 9);
    EXPECT_EQ(GoodsManager::HeCheng(crystal).Do(), "能量不够，需要先补充能量");
    Energy() = 23;
    EXPECT_EQ(GoodsManager::GetHeChengMaxCount(crystal), 4);
    EXPECT_EQ(GoodsManager::HeCheng(crystal, 4).Do(), "");
    EXPECT_EQ(Bag(), "奥术水晶10 连结水晶5 灵气水晶4 ");
    EXPECT_EQ(Energy(), 3);
}

TEST_F(MoShuXiang, EquipmentComesOutOfItAndGoesIn) {
    Energy() = 100;
    const auto armour = New<PeiFangModel>(*PeiFangCatalogue::CreatePeiFangModelObjByName("装备|狂暴者铠甲"));
    armour->PGoodsStr_need = "偏不的硬领板甲_1";
    const auto piece = GoodsManager::CreateZhuangBeiByGName_special("偏不的硬领板甲", 1, 0, 0);
    currCunDang.list_goods_baoguo = {piece};
    piece->GIsLock = 1;
    EXPECT_EQ(GoodsManager::HeCheng(armour).Do(), "材料不够");
    piece->GIsLock = 0;
    EXPECT_EQ(GoodsManager::GetHeChengMaxCount(armour), 1);
    EXPECT_EQ(GoodsManager::HeCheng(armour).Do(), "");
    EXPECT_EQ(Bag(), "狂暴者铠甲1 ");
    EXPECT_GE(currCunDang.list_goods_baoguo[0]->GZhuangBeiMsg->GJiPinValue, 5);
}

}  // namespace
