// What the screens rely on when they open a dialog.
#include "core/Numbers.h"
#include "engine/InputField.h"
#include "engine/Layout.h"
#include "engine/Stage.h"
#include "game/Slot.h"
#include "game/goods/GoodsManager.h"
#include "ui/framework/dialogs/Panel_GetInputMsg.h"

namespace {

class Dialogs : public Slot {
protected:
    Dialogs() {
        Layout::AddFolder("src/ui");
        Stage::LoadScene("Example");
        Stage::Frame(0.03);
    }
    ~Dialogs() override { Stage::Reset(); }

    static Object& Find(const std::string& path) { return Stage::Root().Child("Example/" + path); }
    static void Tap(const std::string& path) { Find(path).Get<Button>().OnTap({}); }
    static bool IsOpen(const char* name) { return Find(name).IsActive(); }
    static void Pass(double seconds) {
        for (; seconds > 0; seconds -= 0.1) Stage::Frame(0.1);
    }

    static BaseMonoBehaviour& Screen() { return Find("Panel_Example").Get<BaseMonoBehaviour>(); }
};

TEST_F(Dialogs, HideBeforeOrAfterTheyAnswer) {
    std::string order;
    const auto note = [&](const char* dialog) {
        return [&order, dialog](const auto&) { order += IsOpen(dialog) ? "open " : "hidden "; };
    };
    Screen().OpenSureForm("走吗？", note("Panel_sureForm"));
    Tap("Panel_sureForm/Canvas/Image_content/comButton1");
    Screen().OpenCountSetForm(1, 9, note("Panel_CountSet"));
    Tap("Panel_CountSet/Canvas/Image_content/comButton1");
    auto& entry = Screen().OpenAndGetFormClass<Panel_GetInputMsg>("Panel_GetInputMsg");
    entry.LoadGetInputMsg(note("Panel_GetInputMsg"), "沈,小满");
    Tap("Panel_GetInputMsg/Canvas/Image_content/comButton2");
    EXPECT_TRUE(IsOpen("Panel_GetInputMsg"));  // a comma would break the save
    Find("Panel_GetInputMsg/Canvas/Image_content/comInputField").Get<InputField>().SetText("沈小满");
    Tap("Panel_GetInputMsg/Canvas/Image_content/comButton2");
    EXPECT_FALSE(IsOpen("Panel_GetInputMsg"));
    EXPECT_EQ(order, "hidden hidden open ");
}

TEST_F(Dialogs, AnOlderToastDoesNotHideANewerOne) {
    Screen().OpenWaringForm("一");
    Pass(1);
    Screen().OpenWaringForm("二");
    Pass(1);
    EXPECT_TRUE(IsOpen("Image_Waring"));
    Pass(1);
    EXPECT_FALSE(IsOpen("Image_Waring"));
}

TEST_F(Dialogs, FiveBecomeOneForGold) {
    GoodsManager& goods = GoodsManager::GetInstrance();
    goods.ReadGoodsList(0);
    goods.AddGoodsOne(goods.CreateGoodsObjByGNameBase("棉布", 12), 0, true, true);
    const auto state = [&] {
        return Str(goods.GetGoodsCountByName("棉布", 0, 0), " ", currCunDang.currUserObj->UMoney);
    };
    int made = 0;
    const auto make = [&] { Screen().DoGoodsHeCheng_com("棉布", 1, 5, [&] { ++made; }); };
    make();
    EXPECT_EQ(state(), "12 0");
    currCunDang.currUserObj->UMoney = 250;
    make();
    EXPECT_EQ(state(), "4 50");
    make();
    EXPECT_EQ(state(), "4 50");
    EXPECT_EQ(made, 1);
}

}  // namespace
