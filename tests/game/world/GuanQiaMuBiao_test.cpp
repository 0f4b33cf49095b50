#include "game/world/GuanQiaMuBiao.h"

#include <map>

#include "catalogues/QuYuTables.h"
#include "core/MyTool.h"
#include "game/Slot.h"
#include "game/goods/GoodsCreate.h"
#include "game/player/User_OtherManager.h"
#include "game/world/GuanQiaDiaoLuo.h"
#include "game/world/GuanQiaGuaiWu.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Map.h"

namespace {

List<Ref<HeroFenBuModel>> EnemiesOf(const GuanQia& guanQia) {
    List<Ref<HeroFenBuModel>> all;
    for (const auto& wave : guanQia.GRecordList)
        all.insert(all.end(), wave->RGuaiWuFenBuList.begin(), wave->RGuaiWuFenBuList.end());
    return all;
}

QuYuMuBiao Camp(int tier, int nanDu = 2) {
    return {.MQuYuName = "风车坡",
            .MType = "聚集点",
            .MName = "偷麦鼠群",
            .MNanDu = nanDu,
            .MNanDu_jujidian = tier,
            .GuaiDuiStrList = {"巨鼠|乌鸦_断尾老鼠", "强盗_!“秤砣”阿七_人型1"}};
}

class GuanQiaMuBiao : public Slot {};

}  // namespace

TEST_F(GuanQiaMuBiao, CampsGrowWithTheirTier) {
    struct Case {
        int tier;
        size_t waves, most, mostInLast;
    };
    for (const auto& [tier, waves, most, mostInLast] : {Case{1, 3, 3, 3}, {3, 5, 5, 7}, {5, 7, 8, 9}, {9, 8, 8, 9}}) {
        for (int i = 0; i < 20; ++i) {
            const auto guanQia = GuanQiaManager::CreateGuanQiaByJuJiDian(Camp(tier), 9);
            ASSERT_EQ(guanQia->GRecordList.size(), waves);
            for (const auto& wave : guanQia->GRecordList)
                EXPECT_LE(wave->RGuaiWuFenBuList.size(), wave->ROrder == int(waves) ? mostInLast : most) << tier;
            for (const auto& enemy : EnemiesOf(*guanQia)) {
                EXPECT_LE(enemy->HPinZhi, enemy->HGuaiWuType == 3 ? 4 : 2) << "nobody is better at level 9";
            }
        }
    }
}

TEST_F(GuanQiaMuBiao, TheRareOneOfAGreatCampComesLast) {
    for (const auto& [level, its] : {std::pair{59, 60}, {60, 60}, {62, 60}, {63, 64}}) {
        const auto last = EnemiesOf(*GuanQiaManager::CreateGuanQiaByJuJiDian(Camp(8), level)).back();
        EXPECT_TRUE(last->HName.starts_with("“秤砣”阿七")) << last->HName;
        EXPECT_EQ(last->HLevel, its);
        EXPECT_EQ(last->HImg_no, "人型1");
    }
}

TEST_F(GuanQiaMuBiao, WhoMutatesKeepsHisCampsShare) {
    auto camp = Camp(9, 9);
    camp.MQuYuName = "弃犁荒地";
    camp.GuaiDuiStrList = {"狼_灰背狼|灰背头狼"};
    const float share = FindMonster("灰背狼", "弃犁荒地")->share;
    EXPECT_LT(share, 1);
    bool hasMutated = false;
    for (const auto& enemy : EnemiesOf(*GuanQiaManager::CreateGuanQiaByMuBiao(camp))) {
        EXPECT_EQ(std::pair(enemy->HXue_share, enemy->HGong_share), std::pair(share, share)) << enemy->HName;
        hasMutated |= enemy->HName.find("_变") != Text::npos;
    }
    EXPECT_TRUE(hasMutated);
}

TEST_F(GuanQiaMuBiao, AnAmbushIsOneWaveOfWhoIsStillKnown) {
    auto camp = Camp(2);
    camp.MType = "遇怪";
    const auto ambush = GuanQiaManager::CreateGuanQiaByMuBiao(camp);
    ASSERT_EQ(ambush->GRecordList.size(), 1u);
    EXPECT_GE(EnemiesOf(*ambush).size(), 3u);
    camp.GuaiDuiStrList = {"没有这种模型_谁"};
    EXPECT_TRUE(EnemiesOf(*GuanQiaManager::CreateGuanQiaByMuBiao(camp)).empty());
}

