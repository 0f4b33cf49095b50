// What counts for a side as a whole: legion skills, formations, dungeons, and what a victory brings.
#include "Duel.h"
#include "TickUntil.h"
#include "core/CunDang.h"
#include "model/FireModel.h"
#include "model/GuanQia.h"
#include "model/Hero_save.h"
#include "model/TanSuo.h"

class LegionTest : public Duel {
protected:
    Ref<Skill_JunTuan> Learn(Unit& unit, std::string_view name) {
        auto skill = New<Skill_JunTuan>({.SName = name, .SCount_qi = 1, .STime_cd_tot = 15, .SValue = 100});
        unit.hero->HSkillList_JunTuan.push_back(skill);
        fire.legion.ZhaiLuJunTuanSkill(unit.side);
        return skill;
    }
    const Legion::OneSide& own = fire.legion.Of(Side::我);
};

TEST_F(LegionTest, AHundredSpiritMakeACharge) {
    struct Case {
        int add, qiLi, count;
    };
    for (const auto& [add, qiLi, count] : {Case{99, 99, 0},
                                           {1, 0, 1},
                                           {60, 60, 1},
                                           {250, 210, 2},
                                           {1, 111, 3},
                                           {0, 111, 3},
                                           {-500, 0, 3},
                                           {100, 0, 4},
                                           {100, 0, 5},
                                           {100, 0, 5}}) {
        fire.legion.AddJunTuanQiLiByGuanXi(Side::我, add);
        EXPECT_EQ(own.qiLi, qiLi);
        EXPECT_EQ(own.count, count);
    }
}

TEST_F(LegionTest, WhoWasAnAnimalBringsItsSkillBackAtTheNextFall) {
    const auto skill = Learn(me, "团·合击");
    me.DoBianXing("小动物", 2, "");
    skill->STime_cd_curr = 15;                 // it still served
    fire.legion.ZhaiLuJunTuanSkill(Side::我);  // somebody falls
    EXPECT_TRUE(own.skills.empty());
    me.QuXiaoBianXing();
    EXPECT_TRUE(own.skills.empty());
    fire.legion.ZhaiLuJunTuanSkill(Side::我);
    ASSERT_EQ(own.skills.size(), 1u);
    EXPECT_EQ(own.skills[0].skill->STime_cd_curr, 15);
}

TEST_F(LegionTest, ASkillCostsAChargeAndCoolsDown) {
    const auto skill = Learn(me, "团·合击");
    me.currCD_PuGong = 3;
    fire.legion.DoJunTuanSkill("团·合击");
    EXPECT_EQ(me.currCD_PuGong, 3);  // no charge yet
    for (int i = 0; i < 2; ++i) fire.legion.AddJunTuanQiLiByGuanXi(Side::我, 100);
    Give(me, B::狂热信仰, 1);
    Give(me, B::血色信仰, 20);
    for (int i = 0; i < 2; ++i) fire.legion.DoJunTuanSkill("团·合击");
    EXPECT_EQ(me.currCD_PuGong, 0);
    EXPECT_EQ(own.count, 1);
    EXPECT_FLOAT_EQ(skill->STime_cd_curr, 12);
}

TEST_F(LegionTest, EachChargeLooksForASkillAlsoWhileTheBattleIsPaused) {
    const auto skill = Learn(me, "团·合击");
    run->TJunTuanSkillDicListAutoUsing["团·合击"] = 1;
    TickUntil(fire, [&] { return !fire.IsPaused(); });
    fire.Pause(true);
    skill->STime_cd_curr = 1;
    for (int i = 0; i < 2; ++i) fire.legion.AddJunTuanQiLiByGuanXi(Side::我, 100);
    const auto wait = [&] {
        for (int i = 0; i < 70; ++i) fire.Tick();
    };
    wait();
    EXPECT_EQ(own.count, 2);
    for (const int left : {1, 0}) {
        skill->STime_cd_curr = 0;
        wait();
        EXPECT_EQ(own.count, left);
    }
}

