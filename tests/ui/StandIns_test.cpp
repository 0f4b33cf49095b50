#include "ui/look/StandIns.h"

#include <gtest/gtest.h>

#include "ui/look/Words.h"

using Words::Kind;

TEST(StandIns, NamesTellWhatIsShown) {
    const struct {
        Kind kind;
        std::string_view name, sign;
    } cases[] = {
        {Kind::Being, "冰霜巨狼", "🐺"},
        {Kind::Being, "鳄鱼", "🐊"},
        {Kind::Thing, "鳄鱼皮", "look/pelt"},
        {Kind::Thing, "铁骨藤", "🌿"},
        {Kind::Deed, "寒冰护盾", "🛡️"},
        {Kind::Deed, "召唤毒蛇", "🐍"},
        {Kind::Place, "铁匠铺", "⚒️"},
        {Kind::Thing, "词缀", ""},
        {Kind::Being, "", ""},
        {Kind::Thing, "Trade_Mining", "⛏️"},
    };
    for (const auto& [kind, name, sign] : cases) EXPECT_EQ(Words::SignOf(name, kind).emoji, sign) << name;
    EXPECT_EQ(Words::SignOf("制式长剑1", Kind::Thing).emoji, Words::SignOf("制式长剑7", Kind::Thing).emoji);
    EXPECT_NE(Words::SignOf("制式长剑1", Kind::Thing).color, Words::SignOf("制式长剑7", Kind::Thing).color);
}

TEST(StandIns, AnyPathGivesAPictureTheSameEachTime) {
    for (const std::string_view path :
         {"Hero_Face/人型2105", "Hero_Face/", "Img_Goods/某物", "Img_Skill/团·火雨", "Img_JianZhu/旅店", "Img_map/银湾",
          "Img_background/back_1", "", "/", "Img_Skill/\xff"}) {
        const Picture first = DrawStandIn(path), second = DrawStandIn(path);
        ASSERT_EQ(first.Width(), second.Width());
        for (int y = 0; y < first.Height(); ++y)
            ASSERT_TRUE(std::equal(first.Row(y), first.Row(y) + first.Width(), second.Row(y))) << path;
    }
}
