// What the screens rely on when they open a dialog.
#include <climits>

#include "engine/InputField.h"
#include "engine/Layout.h"
#include "engine/ScrollView.h"
#include "engine/Stage.h"
#include "game/Slot.h"
#include "ui/framework/dialogs/Panel_GetInputMsg.h"
#include "ui/framework/widgets/comMoves.h"

namespace {

// Loads an example scene and runs one short frame before each test, so that the objects have
// started. The destructor resets the stage, because it is shared and would carry open dialogs into
// the next test.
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
    // Time runs in frames of 0.1, and any remainder costs a whole frame: Pass(0.25) runs three.
    static void Pass(double seconds) {
        for (; seconds > 0; seconds -= 0.1) Stage::Frame(0.1);
    }

    static BaseMonoBehaviour& Screen() { return Find("Panel_Example").Get<BaseMonoBehaviour>(); }
};

// The first two dialogs are already hidden when their callback runs, while the text entry is still
// open. A callback that opens the same dialog again must take this into account. The refused comma
// adds no word to the order, which shows that it did not call back.
TEST_F(Dialogs, HideBeforeOrAfterTheyAnswer) {
    std::string order;
    const auto note = [&](const char* dialog) {
        // The dialog's name is captured by value because it is a parameter of the outer lambda,
        // which has returned long before the answer comes. The generic arguments let one note
        // serve callbacks of different signatures.
        return [&order, dialog](const auto&...) { order += IsOpen(dialog) ? "open " : "hidden "; };
    };
    Screen().Ask("走吗？", note("Panel_sureForm"));
    Tap("Panel_sureForm/Canvas/Image_content/comButton1");
    Screen().OpenCountSetForm(1, 9, note("Panel_CountSet"));
    Tap("Panel_CountSet/Canvas/Image_content/comButton1");
    auto& entry = Screen().Open<Panel_GetInputMsg>();
    entry.LoadGetInputMsg(note("Panel_GetInputMsg"), "沈,小满", "", {"中文"});
    Tap("Panel_GetInputMsg/Canvas/Image_content/comButton2");
    EXPECT_TRUE(IsOpen("Panel_GetInputMsg"));  // a comma in a name would break the save
    Find("Panel_GetInputMsg/Canvas/Image_content/comInputField").Get<InputField>().SetText("沈小满");
    Tap("Panel_GetInputMsg/Canvas/Image_content/comButton2");
    EXPECT_FALSE(IsOpen("Panel_GetInputMsg"));
    EXPECT_EQ(order, "hidden hidden open ");
}

// No kind of text is passed as a limit here, so the prefilled text comes back unchanged, with its
// comma and other separators.
TEST_F(Dialogs, AnyTextIsTakenWhereNoNameIsAskedFor) {
    std::string typed;
    auto& entry = Screen().Open<Panel_GetInputMsg>();
    entry.LoadGetInputMsg([&](const std::string& text) { typed = text; }, "<火>_#1, 2|!");
    Tap("Panel_GetInputMsg/Canvas/Image_content/comButton2");
    EXPECT_EQ(typed, "<火>_#1, 2|!");
}

// Starting at the largest int, one step down must give 2147483646. A float on the way could not
// hold that number and would round it to 2147483648.
TEST_F(Dialogs, LargeCountsAreExact) {
    int count = 0;
    Screen().OpenCountSetForm(
        1, INT_MAX, [&](int chosen) { count = chosen; }, INT_MAX);
    Tap("Panel_CountSet/Canvas/Image_content/comButton_jian");
    Tap("Panel_CountSet/Canvas/Image_content/comButton1");
    EXPECT_EQ(count, INT_MAX - 1);
}

