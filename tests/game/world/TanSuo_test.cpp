#include "model/TanSuo.h"

#include "game/Slot.h"
#include "game/world/TanSuoManager.h"
#include "model/GuanQia.h"
#include "model/Hero.h"

TEST_F(Slot, TheTestRunIsReadyToFight) {
    const auto run = TanSuoManager::CreateTestTanSuo();
    ASSERT_EQ(run->THeroList_wo.size(), 5u);
    for (const auto& hero : run->THeroList_wo) EXPECT_EQ(hero->HLevel, 60);
    EXPECT_EQ(run->TGuanQiaObj->GRecordList[0]->RGuaiWuFenBuList[0]->HCount, 5);
    EXPECT_FALSE(currCunDang.currTanSuoObj);
}
