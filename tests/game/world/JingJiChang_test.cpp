#include "core/MyTool.h"
#include "game/Slot.h"
#include "game/heroes/HeroBuild.h"
#include "game/player/DaoJiShiManager.h"
#include "game/world/JingJiChangModelManager.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/JingJiChangModel.h"

namespace {

constexpr const char* kArena = "半帆竞技场";

class Arena : public Slot {
protected:
    Arena() { JingJiChangModelManager::ReadJingJiChangModelList(); }
    static Ref<JingJiChangModel> Get() { return JingJiChangModelManager::GetJingJiChangModelByJName(kArena, false); }
    static ChangCiModel& Contest(int index) { return *Get()->JList_ChangCi[size_t(index)]; }
    static void Enter(const char* type, const char* hId) {
        JingJiChangModelManager::AddJingJiHero(kArena, type, New<Hero>({.HId = hId}));
    }
};

TEST_F(Arena, BeginsAnewAfterThirtyDaysAndKeepsItsScore) {
    EXPECT_TRUE(JingJiChangModelManager::AddJingJiChangScore(kArena, 30));
    Enter("1V1", "a");
    const auto before = JingJiChangModelManager::GetJingJiChangModelByJName(kArena, true);  // the first visit
    EXPECT_EQ(JingJiChangModelManager::GetBaoMingCount(*before), 0);
    Enter("1V1", "a");
    EXPECT_EQ(JingJiChangModelManager::GetJingJiChangModelByJName(kArena, true), before);
    DaoJiShiManager::AddDaoJiShi_mintues(-30);
    EXPECT_NE(JingJiChangModelManager::GetJingJiChangModelByJName(kArena, true), before);
    EXPECT_EQ(Str(JingJiChangModelManager::GetBaoMingCount(*Get()), " ", Get()->JScore), "0 30");
    EXPECT_FALSE(JingJiChangModelManager::GetJingJiChangModelByJName("酒后擂台", true));
    Reopen();
    JingJiChangModelManager::ReadJingJiChangModelList();
    EXPECT_EQ(Str(currCunDang.list_jingjichang.size(), " ", Get()->JScore), "2 30");
}

TEST_F(Arena, TakesAsManyHeroesAsTheContestHasRoomFor) {
    EXPECT_EQ(JingJiChangModelManager::DoBaoMing(kArena, 0).Do(), "没有人参战");
    for (const char* hId : {"a", "b"}) Enter("1V5", hId);
    for (const char* hId : {"c", "d", "e", "f"}) Enter("3V3", hId);
    Enter("2V2", "g");
    EXPECT_EQ(JingJiChangModelManager::GetBaoMingCount(*Get()), 4);
    JingJiChangModelManager::DelJingJiHero(kArena, "3V3", "d");
    EXPECT_TRUE(JingJiChangModelManager::CheckHeroIsInJingJiChang(*Get(), "e"));
    EXPECT_FALSE(JingJiChangModelManager::CheckHeroIsInJingJiChang(*Get(), "d"));
    currCunDang.currUserObj->UMoney = 599;
    EXPECT_EQ(JingJiChangModelManager::DoBaoMing(kArena, 600).Do(), "钱不够，需要 <color=blue>600</color> 金币");
    EXPECT_EQ(JingJiChangModelManager::DoBaoMing(kArena, 599).Do(), "");
    EXPECT_EQ(Str(currCunDang.currUserObj->UMoney, " ", Get()->JState), "0 已开赛");
}

TEST_F(Arena, TakesItsHeroesAsTheyWereWhenChosen) {
    const auto wolf = New<Hero_save>({.HId = "狼", .HName = "灰耳", .HName_base = "狼", .HPinJie = 1, .HLevel = 20});
    currCunDang.list_HeroSave = {wolf};
    JingJiChangModelManager::AddJingJiHero(kArena, "1V1", HeroManager::GetHeroObjByHId("狼"));
    wolf->HLevel = 30;
    EXPECT_EQ(JingJiChangModelManager::DoBaoMing(kArena, 0).Do(), "");
    EXPECT_EQ(Contest(0).JHeroList_wo[0]->HLevel, 20);
}

TEST_F(Arena, GoesOnFromMatchToMatch) {
    const size_t last = Get()->JList_fubenName.size();
    for (size_t match = 1; match <= last; ++match) {
        EXPECT_EQ(Contest(1).JChangCi, int(match));
        JingJiChangModelManager::AddJingJiChangChangCi(kArena, "3V3");
    }
    EXPECT_EQ(Str(Get()->JScore, " ", Contest(1).JIsEnd, " ", Contest(1).JResultList.size()),
              Str(2 * last, " 1 ", last + 1));
    const auto enemies = Contest(0).JHeroList_di;
    JingJiChangModelManager::SetJingJiChangShiBai(kArena, "1V1");
    EXPECT_EQ(Str(Contest(0).JChangCi, " ", Contest(0).JIsEnd, " ", Contest(0).JResultList.size()), "1 1 1");
    EXPECT_EQ(Contest(0).JHeroList_di, enemies);
}

TEST_F(Arena, ItsEnemiesAreTheBossesOfDungeons) {
    for (const auto& arena : currCunDang.list_jingjichang)
        for (size_t match = 1; match <= arena->JList_fubenName.size(); ++match)
            for (const auto& contest : arena->JList_ChangCi) {
                contest->JChangCi = int(match);
                JingJiChangModelManager::FenPeiHeroListForChangCi(*arena, contest->JType);
                ASSERT_EQ(contest->JHeroList_di.size(), size_t(contest->JType.back() - '0'))
                    << contest->JType << " " << arena->JList_fubenName[match - 1];
                EXPECT_EQ(contest->JHeroList_di[0]->HLevel, arena->JLevel);
            }
    const HeroFenBuModel boss = {.HName_Base = "狼", .HName = "头狼", .HImg_no = "野兽1"};
    for (const auto& [match, pinJie] : {std::pair{1, 1}, {3, 2}, {5, 3}, {11, 4}}) {
        const auto hero = JingJiChangModelManager::CreateHeroObjByHeroFenBuModel(boss, 1, match, 60);
        EXPECT_EQ(Str(hero->HName, hero->HImg_face, hero->HPinJie), Str("头狼野兽1", pinJie));
        EXPECT_FALSE(hero->HSkillList_ZhuDong.empty());
    }
}

TEST_F(Arena, SellsForScore) {
    EXPECT_EQ(JingJiChangModelManager::GetShiLiDuiHuanListByJingJiChangName(kArena).size(), 5u);
    EXPECT_EQ(JingJiChangModelManager::GetShiLiDuiHuanListByJingJiChangName("瓜壳斗场").size(), 9u);
    EXPECT_TRUE(JingJiChangModelManager::GetShiLiDuiHuanListByJingJiChangName("两头锤").empty());
    JingJiChangModelManager::AddJingJiChangScore(kArena, 30);
    EXPECT_FALSE(JingJiChangModelManager::AddJingJiChangScore(kArena, -31));
    EXPECT_TRUE(JingJiChangModelManager::AddJingJiChangScore(kArena, -30));
}

}  // namespace
