// What stands in a region: what stays there, what the player sees, and what his works say to it.
#include "game/world/MapMuBiao.h"

#include <set>

#include "catalogues/Map_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "game/Slot.h"
#include "game/goods/GoodsCreate.h"
#include "game/player/DaoJiShiManager.h"
#include "game/player/UserSettings.h"
#include "game/player/User_OtherManager.h"
#include "game/world/MapBiaoJi.h"
#include "game/world/MapGuaiWu.h"
#include "game/world/MapJuJiDian.h"
#include "game/world/MapManager.h"
#include "game/world/MapMuBiaoCunDang.h"
#include "model/DaoJiShi.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/HeroRelated.h"
#include "model/JunTuanZhuDi.h"
#include "model/Map.h"
#include "model/Work.h"

namespace {

using Target = Ref<QuYuMuBiao>;

Ref<GuaiWuFenBuModel> Camp(const char* name, int size, int bonus = 0, const char* side = "") {
    return New<GuaiWuFenBuModel>({side, name, size, bonus, {"狼|恶狼_灰狼|瘦狼", "狼_!老狼"}});
}

class World : public Slot {
protected:
    World() {
        currCunDang.currUserObj->UZhenYing = "联盟";
        currCunDang.currUserObj->UQuYuName = "风车坡";
        DaoJiShiManager::ReadDaoJiShiList();
        UserManager::ReadUserSetList();
        User_OtherManager::ReadUser_OtherObj();
    }
    // Names, in order.
    static std::string Names(const List<Ref<QuYuMuBiao>>& list) {
        std::string names;
        for (const Target& target : list) names += Str(names.empty() ? "" : " ", target->MName);
        return names;
    }
    static std::string Stored() { return Names(currCunDang.list_QuYuMuBiao); }
};

TEST_F(World, TheBiggerACampTheMoreOfItIsAbout) {
    const QuYu region{.QName = "远坡", .QGuaiWuFenBuList = {Camp("狼群", 0), Camp("老狼群", 5, 2, "部落")}};
    const auto list = MapManager::CreateMuBiaoListFor_jujidian(region);
    EXPECT_EQ(Names(list), "游荡的狼群 游荡的老狼群 散乱的老狼群 聚集的老狼群 老狼群营地 老狼群老巢");
    const Target& lair = list.back();
    EXPECT_EQ(Str(lair->MNanDu, " ", lair->MNanDu_jujidian, " ", lair->MName_base, " ", lair->MZhenYing, " ",
                  lair->MQuYuName),
              "3 5 老狼群 部落 远坡");
    EXPECT_EQ(MapManager::GetSuiJiImgNoByGuaiDuiList({"狼_灰狼_兽99", "狼_!老狼_兽1"}), "兽99");
    EXPECT_EQ(MapManager::GetSuiJiImgNoByGuaiDuiList({"狼_!老狼_兽1"}), "");
}

TEST_F(World, ABeatenCampGrows) {
    const struct {
        const char *name, *becomes;  // with the bonus of a victory
    } cases[] = {
        {"游荡的营地守卫", "-"},
        {"散乱的营地守卫", "-"},
        {"聚集的营地守卫", "营地守卫老巢 营地守卫营地"},
        {"营地守卫营地", "营地守卫圣地 营地守卫老巢"},
        {"营地守卫老巢", "- 营地守卫圣地 营地守卫深渊Ⅰ"},
        {"营地守卫圣地", "- 营地守卫深渊Ⅰ 营地守卫深渊Ⅱ"},
        {"营地守卫深渊Ⅳ", "- 营地守卫深渊Ⅴ 营地守卫深渊Ⅵ"},
        {"营地守卫深渊Ⅴ", "- 营地守卫深渊Ⅵ"},
        {"营地守卫深渊Ⅵ", "- 营地守卫深渊Ⅶ"},
        {"营地守卫深渊Ⅶ", "-"},
    };
    for (const auto& [name, becomes] : cases) {
        const Target old =
            MapManager::CreateQuYuMuBiaoForJuJiDian("风车坡", name, "营地守卫", 1, 3, {"狼_灰狼"}, "", "");
        std::set<std::string> seen;
        for (int i = 0; i < 400; ++i) {
            const Target next = MapManager::TryCreateMuBiaoByMuBiaoOld(old, 16);
            seen.insert(next ? next->MName : "-");
        }
        EXPECT_EQ(MyTool::JoinStr(List<Text>(std::vector<Text>(seen.begin(), seen.end())), " "), becomes) << name;
    }
    const Target camp =
        MapManager::CreateQuYuMuBiaoForJuJiDian("风车坡", "聚集的狼", "狼", 3, 3, {"狼_灰狼"}, "", "部落");
    const Target lair = MapManager::TryCreateMuBiaoByMuBiaoOld(camp, 100);
    EXPECT_EQ(Str(lair->MName, " ", lair->MNanDu, " ", lair->MNanDu_jujidian, " ", lair->MZhenYing), "狼老巢 1 4 部落");
    camp->MType = "遇怪";
    EXPECT_FALSE(MapManager::TryCreateMuBiaoByMuBiaoOld(camp, 100));
    EXPECT_FALSE(MapManager::TryCreateMuBiaoByMuBiaoOld(nullptr, 100));
}

TEST_F(World, WhoeverStandsThereMayAttack) {
    currCunDang.list_QuYuMuBiao = {New<QuYuMuBiao>({.MName = "麦脚草"}),
                                   New<QuYuMuBiao>({.MName = "狼群深渊Ⅴ", .GuaiDuiStrList = {"狼_灰狼"}})};
    std::set<std::string> drawn;
    for (int i = 0; i < 100; ++i)
        if (const Target near = MapManager::DrawYuGuai()) drawn.insert(std::string(near->MName));
    EXPECT_EQ(drawn, (std::set<std::string>{"狼群深渊Ⅴ"}));
}

TEST_F(World, AHornCallsTheEnemysMonsters) {
    const Target called = MapManager::TryCreateMuBiaoByShenYuanHaoJiao(2, "");
    EXPECT_EQ(called->MName, called->MName_base + "深渊Ⅴ");
    EXPECT_EQ(Str(called->MNanDu, " ", called->MNanDu_jujidian, " ", called->MQuYuName), "7 10 风车坡");
    EXPECT_FALSE(MapManager::TryCreateMuBiaoByShenYuanHaoJiao(2, "没有这种怪"));
    MapManager::AddQuYuMuBiao(called);
    const Target second = MapManager::TryCreateMuBiaoByShenYuanHaoJiao(2, called->MName_base);
    const size_t count = currCunDang.list_QuYuMuBiao.size();
    MapManager::AddQuYuMuBiao(second);
    EXPECT_EQ(currCunDang.list_QuYuMuBiao.size(), count) << "it takes the place of the first";
    currCunDang.currUserObj->UQuYuName = "麦溪镇";
    EXPECT_FALSE(MapManager::TryCreateMuBiaoByShenYuanHaoJiao(2, ""));
}

TEST_F(World, ResourcesGrowByChanceAndLevel) {
    const QuYu region{
        .QName = "远坡", .QLevel_avg = 12, .QZiYuanFenBuStr = "草药_100,矿物_0,鱼群_100,_100,石头_100,宝箱_100"};
    EXPECT_EQ(Names(MapManager::CreateMuBiaoListFor_ziyuan(region)), "麦脚草 斑点鳟 旧木箱");
    std::set<std::string> herbs;
    for (int i = 0; i < 200; ++i) herbs.insert(MapManager::CreateMuBiaoObjFor_ziyuan("远坡", "草药", 60, false)->MName);
    EXPECT_EQ(herbs, (std::set<std::string>{"龙血藤", "黑莲花"}));
    for (int i = 0; i < 200; ++i)
        EXPECT_EQ(MapManager::CreateMuBiaoObjFor_ziyuan("远坡", "草药", 60, true)->MName, "龙血藤")
            << "what usually grows";
    EXPECT_FALSE(MapManager::CreateMuBiaoObjFor_ziyuan("远坡", "草药", 0, false));
    for (int level = 1; level <= 60; ++level) {
        const std::string vein = MapManager::CreateMuBiaoObjFor_ziyuan("远坡", "矿物", level, false)->MName;
        EXPECT_TRUE(vein.ends_with("矿石") || vein.ends_with("母矿")) << level << " " << vein;
    }
}

// A region that content has no word of: everything that is there comes from the test.
TEST_F(World, WhatStaysIsKeptByItsRegion) {
    QuYu region{.QName = "远坡",
                .QLevel_avg = 12,
                .QGuaiWuFenBuList = {Camp("狼群", 5)},
                .QZiYuanFenBuStr = "草药_100,宝箱_100"};
    const std::string camps = "游荡的狼群 散乱的狼群 聚集的狼群 狼群营地 狼群老巢";
    MapManager::TryShuaXinQuYuMuBiaoList(region);
    EXPECT_EQ(Stored(), "麦脚草 旧木箱 " + camps);
    EXPECT_EQ(DaoJiShiManager::GetDaoJiShiMinutesByKey("远坡_资源"), 4);
    EXPECT_EQ(DaoJiShiManager::GetDaoJiShiMinutesByKey("远坡_刷怪"), 6);

    // Nothing comes before its time; then chests go, and what is there already stays as it is.
    const Target herb = currCunDang.list_QuYuMuBiao[0], lair = currCunDang.list_QuYuMuBiao.back();
    MapManager::DelQuYuMuBiao(currCunDang.list_QuYuMuBiao[2]->Id);
    MapManager::TryShuaXinQuYuMuBiaoList(region);
    EXPECT_EQ(Stored(), "麦脚草 旧木箱 散乱的狼群 聚集的狼群 狼群营地 狼群老巢");
    DaoJiShiManager::AddDaoJiShi_mintues(-4);
    region.QZiYuanFenBuStr = "草药_100";
    MapManager::TryShuaXinQuYuMuBiaoList(region);
    EXPECT_EQ(Stored(), "麦脚草 散乱的狼群 聚集的狼群 狼群营地 狼群老巢");
    DaoJiShiManager::AddDaoJiShi_mintues(-2);
    region.QGuaiWuFenBuList[0]->GuaiDuiStrList.push_back("狼_新来的狼");
    MapManager::TryShuaXinQuYuMuBiaoList(region);
    EXPECT_FALSE(lair->GuaiDuiStrList.Contains("狼_新来的狼"));
    EXPECT_EQ(Stored(), "麦脚草 散乱的狼群 聚集的狼群 狼群营地 狼群老巢 游荡的狼群");
    EXPECT_EQ(MapManager::GetQuYuMuBiaoById(herb->Id), herb);
    EXPECT_EQ(MapManager::GetQuYuMuBiaoById(lair->Id), lair);

    // The party is elsewhere by now, and still nothing lands in the wrong region.
    MapManager::ReadQuYuMuBiaoList();
    const std::string mill = Stored();
    EXPECT_NE(mill.find("游荡的"), std::string::npos);
    MapManager::AddQuYuMuBiao(MapManager::CreateQuYuMuBiaoForJuJiDian("远坡", "狼群老巢", "狼群", 1, 4, {}, "", ""));
    Reopen();
    currCunDang.currUserObj = New<User>({.UQuYuName = "风车坡", .UZhenYing = "联盟"});
    MapManager::ReadQuYuMuBiaoList();
    EXPECT_EQ(Stored(), mill);
    currCunDang.currUserObj->UQuYuName = "远坡";
    MapManager::ReadQuYuMuBiaoList();
    EXPECT_EQ(Stored(), "麦脚草 散乱的狼群 聚集的狼群 狼群营地 游荡的狼群 狼群老巢");

    region.QCityLevel = 1;
    MapManager::ChongZhiMuBiaoListAllForQuYu(region);
    EXPECT_EQ(currCunDang.list_QuYuMuBiao.size(), 6u) << "a settlement stays as it is";
    region.QCityLevel = -1;
    MapManager::ChongZhiMuBiaoListAllForQuYu(region);
    EXPECT_EQ(Stored(), camps);
}

TEST_F(World, LostTargetsComeBackAtOnce) {
    MapManager::ReadQuYuMuBiaoList();
    CunDangManager::Commit();
    std::filesystem::remove(Folder() / MyTool::GetSavePath("cundang1", "area", "list_QuYuMuBiao_风车坡"));
    MapManager::ReadQuYuMuBiaoList();
    EXPECT_FALSE(currCunDang.list_QuYuMuBiao.empty());
}

TEST_F(World, ThePlayerSeesAllThatStandsThere) {
    UserManager::SaveUserSet(Setting::邪能裂隙所在的区域, "远坡");
    UserManager::SaveUserSet(Setting::邪能裂隙所限定的种族, "人类,兽人");
    currCunDang.currJunTuanZhuDi = New<JunTuanZhuDi>({.JQuYuName = "远坡"});
    currCunDang.list_xiyou = {New<HXiYouModel>({.XQuYuName = "远坡", .XHeroName = "走来走去", .XIsMove = 1}),
                              New<HXiYouModel>({.XQuYuName = "远坡", .XHeroName = "不动"})};
    const auto pickUp = New<WorkGoods>(
        {.GetWay = "目标拾取", .GetQuYu = "远坡", .ShiQuMuBiaoName = "破箱子", .XGName = "旧信", .XGCount_need = 1});
    currCunDang.list_work = {
        New<Work>({.Id = "a", .WType = "开启", .WName = "甲", .WList_Goods = {pickUp}}),
        New<Work>(
            {.Id = "b", .WType = "清剿", .WToQuYu = "远坡", .WToNPC = "?脚印", .WGuanQiaName = "任务_磨坊里的影子"}),
    };
    const QuYu region{.QName = "远坡",
                      .QCityLevel = 1,
                      .QShiLi = "晨钟骑士团",
                      .QNPCList = {New<Map::NPCModel>({.NPCName = "阿三"}),
                                   New<Map::NPCModel>({.NPCName = "掌柜", .NPCJianZhuName = "酒馆"})},
                      .QJianZhuFenBu = "酒馆,铁匠铺",
                      .QTanSuoObjList = {New<TanSuoObj_Base>({.TName = "地窖下的地窖"}),
                                         New<TanSuoObj_Base>({.TName = "没有这个副本"})},
                      .QMapLianJie = "风车坡"};
    MapManager::TryShuaXinQuYuMuBiaoList(region);
    MapManager::AddQuYuMuBiao(New<QuYuMuBiao>({.Id = "x", .MQuYuName = "远坡", .MType = "遇怪", .MName = "打过的"}));
    MapManager::AddQuYuMuBiao(New<QuYuMuBiao>({.Id = "y", .MQuYuName = "远坡", .MType = "资源点", .MName = "麦脚草"}));
    const std::string all =
        "酒馆 铁匠铺 阿三 脚印 破箱子 走来走去 地窖下的地窖 邪能裂隙 路标 军团驻地 告示 邮箱 麦脚草";
    EXPECT_EQ(Names(MapManager::CreateQuYuMuBiaoListByQObj(region)), all);

    // In hand, nobody looks for it any more.
    const auto letter = GoodsManager::CreateGoodsObjByGNameBase("任务品", 1);
    letter->GName = "旧信";
    currCunDang.list_goods_baoguo = {letter};
    EXPECT_EQ(Names(MapManager::CreateQuYuMuBiaoListByQObj(region)).find("破箱子"), std::string::npos);

    // A quest point stands in its encounter's own region, until the work is done.
    const auto mill = Map_BaseManager::CreateQuYuObjDetailByName("风车坡");
    const auto count = [&] {
        int found = 0;
        for (const Target& target : MapManager::CreateQuYuMuBiaoListByQObj(*mill))
            if (target->MType == "任务点_清剿") found += target->Id == "b" && target->MName == "任务_磨坊里的影子";
        return found;
    };
    const auto kill = New<WorkJiSha>({.XName = "坡顶寒鸦", .XCount_need = 2});
    currCunDang.list_work[1]->WList_JiSha = {kill};
    EXPECT_EQ(count(), 1);
    currCunDang.list_work[1]->WList_Goods = {pickUp};
    EXPECT_EQ(count(), 1);
    currCunDang.list_work[1]->WList_Goods = {};
    kill->XCount_done = 2;
    EXPECT_EQ(count(), 0);
}

TEST_F(World, RoutesBeginAtTheirEnds) {
    const auto facility = [](const char* region, const char* name) {
        for (const Target& target :
             MapManager::CreateQuYuMuBiaoListByQObj(*Map_BaseManager::CreateQuYuObjDetailByName(region)))
            if (target->MName == name) return std::string(target->MDesc);
        return std::string("-");
    };
    const std::string pier = facility("挂贝镇", "码头");
    for (const char* end : {"渡叶镇", "吊臂镇"})
        EXPECT_NE(pier.find(Str("\n可到达 ", MapManager::GetQuYuNameShowWithMap(end))), std::string::npos) << pier;
    EXPECT_EQ(facility("晨钟城", "码头"), "-");
    EXPECT_NE(facility("晨钟城", "飞行点"), "-");
    EXPECT_EQ(facility("战鼓城", "飞行点"), "-") << "the other side's";
}

TEST_F(World, TheLegionsBaseEndsWithItsLastBuilding) {
    EXPECT_TRUE(MapManager::CreateQuYuMuBiaoListByJunTuanZhuDi().empty());
    currCunDang.currJunTuanZhuDi = New<JunTuanZhuDi>();
    EXPECT_TRUE(MapManager::CreateQuYuMuBiaoListByJunTuanZhuDi().empty());
    using Building = JianZhuModel;
    currCunDang.currJunTuanZhuDi->JList_jianzhu = {New<Building>({"仓库", "仓库", 3, 5}),
                                                   New<Building>({"大门", "大门", 0, 1})};
    const auto list = MapManager::CreateQuYuMuBiaoListByJunTuanZhuDi();
    EXPECT_EQ(Names(list), "仓库 铁匠铺 工匠大厅 大门");
    EXPECT_EQ(MapManager::GetMuBiaoNameShow(*list[0], ""),
              "<color=#BB3D00>仓库</color><color=#4F4F4F>L<color=#003D79>3</color></color>");
    EXPECT_EQ(MapManager::GetMuBiaoNameShow({.MType = "建筑", .MName = "酒馆"}, "#006000"),
              "<color=#006000>酒馆</color>");
    EXPECT_EQ(MapManager::GetMuBiaoNameShow({.MType = "没有", .MName = "甲"}, ""), "<color=>甲</color>");
    EXPECT_EQ(MapManager::GetMuBiaoNameShow({.MType = "副本", .MName = "鼓膛"}, "#006000"),
              "<color=#FF0000>鼓膛</color>");
}

TEST_F(World, TargetsTellWhatTheWorksWant) {
    currCunDang.list_work = {
        New<Work>({.WSort = "悬赏",
                   .WType = "猎杀",
                   .WToQuYu = "风车坡",
                   .WToNPC = "收尾人",
                   .WList_JiSha = {New<WorkJiSha>({.XQuYu = "风车坡", .XName = "瘦狼", .XCount_need = 1})}}),
        New<Work>({.WType = "对话",
                   .WToQuYu = "风车坡",
                   .WList_DuiHua = {New<WorkDuiHua>({.NPCQuYu = "风车坡", .NPCName = "?说书的"})}}),
    };
    Text side;
    const auto mark = [&](const char* type, const char* name, const List<Text>& givers = {}) {
        return MapManager::GetMuBiaoShowImgType({.MZhenYing = side,
                                                 .MQuYuName = "风车坡",
                                                 .MType = type,
                                                 .MName = name,
                                                 .GuaiDuiStrList = {"狼|恶狼_灰狼|瘦狼", "狼_!老狼"}},
                                                {}, {}, givers);
    };
    EXPECT_EQ(mark("聚集点", "游荡的狼群"), 1);
    side = currCunDang.currUserObj->UZhenYing;
    EXPECT_EQ(mark("聚集点", "游荡的狼群"), 1) << "his own side's, too";
    side = "";
    EXPECT_EQ(mark("任务点_清剿", "任务_甲"), 1);
    currCunDang.list_work[0]->WList_JiSha.push_back(
        New<WorkJiSha>({.XQuYu = "风车坡", .XName = "蒙皮学徒", .XCount_need = 1}));
    EXPECT_EQ(mark("副本", "鼓膛"), 0) << "who is wanted inside";
    currCunDang.list_work[0]->WList_JiSha.pop_back();
    EXPECT_EQ(mark("NPC", "收尾人"), 0);
    EXPECT_EQ(mark("NPC", "说书的"), 2);
    EXPECT_EQ(mark("NPC", "说书的", {"说书的"}), 2);
    EXPECT_EQ(mark("NPC", "发愁的", {"发愁的"}), 1);
    const auto markInn = [](const List<Text>& takers) {
        return MapManager::GetMuBiaoShowImgType({.MQuYuName = "麦溪镇", .MType = "建筑", .MName = "旅店"}, {}, takers,
                                                {"赶集的黄两筐"});
    };
    EXPECT_EQ(markInn({"说书的"}), 1);
    EXPECT_EQ(markInn({"旅店老板娘沈麦"}), 2);
    EXPECT_EQ(mark("建筑", "告示"), 1);
    EXPECT_EQ(mark("建筑", "飞行点"), 1);
    User_OtherManager::AddFeiXingDian("风车坡");
    EXPECT_EQ(mark("建筑", "飞行点"), 0);
    currCunDang.list_work[0]->WList_JiSha[0]->XCount_done = 1;
    currCunDang.list_work[1]->WList_JiSha = {New<WorkJiSha>({.XQuYu = "风车坡", .XName = "老狼", .XCount_need = 1})};
    EXPECT_EQ(mark("聚集点", "游荡的狼群"), 0) << "nobody can tell whether a rare one is there";
    EXPECT_EQ(mark("NPC", "收尾人"), 2);
    EXPECT_EQ(mark("建筑", "告示"), 2);
}

TEST_F(World, KnowsWhoLivesThere) {
    const QuYu region{.QZhenYing = "联盟",
                      .QLevel_avg = 9,
                      .QGuaiWuFenBuList = {Camp("狼群", 1), Camp("又是狼群", 1),
                                           New<GuaiWuFenBuModel>({"联盟", "卫兵", 1, 0, {"强盗_卫兵_人型1"}}),
                                           New<GuaiWuFenBuModel>({"", "没有的", 1, 0, {"没有的模型_甲"}})},
                      .QNPCList = {New<Map::NPCModel>({.NPCName = "阿三", .NPCImg_no = "人型3"})}};
    EXPECT_EQ(MyTool::JoinStr(MapManager::GetGuaiWuNameListByQuYuObj(region, false)), "灰狼,瘦狼,甲");
    EXPECT_EQ(MyTool::JoinStr(MapManager::GetGuaiWuNameListByQuYuObj(region, true)), "灰狼,瘦狼,!老狼,甲");
    const auto enemies = MapManager::GetGuaiWuFenBuStrByQuYuObj_all(region);
    ASSERT_EQ(enemies.size(), 5u) << "not whom no template has";
    EXPECT_EQ(Str(enemies[1]->HName, " ", enemies[1]->HLevel, " ", enemies[4]->HImg_no), "!老狼 9 人型1");
    EXPECT_FALSE(enemies[0]->HImg_no.empty()) << "the template's own";
    EXPECT_EQ(MapManager::GetGuaiWuFenBuStrByQuYuObj(region, 3).size(), 3u);
    EXPECT_EQ(MapManager::GetNpcImgNoByNPCNameAndQuYuObj(region, "阿三"), "人型3");
    EXPECT_EQ(MapManager::GetNpcImgNoByNPCNameAndQuYuObj(region, "阿四"), "");
    EXPECT_EQ(MapManager::GetNpcImgNoByNPCNameAndQuYuName("没有这里", "阿三"), "");
}

TEST_F(World, MonstersAreFoundInTheOpenCountry) {
    List<Text> found;
    while (const auto region = MapManager::GetSuiJiQuYuNameHasGuaiWu("晨钟平原", found)) {
        EXPECT_LE(region->QCityLevel, 0) << region->QName;
        EXPECT_NE(region->QZhenYing, "联盟") << region->QName;
        EXPECT_FALSE(MapManager::GetGuaiWuNameListByQuYuObj(*region, false).empty()) << region->QName;
        found.push_back(region->QName);
    }
    EXPECT_GE(found.size(), 3u);
    EXPECT_TRUE(found.Contains("风车坡"));
    EXPECT_TRUE(MapManager::GetSuiJiQuYuNameHasGuaiWu(""));
    EXPECT_FALSE(MapManager::GetSuiJiQuYuNameHasGuaiWu("没有这张图"));
}

// A new player of each side walks everywhere once.
TEST_F(World, EveryRegionIsReadyForItsFirstVisit) {
    for (const char* side : {"联盟", "部落"}) {
        CunDangManager::Forget(CunDangManager::currCunDangName);  // nothing of the other side's
        currCunDang = CunDang();
        currCunDang.currUserObj = New<User>({.UZhenYing = side});
        currCunDang.list_UserSet = UserManager::CreateUserSetListAll();
        int regions = 0;
        for (const auto& map : Map_BaseManager::CreateMapListAll())
            for (const auto& row : Map_BaseManager::CreateMapQuYuListByMapName(map->MName)) {
                currCunDang.currUserObj->UQuYuName = row->QName;
                MapManager::ReadQuYuMuBiaoList();
                const auto region = Map_BaseManager::CreateQuYuObjDetailByName(row->QName);
                const auto list = MapManager::CreateQuYuMuBiaoListByQObj(*region);
                std::set<std::string> names;
                for (const Target& target : list) {
                    EXPECT_EQ(target->MQuYuName, row->QName) << target->MName;
                    EXPECT_TRUE(names.insert(Str(target->MType, target->MName)).second) << row->QName << target->MName;
                    EXPECT_FALSE(target->MName.empty() || target->MImg_path.ends_with('/'))
                        << row->QName << target->MName;
                }
                ++regions;
            }
        EXPECT_GT(regions, 700);
    }
}

}  // namespace
