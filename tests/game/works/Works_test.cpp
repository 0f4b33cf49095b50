#include <set>

#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/MapTables.h"
#include "catalogues/PlayerTables.h"
#include "catalogues/WorkTables.h"
#include "core/CunDangManager.h"
#include "core/Numbers.h"
#include "game/Kinds.h"
#include "game/Slot.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsFenJie.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/player/UserSettings.h"
#include "game/player/User_OtherManager.h"
#include "game/works/WorkFaBu.h"
#include "game/works/WorkManager.h"
#include "game/works/WorkTiJiao.h"
#include "game/works/WorkZhiYin.h"
#include "game/works/Work_BaseManager.h"
#include "game/world/GuanQiaFuBen.h"
#include "game/world/ShiLiManager.h"
#include "model/Goods.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/User.h"
#include "model/Work.h"

namespace {

class Works : public Slot {
protected:
    Works() {
        currCunDang.currUserObj->UHeroName = "阿拾";
        currCunDang.currUserObj->UZhenYing = "联盟";
    }
    static Ref<Work> Create(std::string_view name) { return Work_BaseManager::CreateWorkByName(name); }
};

}  // namespace

TEST(WorkNeeds, AreReadFromOneText) {
    const auto needs = ReadNeeds("鼠尾*5:偷麦硕鼠|坡顶寒鸦@60,麻袋");
    ASSERT_EQ(needs.size(), 2u);
    EXPECT_EQ(needs[0].what, "鼠尾");
    EXPECT_EQ(needs[0].source, "偷麦硕鼠|坡顶寒鸦");
    EXPECT_EQ(needs[0].count, 5);
    EXPECT_EQ(needs[0].chance, 60);
    EXPECT_EQ(needs[1].what, "麻袋");
    EXPECT_EQ(needs[1].count, 1);
    EXPECT_EQ(needs[1].chance, 100);
}

TEST_F(Works, AreToldAskedForAndPaid) {
    const auto work = Create("磨坊里的影子");
    ASSERT_TRUE(work);
    EXPECT_FALSE(work->WFromQuYu.empty());
    EXPECT_EQ(work->WToNPC, work->WFromNPC);
    EXPECT_EQ(work->WFromShiLi, "晨钟城");
    EXPECT_NE(work->WDesc.find("阿拾"), Text::npos);
    ASSERT_EQ(work->WList_Goods.size(), 1u);
    EXPECT_EQ(work->WList_Goods[0]->JiShaGuaiWuName, "“筛子”阿六");
    EXPECT_TRUE(work->WList_JiSha.IsNull());
    EXPECT_TRUE(GuanQiaCatalogue::CreateGuanQiaByName(work->WGuanQiaName, 0));
    ASSERT_EQ(work->WJiangLiObj->WGoods.size(), 1u);
    EXPECT_EQ(work->WJiangLiObj->WGoods[0]->GName_base, "制式长剑1");

    EXPECT_NE(Create("磨坊里的影子")->Id, work->Id);
    for (const char* name : {"", "磨坊里的影子 ", "没有这个任务"}) EXPECT_FALSE(Create(name)) << name;
}

TEST_F(Works, PayByLevelAndDifficulty) {
    for (int i = 0; i < 50; ++i) {
        const int money = Work_BaseManager::GetWorkMoney(37, 1, 1.5f),
                  fame = Work_BaseManager::GetWorkShengWang(37, 1, 1);
        EXPECT_TRUE(money >= 646 && money <= 808) << money;
        EXPECT_TRUE(fame >= 21 && fame <= 26) << fame;
    }
}

// Of better gear there is a piece in every third camp or so, and each leaves one part.
TEST_F(Works, AskForFewThingsThatOnlyGearLeaves) {
    constexpr int kOften = 100;
    std::set<Text> parts;
    for (const int level : {10, 20, 30, 40, 50, 60})
        for (int i = 0; i < kOften; ++i) {
            const Goods sword{.GObj_base = New<Goods_Base>({.GSort = GoodsSort::武器, .GLevel = level}),
                              .GPinZhi = 2 + i % 4};
            for (const auto& part : GoodsManager::GetFenJieCaiLiaoByGoods(sword))
                if (part->GObj_base->GSort == GoodsSort::材料) parts.insert(part->GName);
        }
    for (const WorkRow& row : tables::works.Rows())
        for (const WorkNeed& need : ReadNeeds(row.kind == WorkType::收集 ? row.needs : ""))
            EXPECT_TRUE(!parts.contains(Text(need.what)) || need.count <= 5) << row.name << ": " << need.what;
}

