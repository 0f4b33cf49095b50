// The first works of each town where characters begin, played at the hub as a player does it: by tapping people, panels
// and things. What a battle would bring is given.
#include "catalogues/Map_BaseManager.h"
#include "catalogues/PlayerTables.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserSettings.h"
#include "game/works/WorkFaBu.h"
#include "game/works/WorkManager.h"
#include "game/works/WorkTiJiao.h"
#include "game/works/WorkZhiYin.h"
#include "game/works/Work_BaseManager.h"
#include "game/world/MapManager.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/User.h"
#include "model/Work.h"
#include "ui/AtHub.h"
#include "ui/panels/goods/GoodsShiYong.h"
#include "ui/panels/works/Panel_WorkMsg.h"
#include "ui/panels/works/WorkShow.h"

namespace {

class WorksAtHub : public AtHub {
protected:
    WorksAtHub() { UserManager::SaveUserSet(Setting::自动任务弹窗, "关闭"); }

    // The first new one that somebody on the map has.
    void Take(std::string_view map) {
        for (const Text& region : MapManager::GetQuYuNameListByMapName(map)) {
            const auto givers = WorkManager::GetNpcNameListGiveWork(region);
            if (givers.empty()) continue;
            Come(region.c_str());
            const auto offers = WorkManager::GetWorkListFromNPCName(map, givers[0]);
            const auto offer = std::ranges::find_if(offers, [&](const auto& each) { return !each->WJiangLiObj; });
            TalkTo(givers[0]);
            Tap(Row(offer - offers.begin()));
            Tap(In("Panel_WorkMsg", "comButton_jieshou"));
            return;
        }
    }
    void Do(const Ref<Work> work) {
        if (WorkManager::CheckWorkIsDone(*work)) return HandIn(*work);
        Come(MyTool::GetStringListByStr(WorkManager::GetWorkDingWei(*work)).at(0).c_str());  // who is led arrives, too
        for (const auto& talk : work->WList_DuiHua) {
            TalkTo(WorkManager::NameOf(talk->NPCName));
            Tap(In("Panel_Work_DuiHua", "comButton_done"));
        }
        for (const auto& kill : work->WList_JiSha) kill->XCount_done = kill->XCount_need;
        for (const auto& need : work->WList_Goods) {
            if (need->GetWay == "目标拾取") PickUp(need->ShiQuMuBiaoName);
            else if (need->GetWay == "索取") AskFor(*need);
            else
                GoodsManager::AddGoodsOne(
                    GoodsManager::CreateGoodsObjByWork(need->XGName, need->XGImgNo, need->XGCount_need));
        }
    }

    void HandIn(const Work& work) {
        Come(work.WToQuYu.c_str());
        const std::string_view taker = WorkManager::NameOf(work.WToNPC);
        const auto region = Map_BaseManager::CreateQuYuObjByName(work.WToQuYu);
        const auto offers = WorkManager::GetWorkListFromNPCName(region->QMapName, taker);
        TalkTo(taker);
        Tap(Row(std::ranges::find(offers, work.Id, [](const auto& each) { return each->Id; }) - offers.begin()));
        Tap(In("Panel_Work_DuiHua", "comButton_done"));
    }
    void PickUp(std::string_view thing) {
        Tap(Street().Child(thing));
        Tap(Dialog("comButton1"));
        Pass(2);
    }
    void AskFor(const WorkGoods& need) {
        TalkTo(need.JiShaGuaiWuName);
        for (int line = 0; line < 16 && !WorkManager::HasGoods(need); ++line)
            for (const char* side : {"Image_dialog_left", "Image_dialog_right"})
                if (Object& box = Stage::Root().Child(Str("Main/GameObject_dialog/", side)); box.IsActive())
                    Tap(box.Child("Image_event"));
    }

    static void TalkTo(std::string_view name) {
        Panel_Main& hub = Stage::Root().Get<Panel_Main>("Main/Panel_Main");
        hub.LoadNPCEvent(std::string(name), "");
        Pass(1);
    }
    static Object& Row(long index) {
        return *In("Panel_WorksForNPC", "Scroll View/Viewport/Content").Children().at(size_t(index));
    }
};

class FirstWorks : public WorksAtHub, public testing::WithParamInterface<const char*> {
protected:
    FirstWorks() { currCunDang.currUserObj->UZhenYing = tables::races.Find(GetParam())->side; }
};

TEST_P(FirstWorks, CanBePlayedOneAfterTheOther) {
    constexpr size_t kFirst = 10;
    const auto& done = currCunDang.currUserOtherObj->WorkNameList;
    const Text town = tables::races.Find(GetParam())->town;
    const Text map = Map_BaseManager::CreateQuYuObjByName(town)->QMapName;
    for (int step = 0; done.size() < kFirst; ++step) {
        ASSERT_LT(step, 60) << currCunDang.list_work[0]->WName;
        if (currCunDang.list_work.empty()) Take(map);
        ASSERT_FALSE(currCunDang.list_work.empty());
        Do(currCunDang.list_work[0]);
    }
}

INSTANTIATE_TEST_SUITE_P(Races, FirstWorks, testing::Values("人类", "矮人", "暗夜精灵", "兽人", "被遗忘者", "牛头人"));

TEST_F(WorksAtHub, AnOpenLetterBeginsARing) {
    constexpr const char* kLetter = "没写地址的信";
    const auto open = [this] {
        Panel_Main& hub = Come("麦溪镇");
        const auto letters = GoodsManager::GetStack(kLetter, Stack::First);
        GoodsShiYong::Find(*letters, "开启任务")->use(hub, letters);
        return letters->GCount;
    };
    const auto& works = currCunDang.list_work;
    GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase(kLetter, 3));
    EXPECT_EQ(open(), 2);
    EXPECT_EQ(open(), 2) << "one ring at a time";
    ASSERT_EQ(works.size(), 1u);
    EXPECT_EQ(works[0]->WIndex, 1);
    Do(works[0]);
    ASSERT_EQ(works.size(), 1u);
    EXPECT_EQ(works[0]->WIndex, 2) << "who got the letter asks for the next thing";
}

