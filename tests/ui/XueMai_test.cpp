// The bloodline trial from its hall to its end, by taps.
#include "AtHub.h"
#include "core/CunDangManager.h"
#include "core/Tints.h"
#include "game/heroes/HeroMoXing.h"
#include "model/HeroRelated.h"
#include "model/XueMaiJinHuaModel.h"
#include "ui/panels/xuemai/Panel_main_xuemaishilian.h"

namespace {

class XueMai : public AtHub {
protected:
    static Object& At(const char* path) { return Stage::Root().Child(Stage::SceneName() + "/" + path); }
    static void Sure() { Tap(At("Panel_sureForm/Canvas/Image_content/comButton1")); }
};

}  // namespace

TEST_F(XueMai, IsPaidForFoughtRewardedAndEnded) {
    CunDangManager::ReadList<&CunDang::list_model_jinhua>();
    Panel_Main& hub = Come("麦溪镇");
    currCunDang.currUserObj->UMoney = 5000;
    hub.Open<Panel_main_xuemaishilian>().LoadXueMaiShiLian();
    Tap(In("Panel_main_xuemaishilian", "comButton_xuemaijinhua"));
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 5000) << "without a model there is no trial";
    Tap(*In("Panel_main_xuemaishilian", "Scroll View_model/Viewport/Content").Children()[0]);
    Tap(In("Panel_main_xuemaishilian", "comButton_xuemaijinhua"));
    Sure();
    ASSERT_EQ(Stage::SceneName(), "XueMaiJinHua");
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 0);

    XueMaiJinHuaModel& trial = *currCunDang.currXueMaiJinHua;
    trial.LDicList_TiSheng["试炼者品阶提升"] = trial.LDicList_TiSheng["试炼者等级提升"] = 20;
    Tap(At("Panel_XueMaiJinHua/Canvas/Image_content/Image_msg/Image_tiaozhan"));
    ASSERT_EQ(Stage::SceneName(), "Fire");
    for (int second = 0; second < 200 && Stage::SceneName() == "Fire"; ++second) Pass(1);
    Pass(1);
    ASSERT_EQ(trial.LiLianJinDu, 1);
    ASSERT_TRUE(At("Panel_GetJiangLi").IsActive());
    Tap(At("Panel_GetJiangLi/Canvas/Image_content/comButton_likai"));
    Sure();
    EXPECT_FALSE(At("Panel_GetJiangLi").IsActive());

    Tap(At("Panel_XueMaiJinHua/Canvas/Image_content/Image_likai"));
    Sure();
    Tap(At("Panel_ResultJieSuan/Canvas/Image_content/comButton_end"));
    EXPECT_EQ(Stage::SceneName(), "Main");
    EXPECT_EQ(HeroManager::GetModelJinHuaObjByMName("狼")->HSocre, 3);
}

TEST_F(XueMai, AModelGrowsAtEachTap) {
    CunDangManager::ReadList<&CunDang::list_model_jinhua>();
    Panel_Main& hub = Come("麦溪镇");
    HeroManager::AddModelJinHuaJiFen("狼", 20);
    hub.Open<Panel_main_xuemaishilian>().LoadXueMaiShiLian();
    Tap(*In("Panel_main_xuemaishilian", "Scroll View_model/Viewport/Content").Children()[0]);
    const auto buy = [](int ware) {
        Pass(1);
        Tap(In("Panel_main_xuemaishilian", "Scroll View_duihuan/Viewport/Content")
                .Children()[ware]
                ->Child("Image_select"));
        return HeroManager::GetModelJinHuaObjByMName("狼")->HSocre;
    };
    EXPECT_EQ(buy(5), 15);
    EXPECT_EQ(buy(5), 10);
    EXPECT_EQ(buy(0), 10);
    EXPECT_EQ(At("Image_Waring/Canvas/comText").Get<Label>().Text(), Str(Red("积分不够！")));
}
