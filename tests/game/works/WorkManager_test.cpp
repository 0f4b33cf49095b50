#include "game/works/WorkManager.h"

#include "core/MyTool.h"
#include "game/Slot.h"
#include "game/goods/GoodsCreate.h"
#include "model/Goods.h"
#include "model/Hero_save.h"
#include "model/Work.h"

namespace {

Ref<Goods> Letters(int count) {
    const auto goods = GoodsManager::CreateGoodsObjByGNameBase("任务品", count);
    goods->GName = "旧信";
    return goods;
}

TEST_F(Slot, AWorkIsDoneWhenAllThatItAsksForIsThere) {
    const auto kill = New<WorkJiSha>({.XName = "灰狼", .XCount_need = 3, .XCount_done = 2});
    const auto talk = New<WorkDuiHua>({.NPCName = "阿三"});
    const auto goods = New<WorkGoods>({.XGName = "旧信", .XGCount_need = 5});
    const auto follower = New<WorkSuiCong>({.SName = "甲", .SPinJie = 3, .SZiZhi_xue_min = 1.2f});
    const auto isDone = [&](const char* type) {
        return WorkManager::CheckWorkIsDone({.WType = type,
                                             .WList_JiSha = {kill},
                                             .WList_Goods = {goods},
                                             .WList_SuiCong = {follower},
                                             .WList_DuiHua = {talk}});
    };
    for (const char* type : {"猎杀", "清剿", "运送", "开启", "夺取", "收集", "索取", "对话", "护送", "捕捉"})
        EXPECT_FALSE(isDone(type)) << type;
    EXPECT_TRUE(isDone("其它"));

    kill->XCount_done = 3;
    talk->IsDuiHua = 1;
    currCunDang.list_goods_baoguo = {Letters(3), Letters(3)};
    const auto hero = New<Hero_save>({.HId = "a", .HName = "甲", .HPinJie = 3, .HZiZhi_xue = 1.3f, .HIsLock = 1});
    currCunDang.list_HeroSave = {hero};
    EXPECT_TRUE(isDone("猎杀"));
    EXPECT_TRUE(isDone("对话"));
    EXPECT_FALSE(isDone("清剿")) << "five in one stack";
    EXPECT_FALSE(isDone("捕捉")) << "locked";
    currCunDang.list_goods_baoguo.push_back(Letters(5));
    hero->HIsLock = 0;
    EXPECT_TRUE(isDone("清剿"));
    EXPECT_TRUE(isDone("捕捉"));
}

TEST_F(Slot, AWorkInHandSharesNothingWithItsSource) {
    const auto reward = New<JiangLiModel>({.WGoods = {Letters(1)}});
    const Work source{.Id = "a",
                      .WList_JiSha = {New<WorkJiSha>({.XName = "灰狼", .XCount_done = 2})},
                      .WHuSongObj = New<WorkHuSong>({.HIsDone = 1}),
                      .WJiangLiObj = reward};
    const auto fresh = WorkManager::CloneWork(source, true);
    const auto same = WorkManager::CloneWork(source, false);
    EXPECT_EQ(Str(fresh->Id, " ", fresh->WList_JiSha[0]->XCount_done, " ", same->WList_JiSha[0]->XCount_done), "a 0 2");
    EXPECT_EQ(fresh->WHuSongObj->HIsDone, 1);
    EXPECT_TRUE(fresh->WList_DuiHua.IsNull());
    fresh->WJiangLiObj->WGoods[0]->GCount = 9;
    EXPECT_EQ(reward->WGoods[0]->GCount, 1);
    EXPECT_EQ(source.WList_JiSha[0]->XCount_done, 2);
}

}  // namespace
