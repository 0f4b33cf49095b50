// Equipment that is changed at the workshops' benches.
#include "catalogues/Skill_BaseManager.h"
#include "core/MyTool.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/heroes/Hero_ZhiYeXunZhangManager.h"
#include "game/player/User_OtherManager.h"
#include "model/Goods.h"
#include "model/Hero_ZhiYeXunZhang.h"
#include "model/ShuXing.h"
#include "model/Skill.h"
#include "model/User.h"
#include "ui/AtHub.h"
#include "ui/panels/heroes/Panel_ZhiYeXunZhangList.h"
#include "ui/panels/workshops/Panel_Goods_CiZhuiSelect.h"
#include "ui/panels/workshops/Panel_Goods_FuMo.h"
#include "ui/panels/workshops/Panel_Goods_GaiZao.h"
#include "ui/panels/workshops/Panel_MoShuXiang.h"
#include "ui/panels/workshops/Panel_ZhuangBeiShuXingChongZhi.h"

namespace {

class GaiZaoPanels : public AtHub {
protected:
    // A sword and what the workshops take for it.
    GaiZaoPanels() {
        sword = GoodsManager::CreateZhuangBeiByTiaoJian("制式长剑5", {.gPinZhi = 4});
        *sword->GZhuangBeiMsg->GFuJiaShuXing = {.HBaoJi = 9};
        sword->GZhuangBeiMsg->GCiZhuiStr = "强化普攻_3,残酷印记_2";
        GoodsManager::AddGoodsOne(sword);
        sword = currCunDang.list_goods_baoguo.back();
        for (const char* material : {"梦境之尘", "秘法精华", "灵气水晶"})
            GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase(material, 7));
        User_OtherManager::AddPeiFang("附魔·中级物伤增强");
        User_OtherManager::AddPeiFang("附魔·中级生命增强");
        currCunDang.currUserObj->UMoney = 1300;
    }
    void Choose(const char* panel) {
        Tap(In(panel, "Image_piece"));
        Tap(In("Panel_GoodsSelect", "comButton"));
    }

    Ref<Goods> sword;
};

TEST_F(GaiZaoPanels, ThePickerHandsOverWhatWasTapped) {
    Panel_Main& hub = Come("麦溪镇");
    List<Ref<Skill_BeiDong>> list;
    for (const char* name : {"格挡增强", "暴击增强", "格挡增强"})
        list.push_back(Skill_BaseManager::CreateSkill_BeiDongByName(name, 2));
    List<Ref<Skill_BeiDong>> picked;
    auto& picker = hub.Open<Panel_Goods_CiZhuiSelect>();
    const auto pick = [&](const Ref<Skill_BeiDong>& ciZhui) { picked.push_back(ciZhui); };
    picker.LoadCiZhuiSelect(
        {list[0]}, [](const auto&) { FAIL() << "of the first list"; }, "提取词缀");
    picker.LoadCiZhuiSelect(list, pick, "选择技能");
    EXPECT_EQ(picker.Part(picker.kTitle).Get<Label>().Text(), "选择技能");
    const auto& rows = In("Panel_Goods_CiZhuiSelect", "Scroll View/Viewport/Content").Children();
    ASSERT_EQ(rows.size(), 3u);
    Tap(rows[2]->Child("Image"));
    EXPECT_EQ(picked, (List<Ref<Skill_BeiDong>>{list[2]}));
    EXPECT_FALSE(picker.GetObject().IsActive());
}

TEST_F(GaiZaoPanels, AnEnchantmentComesWhenTheBarIsFull) {
    constexpr const char* kPanel = "Panel_Goods_FuMo";
    Come("麦溪镇").Open<Panel_Goods_FuMo>().LoadGoodsFuMo();
    Tap(In(kPanel, "comButton_begin"));
    EXPECT_NE(Toast().find("还没选择装备"), std::string::npos);
    EXPECT_FALSE(In(kPanel, "comButton_tuihuicailiao").IsActive());
    Choose(kPanel);
    EXPECT_EQ(In(kPanel, "Scroll View/Viewport/Content").Children().size(), 1u);
    EXPECT_TRUE(In(kPanel, "comButton_tuihuicailiao").IsActive());
    currCunDang.currUserObj->UMoney = 299;
    Tap(In(kPanel, "comButton_begin"));
    EXPECT_NE(Toast().find("材料或金币不够"), std::string::npos);
    currCunDang.currUserObj->UMoney = 1300;

    Tap(In(kPanel, "comButton_begin"));
    Tap(Stage::Root().Child("Main/Panel_KaiQiDongHua/Canvas/com_background_content/Image_close"));
    Pass(3);
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 1300);
    EXPECT_EQ(sword->GZhuangBeiMsg->GCiZhuiStr_FuMo, "");

    const auto dust = GoodsManager::GetStack("梦境之尘");
    dust->GIsLock = 1;
    Tap(In(kPanel, "comButton_begin"));
    Pass(3);
    EXPECT_NE(Toast().find("需要的材料不够"), std::string::npos) << "locked materials count until it comes to paying";
    dust->GIsLock = 0;

    Tap(In(kPanel, "comButton_begin"));
    Pass(3);
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 1000);
    EXPECT_EQ(sword->GZhuangBeiMsg->GCiZhuiStr_FuMo, "附魔·物伤增强_2");
    EXPECT_EQ(GoodsManager::GetGoodsCountByName("梦境之尘"), 1);
    EXPECT_TRUE(In(kPanel, "Scroll View/Viewport/Content").Children().empty()) << "the bench is free again";
}

