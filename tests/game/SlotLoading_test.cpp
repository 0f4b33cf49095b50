#include "game/SlotLoading.h"

#include <fstream>
#include <map>

#include "catalogues/Goods_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Numbers.h"
#include "engine/Utf8.h"
#include "game/Slot.h"
#include "game/SlotRenewal.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsBaoShi.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroMengJing.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroSaveSkills.h"
#include "game/player/UserManager.h"
#include "game/works/Work_BaseManager.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/ShuXing.h"
#include "model/Skill.h"
#include "model/TaiTanZhiXin.h"
#include "model/User.h"
#include "model/Work.h"
#include "model/YouJianModel.h"
#include "model/YuYan.h"

namespace {

class SlotLoading : public Slot {
protected:
    SlotLoading() {
        ReadCunDangData("cundang1");
        UserManager::CreateUserObj("联盟", "人类", "人类战士", "人型1", "沈小满");
    }
    static Ref<Hero_save> Add(const char* hId, const char* model) {
        const auto hero = New<Hero_save>({.HId = hId, .HName = "甲", .HName_base = model, .HLevel = 1});
        HeroManager::AddHeroSave(hero);
        return hero;
    }
    static void Wear(const char* gId, const char* wearer) {
        const auto gObj = GoodsManager::CreateZhuangBeiByTiaoJian("制式布甲1", {});
        gObj->GId = gId;
        gObj->GPosition = wearer;
        currCunDang.list_goods_baoguo.push_back(gObj);
        Change<&CunDang::list_goods_baoguo>();
    }
    // As the next start of the game finds it, if it was last brought up to date at this step.
    static void ReopenAsOf(int step) {
        Change<&CunDang::currUserObj>()->UGengXinJinDu = step;
        CunDangManager::Commit();
        ReadCunDangData("cundang1");
    }
    static std::string PositionOf(const char* gId) { return GoodsManager::GetGoodsObjById(gId, 0)->GPosition; }
};

template <auto... members>
std::string Texts() {
    return Str((MyTool::ToJSON(currCunDang.*members) + "\n")...);
}

TEST_F(SlotLoading, WhatWasChangedIsThereAfterARestart) {
    Change<&CunDang::list_GuYongBing>().push_back(New<GuYongBing>({Add("a hire", "人类战士"), "临时", 50, 9}));
    Change<&CunDang::currFuLuSetModel>()->FKey = "captives";
    Change<&CunDang::currAutoCaiJiModel>()->List_mapname[0] = "晨钟平原";
    Change<&CunDang::list_taitansuipian>()[0]->TIsJiHuo = 1;
    const auto texts = Texts<&CunDang::list_GuYongBing, &CunDang::currFuLuSetModel, &CunDang::currAutoCaiJiModel,
                             &CunDang::list_HeroSave, &CunDang::list_UserSet>;
    CunDangManager::Commit();
    const std::string before = texts();
    ReadCunDangData("cundang1");
    EXPECT_EQ(texts(), before);
    EXPECT_EQ(currCunDang.list_taitansuipian[0]->TIsJiHuo, 1);
}

TEST_F(SlotLoading, WhatWasDamagedWhileOnePlaysIsWrittenAnewByTheNextCopy) {
    Add("a friend", "人类战士");
    CunDangManager::Commit();
    const auto heroes = Folder() / MyTool::GetSavePath("cundang1", "", "list_HeroSave");
    std::filesystem::resize_file(heroes, 21);
    MyTool::CunDangBeiFen();
    ReadCunDangData("cundang1");
    EXPECT_EQ(currCunDang.list_HeroSave.size(), 2u);
    EXPECT_TRUE(CunDangManager::LostLists().empty());
}

TEST_F(SlotLoading, WhatWasDamagedWhileOnePlaysOutlastsAStepThatFails) {
    const auto damage = [](const char* key) {
        std::filesystem::resize_file(Folder() / MyTool::GetSavePath("cundang1", "", key), 21);
    };
    Add("a friend", "人类战士");
    Wear("kept", "0");
    CunDangManager::Commit();
    damage("list_goods_baoguo");
    damage("list_HeroSave");
    CunDangManager::onUndone = [](bool) { ReadCunDangData("cundang1"); };
    Change<&CunDang::currUserObj>()->UMoney = 0;
    CunDangManager::EndHandler(false);
    CunDangManager::onUndone = nullptr;
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 100);
    EXPECT_EQ(currCunDang.list_HeroSave.size(), 2u);
    EXPECT_TRUE(GoodsManager::GetGoodsObjById("kept", 0));
    EXPECT_EQ(GetLostMessage(), "");
}

