#include "engine/Object.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <fstream>
#include <stdexcept>

#include "engine/Canvas.h"
#include "engine/Component.h"
#include "engine/Handler.h"
#include "engine/Label.h"
#include "engine/Layout.h"
#include "engine/Log.h"
#include "engine/Stage.h"
#include "engine/Tween.h"

namespace {

std::vector<std::string> events;

class Recorder : public Component {
public:
    void OnCreate() override { events.push_back("create"); }
    void OnShow() override { events.push_back("show"); }
    void OnHide() override { events.push_back("hide"); }
    void OnDestroy() override { events.push_back("destroy"); }
    void OnFrame(float seconds) override { frames += seconds; }

    Routine Count(int to) {
        for (int i = 1; i <= to; ++i) {
            counted = i;
            co_await Seconds(1);
        }
    }

    float frames = 0;
    int counted = 0, pageSize = 0;
    std::string title;
};
const auto registered = Register<Recorder>().Value("pageSize", &Recorder::pageSize).Value("title", &Recorder::title);

class Engine : public testing::Test {
protected:
    Engine() {
        Stage::Reset();
        events.clear();
        Log::Listen("test", [this](const Log::Line& line) { log.push_back(line.place + " " + line.message); });
    }
    ~Engine() override {
        Log::Listen("test", nullptr);
        Stage::Reset();
    }
    std::vector<std::string> log;
};

TEST_F(Engine, HooksRunWhenAnObjectComesToBeShown) {
    Object& panel = Stage::Root().AddChild("panel");
    panel.SetActive(false);
    panel.AddChild("child").Add<Recorder>();
    EXPECT_TRUE(events.empty());
    panel.SetActive(true);
    panel.SetActive(false);
    panel.SetActive(true);
    Handle<Object> handle(&panel);
    panel.Destroy();
    EXPECT_FALSE(handle);
    EXPECT_EQ(Stage::Root().Find("panel"), nullptr);
    EXPECT_EQ(events, (std::vector<std::string>{"create", "show", "hide", "show", "hide", "destroy"}));
}

TEST_F(Engine, ChildrenAreFoundByPathAndMissingOnesAreNamed) {
    Object& canvas = Stage::Root().AddChild("Panel").AddChild("Canvas");
    canvas.AddChild("Scroll View").AddChild("Content").SetActive(false);
    EXPECT_EQ(Stage::Root().Find("Panel/Canvas/Scroll View/Content")->Path(), "Panel/Canvas/Scroll View/Content");
    try {
        canvas.Child("Scroll View/Viewport");
        FAIL();
    } catch (const std::exception& error) {
        EXPECT_STREQ(error.what(), "\"Scroll View/Viewport\" is missing below Panel/Canvas");
    }
}

TEST_F(Engine, AListMayBeDestroyedFromInsideAHandler) {
    Object& list = Stage::Root().AddChild("list");
    Recorder& button = list.AddChild("cell").Add<Recorder>();
    Handler::Run("tap", button.GetObject(), [&] {
        list.Destroy();
        button.pageSize = 3;  // still there until the frame ends
        throw std::runtime_error("broken");
    });
    Stage::Frame(0.1);
    EXPECT_EQ(log, std::vector<std::string>{"tap on list/cell broken"});
}

TEST_F(Engine, DelayedCallsComeInTheOrderTheyAreDue) {
    Object& object = Stage::Root().AddChild("object");
    Recorder& component = object.Add<Recorder>();
    std::string order;
    component.Delay(2, [&] { order += "c"; });
    component.Delay(1, [&] { order += "a"; });
    component.Delay(1, [&] { order += "b"; });
    object.SetActive(false);
    Stage::SetTimeScale(0);
    Stage::Frame(5);
    EXPECT_EQ(order, "");
    Stage::SetTimeScale(1);
    Stage::Frame(5);
    EXPECT_EQ(order, "abc");
    component.Delay(1, [&] { order += "d"; });
    component.CancelDelays();
    component.Delay(1, [&] { order += "e"; });
    object.Destroy();
    Stage::Frame(5);
    EXPECT_EQ(order, "abc");
}

TEST_F(Engine, RoutinesWaitAndEndWhenTheirObjectIsHidden) {
    Object& object = Stage::Root().AddChild("object");
    Recorder& component = object.Add<Recorder>();
    RoutineHandle routine = component.Start(component.Count(5));
    EXPECT_EQ(component.counted, 1);
    Stage::Frame(1);
    EXPECT_EQ(component.counted, 2);
    object.SetActive(false);
    object.SetActive(true);
    Stage::Frame(1);
    EXPECT_EQ(component.counted, 2);
    EXPECT_FALSE(routine.IsRunning());
    EXPECT_FLOAT_EQ(component.frames, 2);
}

TEST_F(Engine, TweensMoveFadeAndCall) {
    Object& object = Stage::Root().AddChild("object");
    const Vec2 start = object.Area().Middle();
    int ended = 0;
    Tween tween(object);
    tween.SetEase(Ease::Linear).MoveBy({100, 0}, 1).FadeTo(0, 1).Then([&] { ++ended; });
    tween.Start();
    Stage::Frame(0.5);
    EXPECT_FLOAT_EQ(object.Area().Middle().x, start.x + 50);
    Stage::Frame(1);
    EXPECT_FLOAT_EQ(object.Alpha(), 0.5);
    Stage::Frame(1);
    EXPECT_EQ(ended, 1);
    tween.Start();
    object.Destroy();
    Stage::Frame(3);
    EXPECT_EQ(ended, 1);
}

TEST_F(Engine, WhatMovesGoesAlongWithItsLayout) {
    Object& object = Stage::Root().AddChild("object");
    Box box;
    box.left = 0, box.width = 100;
    object.SetBox(box);
    Tween(object).MoveBy({50, 0}, 1).MoveBy({}, 1).Start();
    Stage::Frame(0.5);
    box.left = 300;
    object.SetBox(box);
    Stage::Frame(2);
    EXPECT_FLOAT_EQ(object.Area().Middle().x, 350);
}

TEST_F(Engine, WhatSticksOutOfACellStaysWholeWhenItsNeighbourChanges) {
    const auto put = [](Object& parent, float left, float width) -> Object& {
        Object& object = parent.AddChild("object");
        Box box;
        box.left = left, box.top = 0, box.width = width, box.height = 400;
        object.SetBox(box);
        return object;
    };
    Object& list = put(Stage::Root(), 0, 1900);
    list.SetClips(true);
    put(put(list, 0, 400), 300, 400).Add<Label>().SetText("<size=400>█</size>");
    Object& neighbour = put(list, 500, 400);
    Canvas canvas(194, 360), fresh(194, 360);
    Stage::DrawChanges(canvas);
    neighbour.SetScale(0.9f);
    Stage::DrawChanges(canvas);
    fresh.Clear({0, 0, 0});
    Stage::Draw(fresh);
    EXPECT_TRUE(std::ranges::equal(canvas.Pixels(), fresh.Pixels()));
}

TEST_F(Engine, WhatRisesIsSeenLaterThanItIsThere) {
    Object& object = Stage::Root().AddChild("object");
    object.Add<Label>().SetText("<size=400>█</size>");
    object.SetRises(true);
    const auto isSeen = [] {
        Canvas canvas(194, 360);
        Stage::DrawChanges(canvas);
        canvas.Clear({1, 1, 1});
        Stage::Draw(canvas);
        return (canvas.Pixels()[size_t(8 * 194 + 10)] & 0xFF) < 100;
    };
    const auto showAnew = [&] {
        object.SetActive(false);
        object.SetActive(true);
    };
    EXPECT_TRUE(isSeen());

    Stage::SetMotion(true);
    showAnew();
    EXPECT_FALSE(isSeen());
    EXPECT_EQ(object.Area().y, 0);
    Stage::Frame(0.1);
    EXPECT_TRUE(Stage::NeedsDrawing());
    Stage::Frame(0.2);
    EXPECT_TRUE(isSeen());
    EXPECT_FALSE(Stage::NeedsDrawing());
    showAnew();
    Stage::EndMotion();  // as a tap does
    EXPECT_TRUE(isSeen());
    Stage::SetMotion(false);
}

TEST_F(Engine, WhatOpensLiesAboveWhatIsOpen) {
    const auto add = [](const char* name) {
        Object& panel = Stage::Root().AddChild(name);
        panel.SetActive(false);
        panel.SetFloats(true);
        return &panel;
    };
    const auto front = [] { return Stage::Root().Children().back()->Name(); };
    Object *later = add("later"), *first = add("first"), *box = add("box"), *toast = add("toast");
    first->SetActive(true);
    box->SetLayer(2);  // its layout is read when somebody asks for it, not when it is shown
    later->SetActive(true);
    EXPECT_EQ(front(), "later");
    toast->SetLayer(5);
    toast->SetActive(true);
    box->SetActive(true);
    EXPECT_EQ(front(), "toast");
}

TEST_F(Engine, WhatIsCoveredIsNotDrawn) {
    struct Drawn : Component {
        void Draw(Canvas&) override { ++times; }
        int times = 0;
    };
    auto& below = Stage::Root().AddChild("below").Add<Drawn>();
    Object& panel = Stage::Root().AddChild("panel");
    panel.SetCovers(true);
    auto& above = Stage::Root().AddChild("above").Add<Drawn>();
    Canvas canvas(194, 360);
    Stage::Draw(canvas);
    panel.SetActive(false);
    Stage::Draw(canvas);
    EXPECT_EQ(below.times, 1);
    EXPECT_EQ(above.times, 2);

    // While it comes and goes, what lies below shows beside it.
    Stage::SetMotion(true);
    auto& inside = panel.AddChild("inside").Add<Drawn>();
    panel.SetActive(true);
    Stage::Draw(canvas);
    EXPECT_EQ(below.times, 2);
    Stage::Frame(0.3);
    Stage::Draw(canvas);
    EXPECT_EQ(below.times, 2);
    EXPECT_EQ(inside.times, 2);
    panel.SetActive(false);
    Stage::Draw(canvas);
    EXPECT_EQ(below.times, 3);
    EXPECT_EQ(inside.times, 3);
    Stage::Frame(0.2);
    Stage::Draw(canvas);
    EXPECT_EQ(inside.times, 3);
    Stage::SetMotion(false);
}

class Layouts : public Engine {
protected:
    void Write(const std::string& name, const std::string& text) { std::ofstream(folder / name) << text; }
    Object& Show(const std::string& name) {
        Layout::AddFolder(folder);
        Object& shown = Layout::Create(name, Stage::Root());
        return shown;
    }
    ~Layouts() override { std::filesystem::remove_all(folder); }

