#include "game/heroes/HeroProgress.h"

#include <gtest/gtest.h>

#include <tuple>

#include "core/CunDang.h"
#include "core/MyTool.h"
#include "game/goods/CaiJiManager.h"
#include "game/goods/GoodsCreate.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroJinJi.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroSaveSkills.h"
#include "game/heroes/HeroSkills.h"
#include "game/heroes/HeroXingDong.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/Skill.h"
#include "model/User.h"
#include "model/YuYan.h"

namespace {

// A roster of the main character and one follower.
struct OwnedHero : testing::Test {
    OwnedHero() {
        currCunDang = {};
        currCunDang.currUserObj = New<User>({.UHeroId = "主角", .UHeroLevel = 10, .ULevel_jindu = 10});
        currCunDang.list_HeroSave = {zhuJue, follower};
    }
    ~OwnedHero() override { currCunDang = {}; }

    Ref<Hero_save> zhuJue = New<Hero_save>({.HId = "主角",
                                            .HSort = "人类",
                                            .HName = "沈长舟",
                                            .HName_base = "人类战士",
                                            .HPinJie = 2,
                                            .HXueMai = 3,
                                            .HLevel = 10});
    Ref<Hero_save> follower = New<Hero_save>({.HId = "狼",
                                              .HSort = "野兽",
                                              .HName = "灰耳",
                                              .HName_base = "狼",
                                              .HPinJie = 2,
                                              .HXueMai = 2,
                                              .HLevel = 1,
                                              .HJingLi = 40,
                                              .HSkill_ZhuDongStr = "撕咬_2_a,!投掷_3_b",
                                              .HSkill_BeiDoneStr = "速度增强_1_c_附带"});
};

}  // namespace

TEST_F(OwnedHero, EnergyStaysWithinItsBounds) {
    HeroManager::AddJingLi("狼", -150);
    EXPECT_EQ(follower->HJingLi, 0);
    EXPECT_TRUE(HeroManager::CheckNeedBuJiJingLi());
    HeroManager::AddJingLi("狼", 180);
    EXPECT_EQ(follower->HJingLi, 100);
}

TEST_F(OwnedHero, ExperienceRaisesLevels) {
    HeroManager::AddHeroJingYan("狼", 800);
    EXPECT_EQ(follower->HLevel, 3);
    EXPECT_EQ(follower->HJingYan, 0);

    follower->HLevel = 59;
    HeroManager::AddHeroJingYan("狼", 600000);
    EXPECT_EQ(follower->HLevel, 60);
    EXPECT_EQ(follower->HJingYan, 42640);
    HeroManager::AddHeroJingYan("狼", 5);
    EXPECT_EQ(follower->HJingYan, 42640) << "nothing more to learn";

    follower->HLevel = 58;
    EXPECT_EQ(HeroManager::GetKeXueJingYan(*follower),
              HeroManager::GetMaxJingYan(58) + HeroManager::GetMaxJingYan(59) - 42640);
    currCunDang.currUserObj->ULevel_jindu = 30;
    HeroManager::AddHeroJingYan("主角", 8200);
    EXPECT_EQ(currCunDang.currUserObj->UHeroLevel, 11);
    EXPECT_EQ(currCunDang.currUserObj->ULevel_jindu, 30) << "the best that was ever reached";
}

TEST_F(OwnedHero, BloodlineEndsWhereTheNameSays) {
    for (auto [name, cap] : {std::pair{"灰耳", 5}, {"灰耳_变3", 5}, {"灰耳_变4", 6}, {"灰耳_变8", 10}}) {
        follower->HName = name;
        EXPECT_EQ(HeroManager::GetMaxXueMaiKeTiSheng(*follower), cap) << name;
    }
    EXPECT_EQ(HeroManager::GetMaxXueMaiKeTiSheng(*zhuJue), 11);
    EXPECT_NE(HeroManager::TiShengXueMai("狼").Do(), "");
    currCunDang.list_goods_baoguo = {GoodsManager::CreateGoodsObjByGNameBase("龙血药剂", 1)};
    EXPECT_EQ(HeroManager::TiShengXueMai("狼").Do(), "");
    EXPECT_EQ(follower->HXueMai, 3);
    EXPECT_TRUE(currCunDang.list_goods_baoguo.empty());
}

TEST_F(OwnedHero, ARankMoreTeachesAPassiveAndFreesABeast) {
    zhuJue->HChongWuId = "狼";
    currCunDang.list_goods_baoguo = {GoodsManager::CreateGoodsObjByGNameBase("勇气勋章", 5)};
    const auto& medals = currCunDang.list_goods_baoguo[0];
    currCunDang.list_yuyan = {New<YuYan>({.HSortName = "野兽", .HYuYanValue = 599})};
    EXPECT_EQ(HeroManager::DoHeroJinJi("狼").Do(), "当前随从的品阶不能超过主角的品阶！");
    zhuJue->HPinJie = 6;
    EXPECT_TRUE(HeroManager::DoHeroJinJi("狼").Do().starts_with("需要野兽语言达到<color=blue>600</color>点！"));
    currCunDang.list_yuyan[0]->HYuYanValue = 600;
    const Action promotion = HeroManager::DoHeroJinJi("狼");
    EXPECT_EQ(promotion.Do(), "");
    const std::string& report = promotion.gained->text;
    EXPECT_NE(report.find("获得被动《"), report.npos) << report;
    EXPECT_EQ(follower->HPinJie, 3);
    EXPECT_EQ(zhuJue->HChongWuId, "");
    EXPECT_EQ(medals->GCount, 3);
    follower->HPinJie = 6;
    EXPECT_NE(HeroManager::DoHeroJinJi("狼").Do(), "") << "and its medals stay";
    EXPECT_EQ(medals->GCount, 3);
}