TEST_F(Works, WaitForTheirDungeon) {
    currCunDang.currUserOtherObj = New<User_Other>();
    const auto isOffered = [] {
        return Work_BaseManager::CreateWorkListByMapName("迟信坡", true).Contains(&Work::WName, "搬不走的死信");
    };
    EXPECT_FALSE(isOffered());
    GuanQiaManager::AddFuBenSource("死信库", 0, 1);
    EXPECT_TRUE(isOffered());
}

// --- In the player's hands ---

namespace {

class Held : public Works {
protected:
    Held() {
        User_OtherManager::ReadUser_OtherObj();
        UserManager::ReadUserSetList();
        for (const int kind : {kBaoGuo, kCangKu, kJunTuanCangKu}) GoodsManager::ReadGoodsList(kind);
        CunDangManager::ReadList<&CunDang::list_work>();
        CunDangManager::ReadList<&CunDang::list_work_xuanshang>();
    }
    Ref<Work> Take(const Work& work) {
        WorkManager::AddWorkObj(work);
        return WorkManager::GetWorkObjByWName(work.WName);
    }
    int Count(std::string_view name) {
        const auto stack = GoodsManager::GetStack(name);
        return stack ? stack->GCount : 0;
    }
    static Work Errand(std::string_view name, std::string_view kind, std::string_view thing, int count) {
        return {.Id = name,
                .WSort = "支线",
                .WType = kind,
                .WName = name,
                .WFromShiLi = "晨钟城",
                .WLevel = 5,
                .WList_Goods = {New<WorkGoods>({.GetWay = kind == "收集"   ? "自行准备"
                                                          : kind == "运送" ? "运送"
                                                                           : "击杀掉落",
                                                .XGName = thing,
                                                .XGImgNo = "信件",
                                                .XGCount_need = count})},
                .WJiangLiObj = New<JiangLiModel>({.JMoney = 100, .JShengWang = 20})};
    }

    List<Ref<GoodsMoveModel>> shown;
};

}  // namespace

TEST_F(Held, AnErrandIsTakenOnceWithItsParcelAndPaidOnce) {
    const auto work = Take(Errand("送信", "运送", "一封信", 1));
    EXPECT_EQ(Count("一封信"), 1);
    Take(*work);
    EXPECT_EQ(Count("一封信"), 1) << "nobody holds it twice";

    const int money = currCunDang.currUserObj->UMoney;
    const int fame = ShiLiManager::GetShiLiShengWangBySName("晨钟城");
    EXPECT_TRUE(WorkManager::TiJiaoWorkObj(work->Id, shown));
    EXPECT_FALSE(WorkManager::TiJiaoWorkObj(work->Id, shown));
    EXPECT_EQ(currCunDang.currUserObj->UMoney, money + 100);
    EXPECT_EQ(ShiLiManager::GetShiLiShengWangBySName("晨钟城"), fame + 20);
    EXPECT_EQ(shown.size(), 2u);
    EXPECT_EQ(Count("一封信"), 0);
    EXPECT_FALSE(WorkManager::CheckCanJieShouWork("送信"));
}

TEST_F(Held, TheLargestFreeStackOfTheBagIsAllThatCounts) {
    const auto work = Take(Errand("凑材料", "收集", "木料", 5));
    work->WList_Goods.push_back(New<WorkGoods>({.XGName = "铁锭", .XGCount_need = 1}));
    for (const auto& need : work->WList_Goods) {
        need->GetQuYu = need->XGName == "木料" ? "老河湾" : "石墙口";
        need->JiShaGuaiWuName = "河湾青蟹";
    }
    const auto wanted = [&] {
        EXPECT_EQ(WorkManager::GetQuYuBiaoJiListFromWork("晨钟平原").Contains("老河湾"),
                  !WorkManager::GetGuaiWuNameListFormWork("老河湾").empty());
        return WorkManager::GetWorkDingWei(*work);
    };
    const auto wood = [](int count) { return GoodsManager::CreateGoodsObjByGNameBase("木料", count); };
    currCunDang.list_goods_cangku.push_back(wood(9));
    currCunDang.list_goods_baoguo = {wood(3), wood(3), wood(9)};
    currCunDang.list_goods_baoguo.back()->GIsLock = 1;
    EXPECT_EQ(wanted(), "老河湾");
    currCunDang.list_goods_baoguo.back()->GIsLock = 0;
    EXPECT_EQ(wanted(), "石墙口");
}

