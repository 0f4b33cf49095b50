#include "engine/Input.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <tuple>

#include "engine/Button.h"
#include "engine/Canvas.h"
#include "engine/Dropdown.h"
#include "engine/InputField.h"
#include "engine/Label.h"
#include "engine/Log.h"
#include "engine/ScrollView.h"
#include "engine/Slider.h"
#include "engine/Stage.h"
#include "engine/Toggle.h"

namespace {

std::string told;

// Says what it is told.
class Finger : public Component {
public:
    bool IsSolid(Pointer) const override { return true; }
    bool TakesTaps() const override { return taps; }
    bool TakesDrags() const override { return drags; }
    void OnPress(Pointer) override { told += "press "; }
    void OnRelease(Pointer) override { told += "release "; }
    void OnLeave(Pointer) override { told += "leave "; }
    void OnTap(Pointer) override { told += "tap "; }
    void OnDragBegin(Pointer pointer) override { told += "begin:" + std::to_string(int(pointer.local.x)) + " "; }
    void OnDrag(Pointer pointer) override { told += "drag:" + std::to_string(int(pointer.local.x)) + " "; }
    void OnDragEnd(Pointer) override { told += "end "; }
    bool taps = true, drags = false;
};

// Objects on a bare stage, placed by hand.
class Fingers : public testing::Test {
protected:
    Fingers() {
        Stage::Reset();
        Stage::Frame(1);  // since the taps of the test before
        told.clear();
    }
    ~Fingers() override { Stage::Reset(); }

