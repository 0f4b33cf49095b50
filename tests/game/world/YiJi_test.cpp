// Ruins, and the board game.
#include <cstdlib>
#include <map>

#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Random.h"
#include "game/Slot.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/world/QiJuManager.h"
#include "game/world/TanSuoYiJiManager.h"
#include "model/GuaiWu.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/QiJuModel.h"
#include "model/ShuXing.h"
#include "model/Skill.h"
#include "model/User.h"

namespace {

class Ruins : public Slot {
protected:
    Ruins() {
        Random::Rules().SetSeed(8);
        FireFangAnManager::ReadFireFangAnList();
        CunDangManager::ReadList<&CunDang::list_yijididian>();
    }
};

TEST_F(Ruins, ABoardKeepsToItsLimits) {
    const std::map<std::string, int> most = {{"NPC", 5}, {"怪物", 7}, {"宝箱", 2}, {"古书", 2}, {"棺椁", 2}};
    for (int i = 0; i < 20; ++i) {
        const auto cells = TanSuoYiJiManager::CreateTanSuoYaoSuModelListForYiJi(5, {"天眼通", "藏宝之地"});
        ASSERT_EQ(cells.size(), 120u);
        std::map<std::string, int> counts;
        for (size_t at = 0; at < cells.size(); ++at) {
            const YaoSuModel& cell = *cells[at];
            EXPECT_EQ(size_t((cell.YRowNum - 1) * 10 + cell.YColNum - 1), at);
            EXPECT_TRUE(cell.YLevel >= 4 && cell.YLevel <= 6);
            const bool isNear = cell.YRowNum <= 4 && cell.YColNum <= 4;
            EXPECT_EQ(cell.YIsTanSuo, isNear);
            if (isNear) { EXPECT_EQ(cell.YName, at == 0 ? "入口" : "道路"); }
            ++counts[cell.YName];
            if (cell.YName == "道路" || cell.YName == "障碍") continue;
            for (const auto& other : cells) {
                const bool isBeside =
                    std::abs(other->YRowNum - cell.YRowNum) <= 1 && std::abs(other->YColNum - cell.YColNum) <= 1;
                EXPECT_FALSE(isBeside && other != cells[at] && other->YName == cell.YName) << cell.YName;
            }
        }
        for (const auto& [kind, count] : most) EXPECT_LE(counts[kind], count) << kind;
    }
}

TEST_F(Ruins, BonusesCountFromTheStart) {
    const auto plain = TanSuoYiJiManager::CreateTanSuoYiJiByLevel(1, "");
    EXPECT_EQ(plain->YJingLi, 120);
    EXPECT_TRUE(plain->YJiaChengList.empty());
    const auto lucky = TanSuoYiJiManager::CreateTanSuoYiJiByLevel(1, "精力充沛,机缘加身");
    EXPECT_EQ(lucky->YJingLi_max, 140);
    ASSERT_EQ(lucky->YJiaChengList.size(), 3u);
    EXPECT_EQ(lucky->YJiaChengList[2]->JSort, "局内");
    const auto people = TanSuoYiJiManager::CreateNPCListAll();
    EXPECT_EQ(people.size(), 18u);
    for (const auto& person : people)
        EXPECT_TRUE(person->NResult.empty() || TanSuoYiJiManager::CreateJiaChengModelByJName(person->NResult))
            << person->NPCName;
}

TEST_F(Ruins, ASiteIsKeptUntilItIsEntered) {
    const auto site = TanSuoYiJiManager::CreateYiJiDiDianBySuiJi(3);
    EXPECT_TRUE(site->DLevel >= 5 && site->DLevel <= 7);
    EXPECT_EQ(MyTool::GetStringListByStr(site->DJiaChengStr, true).size(), 3u);
    TanSuoYiJiManager::AddOneYiJiDiDianModel(site);
    Reopen();
    CunDangManager::ReadList<&CunDang::list_yijididian>();
    ASSERT_TRUE(TanSuoYiJiManager::GetYiJiDiDianModelById(site->DId));
    currCunDang.currUserObj = New<User>();
    FireFangAnManager::ReadFireFangAnList();
    TanSuoYiJiManager::JinRu(*site);
    EXPECT_FALSE(TanSuoYiJiManager::GetYiJiDiDianModelById(site->DId));
    currCunDang.currTanSuoYiJiObj->YMoney_get = 30;
    TanSuoYiJiManager::LiKai();
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 30);
    EXPECT_FALSE(currCunDang.currTanSuoYiJiObj);
}

class BoardGame : public Slot {
protected:
    BoardGame() { Random::Rules().SetSeed(8); }
    static QiJuModel& NewRun() {
        QiJuManager::CreateQiJuObj();
        return *currCunDang.currTanSuoQiJuObj;
    }
    QiJuModel& run = NewRun();
};

TEST_F(BoardGame, CardsTellWhatTheyAre) {
    EXPECT_FALSE(QiJuManager::AddMoney(-7));
    EXPECT_TRUE(QiJuManager::AddMoney(-6));
    EXPECT_EQ(run.QMoney, 0);
    const auto pieces = QiJuManager::CreateCarModelListAllForGoods();
    ASSERT_EQ(pieces.size(), 88u);
    EXPECT_EQ(pieces[87]->KIndex_begin, 17);
    for (const auto& card : pieces) EXPECT_NE(QiJuManager::GetCardModelShowName(*card), "") << card->KName;
    const auto spell = QiJuManager::CreateCarModelListAllForSkill()[0];
    EXPECT_NE(QiJuManager::GetCardModelXiaoGuo(*spell), "") << spell->KName;
    EXPECT_EQ(QiJuManager::GetCardModelXiaoGuo(*pieces[0]), "");
}

TEST_F(BoardGame, FollowersGrowRarerAndBringWhatTheyWon) {
    EXPECT_EQ(QiJuManager::GetCarModelListCurr().size(), 4u);
    EXPECT_EQ(QiJuManager::CreateHeroModelListAll().size(), 26u);
    EXPECT_TRUE(QiJuManager::GetHeroModelLIstByCurrIndex(17, "野兽", 4).empty());
    const auto wolf = QiJuManager::CreateHeroModelByName("狼");
    run.QHeroBeiDongList[wolf->HId] = {"连击", "血爆"};
    run.QHeroShuXing[wolf->HId] = New<HShuXing>({.HXue = 50, .HBaoJi = -5});
    const auto plain = QiJuManager::CreateHeroObjByHeroModel(*wolf, false),
               won = QiJuManager::CreateHeroObjByHeroModel(*wolf, true);
    EXPECT_EQ(won->HLevel, 60);
    EXPECT_EQ(won->HShuXingObj_EWai->HXue, plain->HShuXingObj_EWai->HXue + 50);
    EXPECT_EQ(won->HShuXingObj_EWai->HBaoJi, plain->HShuXingObj_EWai->HBaoJi);
    EXPECT_GT(won->HSkillList_BeiDong.size(), plain->HSkillList_BeiDong.size());
}

TEST_F(BoardGame, EveryStageHasItsBoss) {
    for (run.QIndex = 0; run.QIndex < 26; run.QIndex += 2) {
        const auto boss = QiJuManager::CreateGuanQiaByBOSS()->GRecordList.at(0)->RGuaiWuFenBuList.at(0);
        EXPECT_EQ(boss->HGuaiWuType, GuaiWu::强敌);
        EXPECT_LE(boss->HLevel, 63);
    }
}

}  // namespace
