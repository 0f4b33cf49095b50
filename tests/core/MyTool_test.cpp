/*
 * Checks the small helpers for numbers, dice, display texts and typed names at their edges:
 * halves, overflow, swapped bounds, unclosed tags and letters outside the basic plane. The tests
 * do not depend on each other; the one that counts rolls sets its own seed.
 */
#include "core/MyTool.h"

#include <gtest/gtest.h>

#include "core/Random.h"

namespace {

TEST(Numbers, HalvesGoToTheEvenNeighbourAndTooLargeOnesStop) {
    for (const auto& [value, rounded] :
         {std::pair{2.5f, 2}, {3.5f, 4}, {-0.5f, 0}, {1e20f, 2147483647}, {-1e20f, -2147483647 - 1}})
        EXPECT_EQ(Round(value), rounded) << value;
    // Floats are written with the fewest digits that tell them apart, so 0.1f is not 0.100000001,
    // and 1.25 goes to the even 1.2.
    EXPECT_EQ(Str(0.1f, " ", 2.f, " ", 1250000.f, " ", Round(1.25, 1)), "0.1 2 1250000 1.2");
}

TEST(MyTool, RollsHoldBothBounds) {
    Random::Rules().SetSeed(1);
    int seen[6] = {};
    // The bounds are given the wrong way round and still mean 2 to 5. About 50 of the 200 rolls
    // fall on each number, so more than 20 leaves ample room.
    for (int i = 0; i < 200; ++i) ++seen[MyTool::RollDianOne(5, 2)];
    EXPECT_EQ(seen[0] + seen[1], 0);
    for (int i = 2; i <= 5; ++i) EXPECT_GT(seen[i], 20) << i;
    // The span here is 2^32 values, more than an int can count.
    EXPECT_GE(MyTool::RollDianOne(-2147483647 - 1, 2147483647), -2147483647 - 1);
}

TEST(MyTool, ItemsDrawnLeaveTheirList) {
    List<int> items = {1, 2, 3};
    // Asking for as many as there are leaves the list untouched; only a smaller draw takes its
    // items out.
    EXPECT_EQ(MyTool::RollDianFromList(items, 3).size(), 3u);
    EXPECT_EQ(items.size(), 3u);
    const List<int> drawn = MyTool::RollDianFromList(items, 2);
    EXPECT_EQ(drawn.size(), 2u);
    EXPECT_EQ(items.size(), 1u);
    EXPECT_FALSE(drawn.Contains(items[0]));
}

TEST(MyTool, TextsAreShownAsPlayersKnowThem) {
    const std::pair<std::string, std::string> cases[] = {
        {MyTool::RemoveStripHtml("<color=red>红</color>色<b"), "红色<b"},
        {MyTool::GetColorByPinZhi(0), "#4F4F4F"},
        {MyTool::GetColorByPinZhi(9, MyTool::kLight), "#ff7575"},
        {MyTool::GetLevelShowName(14, 10, true), "<color=#D94600>L14</color>"},
        {MyTool::GetLevelShowName(5, 10, false), "<color=#4F4F4F>5</color>"},
        {MyTool::GetColorZuHeColorShow("红蓝"), "<color=#AE0000>红</color><color=#003D79>蓝</color>"},
        {MyTool::GetFixLengthStr("red", "人类", 4), "<color=red>人类</color>  "},
        {MyTool::GetShowNumByNum(9999, 1), "9999"},
        {MyTool::GetShowNumByNum(123456, 1), "12.3万"},
    };
    for (const auto& [shown, expected] : cases) EXPECT_EQ(shown, expected);
}

TEST(MyTool, WhatIsNoNumberIsZero) {
    EXPECT_EQ(MyTool::TryConvertToInt("-12"), -12);
    EXPECT_EQ(MyTool::TryConvertToInt("12a"), 0);
    // Too large a number gives 0 and is not held at the highest int, unlike in Round.
    EXPECT_EQ(MyTool::TryConvertToInt("99999999999"), 0);
    EXPECT_FLOAT_EQ(MyTool::TryConvertToFloat("1.5"), 1.5f);
}

TEST(MyTool, TypedCharactersAreHeldAgainstTheRules) {
    EXPECT_TRUE(MyTool::CheckStrIsHeGui("林ab1", {"中文", "小写字母", "数字"}));
    // Each character has to fit one of the named kinds, and the digit fits none here; with no
    // kinds named, anything passes.
    EXPECT_FALSE(MyTool::CheckStrIsHeGui("ab1", {"小写字母"}));
    EXPECT_FALSE(MyTool::CheckStrIsHeGui("林_", {"中文", "大写字母", "小写字母", "数字"}));
    // Counted in UTF-16 units: 1 + 1 + 2, as the last letter needs a surrogate pair.
    EXPECT_EQ(MyTool::Length("林a𠮷"), 4);
    EXPECT_TRUE(MyTool::CheckStrIsHeGui("_", {}));
}

}  // namespace