TEST_F(SlotLoading, AnIndexMadeAnewMissesWhatEverySlotHasAndWhatACopyStillHas) {
    JunTuanZhuDiManager::CreateJunTuanZhuDiObj("麦溪镇");
    ReadCunDangData("cundang1");  // with the region where the player is
    MyTool::CunDangBeiFen();
    const auto remove = [](const char* key) {
        std::filesystem::remove(Folder() / MyTool::GetSavePath("cundang1", "", key));
    };
    const std::pair<const char*, const char*> kCases[] = {{"list_goods_baoguo", "包裹"},
                                                          {"currUserOtherObj", "一些记录"},
                                                          {"currFuLuSetModel", "一些记录"},
                                                          {"currJunTuanZhuDi", "军团驻地"}};
    const auto reopen = [] {
        std::filesystem::resize_file(Folder() / MyTool::GetSavePath("cundang1", "", "list_datasave"), 21);
        ReadCunDangData("cundang1");
    };
    reopen();
    EXPECT_EQ(GetLostMessage(), "") << "nothing is gone";
    for (const auto& [key, name] : kCases) {
        remove(key);
        reopen();
        EXPECT_EQ(CunDangManager::LostLists(), List<Text>{key});
        EXPECT_NE(GetLostMessage().find(name), std::string::npos) << GetLostMessage();
        EXPECT_THROW(MyTool::CunDangBeiFen(), std::runtime_error) << "the copy still has it";
        EXPECT_EQ(MyTool::CunDangHuiFu("cundang1"), "");
    }
    remove("currUserObj");
    EXPECT_THROW(reopen(), std::runtime_error) << "nobody begins anew over it";
}

TEST_F(SlotLoading, WhatAllSlotsShareIsTheSameInEach) {
    const auto learn = [](int value) {
        Change<&CunDang::list_yuyan>() = {New<YuYan>({"龙", value, 1000, 1})};
        CunDangManager::Commit();
    };
    const auto knownIn = [](const char* slot) {
        ReadCunDangData(slot);
        return currCunDang.list_yuyan.empty() ? 0 : currCunDang.list_yuyan[0]->HYuYanValue;
    };
    learn(50);
    MyTool::CunDangBeiFen();
    EXPECT_EQ(knownIn("cundang2"), 50);
    learn(60);
    EXPECT_EQ(MyTool::CunDangHuiFu("cundang1"), "");
    EXPECT_EQ(knownIn("cundang1"), 60) << "a slot's copy turns nothing back";

    // Each slot had a copy of its own once. It counts where it is the only one: in a folder that has come alone.
    CunDangManager::SaveInto<&CunDang::list_yuyan>("cundang1", {New<YuYan>({"龙", 40, 0, 1})});
    EXPECT_EQ(knownIn("cundang1"), 60);
    Journal::Settle();
    for (const auto& entry : std::filesystem::directory_iterator(Folder()))
        if (entry.path().extension() == ".json") std::filesystem::remove(entry.path());
    EXPECT_EQ(knownIn("cundang1"), 40);
    EXPECT_EQ(knownIn("cundang2"), 40);
}

