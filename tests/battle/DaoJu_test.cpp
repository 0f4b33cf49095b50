// Grenades, bombs and robots out of the player's bag.
#include "Duel.h"
#include "core/CunDang.h"
#include "game/goods/GoodsCreate.h"
#include "model/ComModel.h"
#include "model/Goods.h"
#include "model/TanSuo.h"

using DaoJu = Duel;

TEST_F(DaoJu, AreSpentWhenTheyAreUsed) {
    // The bag belongs to the global save, so it is kept here and put back at the end for the tests
    // that follow.
    const auto before = currCunDang.list_goods_baoguo;
    currCunDang.list_goods_baoguo = List<Ref<Goods>>::Empty();
    for (const std::string_view name : {"T型手雷", "O型炸弹", "战斗机器人", "战斗机器人", "O型炸弹改良版"})
        currCunDang.list_goods_baoguo.push_back(GoodsManager::CreateGoodsObjByGNameBase(name, 1));
    to.hero->HShuXingObj->HXue = to.xue = 10'000;
    int xue = to.xue;
    run->TZhuanYeDicList["工程"] = New<ComModel>({.Value_int = 300, .Value_string1 = Text(me.HId())});
    EXPECT_EQ(fire.xuePing.UseDaoJu(currCunDang.list_goods_baoguo[0]->GId), "");
    EXPECT_EQ(fire.xuePing.currCD_gongcheng_shoulei, 3);
    // Compares with the old hit points and stores the new ones in the same step, ready for the
    // bomb's check below.
    EXPECT_LT(to.xue, std::exchange(xue, to.xue));
    EXPECT_FALSE(me.DoUseShouLei("T型手雷"));  // there was but one
    EXPECT_TRUE(me.DoUseZhaDan("O型炸弹"));
    EXPECT_LT(to.xue, xue);
    for (int i = 0; i < 2; ++i) {  // the second takes the place of the first
        EXPECT_TRUE(me.DoUseJiQiRen("战斗机器人"));
        EXPECT_EQ(me.GetZhaoHuanWuList("战斗机器人").size(), 1u);
    }
    // At 0 hit points the enemy is no target, so the bomb reports failure. It is spent all the
    // same, as the empty bag shows.
    to.xue = 0;
    EXPECT_FALSE(me.DoUseZhaDan("O型炸弹改良版"));  // it hits nobody
    EXPECT_TRUE(currCunDang.list_goods_baoguo.empty());
    currCunDang.list_goods_baoguo = before;
}