TEST_F(GaiZaoPanels, ThreeAffixesAreOfferedForACrystal) {
    constexpr const char* kPanel = "Panel_Goods_GaiZao";
    Stage::SetMotion(true);
    Come("麦溪镇").Open<Panel_Goods_GaiZao>().LoadGoodsGaiZao();
    Choose(kPanel);
    Tap(In(kPanel, "Image_content_gaizao/Viewport/Content/shuxing/暴击/Image_chongzhi"));
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 300);
    EXPECT_EQ(sword->GZhuangBeiMsg->GFuJiaShuXing->HBaoJi, 0);
    EXPECT_EQ(In(kPanel, "Image_content_gaizao/Viewport/Content/shuxing").Children().size(), 1u);

    Object& affixes = In(kPanel, "Image_content_gaizao/Viewport/Content/cizhui");
    EXPECT_FALSE(affixes.Child("残酷印记/Image_chongzhi").IsActive());
    const auto open = [&] {
        Tap(affixes.Child("强化普攻/Image_chongzhi"));
        return In("Panel_Goods_CiZhuiSelect", "Scroll View/Viewport/Content").Children()[2].get();
    };
    open();
    Tap(Stage::Root().Child("Main/Panel_Goods_CiZhuiSelect/Canvas/com_background_content/Image_close"));
    EXPECT_EQ(GoodsManager::GetGoodsCountByName("灵气水晶"), 6);
    Object* choice = open();
    const std::string offered = choice->Name();
    Tap(choice->Child("Image"));
    EXPECT_EQ(GoodsManager::GetGoodsCountByName("灵气水晶"), 5);
    EXPECT_EQ(sword->GZhuangBeiMsg->GCiZhuiStr, offered + "_3,残酷印记_2");
    EXPECT_NE(affixes.Find(offered), nullptr);
    Stage::SetMotion(false);
}

TEST_F(GaiZaoPanels, ANewAttributeStandsWhereTheOldOneStood) {
    constexpr const char *kPanel = "Panel_ZhuangBeiShuXingChongZhi",
                         *kRows = "Image_chongzhicizhui/Scroll View_chongzhicizhui/Viewport/Content";
    *sword->GZhuangBeiMsg->GFuJiaShuXing = {.HLan = 9, .HGong_wu = 20, .HShanBi = 9};
    GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase("烈焰魔石", 999));
    Come("麦溪镇").Open<Panel_ZhuangBeiShuXingChongZhi>().LoadZhuangBeiShuXingChongZhi();
    EXPECT_TRUE(In(kPanel, kRows).Children().empty());
    Choose(kPanel);
    const auto rows = [&] {
        List<Text> names;
        for (const auto& row : In(kPanel, kRows).Children()) names.push_back(row->Name());
        return names;
    };
    EXPECT_EQ(rows(), (List<Text>{"闪避", "物伤", "蓝量"}));
    EXPECT_FALSE(In(kPanel, kRows).Child("物伤/Image_chongzhi").IsActive());
    const auto roll = [&] { Tap(In(kPanel, kRows).Children()[0]->Child("Image_chongzhi")); };
    while (rows()[0] != "血量恢复") roll();
    EXPECT_EQ(rows(), (List<Text>{"血量恢复", "物伤", "蓝量"}));
    Tap(In(kPanel, kRows).Child("蓝量/Image_chongzhibytiaojian"));
    EXPECT_EQ(rows(), (List<Text>{"物伤", "蓝量", "血量恢复"})) << "the order of the sheet";
}

TEST_F(GaiZaoPanels, WhoeverResetsAgainMeansWhatHasComeLast) {
    constexpr const char* kPanel = "Panel_Goods_GaiZao";
    for (const auto& each : shuxing::kAll) GoodsManager::SetZhuangBeiShuXingValue(*sword, each.name, 9);
    currCunDang.currUserObj->UMoney = 999'000;
    Come("麦溪镇").Open<Panel_Goods_GaiZao>().LoadGoodsGaiZao();
    Choose(kPanel);
    const auto& rows = In(kPanel, "Image_content_gaizao/Viewport/Content/shuxing").Children();
    const auto others = [&](size_t tapped) {
        List<Text> names;
        for (size_t i = 0; i < rows.size(); ++i) names.push_back(i == tapped ? "" : rows[i]->Name());
        return names;
    };
    for (size_t i = 0; i < rows.size(); ++i) {
        const auto before = others(i);
        Tap(rows[i]->Child("Image_chongzhi"));
        ASSERT_EQ(others(i), before);
    }
}

