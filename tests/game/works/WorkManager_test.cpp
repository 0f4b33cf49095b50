/*
 * Checks three things about works: when one counts as done, how it is copied and how it is
 * described. Whether it is done depends on the work's type, which decides which of its conditions
 * matter, and on the slot's bag and heroes. Copies must be deep, because a work in hand records
 * progress that must not reach the work it came from.
 */
#include "game/works/WorkManager.h"

#include "core/MyTool.h"
#include "game/Slot.h"
#include "game/goods/GoodsCreate.h"
#include "game/works/WorkTexts.h"
#include "model/Goods.h"
#include "model/Hero_save.h"
#include "model/Work.h"

namespace {

// A stack is recognised by its GName, so a generic item is created and renamed.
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
    // A new work is built on each call, but around the same condition objects, so changes made to
    // them further down are seen by later calls. All the lists are filled each time, and only the
    // type differs.
    const auto isDone = [&](const char* type) {
        return WorkManager::CheckWorkIsDone({.WType = type,
                                             .WList_JiSha = {kill},
                                             .WList_Goods = {goods},
                                             .WList_SuiCong = {follower},
                                             .WList_DuiHua = {talk}});
    };
    for (const char* type : {"猎杀", "清剿", "运送", "开启", "夺取", "收集", "索取", "对话", "护送", "捕捉"})
        EXPECT_FALSE(isDone(type)) << type;
    // This type counts as done even while the other conditions are open.
    EXPECT_TRUE(isDone("其它"));

    kill->XCount_done = 3;
    talk->IsDuiHua = 1;
    // Together these are 6 letters, more than the 5 needed, but no single stack holds enough.
    currCunDang.list_goods_baoguo = {Letters(3), Letters(3)};
    // Name and grade match and 1.3 is above the minimum of 1.2, so the lock alone keeps this hero
    // from counting.
    const auto hero = New<Hero_save>({.HId = "a", .HName = "甲", .HPinJie = 3, .HZiZhi_xue = 1.3f, .HIsLock = 1});
    currCunDang.list_HeroSave = {hero};
    EXPECT_TRUE(isDone("猎杀"));
    EXPECT_TRUE(isDone("对话"));
    EXPECT_FALSE(isDone("清剿")) << "five in one stack";
    EXPECT_FALSE(isDone("捕捉")) << "locked";
    currCunDang.list_goods_baoguo.push_back(Letters(5));
    // The hero is still locked, which shows that 运送 does not look at the followers listed.
    EXPECT_TRUE(isDone("运送")) << "whoever else it names";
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
    // The flag sets the kill count back to 0 but leaves the escort's HIsDone at 1. Without it the
    // count of 2 is copied.
    const auto fresh = WorkManager::CloneWork(source, true);
    const auto same = WorkManager::CloneWork(source, false);
    EXPECT_EQ(Str(fresh->Id, " ", fresh->WList_JiSha[0]->XCount_done, " ", same->WList_JiSha[0]->XCount_done), "a 0 2");
    EXPECT_EQ(fresh->WHuSongObj->HIsDone, 1);
    // A list that was never set stays null in the copy and does not turn into an empty one.
    EXPECT_TRUE(fresh->WList_DuiHua.IsNull());
    // The goods lie two levels down, inside the reward, so copying the reward object alone would
    // not be enough.
    fresh->WJiangLiObj->WGoods[0]->GCount = 9;
    EXPECT_EQ(reward->WGoods[0]->GCount, 1);
    EXPECT_EQ(source.WList_JiSha[0]->XCount_done, 2);
}

TEST_F(Slot, AWorkIsToldInOneText) {
    const Work work{
        .WSort = "环任务",
        .WType = "猎杀",
        .WName = "夜里的狼",
        .WName_child = "剩下的狼",
        .WFromQuYu = "麦溪镇",
        .WFromNPC = "阿三",
        .WFromShiLi = "晨钟城",
        .WToQuYu = "麦溪镇",
        .WToNPC = "阿四",
        .WNanDu = 2,
        .WIndex = 3,
        .WDesc = "它们\n要求加餐。",
        .WList_JiSha = {New<WorkJiSha>({.XQuYu = "麦溪镇", .XName = "灰狼", .XCount_need = 3, .XCount_done = 2})},
        .WJiangLiObj = New<JiangLiModel>({.JMoney = 5, .JShengWang = 20})};
    // The whole text is compared, so spaces and line breaks inside the raw string count. The
    // region 晨钟平原 is not in the work and has to be found from 麦溪镇. The 60 lost on giving up is
    // three times the 20 of the reward.
    EXPECT_EQ(WorkManager::GetWorkShowMsg(work),
              R"(任务类别：<color=#424200>环任务</color>   类型：<color=#424200>猎杀</color>
任务名称：<color=#006000>夜里的狼</color>_<color=#006000>0</color>  <color=#6C6C6C>[第<color=blue>3</color>环]</color>
任务位置：<color=#424200><color=#003D79>麦溪镇</color></color>
发布势力：<color=#424200><color=#842B00>晨钟城</color></color>    发布人：<color=#424200>阿三</color>
提交位置：<color=#424200><color=#003D79>麦溪镇</color></color>    提交人：<color=#424200>阿四</color>
任务难度：<color=#820041>2</color>
任务描述：<color=#844200>它们
要求加餐。</color>
要求击杀：<color=#642100>
      <color=#003D79>晨钟平原</color>-<color=#003D79>麦溪镇</color> <color=#750000>灰狼</color> × <color=blue>3</color> [<color=#930000>2</color>]</color>
任务奖励：<color=#5B4B00>
      金币 × <color=blue>5</color>
      <color=#842B00>晨钟城</color>声望 × <color=blue>20</color></color>
后续任务：<color=#5B4B00>剩下的狼</color>
      <color=#FF5151>放弃此任务会扣除 <color=blue>60</color> 点 <color=#5B4B00><color=#842B00>晨钟城</color></color> 的声望！</color>)");
    // The sheet must carry the description with the same label and colour as the long text.
    EXPECT_EQ(WorkManager::GetSheet(work).desc, "任务描述：<color=#844200>它们\n要求加餐。</color>");
}

}  // namespace
