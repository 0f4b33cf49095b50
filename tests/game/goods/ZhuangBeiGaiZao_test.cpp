// What is done to equipment, and what is kept beside the bag.
#include <algorithm>

#include "core/MyTool.h"
#include "core/Random.h"
#include "game/Slot.h"
#include "game/goods/GoodsManager.h"
#include "game/player/UserManager.h"
#include "model/Goods.h"
#include "model/User.h"

namespace {

class GaiZao : public Slot {
protected:
    GaiZao() {
        UserManager::GetInstrance().ReadUserSetList();
        Random::Rules().SetSeed(3);
    }
    static Ref<Goods> Piece(const char* name, int gPinZhi, int gLevel) {
        const auto piece = goods.CreateGoodsObjByGNameBase(name, 1);
        piece->GPinZhi = gPinZhi;
        piece->GObj_base->GLevel = gLevel;
        piece->GZhuangBeiMsg = New<Goods::ZhuangBei_Msg>({.GNaiJiu = 95});
        return piece;
    }
    // How often each material comes of a hundred pieces that are taken apart.
    static OrderedMap<int> TakeApart(const char* name, int gPinZhi, int gLevel) {
        OrderedMap<int> counts;
        const auto piece = Piece(name, gPinZhi, gLevel);
        for (int i = 0; i < 100; ++i)
            for (const auto& material : goods.GetFenJieCaiLiaoByGoods(*piece)) ++counts[material->GName];
        return counts;
    }
    static inline GoodsManager& goods = GoodsManager::GetInstrance();
};

TEST_F(GaiZao, MaterialsGoByLevelAndQuality) {
    struct Case {
        const char* name;
        int gPinZhi, gLevel;
        std::vector<std::string> always, sometimes;
    };
    for (const Case& each :
         std::vector<Case>{{"制式长剑7", 1, 30, {"粉尘"}, {"破损的零件"}},
                           {"制式长剑7", 2, 10, {"粉尘", "奇异之尘"}, {"破损的零件"}},
                           {"制式长剑7", 4, 45, {"粉尘", "强光碎片"}, {"破损的零件", "秘法精华"}},
                           {"制式布甲1", 5, 60, {"粉尘", "连结水晶"}, {"破布", "灵能旋涡", "魔光碎片"}}}) {
        const auto counts = TakeApart(each.name, each.gPinZhi, each.gLevel);
        EXPECT_EQ(counts.size(), each.always.size() + each.sometimes.size()) << each.name << each.gPinZhi;
        for (const auto& name : each.always) EXPECT_EQ(counts.Find(name) ? *counts.Find(name) : 0, 100) << name;
        for (const auto& name : each.sometimes) EXPECT_LT(counts.Find(name) ? *counts.Find(name) : 999, 90) << name;
    }
}

TEST_F(GaiZao, RefusedEquipmentBecomesMaterials) {
    UserManager::GetInstrance().SaveUserSet("获取装备的最低品阶", "4", false);
    const auto plain = Piece("制式长剑7", 1, 60), good = Piece("制式长剑7", 4, 60);
    const auto loot =
        goods.TryGetAutoFenJieGoodsList({Piece("制式长剑7", 3, 60), plain, Piece("制式布甲1", 3, 60), good});
    ASSERT_GT(loot.size(), 2u);
    EXPECT_EQ(loot[0], plain);  // it is sold when it is added
    EXPECT_EQ(loot[1], good);
    const auto dust = std::ranges::find(loot, "粉尘", [](const auto& gObj) { return gObj->GName; });
    ASSERT_NE(dust, loot.end());
    EXPECT_EQ((*dust)->GCount, 2);
}

TEST_F(GaiZao, EnchantingIsCheckedFirstAndThenPaid) {
    const auto sword = Piece("制式长剑7", 3, 60), few = goods.CreateGoodsObjByGNameBase("棉布", 3),
               more = goods.CreateGoodsObjByGNameBase("棉布", 4);
    currCunDang.list_goods_baoguo = {sword, few, more};
    currCunDang.currUserObj->UMoney = 100;
    const auto enchant = [&](const char* skill, int money, int count) {
        return goods.DoUpdateFuMo(sword->GId, skill, money, {goods.CreateGoodsObjByGNameBase("棉布", count)});
    };
    EXPECT_EQ(enchant("没有_1", 0, 1), "找不到附魔的词缀");
    EXPECT_EQ(enchant("格挡增强_2", 101, 1), "钱不够，需要<color=blue>101</color>");
    EXPECT_EQ(enchant("格挡增强_2", 100, 5), "需要的材料不够") << "never from two stacks";
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 100);
    EXPECT_EQ(enchant("格挡增强_2", 100, 4), "");
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 0);
    EXPECT_EQ(currCunDang.list_goods_baoguo.size(), 2u);
    EXPECT_EQ(sword->GZhuangBeiMsg->GCiZhuiStr_FuMo, "格挡增强_2");

    goods.AddZhuangBeiNaiJiuDu(sword->GId, 10, false);
    EXPECT_EQ(sword->GZhuangBeiMsg->GNaiJiu, 100);
    goods.AddZhuangBeiNaiJiuDu(sword->GId, -200, false);
    EXPECT_EQ(sword->GZhuangBeiMsg->GNaiJiu, 0);
}

TEST_F(GaiZao, AnAffixGivesWayToAnother) {
    const auto sword = Piece("制式长剑7", 3, 60);
    currCunDang.list_goods_baoguo = {sword};
    sword->GZhuangBeiMsg->GCiZhuiStr = "格挡增强_3,[主动技能]+1_2_x_火球术,格挡增强_3";
    EXPECT_EQ(goods.DoReplaceCiZhui(sword->GId, "格挡增强", "没有"), "找不到新词缀对象");
    EXPECT_EQ(goods.DoReplaceCiZhui(sword->GId, "格挡增强", "暴击增强"), "");
    EXPECT_EQ(sword->GZhuangBeiMsg->GCiZhuiStr, "暴击增强_3,[主动技能]+1_2__火球术");
    EXPECT_EQ(goods.GetCiZhuiShengJiResult("甲_1,乙_5__火球术,丙", -2), "甲_1,乙_3__火球术");
}

TEST_F(GaiZao, TheGemBoxGivesWhatItHolds) {
    const auto gem = [](int count) { return goods.CreateGoodsObjByGNameBase("初级红色宝石", count); };
    auto& box = currCunDang.list_baoshi_cangku;
    goods.AddGoodsBaoShi({gem(2), gem(3)}, "各色宝石");
    ASSERT_EQ(box.size(), 1u);
    EXPECT_EQ(goods.DelGoodsBaoShi({gem(3), gem(3)}, "各色宝石"), "数量校验失败");
    EXPECT_EQ(box[0]->GCount, 5);
    EXPECT_EQ(goods.CreateGoodsObjByBaoShiModel(*box[0])->GCount, 5);
    EXPECT_EQ(goods.DelGoodsBaoShi({gem(5)}, "各色宝石"), "");
    EXPECT_TRUE(box.empty());

    goods.AddGoodsCiZhui("生命灌注", 2);
    goods.KouChuCiZhui("生命灌注");
    EXPECT_EQ(goods.GetGoodsCiZhuiByName("生命灌注")->CCount, 1);
    goods.KouChuCiZhui("生命灌注");
    EXPECT_FALSE(goods.GetGoodsCiZhuiByName("生命灌注"));
}

}  // namespace
