#include "model/JunTuanZhuDi.h"

#include "core/MyTool.h"
#include "game/Slot.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/player/UserSettings.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "model/Goods.h"

namespace {

class LegionBase : public Slot {
protected:
    static std::string Bill(const char* building, int level) {
        List<Text> lines;
        for (const auto& gObj : JunTuanZhuDiManager::GetJianZhuShengJiGoodsList(building, level))
            lines.push_back(Str(gObj->GName, gObj->GCount));
        return MyTool::JoinStr(lines);
    }
};

TEST_F(LegionBase, ABuildingsBillGrowsWithItsLevel) {
    EXPECT_EQ(Bill("聚义厅", 0), "首领之血3,英勇徽章2,黑曜母矿4,龙皮4");
    EXPECT_EQ(Bill("聚义厅", 3), "首领之血12,英勇徽章8,黑曜母矿16,龙皮16");
    EXPECT_EQ(Bill("野外传送阵", 1), "金币20000,黑曜母矿120,月泪草80,符文布160,硬甲皮200");
    EXPECT_EQ(Bill("军团大门", 1), "");
    for (const auto& building : JunTuanZhuDiManager::CreateJunTuanZhuDiJianZhuListAll())
        EXPECT_EQ(JunTuanZhuDiManager::GetJianZhuShengJiGoodsList(building->JName, 0).size(),
                  building->JLevel_max > 1 ? 4u : 0u)
            << building->JName;
}

TEST_F(LegionBase, ABuildingRisesByOneLevelForItsBill) {
    const auto give = [](std::string_view name, int count) {
        Change<&CunDang::list_goods_baoguo>().push_back(GoodsManager::CreateGoodsObjByGNameBase(name, count));
    };
    EXPECT_NE(JunTuanZhuDiManager::ShengJi("军团传送阵").Do(), "") << "without a base";
    JunTuanZhuDiManager::CreateJunTuanZhuDiObj("老河湾");
    for (const char* name : {"首领之血", "死灵精华", "幻影之尘", "龙血藤"}) give(name, 20);
    EXPECT_EQ(JunTuanZhuDiManager::GetChuanSongZhenMax(), 0);
    const Action first = JunTuanZhuDiManager::ShengJi("军团传送阵");
    EXPECT_EQ(first.Do(), "");
    EXPECT_NE(first.Do(), "") << "the next level has a price of its own";
    EXPECT_EQ(JunTuanZhuDiManager::ShengJi("军团传送阵").Do(), "");
    EXPECT_EQ(GoodsManager::GetGoodsCountByName("首领之血"), 20 - 2 - 4);
    EXPECT_EQ(JunTuanZhuDiManager::GetChuanSongZhenMax(), 1);
    for (const char* name : {"军团传送阵", "军团大门", "没有的塔"})
        EXPECT_NE(JunTuanZhuDiManager::ShengJi(name).Do(), "") << name;
    EXPECT_EQ(GoodsManager::GetGoodsCountByName("首领之血"), 14);
    EXPECT_EQ(JunTuanZhuDiManager::ShengJi("军团仓库").Do(), "所需要材料不足！");
}

TEST_F(LegionBase, ASmithIsNoBetterThanTheSmithy) {
    UserManager::ReadUserSetList();
    JunTuanZhuDiManager::CreateJunTuanZhuDiObj("老河湾");
    JunTuanZhuDiManager::AddJunTuanZhuDiJianZhuLevel("军团铁匠铺");
    for (const char* name : {"首领之血", "异变之石", "高级蓝色宝石", "高级绿色宝石"})
        Change<&CunDang::list_goods_baoguo>().push_back(GoodsManager::CreateGoodsObjByGNameBase(name, 99));
    EXPECT_EQ(JunTuanZhuDiManager::GaiLiangGongYi().Do(), "");
    EXPECT_EQ(JunTuanZhuDiManager::GetGongYi(), 1);
    EXPECT_NE(JunTuanZhuDiManager::GaiLiangGongYi().Do(), "");
    EXPECT_EQ(GoodsManager::GetGoodsCountByName("首领之血"), 95);
}

TEST_F(LegionBase, ArraysStandInTheOpenOnly) {
    JunTuanZhuDiManager::CreateJunTuanZhuDiObj("老河湾");
    JunTuanZhuDiManager::AddNewChuanSongZhen("风车坡");
    EXPECT_EQ(JunTuanZhuDiManager::CheckChuanSongZhen("晨钟城"), "不能在城镇中建立传送点！");
    EXPECT_EQ(JunTuanZhuDiManager::CheckChuanSongZhen("老河湾"), "所建立的区域已经拥有传送点！");
    EXPECT_EQ(JunTuanZhuDiManager::CheckChuanSongZhen("风车坡"), "所建立的区域已经拥有传送点！");
    EXPECT_EQ(JunTuanZhuDiManager::CheckChuanSongZhen("弃犁荒地"), "");
}

TEST_F(LegionBase, ArraysStayWhenItMoves) {
    JunTuanZhuDiManager::AddNewChuanSongZhen("风车坡");
    EXPECT_FALSE(currCunDang.currJunTuanZhuDi);
    JunTuanZhuDiManager::CreateJunTuanZhuDiObj("老河湾");
    for (const char* region : {"风车坡", "老河湾", "风车坡", "弃犁荒地", "借种仓"})
        JunTuanZhuDiManager::AddNewChuanSongZhen(region);
    JunTuanZhuDiManager::DelChuanSongZhen("弃犁荒地");
    JunTuanZhuDiManager::ChangeJunTuanZHuDiQuYu("借种仓");
    Reopen();
    JunTuanZhuDiManager::ReadJunTuanZhuDiObj();
    EXPECT_EQ(currCunDang.currJunTuanZhuDi->JQuYuName, "借种仓");
    EXPECT_EQ(MyTool::JoinStr(currCunDang.currJunTuanZhuDi->JChuanSongQuYuList), "风车坡,借种仓");
}

TEST_F(LegionBase, ItsBuildingsFollowTheTable) {
    JunTuanZhuDiManager::CreateJunTuanZhuDiObj("老河湾");
    JunTuanZhuDiManager::GetJianZhuModelByJName("军团传送阵")->JLevel = 3;
    JunTuanZhuDiManager::GetJianZhuModelByJName("聚义厅")->JName = "早就拆了的塔";
    for (int i = 0; i < 9; ++i) JunTuanZhuDiManager::AddJunTuanZhuDiJianZhuLevel("军团仓库");
    Reopen();
    JunTuanZhuDiManager::ReadJunTuanZhuDiObj();
    EXPECT_EQ(currCunDang.currJunTuanZhuDi->JList_jianzhu.size(), 10u);
    EXPECT_EQ(JunTuanZhuDiManager::GetJianZhuModelByJName("军团传送阵")->JLevel, 2);
    EXPECT_EQ(JunTuanZhuDiManager::GetJianZhuModelByJName("聚义厅")->JLevel, 0);
    EXPECT_EQ(JunTuanZhuDiManager::GetJianZhuModelByJName("军团仓库")->JLevel, 7);
}

}  // namespace