TEST_F(Held, TheNewestCompanionThatFitsIsHandedOver) {
    Work hunt = Errand("请熊", "捕捉", "", 0);
    hunt.WList_Goods = {};
    hunt.WList_SuiCong = {New<WorkSuiCong>({.SQuYuName = "熊山", .SName = "老熊", .SPinJie = 1})};
    const auto work = Take(hunt);
    const auto own = [](const char* hId, const char* name, int pinJie) {
        currCunDang.list_HeroSave.push_back(New<Hero_save>({.HId = hId, .HName = name, .HPinJie = pinJie}));
        return currCunDang.list_HeroSave.back();
    };
    own("贵", "老熊", 2);
    own("变", "老熊_变2", 1);
    const auto old = own("老", "老熊", 1);
    own("新", "老熊", 1);
    const auto locked = own("锁", "老熊", 1);
    locked->HIsLock = 1;
    EXPECT_EQ(WorkManager::GetGuaiWuNameListFormWork("熊山"), (List<Text>{"老熊"})) << "another may be met there";
    EXPECT_TRUE(WorkManager::TiJiaoWorkObj(work->Id, shown));
    EXPECT_EQ(currCunDang.list_HeroSave.size(), 4u);
    EXPECT_TRUE(currCunDang.list_HeroSave.Contains(old));

    std::erase(currCunDang.list_HeroSave, old);
    EXPECT_FALSE(WorkManager::CheckWorkIsDone(*work));
    EXPECT_EQ(WorkManager::GetWorkDingWei(*work), "熊山");
}

TEST_F(Held, OnlyWhatIsAskedForIsTaken) {
    GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase("木料", 8));
    const auto work = Take(Errand("凑木料", "收集", "木料", 5));
    EXPECT_TRUE(WorkManager::TiJiaoWorkObj(work->Id, shown));
    EXPECT_EQ(Count("木料"), 3);

    const auto wanting = Take(Errand("再凑木料", "收集", "木料", 5));
    EXPECT_FALSE(WorkManager::TiJiaoWorkObj(wanting->Id, shown));
    EXPECT_EQ(Count("木料"), 3);
}

TEST_F(Held, AMainWorkTellsHowFarTheStoryIs) {
    Take({.Id = "故事", .WSort = "主线", .WType = "其它", .WName = "故事", .WIndex = 7});
    EXPECT_TRUE(WorkManager::TiJiaoWorkObj("故事", shown));
    EXPECT_EQ(UserManager::GetUserSetByKey(Setting::主线剧情进度), "7");
}

TEST_F(Held, AnEscortArrivesWhereHeIsLed) {
    const auto escort = [](const char* name, const char* goal, int xue) {
        return Work{
            .Id = name,
            .WType = "护送",
            .WName = name,
            .WHuSongObj = New<WorkHuSong>({.HName = name, .HXue_precent = xue, .HXue_YaoQiu = 30, .HQuYuName = goal})};
    };
    currCunDang.currUserObj->UQuYuName = "麦溪镇";
    const auto here = Take(escort("就在这里", "麦溪镇", 100)), away = Take(escort("在别处", "晨钟城", 100)),
               hurt = Take(escort("伤了", "晨钟城", 10));
    EXPECT_FALSE(WorkManager::CheckWorkIsDone(*here));
    EXPECT_EQ(WorkManager::WanChengHuSong(), (List<Ref<Work>>{here}));
    currCunDang.currUserObj->UQuYuName = "晨钟城";
    EXPECT_EQ(WorkManager::WanChengHuSong(), (List<Ref<Work>>{away}));
    EXPECT_FALSE(WorkManager::CheckWorkIsDone(*hurt));
    EXPECT_EQ(WorkManager::GetWorkDingWei(*hurt), "晨钟城");
}