TEST_F(GaiZaoPanels, AMedalsSkillsAreChangedAfterTwoQuestionsAtOnce) {
    constexpr const char* kPanel = "Panel_ZhiYeXunZhangList";
    const auto medal = New<Hero_ZhiYeXunZhang>(
        {.Id = "a", .XType = 1, .XZhiYe = "战士", .XName = "a", .XLevel = 1, .XPinJie = 2, .XPosition = "0"});
    Hero_ZhiYeXunZhangManager::AddHero_ZhiYeXunZhang(medal);
    GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase("不稳定的激发器", 9));
    const auto left = [] { return GoodsManager::GetGoodsCountByName("不稳定的激发器"); };
    Come("麦溪镇").Open<Panel_ZhiYeXunZhangList>().LoadZhiYeXunZhangList([] {});
    const auto change = [&] { Tap(In(kPanel, "Image_chongzhi")); };
    change();
    Tap(In("Panel_sureForm", "comButton2"));
    EXPECT_EQ(left(), 9);
    change();
    Tap(In("Panel_sureForm", "comButton1"));
    EXPECT_EQ(left(), 8);
    const List<Text> old = MyTool::GetStringListByStr(medal->XSkillNameStr);
    Tap(In(kPanel, "Image_msg/one_skill_xiangqian_prefab1"));
    Tap(In("Panel_MuBiaoHuDong", "comButton1"));
    EXPECT_EQ(left(), 7) << "the three to choose from have their price";
    const auto& offered = In("Panel_Goods_CiZhuiSelect", "Scroll View/Viewport/Content").Children();
    ASSERT_EQ(offered.size(), 3u);
    const Text chosen = offered[0]->Name();
    Tap(offered[0]->Child("Image"));
    EXPECT_EQ(medal->XSkillNameStr, MyTool::JoinStr({chosen, old[1]}));
    EXPECT_EQ(left(), 7);
}

TEST_F(GaiZaoPanels, AMedalStaysChosenUntilOneIsDeleted) {
    constexpr const char* kPanel = "Panel_ZhiYeXunZhangList";
    for (const char* name : {"first", "second", "third"})
        Hero_ZhiYeXunZhangManager::AddHero_ZhiYeXunZhang(New<Hero_ZhiYeXunZhang>(
            {.Id = name, .XZhiYe = "战士", .XName = name, .XLevel = 9, .XPinJie = 5, .XPosition = "0"}));
    Come("麦溪镇").Open<Panel_ZhiYeXunZhangList>().LoadZhiYeXunZhangList([] {});
    const auto cell = [&](const char* name) -> Object& {
        return In(kPanel, "Scroll View/Viewport/Content").Child(name);
    };
    const auto shows = [&](const char* name) {
        return In(kPanel, "comScrollText_withborder/comScrollText/Viewport/Content").Get<Label>().Text().find(name) !=
               std::string::npos;
    };
    const auto choose = [&](const char* profession) {
        Tap(In(kPanel, "comButton_withSelect2/Image_show"));
        Tap(In(kPanel, "comButton_withSelect2/Scroll View/Viewport/Content").Child(profession));
    };
    Tap(cell("third"));
    choose("法师");
    EXPECT_TRUE(shows("third")) << "though it isn't listed";
    choose("全部");
    In(kPanel, "comToggle_caozuotype").Get<comToggle>().SetCurrToggleValue("批量");
    Tap(cell("second").Child("Image_del"));
    EXPECT_FALSE(Hero_ZhiYeXunZhangManager::GetHero_ZhiYeXunZhangById("second"));
    EXPECT_TRUE(shows("first"));
}

TEST_F(GaiZaoPanels, TheMagicBoxIsOfNoUseWithoutRecipes) {
    constexpr const char* kPanel = "Panel_MoShuXiang";
    Come("麦溪镇").Open<Panel_MoShuXiang>().LoadMoShuXiang();
    for (const char* button : {"comButton_hecheng", "comButton_autobuqicailiao", "comButton_tuihuicailiao"}) {
        Stage::Root().Child("Main/Image_Waring").SetActive(false);
        Tap(In(kPanel, button));
        EXPECT_NE(Toast().find("还没选择配方"), std::string::npos) << button;
    }
    User_OtherManager::AddPeiFang("特殊|翡翠宝珠");
    Pass(0.1);
    EXPECT_NE(In(kPanel, "Image_showMsg").Get<Label>("comText").Text().find("翡翠宝珠"), std::string::npos);
}

}  // namespace
