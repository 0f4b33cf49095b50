#include "battle/run/KaiZhan.h"

#include <gtest/gtest.h>

#include "battle/Fire.h"
#include "core/CunDangManager.h"

TEST(KaiZhan, AnyEncounterCanBeTriedByItsName) {
    const auto run = KaiZhan::CreateRun("任务_磨坊里的影子");
    EXPECT_EQ(currCunDang.currTanSuoObj, run);
    EXPECT_EQ(KaiZhan::GetScene(*run), "TanSuo");
    FireView nobody;
    Fire fire(*run, 1, nobody);
    while (fire.Tick() == Fire::Result::Fighting) {}
    EXPECT_EQ(run->TResult, 1);
    EXPECT_FALSE(run->THeroList_JiSha_temp.empty());
}
