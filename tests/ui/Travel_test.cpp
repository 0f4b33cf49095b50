// Ways to travel that are panels of their own.
#include "model/Map.h"
#include "ui/AtHub.h"
#include "ui/panels/map/Panel_ChaoJiLuShi.h"
#include "ui/panels/map/Panel_MapSelect.h"

namespace {

using TravelTest = AtHub;

TEST_F(TravelTest, TheSuperHearthstoneRemembersAPlaceAndLeadsThereForNothing) {
    const auto slot = [](int index) -> Object& {
        return *In("Panel_ChaoJiLuShi", "Scroll View/Viewport/Content").Children()[size_t(index)];
    };
    Panel_Main& hub = Come("麦溪镇");
    hub.Open<Panel_ChaoJiLuShi>().LoadChaoJiLuShi(hub);
    Tap(slot(3).Child("Image_select"));
    Tap(In("Panel_sureForm", "comButton1"));
    EXPECT_NE(slot(3).Get<Label>("comText").Text().find("麦溪镇"), std::string::npos);

    user.UpdateUserObj_quyu("晨钟城");
    currCunDang.list_lujing_move = {"晨钟城", "歇牛林"};
    Tap(slot(3).Child("Image_select"));
    EXPECT_EQ(currCunDang.currUserObj->UQuYuName, "麦溪镇");
    EXPECT_TRUE(currCunDang.list_lujing_move.empty());  // it doesn't begin there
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
    Tap(shown[1]->Child("Image_btn"));
    EXPECT_EQ(picked, "茶阶山");
    load();
    EXPECT_EQ(shown.size(), count);
}

}  // namespace
