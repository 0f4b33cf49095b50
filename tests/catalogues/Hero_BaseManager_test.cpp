#include "catalogues/Hero_BaseManager.h"

#include <gmock/gmock.h>

#include "Errors.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "model/HeroRelated.h"
#include "model/Hero_base.h"
#include "model/ShuXing.h"

using testing::ElementsAre;
using testing::HasSubstr;

namespace {

// A template with this block, turned into another profession.
HShuXing Corrected(HShuXing block, const char* zhiYe) {
    Hero_base hObj{.HShuXingObj = New(block)};
    Hero_BaseManager::XiuZhengHeroObjBaseByZhiYue(hObj, zhiYe, 1);
    return *hObj.HShuXingObj;
}

}  // namespace

TEST(HeroTemplate, IsBuiltFromItsRow) {
    const auto fire = Hero_BaseManager::CreateHero_BaseByXiuZheng("火元素");
    EXPECT_EQ(fire->HShuXingObj->HGong_huo, 32);
    EXPECT_EQ(fire->HShuXingObj->HSuDu, 2.3f);
    EXPECT_EQ(fire->HZiZhi_xue_max, 0.97f * 0.8f);
    EXPECT_EQ(fire->HZiZhi_gong_max, 1.15f * 1.2f);
    EXPECT_EQ(fire->HName_model_chushi, "火元素");

    fire->HShuXingObj->HGong_huo = 1;
    EXPECT_EQ(Hero_BaseManager::CreateHero_BaseByXiuZheng("火元素")->HShuXingObj->HGong_huo, 32)
        << "callers may change theirs";
}

TEST(HeroTemplate, VariantsTakeTheirModelsPlace) {
    const auto mage = Hero_BaseManager::CreateHero_BaseByXiuZheng("测试法师"),
               model = Hero_BaseManager::CreateHero_BaseByXiuZheng("测试模型");
    EXPECT_EQ(mage->HName_model, "测试法师");
    EXPECT_EQ(mage->HName_model_chushi, "测试模型");
    EXPECT_EQ(mage->HZhiYe, "法师");
    EXPECT_EQ(mage->HSkill_ZhuDongStr, model->HSkill_ZhuDongStr) << "it has no skills of its own";
    EXPECT_EQ(mage->HImg_face, "人型1930");
    EXPECT_EQ(Hero_BaseManager::CreateHero_BaseByXiuZheng("鱼人战士")->HImg_face,
              Hero_BaseManager::CreateHero_BaseByXiuZheng("鱼人")->HImg_face);
}

TEST(HeroTemplate, EveryPlayableHeroHasOne) {
    const std::pair<const char*, List<Text>> races[] = {
        {"人类", {"战士", "盗贼", "法师", "术士", "牧师", "圣骑士"}},
        {"矮人", {"战士", "盗贼", "牧师", "猎人", "圣骑士"}},
        {"侏儒", {"战士", "盗贼", "法师", "术士"}},
        {"暗夜精灵", {"战士", "盗贼", "牧师", "猎人", "德鲁伊"}},
        {"兽人", {"战士", "盗贼", "术士", "猎人", "萨满"}},
        {"巨魔", {"战士", "盗贼", "法师", "牧师", "猎人", "萨满"}},
        {"被遗忘者", {"战士", "盗贼", "法师", "术士", "牧师"}},
        {"牛头人", {"战士", "猎人", "德鲁伊", "萨满"}},
    };
    for (const auto& [race, professions] : races)
        for (const Text& zhiYe : professions) {
            const auto hObj = Hero_BaseManager::CreateHero_BaseByXiuZheng(race + zhiYe);
            ASSERT_TRUE(hObj) << race << zhiYe;
            EXPECT_EQ(hObj->HSort + hObj->HZhiYe, race + zhiYe);
        }
}

TEST(HeroTemplate, AnUnknownNameIsLoggedOnce) {
    Errors errors;
    EXPECT_FALSE(Hero_BaseManager::CreateHero_BaseByXiuZheng("火元素 "));
    EXPECT_THAT(errors.lines, ElementsAre("根据怪物模型名称《火元素 》创建基础对象失败！"));
}

TEST(HeroTemplate, FusedModelsComeFromTheSave) {
    currCunDang = {};
    currCunDang.list_HeroModel_ronghe = {
        New<Hero_base>({.HName_model = "熔岩猪", .HShuXingObj = New<HShuXing>({.HXue = 5})})};
    Hero_BaseManager::CreateHero_BaseByXiuZheng("熔岩猪")->HShuXingObj->HXue = 9;
    EXPECT_EQ(Hero_BaseManager::CreateHero_BaseByXiuZheng("熔岩猪")->HShuXingObj->HXue, 5);
    currCunDang = {};
}

