#include "game/world/GuanQiaFuBen.h"

#include "catalogues/GuanQiaCatalogue.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "game/Slot.h"
#include "model/GuanQia.h"

namespace {

class FuBen : public Slot {
protected:
    FuBen() { CunDangManager::ReadList<&CunDang::list_FuBenData>(); }
};

TEST_F(FuBen, PointsAndClearsAreBookedOrNot) {
    const struct {
        int points, nanDu;
        bool isDone;
        const char* after;  // points, and clears at the lowest and the highest difficulty
    } cases[] = {
        {-1, 1, false, "0 0 0"},   {10, 1, true, "10 1 0"}, {5, 0, true, "15 1 0"}, {5, 7, true, "20 1 0"},
        {-21, 6, false, "20 1 0"}, {-20, 0, true, "0 1 0"}, {3, 6, true, "3 1 1"},
    };
    for (const auto& [points, nanDu, isDone, after] : cases) {
        EXPECT_EQ(GuanQiaManager::AddFuBenSource("鼓膛", points, nanDu), isDone) << after;
        Reopen();
        CunDangManager::ReadList<&CunDang::list_FuBenData>();
        ASSERT_EQ(currCunDang.list_FuBenData.size(), 1u);
        const auto fuBen = GuanQiaManager::GetFuBenModelByFName("鼓膛");
        EXPECT_EQ(Str(fuBen->FSource, " ", fuBen->FTongGuanCount_1, " ", fuBen->FTongGuanCount_6), after);
    }
}

TEST_F(FuBen, AClearOpensTheNextDifficulty) {
    EXPECT_EQ(GuanQiaManager::GetCurrMaxNanDuByFObj(nullptr), 1);
    EXPECT_EQ(GuanQiaManager::GetCurrMaxNanDuByFObj(New<FuBenModel>({.FTongGuanCount_1 = 1})), 2);
    EXPECT_EQ(GuanQiaManager::GetCurrMaxNanDuByFObj(New<FuBenModel>({.FTongGuanCount_3 = 1})), 4);
    EXPECT_EQ(GuanQiaManager::GetCurrMaxNanDuByFObj(New<FuBenModel>({.FTongGuanCount_5 = 2})), 6);
    EXPECT_EQ(GuanQiaManager::GetCurrMaxNanDuByFObj(New<FuBenModel>({.FTongGuanCount_6 = 1})), 1);
}

TEST_F(FuBen, WhatEntryCostsAndWhatItIsCalled) {
    EXPECT_EQ(GuanQiaManager::JiSuanFuBenJinBiNeed({.GLevel = 60}, 1), 0);
    EXPECT_EQ(GuanQiaManager::JiSuanFuBenJinBiNeed({.GLevel = 60}, 6), 1500);
    EXPECT_EQ(GuanQiaManager::JiSuanFuBenJinBiNeed({.GLevel = 40, .GQiangDu = 2}, 3), 1300);
    EXPECT_EQ(GuanQiaManager::GetEWaiNanDuByGName("不归院缝合室", 5), 2);
    EXPECT_EQ(GuanQiaManager::GetEWaiNanDuByGName("迷失幻境", 5), 5);
    EXPECT_EQ(GuanQiaManager::GetFuBenNanDuShow(6), Str("<color=", MyTool::GetColorByPinZhi(6), ">地狱</color>"));
    EXPECT_EQ(GuanQiaManager::GetFuBenNanDuShow(0), Str("<color=", MyTool::GetColorByPinZhi(1), "></color>"));
    EXPECT_EQ(GuanQiaManager::GetFuBenNanDuShow(7), "<color=red></color>");
}

TEST_F(FuBen, AllAreSmallOnesAndRaidsAndOneMore) {
    const auto all = GuanQiaCatalogue::GetFuBenNameListAll();
    const auto small = GuanQiaCatalogue::GetFuBenNameListAll(GuanQiaCatalogue::kXiaoXing);
    const auto raids = GuanQiaCatalogue::GetFuBenNameListAll(GuanQiaCatalogue::kTuanDui);
    EXPECT_EQ(Str(all.size(), " ", small.size(), " ", raids.size()), "40 22 17");
    for (const auto& part : {small, raids})
        for (const Text& name : part) EXPECT_TRUE(all.Contains(name)) << name;
}

}  // namespace