TEST_F(Dialogs, WhatIsOpenedIsReadFromItsTop) {
    std::string text;
    // The text must be long enough for 300 to be a real scroll position. Otherwise the 0 at the
    // end would prove nothing.
    for (int line = 0; line < 200; ++line) text += "大雪封山。\n";
    Screen().OpenMessageForm_long(text);
    auto& scroll = Find("Panel_showMessage_more/Canvas/Image_content/comScrollText").Get<ScrollView>();
    Pass(0.1);
    scroll.SetPosition(300);
    EXPECT_EQ(scroll.Position(), 300);
    // The dialog is hidden, not destroyed, and opening it again reuses the same scroll view. Its
    // position therefore has to be reset on opening.
    Find("Panel_showMessage_more").SetActive(false);
    Screen().OpenMessageForm_long(text);
    EXPECT_EQ(scroll.Position(), 0);
}

TEST_F(Dialogs, PartsOfAPanelOpenThemToo) {
    Find("Panel_Example/Canvas/com_background_content").Get<BaseMonoBehaviour>().OpenWaringForm("包裹已满");
    EXPECT_TRUE(IsOpen("Image_Waring"));
}

// Scene c is asked for when a ends, but b is already waiting, so the order is a, b, c. Every scene
// has two lines: the first tap moves on to the second line, and the next one ends the scene and
// calls back.
TEST_F(Dialogs, ScenesOfSpeechComeOneAfterTheOther) {
    std::string order;
    const auto play = [&](const char* name, std::function<void()> then = nullptr) {
        const auto line = New<DialogModel>({.DShowWay = "左", .DShowName = name});
        // Name and follow-up are copied into the callback, since play has returned by the time the
        // scene ends.
        Screen().PlayDialogEvent({line, line}, [&order, name, then] {
            order += name;
            if (then) then();
        });
    };
    play("a", [&] { play("c"); });
    play("b");
    for (const char* done : {"", "a", "a", "ab", "ab", "abc"}) {
        EXPECT_TRUE(IsOpen("GameObject_dialog/Image_zhezhao"));
        Tap("GameObject_dialog/Image_dialog_left/Image_event");
        EXPECT_EQ(order, done);
        Pass(0.6);
    }
    EXPECT_FALSE(IsOpen("GameObject_dialog/Image_zhezhao"));
}

TEST_F(Dialogs, WhatShakesComesBackToItsPlace) {
    Object& object = Find("Panel_Example/Canvas/Image_content/start");
    object.SetLocalPosition({3.25f, 40});
    int calls = 0;
    auto& shake = object.Add<com_doudong_prefab>();
    shake.loadDouDong(true, [&] { ++calls; });
    Stage::Frame(0.04);
    EXPECT_NE(object.LocalPosition().x, 3.25f);
    // The second shake begins while the object is displaced by the first. It must come to rest at
    // 3.25, not at the displaced spot, and both callbacks still have to run.
    shake.loadDouDong(false, [&] { ++calls; });
    Pass(0.5);
    EXPECT_FLOAT_EQ(object.LocalPosition().x, 3.25f);
    EXPECT_FLOAT_EQ(object.LocalPosition().y, 40);
    EXPECT_EQ(calls, 2);
}

// A short toast is gone two seconds after it opens. At second 2 the first one's time is up, but
// the second is one second old and must stay; at second 3 it is gone too.
TEST_F(Dialogs, AnOlderToastDoesNotHideANewerOne) {
    Screen().OpenWaringForm("一");
    Pass(1);
    Screen().OpenWaringForm("二");
    Pass(1);
    EXPECT_TRUE(IsOpen("Image_Waring"));
    Pass(1);
    EXPECT_FALSE(IsOpen("Image_Waring"));
}

TEST_F(Dialogs, ALongToastStandsUntilItCanHaveBeenRead) {
    Screen().OpenWaringForm("包裹和邮箱都满了，先卖掉一些，或者存进仓库，再来领取这些东西");
    Pass(4);
    EXPECT_TRUE(IsOpen("Image_Waring"));
    Pass(1);
    EXPECT_FALSE(IsOpen("Image_Waring"));

    // The time on screen grows with the text but has a limit: even 49000 characters are gone after
    // 16 seconds.
    Screen().OpenWaringForm(std::string(49000, 'a'));
    Pass(16);
    EXPECT_FALSE(IsOpen("Image_Waring"));
}

}  // namespace