TEST_F(SlotLoading, OldSavesAreBroughtUpToDate) {
    Add("a hero of today", "巨魔萨满")->HImg_face = "人型6671";
    Add("a hero of yesterday", "早已没有的模型");
    Wear("kept", "a hero of today");
    Wear("of yesterday", "a hero of yesterday");
    Wear("lost", "somebody unknown");
    CunDangManager::SaveCunDangData(List<Text>{"nobody reads it"}, "a list of yesterday");
    Change<&CunDang::currUserOtherObj>()->TianFuList = {"天赋·奥术专注", "天赋·奥术活力", "天赋·强化魔爆术",
                                                        "天赋·早已没有的"};
    ReopenAsOf(94);
    EXPECT_EQ(currCunDang.currUserObj->UGengXinJinDu, GetStepOfToday());
    EXPECT_EQ(currCunDang.list_HeroSave.size(), 2u);
    EXPECT_EQ(currCunDang.list_HeroSave.Find(&Hero_save::HId, "a hero of today")->HImg_face, "人型4621");
    EXPECT_EQ(PositionOf("kept"), "a hero of today");
    EXPECT_EQ(PositionOf("of yesterday"), "a hero of yesterday");
    EXPECT_EQ(PositionOf("lost"), "0");
    EXPECT_EQ(currCunDang.currUserOtherObj->TianFuList, (List<Text>{"天赋·奥术专注", "天赋·强化魔爆术"}))
        << "nothing stands below the others";
}

TEST_F(SlotLoading, WhatContentHasChangedReachesWorksInHandAndSuits) {
    const auto held = Work_BaseManager::CreateWorkByName("二十团热乎气");
    held->WDesc = "从前的话";
    held->WList_Goods[0]->XGName = "灵能旋涡";
    const auto parcel = Work_BaseManager::CreateWorkByName("停了就听见了");
    parcel->WToQuYu = "鼓叶坡";
    const auto hunt = Work_BaseManager::CreateWorkByName("喊不完的冲锋号");
    const Text whoDrops = std::exchange(hunt->WList_Goods[0]->JiShaGuaiWuName, "从前的怪");
    const auto cage = Work_BaseManager::CreateWorkByName("先跑的是笼子");
    const Text whoRan = std::exchange(cage->WList_JiSha[0]->XName, "从前的怪");
    currCunDang.list_work = {held, parcel, hunt, cage};
    GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByWork(parcel->WList_Goods[0]->XGName, "", 1));
    Wear("suit", "0");
    Goods& piece = *currCunDang.list_goods_baoguo.back();
    piece.GName = "独眼狼战甲";
    piece.GZhuangBeiMsg->GCiZhuiStr = "尖牙之怒·套_42,尖牙嘶吼·套_40";
    Wear("gift", "0");
    currCunDang.list_goods_baoguo.back()->GName = "虫后的回礼";
    currCunDang.list_goods_baoguo.back()->GZhuangBeiMsg->GCiZhuiStr = "组合·毒杀_8,攻击中毒_8";
    Change<&CunDang::list_work>();
    ReopenAsOf(94);
    const Work& work = *currCunDang.list_work[0];
    EXPECT_EQ(work.WList_Goods[0]->XGName, "火焰精华");
    EXPECT_NE(work.WDesc, "从前的话");
    EXPECT_EQ(currCunDang.list_work[1]->WToQuYu, "凉风口");
    EXPECT_EQ(currCunDang.list_work[2]->WList_Goods[0]->JiShaGuaiWuName, whoDrops);
    EXPECT_EQ(currCunDang.list_work[3]->WList_JiSha[0]->XName, whoRan);
    EXPECT_EQ(GoodsManager::GetGoodsObjById("suit", 0)->GZhuangBeiMsg->GCiZhuiStr, "尖牙之怒·套_42,狼人形态·套_40");
    EXPECT_EQ(GoodsManager::GetGoodsObjById("gift", 0)->GZhuangBeiMsg->GCiZhuiStr, "剧毒回响_8,攻击中毒_8");
}

