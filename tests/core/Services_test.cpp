/*
 * Checks the look-up between enum values and their words in both directions, and that going to the
 * background holds the stage's time without disturbing a pause already there.
 */
#include <gtest/gtest.h>

#include "core/AppPauseHandler.h"
#include "engine/Component.h"
#include "engine/Stage.h"
#include "engine/System.h"
#include "model/EnumNames.h"
#include "model/ShuXing.h"
#include "model/Skill.h"
#include "model/YinXiao.h"

namespace {

TEST(EnumNames, ValuesAreKnownByTheirWords) {
    EXPECT_EQ(NameOf(YinXiao::开箱子), "开箱子");
    EXPECT_EQ(int(*ValueOf<YinXiao>("开箱子")), 59);
    EXPECT_EQ(int(*ValueOf<HShuXingName>("法穿百分比")), 27);
    EXPECT_EQ(int(*ValueOf<StateType>("衰老")), 41);
    // An unknown word gives no value, and a number without a word gives an empty text.
    EXPECT_EQ(ValueOf<YinXiao>("没有"), std::nullopt);
    EXPECT_EQ(NameOf(YinXiao(60)), "");
}

TEST(Services, TheGameHoldsInTheBackgroundAndOnlyWhatWasHeldGoesOn) {
    Stage::Reset();
    AppPauseHandler::Start();
    bool isCalled = false;
    Stage::Root().Add<Component>().Delay(1, [&] { isCalled = true; });
    System::TellBackground(true);
    // Two seconds would be enough for the delay of one, so only the background holds the call
    // back.
    Stage::Frame(2);
    EXPECT_FALSE(isCalled);
    System::TellBackground(false);
    Stage::Frame(2);
    EXPECT_TRUE(isCalled);

    Stage::SetTimeScale(0);  // the player paused a battle
    System::TellBackground(true);
    System::TellBackground(false);
    // Coming back must not set the scale to 1; the stage is shared, hence the Reset afterwards.
    EXPECT_EQ(Stage::TimeScale(), 0);
    Stage::Reset();
}

}  // namespace