    const std::filesystem::path folder = [] {
        auto made = std::filesystem::temp_directory_path() / ("layouts" + std::to_string(getpid()));
        std::filesystem::create_directories(made);
        return made;
    }();
};

std::string Areas(const Object& parent) {
    std::string text;
    for (const auto& child : parent.Children()) {
        const Rect area = child->Area();
        for (float value : {area.x, area.y, area.width, area.height}) text += std::to_string(int(value)) + " ";
        text += "| ";
    }
    return text;
}

TEST_F(Layouts, BoxesArePlacedByTheirFlow) {
    Write("Boxes.xml", R"(
<object width="1000" height="1000">
  <column name="column" padding="10" gap="20">
    <object height="100"/><object grow="1"/><object grow="3" width="50"/><object active="0" height="9"/>
    <object right="0" top="0" width="30" height="30"/>
  </column>
  <row name="row" align="center"><object width="100" height="50"/><object width="100" height="fit"><object height="70"/></object></row>
  <grid name="grid" width="320" gap="10"><object width="100" height="10"/><object height="30"/><object height="30"/><object height="30"/></grid>
  <object name="free"><object left="10" right="20" height="100"/><object width="200" height="200"/><object bottom="5" height="fit"/>
    <object top="0" height="fit" clips="1" maxHeight="60"><object height="90"/></object></object>
  <object name="window" clips="1" width="100"><row left="0" width="fit" height="10"><object width="80"/><object width="80"/></row></object>
</object>)");
    const Object& boxes = Show("Boxes");
    EXPECT_EQ(Areas(boxes.Child("column")),
              "10 10 980 100 | 10 130 980 210 | 10 360 50 630 | 0 0 0 0 | 960 10 30 30 | ");
    EXPECT_EQ(Areas(boxes.Child("row")), "0 475 100 50 | 100 465 100 70 | ");
    EXPECT_EQ(Areas(boxes.Child("grid")), "0 0 100 10 | 110 0 100 30 | 220 0 100 30 | 0 40 100 30 | ");
    EXPECT_EQ(Areas(boxes.Child("free")), "10 450 970 100 | 400 400 200 200 | 0 995 1000 0 | 0 0 1000 60 | ");
    EXPECT_EQ(Areas(boxes.Child("window")), "0 495 160 10 | ");
}

TEST_F(Layouts, FewCellsAreShownLarger) {
    Write("List.xml", R"(
<object class="ScrollView" largest="3" width="300" height="400">
  <object name="Viewport" clips="1"><grid name="Content" columns="3" top="0" height="fit"/></object>
</object>)");
    Object& content = Show("List").Child("Viewport/Content");
    // How large the last of so many is on the screen.
    const auto with = [&](size_t count) {
        while (content.Children().size() > count) content.Children().back()->Destroy();
        while (content.Children().size() < count) {
            Box box;
            box.height = 100;
            content.AddChild("cell").SetBox(box);
        }
        const Object& last = *content.Children().back();
        const Vec2 from = Stage::ToScreen(last, {}), to = Stage::ToScreen(last, last.Size());
        return Vec2{to.x - from.x, to.y - from.y};
    };
    for (const auto& [count, width, height] : {std::tuple{1, 300, 300}, {4, 150, 150}, {5, 100, 100}, {1, 300, 300}}) {
        const Vec2 size = with(size_t(count));
        EXPECT_NEAR(size.x, width, 1) << count;
        EXPECT_NEAR(size.y, height, 1) << count;
    }
}

TEST_F(Layouts, TextThatWrapsHasRoom) {
    Write("Texts.xml", R"(
<object width="500" height="1000">
  <row name="beside" top="0" height="fit"><Label grow="1" text="十个字十个字十个字一行"/><object width="300"/></row>
  <object name="around" width="fit" height="fit"><Label width="fit" height="fit" text="十个字十个字十个字一行"/></object>
</object>)");
    const Object& texts = Show("Texts");
    for (const char* name : {"beside", "around"}) {
        const Object& text = *texts.Child(name).Children()[0];
        EXPECT_GT(text.Get<Label>().Measure(text.Size().x)->y, 100) << name;  // several lines
        EXPECT_GE(texts.Child(name).Size().y, text.Get<Label>().Measure(text.Size().x)->y) << name;
    }
}

TEST_F(Layouts, TextKeepsOffItsPadding) {
    Write("Padded.xml",
          R"(<Label width="300" height="400" padLeft="40" padRight="60" text="十个字十个字十个字一行"/>)");
    Label& text = Show("Padded").Get<Label>();
    for (size_t letter = 0; letter < 11; ++letter) {
        const Rect place = text.PlaceOf(letter);
        EXPECT_GE(place.x, 40) << letter;
        EXPECT_LE(place.x + place.width, 240 + 1) << letter;
    }
}

TEST_F(Layouts, TemplatesTakeValuesAndContent) {
    Write("MyTemplates.xml", R"(<templates>
  <template name="frame" title="无题"><object><Recorder name="title" title="《$title》"/><object name="content"><slot/></object></object></template>
  <template name="wide" title="宽"><frame title="$title" width="900"/></template>
</templates>)");
    Write(
        "Panel.xml",
        R"(<frame title="包裹" class="Recorder" pageSize="12"><wide name="inner"/><Cell name="cell" pageSize="2"/></frame>)");
    Write("Cell.xml", R"(<Recorder pageSize="1" title="格"/>)");
    const Object& panel = Show("Prefabs/Main/Panel");
    EXPECT_EQ(panel.Get<Recorder>().pageSize, 12);
    EXPECT_EQ(panel.Get<Recorder>("title").title, "《包裹》");
    EXPECT_EQ(panel.Get<Recorder>("content/inner/title").title, "《宽》");
    EXPECT_EQ(panel.Child("content/inner").Size().x, 900);
    EXPECT_EQ(panel.Get<Recorder>("content/cell").pageSize, 2);
    EXPECT_EQ(panel.Get<Recorder>("content/cell").title, "格");
    EXPECT_TRUE(log.empty());
}

TEST_F(Layouts, FaultsAreNamedWithFileAndLineAndTheRestIsBuilt) {
    Write("Faulty.xml",
          "<object>\n <Nothing/>\n <Recorder pageSize=\"x\" colour=\"red\"/>\n <object name=\"last\"/>\n</object>");
    EXPECT_NE(Show("Faulty").Find("last"), nullptr);
    EXPECT_EQ(log, (std::vector<std::string>{
                       "Faulty.xml:2 there is no template, layout or component <Nothing>",
                       "Faulty.xml:3 pageSize cannot be \"x\"",
                       "Faulty.xml:3 nothing here takes \"colour\"",
                   }));
    Write("Broken.xml", "<object>\n <column>\n</object>");
    EXPECT_THROW(Show("Broken"), std::runtime_error);
}

TEST_F(Layouts, AScenesObjectsGiveWayToTheNext) {
    Write("One.xml", R"(<object><object name="a"/></object>)");
    Write("Two.xml", R"(<object/>)");
    Layout::AddFolder(folder);
    Stage::LoadScene("One");
    Handler::Run("tap", [] {
        Stage::LoadScene("Two");
        EXPECT_EQ(Stage::SceneName(), "One");
    });
    EXPECT_EQ(Stage::SceneName(), "Two");
    Stage::LoadScene("None");
    EXPECT_EQ(Stage::SceneName(), "Two");
    EXPECT_EQ(Stage::Root().Children().size(), 1u);
}

}  // namespace
