#include "game/world/MapQuYuMsg.h"

#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "game/Slot.h"
#include "game/goods/GoodsCreate.h"
#include "game/player/User_OtherManager.h"
#include "game/works/WorkManager.h"
#include "game/world/GuanQiaFuBen.h"
#include "game/world/MapManager.h"
#include "game/world/ShiLiManager.h"
#include "model/Goods.h"
#include "model/Map.h"
#include "model/Work.h"

namespace {

class Region : public Slot {
protected:
    static std::string Told(const QuYu& region) { return MyTool::RemoveStripHtml(MapManager::GetQuQuShowMsg(region)); }
    static List<Ref<Map::NPCModel>> People(int count) {
        List<Ref<Map::NPCModel>> people;
        for (int i = 1; i <= count; ++i) people.push_back(New<Map::NPCModel>({.NPCName = Str("甲", i)}));
        return people;
    }
};

TEST_F(Region, IsToldInLines) {
    QuYu region = {.QName = "风车坡",
                   .QMapName = "晨钟平原",
                   .QLevel_avg = 6,
                   .QNPCList = People(5),
                   .QJianZhuFenBu = "磨坊,告示",
                   .QTanSuoObjList = {New<TanSuoObj_Base>({.TName = "钟绳井"})},
                   .QZiYuanFenBuStr = "草药_35,_1,石头,没有的东西_3",
                   .QMapLianJie = "没有的地方,桅杆镇"};
    EXPECT_EQ(Told(region),
              "名称：风车坡    "
              "所属地图：晨钟平原\n建筑：磨坊,告示\nNPC：甲1,甲2,甲3,甲4,甲5\n怪物：\n等级：6\n资源：银铃草_35\n"
              "副本：钟绳井\n连接：晾船滩 桅杆镇");
    region.QCityLevel = 1;
    region.QNPCList = People(6);
    region.QZiYuanFenBuStr = region.QMapLianJie = region.QJianZhuFenBu = "";
    region.QTanSuoObjList.clear();
    EXPECT_EQ(Told(region), "名称：风车坡    所属地图：晨钟平原\nNPC：甲1,甲2,甲3,甲4,甲5[略]\n资源：无");
}

TEST_F(Region, IsCalledByItsNameInColour) {
    EXPECT_EQ(MapManager::GetQuYuShowName("晨钟城"), "<color=#AE00AE>晨钟城</color>");
    EXPECT_EQ(MapManager::GetQuYuNameShowWithMap("风车坡"),
              "<color=#003D79>晨钟平原</color> <color=#A23400>风车坡</color>");
    EXPECT_EQ(MapManager::GetQuYuNameShowWithMap("没有的地方"), "");
    EXPECT_EQ(MyTool::RemoveStripHtml(MapManager::GetMapNameShow("晨钟平原", true, true)), "晨钟平原 L5 - 10");
}

TEST_F(Region, IsCalledSomethingElseWhileNamesAreConverted) {
    const auto names = [] {
        return List<Text>{MapManager::GetMapNameShow("晨钟平原", true, true), MapManager::GetQuYuShowName("晨钟城"),
                          GuanQiaManager::GetFuBenShowName("最深的一炉"), ShiLiManager::GetShiLiShowName("晨钟城")};
    };
    const auto plain = names();
    currCunDang.currUserObj->UIsZhuanHuan = 1;
    const auto converted = names();
    for (size_t i = 0; i < plain.size(); ++i) EXPECT_NE(plain[i], converted[i]);
    EXPECT_EQ(MyTool::RemoveStripHtml(converted[1]), MyTool::RemoveStripHtml(converted[3]));
    EXPECT_TRUE(converted[0].ends_with(" - <color=#003D79>10</color>"));
}

TEST_F(Region, BearsANote) {
    EXPECT_TRUE(MapManager::ReadQuYuBeiZhuList().IsNull());
    Change<&CunDang::list_QuYuBeiZhu>();  // all that the handler still adds is saved too
    MapManager::ReadQuYuBeiZhuList().push_back(New<QuYuBeiZhu>({"风车坡", "磨坊主欠我两袋面"}));
    Reopen();
    ASSERT_EQ(MapManager::ReadQuYuBeiZhuList().size(), 1u);
    EXPECT_EQ(MapManager::ReadQuYuBeiZhuList()[0]->QBeiZhu, "磨坊主欠我两袋面");
}

TEST_F(Region, ScrollsAreFoundOnlyForWorksThatCanBeTaken) {
    User_OtherManager::ReadUser_OtherObj();
    EXPECT_TRUE(WorkManager::CheckCanGetRenWuJuanZhou("一张犁"));
    currCunDang.list_goods_baoguo = {GoodsManager::CreateGoodsObjByWorkJuanZhou("一张犁", "", "犁把")};
    EXPECT_EQ(currCunDang.list_goods_baoguo[0]->GName, "犁把");
    EXPECT_FALSE(WorkManager::CheckCanGetRenWuJuanZhou("一张犁"));
    currCunDang.list_work = {New<Work>({.WName = "两张犁"})};
    User_OtherManager::AddWorkName("三张犁");
    for (const char* work : {"两张犁", "三张犁"}) EXPECT_FALSE(WorkManager::CheckCanGetRenWuJuanZhou(work));
}

}  // namespace
