#include "game/world/GuanQiaTeShu.h"

#include <map>
#include <set>

#include "catalogues/GuanQiaCatalogue.h"
#include "core/MyTool.h"
#include "game/Slot.h"
#include "game/world/GuanQiaMuBiao.h"
#include "model/GuaiWu.h"
#include "model/GuanQia.h"
#include "model/Map.h"

namespace {

using Enemy = HeroFenBuModel;

class SpecialEncounter : public Slot {
protected:
    SpecialEncounter() {
        currCunDang.currUserObj->UZhenYing = "联盟";
        currCunDang.currUserObj->UQuYuName = "风车坡";
    }
    static Ref<GuanQia> Fight(const char* name, const char* desc = "", const char* entrance = "") {
        return GuanQiaManager::CreateGuanQiaByMuBiao({.MQuYuName = "风车坡",
                                                      .MType = "副本",
                                                      .MName = name,
                                                      .MName_base = entrance,
                                                      .MNanDu = 5,
                                                      .MDesc = desc});
    }
    // "5 6 6 …"
    static std::string Sizes(const GuanQia& guanQia) {
        std::string sizes;
        for (const auto& wave : guanQia.GRecordList)
            sizes += Str(sizes.empty() ? "" : " ", wave->RGuaiWuFenBuList.size());
        return sizes;
    }
    template <class Visitor>
    static void ForEach(const GuanQia& guanQia, Visitor&& visit) {
        for (const auto& wave : guanQia.GRecordList)
            for (const auto& enemy : wave->RGuaiWuFenBuList) visit(*enemy, wave->ROrder - 1);
    }
};

TEST_F(SpecialEncounter, TheRiftLetsOutWhatLivesThere) {
    std::set<std::string> learned;
    for (int i = 0; i < 40; ++i) {
        const bool isDeep = i % 2;
        const auto rift = Fight("邪能裂隙", "人类,兽人", isDeep ? "幽暗通道" : "普通入口");
        EXPECT_EQ(Sizes(*rift), "5 6 6 7 7 9") << "the last is a rare monster";
        EXPECT_EQ(rift->GRecordList[5]->RGuaiWuFenBuList.back()->HName[0], '!');
        EXPECT_EQ(Str(rift->GNanDu, " ", rift->GQiangDu, " ", rift->GXianDingCanZhanSortStr, " ", rift->GQuYuName),
                  Str("3 ", isDeep ? 1 : 0, " 人类,兽人 风车坡"));
        ForEach(*rift, [&](const Enemy& enemy, int wave) {
            EXPECT_GE(enemy.HLevel, isDeep ? 61 : 60);
            EXPECT_LE(enemy.HLevel, 63);
            EXPECT_EQ(enemy.HGuaiWuType, isDeep ? GuaiWu::副本怪 : GuaiWu::精英);
            EXPECT_EQ(enemy.HJiaCheng, wave);
            EXPECT_EQ(enemy.HXue_share < 1, isDeep) << "nobody would beat whole ones there";
            if (enemy.HSkillZhuDong_three.empty()) return;
            EXPECT_EQ(enemy.HPinZhi, 5);
            EXPECT_TRUE(enemy.HSkillZhuDong_three.ends_with(Str("_", wave)));
            learned.insert(enemy.HSkillZhuDong_three);
        });
    }
    EXPECT_GT(learned.size(), 10u);
    EXPECT_FALSE(GuanQiaManager::CreateGuanQiaByLieXi("麦溪镇", "", 3, 0)) << "nothing lives there";
    EXPECT_FALSE(GuanQiaManager::CreateGuanQiaByLieXi("没有这里", "", 3, 0));
}

TEST_F(SpecialEncounter, NoRaidBossComesTwiceIntoTheLostRealm) {
    const auto realm = Fight("迷失幻境", "4_2_副本·腐化寄生,副本·排除异己");
    EXPECT_EQ(Sizes(*realm), "6 7 7 8 8 9 9 10 10 11 11 12 12 13 13 13 13 13 13 13");
    EXPECT_EQ(Str(realm->GNanDu, " ", realm->GQiangDu, " ", realm->GYaoSuList.size()), "4 2 2");
    std::map<std::string, int> left;
    for (const auto& boss : GuanQiaCatalogue::CreateHeroFenBuList("团队", GuaiWu::首领))
        ++left[boss->HName_Base + boss->HName];
    int bosses = 0, seldom = 0;
    ForEach(*realm, [&](const Enemy& enemy, int wave) {
        seldom += enemy.HGaiLv > 0;
        EXPECT_EQ(enemy.HPinZhi, enemy.HGuaiWuType == GuaiWu::首领 ? 6 : 5);
        if (enemy.HGuaiWuType != GuaiWu::首领) return;
        EXPECT_GE(--left[enemy.HName_Base + enemy.HName], 0) << enemy.HName;
        ++bosses;
        EXPECT_TRUE(enemy.HSkillZhuDong_one.ends_with(Str("_", wave)));
    });
    EXPECT_EQ(bosses, 20);
    EXPECT_GT(seldom, 0) << "who hardly ever comes at home";
    EXPECT_TRUE(Fight("迷失幻境", "1_0_")) << "without elements";
    EXPECT_FALSE(Fight("迷失幻境", "1_0"));
}

TEST_F(SpecialEncounter, ATrialOfBloodIsADungeonMadeHarder) {
    for (int i = 0; i < 30; ++i) {
        const auto trial = Fight("血脉试炼", "灰狼");
        EXPECT_TRUE(trial->GName.ends_with("_血脉试炼"));
        EXPECT_FALSE(trial->GName.starts_with("地窖下的地窖"));
        EXPECT_EQ(Str(trial->GLevel, " ", trial->GNanDu_real, " ", trial->GDesc), "61 6 灰狼");
        EXPECT_GT(trial->GNanDu, 6);
        EXPECT_TRUE(trial->GuanQiaDiaoLuoList.empty());
    }
}

TEST_F(SpecialEncounter, CorruptionStrengthensEverybody) {
    const auto plain = Fight("月井倒影"), corrupted = Fight("月井倒影_腐化");
    EXPECT_EQ(Sizes(*corrupted), Sizes(*plain));
    EXPECT_EQ(corrupted->GuanQiaDiaoLuoList.size(), 6u);
    int elites = 0;
    ForEach(*corrupted, [&](const Enemy& enemy, int) {
        const bool isElite = enemy.HPinZhi == 6;
        elites += isElite;
        EXPECT_EQ(Str(enemy.HLevel, " ", enemy.HGuaiWuType), isElite ? "62 4" : "61 5");
        EXPECT_GE(enemy.HJiaCheng, isElite ? 4 : 2);
    });
    EXPECT_GT(elites, 0);
    const auto shareOf = [](const auto& dungeon) { return dungeon->GRecordList[0]->RGuaiWuFenBuList[0]->HXue_share; };
    EXPECT_LT(shareOf(corrupted), shareOf(plain)) << "nobody would beat whole ones";
    EXPECT_FALSE(Fight("没有这个副本_腐化"));
}

}  // namespace