TEST_F(SlotLoading, RenewalsAreForSavesFromBeforeThem) {
    const int created = currCunDang.currUserObj->UGengXinJinDu;
    const std::pair<int, const char*> kCases[] = {{117, "124 狼人形态·套_40 脚底下生根·套_40"},
                                                  {126, "124 尖牙嘶吼·套_40 脚底下生根·套_40"},
                                                  {127, "115 尖牙嘶吼·套_40 脚底下生根·套_40"},
                                                  {created, "115 尖牙嘶吼·套_40 勇气之源·套_40"}};
    const auto piece = [](const char* name, const char* affix) {
        const auto gObj = GoodsManager::CreateZhuangBeiByTiaoJian("制式布甲1", {});
        gObj->GName = name;
        gObj->GZhuangBeiMsg->GCiZhuiStr = affix;
        return gObj;
    };
    for (const auto& [step, renewed] : kCases) {
        Change<&CunDang::list_youjian>() = {New<YouJianModel>(
            {.YGoodsList = {GoodsManager::CreateGoodsObjByShengMingQiYue("115"), piece("独眼狼战甲", "尖牙嘶吼·套_40"),
                            piece("砌墙人的水平戒", "勇气之源·套_40")}})};
        ReopenAsOf(step);
        const auto& goods = currCunDang.list_youjian[0]->YGoodsList;
        EXPECT_EQ(Str(goods[0]->GFuJiaMsg, " ", goods[1]->GZhuangBeiMsg->GCiZhuiStr, " ",
                      goods[2]->GZhuangBeiMsg->GCiZhuiStr),
                  renewed);
    }
}

TEST_F(SlotLoading, WhatContentNoLongerKnowsIsKept) {
    const auto hero = Add("a hero of yesterday", "早已没有的模型");
    Wear("of yesterday", "0");
    const auto gObj = currCunDang.list_goods_baoguo.back();
    gObj->GName_base = "早已没有的物品";
    const auto counts = [] {
        return Str(currCunDang.list_HeroSave.size(), " ", currCunDang.list_goods_baoguo.size(), " ",
                   currCunDang.list_HeroSave_weizhi.size(), " ", currCunDang.list_goods_baoguo_weizhi.size());
    };
    const std::string known = Str(currCunDang.list_HeroSave.size() - 1, " ", currCunDang.list_goods_baoguo.size() - 1);
    for (int start = 0; start < 2; ++start) {
        ReadCunDangData("cundang1");
        EXPECT_EQ(counts(), known + " 1 1");
        Change<&CunDang::list_HeroSave>();
        Change<&CunDang::list_goods_baoguo>();
    }
    // Their rows are there again.
    currCunDang.list_HeroSave_weizhi[0]->HName_base = "人类战士";
    currCunDang.list_goods_baoguo_weizhi[0]->GName_base = "制式布甲1";
    ReadCunDangData("cundang1");
    EXPECT_EQ(currCunDang.list_HeroSave.back()->HId, hero->HId);
    EXPECT_EQ(currCunDang.list_goods_baoguo.back()->GId, gObj->GId);
    EXPECT_TRUE(currCunDang.list_HeroSave_weizhi.empty());
}

TEST_F(SlotLoading, WhoseModelIsAnotherTodayIsThatOne) {
    const auto snake = Add("a snake", "竹叶青");
    snake->HImg_face = "竹叶青";
    Change<&CunDang::currFuLuSetModel>()->list_fulu.push_back(MyTool::CloneObj(snake));
    Add("a thief", "搬宝小鬼");
    Change<&CunDang::list_model_jinhua>().push_back(New<ModelJinHua>({.HName_base = "竹叶青", .HSocre = 7}));
    for (const char* model : {"竹叶青", "搬宝小鬼"})
        Change<&CunDang::list_tujian>().push_back(New<HTuJianModel>({"野兽", model, "烫笋坡"}));
    CunDangManager::Commit();
    ReadCunDangData("cundang1");
    EXPECT_EQ(currCunDang.list_HeroSave.Find(&Hero_save::HId, "a thief")->HName_base, "小鬼");
    for (const auto& hero :
         {currCunDang.list_HeroSave.Find(&Hero_save::HId, "a snake"), currCunDang.currFuLuSetModel->list_fulu.back()}) {
        EXPECT_EQ(hero->HName_base, "毒蛇");
        EXPECT_EQ(hero->HImg_face, "毒蛇");
    }
    EXPECT_TRUE(currCunDang.list_HeroSave_weizhi.empty());
    EXPECT_EQ(currCunDang.list_model_jinhua.back()->HName_base, "毒蛇");
    ASSERT_EQ(currCunDang.list_tujian.size(), 1u) << "the thief is still met";
    EXPECT_EQ(currCunDang.list_tujian.back()->MName, "搬宝小鬼");
}

