#include "ui/look/Look.h"

#include <gtest/gtest.h>

#include <cstdlib>
#include <string>
#include <string_view>
#include <tuple>
#include <vector>

#include "catalogues/GuYongBingCatalogue.h"
#include "catalogues/PictureWords.h"
#include "core/Numbers.h"
#include "engine/Log.h"
#include "engine/Picture.h"
#include "ui/framework/widgets/SetBackgroundLiangDu.h"

namespace {

TEST(Look, EveryNameHasAPictureOfItsOwn) {
    Look::Start();
    std::string logged;
    Log::Listen("test", [&](const Log::Line& line) { logged += line.message; });
    // Names that no table holds are known by one of their words; whoever has none is somebody of the towns.
    for (const char* path : {"Hero_Face/人型15552",
                             "Standing/人型15552",
                             "Arm/鱼人",
                             "Outside/旅店",
                             "Hero_Face/冰霜巨狼",
                             "Pack/3/冰霜巨狼",
                             "Portrait/迷路的强盗战士",
                             "Portrait/陈阿四",
                             "Hero_Face/兽人女/断牙",
                             "Img_Goods/制式长剑3",
                             "Img_goods/生锈的长剑",
                             "Img_Skill/团·火雨",
                             "Img_Service/采药",
                             "State_Good/恢复",
                             "State_Bad/中毒",
                             "Img_JianZhu/旅店",
                             "Img_JianZhu/军团铁匠铺",
                             "Img_background/麦溪镇",
                             "img_background/back_1",
                             "Ground/死信库",
                             "Ground/副本/死信库",
                             "Ground/副本/牙医洞_腐化",
                             "Ground/麦溪镇",
                             "look/button"})
        EXPECT_GT(Pictures::Get(path)->Width(), 20) << path;
    EXPECT_EQ(logged, "");
    for (const char* path : {"", "/", "Img_Goods/", "Img_Skill/\xff", "nowhere/长剑"}) Pictures::Get(path);
    EXPECT_NE(logged.find("没有图像：nowhere/长剑"), logged.npos);
    Log::Listen("test", nullptr);
}

TEST(Look, NothingIsMissingInAHouse) {
    Look::Start();
    std::string logged;
    Log::Listen("test", [&](const Log::Line& line) { logged += line.message; });
    for (const auto& house : PictureWords::houses.Rows()) Pictures::Get("House/" + std::string(house.name));
    for (const auto& room : PictureWords::rooms.Rows()) Pictures::Get("Inside/" + std::string(room.building));
    EXPECT_EQ(logged, "");
    Log::Listen("test", nullptr);
}

// All that is seen of a figure.
std::vector<uint32_t> Seen(std::string_view name, const std::string& mood = "") {
    constexpr int kSize = 40;
    Picture picture = Pictures::Get(Str(mood, "Hero_Face/", name))->Drawn(kSize, kSize);
    return {picture.Row(0), picture.Row(0) + kSize * kSize};
}

TEST(Look, NothingSticksOutOfAPortraitsFrame) {
    Look::Start();
    constexpr int kSize = 100;
    const Picture portrait = Pictures::Get("Portrait/人类战士")->Drawn(kSize, kSize),
                  frame = Pictures::Get("look/portrait")->Drawn(kSize, kSize);
    for (int x = 0; x < kSize; ++x) EXPECT_EQ(portrait.Row(kSize - 1)[x], frame.Row(kSize - 1)[x]) << x;
    for (int i = 0; i < 6; ++i) EXPECT_EQ(portrait.Row(i)[i], frame.Row(i)[i]) << "a corner, " << i;
}

TEST(Look, NobodyEndsInMidAir) {
    Look::Start();
    constexpr int kSize = 128;
    // Broad shoulders, horns, ears, wings, a horse's body, a sun behind somebody, and what is held
    for (const std::string_view key : {"人型1355", "人型9638", "人型50008", "人型4163", "人型7607", "半人马9421",
                                       "鹰身人1352", "野兽817410", "元素1358815", "人型51106"}) {
        const Picture figure = Pictures::Get(Str("Bust/", key))->Drawn(kSize, kSize);
        for (int i = 0; i < kSize; ++i)
            for (const uint32_t edge :
                 {figure.Row(0)[i], figure.Row(kSize - 1)[i], figure.Row(i)[0], figure.Row(i)[kSize - 1]})
                ASSERT_EQ(edge >> 24, 0) << key << " " << i;
    }
}

TEST(Look, ANameEndsOnWhatAThingIs) {
    for (const auto& [name, sign] :
         {std::pair{"偷出来的酒杯", "wine-cup"},
          {"敲门用的铜环", "door-ring-handle"},
          {"迅猛龙的脆骨", "crossed-bones"},
          {"火抗药剂", "shield-flask+flame:fire"}})  // of two words a table's last is the special one
        EXPECT_EQ(PictureWords::FindThing("goods", name)->sign, sign) << name;
}

TEST(Look, ANameTellsWhatSomebodyHasWithHim) {
    Look::Start();
    EXPECT_EQ(Seen("老骷髅"), Seen("骷髅"));
    EXPECT_NE(Seen("吹笛的骷髅"), Seen("骷髅"));
    EXPECT_EQ(Seen("吹笛的骷髅战士"), Seen("骷髅战士")) << "his hands are full";
}

TEST(Look, AMonsterLooksWhatItIsCalled) {
    Look::Start();
    for (const auto& [model, name, key] :
         {std::tuple{"野猪", "雪坡野猪", "野兽50301"},
          {"野猪", "拱土野猪", ""},
          {"螃蟹", "河湾青蟹", "野兽99990"},       // its colour comes before the river
          {"雪豹", "雪豹踪", ""},                  // its model is of snow, too
          {"灰旗法师", "灰旗法师", "灰旗法师00"},  // its model's own portrait is that of all mages
          {"赤誓牧师", "提灯的赤誓", "赤誓牧师40"},
          {"狼", "!吃过三封信的狼", "野兽956730"}})  // what a rare one does comes first
        EXPECT_EQ(PictureWords::FaceOf(model, name), key) << name;
    EXPECT_EQ(PictureWords::NameOf("野兽50301"), "野猪");
    EXPECT_NE(Seen("野兽50301"), Seen("野兽503"));
    EXPECT_NE(Seen("野兽50301"), Seen("野兽50302"));
    EXPECT_EQ(PictureWords::MarkOf("人型52001"), nullptr) << "somebody of the towns";
    EXPECT_EQ(Seen("元素172845"), Seen("元素1729")) << "saved before its model had another key";
    EXPECT_EQ(Seen("宫墙石像鬼00"), Seen("宫墙石像鬼"));
}

TEST(Look, FacesHaveMoods) {
    Look::Start();
    for (const char* name :
         {"人型15552", "人型2610", "野猪", "雪坡野猪", "兽人女/断牙", "火元素", "战斗机器人", "蜘蛛"}) {
        const auto open = Seen(name), shut = Seen(name, "Shut/"), hurt = Seen(name, "Hurt/");
        EXPECT_NE(open, shut) << name;
        EXPECT_NE(open, hurt) << name;
        EXPECT_EQ(open, Seen(name)) << name;
    }
    EXPECT_NE(Seen("人型15552"), Seen("人型15552", "Glad/"));
}

// How many of a hundred points of a figure another one has in another colour.
int Unlike(const std::vector<uint32_t>& one, const std::vector<uint32_t>& other) {
    int count = 0;
    for (size_t i = 0; i < one.size(); ++i)
        for (const int shift : {0, 8, 16})
            if (std::abs(int(one[i] >> shift & 255) - int(other[i] >> shift & 255)) > 24) {
                ++count;
                break;
            }
    return count * 100 / int(one.size());
}

TEST(Look, PeopleForHireCanBeToldApart) {
    Look::Start();
    for (const char* model :
         {"人类盗贼", "矮人盗贼", "侏儒盗贼", "暗夜精灵盗贼", "兽人盗贼", "巨魔盗贼", "被遗忘者盗贼", "牛头人战士"})
        for (const int sex : {1, 2}) {
            std::vector<std::vector<uint32_t>> seen;
            for (int head = 0; head < GuYongBingCatalogue::kHeads; ++head) {
                seen.push_back(Seen(Str(model, sex, 57, head)));
                for (int other = 0; other < head; ++other)
                    EXPECT_GE(Unlike(seen[size_t(head)], seen[size_t(other)]), 5) << model << sex << other << head;
            }
        }
}

TEST(Look, TheGroundDarkensWithItsSetting) {
    for (const auto& [setting, shade] : {std::pair{0, 1.f}, {1, 1.f}, {2, 0.957f}, {99, 157 / 255.f}})
        EXPECT_NEAR(SetBackgroundLiangDu::GetShade(setting).r, shade, 0.001f) << setting;
}

}  // namespace
