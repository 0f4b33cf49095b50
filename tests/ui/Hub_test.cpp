// The hub in the open country and in town: who stands there, what a tap does, and what heals the party.
#include "catalogues/PictureWords.h"
#include "catalogues/QuYuTables.h"
#include "catalogues/WorkTables.h"
#include "engine/Input.h"
#include "game/Kinds.h"
#include "game/goods/CangKuLanWei.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroRecords.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/KuBuJi.h"
#include "game/player/UserGuide.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "game/player/User_OtherManager.h"
#include "game/works/WorkTiJiao.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "game/world/MapJuJiDian.h"
#include "game/world/ShiLiManager.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/TanSuo.h"
#include "model/Work.h"
#include "model/YouJianModel.h"
#include "ui/AtHub.h"
#include "ui/panels/buildings/Panel_JianZhu.h"
#include "ui/panels/goods/GoodsShiYong.h"
#include "ui/panels/goods/Panel_BaoGuo.h"
#include "ui/panels/settings/Panel_GameSet.h"

namespace {

using HubTest = AtHub;

TEST_F(HubTest, PacksStandByFamilyAndSizeAndFightWhenAsked) {
    Panel_Main& hub = Come("风车坡", "17");
    Change<&CunDang::list_QuYuMuBiao>() = List<Ref<QuYuMuBiao>>::Empty();
    const auto add = [&](const char* name, const char* family, int size) {
        Change<&CunDang::list_QuYuMuBiao>().push_back(
            MapManager::CreateQuYuMuBiaoForJuJiDian("风车坡", name, family, 1, size, {"狼_灰狼"}, "", ""));
    };
    add("狼营地", "狼", 4);
    add("散乱的熊", "熊", 2);
    add("游荡的狼", "狼", 1);
    Pass(0.1);
    Tap(*hub.Part("comButtonGroup_mubiaoType").Children()[4]);
    EXPECT_EQ(Standing(), "散乱的熊 游荡的狼 狼营地 ");

    Tap(Street().Child("游荡的狼"));
    EXPECT_NE(Dialog("comText").Get<Label>().Text().find("灰狼"), std::string::npos);
    Tap(Dialog("comButton2"));
    EXPECT_EQ(Stage::SceneName(), "TanSuo");
    EXPECT_EQ(UserManager::GetXinShouJinDu(), 18);  // the guide asked for it, and goes on by one step
}

TEST_F(HubTest, EveryEntryOfTheMenuHasAPicture) {
    currCunDang.currUserObj->ULevel_jindu = 60;  // some come late
    for (const auto& entry : Come("麦溪镇").Part("tran_content_menu").Children())
        EXPECT_TRUE(PictureWords::FindThing("services", entry->Name())) << entry->Name();
}

TEST_F(HubTest, AStepOfTheGuideEndsByItsOwnActionAlone) {
    Panel_Main& hub = Come("麦溪镇", "6");
    Tap(hub.Part("tran_content_menu/背包"));
    EXPECT_EQ(UserManager::GetXinShouJinDu(), 6);
    Tap(hub.Part("tran_content_menu/队伍"));
    EXPECT_EQ(UserManager::GetXinShouJinDu(), 7);

    // Who comes back to a place with its bounty done needs no bag in a slot.
    Change<&CunDang::list_work>() = {New<Work>({.WSort = WorkSort::悬赏, .WFromQuYu = "晨钟城"})};
    for (const auto& [region, step] : {std::pair{"麦溪镇", 21}, {"晨钟城", 22}}) {
        Come(region, "21");
        EXPECT_EQ(UserManager::GetXinShouJinDu(), step) << region;
    }
}

TEST_F(HubTest, WhoeverHasSpentAllGoesOnWithTheGuide) {
    Change<&CunDang::currUserObj>()->UMoney = 0;
    Panel_Main& hub = Come("麦溪镇", "7");
    Tap(hub.Part("tran_content_menu/队伍"));
    Tap(*In("Panel_HeroList", "Scroll View/Viewport/Content").Children()[0]);
    Tap(In("Panel_HeroMsg", "Image_msg/Image_zhuangbei/one_goodsgezi_prefab1"));
    EXPECT_EQ(UserManager::GetXinShouJinDu(), 8);  // without a weapon

    Change<&CunDang::currUserObj>()->UMoney = 0;
    Come("麦溪镇", "12");
    Tap(Street().Child("旅店"));
    Tap(In("Panel_JianZhu", "Scroll View_menu/Viewport/Content").Child("雇佣"));
    EXPECT_EQ(UserManager::GetXinShouJinDu(), 13);  // without a companion

    Change<&CunDang::currUserObj>()->UMoney = 200000;
    for (const int storage : {kBaoGuo, kCangKu})
        while (GoodsManager::GouMaiLanWei(storage).Do().empty()) {}
    Come("晨钟城", "20");
    Tap(Street().Child("银行"));
    Tap(In("Panel_JianZhu", "Scroll View_menu/Viewport/Content").Child("扩展栏位"));
    EXPECT_EQ(UserManager::GetXinShouJinDu(), 21);  // without another place for a bag

    Panel_Main& city = Come("晨钟城", "26");
    Tap(city.Part("tran_content_menu/队伍"));
    Tap(*In("Panel_HeroList", "Scroll View/Viewport/Content").Children()[0]);
    Tap(In("Panel_HeroMsg", "Image_msg/Image_zhiyexunzhang"));
    EXPECT_EQ(UserManager::GetXinShouJinDu(), 27);  // with another profession's medal, or one above his rank
}

TEST_F(HubTest, NamesOfAnyLengthLeaveTheRestInSight) {
    std::string name;
    for (int i = 0; i < 49000; ++i) name += "长";
    Change<&CunDang::list_HeroSave>()[0]->HName = name;
    EXPECT_EQ(FireFangAnManager::SetFangAnName(0, name), "");
    currCunDang.currUserObj->UHeroName = name;
    Panel_Main& hub = Come("麦溪镇", "7");  // the guide speaks of the main hero here
    const Object& guide = hub.Part("Image_xinshoujiaocheng");
    EXPECT_LE(Stage::ToScreen(guide, guide.Size()).y, Stage::ToScreen(Street().Child("旅店"), {}).y);
    const Object& page = Stage::Root().Child("Main/Panel_Main/Canvas/Image_content/Image_panel_main");
    for (const char* part : {"comText_left", "comText_right"}) {
        const Object& text = page.Child(part);
        EXPECT_LE(Stage::ToScreen(text, text.Size()).y, Stage::ToScreen(page.Child("Image_lujing"), {}).y) << part;
    }
}

TEST_F(HubTest, WhoGetsOffBeforeTheTrainLeavesHasPaid) {
    currCunDang.currUserObj->UMoney = 250;
    Come("晨钟城");
    const auto& player = *currCunDang.currUserObj;
    Object& bar = Stage::Root().Child("Main/Panel_KaiQiDongHua");
    Tap(Street().Child("地铁"));
    Tap(Dialog("comButton1"));
    ASSERT_TRUE(bar.IsActive());
    bar.SetActive(false);
    Pass(3);
    EXPECT_EQ(Str(player.UQuYuName, " ", player.UMoney), "晨钟城 150");

    Tap(Street().Child("地铁"));
    Tap(Dialog("comButton1"));
    Pass(3);
    EXPECT_EQ(Str(player.UQuYuName, " ", player.UMoney), "深砧城 50");
    Tap(Street().Child("地铁"));
    Tap(Dialog("comButton1"));
    Pass(3);
    EXPECT_EQ(Str(player.UQuYuName, " ", player.UMoney), "深砧城 50");
}

TEST_F(HubTest, AnArrivalCutsThePlannedWayAndTakesNoTapsUntilItIsShown) {
    currCunDang.currUserObj->UMoney = 500;
    Come("白牙镇");
    currCunDang.list_lujing_move = {"白牙镇", "牙医洞", "麦溪镇"};
    Tap(Street().Child("地精传送装置"));
    Tap(Dialog("comButton1"));
    const Object& busy = Stage::Root().Child("Main/Panel_Loading");
    EXPECT_TRUE(busy.IsActive());
    EXPECT_EQ(currCunDang.currUserObj->UQuYuName, "牙医洞");
    EXPECT_EQ(currCunDang.list_lujing_move, (List<Text>{"牙医洞", "麦溪镇"}));
    EXPECT_NE(Street().Find("地精传送装置"), nullptr);
    Pass(1);
    EXPECT_FALSE(busy.IsActive());
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 0);
}

