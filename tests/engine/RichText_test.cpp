#include "engine/RichText.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <limits>

#include "engine/Canvas.h"

namespace {

constexpr float kAnyWidth = std::numeric_limits<float>::quiet_NaN();
constexpr Rect kArea = {0, 0, 1000, 1000};
constexpr Box::Align kStart = Box::Align::Start;

RichText Text(std::string_view text, float width = kAnyWidth) {
    RichText rich;
    rich.Set(text, {.size = 50});
    rich.Wrap(width);
    return rich;
}

// The colours of a text's letters, each a word: "red blue". Letters are full blocks, so each fills its place.
std::string Colors(std::string_view text, int letters) {
    const RichText rich = Text(text);
    Canvas canvas(600, 80, 1);
    canvas.Clear({1, 1, 1});
    rich.Draw(canvas, kArea, kStart, kStart);
    std::string colors;
    for (int i = 0; i < letters; ++i) {
        const Rect place = const_cast<RichText&>(rich).PlaceOf(size_t(i), kArea, kStart, kStart);
        switch (canvas.Pixels()[size_t(30 * 600 + int(place.x) + 8)] & 0xFFFFFF) {
            case 0x000000:
                colors += "black ";
                break;
            case 0xCC2216:
                colors += "red ";
                break;
            case 0x0000FF:
                colors += "blue ";
                break;
            case 0x00FF00:
                colors += "green ";
                break;
            default:
                colors += "? ";
        }
    }
    return colors;
}

TEST(RichText, TagsNestAndAClosingOneRestoresWhatWasBefore) {
    EXPECT_EQ(Colors("█<color=red>█<color=#0000FF>█</color>█</color>█", 5), "black red blue red black ");
    EXPECT_EQ(Colors("<color=red>█<color=>█<color=nothing>█", 3), "red red red ");  // unclosed, empty and unknown
    EXPECT_EQ(Colors("<color=#00FF00>█<size=30>█</color>█", 3), "green green black ");
}

TEST(RichText, OnlyTagsAreTakenOutOfTheText) {
    for (const auto& [text, shown] : std::initializer_list<std::pair<const char*, const char*>>{
             {"<b>粗</b><i>斜</i>", "粗斜"},
             {"1 < 2 <新> </新> <br>", "1 < 2 <新> </新> <br>"},
             {"两  格\n\n行\r\n<", "两  格\n\n行\n<"},
             {"<color=red", "<color=red"},
             {"</color>尾", "尾"},
         })
        EXPECT_EQ(Text(text).Plain(), shown);
    RichText plain;
    plain.Set("<b>粗</b>", {}, true);
    EXPECT_EQ(plain.Plain(), "<b>粗</b>");
}

TEST(RichText, LinesBreakWhereChineseAndEnglishMay) {
    // Where each line begins, as letter numbers.
    const auto begins = [](std::string_view text, float width) {
        RichText rich = Text(text, width);
        std::string numbers;
        float y = -1;
        for (size_t i = 1; i < rich.Plain().size(); ++i) {
            const float line = rich.PlaceOf(i, kArea, kStart, kStart).y;
            if (line != std::exchange(y, line) && i > 1) numbers += std::to_string(i - 1) + " ";
        }
        return numbers;
    };
    EXPECT_EQ(begins("一二三四五六七", 155), "3 6 ");
    EXPECT_EQ(begins("一二三，四五六", 155), "2 5 ");  // no line begins with a comma
    EXPECT_EQ(begins("一二（三四五六", 155), "2 5 ");  // or ends with an opening bracket
    EXPECT_EQ(begins("go homewards", 260), "3 ");      // words stay whole
    EXPECT_EQ(begins("一二  三四五", 210), "4 ");      // and so does what stands between gaps
    EXPECT_EQ(begins("一二三 × 45", 240), "4 ");       // a count isn't parted from its sign
    EXPECT_EQ(begins("一二三+0.25%", 240), "3 ");      // or a number from its sign, decimals and unit
    EXPECT_EQ(begins("一二三四12级", 270), "4 ");
    EXPECT_EQ(begins("一二三四12 级", 290), "4 ");
    EXPECT_EQ(begins("一二三四·五六", 300), "5 ");     // the second half of a name stays whole
    EXPECT_EQ(begins("一二三[四五]六七", 250), "3 ");  // and so does one in brackets
    EXPECT_EQ(begins("位置可以取消设定", 260), "4 ");  // most words are pairs
    EXPECT_EQ(begins("要看来源信息吗？", 260), "4 ");
    EXPECT_EQ(begins("又要过界，先打四场给教官看。", 610), "9 ");
}

TEST(RichText, LinksAreFoundUnderAPoint) {
    const RichText rich = Text("去<link=map>地图</link>或<link=bag>包裹</link>");
    const auto at = [&](float x, float y) {
        const std::string* link = rich.LinkAt({x, y}, kArea, kStart, kStart);
        return link ? *link : "";
    };
    EXPECT_EQ(at(25, 30), "");
    EXPECT_EQ(at(60, 30), "map");
    EXPECT_EQ(at(149, 30), "map");
    EXPECT_EQ(at(151, 30), "");
    EXPECT_EQ(at(299, 30), "bag");
    EXPECT_EQ(at(60, 100), "map");  // a finger is no needle
    EXPECT_EQ(at(60, 300), "");
}

TEST(RichText, WhatIsLongerThanItsBoxShrinksAndThenEndsEarly) {
    // How far to the right and down a text of black blocks reaches.
    const auto reach = [](std::string_view text, Vec2 room, bool wraps) {
        RichText rich = Text(text);
        rich.Fit(room, wraps);
        Canvas canvas(800, 400, 1);
        canvas.Clear({1, 1, 1});
        rich.Draw(canvas, {0, 0, room.x, room.y}, kStart, kStart);
        Vec2 most;
        for (int y = 0; y < 400; ++y)
            for (int x = 0; x < 800; ++x)
                if ((canvas.Pixels()[size_t(y * 800 + x)] & 0xFFFFFF) != 0xFFFFFF)
                    most = {std::max(most.x, float(x)), std::max(most.y, float(y))};
        return most;
    };
    EXPECT_GT(reach("一二三四五六", {310, 70}, false).x, 270);  // fits: as large as it was written
    for (const char* text : {"一二三四五六七", "一二三四五六七八九十一二三四五六七八九十"}) {
        EXPECT_LE(reach(text, {310, 70}, false).x, 311) << text;
        const Vec2 wrapped = reach(text, {150, 140}, true);
        EXPECT_LE(wrapped.x, 151) << text;
        EXPECT_LE(wrapped.y, 141) << text;
    }
}

}  // namespace