TEST_F(SlotLoading, SkillsThatHaveAnotherNameTodayAreKept) {
    Add("an angel", "人类战士")->HSkill_BeiDoneStr = "天使形态_3_its id";
    GoodsManager::AddBaoShi("一阶技能石", "召唤龙兽", 2);
    GoodsManager::AddBaoShi("一阶技能石", "召唤护巢龙兽", 3);
    Change<&CunDang::currFuLuSetModel>()->FList_beidong = {"天使形态"};
    Change<&CunDang::currUserOtherObj>()->TianFuList = {"天赋·强化治疗术", "天赋·神圣专注", "天赋·神圣赐福"};
    currCunDang.currUserOtherObj->LockYuYanSkillList = {"天使形态"};
    ReopenAsOf(127);
    EXPECT_NE(HeroManager::CheckAddSkill("an angel", "天使降临", HeroManager::JiNeng::被动), "") << "known already";
    const auto angel = HeroManager::CreateHeroObjByHeroSave(currCunDang.list_HeroSave.back());
    const auto form = angel->HSkillList_BeiDong.Find(&Skill_BeiDong::SName, "天使降临");
    ASSERT_TRUE(form);
    EXPECT_EQ(form->SLevel, 3);
    ASSERT_EQ(currCunDang.list_baoshi_cangku.size(), 1u);
    EXPECT_EQ(currCunDang.list_baoshi_cangku[0]->GCount, 5);
    EXPECT_EQ(currCunDang.currFuLuSetModel->FList_beidong, List<Text>{"天使降临"});
    EXPECT_TRUE(HeroManager::CheckIsPingBi("天使降临"));
    EXPECT_EQ(currCunDang.currUserOtherObj->TianFuList.back(), "天赋·赐福");
}

// How often each key stands in it.
std::map<std::string_view, int> CountKeys(std::string_view json) {
    std::map<std::string_view, int> counts;
    for (std::string_view key; !json.empty();) {
        const std::string_view next = TakeUntil('"', json);
        if (next.starts_with(':')) ++counts[key];
        key = next;
    }
    return counts;
}

TEST_F(SlotLoading, MembersHaveTheNamesThatOldSavesKnow) {
    CunDangManager::Commit();
    std::map<std::string, std::string> files;  // of a small save, each a line: where it lies, and what is in it
    std::ifstream save("tests/game/old_save.txt");
    for (std::string path, json; save >> path && std::getline(save.ignore(), json);) {
        Journal::Commit({{path, MyTool::ToFileBody(json)}});
        files[path] = json;
    }
    ReadCunDangData("cundang2");
    ASSERT_TRUE(currCunDang.currUserObj);
    EXPECT_TRUE(CunDangManager::LostLists().empty());
    // What has come into memory is written anew.
    std::erase_if(files, [](const auto& file) { return file.second.starts_with('['); });  // the indices stay
    for (const auto& [path, json] : files) Journal::Commit({{path, std::nullopt}});
    CunDangManager::MarkUnsaved();
    EXPECT_EQ(CunDangManager::Commit(), "");
    for (const auto& [path, json] : files) {
        const std::string saved = MyTool::ReadFileJson(path);
        auto today = CountKeys(saved);
        for (const auto& [key, count] : CountKeys(json)) EXPECT_GE(today[key], count) << key << " in " << path;
    }
}

TEST_F(SlotLoading, WhoStoodInALostRegionBeginsAgain) {
    UserManager::UpdateUserObj_quyu("早已没有的地方");
    CunDangManager::Commit();
    ReadCunDangData("cundang1");
    EXPECT_EQ(currCunDang.currUserObj->UQuYuName, "麦溪镇");
}

TEST_F(SlotLoading, ASlotWithoutItsHeroesIsRefusedAndLeftAsItIs) {
    Wear("kept", "a hero of today");
    CunDangManager::Commit();
    std::filesystem::remove(Folder() / MyTool::GetSavePath("cundang1", "", "list_HeroSave"));
    EXPECT_THROW(ReadCunDangData("cundang1"), std::runtime_error);
    const auto goods = CunDangManager::PeekMsg<List<Ref<Goods>>>("cundang1", "list_goods_baoguo");
    EXPECT_EQ(goods.back()->GPosition, "a hero of today");
}

}  // namespace
