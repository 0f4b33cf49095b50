// Ways to travel that are panels of their own.
#include <algorithm>

#include "catalogues/GuanQiaCatalogue.h"
#include "engine/Search.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserLists.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "game/player/User_OtherManager.h"
#include "game/works/WorkTiJiao.h"
#include "game/works/Work_BaseManager.h"
#include "game/world/MapJuJiDian.h"
#include "game/world/MapLuJing.h"
#include "game/world/MapManager.h"
#include "game/world/MapMuBiaoCunDang.h"
#include "model/ComModel.h"
#include "model/GuanQia.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/TanSuo.h"
#include "model/Work.h"
#include "ui/AtHub.h"
#include "ui/framework/dialogs/Image_content_background.h"
#include "ui/panels/map/Image_map.h"
#include "ui/panels/map/Panel_ChaoJiLuShi.h"
#include "ui/panels/map/Panel_Map.h"
#include "ui/panels/map/Panel_MapSelect.h"
#include "ui/panels/map/Panel_Map_ChuanSong.h"

namespace {

using TravelTest = AtHub;

TEST_F(TravelTest, AWalkIsPaidRegionByRegionAndEndsWhereSomethingIsWanted) {
    Panel_Main& hub = Come("借种仓");
    MapManager::AddQuYuMuBiao(MapManager::CreateMuBiaoObjFor_ziyuan("借种仓", "鱼群", 10, false));
    UserManager::SaveUserSet(Setting::移动遇以下资源停留, "鱼货");
    hub.DoChuanSong("麦溪镇", true, 0);
    const int& energy = HeroManager::GetHeroSaveZhuJue()->HJingLi;
    Object& walk = Stage::Root().Child("Main/Panel_Map_Move");

    MapManager::SetLuJing(MapManager::GetLuJingListByQuYu("麦溪镇", "茶客坡脚"));
    hub.DoMove();
    Pass(0.5);
    Tap(In("Panel_Map_Move", "comButton_zanting"));
    EXPECT_EQ(energy, 94);  // paid as one sets out, and again after a halt
    hub.DoMove();
    Pass(20);
    EXPECT_FALSE(walk.IsActive());
    EXPECT_EQ(currCunDang.list_lujing_move, (List<Text>{"借种仓", "歇牛林", "茶客坡脚"}));
    EXPECT_EQ(energy, 84);
    hub.DoMove();
    Pass(20);
    EXPECT_EQ(currCunDang.currUserObj->UQuYuName, "茶客坡脚");
    EXPECT_FALSE(MapManager::HasLuJing());
}

// The sheet of what is done opens on the march, too, which waits for its reader.
TEST_F(TravelTest, WhoeverLooksForAWorksPlaceWhereHeStandsGoesOnMarching) {
    UserManager::SaveUserSet(Setting::自动任务弹窗, "开启");
    Panel_Main& hub = Come("风车坡");
    WorkManager::AddWorkObj(*Work_BaseManager::CreateWorkByName("不能答的问话"));
    MapManager::SetLuJing({"风车坡", "麦溪镇", "老河湾"});
    hub.DoMove();
    const Object& sheet = Stage::Root().Child("Main/Panel_WorkMsg");
    for (int tries = 0; tries < 100 && !sheet.IsActive(); ++tries) Pass(0.1);
    Pass(20);
    EXPECT_EQ(MapManager::Here(), "麦溪镇");
    Tap(In("Panel_WorkMsg", "comButton_dingweiandmove"));
    EXPECT_NE(Toast().find("当前已经是目标区域"), std::string::npos);
    Pass(20);
    EXPECT_EQ(MapManager::Here(), "老河湾");
}

TEST_F(TravelTest, WhatWasWalkedBeforeAFightCountsOnAnyRouteUntilOneArrives) {
    Panel_Main& hub = Come("风车坡");
    currCunDang.currMoveJinDu = 700;
    hub.DoDingWeiAndMove("麦溪镇");
    Pass(0.1);
    EXPECT_EQ(MapManager::Here(), "麦溪镇");
    EXPECT_EQ(currCunDang.currMoveJinDu, 0);
}

TEST_F(TravelTest, OverABorderOneWalksOnTheNextMap) {
    Panel_Main& hub = Come("茶客坡脚");
    hub.DoDingWeiAndMove("云泡池");
    EXPECT_EQ(currCunDang.currUserObj->UQuYuName, "起步石");
    EXPECT_EQ(HeroManager::GetHeroSaveZhuJue()->HJingLi, 85);
    EXPECT_EQ(
        Stage::Root().Child("Main/Panel_Map_Move/Canvas/com_background_content/Image_map").Get<Image_map>().MapName(),
        "茶阶山");
    hub.OpenMessageForm_duan("读着");
    Pass(20);
    EXPECT_EQ(MapManager::Here(), "起步石");
}

TEST_F(TravelTest, NobodyWalksOverTheSeaButAShipTakesHimThere) {
    Panel_Main& hub = Come("吊臂镇");
    hub.DoDingWeiAndMove("泵桥镇");
    Object& map = Stage::Root().Child("Main/Panel_Map_quyu");
    EXPECT_TRUE(map.IsActive()) << "to plan another way";
    EXPECT_NE(Toast().find("找不到合适的路径"), std::string::npos);
    map.SetActive(false);
    Tap(Street().Child("码头"));
    Tap(Dialog("comButton2"));
    Pass(3);
    EXPECT_EQ(MapManager::Here(), "泵桥镇");
}

TEST_F(TravelTest, WhoeverAttacksOnTheWayStaysWhereHeStood) {
    Panel_Main& hub = Come("最远哨");
    for (int walks = 0; walks < 40 && Stage::SceneName() == "Main"; ++walks) {
        hub.DoChuanSong("最远哨", true, 0);
        MapManager::SetLuJing({"最远哨", "口令石"});
        hub.DoMove();
        Pass(10);
    }
    EXPECT_NE(Stage::SceneName(), "Main");  // a fight
    // It is no camp any more, and none of its name comes back.
    EXPECT_EQ(MapManager::GetQuYuMuBiaoById(currCunDang.currTanSuoObj->TMuBiaoObj->Id)->MType, "遇怪");
}

TEST_F(TravelTest, AnAmbushHidesNoTreasure) {
    currCunDang.list_cangbaotu = {"口令石"};
    currCunDang.currTanSuoObj = New<TanSuo>({.TMuBiaoObj = New<QuYuMuBiao>({.MType = "遇怪"})});
    Come("口令石");
    Pass(1);
    EXPECT_TRUE(Stage::Root().Child("Main/Panel_CangBaoTuList").IsActive());
}

TEST_F(TravelTest, TheSuperHearthstoneRemembersAPlaceAndLeadsThereForNothing) {
    const auto slot = [](int index) -> Object& {
        return *In("Panel_ChaoJiLuShi", "Scroll View/Viewport/Content").Children()[size_t(index)];
    };
    Panel_Main& hub = Come("麦溪镇");
    hub.Open<Panel_ChaoJiLuShi>().LoadChaoJiLuShi();
    Tap(slot(3).Child("Image_select"));
    Tap(In("Panel_sureForm", "comButton1"));
    EXPECT_NE(slot(3).Get<Label>("comText").Text().find("麦溪镇"), std::string::npos);

    UserManager::UpdateUserObj_quyu("晨钟城");
    currCunDang.list_lujing_move = {"晨钟城", "歇牛林"};
    Tap(slot(3).Child("Image_select"));
    EXPECT_EQ(currCunDang.currUserObj->UQuYuName, "麦溪镇");
    EXPECT_TRUE(currCunDang.list_lujing_move.empty());  // it doesn't begin there
}

TEST_F(TravelTest, AScrollIsUsedUpWhenThePlayerIsSure) {
    UserManager::AddChuanSongJuanZhou("倒旗湾", 1);
    Panel_Main& hub = Come("麦溪镇");
    const auto choose = [&](const char* answer) {
        hub.Open<Panel_Map_ChuanSong>().LoadMapChuanSong();
        Tap(In("Panel_Map_ChuanSong", "Scroll View/Viewport/Content").Child("倒旗湾").Child("Image_select"));
        Tap(In("Panel_sureForm", answer));
    };
    choose("comButton2");
    EXPECT_EQ(currCunDang.currUserObj->UQuYuName, "麦溪镇");
    choose("comButton1");
    EXPECT_EQ(currCunDang.currUserObj->UQuYuName, "倒旗湾");
    EXPECT_EQ(currCunDang.list_chuansongjuanzhou[0]->Value_int, 0);
}

TEST_F(TravelTest, AFlightIsPaidWhenItBegins) {
    for (const char* region : {"深砧城", "晨钟城", "吊臂镇", "银叶城"}) User_OtherManager::AddFeiXingDian(region);
    currCunDang.currUserObj->UMoney = 900;
    Come("深砧城");
    const auto& player = *currCunDang.currUserObj;
    currCunDang.list_lujing_move = {"深砧城", "滑橇坡"};
    const auto take = [&](const char* to) {
        Tap(Street().Child("飞行点"));
        Tap(In("Panel_Map_FeiXingDian", "comButton"));
        Tap(In("Panel_Map_FeiXing", "Scroll View/Viewport/Content").Child(to).Child("Image_select"));
        Tap(In("Panel_Map_FeiXingDian", "comButton"));
    };
    take("晨钟城");
    EXPECT_EQ(In("Panel_Map_FeiXing", "Scroll View/Viewport/Content").Children().size(), 2u);  // on this continent
    Stage::Root().Child("Main/Panel_KaiQiDongHua").SetActive(false);
    Pass(3);
    EXPECT_EQ(Str(player.UQuYuName, " ", player.UMoney), "深砧城 600");

    take("吊臂镇");
    Pass(3);
    EXPECT_EQ(Str(player.UQuYuName, " ", player.UMoney), "吊臂镇 300");
    EXPECT_EQ(HeroManager::GetHeroSaveZhuJue()->HJingLi, 80);
    EXPECT_TRUE(currCunDang.list_lujing_move.empty());
    take("晨钟城");  // two stages by way of the mountains
    Pass(3);
    EXPECT_EQ(Str(player.UQuYuName, " ", player.UMoney), "吊臂镇 300");
}

TEST_F(TravelTest, TheMapOfTheWorldFindsADungeonAndHandsOverARegion) {
    std::string picked;
    Come("麦溪镇").Open<Panel_Map>().LoadMap_World([&](const std::string& region) { picked = region; }, false);
    auto& dungeons = In("Panel_Map", "comButton_withSelect2").Get<comButton_withSelect2>();
    Tap(dungeons.Part("Image_show"));
    Tap(*dungeons.Part("Scroll View/Viewport/Content").Children()[2]);  // 最深的一炉
    const Object& regions = In("Panel_Map", "Image_content_quyu/Scroll View/Viewport/Content");
    const auto chosen = std::ranges::find_if(regions.Children(),
                                             [](const auto& cell) { return cell->Child("Image_select").IsActive(); });
    ASSERT_NE(chosen, regions.Children().end());
    Tap((*chosen)->Child("Image_duihao"));
    EXPECT_EQ(picked, GuanQiaCatalogue::Find("最深的一炉")->GQuYuName);
}

TEST_F(TravelTest, AMapIsPickedAmongThoseOfALevel) {
    std::string picked;
    auto& picker = Come("麦溪镇").Open<Panel_MapSelect>();
    const auto load = [&] { picker.LoadMapSelect([&](const Ref<Map>& map) { picked = map->MName; }); };
    load();
    In("Panel_MapSelect", "comDropdown").Get<comDropdown>().SetCurrDropdownValue("11-20");
    const auto& shown = In("Panel_MapSelect", "Scroll View/Viewport/Content").Children();
    EXPECT_EQ(shown[0]->Name(), "晾船滩");  // 10 to 17
    const size_t count = shown.size();
    EXPECT_LT(count, 20u);
    In("Panel_MapSelect", "comDropdown").Get<Dropdown>().OnTap({});
    EXPECT_TRUE(FindShown("dropdown_list"));
    CloseTopmost();
    EXPECT_FALSE(FindShown("dropdown_list"));
    EXPECT_TRUE(picker.GetObject().IsShown());
    Tap(shown[1]->Child("Image_btn"));
    EXPECT_EQ(picked, "茶阶山");
    load();
    EXPECT_EQ(shown.size(), count);
}

}  // namespace
