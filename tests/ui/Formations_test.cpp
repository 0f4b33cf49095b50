// The player's formations: made, looked after, chosen for a plan.
#include "core/MyTool.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroRoster.h"
#include "game/skills/ZhenFaManager.h"
#include "model/FireFangAn.h"
#include "model/Goods.h"
#include "model/Hero_save.h"
#include "model/User.h"
#include "model/ZhenFa.h"
#include "ui/AtHub.h"
#include "ui/panels/heroes/Panel_HeroFangAn.h"
#include "ui/panels/skills/Panel_ZhenFaCreate.h"
#include "ui/panels/skills/Panel_ZhenFaList.h"

namespace {

class Formations : public AtHub {
protected:
    static constexpr const char *kList = "Panel_ZhenFaList", *kMaker = "Panel_ZhenFaCreate",
                                *kCells = "Panel_ZhenFaCreate_SetPosition";
    Panel_Main& hub = Come("晨钟城");

    static std::string Eyes(const char* panel) {
        std::string names;
        for (const auto& eye : In(panel, "Image_showZhenFa/Content_zhenyan").Children()) names += eye->Name() + " ";
        return names;
    }
    static Object& Cell(const char* name) { return In(kCells, "Image_showZhenFa/Content").Child(name); }
    static Object& Rows() { return In(kList, "Scroll View/Viewport/Content"); }
    static void Own(const char* name, int level = 1) {
        ZhenFaManager::AddZhenFa(New<ZhenFa>(
            {.ZId = name, .ZName = name, .ZPosition_str = "2_3,0_3,_3,a_b", .ZLevel = level, .ZPinJie = 4}));
    }
};

TEST_F(Formations, WhoeverHasNoneSeesTheBareField) {
    hub.Open<Panel_ZhenFaList>().LoadZhenFaList();
    Pass(1);
    EXPECT_EQ(In(kList, "Image_msg/comScrollText/Viewport/Content").Get<Label>().Text(), "没选择任何阵法");
    EXPECT_EQ(Eyes(kList), "");
    for (const char* part : {"Image_menu", "Image_msg/Image_lock", "comButton_shengji", "comButton_queren"})
        EXPECT_FALSE(In(kList, part).IsActive()) << part;
}

TEST_F(Formations, WhatIsLockedCanOnlyBeUnlocked) {
    Own("雁字回头");
    Own("别回头", 6);
    hub.Open<Panel_ZhenFaList>().LoadZhenFaList();
    Pass(1);
    EXPECT_EQ(Eyes(kList), "2_3 ") << "what names no cell is left out";
    EXPECT_TRUE(In(kList, "comButton_shengji").IsActive());
    Tap(In(kList, "Image_msg/Image_lock"));
    EXPECT_FALSE(In(kList, "Image_menu").IsActive() || In(kList, "comButton_shengji").IsActive());
    Tap(In(kList, "Image_msg/Image_lock"));
    EXPECT_TRUE(In(kList, "Image_menu").IsActive());

    Tap(Rows().Child("别回头"));
    EXPECT_FALSE(In(kList, "comButton_shengji").IsActive()) << "it has the highest level";
    Tap(In(kList, "Image_menu/comButton_shanchu"));
    Tap(In("Panel_sureForm", "comButton1"));
    ASSERT_EQ(Rows().Children().size(), 1u);
    EXPECT_TRUE(Rows().Children()[0]->Child("Image_select").IsActive());
}

TEST_F(Formations, APlanTakesTheOneThatIsChosen) {
    Own("雁字回头");
    Own("别回头");
    ZhenFaManager::SetZhenFaLockOrNot("别回头", 1);
    hub.Open<Panel_HeroFangAn>().LoadHeroFangAn([] {});
    Pass(1);
    Tap(In("Panel_HeroFangAn", "Image_zhenfa"));
    Tap(Rows().Child("别回头"));
    EXPECT_FALSE(In(kList, "Image_menu").IsActive());
    Tap(In(kList, "comButton_queren"));
    EXPECT_EQ(FireFangAnManager::GetCurrFireFangAn()->FZhenFaId, "别回头");
    EXPECT_NE(In("Panel_HeroFangAn", "Image_zhenfa/comText").Get<Label>().Text().find("别回头"), std::string::npos);
    ZhenFaManager::DelZhenFa("别回头");
    Pass(1);
    EXPECT_EQ(In("Panel_HeroFangAn", "Image_zhenfa/comText").Get<Label>().Text(), "还没选择阵法");
}

TEST_F(Formations, OnlyFiveSavedEyesReachThePlan) {
    hub.Open<Panel_ZhenFaCreate>().LoadZhenFaCreate();
    Pass(1);
    const std::string rolled = Eyes(kMaker);
    const Text first = MyTool::GetStringListByStr(rolled, false, ' ')[0];
    const auto edit = [&] { Tap(In(kMaker, "Image_msg/comButton_setPosition")); };
    edit();
    Tap(Cell(first.c_str()));
    Tap(In(kCells, "comButton_save"));
    EXPECT_EQ(Toast(), "阵眼位置必须是5");
    Stage::Root().Child("Main/Panel_ZhenFaCreate_SetPosition").SetActive(false);
    Pass(1);
    EXPECT_EQ(Eyes(kMaker), rolled) << "what was not saved is forgotten";

    edit();
    EXPECT_EQ(Eyes(kCells), rolled);
    const char* free = rolled.find("4_5") == rolled.npos ? "4_5" : rolled.find("4_4") == rolled.npos ? "4_4" : "4_3";
    Tap(Cell(free));
    EXPECT_EQ(Toast(), "已达到最大数量");
    Tap(Cell(first.c_str()));
    Tap(Cell(free));
    Tap(In(kCells, "comButton_save"));
    EXPECT_NE(Eyes(kMaker).find(free), std::string::npos);
    EXPECT_EQ(Eyes(kMaker).find(first), std::string::npos);
}

TEST_F(Formations, WhatAPlanLacksGoesWithTheNextChange) {
    const auto plan = FireFangAnManager::GetCurrFireFangAn();
    plan->FGoodsNameList = {"初级攻击药剂_1", "初级防御药剂_1"};
    plan->FJunTuanNameList = {"团·增强护甲_9"};
    const auto potion = GoodsManager::CreateGoodsObjByGNameBase("初级防御药剂", 1);
    GoodsManager::AddGoodsOne(potion);
    HeroManager::GetHeroSaveZhuJue()->HSkill_JunTuanStr = "团·增强护甲_1,!团·恢复_2";
    const auto hunter = MyTool::CloneObj(HeroManager::GetHeroSaveZhuJue());
    hunter->HId = "hunter";
    hunter->HSkill_JunTuanStr = "团·增强护甲_3_id";
    HeroManager::AddHeroSave(hunter);
    FireFangAnManager::DoShangZhen("hunter", 8, 5);
    hub.Open<Panel_HeroFangAn>().LoadHeroFangAn([] {});

    Object& goods = In("Panel_HeroFangAn", "Scroll View_goods/Viewport/Content");
    const auto text = [](Object& places, size_t place) {
        return places.Children()[place]->Get<Label>("comText").Text();
    };
    EXPECT_NE(text(goods, 0).find("初级防御药剂"), std::string::npos);
    EXPECT_NE(text(goods, 1).find("未配置"), std::string::npos);
    Tap(goods.Children()[0]->Child("Image_slot"));
    EXPECT_TRUE(plan->FGoodsNameList.empty());

    Object& skills = In("Panel_HeroFangAn", "Scroll View_juntuanskill/Viewport/Content");
    for (const size_t place : {0, 1}) {
        EXPECT_NE(text(skills, place).find("未配置"), std::string::npos);
        Tap(skills.Children()[place]->Child("Image_slot"));
        Object& offered = In("Panel_SkillSelect", "Scroll View/Viewport/Content");
        EXPECT_EQ(offered.Children().size(), 2 - place) << "the same skill at two levels";
        Tap(offered.Children()[0]->Child("Image_choose"));
    }
    EXPECT_EQ(plan->FJunTuanNameList, (List<Text>{"团·增强护甲_1", "团·增强护甲_3"}));
    EXPECT_NE(text(skills, 1).find("团·增强护甲_3"), std::string::npos);
}

}  // namespace
