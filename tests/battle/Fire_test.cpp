// The battle's proof: the same run, seed and speed give the same battle, second by second, whoever watches.
#include "battle/Fire.h"

#include <gtest/gtest.h>

#include "TickUntil.h"
#include "battle/Bout.h"
#include "game/world/GuanQiaMuBiao.h"
#include "model/GuanQia.h"
#include "model/TanSuo.h"

namespace {

struct Watcher : FireView {
    bool IsWatching() const override { return true; }
    void Placed(const Unit&) override { ++events; }
    void Changed(const Unit&) override { ++events; }
    void Falls(const Unit&) override { ++events; }
    int events = 0;
};

struct Fought {
    Fire::Result result;
    std::vector<uint64_t> digests;  // one for each second of battle time
    bool operator==(const Fought&) const = default;
};

Fought Fight(const Bout& bout, uint32_t seed, FireView& view) {
    const auto run = CreateRun(bout);
    Fire fire(*run, seed, view);
    Fought fought{};
    while ((fought.result = fire.Tick()) == Fire::Result::Fighting && fire.currTotFireTime < 600)
        if (fire.currTotFireTime > int(fought.digests.size())) fought.digests.push_back(fire.Digest());
    return fought;
}

}  // namespace

TEST(Fire, IsTheSameForTheSameSeed) {
    FireView nobody;
    Watcher somebody;
    for (const int speed : {1, 4}) {
        const Bout bout{.own = "人类战士", .enemies = "人类盗贼", .speed = speed};
        const Fought fought = Fight(bout, 7, nobody);
        EXPECT_NE(fought.result, Fire::Result::Fighting);
        EXPECT_GT(fought.digests.size(), 3u);
        EXPECT_EQ(fought, Fight(bout, 7, somebody)) << speed;
        EXPECT_NE(fought, Fight(bout, 8, nobody)) << speed;
    }
    EXPECT_GT(somebody.events, 0);
}

TEST(Fire, IsDecidedWhenTheLastEnemyHasFaded) {
    FireView nobody;
    const auto run = CreateRun({.own = "人类战士", .enemies = "狼"});
    Fire fire(*run, 1, nobody);
    TickUntil(fire, [&] { return fire.currTotFireTime == 1; });
    fire.board.Getone_hero_prefabListByGuanXi(Side::敌).front()->AddXue(-100'000, {});
    int ticks = 0;
    while (fire.Tick() == Fire::Result::Fighting && ticks < 100) ++ticks;
    EXPECT_EQ(run->TResult, TanSuo::胜利);
    EXPECT_NEAR(ticks, 30, 2);
}

TEST(Fire, ASideWithNobodyLeftHasLost) {
    FireView nobody;
    EXPECT_EQ(Fight({.enemies = "狼"}, 1, nobody).result, Fire::Result::Lost);
    EXPECT_EQ(Fight({.own = "狼"}, 1, nobody).result, Fire::Result::Won);
}

TEST(Fire, EndsAMatchThatNobodyWouldWinButNoPractice) {
    for (const std::string_view name : {std::string_view("比武"), GuanQiaManager::kShangHaiCeShi}) {
        FireView nobody;
        const auto run = CreateRun({.own = "人类牧师", .enemies = "人类牧师"});
        Fire fire(*run, 1, nobody);
        run->TGuanQiaObj->GName = name;
        while (fire.Tick() == Fire::Result::Fighting && fire.currTotFireTime < 720)
            for (Unit* unit : fire.board.All()) unit->AddXue((*unit)[A::最大血量], {});
        EXPECT_GT(fire.currTotFireTime, 600);
        EXPECT_EQ(fire.currTotFireTime < 720, name == "比武") << name;
    }
}