TEST_F(HubTest, AFlightPointOpensAtTheFirstTapAndEndsTheGuideOnce) {
    Panel_Main& hub = Come("晨钟城", "30");
    const size_t company = currCunDang.list_HeroSave.size();
    Tap(Street().Child("飞行点"));
    Tap(Street().Child("飞行点"));
    EXPECT_EQ(hub.currXinShouJuQingIndex, 31);
    EXPECT_EQ(currCunDang.list_HeroSave.size(), company + 1);
    EXPECT_TRUE(currCunDang.currUserOtherObj->FeiXingDianList.Contains("晨钟城"));
}

// Not whoever's house stands behind it.
TEST_F(HubTest, AFingerOnAMarkMeetsWhoHasIt) {
    Come("麦溪镇");
    Tap(Stage::Root().Child("Main/Panel_Main/Canvas/Image_shuoming"));
    int marks = 0;
    for (const auto& cell : Street().Children()) {
        const Object& mark = cell->Child("Image_mark");
        const Vec2 middle = Stage::ToScreen(mark, mark.Size() * 0.5f);
        if (!mark.IsShown() || middle.x < 0 || middle.x > kScreenWidth) continue;
        ++marks;
        EXPECT_EQ(Input::TapTargetAt(middle), cell.get()) << cell->Name();
    }
    EXPECT_GT(marks, 0);
}

