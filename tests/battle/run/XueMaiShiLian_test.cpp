/*
 * Plays trials of 狼 and checks what comes of them: the hero built from the winnings, skill
 * learning, positions, rewards and the final score. The tests share one global,
 * currCunDang.currXueMaiJinHua, which KaiShi fills and JieSuan empties. Most overwrite parts of
 * the trial first, so that its starting contents don't blur the numbers. DoFire must come before
 * PlayRun or DoJieSuan, because both are given the run it leaves in currCunDang.currTanSuoObj.
 */
#include "battle/run/XueMaiShiLian.h"

#include <set>

#include "battle/run/JieSuan.h"
#include "battle/run/PlayRun.h"
#include "catalogues/Skill_BaseManager.h"
#include "catalogues/XueMaiJinHuaModelManager.h"
#include "core/CunDangManager.h"
#include "core/Numbers.h"
#include "game/Slot.h"
#include "game/heroes/HeroMoXing.h"
#include "game/player/UserSettings.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/Skill.h"
#include "model/TanSuo.h"
#include "model/User.h"
#include "model/XueMaiJinHuaModel.h"

namespace {

using XueMaiShiLian::Kind;

class ShiLian : public Slot {
protected:
    ShiLian() {
        UserManager::ReadUserSetList();
        CunDangManager::ReadList<&CunDang::list_model_jinhua>();
        currCunDang.currUserOtherObj = New<User_Other>();
        XueMaiShiLian::KaiShi("狼");
    }
    // Must not be called once JieSuan has run, because the pointer is empty from then on.
    XueMaiJinHuaModel& Trial() { return *currCunDang.currXueMaiJinHua; }
    // Followers made here differ in their id alone, and ZhanZai finds them by it, so two in one
    // test need different ids.
    static Ref<Hero_save> Follower(const char* hId) {
        return New<Hero_save>({.HId = hId, .HZhiYe = "战士", .HName_base = "狼", .HLevel = 60});
    }
    static void Take(const char* name) { XueMaiShiLian::Get(XueMaiJinHuaModelManager::CreateYiBaoModelByName(name)); }
};

}  // namespace

TEST_F(ShiLian, TheHeroIsMadeOfWhatWasWon) {
    EXPECT_EQ(Trial().DicList_FuBenName.size(), 26u);
    EXPECT_EQ(Trial().List_ZhuangBei.size(), 3u);
    EXPECT_EQ(Trial().List_YiBao.size(), 2u);
    // Starting bonuses and relics go, so that the gap between plain and grown comes from the four
    // relics taken below.
    Trial().LDicList_TiSheng = {};
    Trial().List_YiBao.clear();
    Trial().DicList_ZhuDong = {{"撕咬", 3}};
    Trial().DicList_BeiDong = {};

    const auto plain = XueMaiShiLian::CreateHeroObjCurr();
    EXPECT_EQ(plain->HId, Trial().HId);
    EXPECT_EQ(plain->HPinJie, 4);
    EXPECT_EQ(plain->HLevel, 60);
    for (const char* relic : {"试炼者品阶提升", "试炼者等级提升", "主动技能等级提升", "技能伤害系数提升"}) Take(relic);
    // Built again, because a hero keeps the figures it was made with. Rank goes from 4 to 5, level
    // from 60 to 62, and the skill gains 2 levels.
    const auto grown = XueMaiShiLian::CreateHeroObjCurr();
    EXPECT_EQ(grown->HPinJie, 5);
    EXPECT_EQ(grown->HLevel, 62);
    EXPECT_EQ(grown->HSkillList_ZhuDong[0]->SLevel, plain->HSkillList_ZhuDong[0]->SLevel + 2);
    EXPECT_GT(grown->HSkillList_ZhuDong[0]->SJiaCheng_ShuXing, plain->HSkillList_ZhuDong[0]->SJiaCheng_ShuXing + 0.19f);
}