TEST_F(LegionTest, TheHighestCarrierCastsASkill) {
    me.hero->HSkillList_JunTuan.clear();
    Learn(me, "团·火雨")->SLevel = 1;
    auto& skills = me.hero->HSkillList_JunTuan;
    skills.push_back(New<Skill_JunTuan>({.SName = "团·火雨", .SLevel = 3}));
    skills.push_back(New<Skill_JunTuan>({.SName = "团·冰雹", .SIsJinYong = 1}));
    fire.legion.ZhaiLuJunTuanSkill(Side::我);
    ASSERT_EQ(own.skills.size(), 1u);
    EXPECT_EQ(own.skills[0].skill->SLevel, 3);
}

TEST_F(LegionTest, LavaBurnsTheOwnSideEveryFiveSeconds) {
    for (Unit* unit : {&me, &to}) {
        unit->xue = unit->hero->HShuXingObj->HXue = 100'000;
        unit->AddState({.type = K::昏迷, .name = N::昏迷, .seconds = 60, .school = School::物});
        unit->currCD_GongGong = 60;
    }
    const auto lossIn = [&](int ticks) {
        const int before = me.xue;
        for (int i = 0; i < ticks; ++i) fire.Tick();
        return before - me.xue;
    };
    lossIn(40);
    run->TDicList_Msg["副本·熔岩之地"] = "5000";
    EXPECT_LT(lossIn(100), 500);
    EXPECT_GT(lossIn(60), 500);
    EXPECT_EQ(to.xue, 100'000);
}

// An encounter by its run: what it was set up with counts.
class VictoryTest : public testing::Test {
protected:
    VictoryTest() { currCunDang.list_HeroSave.clear(); }  // theirs, not those of another test's player
    Ref<TanSuo> run = CreateRun({.own = "人类战士", .enemies = "狼"});
    FireView nobody;
    Fire::Result Win(int playersLevel = 60) {
        Fire fire{*run, 1, nobody};
        fire.player.ULevel_jindu = playersLevel;
        run->TGuanQiaObj->GType = "聚集点";  // nothing is won in an arena
        for (Unit* unit : fire.board.Getone_hero_prefabListByGuanXi(Side::我))
            unit->xue = std::max(Round(0.4f * float((*unit)[A::最大血量])), 1);
        for (Unit* unit : fire.board.Getone_hero_prefabListByGuanXi(Side::敌)) unit->DoXiaoWang(nullptr, "");
        Fire::Result result{};
        for (int i = 0; i < 300 && result == Fire::Result::Fighting; ++i) result = fire.Tick();
        return result;
    }
};

TEST_F(VictoryTest, HeroesRestAndLearn) {
    Hero& hero = *run->THeroList_wo[0];
    run->THeroIdList_chushi = {hero.HId};
    ASSERT_EQ(Win(), Fire::Result::Won);
    EXPECT_GE(hero.HPrecent_xue, 60);  // thirty levels below the highest: thirty percent more
    EXPECT_LE(hero.HPrecent_xue, 75);
    ASSERT_TRUE(run->TDicList_HeroJingYan.Find(hero.HId));
    EXPECT_GT((*run->TDicList_HeroJingYan.Find(hero.HId))->HJingYan_all, 0);
}

// Who stands within five levels of the encounter learns, the less the farther away; two others take one share with
// them. No battle teaches more than an eighth of a level.
TEST_F(VictoryTest, ExperienceGoesToThoseNearTheEncountersLevel) {
    const auto learnt = [&](std::string_view enemies, int level, std::initializer_list<int> levels) {
        run = CreateRun({.own = "人类战士,人类牧师,人类法师,人类盗贼", .enemies = enemies, .level = level});
        run->TGuanQiaObj->GNanDu = 1;
        for (size_t i = 0; const int own : levels) {
            run->THeroList_wo[i]->HLevel = own;
            run->THeroIdList_chushi.push_back(run->THeroList_wo[i++]->HId);
        }
        EXPECT_EQ(Win(level), Fire::Result::Won);
        std::string text;
        for (const auto& hero : run->THeroList_wo) {
            const auto* earned = run->TDicList_HeroJingYan.Find(hero->HId);
            text += Str(earned ? (*earned)->HJingYan_all : 0, " ");
        }
        return text;
    };
    EXPECT_EQ(learnt("狼", 30, {30, 27, 24, 40}), "224 190 0 0 ");  // 672 in three shares
    EXPECT_EQ(learnt("狼,狼,狼,狼,狼,狼", 5, {5, 40, 40, 40}), "275 0 0 0 ");
}