TEST(Evolution, RaisesAllThatIsMadeFromTheModel) {
    const auto before = Hero_BaseManager::CreateHero_BaseByXiuZheng("鱼人法师");
    currCunDang = {};
    currCunDang.list_model_jinhua = {
        New<ModelJinHua>({.HName_base = "鱼人", .HZiZhi_gong = 0.1f, .HXue_base_add = 20, .HGong_base_add = 3}),
        New<ModelJinHua>({.HName_base = "鱼人", .HXue_base_add = 500})};
    const auto after = Hero_BaseManager::CreateHero_BaseByXiuZheng("鱼人法师");
    EXPECT_EQ(after->HShuXingObj->HXue, before->HShuXingObj->HXue + 20) << "the first record counts";
    EXPECT_EQ(after->HShuXingObj->HGong_wu, before->HShuXingObj->HGong_wu + 3);
    EXPECT_EQ(after->HShuXingObj->HGong_an, 0) << "no new school of attack";
    EXPECT_EQ(after->HZiZhi_gong_max, before->HZiZhi_gong_max + 0.1f);
    currCunDang = {};
}

TEST(Profession, RoundsEachValueOnce) {
    EXPECT_EQ(Corrected({.HXue = 30}, "盗贼").HXue, 31);
    EXPECT_EQ(Corrected({.HXue = 50}, "圣骑士").HXue, 58);
    EXPECT_EQ(Corrected({.HGong_wu = 15}, "盗贼").HGong_ziran, 14);
    EXPECT_EQ(Corrected({.HGong_wu = 5}, "盗贼").HGong_wu, 6);
    EXPECT_EQ(Corrected({.HGong_wu = 75}, "牧师").HGong_shensheng, 85);
    EXPECT_EQ(Corrected({.HGong_wu = 75}, "牧师").HGong_wu, 52);
    EXPECT_EQ(Corrected({.HGong_wu = 0, .HGong_huo = 40}, "法师").HGong_huo, 0) << "drawn attacks replace";
    EXPECT_EQ(Corrected({.HXue = 30}, "骑士").HXue, 30) << "no such profession";
}

TEST(Leader, IsHalfAsStrongAgain) {
    Hero_base hObj{.HShuXingObj =
                       New<HShuXing>({.HXue = 1, .HLan = 5, .HGong_wu = 9, .HHuJia = -3, .HSuDu = 2, .HMingZhong = 7})};
    Hero_BaseManager::SetHero_base_shuxingjiacheng(hObj, 1.5f);
    const HShuXing& block = *hObj.HShuXingObj;
    EXPECT_THAT((std::array{block.HXue, block.HLan, block.HGong_wu, block.HHuJia, block.HMingZhong}),
                ElementsAre(2, 8, 14, -4, 7));
    EXPECT_EQ(block.HSuDu, 2);
}

TEST(Bestiary, DescribesATemplate) {
    const Hero_base hObj{.HSort = "龙",
                         .HName_model = "雏龙",
                         .HZhanWei = 2,
                         .HLingDaoLi = -1,
                         .HZiZhi_xue_max = 1.02f * 1.05f,
                         .HZiZhi_gong_max = 1.1f * 0.8f,
                         .HShuXingObj = New<HShuXing>({.HXue = 1200, .HSuDu = 1.8f}),
                         .HSkill_ZhuDongStr = "#撕咬"};
    const std::string text = Hero_BaseManager::GetHeroBaseShowMsg(hObj);
    for (const char* part : {
             "类别：<color=#003D79>龙</color>\n名称：<color=#003D79>雏龙</color>\n",
             "\n站位：<color=#003D79><color=#003D79>2</color></color>\n",
             "\n领导力：<color=#003D79><color=#003D79>0</color></color>\n血量资质加成：<color=#820041>1.071</color>\n",
             "\n攻击资质加成：<color=#820041>0.8800001</color>\n",
             "\n血量：<color=#5B4B00>血量</color>[<color=blue>1200</color>] \n盾量：\n",
             "\n攻辅：<color=#5B4B00>普攻间隔</color>[<color=blue>1.8</color>] \n",
             "\n主动技能：<color=#750075>#撕咬</color>\n",
         })
        EXPECT_THAT(text, HasSubstr(part));
}

TEST(NumberedHero, IsFoundByItsExactNumber) {
    EXPECT_EQ(Hero_BaseManager::GetHeroNo("6")->name, "团子");
    EXPECT_EQ(Hero_BaseManager::GetHeroNo("405"), Hero_BaseManager::GetHeroNo("54")) << "two numbers of one companion";
    for (const char* no : {"133", "06", " 6", "", "409"}) EXPECT_FALSE(Hero_BaseManager::GetHeroNo(no)) << no;
}
