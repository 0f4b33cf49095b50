// The battle's proof: the same run, seed and speed give the same battle, second by second, whoever watches.
#include "battle/Fire.h"

#include <gtest/gtest.h>

#include "Party.h"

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

Fought Fight(const Party& own, const Party& enemies, uint32_t seed, int speed, FireView& view) {
    Random::Rules().SetSeed(1);  // the same heroes each time
    const auto run = CreateRun(own, enemies, speed);
    Fire fire(*run, seed, view);
    Fought fought{};
    while ((fought.result = fire.Tick()) == Fire::Result::Fighting && fire.currTotFireTime < 600)
        if (fire.currTotFireTime > int(fought.digests.size())) fought.digests.push_back(fire.Digest());
    return fought;
}

const Party kOwn = {"人类战士"}, kEnemies = {"人类盗贼"};

}  // namespace

TEST(Fire, IsTheSameForTheSameSeed) {
    FireView nobody;
    Watcher somebody;
    for (const int speed : {1, 4}) {
        const Fought fought = Fight(kOwn, kEnemies, 7, speed, nobody);
        EXPECT_NE(fought.result, Fire::Result::Fighting);
        EXPECT_GT(fought.digests.size(), 3u);
        EXPECT_EQ(fought, Fight(kOwn, kEnemies, 7, speed, somebody)) << speed;
        EXPECT_NE(fought, Fight(kOwn, kEnemies, 8, speed, nobody)) << speed;
    }
    EXPECT_GT(somebody.events, 0);
}

TEST(Fire, ASideWithNobodyLeftHasLost) {
    FireView nobody;
    EXPECT_EQ(Fight({}, kEnemies, 1, 1, nobody).result, Fire::Result::Lost);
    EXPECT_EQ(Fight(kOwn, {}, 1, 1, nobody).result, Fire::Result::Won);
}