TEST_F(Held, ExperienceGoesToThoseOfItsLevel) {
    FireFangAnManager::ReadFireFangAnList();
    currCunDang.currUserObj->ULevel_jindu = 8;
    for (const auto& [name, level] : {std::pair{"近", 5}, {"差三级", 8}, {"太远", 30}}) {
        currCunDang.list_HeroSave.push_back(New<Hero_save>({.HId = name, .HPinJie = 1, .HLevel = level}));
        FireFangAnManager::DoShangZhen(name, 5, level % 5 + 1);
    }
    Work work = Errand("教人", "对话", "话", 1);
    work.WJiangLiObj->JJingYan_Hero = 200;
    const auto held = Take(work);
    EXPECT_TRUE(WorkManager::TiJiaoWorkObj(held->Id, shown));
    EXPECT_EQ(Str(currCunDang.list_HeroSave.Find(&Hero_save::HId, "近")->HJingYan, " ",
                  currCunDang.list_HeroSave.Find(&Hero_save::HId, "太远")->HJingYan),
              "100 0");
    work.WLevel = 50;
    EXPECT_TRUE(WorkManager::GetJingYanList(work).empty());
}

TEST_F(Held, WhatAWorkAsksForIsNoneOfTheCatalogue) {
    GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase("魔晶", 20));
    const auto hunt = Take(Errand("收集魔晶", "夺取", "魔晶", 22));
    GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByWork("魔晶", "", 3));
    EXPECT_EQ(currCunDang.list_goods_baoguo.back()->GName_base, "任务品");
    EXPECT_FALSE(WorkManager::CheckWorkIsDone(*hunt)) << "neither stack has as many";
    GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByWork("魔晶", "", 20));
    EXPECT_TRUE(WorkManager::TiJiaoWorkObj(hunt->Id, shown));
}

TEST_F(Held, WhatWasMadeForAWorkGoesWithTheFirstThatNamesIt) {
    const auto take = [&](const char* name, const char* kind) { return Take(Errand(name, kind, "一封信", 2))->Id; };
    const auto parcel = take("送信", "运送"), hunt = take("找信", "清剿"), other = take("也要这封信", "夺取");
    const auto locked = GoodsManager::CreateGoodsObjByWork("一封信", "信件", 5);
    locked->GIsLock = 1;
    const auto left = [&] { return Count("一封信"); };
    currCunDang.list_goods_baoguo.push_back(locked);
    EXPECT_TRUE(WorkManager::TiJiaoWorkObj(hunt, shown));
    EXPECT_EQ(left(), 0);
    currCunDang.list_goods_baoguo.push_back(GoodsManager::CreateGoodsObjByWork("一封信", "信件", 5));
    EXPECT_TRUE(WorkManager::TiJiaoWorkObj(other, shown));
    EXPECT_EQ(left(), 0) << "whole, though two were asked for";
    currCunDang.list_goods_baoguo.push_back(GoodsManager::CreateGoodsObjByWork("一封信", "信件", 5));
    WorkManager::FangQiWork(parcel);
    EXPECT_EQ(left(), 0);
    EXPECT_TRUE(currCunDang.list_goods_baoguo.Contains(locked));
}

TEST_F(Held, BountiesAndRingsCanBeDone) {
    currCunDang.currUserObj->ULevel_jindu = 6;
    for (const char* board : {"麦溪镇", "晨钟城", "大灶口"}) {
        const auto bounty = WorkManager::ShuaXinXuanShangWork(board);
        ASSERT_TRUE(bounty) << board;
        EXPECT_FALSE(bounty->WList_JiSha.empty());
        EXPECT_EQ(bounty->WJiangLiObj->WGoods.size(), 1u);
        EXPECT_EQ(WorkManager::GetXuanShangWork(board), bounty) << "whoever looks again finds another one";
    }
    EXPECT_EQ(currCunDang.list_work_xuanshang.size(), 3u);
    const auto special = Work_BaseManager::CreateWorkByXuanShang_teshu("追杀倒旗叛徒");
    ASSERT_TRUE(special);
    EXPECT_EQ(special->WJiangLiObj->WGoods.size(), 2u);

    Ref<Work> link;
    for (int i = 1; i <= 20; ++i) {
        const auto next = Work_BaseManager::CreateWorkBySuiJi_Huan(link);
        ASSERT_TRUE(next) << i;
        EXPECT_EQ(next->WIndex, i);
        if (link) {
            EXPECT_EQ(next->WFromNPC, link->WToNPC);
            EXPECT_NE(next->WName, link->WName);
        }
        EXPECT_EQ(next->WDesc.find('['), Text::npos) << next->WDesc;
        link = next;
    }
}
