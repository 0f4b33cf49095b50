#include "game/heroes/HeroRoster.h"

#include <functional>

#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/Slot.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroBoard.h"
#include "game/heroes/HeroMoXing.h"
#include "game/heroes/HeroPaiQian.h"
#include "game/heroes/HeroProgress.h"
#include "game/heroes/HeroRecords.h"
#include "game/heroes/HeroShangZhen.h"
#include "model/DaoJiShi.h"
#include "model/FireFangAn.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_ZhiYeXunZhang.h"
#include "model/Hero_base.h"
#include "model/Hero_save.h"
#include "model/Skill.h"
#include "model/User.h"

namespace {

using Placed = FangAnRecord;

class Roster : public Slot {
protected:
    static void Own(std::initializer_list<const char*> ids) {
        for (const char* id : ids)
            currCunDang.list_HeroSave.push_back(New<Hero_save>(
                {.HId = id, .HName_base = "狼", .HCurrPrecent_Xue = 100, .HCurrPrecent_Lan = 100, .HJingLi = 100}));
    }
};

TEST_F(Roster, WhatIsOutOfRangeIsMendedWhenAHeroJoins) {
    std::string nineteen = "格挡增强_1";
    for (int i = 1; i < 19; ++i) nineteen += ",格挡增强_1";
    const auto hero = New<Hero_save>(
        {.HXueMai = 20, .HZiZhi_xue = 3.99f, .HZiZhi_gong = 4, .HCurrPrecent_Lan = 37, .HSkill_BeiDoneStr = nineteen});
    HeroManager::AddHeroSave(hero);
    EXPECT_EQ(Str(hero->HXueMai, " ", hero->HZiZhi_xue, " ", hero->HZiZhi_gong, " ", hero->HCurrPrecent_Xue, " ",
                  hero->HCurrPrecent_Lan),
              "1 3.99 1 100 37");
    EXPECT_EQ(hero->HSkill_BeiDoneStr, nineteen);
    hero->HSkill_BeiDoneStr += ",";
    HeroManager::AddHeroSave(hero);
    EXPECT_EQ(hero->HSkill_BeiDoneStr, "");
}

TEST_F(Roster, ATradeGrowsUpToWhatTheHeroesLevelAllows) {
    Own({"main"});
    Hero_save& hero = *currCunDang.list_HeroSave[0];
    constexpr struct { int level, trade, gain, expected; } kCases[] = {{10, 35, 3, 38}, {6, 28, 5, 30}, {6, 35, 1, 30}};
    for (const auto& [level, trade, gain, expected] : kCases) {
        hero.HLevel = level;
        hero.HZhuanYeLevel = trade;
        HeroManager::AddZhuanYeLevel("main", gain);
        EXPECT_EQ(hero.HZhuanYeLevel, expected) << level << " " << trade;
    }
}

TEST_F(Roster, AHeroThatLeavesFreesAllThatItHeld) {
    CunDang& state = currCunDang;
    Own({"main", "gone", "hunter"});
    state.list_HeroSave[2]->HChongWuId = "gone";
    state.list_FireFangAn = {New<FireFangAn>(
        {.FRecordList = {New<Placed>({"gone", 3, 5}), New<Placed>({"main", 3, 7}), New<Placed>({"gone", 2, 5})}})};
    state.list_goods_baoguo = {New<Goods>({.GPosition = "gone"}), New<Goods>({.GPosition = "main"})};
    state.list_zhiyexunzhang = {New<Hero_ZhiYeXunZhang>({.XPosition = "gone"})};
    state.list_skillzuhe = {New<Skill_ZuHe>({.HId = "gone"})};
    state.list_HeroZhuangBeiFangAn = {New<ZhuangBeiFangAn>({.HId = "gone"}), New<ZhuangBeiFangAn>({.HId = "main"})};
    state.list_paiqian = {New<PaiQianModel>({.PId = "p", .PHId = "gone"})};
    state.currZuoQiPeiYangObj = New<ZuoQiPeiYangModel>({.HId = "gone"});
    state.list_DaoJiShi = {New<DaoJiShi>({"派遣", "派遣_p", 30}), New<DaoJiShi>({"刷新", "炉石CD", 10})};

    HeroManager::DelHeroSave(state.list_FireFangAn[0]->FRecordList[0]->FHId);
    Reopen();
    CunDangManager::ReadList<&CunDang::list_HeroSave>();
    EXPECT_EQ(state.list_HeroSave.size(), 2u);
    EXPECT_EQ(state.list_HeroSave[1]->HChongWuId, "");
    const std::string rest =
        Str(CunDangManager::ReadMsg<List<Ref<FireFangAn>>>("list_FireFangAn")[0]->FRecordList.size(),
            CunDangManager::ReadMsg<List<Ref<Goods>>>("list_goods_baoguo")[0]->GPosition,
            CunDangManager::ReadMsg<List<Ref<Goods>>>("list_goods_baoguo")[1]->GPosition,
            CunDangManager::ReadMsg<List<Ref<Hero_ZhiYeXunZhang>>>("list_zhiyexunzhang")[0]->XPosition,
            CunDangManager::ReadMsg<List<Ref<Skill_ZuHe>>>("list_skillzuhe")[0]->HId,
            CunDangManager::ReadMsg<List<Ref<ZhuangBeiFangAn>>>("list_HeroZhuangBeiFangAn").size(),
            CunDangManager::ReadMsg<List<Ref<PaiQianModel>>>("list_paiqian").size(),
            CunDangManager::ReadMsg<List<Ref<DaoJiShi>>>("list_DaoJiShi").size());
    EXPECT_EQ(rest, "10main0101");
    EXPECT_FALSE(CunDangManager::ReadMsg<Ref<ZuoQiPeiYangModel>>("currZuoQiPeiYangObj"));
}

TEST_F(Roster, WhatNamesAHeroWhoIsGoneIsFound) {
    Own({"main"});
    CunDang& state = currCunDang;
    state.list_goods_baoguo = {New<Goods>({.GPosition = "0"}), New<Goods>({.GPosition = "1_包裹"}),
                               New<Goods>({.GPosition = "main"})};
    EXPECT_EQ(HeroManager::FindWuZhu(), "");
    const std::pair<const char*, std::function<void()>> kinds[] = {
        {"goods", [&] { state.list_goods_baoguo.push_back(New<Goods>({.GPosition = "gone"})); }},
        {"a set of", [&] { state.list_HeroZhuangBeiFangAn = {New<ZhuangBeiFangAn>({.HId = "gone"})}; }},
        {"a medal", [&] { state.list_zhiyexunzhang = {New<Hero_ZhiYeXunZhang>({.XPosition = "gone"})}; }},
        {"a combination", [&] { state.list_skillzuhe = {New<Skill_ZuHe>({.HId = "gone"})}; }},
        {"a hunter", [&] { state.list_HeroSave[0]->HChongWuId = "gone"; }},
        {"a plan",
         [&] {
             state.list_FireFangAn = {New<FireFangAn>({.FRecordList = {New<Placed>({"gone", 3, 5})}})};
         }},
        {"an errand", [&] { state.list_paiqian = {New<PaiQianModel>({.PHId = "gone"})}; }},
        {"a contract", [&] { state.list_GuYongBing = {New<GuYongBing>({New<Hero_save>({.HId = "gone"})})}; }},
        {"a training", [&] { state.currZuoQiPeiYangObj = New<ZuoQiPeiYangModel>({.HId = "gone"}); }},
        {"no model", [&] { state.list_HeroSave[0]->HName_base = "狼999"; }},
    };
    for (const auto& [what, lose] : kinds) {
        lose();
        EXPECT_TRUE(HeroManager::FindWuZhu().starts_with(what)) << HeroManager::FindWuZhu();
    }
}

TEST_F(Roster, OnlyAFreeFollowerCanBeGivenUp) {
    currCunDang.list_paiqian = {New<PaiQianModel>({.PHId = "sent"})};
    const std::pair<Hero_save, const char*> heroes[] = {{{.HId = "a"}, ""},
                                                        {{.HId = "main"}, "主角是队伍的头领"},
                                                        {{.HId = "a", .HIsGuYongBing = 1}, "当前随从是雇佣兵"},
                                                        {{.HId = "a", .HIsLock = 1}, "当前随从已被锁定"},
                                                        {{.HId = "sent"}, "当前随从正在执行派遣任务"}};
    for (const auto& [hero, refusal] : heroes) EXPECT_EQ(HeroManager::CheckCanFangQi(hero), refusal);
}

TEST_F(Roster, NewcomersStandInTheirRowFromTheMiddleOutwards) {
    List<Ref<Hero>> board;
    const auto place = [&](int zhanWei) {
        const auto hero = New<Hero>({.HZhanWei = zhanWei});
        HeroManager::ShenQingZuoBiao(*hero, board);
        board.push_back(hero);
        return Str(hero->HRowNum, "_", hero->HColNum);
    };
    EXPECT_EQ(place(4), "8_3");
    EXPECT_EQ(place(4), "8_2");
    std::string last;
    for (int i = 0; i < 6; ++i) last = place(2);
    EXPECT_EQ(last, "5_3");  // row 6 is full
    for (int i = 0; i < 12; ++i) last = place(3);
    EXPECT_EQ(last, "5_5");
    EXPECT_EQ(place(1), "0_0");  // the whole half is taken
    EXPECT_EQ(place(5), "0_0");
}

TEST_F(Roster, ASlotHasTenPlansAndOneIsCurrent) {
    Own({"main", "a"});
    FireFangAnManager::ReadFireFangAnList();
    ASSERT_EQ(currCunDang.list_FireFangAn.size(), 10u);
    EXPECT_EQ(FireFangAnManager::GetCurrFireFangAn()->FName, "方案1");
    EXPECT_EQ(currCunDang.currUserObj->UFangAnName, "方案1");

    FireFangAnManager::DoShangZhen("a", 5, 3);
    FireFangAnManager::DoShangZhen("a", 6, 1);
    EXPECT_TRUE(FireFangAnManager::CheckZuoBiaoIsZhanYong(*FireFangAnManager::GetCurrFireFangAn(), 5, 3));
    EXPECT_EQ(FireFangAnManager::GetCurrFireFangAn()->FRecordList.size(), 1u);

    const std::pair<std::pair<int, const char*>, const char*> renamings[] = {{{1, "方案1"}, "当前方案名称已存在"},
                                                                             {{0, "方案1"}, "名字不能跟原名字一样"},
                                                                             {{10, "攻城"}, ""},
                                                                             {{0, "攻城"}, ""}};
    for (const auto& [renaming, message] : renamings)
        EXPECT_EQ(FireFangAnManager::SetFangAnName(renaming.first, renaming.second), message) << renaming.second;
    EXPECT_EQ(FireFangAnManager::GetCurrFireFangAn()->FName, "攻城");

    FireFangAnManager::DoXiaZhen("a");
    EXPECT_FALSE(FireFangAnManager::CheckHeroIsInCurrFangAn("a"));
}

TEST_F(Roster, WhatNamesAHeroThatIsGoneGoesButALostRosterTakesNothingWithIt) {
    CunDangManager::SaveCunDangData(
        List<Ref<FireFangAn>>{New<FireFangAn>({.FRecordList = {New<Placed>({"gone", 3, 5})}})}, "list_FireFangAn");
    CunDangManager::SaveCunDangData(List<Ref<Hero_base>>{New<Hero_base>({.HName_model = "战士1"})},
                                    "list_HeroModel_ronghe");
    CunDangManager::SaveCunDangData(List<Ref<PaiQianModel>>{New<PaiQianModel>({.PHId = "gone"})}, "list_paiqian");
    const auto load = [this] {
        Reopen();
        CunDangManager::ReadList<&CunDang::list_HeroSave>();
        FireFangAnManager::ReadFireFangAnList();
        HeroManager::ReadModelRongHeList();
        HeroManager::ReadPaiQianList();
        return Str(currCunDang.list_FireFangAn[0]->FRecordList.size(), currCunDang.list_HeroModel_ronghe.size(),
                   currCunDang.list_paiqian.size());
    };
    CunDangManager::SaveCunDangData(List<Text>{"no roster"}, "list_HeroSave");
    EXPECT_EQ(load(), "111");
    EXPECT_EQ(load(), "111");  // nor at the next start
    Own({"main"});
    Change<&CunDang::list_HeroSave>();
    EXPECT_EQ(load(), "000");
}

}  // namespace