TEST_F(HubTest, AWorkMaySendABeginnerToTheCapital) {
    Panel_Main& hub = Come("灰烛镇", "17");
    hub.DoDingWeiAndMove("暮钟城");
    EXPECT_EQ(hub.currXinShouJuQingIndex, 18);
}

TEST_F(HubTest, TheDeadComeHomeFromWhereverTheyGot) {
    Panel_Main& hub = Come("麦溪镇");
    Change<&CunDang::list_HeroSave>()[0]->HIsSiWang = 1;
    hub.DoMove();
    EXPECT_TRUE(Stage::Root().Child("Main/Panel_Map_quyu").IsActive());  // there is an inn here
    for (const char* place : {"风车坡", "肋梁镇"}) {                     // whose inn takes no strangers
        hub.DoChuanSong(place, true, 0);
        hub.DoMove();
        EXPECT_EQ(currCunDang.currUserObj->UQuYuName, "麦溪镇") << place;
    }
}

TEST_F(HubTest, TheFirstCompanionComesToEverybody) {
    Change<&CunDang::list_HeroSave>()[0]->HName = "林弦";  // as he is called
    Come("麦溪镇", "3");                                   // before he was introduced
    for (int lines = 7; lines > 0; --lines)
        Tap(Stage::Root()
                .Child(Str("Main/GameObject_dialog/Image_dialog_", lines % 2 ? "right" : "left"))
                .Child("Image_event"));
    EXPECT_EQ(currCunDang.list_HeroSave.size(), 2u);
}

TEST_F(HubTest, ThePartyIsHealedForFreeAndLaterFromTheReserves) {
    Panel_Main& hub = Come("麦溪镇");
    User& player = *currCunDang.currUserObj;
    const auto hero = HeroManager::GetHeroSaveZhuJue();
    const struct {
        int level, energy, pool, energyThen, poolThen;
    } cases[] = {{19, 50, 30, 100, 30}, {20, 50, 30, 80, 0}, {20, 50, 60, 100, 10}, {20, 50, 0, 50, 0}};
    for (const auto& each : cases) {
        player.ULevel_jindu = each.level;
        player.UKu_jingli = each.pool;
        hero->HJingLi = each.energy;
        hub.TryAutoBuJi();
        EXPECT_EQ(Str(hero->HJingLi, " ", player.UKu_jingli), Str(each.energyThen, " ", each.poolThen)) << each.level;
    }
    player.UKu_xue = 1;
    hero->HCurrPrecent_Xue = 10;
    hub.TryAutoBuJi();
    EXPECT_EQ(player.UKu_xue, 0);
    EXPECT_LT(hero->HCurrPrecent_Xue, 100);
}

