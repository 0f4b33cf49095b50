// The company's list, and where its party stands.
#include "core/MyTool.h"
#include "core/Tints.h"
#include "model/Hero_save.h"
#include "ui/AtHub.h"
#include "ui/panels/heroes/Panel_HeroList.h"

namespace {

TEST_F(AtHub, TheSheetShowsTheRankThatThePartyLends) {
    const auto hero = currCunDang.list_HeroSave[0];
    hero->HShengJieQiaoJian = "人类";
    Come("晨钟城").Open<Panel_HeroList>().LoadHeroList({});
    Tap(In("Panel_HeroList", "Image_zhanwei_prefab/one_zhanwei_prefab"));
    const auto shows = [](int pinJie) {
        const auto& text =
            In("Panel_HeroMsg", "Image_shuxing/Scroll View/Viewport/Content/comText_jieshao").Get<Label>().Text();
        return text.find(Str("品阶：", Tinted(MyTool::GetColorByPinZhi(pinJie), pinJie))) != std::string::npos;
    };
    EXPECT_TRUE(shows(2));
    ++Change<&CunDang::list_HeroSave>()[0]->HPinJie;
    Pass(1);
    EXPECT_TRUE(shows(3)) << "it goes on doing so after a promotion";
    EXPECT_EQ(hero->HPinJie, 2);
}

}  // namespace
