// Rooms for those who are kept, raised and given up, as somebody finds them who travels alone.
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/User_OtherManager.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/User.h"
#include "ui/AtHub.h"
#include "ui/panels/captives/Panel_ChongZhiZiZhi.h"
#include "ui/panels/captives/Panel_FuLuShouRongSuo.h"
#include "ui/panels/captives/Panel_PeiYangZuoQi.h"
#include "ui/panels/captives/Panel_XiYouList.h"
#include "ui/panels/captives/Panel_XueXiQiShu.h"
#include "ui/panels/captives/Pickers.h"

namespace {

// The constructor body reads two sets of game data before a test starts. Say and Count both go
// through In, so tests name a panel and a path inside it instead of walking the scene themselves.
class Captives : public AtHub {
protected:
    Captives() {
        UserManager::ReadFuLuSetModel();
        User_OtherManager::ReadUser_OtherObj();
    }
    static const std::string& Say(const char* panel, const char* part) { return In(panel, part).Get<Label>().Text(); }
    // The default path is the usual scroll list. Panels that keep their rows elsewhere need the
    // path given, as with the seven entries under Image_meals.
    static size_t Count(const char* panel, const char* list = "Scroll View/Viewport/Content") {
        return In(panel, list).Children().size();
    }
};

// Free and bricked cells are told apart by the picture they show. A cell with another picture
// would fall into neither sum, so 4 and 4 stand for eight recognised cells in a fresh save.
TEST_F(Captives, AnEmptyPrisonHasFourFreeCells) {
    Come("晨钟城").Open<Panel_FuLuShouRongSuo>().LoadFuLuShouRongSuo();
    size_t free = 0, bricked = 0;
    for (const auto& cell : In("Panel_FuLuShouRongSuo", "Scroll View_fulu/Viewport/Content").Children()) {
        const std::string& picture = cell->Get<Image>("Image_cell").PicturePath();
        free += picture == "pens/free";
        bricked += picture == "pens/bricked";
    }
    EXPECT_EQ(free, 4u);
    EXPECT_EQ(bricked, 4u);
    Tap(In("Panel_FuLuShouRongSuo", "comButton_load"));
    EXPECT_EQ(Say("Panel_FuLuShouRongSuo_FangAn", "Scroll View/comText_none"), "还没有保存过方案");
}

// The panel is opened before a training exists, so the test also shows that an open panel takes up
// a training which starts later. One missing meal is paid for with gold, then the training is
// ended from its picture.
TEST_F(Captives, WhatTheBeastWantsIsBoughtFromAfarAndATrainingThatIsOverEnds) {
    Panel_Main& main = Come("晨钟城");
    main.Open<Panel_PeiYangZuoQi>().LoadPeiYangZuoQi();
    // The seven places are there even while nothing is being trained, and the training built below
    // brings seven records to match.
    EXPECT_EQ(Count("Panel_PeiYangZuoQi", "Image_meals"), 7u);
    HeroManager::AddHeroSaveByHObj(*HeroManager::CreateHeroObjByHName_base("战马", "踏雪", 4, 23, {1, 1, 1, 1}));
    const auto meal = New<ZuoQiPeiYangModelRecord>({"磨坊圆饼", ""});
    // The training is stored through Change and followed by Pass further down, because the panel
    // is already open and has to be redrawn before its new buttons can be tapped.
    Change<&CunDang::currZuoQiPeiYangObj>() = New<ZuoQiPeiYangModel>(
        {currCunDang.list_HeroSave.back()->HId, 590, {meal, meal, meal, meal, meal, meal, meal}});
    Change<&CunDang::list_goods_baoguo>().push_back(GoodsManager::CreateGoodsObjByGNameBase("军粮", 2));
    currCunDang.currUserObj->UMoney = 400;
    Pass(1);
    Tap(In("Panel_PeiYangZuoQi", "Image_meals/one_zuoqipeiyang_open_prefab/Image_yuanchengduihuan"));
    // The exchange asks first. Confirming it takes the whole 400, so a purse of 0 shows both that
    // the price was paid and how high it was.
    Tap(In("Panel_sureForm", "comButton1"));
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 0);
    Tap(In("Panel_PeiYangZuoQi", "Image_meals/one_zuoqipeiyang_open_prefab/Image_show"));
    EXPECT_FALSE(currCunDang.currZuoQiPeiYangObj);
    EXPECT_NE(Say("Panel_showMessage_more", "comScrollText/Viewport/Content").find("军马"), std::string::npos);
}

