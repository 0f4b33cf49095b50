#include <gtest/gtest.h>

#include "core/AppPauseHandler.h"
#include "core/SimpleTimer.h"
#include "engine/Stage.h"
#include "engine/System.h"
#include "model/EnumNames.h"
#include "model/Hero.h"
#include "model/ShuXing.h"
#include "model/Skill.h"
#include "model/YinXiao.h"

namespace {

TEST(EnumNames, ValuesAreKnownByTheirWords) {
    EXPECT_EQ(NameOf(YinXiao::开箱子), "开箱子");
    EXPECT_EQ(int(*ValueOf<YinXiao>("开箱子")), 59);
    EXPECT_EQ(int(*ValueOf<Hero::HShuXingName>("法穿百分比")), 27);
    EXPECT_EQ(int(*ValueOf<Skill::StateType>("衰老")), 41);
    EXPECT_EQ(ValueOf<YinXiao>("没有"), std::nullopt);
    EXPECT_EQ(NameOf(YinXiao(60)), "");
}

TEST(Services, TheGameHoldsInTheBackgroundAndOnlyWhatWasHeldGoesOn) {
    Stage::Reset();
    SimpleTimer::Start();
    AppPauseHandler::Start();
    std::string order;
    SimpleTimer::Delay([&] { order += "g"; }, 1);
    SimpleTimer::DelayUnscaled([&] { order += "r"; }, 1);
    System::TellBackground(true);
    Stage::Frame(2);
    EXPECT_EQ(order, "r");
    System::TellBackground(false);
    Stage::Frame(0.9);
    EXPECT_EQ(order, "r");
    Stage::Frame(0.2);
    EXPECT_EQ(order, "rg");

    for (const char* name : {"1", "2", "3"}) SimpleTimer::Delay([&, name] { order += name; }, 0.1f);
    SimpleTimer::Delay([&] { order += "4"; }, 1);
    Stage::Frame(0.5);
    EXPECT_EQ(order, "rg321");
    SimpleTimer::Delay(SimpleTimer::ClearAll, 0.5f);
    Stage::Frame(1);
    EXPECT_EQ(order, "rg321");

    Stage::SetTimeScale(0);  // the player paused a battle
    System::TellBackground(true);
    System::TellBackground(false);
    EXPECT_EQ(Stage::TimeScale(), 0);
    Stage::Reset();
}

TEST(Services, ADelayedCallEndsWithItsOwner) {
    Stage::Reset();
    SimpleTimer::Start();
    std::string called;
    const SimpleTimer::Owner stays;
    {
        const SimpleTimer::Owner ends;
        SimpleTimer::Delay(
            ends, [&] { called += "ended"; }, 1);
        SimpleTimer::Delay(
            stays, [&] { called += "stays"; }, 1);
        Stage::Frame(0.5);
    }
    Stage::Frame(1);
    EXPECT_EQ(called, "stays");
    Stage::Reset();
}

}  // namespace