TEST_F(WorksAtHub, AWorkInHandGoesToWhatItWasTakenFor) {
    const auto work = Work_BaseManager::CreateWorkByName("鹰不吃这个");
    work->WToNPC = "?光着翅膀的老鹰";  // which has another name by now
    Change<&CunDang::list_work>().push_back(work);
    Do(work);
    Do(work);
    EXPECT_TRUE(currCunDang.currUserOtherObj->WorkNameList.Contains(work->WName));
}

TEST_F(WorksAtHub, WhoeverIsAskedForLeavesWithTheWork) {
    const auto work = Work_BaseManager::CreateWorkByName("诱捕科多兽");
    WorkManager::AddWorkObj(*work);
    HeroManager::AddHeroSaveByHObj(
        *HeroManager::CreateHeroObjByHName_base("科多兽", "濒死的科多兽", 1, 45, {1, 1, 1, 1}));
    HandIn(*work);
    EXPECT_TRUE(currCunDang.list_work.empty());
    EXPECT_FALSE(currCunDang.list_HeroSave.Contains(&Hero_save::HName, "濒死的科多兽"));
}

TEST_F(WorksAtHub, WhoHasTwentyTakesNoOthers) {
    auto& works = Change<&CunDang::list_work>();
    for (int i = 0; i < WorkManager::kMostWorks - 1; ++i) works.push_back(New<Work>({.Id = Str(i), .WName = Str(i)}));
    const auto take = [&](const char* name) {
        Come("麦溪镇").Open<Panel_WorkMsg>().LoadWorkMsg(Work_BaseManager::CreateWorkByName(name));
        Tap(In("Panel_WorkMsg", "comButton_jieshou"));
        return works.size();
    };
    EXPECT_EQ(take("胳膊长的人出趟门"), 20u);
    EXPECT_EQ(take("念悼词的来了"), 20u);
    EXPECT_NE(Toast().find("最多同时拥有20个任务"), std::string::npos);
}

TEST_F(WorksAtHub, WhoeverReadsThatHisBagIsFullIsAttackedAfterwards) {
    WorkManager::AddWorkObj(*Work_BaseManager::CreateWorkByName("望远镜里的界碑"));
    while (GoodsManager::GetShengYuKongJianByPosition(kBaoGuo) > 1)
        GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase("炉石", 1));
    Come("望船坡");
    PickUp("树底下的石头匣子");
    Pass(20);
    EXPECT_EQ(Stage::SceneName(), "Main");
    Stage::Root().Child("Main/Panel_showMessage").SetActive(false);
    Pass(1);
    EXPECT_EQ(Stage::SceneName(), "TanSuo");
}

TEST_F(WorksAtHub, ADungeonsLetterTellsWhereItFalls) {
    const auto look = [this] {
        Come("麦溪镇").OpenWorkNeedDetailByName("盖了一半的邮戳");
        return In("Panel_showMessage_more", "comScrollText/Viewport/Content").Get<Label>().Text();
    };
    EXPECT_NE(look().find("死信库杀怪掉落任务品"), std::string::npos) << look();
}

TEST_F(WorksAtHub, NewWorkThatIsGivenHereComesFirst) {
    Come("麦溪镇");
    currCunDang.currUserObj->UHeroLevel = 10;
    Tap(In("Panel_Main", "Image_panel_main/comButton_mapwork"));
    const std::string first =
        In("Panel_MapWorkList", "Scroll View/Viewport/Content").Children()[0]->Get<Label>("comText").Text();
    EXPECT_NE(first.find("麦溪镇"), std::string::npos) << first;
}

TEST_F(WorksAtHub, ASourceIsItsRegionsWhoHasItAndTheChance) {
    for (const auto& [work, source] : {std::pair("羊舔掉的章", "秤盘台、抵押洞 金箔盗羊 40"),
                                       {"两根担架杆", "借火亭 借火的张半支 0"},
                                       {"准点的煤车", "吊臂镇  0"}}) {
        const auto place = WorkShow::GetNeeds(*Work_BaseManager::CreateWorkByName(work)).list.at(0).place;
        EXPECT_TRUE(MyTool::RemoveStripHtml(place).ends_with(source)) << place;
    }
}

TEST_F(WorksAtHub, WhomAWorkNamesLooksAsWhenOneMeetsThem) {
    const Work hunt{.WList_SuiCong = {New<WorkSuiCong>({.SQuYuName = "作废花园", .SName = "没出院的病人"})}};
    EXPECT_EQ(WorkShow::GetNeeds(hunt).list.at(0).picture, "Portrait/亡灵1112");
    const Work talk{.WList_DuiHua = {New<WorkDuiHua>({.NPCQuYu = "滴水镇", .NPCName = "?老邻居家的墙"})}};
    EXPECT_EQ(WorkShow::GetNeeds(talk).list.at(0).picture, "Hero_Face/任务线索");
}

}  // namespace