TEST_F(ShiLian, AFollowerWearsNewPiecesInEachBattle) {
    const auto follower = Follower("随从");
    Trial().LDicList_TiSheng["随从装备获取"] = 5;
    const auto look = [&] {
        const auto hero = XueMaiShiLian::CreateHeroObjBySuiCong(follower);
        std::string names;
        for (const auto& gObj : hero->HZhuangBeiList) names += gObj->GName;
        return names;
    };
    // Twenty builds of the same follower: an empty string in the set would mean that one of them
    // wore nothing, a single entry that the pieces were not drawn anew.
    std::set<std::string> seen;
    for (int i = 0; i < 20; ++i) seen.insert(look());
    EXPECT_FALSE(seen.contains(""));
    EXPECT_GT(seen.size(), 1u);
}

TEST_F(ShiLian, SkillsAreLearntUpToALimit) {
    Trial().LDicList_TiSheng = {};
    Trial().DicList_ZhuDong = {{"撕咬", 3}, {"飞扑", 1}, {"扫尾", 1}};
    Trial().DicList_ZhuDong_Ku = {{"撕咬", 2}, {"飞扑", 4}, {"毒针", 2}};
    // Only 飞扑 counts: it was won at 4 and known at 1, while 撕咬 is known at 3 against a won 2, and
    // 毒针 is not known at all.
    EXPECT_EQ(XueMaiShiLian::ShengJi(), 1);
    EXPECT_EQ(*Trial().DicList_ZhuDong.Find("飞扑"), 4);
    // Three skills are known, so both refusals would fit 撕咬; that it is already known takes
    // precedence.
    EXPECT_EQ(XueMaiShiLian::XueXi(Kind::ZhuDong, "撕咬"), "当前主动技能已存在！");
    EXPECT_EQ(XueMaiShiLian::XueXi(Kind::ZhuDong, "毒针"), "当前主动技能数量已达到最大值！");
    XueMaiShiLian::YiWang(Kind::ZhuDong, "撕咬");
    EXPECT_EQ(*Trial().DicList_ZhuDong_Ku.Find("撕咬"), 3) << "at the level it was known";
    EXPECT_EQ(XueMaiShiLian::XueXi(Kind::ZhuDong, "毒针"), "");
    const auto order = [this](Kind kind = Kind::ZhuDong, bool isWon = false) {
        std::string names;
        for (const auto& [name, level] : isWon ? XueMaiShiLian::Won(kind) : XueMaiShiLian::Known(kind))
            names += name + " ";
        return names;
    };
    EXPECT_EQ(order(), "毒针 飞扑 扫尾 ") << "in the place of the forgotten one";
    Trial().DicList_BeiDong = {{"再生", 1}};
    Trial().DicList_BeiDong_Ku = {{"连击", 1}, {"规避", 1}, {"蓄力", 1}};
    EXPECT_EQ(XueMaiShiLian::XueXi(Kind::BeiDong, "连击"), "");
    // The won list reuses places too: 连击 left the first one when it was learnt, and 再生 moves in
    // there instead of going to the end.
    XueMaiShiLian::YiWang(Kind::BeiDong, "再生");
    EXPECT_EQ(order(Kind::BeiDong, true), "再生 规避 蓄力 ") << "among what was won as well";
    XueMaiShiLian::YiDong("毒针", 1);
    EXPECT_EQ(order(), "飞扑 毒针 扫尾 ");
    EXPECT_EQ(XueMaiShiLian::CreateHeroObjCurr()->HSkillOrderStr, "飞扑,毒针,扫尾") << "so it uses them";

    // Writing to the dictionary goes past the limit in XueXi and makes four skills, which
    // GetFireCheckResult has to notice by itself.
    Trial().DicList_ZhuDong["冷箭"] = 1;
    EXPECT_EQ(XueMaiShiLian::GetFireCheckResult(), "主动技能不能超过3");
}

TEST_F(ShiLian, AGiftTeachesThreeSkills) {
    Trial().LiLianJinDu = 3;
    for (const char* gift : {"强力主动礼包", "特殊被动礼包"}) Take(gift);
    for (const auto* won : {&Trial().DicList_ZhuDong_Ku, &Trial().DicList_BeiDong_Ku}) {
        EXPECT_EQ(won->size(), 3u);
        for (const auto& [name, level] : *won) EXPECT_EQ(level, 2) << name;
    }
}