// The hero's string lists what he can ride, separated by commas. Asked about 军马, which is in it,
// the panel offers nobody; asked about 山羊, which is not, it offers one.
TEST_F(Captives, RidingIsTaughtToWhoeverCannotYet) {
    currCunDang.list_HeroSave[0]->HQiShuStr = "霜狼,军马";
    Panel_Main& main = Come("晨钟城");
    main.Open<Panel_XueXiQiShu>().LoadXueXiQiShu("军马");
    EXPECT_EQ(Count("Panel_XueXiQiShu"), 0u);
    main.Open<Panel_XueXiQiShu>().LoadXueXiQiShu("山羊");
    EXPECT_EQ(Count("Panel_XueXiQiShu"), 1u);
}

TEST_F(Captives, ABrothWithoutBowlOrDrinkerIsRefused) {
    Come("晨钟城").Open<Panel_ChongZhiZiZhi>().LoadChongZhiZiZhi();
    EXPECT_EQ(Say("Panel_ChongZhiZiZhi", "Image_msg/comText_showZiZhi"), "还没选择随从");
    // The handler is called directly instead of through Tap, so the refusal has to come from the
    // handler itself. It uses the same words as the label above.
    In("Panel_ChongZhiZiZhi", "comButton_hetang").Get<Button>().OnTap({});
    EXPECT_EQ(Toast(), "还没选择随从");
}

TEST_F(Captives, RareMonstersAreListedOnceTheyAreKnown) {
    Panel_Main& main = Come("晨钟城");
    // The list is emptied first, so that the count of 0 does not depend on what the save began
    // with.
    currCunDang.list_xiyou = List<Ref<HXiYouModel>>::Empty();
    main.Open<Panel_XiYouList>().LoadXiYouList();
    EXPECT_EQ(Count("Panel_XiYouList"), 0u);
    for (const char* name : {"啃犁的老母狼", "吃胖了出不去的鼠", "一杯没喝的娘家大舅"})
        User_OtherManager::AddXiYouName(name);
    // The panel is not loaded again. Letting time pass must be enough for it to show the three
    // added names.
    Pass(1);
    EXPECT_EQ(Count("Panel_XiYouList"), 3u);
}

// The three pickers append to one string, so the last comparison checks the choices and their
// order at once: 熊, then 兽人, then 预留活口.
TEST_F(Captives, PickersTellWhatWasChosen) {
    Panel_Main& main = Come("晨钟城");
    Text chosen;
    const auto choose = [&](const Text& what) { chosen += what; };
    main.Open<Panel_ImageSelect>().LoadImageSelect({"狼", "熊"}, choose, "Hero_Face/");
    // Index 1 is the second picture, 熊. Picking the first would not show whether the panel passes
    // on the tapped entry or simply its first one.
    Tap(In("Panel_ImageSelect", "Scroll View/Viewport/Content").Children()[1]->Child("Image_select"));
    main.Open<Panel_ZhongZuSelect>().LoadZhongZuSelect({"兽人", "其它"}, choose);
    EXPECT_NE(In("Panel_ZhongZuSelect", "Scroll View/Viewport/Content/one_zhongzu_select_prefab/comText")
                  .Get<Label>()
                  .Text()
                  .find("当前种族"),
              std::string::npos);
    Tap(In("Panel_ZhongZuSelect", "Scroll View/Viewport/Content").Children()[0]->Child("Image"));
    // This callback gets no argument and reads the choice from the user's settings. The panel must
    // therefore store the setting before it calls back, or an old value would be appended.
    main.Open<Panel_DoFrieSelect>().LoadDoFrieSelect(
        [&] { chosen += UserManager::GetUserSetByKey(Setting::当前俘虏策略); });
    Tap(In("Panel_DoFrieSelect", "comButton1"));
    EXPECT_EQ(chosen, "熊兽人预留活口");
}

}  // namespace