TEST_F(GuanQiaMuBiao, ItsKindAndNameTellWhatIsFought) {
    currCunDang.currUserObj->ULevel_jindu = 20;
    struct Case {
        const char *type, *name, *desc;
        size_t waves, enemies;
    };
    for (const auto& [type, name, desc, waves, enemies] : {Case{"NPC", "训练假人", "群伤测试", 1, 20},
                                                           {"NPC", "防御测试", "选择火伤", 1, 1},
                                                           {"任务点_清剿", "任务_磨坊里的影子", "", 2, 4},
                                                           {"副本", "没有的副本", "", 0, 0},
                                                           {"建筑", "旅店", "", 0, 0}}) {
        const auto guanQia =
            GuanQiaManager::CreateGuanQiaByMuBiao({.MType = type, .MName = name, .MNanDu = 1, .MDesc = desc});
        ASSERT_EQ(bool(guanQia), waves > 0) << name;
        if (!guanQia) continue;
        EXPECT_EQ(guanQia->GRecordList.size(), waves) << name;
        EXPECT_EQ(EnemiesOf(*guanQia).size(), enemies) << name;
    }
    const auto strikesBack = GuanQiaManager::CreateGuanQiaByMuBiao({.MName = "防御测试", .MDesc = "选择火伤"});
    EXPECT_EQ(EnemiesOf(*strikesBack)[0]->HSkillNameStr_ZhuDong, "#万箭齐发·火_1");
}

TEST_F(GuanQiaMuBiao, EveryStartingTownHasFourTrials) {
    for (const char* town : {"麦溪镇", "炉脚镇", "月井镇", "赤岩镇", "灰烛镇", "风蹄镇"}) {
        currCunDang.currUserObj->UQuYuName = town;
        std::map<int, int> count, good;
        for (int order = 1; order <= 4; ++order) {
            const auto trial =
                GuanQiaManager::CreateGuanQiaByMuBiao({.MType = "聚集点", .MName = Str("新兵试炼", order)});
            EXPECT_EQ(trial->GLevel, order);
            for (const auto& enemy : EnemiesOf(*trial)) {
                EXPECT_EQ(enemy->HLevel, order);
                (enemy->HPinZhi == 2 ? good : count)[order] += enemy->HCount;
            }
        }
        EXPECT_EQ(count, (std::map<int, int>{{1, 1}, {2, 2}, {3, 4}, {4, 4}})) << town;
        EXPECT_EQ(good, (std::map<int, int>{{4, 3}})) << town;
    }
    EXPECT_TRUE(GuanQiaManager::CreateGuanQiaByXinShouShiLian(5)->GRecordList.empty());
}

TEST_F(GuanQiaMuBiao, MutationNeedsDifficultyAndLuck) {
    struct Case {
        int nanDu, chance, least, most;
    };
    for (const auto& [nanDu, chance, least, most] :
         {Case{1, 500, 0, 0}, {5, 500, 4, 4}, {9, 500, 8, 8}, {12, 500, 8, 8}, {5, -31, 0, 0}, {9, 0, 0, 8}})
        for (int i = 0; i < 50; ++i) {
            const int level = GuanQiaManager::GetBianYiLevelByNanDu(nanDu, chance);
            EXPECT_TRUE(level >= least && level <= most) << nanDu << " " << chance << ": " << level;
        }
    EXPECT_EQ(GuanQiaManager::GetBianYiName("灰狼", 3), "灰狼_变3");
}

TEST_F(GuanQiaMuBiao, DropsBecomeGoodsUnlessThePlayerKnowsThem) {
    const auto drops = [](const char* name) {
        const auto goods = GuanQiaManager::CreateGoodsObjByDiaoLuoObj({.DName = name}, 1, 0);
        return goods ? std::string(goods->GName) : "";
    };
    currCunDang.currUserOtherObj = New<User_Other>();
    EXPECT_EQ(drops("磨坊圆饼"), "磨坊圆饼");
    EXPECT_EQ(drops("配方_磨坊圆饼"), "配方：磨坊圆饼");
    User_OtherManager::AddPeiFang("磨坊圆饼");
    for (const char* nothing : {"配方_磨坊圆饼", "配方_没有", "没有"}) EXPECT_EQ(drops(nothing), "") << nothing;
    EXPECT_EQ(drops("暗巷饰物"), "暗巷饰物") << "equipment with a name of its own";

    constexpr const char* kLetter = "任务|盖了一半的邮戳|信件|半个戳";
    EXPECT_EQ(drops(kLetter), "半个戳");
    currCunDang.list_goods_baoguo = {GoodsManager::CreateGoodsObjByWorkJuanZhou("没撕的下班票", "", "半个戳")};
    for (const char* nothing : {kLetter, "任务|没有"}) EXPECT_EQ(drops(nothing), "") << nothing;
    EXPECT_EQ(drops("任务|盖了一半的邮戳"), "盖了一半的邮戳");
}