TEST_F(ShiLian, OnlyWhoWasDraggedStandsThereAgain) {
    Trial().List_Hero = {Follower("随从"), Follower("另一名")};
    XueMaiShiLian::ZhanZai("随从", 7, 2);
    // Neither follower has this id, so the position must not end up with anyone: the trial's hero
    // and 另一名 stay at 0_0.
    XueMaiShiLian::ZhanZai("召唤来的", 5, 1);
    ASSERT_EQ(XueMaiShiLian::DoFire(), "");
    PlayRun(*currCunDang.currTanSuoObj);
    const auto cell = [](const auto& fighter) { return Str(fighter.HRowNum, "_", fighter.HColNum); };
    EXPECT_EQ(Str(cell(Trial()), " ", cell(*Trial().List_Hero[0]), " ", cell(*Trial().List_Hero[1])), "0_0 7_2 0_0");
}

TEST_F(ShiLian, AWonBattleOffersThreeOfEachKind) {
    for (const char* strong : {"试炼者品阶提升", "试炼者等级提升"})
        for (int i = 0; i < 20; ++i) Take(strong);
    ASSERT_EQ(XueMaiShiLian::DoFire(), "");
    ASSERT_EQ(PlayRun(*currCunDang.currTanSuoObj), "XueMaiJinHua");
    ASSERT_EQ(Trial().CurrResult, 1);
    EXPECT_EQ(Trial().LiLianJinDu, 1);

    const auto offer = XueMaiShiLian::CreateJiangLi();
    EXPECT_FALSE(offer.suiCong.empty());
    EXPECT_EQ(offer.zhuangBei.size(), 3u);
    EXPECT_EQ(offer.yiBao.size(), 3u);
    EXPECT_EQ(offer.teShuYiBao.size(), 3u);
    XueMaiShiLian::Get(offer.suiCong[0]);
    XueMaiShiLian::Get(offer.zhuangBei[0]);
    EXPECT_EQ(XueMaiShiLian::CreateHeroObjBySuiCong(offer.suiCong[0])->HLevel, 60);

    Trial().List_ZhuangBei.clear();
    ASSERT_EQ(XueMaiShiLian::DoFire(), "");
    EXPECT_EQ(currCunDang.currTanSuoObj->THeroList_wo.size(), 2u);
    // Sets the end of a trial by hand: progress 9 with result 2 is worth 27 points, which the
    // record of 狼 then holds.
    Trial().LiLianJinDu = 9;
    Trial().CurrResult = 2;
    EXPECT_EQ(XueMaiShiLian::JieSuan().points, 27);
    EXPECT_EQ(HeroManager::GetModelJinHuaObjByMName("狼")->HSocre, 27);
    EXPECT_FALSE(currCunDang.currXueMaiJinHua);
}

TEST_F(ShiLian, WhatOtherProfessionsUseIsNotOffered) {
    ASSERT_EQ(XueMaiShiLian::DoFire(), "");
    TanSuo& run = *currCunDang.currTanSuoObj;
    const auto boss = New<Hero>();
    for (const char* name : {"末日烈焰", "圣光术", "撕咬"})
        boss->HSkillList_ZhuDong.push_back(Skill_BaseManager::CreateSkill_ZhuDongByName(name, 1));
    // DoJieSuan settles the run without a fight, so the kill and the winning result are filled in
    // by hand.
    run.THeroList_JiSha = {New<JiShaModel>({.JHeroObj = boss})};
    run.TResult = 1;
    // Two skills to win and two that fit, so 末日烈焰 and 撕咬 both arrive. Replacing the whole
    // dictionary keeps other bonuses out of the count.
    Trial().LDicList_TiSheng = {{"增加战后主动技能", 2}};
    DoJieSuan(run);
    EXPECT_EQ(Trial().DicList_ZhuDong_Ku.size(), 2u);
    EXPECT_FALSE(Trial().DicList_ZhuDong_Ku.Contains("圣光术"));
}