TEST_F(HubTest, AReserveTakesWholePotionsAsLongAsTheyFit) {
    Come("麦溪镇");
    for (const char* name : {"高级生命药水", "次级生命药水", "次级生命药水", "次级生命药水"})
        GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase(name, 1));
    int& pool = currCunDang.currUserObj->UKu_xue;
    const int most = UserManager::GetMaxKu_xue();
    pool = most - 250;
    EXPECT_EQ(UserManager::DoBuChongKu(0, "高品质优先").Do(), "");  // the large one is worth 900
    EXPECT_EQ(pool, most - 50);
    EXPECT_NE(UserManager::DoBuChongKu(0, "低品质优先").Do(), "");
    EXPECT_EQ(pool, most - 50);
    pool = 0;
    EXPECT_EQ(UserManager::DoBuChongKu(0, "低品质优先").Do(), "");
    EXPECT_EQ(pool, 1000);
}

TEST_F(HubTest, TheReservesAreFilledAtEachReturnUnlessThePlayerMindsThemHimself) {
    for (const auto& [chosen, left] : {std::pair("开启", 0), {"关闭", 9}}) {
        Come("麦溪镇");
        UserManager::SaveUserSet(Setting::探索后自动补给, chosen);
        currCunDang.currUserObj->UKu_xue = 0;
        currCunDang.list_goods_baoguo = {GoodsManager::CreateGoodsObjByGNameBase("次级生命药水", 9)};
        Stage::LoadScene("Main");
        Pass(1);
        EXPECT_EQ(GoodsManager::GetGoodsCountByName("次级生命药水"), left);
    }
}

TEST_F(HubTest, ABagThatIsFilledHereSaysSo) {
    const auto fill = [](int left) {
        while (GoodsManager::GetShengYuKongJianByPosition(kBaoGuo) > left)
            GoodsManager::AddGoodsOne(GoodsManager::CreateZhuangBeiByTiaoJian("制式长剑1", {}));
    };
    Come("风车坡");
    fill(1);
    Stage::LoadScene("Main");  // as after a battle that brought them
    Pass(2);
    EXPECT_FALSE(Stage::Root().Child("Main/Panel_showMessage").IsActive());
    fill(0);
    Pass(2);
    EXPECT_NE(In("Panel_showMessage", "comScrollText/Viewport/Content").Get<Label>().Text().find("满了"),
              std::string::npos);
}

TEST_F(HubTest, ABagThatHoldsMoreThanItHasRoomForShowsTheFirst) {
    Panel_Main& hub = Come("麦溪镇");
    auto& bag = Change<&CunDang::list_goods_baoguo>();
    while (GoodsManager::GetShengYuKongJianByPosition(kBaoGuo) >= 0)  // as when a mercenary hands back what he wore
        bag.push_back(GoodsManager::CreateGoodsObjByGNameBase("6格背包", 1));
    hub.Open<Panel_BaoGuo>().LoadBaoGuo("包裹");
    EXPECT_EQ(int(In("Panel_BaoGuo", "Scroll View/Viewport/Content").Children().size()),
              UserManager::GetBaoGuoGeZiMaxCount(kBaoGuo));
}