TEST_F(OwnedHero, SkillsChangeWithoutTouchingTheirNeighbours) {
    EXPECT_EQ(HeroManager::DoHeroSkillTiSheng_zhudong("狼", "撕咬", false).Do(), "");
    EXPECT_EQ(follower->HSkill_ZhuDongStr, "撕咬_3_a,!投掷_3_b");
    EXPECT_EQ(HeroManager::DoHeroSkillTiSheng_zhudong("狼", "投掷", false).Do(), "找不到对应的主动技能")
        << "it is switched off";
    HeroManager::SetSkillJinYongOrNot("狼", "投掷", 0);
    HeroManager::SetBeiDongJinYongOrNot("狼", "速度增强", 1);
    EXPECT_EQ(follower->HSkill_ZhuDongStr, "撕咬_3_a,投掷_3_b");
    EXPECT_EQ(follower->HSkill_BeiDoneStr, "!速度增强_1_c_附带") << "and keeps what it was given";

    EXPECT_EQ(HeroManager::AddSkill("狼", "冲撞", 9, HeroManager::JiNeng::主动), "");
    EXPECT_EQ(HeroManager::GetSkillZhuDongBySkillName("狼", "冲撞")->SLevel, 7) << "as much as the bloodline carries";
    EXPECT_EQ(HeroManager::AddSkill("狼", "冲撞", 1, HeroManager::JiNeng::主动), "当前技能已掌握");
    EXPECT_EQ(HeroManager::DoHeroSkillTiSheng_zhudong("狼", "冲撞", false).Do(), "当前技能已达到最大可升级的等级！");
    EXPECT_EQ(HeroManager::DoHeroSkillTiSheng_zhudong("狼", "撕咬", true).Do(),
              "缺少<color=#006000>二阶强化石</color>");
}

TEST_F(OwnedHero, TheChurchExchangesOnePassiveAndFreesTheOthers) {
    zhuJue->HZhiYe = "战士";
    zhuJue->HSkill_BeiDoneStr = "!越战越勇_4_a,失传的绝技_2_b,#速度增强_3_c_附带";
    const auto offered = HeroManager::GetChanHuiList(1);  // the lost one has no place of its own
    ASSERT_FALSE(offered.empty());
    for (const auto& skill : offered) {
        EXPECT_EQ(skill->SLevel, 3);
        EXPECT_EQ(zhuJue->HSkill_BeiDoneStr.find(skill->SName + "_"), Text::npos) << skill->SName;
    }
    HeroManager::ChanHui(1, offered[0]);
    EXPECT_EQ(zhuJue->HSkill_BeiDoneStr, Str("越战越勇_4_a,", offered[0]->SName, "_3_", offered[0]->SId));

    const auto more = HeroManager::GetChanHuiList(4)[0];
    const Text before = zhuJue->HSkill_BeiDoneStr;
    HeroManager::ChanHui(4, more);
    EXPECT_EQ(zhuJue->HSkill_BeiDoneStr, Str(before, ",", more->SName, "_1_", more->SId));
}

TEST_F(OwnedHero, TheLeastSkilledWhoIsGoodEnoughDoesTheWork) {
    for (auto [id, level, energy] : {std::tuple{"a", 40, 50}, {"b", 80, 50}, {"c", 60, 50}, {"d", 55, 3}})
        currCunDang.list_HeroSave.push_back(
            New<Hero_save>({.HId = id, .HName = id, .HZhuanYe = "采矿", .HZhuanYeLevel = level, .HJingLi = energy}));
    EXPECT_EQ(CaiJiManager::GetCaiJiRen("采矿", 50)->HId, "c");
    EXPECT_NE(CaiJiManager::GetPiLao("采矿").find(">d<"), std::string::npos);
    EXPECT_EQ(CaiJiManager::GetCaiJiRen("采矿", 0)->HId, "b");
    EXPECT_FALSE(CaiJiManager::GetCaiJiRen("采矿", 90));

    // The best makes things, though he has fallen or is away.
    HeroManager::GetHeroSaveById("b")->HIsSiWang = 1;
    EXPECT_EQ(HeroManager::GetZhiZaoRen("采矿")->HId, "b");
}

TEST_F(OwnedHero, ALessonDoesntPushOutWhatFights) {
    follower->HSkill_ZhuDongStr = "火球术_6,治疗术_1,!投掷_3,暗影箭雨_1,撕咬_1";
    const auto fighting = [&] {
        std::string names;
        for (const auto& skill :
             HeroManager::GetChuZhanSkills(HeroManager::CreateHeroObjByHeroSave(follower)->HSkillList_ZhuDong))
            names += skill->SName + " ";
        return names;
    };
    const std::string before = fighting();
    for (const char* name : {"惩击", "寒冰箭"})
        EXPECT_EQ(HeroManager::AddSkill("狼", name, 1, HeroManager::JiNeng::主动), "") << name;
    EXPECT_EQ(fighting(), before);
    EXPECT_EQ(HeroManager::AddSkill("狼", "暗影箭", 1, HeroManager::JiNeng::主动), "当前技能已掌握")
        << "it is part of another one's name";
}