    static Object& Put(Object& parent, const char* name, Rect place) {
        Object& object = parent.AddChild(name);
        Box box;
        box.left = place.x, box.top = place.y, box.width = place.width, box.height = place.height;
        object.SetBox(box);
        return object;
    }
    static void Tap(Vec2 point) {
        Input::Press(point);
        Input::Release(point);
    }
    static void Swipe(Vec2 from, Vec2 to) {
        Input::Press(from);
        Input::Move(to);
        Input::Release(to);
    }
};

TEST_F(Fingers, WhatNobodyAskedForTakesNoTapAtFirst) {
    Object& box = Put(Stage::Root(), "box", {0, 0, 500, 500});
    box.Add<Finger>();
    const auto pass = [](double seconds) {
        for (double passed = 0; passed < seconds; passed += 0.1) Stage::Frame(0.1);
    };
    Tap({900, 900});
    pass(1);
    Input::Opened(box);
    Tap({50, 50});
    EXPECT_EQ(told, "");
    pass(0.5);
    Tap({50, 50});
    Input::Opened(box);  // by that tap
    Tap({400, 400});     // meant for what lay there before
    pass(0.3);
    Tap({50, 50});
    EXPECT_EQ(told, "press release tap press release tap ");
}

TEST_F(Fingers, ATapGoesToTheTopmostObjectOrUpToTheFirstThatTakesTaps) {
    std::string tapped;
    Object& below = Put(Stage::Root(), "below", {0, 0, 500, 500});
    below.Add<Button>().SetHandler([&] { tapped += "below "; });
    Object& above = Put(Stage::Root(), "above", {100, 100, 500, 500});
    Button& button = above.Add<Button>();
    button.SetHandler([&] { tapped += "above "; });
    Put(above, "cell", {50, 50, 50, 50}).Add<Finger>().taps = false;

    Tap({50, 50});
    Tap({170, 170});
    button.SetEnabled(false);
    Tap({300, 300});  // swallowed
    Put(Stage::Root(), "panel", {0, 0, 500, 500}).SetCovers(true);
    Tap({50, 50});  // nobody sees what lies there
    EXPECT_EQ(tapped, "below above ");
}

TEST_F(Fingers, ATapBesideASmallButtonReachesItUnlessSomethingLiesBetween) {
    std::string tapped;
    const auto put = [&](Object& parent, const char* name, Rect place) {
        Put(parent, name, place).Add<Button>().SetHandler([&tapped, name] { tapped += name; });
    };
    Object& page = Put(Stage::Root(), "page", {0, 0, 1944, 3600});
    page.Add<Finger>().taps = false;
    put(page, "a", {500, 500, 60, 60});
    put(page, "b", {660, 500, 60, 60});
    put(page, "wide", {500, 1000, 600, 60});
    Object& paper = Put(Stage::Root(), "paper", {540, 900, 300, 400});  // lies on the wide one's middle
    paper.Add<Finger>().taps = false;
    put(paper, "c", {10, 300, 60, 60});
    put(page, "card", {500, 2000, 400, 300});
    put(page, "d", {820, 2020, 60, 60});   // upon the card
    put(page, "e", {500, 2310, 400, 60});  // below it
    put(page, "f", {1200, 2000, 200, 120});
    put(page, "g", {1210, 2030, 60, 60});  // upon a small one

    const std::tuple<Vec2, const char*> taps[] = {
        {{530, 530}, "a"},   {{450, 450}, "a"},    {{430, 530}, ""},   {{605, 530}, "a"},     {{615, 530}, "b"},
        {{780, 530}, "b"},   {{510, 950}, "wide"}, {{480, 1030}, ""},  {{600, 980}, ""},      {{600, 1160}, "c"},
        {{530, 1230}, "c"},  {{800, 2040}, "d"},   {{890, 2090}, "d"}, {{750, 2050}, "card"}, {{600, 2295}, "card"},
        {{1300, 2060}, "f"}, {{1280, 2060}, "g"},
    };
    for (const auto& [point, name] : taps) {
        tapped.clear();
        Tap(point);
        EXPECT_EQ(tapped, name) << point.x << "," << point.y;
    }
}

TEST_F(Fingers, APressBecomesADragBeyondASmallDistance) {
    Finger& finger = Put(Stage::Root(), "finger", {100, 100, 500, 500}).Add<Finger>();
    for (const float left : {200, 590}) {
        Swipe({left, 200}, {left + 20, 200});  // a finger rolls, perhaps over the rim
        EXPECT_EQ(std::exchange(told, ""), "press release tap ");
    }
    for (const float end : {900, 500}) {  // it left the object, or is a flick, though nothing moves with it
        Swipe({200, 200}, {end, 200});
        EXPECT_EQ(std::exchange(told, ""), "press leave release ");
    }
    finger.drags = true;
    Swipe({200, 200}, {300, 200});
    EXPECT_EQ(std::exchange(told, ""), "press leave begin:100 drag:200 drag:200 end release ");
}

TEST_F(Fingers, WhatMovesOnUnderTheFingerIsTappedAllTheSame) {
    Object& runner = Put(Stage::Root(), "runner", {100, 100, 300, 300});
    runner.Add<Finger>();
    Input::Press({200, 200});
    runner.SetOffset({900, 0});
    Input::Release({200, 200});
    EXPECT_EQ(told, "press release tap ");
}

TEST_F(Fingers, AButtonIsAsLargeAfterATapAsBefore) {
    Object& host = Put(Stage::Root(), "host", {0, 0, 300, 300});
    host.Add<Button>().SetHandler([] {});
    host.SetScale(1.6f);
    Input::Press({150, 150});
    EXPECT_GT(host.Scale(), 1.5f);
    Input::Release({150, 150});
    EXPECT_EQ(host.Scale(), 1.6f);
}

TEST_F(Fingers, AHandlerMayEndWhatItWasCalledFrom) {
    Object& cell = Put(Stage::Root(), "cell", {0, 0, 500, 500});
    int tapped = 0;
    cell.Add<Button>().SetHandler([&] { ++tapped, cell.Destroy(); });
    cell.Add<Finger>();
    Tap({50, 50});
    Tap({50, 50});
    EXPECT_EQ(tapped, 1);
    EXPECT_EQ(told, "press release ");
}

TEST_F(Fingers, ADoubleTapCountsOnceThoughWhatItTappedIsDrawnAnew) {
    int taps = 0;
    const auto draw = [&](float left, float top) {
        Button& button = Put(Stage::Root(), "button", {left, top, 300, 200}).Add<Button>();
        button.SetHandler([&] { ++taps; });
        button.SetRest(1);
    };
    const auto tapAfter = [&](double seconds, Vec2 point) {
        Stage::Frame(seconds);
        Tap(point);
        return std::exchange(taps, 0);
    };
    draw(100, 100);
    draw(100, 300);
    EXPECT_EQ(tapAfter(1, {200, 200}), 1);
    EXPECT_EQ(tapAfter(0.5, {200, 200}), 0);
    EXPECT_EQ(tapAfter(1, {200, 200}), 1);
    while (!Stage::Root().Children().empty()) Stage::Root().Children()[0]->Destroy();
    draw(100, 120);  // a line came to stand above it
    draw(100, 320);
    for (const int taken : {0, 0, 1}) EXPECT_EQ(tapAfter(0.12, {200, 200}), taken);
    EXPECT_EQ(tapAfter(0, {200, 400}), 1);  // its neighbour takes one at once
    Button& next = Put(Stage::Root(), "next", {500, 100, 300, 200}).Add<Button>();
    next.SetRest(1);
    next.SetHandler([&] { next.SetHandler([&] { ++taps; }); });
    EXPECT_EQ(tapAfter(1, {600, 200}), 0);
    EXPECT_EQ(tapAfter(0.5, {600, 200}), 1);  // and so is what it does then
    next.SetHandler([&] { ++taps; });         // a screen that shows what that changed
    EXPECT_EQ(tapAfter(0.1, {600, 200}), 0);
    draw(500, 520);
    Object& line = Put(Stage::Root(), "line", {500, 400, 300, 100});
    line.Add<Button>().SetHandler([&] { line.Destroy(); });
    EXPECT_EQ(tapAfter(1, {600, 460}), 0);
    EXPECT_EQ(tapAfter(0.1, {600, 530}), 0);  // where it was, nothing is now
}

TEST_F(Fingers, ADoubleTapOpensOrClosesOneThing) {
    Object& page = Put(Stage::Root(), "page", {0, 0, 1000, 1000});
    Object& box = Put(Stage::Root(), "box", {0, 0, 1000, 1000});
    box.SetActive(false);
    page.Add<Button>().SetHandler([&] {
        box.SetActive(true);
        Input::Opened(box);
    });
    box.Add<Button>().SetHandler([&] { box.SetActive(false); });
    for (const auto& [opens, seconds] : {std::pair{true, 0.4}, {false, 0.15}}) {  // what has opened is to be read first
        Stage::Frame(1);
        Tap({500, 500});
        Stage::Frame(seconds);
        Tap({510, 490});
        EXPECT_EQ(box.IsActive(), opens);
    }
    Stage::Frame(1);
    Input::Press({500, 500});
    box.SetActive(true);  // by itself
    Input::Release({500, 500});
    Stage::Frame(0.15);
    Tap({500, 500});
    EXPECT_TRUE(box.IsActive());
}

TEST_F(Fingers, ScrollViewsFollowTheFingerRollOnAndStopAtTheEnd) {
    Object& view = Put(Stage::Root(), "view", {0, 0, 1000, 1000});
    Object& window = Put(view, "Viewport", {0, 0, 1000, 1000});
    Object& content = Put(window, "Content", {0, 0, 1000, 5000});
    ScrollView& scroll = view.Add<ScrollView>();
    float shown = 1;
    scroll.SetHandler([&](float position) { shown = position; });
    int tapped = 0;
    content.Add<Button>().SetHandler([&] { ++tapped; });

    Input::Press({500, 900});
    for (int i = 1; i <= 5; ++i) {
        Input::Move({500, 900 - float(i) * 100});
        Stage::Frame(1 / 30.0);
    }
    EXPECT_EQ(scroll.Position(), 500);
    EXPECT_FLOAT_EQ(shown, 1 - 500 / 4000.f);
    Input::Release({500, 400});
    Stage::Frame(0.1);
    EXPECT_GT(scroll.Position(), 600);

    Input::Press({500, 400});  // holds it, and chooses nothing
    const float held = scroll.Position();
    Stage::Frame(0.1);
    EXPECT_EQ(scroll.Position(), held);
    Input::Release({500, 400});
    EXPECT_EQ(tapped, 0);

    Swipe({500, 900}, {500, 400});  // between two frames
    Input::Press({500, 400});
    Input::Move({500, 500});
    Stage::Frame(1 / 30.0);
    Input::Release({500, 500});
    const float back = scroll.Position();
    Stage::Frame(0.1);
    EXPECT_LT(scroll.Position(), back);

    Input::Wheel({500, 500}, -100);
    EXPECT_EQ(scroll.Position(), 4000);
    EXPECT_EQ(shown, 0);
    scroll.Reveal(Put(content, "row", {0, 1200, 1000, 100}));
    EXPECT_EQ(scroll.Position(), 1200);
}

TEST_F(Fingers, TheBarBesideAListMovesWithIt) {
    Object& view = Put(Stage::Root(), "view", {0, 0, 1000, 1000});
    Put(Put(view, "Viewport", {0, 0, 900, 1000}), "Content", {0, 0, 900, 5000});
    ScrollView& scroll = view.Add<ScrollView>();
    Canvas moved(194, 360), fresh(194, 360);
    Stage::DrawChanges(moved);
    scroll.SetPosition(2000);
    Stage::DrawChanges(moved);
    fresh.Clear({0, 0, 0});
    Stage::Draw(fresh);
    EXPECT_TRUE(std::ranges::equal(moved.Pixels(), fresh.Pixels()));
}

TEST_F(Fingers, ValuesSetByCodeCallTheirHandlerOnlyWhenTheyChange) {
    std::string calls;
    Slider& slider = Put(Stage::Root(), "slider", {0, 0, 1000, 100}).Add<Slider>();
    slider.SetBounds(0, 10);
    slider.SetHandler([&](float value) { calls += std::to_string(int(value)) + " "; });
    slider.SetValue(4.4f);
    slider.SetValue(4);
    slider.SetValue(99);
    Tap({310, 50});
    Swipe({310, 50}, {-500, 50});
    EXPECT_EQ(std::exchange(calls, ""), "4 10 3 0 ");
    Put(slider.GetObject(), "Handle", {0, 0, 200, 100});
    slider.SetValue(5);
    Swipe({570, 50}, {600, 50});  // whoever touches the handle doesn't move it
    Swipe({650, 50}, {810, 50});  // and whoever takes it just beside its edge has it all the same
    EXPECT_EQ(std::exchange(calls, ""), "5 7 ");

    Object& menu = Put(Stage::Root(), "menu", {0, 200, 1000, 100});
    menu.AddChild("Label").Add<Label>();
    Dropdown& dropdown = menu.Add<Dropdown>();
    dropdown.SetHandler([&](int chosen) { calls += dropdown.Options()[size_t(chosen)] + " "; });
    dropdown.SetOptions({"甲", "乙"});
    dropdown.Choose(0);
    dropdown.Choose(1);
    dropdown.Choose(2);
    EXPECT_EQ(std::exchange(calls, ""), "乙 ");
    EXPECT_EQ(menu.Get<Label>("Label").Text(), "乙");

    ToggleGroup& group = Stage::Root().AddChild("group").Add<ToggleGroup>();
    std::vector<Toggle*> toggles;
    for (int i = 0; i < 2; ++i) {
        toggles.push_back(&Put(Stage::Root(), "toggle", {0, 400 + 100.f * float(i), 100, 100}).Add<Toggle>());
        toggles[i]->SetGroup(&group);
        toggles[i]->SetHandler([&calls, i](bool on) { calls += (on ? "+" : "-") + std::to_string(i) + " "; });
    }
    toggles[0]->SetOn(true);
    toggles[0]->SetOn(true);
    Tap({50, 550});
    Stage::Frame(1);
    Tap({50, 550});  // one of a group stays on
    EXPECT_EQ(calls, "+0 -0 +1 ");

    Toggle& alone = Put(Stage::Root(), "alone", {0, 700, 100, 100}).Add<Toggle>();
    for (const bool isOn : {true, false}) {
        Stage::Frame(1);
        Tap({50, 750});
        Stage::Frame(0.15);
        Tap({50, 750});  // a double tap counts once
        EXPECT_EQ(alone.IsOn(), isOn);
    }
}

class Typing : public Fingers {
protected:
    InputField& Field(bool multiline = false) {
        Object& object = Put(Stage::Root(), "field", {0, 0, 500, 400});
        object.SetActive(false);
        object.AddChild("Text").Add<Label>();
        object.AddChild("Placeholder");
        InputField& field = object.Add<InputField>();
        field.multiline = multiline;
        object.SetActive(true);
        Tap({250, 200});
        return field;
    }
    static void Press(std::initializer_list<TextTarget::Key> keys) {
        for (const auto key : keys) Input::PressKey(key);
    }
};

TEST_F(Typing, KeysAndTheInputMethodChangeTheText) {
    using enum TextTarget::Key;
    InputField& field = Field();
    Object& placeholder = field.GetObject().Child("Placeholder");
    EXPECT_TRUE(placeholder.IsShown());

    Input::Compose("lv'tuan");
    Press({Backspace, Enter});  // the input method's own
    EXPECT_FALSE(placeholder.IsShown());
    EXPECT_EQ(field.Text(), "");
    EXPECT_EQ(field.GetObject().Get<Label>("Text").Text(), "lv'tuan");
    Input::Type("旅团<b>\n");  // tags are letters like any others
    EXPECT_EQ(field.Text(), "旅团<b>");
    Press({Home, Right, Delete, End, Left, Backspace});
    EXPECT_EQ(field.Text(), "旅<>");
    field.SelectAll();
    Input::Type("12");
    EXPECT_EQ(field.Text(), "12");
    Press({Enter});
    Input::Type("x");
    EXPECT_EQ(field.Text(), "12");
}

TEST_F(Typing, WhatIsBeingComposedStaysWhenThePlayerTapsElsewhere) {
    InputField& field = Field();
    std::string heard;
    field.SetHandler([&](const std::string& text) { heard = text; });
    Input::Type("旅");
    Input::Compose("团队");
    Tap({800, 800});
    EXPECT_TRUE(Input::EndsTyping());  // and means nothing else
    EXPECT_EQ(field.Text(), "旅团队");
    EXPECT_EQ(heard, "旅团队");
}

TEST_F(Typing, TheCursorGoesWhereTheFingerPointsAndStaysInSight) {
    using enum TextTarget::Key;
    InputField& field = Field();
    Input::Type("一二三四五六七八九十一二三四五六七八九十");
    const Rect end = field.CursorPlace();
    EXPECT_GT(end.x, 400);
    EXPECT_LT(end.x, 500);
    Press({Home});
    EXPECT_EQ(field.CursorPlace().x, 0);
    Tap({115, 200});  // between the second and the third letter
    Input::Type("，");
    EXPECT_EQ(field.Text().substr(0, 12), "一二，三");
}

TEST_F(Typing, SeveralLinesTakeLineBreaksAndVerticalKeys) {
    using enum TextTarget::Key;
    InputField& field = Field(true);
    Input::Type("一二三");
    Press({Enter});
    Input::Type("四");
    Press({Up});
    Input::Type("，");
    Press({Down, End});
    Input::Type("。");
    EXPECT_EQ(field.Text(), "一，二三\n四。");
    for (int i = 0; i < 20; ++i) Press({Enter});
    const Rect cursor = field.CursorPlace();
    EXPECT_LE(cursor.y + cursor.height, 400);
}

TEST_F(Typing, ALongTextIsSeenWhileItIsEditedAndStaysWhereItIsTapped) {
    using enum TextTarget::Key;
    for (const bool multiline : {false, true}) {
        Stage::Reset();
        InputField& field = Field(multiline);
        for (int i = 0; i < 12; ++i) Input::Type("一二三四五六七八\n");
        Input::Type("九");
        Stage::Frame(0.7);  // the cursor isn't shown
        Canvas canvas(194, 360);
        Stage::DrawChanges(canvas);
        EXPECT_TRUE(std::ranges::any_of(canvas.Pixels(), [](uint32_t pixel) { return pixel != 0xFF000000; }));

        Tap({800, 800});
        Stage::Frame(1);
        Tap({115, 200});  // right of the second letter; in several lines: of the third one
        Input::Type("，");
        EXPECT_EQ(field.Text().find("，"), multiline ? std::string("一二三四五六七八\n").size() * 2 + 6 : 6);
    }
}

}  // namespace