TEST_F(HubTest, ARobotSellsFoodInTheOpenCountryUntilThePartyArrivesAnew) {
    GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase("贩卖机器人", 3));
    const auto robot = GoodsManager::GetStack("贩卖机器人", Stack::First);
    Come("麦溪镇").DoUseFanMaiJiQiRen(robot);
    EXPECT_EQ(robot->GCount, 3);

    Panel_Main& hub = Come("风车坡");
    hub.DoUseFanMaiJiQiRen(robot);
    hub.DoUseFanMaiJiQiRen(robot);
    EXPECT_EQ(robot->GCount, 2);
    Pass(1);
    Tap(Street().Child("贩卖机器人"));
    EXPECT_TRUE(Stage::Root().Child("Main/Panel_GoodsJiaoHuan").IsActive());
    hub.DoChuanSong("风车坡", false, 0);
    EXPECT_FALSE(Street().Find("贩卖机器人"));

    JunTuanZhuDiManager::CreateJunTuanZhuDiObj("风车坡");
    Come("风车坡").DoUseFanMaiJiQiRen(robot);
    Pass(1);
    ASSERT_TRUE(Street().Find("贩卖机器人"));
    Tap(Street().Child("军团驻地"));
    EXPECT_FALSE(Street().Find("贩卖机器人")) << "nor into the legion's base";
}

TEST_F(HubTest, WhoeverOffersAServiceServes) {
    Panel_Main& hub = Come("晨钟城");
    Object* const panels[] = {
        &Stage::Root().Child("Main/Panel_WorksForNPC"), &Stage::Root().Child("Main/Panel_GoodsJiaoHuan"),
        &Stage::Root().Child("Main/Panel_DuBoZhuangBei"), &Stage::Root().Child("Main/Panel_ShiLiDuiHuan_otherJiangLi")};
    ShiLiManager::AddShengWangAndZhongChengDian("金鳞号", 3000, 0);  // it serves friends alone
    for (const ServiceRow& person : tables::services.Rows()) {
        EXPECT_NE(person.shop.empty(), ShiLiManager::GetShiLiDuiHuanListByShiLiName(person.shop).size() > 0)
            << person.name;
        if (person.service.empty()) continue;
        SCOPED_TRACE(person.name);
        hub.DoFixNPCGongNengClickEvent(std::string(person.name), "人型11001");
        EXPECT_EQ(std::ranges::count_if(panels, &Object::IsActive), 1);
        for (Object* panel : panels) panel->SetActive(false);
    }
}

TEST_F(HubTest, PeopleAreKnownOnceVisitedAtHomeNotInTheStreet) {
    const char *passerBy = "从城里回来的雷不提", *host = "旅店老板娘沈麦";
    Come("麦溪镇");
    Tap(Street().Child(passerBy));
    EXPECT_FALSE(HeroManager::GetNPCQinMiDuModel(passerBy));
    Come("麦溪镇");
    Tap(Street().Child("旅店"));
    Tap(Stage::Root().Child("Main/Panel_JianZhu/Canvas/com_background_content/Image_laoban"));
    const auto known = HeroManager::GetNPCQinMiDuModel(host);
    ASSERT_TRUE(known);
    EXPECT_EQ(known->NPCImgNo, "人型12001");
    const Work work{.WName = "一封信", .WFromNPC = host};
    EXPECT_EQ(WorkManager::GetQinMiDuOfFangQi(work), 20);
}

TEST_F(HubTest, TreeHousesLeadToWhereNobodyFightsAndBack) {
    const char *town = "银叶城", *peace = "歇摊镇";
    Panel_Main& hub = Come(town);
    const auto go = [&](const char* service) {
        hub.Open<Panel_JianZhu>().LoadJianZhu("树屋");
        Pass(1);
        Tap(In("Panel_JianZhu", "Scroll View_menu/Viewport/Content").Child(service));
        Pass(2);
        EXPECT_FALSE(Stage::Root().Child("Main/Panel_JianZhu").IsActive());
        return std::string(currCunDang.currUserObj->UQuYuName);
    };
    EXPECT_EQ(go("收刀坪"), peace);
    EXPECT_EQ(go("收刀坪返回"), town);
}

