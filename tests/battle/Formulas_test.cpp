#include "battle/Formulas.h"

#include <gtest/gtest.h>

#include <utility>

TEST(Formulas, ArmourAndResistanceLeavePartOfAnAttack) {
    for (const auto& [armour, left] : {std::pair{300, 667}, {0, 1000}, {-500, 1000}})
        EXPECT_EQ(formulas::Wu(1000, armour, 30), left) << armour;
    struct Case {
        int resistance, faChuan, faChuan_pre, left;
    };
    for (const auto& [resistance, faChuan, faChuan_pre, left] :
         {Case{100, 0, 0, 500}, {100, 100, 0, 917}, {100, 0, 50, 667}, {100, 0, 95, 833}, {100, -20, -5, 500}})
        EXPECT_EQ(formulas::Fa(1000, resistance, faChuan, faChuan_pre), left) << faChuan << " " << faChuan_pre;
}

TEST(Formulas, PercentagesAddUpAndTheSecondSortMultiplies) {
    EXPECT_EQ(formulas::JiSuanShangHai_Base(1000, 30, 0, 10), 1200);
    EXPECT_EQ(formulas::JiSuanShangHai_Base(1000, 30, 20, 10), 1440);
    for (const int down : {97, 200})  // next to nothing, and less
        for (int i = 0; i < 20; ++i) {
            const int least = formulas::JiSuanShangHai_Base(100, 0, 0, float(down));
            EXPECT_TRUE(least >= 1 && least <= 5) << least;
        }
}
