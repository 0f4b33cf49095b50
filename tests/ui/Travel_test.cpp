// Ways to travel that are panels of their own.
#include "engine/Layout.h"
#include "engine/Stage.h"
#include "game/Slot.h"
#include "game/player/UserManager.h"
#include "model/Map.h"
#include "ui/panels/main/Panel_Main.h"
#include "ui/panels/map/Panel_ChaoJiLuShi.h"
#include "ui/panels/map/Panel_MapSelect.h"

namespace {

class TravelTest : public Slot {
protected:
    TravelTest() {
        currCunDang.currUserObj = nullptr;
        Layout::AddFolder("src/ui");
        user.ReadUserSetList();
        user.CreateUserObj("联盟", "人类", "人类战士", "人型1", "沈小满");
        user.SaveUserSet("新手剧情进度", "31", true);
        Stage::LoadScene("Main");
        Pass(1);
    }
    ~TravelTest() override { Stage::Reset(); }

    static void Pass(double seconds) {
        for (double passed = 0; passed < seconds; passed += 0.1) Stage::Frame(0.1);
    }
    static void Tap(Object& button) {
        button.Get<Button>().OnTap({});
        Pass(1);
    }
    static Panel_Main& Hub() { return Stage::Root().Get<Panel_Main>("Main/Panel_Main"); }
    static Object& Part(const std::string& panel, const char* part) {
        return Stage::Root().Child("Main/" + panel + "/Canvas/Image_content/" + part);
    }

    UserManager& user = UserManager::GetInstrance();
};

TEST_F(TravelTest, TheSuperHearthstoneRemembersAPlaceAndLeadsThereForNothing) {
    const auto slot = [](int index) -> Object& {
        return *Part("Panel_ChaoJiLuShi", "Scroll View/Viewport/Content").Children()[size_t(index)];
    };
    Hub().Open<Panel_ChaoJiLuShi>().LoadChaoJiLuShi(Hub());
    Tap(slot(3).Child("Image_select"));
    Tap(Stage::Root().Child("Main/Panel_sureForm/Canvas/Image_content/comButton1"));
    EXPECT_NE(slot(3).Get<Label>("comText").Text().find("麦溪镇"), std::string::npos);

    user.UpdateUserObj_quyu("晨钟城");
    currCunDang.list_lujing_move = {"晨钟城", "歇牛林"};
    Tap(slot(3).Child("Image_select"));
    EXPECT_EQ(currCunDang.currUserObj->UQuYuName, "麦溪镇");
    EXPECT_TRUE(currCunDang.list_lujing_move.empty());  // it doesn't begin there
}

TEST_F(TravelTest, AMapIsPickedAmongThoseOfALevel) {
    std::string picked;
    auto& picker = Hub().Open<Panel_MapSelect>();
    const auto load = [&] { picker.LoadMapSelect([&](const Ref<Map>& map) { picked = map->MName; }); };
    load();
    Part("Panel_MapSelect", "comDropdown").Get<comDropdown>().SetCurrDropdownValue("11-20");
    const auto& shown = Part("Panel_MapSelect", "Scroll View/Viewport/Content").Children();
    EXPECT_EQ(shown[0]->Name(), "晾船滩");  // 10 to 17
    const size_t count = shown.size();
    EXPECT_LT(count, 20u);
    Tap(shown[1]->Child("Image_btn"));
    EXPECT_EQ(picked, "茶阶山");
    load();
    EXPECT_EQ(shown.size(), count);
}

}  // namespace
