#include "model/ShuXing.h"

#include <gtest/gtest.h>

#include "model/EnumNames.h"

namespace {

using namespace shuxing;

TEST(ShuXing, BattlesReadEachAttributeThatIsNoPresentState) {
    std::string ofTheMoment;
    for (int i = 0; i < 48; ++i) {
        const ShuXing* found = Find(Name(i));
        if (!found) {
            ofTheMoment += NameOf(Name(i));
        } else if (found->kind != Kind::根本) {
            EXPECT_EQ(found->name, NameOf(Name(i)));
        }
    }
    EXPECT_EQ(ofTheMoment, "血量盾量蓝量怒气能量");
}

TEST(ShuXing, SkillsAndSheetsNameTheSameAttributes) {
    const std::pair<const char*, Field> cases[] = {{"血量", &S::HXue},
                                                   {"生命", &S::HXue},
                                                   {"法力恢复", &S::HLan_add},
                                                   {"护盾", &S::HDun},
                                                   {"法术格挡", &S::HGeDang_fa}};
    for (const auto& [name, field] : cases) EXPECT_EQ(Find(name)->field, field) << name;
    EXPECT_EQ(Find("普攻间隔"), Find("普攻速度"));
    for (const char* none : {"", "生命之力", "恢复", "怒气"}) EXPECT_FALSE(Find(none)) << none;
}

}  // namespace
