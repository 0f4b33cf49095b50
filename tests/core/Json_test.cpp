/*
 * Pins down the text ToJSON writes for lists of records, what FromJSON takes back, and how Encrypt
 * and Decrypt treat good and damaged input. Reading is laxer than writing: a member's name may
 * differ in case and unknown members are passed over, but a value of the wrong kind makes the
 * whole result a null list. The two halves report failure differently, FromJSON by that null list
 * and Decrypt by std::runtime_error.
 */
#include "core/Json.h"

#include <gtest/gtest.h>

#include "core/Cipher.h"
#include "model/DaoJiShi.h"
#include "model/DataSave.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/JingJiChangModel.h"
#include "model/ShuXing.h"
#include "model/Skill.h"
#include "model/YuYan.h"

namespace {

TEST(Json, RecordsAreWrittenByTheirNamesInOrder) {
    EXPECT_EQ(MyTool::ToJSON(List<Ref<DataSave>>{New<DataSave>()}), R"([{"FileName":null,"SaveTime":null}])");
    // A whole float keeps its ".0" while an int has none, as HYuYanValue shows below.
    EXPECT_EQ(MyTool::ToJSON(List<Ref<DaoJiShi>>{New<DaoJiShi>({"刷新", "炉石CD", 10})}),
              R"([{"DType":"刷新","DKey":"炉石CD","DMinutes":10.0}])");
    EXPECT_EQ(MyTool::ToJSON(List<Ref<YuYan>>{New<YuYan>({"人类", 400, 0, 1})}),
              R"([{"HSortName":"人类","HYuYanValue":400,"HYuYuanLingWu":0,"HIsJiHuo":1}])");
    // Null and empty stay apart: a null text becomes null and an empty one "", just as an empty
    // list becomes "[]" and a null list no text at all.
    EXPECT_EQ(MyTool::ToJSON(List<Text>{"a\"\\\n\x01", "", Text()}), R"(["a\"\\\n\u0001","",null])");
    EXPECT_EQ(MyTool::ToJSON(List<Text>::Empty()), "[]");
    EXPECT_EQ(MyTool::ToJSON(List<Text>()), "");
}

TEST(Json, WhatCouldNotBeReadAgainIsNeverWritten) {
    // Half of a pair, a letter beyond the last one, one in more bytes than it needs, a broken one.
    for (const char* broken : {"\xED\xA0\xBD", "\xF4\x90\x80\x80", "\xE0\x80\xAF", "\xE6\x97"}) {
        // The broken bytes together become a single U+FFFD, and the letter before them stays
        // whole.
        const auto read = MyTool::FromJSON<List<Text>>(MyTool::ToJSON(List<Text>{std::string("图") + broken}));
        ASSERT_EQ(read.size(), 1u);
        EXPECT_EQ(read[0], "图\uFFFD");
    }
    EXPECT_ANY_THROW(MyTool::ToJSON(List<Ref<DataSave>>{nullptr}));
}

TEST(Json, NestedRecordsReadBackAsTheyWereWritten) {
    auto sword = New<Goods>();
    sword->GObj_base = New<Goods_Base>({.GSort = "武器", .GLevel = 5});
    sword->GZhuangBeiMsg = New<ZhuangBei_Msg>();
    sword->GZhuangBeiMsg->GFuJiaShuXing = New<HShuXing>({.HXue = 3, .HSuDu = 0.1f});
    sword->GZhuangBeiMsg->GKongWeiList = List<Ref<KongWeiModel>>{New<KongWeiModel>({.KColor = "红"})};
    auto hero = New<Hero>();
    hero->HZhuangBeiList = List<Ref<Goods>>{sword, sword};
    hero->HSkillList_ZhuDong = List<Ref<Skill_ZhuDong>>{New<Skill_ZhuDong>()};
    hero->HSkillList_ZhuDong[0]->SState_list = List<Ref<Skill_Stat>>{New<Skill_Stat>()};
    hero->HSkillList_ZhuDong[0]->SState_list[0]->StateType = StateType::衰老;
    auto bout = New<ChangCiModel>();
    const List<Ref<Goods>> goods = {sword, sword};

    const std::string json = MyTool::ToJSON(goods);
    // A member that ToJSON left out would be missing from both texts, so one deep value is also
    // compared directly; 0.1f has to come back exactly.
    EXPECT_EQ(MyTool::ToJSON(MyTool::FromJSON<List<Ref<Goods>>>(json)), json);
    EXPECT_EQ(MyTool::FromJSON<List<Ref<Goods>>>(json)[0]->GZhuangBeiMsg->GFuJiaShuXing->HSuDu, 0.1f);
}

TEST(Json, WhatIsReadNeedNotBeWhatIsWritten) {
    const auto read = [](const char* json) { return MyTool::FromJSON<List<Ref<DaoJiShi>>>(json); };
    // "dkey" fills DKey in spite of its case, "New" is skipped together with its array, and {}
    // still yields a record.
    const auto found = read(R"( [ {"dkey" : "a", "New": [1], "DMinutes": 3, "DType": null}, {} ] )");
    ASSERT_EQ(found.size(), 2u);
    EXPECT_EQ(found[0]->DKey, "a");
    EXPECT_EQ(found[0]->DMinutes, 3);
    EXPECT_TRUE(found[1]->DKey.IsNull());
    EXPECT_EQ(MyTool::FromJSON<List<Ref<YuYan>>>(R"([{"HYuYanValue":3.0}])")[0]->HYuYanValue, 3);
    // One bad element spoils the whole list, "[null]" included, which matches ToJSON refusing to
    // write a null record.
    for (const char* broken : {"", "[", R"([{"DKey":5}])", R"({"DKey":"a"})", R"([{"DMinutes":"3"}])", "[null]"})
        EXPECT_TRUE(read(broken).IsNull()) << broken;
}

TEST(Cipher, TextsComeBackAndDamageIsTold) {
    const std::string text = "旅团 {\"a\":1}";
    EXPECT_EQ(MyTool::MD5_ZDY("abc"), "900150983CD24FB0D6963F7D28E17F72");
    EXPECT_EQ(MyTool::Encrypt("旅团", "key"), "87B995188DE93994");  // as another program enciphers it
    EXPECT_EQ(MyTool::Decrypt(MyTool::Encrypt(text)), text);
    // Blank text counts as nothing, so three spaces do not come back.
    EXPECT_EQ(MyTool::Encrypt("   "), "");
    EXPECT_EQ(MyTool::Decrypt(""), "");
    std::string cipher = MyTool::Encrypt(text, "key");
    EXPECT_EQ(MyTool::Decrypt(cipher + "A", "key"), text);  // half a byte too many
    EXPECT_THROW(MyTool::Decrypt(cipher, "other"), std::runtime_error);
    // Twenty hex digits are ten bytes, only the beginning of the cipher.
    EXPECT_THROW(MyTool::Decrypt(cipher.substr(0, 20), "key"), std::runtime_error);
    EXPECT_THROW(MyTool::Decrypt("xyz0", "key"), std::runtime_error);
}

}  // namespace
