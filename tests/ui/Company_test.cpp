// The company's list, and where its party stands.
#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/Search.h"
#include "game/goods/GoodsCreate.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroPaiQian.h"
#include "game/heroes/HeroRoster.h"
#include "model/FireFangAn.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "ui/AtHub.h"
#include "ui/panels/heroes/Panel_HeroList.h"
#include "ui/panels/skills/Panel_SkillOrderSet.h"

namespace {

// The hero's own rank is 3, yet the sheet opened from his place in the party shows 4 and offers no
// link to raise it. Once the roster is reported as changed, the same sheet shows 3 with the link.
TEST_F(AtHub, TheSheetShowsTheRankThatThePartyLends) {
    const auto hero = currCunDang.list_HeroSave[0];
    hero->HShengJieQiaoJian = "人类";
    hero->HPinJie = 3;
    Come("晨钟城").Open<Panel_HeroList>().LoadHeroList();
    Tap(In("Panel_HeroList", "Image_zhanwei_prefab/one_zhanwei_prefab"));
    const auto shows = [](const std::string& what) {
        const auto& text =
            In("Panel_HeroMsg", "Image_shuxing/Scroll View/Viewport/Content/comText_jieshao").Get<Label>().Text();
        return text.find(what) != std::string::npos;
    };
    // The colour depends on the rank, so the search string is built with the same tint. A bare
    // digit could match some other value on the sheet.
    const auto rank = [](int pinJie) { return Str("品阶：", Tinted(MyTool::GetColorByPinZhi(pinJie), pinJie)); };
    EXPECT_TRUE(shows(rank(4)));
    EXPECT_FALSE(shows("提升品阶")) << "nobody is raised above it";
    // Nothing is assigned here. Calling Change by itself reports the roster as changed, and the
    // Pass after it lets the open sheet redraw.
    Change<&CunDang::list_HeroSave>();
    Pass(1);
    EXPECT_TRUE(shows(rank(3) + " <link=提升品阶>")) << "after a change it is his own";
}

// What equipment adds to a skill's level takes up the room for stones, but asks for no better ones.
TEST_F(AtHub, StonesRaiseTheHerosOwnLevelOfASkill) {
    // Both skills stand at level 4 by the hero's own string, and the ring adds 1 to each. The
    // stone asked for must follow the 4, while the room left for raising counts the added level
    // too.
    const auto hero = currCunDang.list_HeroSave[0];
    hero->HXueMai = 3;
    hero->HSkill_ZhuDongStr = "冲撞_4";
    hero->HSkill_BeiDoneStr = "生命增强_4";
    const auto ring = GoodsManager::CreateGoodsObjByGNameBase("制式饰品1", 1);
    // The position holds the hero's id instead of the bag, which ties the ring to him although it
    // lies in the same goods list.
    ring->GPosition = hero->HId;
    ring->GZhuangBeiMsg = New<ZhuangBei_Msg>({.GNaiJiu = 95});
    ring->GZhuangBeiMsg->GCiZhuiStr = "主动技能增幅_1,被动技能增幅Ⅱ_1";
    currCunDang.list_goods_baoguo = {ring};
    Come("晨钟城").Open<Panel_HeroList>().LoadHeroList();
    Tap(In("Panel_HeroList", "Image_zhanwei_prefab/one_zhanwei_prefab"));
    // The row is looked up by index at each call, because the list may have been rebuilt after a
    // change and an earlier reference could be stale.
    const auto open = [](size_t at) {
        Tap(*In("Panel_HeroMsg", "Image_msg/Scroll View_skill/Viewport/Content").Children()[at]);
    };
    open(1);
    EXPECT_TRUE(FindShown("\"技能提升\""));
    open(2);
    EXPECT_TRUE(FindShown("\"二阶强化石\""));
    EXPECT_TRUE(FindShown("\"提升等级\""));

    // Lowering HXueMai from 3 to 1 takes away the room for raising. The same two rows must now
    // lose their offers, and the second says so openly.
    hero->HXueMai = 1;
    Change<&CunDang::list_HeroSave>();
    Pass(1);
    open(1);
    EXPECT_FALSE(FindShown("\"技能提升\""));
    open(2);
    EXPECT_TRUE(FindShown("\"不可提升\""));
    EXPECT_FALSE(FindShown("\"提升等级\""));
}

// The three calls of orderAfter build on one another: the first stores 重击,劈砍, moving the top row
// down gives 劈砍,重击, and restoring returns to the order of the hero's skill string.
TEST_F(AtHub, SkillsKeepTheOrderInWhichTheyWereLeft) {
    const auto hero = currCunDang.list_HeroSave[0];
    hero->HSkill_ZhuDongStr = "重击_1,劈砍_1";
    auto& hub = Come("晨钟城");
    // Opens the hero's sheet and the order panel, performs the act, closes the panel and returns
    // what is then stored in the save. The hero object is fetched anew each time, so that it
    // reflects the order left by the previous round.
    const auto orderAfter = [&](const std::function<void()>& act) {
        const auto shown = HeroManager::GetHeroObjByHId(hero->HId);
        hub.Open<Panel_HeroMsg>().LoadHeroMsg(shown, {}, {}, true);
        hub.Open<Panel_SkillOrderSet>().LoadSkillOrderSet(shown);
        Pass(1);
        act();
        Tap(Stage::Root().Child("Main/Panel_SkillOrderSet/Canvas/com_background_content/Image_close"));
        EXPECT_FALSE(FindShown("Panel_SkillOrderSet"));
        return hero->HSkillOrderStr;
    };
    const auto move = [] {
        Tap(In("Panel_SkillOrderSet", "Scroll View/Viewport/Content").Children()[0]->Child("comButton_down"));
    };
    // Restoring asks for confirmation, hence the second tap. Without it the moved order would
    // stay.
    const auto restore = [] {
        Tap(In("Panel_SkillOrderSet", "comButton_huifu"));
        Tap(In("Panel_sureForm", "comButton1"));
    };
    EXPECT_EQ(orderAfter([] {}), "重击,劈砍") << "though nothing was moved";
    EXPECT_EQ(orderAfter(move), "劈砍,重击");
    EXPECT_EQ(orderAfter(restore), "重击,劈砍");
}

TEST_F(AtHub, WhoeverIsPlacedTakesTheFirstFreeColumn) {
    // A reference to the party's live record list, so back() in the loop sees whoever was placed
    // last.
    auto& placed = FireFangAnManager::GetCurrFireFangAn()->FRecordList;
    placed.clear();
    // The main character is put at 8, 1 after the list is cleared. The soldiers still begin at
    // column 1 of row 5 and fill it to the right.
    FireFangAnManager::DoShangZhen(HeroManager::GetHeroSaveZhuJue()->HId, 8, 1);
    Come("晨钟城").Open<Panel_HeroList>().LoadHeroList();
    for (const char* cell : {"5_1", "5_2", "5_3"}) {
        HeroManager::AddHeroSaveByHObj(*HeroManager::CreateHeroObjByHName_base("人类战士", "护卫", 1, 1, {1, 1, 1, 1}));
        Pass(1);
        // A new hero joins at the end of the roster, and after the Pass his row is the last one in
        // the list.
        Tap(*In("Panel_HeroList", "Scroll View/Viewport/Content").Children().back());
        Tap(*FindShown("\"上阵\"")->Parent());
        EXPECT_EQ(Str(placed.back()->FRow_num, "_", placed.back()->FCol_num), cell);
    }
}

TEST_F(AtHub, WhoIsSentAwayCanBePlaced) {
    HeroManager::AddHeroSaveByHObj(*HeroManager::CreateHeroObjByHName_base("人类战士", "护卫", 1, 1, {1, 1, 1, 1}));
    const Text away = currCunDang.list_HeroSave.back()->HId;
    // He is sent away before the list is opened, so the button 上阵 has to be offered for somebody
    // absent as well.
    HeroManager::AddPaiQianObj(New<PaiQianModel>({.PId = "p", .PHId = away}), 30);
    Come("晨钟城").Open<Panel_HeroList>().LoadHeroList();
    Pass(1);
    Tap(*In("Panel_HeroList", "Scroll View/Viewport/Content").Children().back());
    Tap(*FindShown("\"上阵\"")->Parent());
    EXPECT_TRUE(FireFangAnManager::CheckHeroIsInCurrFangAn(away));
}

}  // namespace