TEST_F(HubTest, HousesTurnStrangersAwayAndNothingElseAnswersThem) {
    Panel_Main& hub = Come("雨棚镇");
    auto& toast = Stage::Root().Get<Label>("Main/Image_Waring/Canvas/comText");
    for (Object* place : {&Street().Child("告示"), &Street().Child("邮箱"), &hub.Part("Image_youjian")}) {
        toast.SetText("");
        Tap(*place);
        EXPECT_EQ(toast.Text(), "") << place->Name();
        for (const char* panel : {"Panel_WorkMsg", "Panel_YouJianList"})
            EXPECT_FALSE(Stage::Root().Child(Str("Main/", panel)).IsActive()) << place->Name();
    }
    Tap(Street().Child("树屋"));
    EXPECT_NE(toast.Text().find("这里不欢迎你"), std::string::npos);

    JunTuanZhuDiManager::CreateJunTuanZhuDiObj("雨棚镇");
    Pass(1);
    Tap(Street().Child("军团驻地"));
    Tap(Street().Child("佣兵舍屋"));
    EXPECT_TRUE(Stage::Root().Child("Main/Panel_JianZhu").IsActive()) << "his own base is no stranger's";
}

TEST_F(HubTest, AnInnMailsTheStoneToWhoeverHasNoRoom) {
    Panel_Main& hub = Come("麦溪镇");
    auto& bag = Change<&CunDang::list_goods_baoguo>();
    bag.clear();
    while (GoodsManager::GetShengYuKongJianByPosition(kBaoGuo) > 0)
        bag.push_back(GoodsManager::CreateGoodsObjByGNameBase("6格背包", 1));
    hub.Open<Panel_JianZhu>().LoadJianZhu("旅店");
    Pass(1);
    Tap(In("Panel_JianZhu", "Scroll View_menu/Viewport/Content/绑定炉石"));
    ASSERT_FALSE(currCunDang.list_youjian.empty());
    EXPECT_TRUE(currCunDang.list_youjian[0]->YGoodsList.Contains(&Goods::GName, "炉石"));
}

TEST_F(HubTest, InnsBringBackWhatAWorkGivesOnce) {
    constexpr const char* kBox = "咚克的魔术箱T200型";
    Panel_Main& hub = Come("麦溪镇");
    const auto bind = [&] {
        hub.Open<Panel_JianZhu>().LoadJianZhu("旅店");
        Pass(1);
        Tap(In("Panel_JianZhu", "Scroll View_menu/Viewport/Content/绑定炉石"));
        return GoodsManager::GetGoodsCountByName(kBox);
    };
    EXPECT_EQ(bind(), 0);
    for (const bool isLocked : {false, true}) {  // which counts as lost, too
        currCunDang.list_goods_baoguo.Erase(&Goods::GName, "20格背包");
        const auto stone = GoodsManager::GetStack("炉石", Stack::First);
        ASSERT_TRUE(stone);
        if (isLocked) stone->GIsLock = 1;
        else GoodsManager::DelGoodsOne(*stone);
        bind();
        EXPECT_EQ(GoodsManager::GetCaiLiaoCount("炉石"), 1);
        EXPECT_EQ(GoodsManager::GetGoodsCountByName("20格背包"), 5);
    }
    for (const std::string_view side : {"联盟", "部落"})  // each has a work that gives it
        EXPECT_TRUE(std::ranges::any_of(tables::works.Rows(), [&](const WorkRow& work) {
            return work.side == side && work.reward.find(kBox) != work.reward.npos;
        })) << side;
    User_OtherManager::AddWorkName("抱着吊臂的石头人");
    EXPECT_EQ(bind(), 1);
    EXPECT_EQ(bind(), 1);
}

// What the layout names and no row of content/settings.tsv holds can't be saved.
TEST_F(HubTest, EachPageOfTheSettingsIsSaved) {
    Panel_Main& hub = Come("风车坡");
    for (size_t i = 0; const char* page : {"基础设定", "战斗设定", "拾取过滤"}) {
        hub.Open<Panel_GameSet>().LoadGameSet();
        Tap(*In("Panel_GameSet", "comButtonGroup").Children()[i++]);
        Tap(In("Panel_GameSet", "comButton_save"));
        EXPECT_EQ(Toast(), Str("保存 ", page, " 成功"));
    }
}

}  // namespace
