#include "catalogues/GuanQiaCatalogue.h"

#include <gtest/gtest.h>

#include <tuple>

#include "core/CunDang.h"
#include "model/GuanQia.h"
#include "model/User.h"
#include "model/Work.h"

TEST(Encounter, IsBuiltWithWavesEnemiesAndDrops) {
    const auto mill = GuanQiaCatalogue::CreateGuanQiaByName("任务_磨坊里的影子", 2);
    EXPECT_EQ(mill->GType, "任务点");
    EXPECT_EQ(mill->GQuYuName, "风车坡");
    EXPECT_EQ(mill->GNanDu, 3) << "its own difficulty and the bonus";
    ASSERT_EQ(mill->GRecordList.size(), 2);
    EXPECT_EQ(mill->GRecordList[1]->ROrder, 2);
    const auto& boss = *mill->GRecordList[1]->RGuaiWuFenBuList.back();
    EXPECT_EQ(boss.HName_Base, "强盗");
    EXPECT_EQ(boss.HGuaiWuType, 2);
    EXPECT_EQ(boss.HLevel, mill->GLevel) << "no level of its own";

    const auto cellar = GuanQiaCatalogue::CreateGuanQiaByName("地窖下的地窖", 0);
    EXPECT_EQ(cellar->GRecordList[1]->GDiaoLuoList[0]->DName, "旧木箱");
    EXPECT_EQ(cellar->GuanQiaDiaoLuoList[0]->DName, "初级经验卷轴");
    EXPECT_FALSE(GuanQiaCatalogue::CreateGuanQiaByName("磨坊里的影子", 0));
}

// How strong reset attributes become is read off these.
TEST(Encounter, RaidsHaveTheirStrengthAndDifficulty) {
    const std::tuple<const char*, int, int> raids[] = {
        {"不归院冰库", 5, 5},   {"不归院查房廊", 5, 4}, {"不归院缝合室", 5, 3}, {"不归院药圃", 5, 2},
        {"不归院绷带房", 5, 1}, {"敲门神庙", 4, 2},     {"大灶烟囱", 3, 2},
    };
    for (const auto& [name, strength, difficulty] : raids) {
        const auto raid = GuanQiaCatalogue::CreateGuanQiaByName(name, 0);
        EXPECT_EQ(raid->GQiangDu, strength) << name;
        EXPECT_EQ(raid->GNanDu, difficulty) << name;
        EXPECT_EQ(raid->GYaoSuList.size(), 1u) << name;
    }
}

TEST(Encounter, BossesBringSkillsOfTheirOwn) {
    const auto tower = GuanQiaCatalogue::CreateGuanQiaByName("税署总楼", 0);
    const auto& head = *tower->GRecordList[2]->RGuaiWuFenBuList.back();
    EXPECT_EQ(head.HName, "署长");
    EXPECT_TRUE(head.HSkillNameStr_ZhuDong.starts_with("#毁灭之握,#")) << head.HSkillNameStr_ZhuDong;
    EXPECT_TRUE(head.HSkillNameStr_BeiDong.starts_with("#末日印记,#")) << head.HSkillNameStr_BeiDong;
    EXPECT_EQ(head.HSkillZhuDong_two, "力量衰竭_8");
    EXPECT_EQ(tower->GRecordList[2]->RGuaiWuFenBuList[0]->HSkillNameStr_ZhuDong, "")
        << "its guards fight as their model";
}

TEST(Encounter, ABountysBossWaitsWhereTheWorkSays) {
    const auto region = [] { return GuanQiaCatalogue::CreateGuanQiaByName("任务_通缉旧园丁", 0)->GQuYuName; };
    EXPECT_EQ(region(), "");
    currCunDang.list_work = {
        New<Work>({.WName = "通缉旧园丁", .WList_Goods = {New<WorkGoods>({.GetQuYu = "低语林"})}})};
    EXPECT_EQ(region(), "低语林");
    currCunDang.list_work.clear();
}

TEST(Encounter, OfAWorkIsWhatThePlayersSideWasTold) {
    for (const auto& [side, says] :
         {std::pair{"联盟", "别挡着，就差这一垄！"}, {"部落", "少一个！上回那位借过先生呢？"}}) {
        currCunDang.currUserObj = New<User>({.UZhenYing = side});
        const auto field = GuanQiaCatalogue::CreateGuanQiaByName("任务_割空气的骸骨", 0);
        EXPECT_EQ(field->GRecordList.back()->RGuaiWuFenBuList.back()->HDialog_str, says) << side;
    }
    currCunDang.currUserObj = {};
}
