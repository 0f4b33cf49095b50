#include "main/Looks.h"

#include <algorithm>
#include <cmath>
#include <fstream>

#include "core/Numbers.h"
#include "engine/Canvas.h"
#include "engine/Component.h"
#include "engine/Input.h"
#include "engine/Label.h"
#include "engine/RichText.h"
#include "engine/Stage.h"

namespace {

constexpr float kPixel = 2;  // units of a pixel on a screen 972 wide

// The panel or dialog that it belongs to, or the scene.
std::string ScreenOf(const Object* object) {
    std::string screen = Stage::SceneName();
    for (; object; object = object->Parent())
        if (object->Name().starts_with("Panel_") || object->Name() == "GameObject_dialog") screen = object->Name();
    return screen;
}

size_t CountShown(const Object& object) {
    size_t count = 1;
    for (const auto& child : object.Children())
        if (child->IsShown()) count += CountShown(*child);
    return count;
}

Vec2 MiddleOf(const Object& object) { return Stage::ToScreen(object, object.Size() * 0.5f); }
bool IsOnScreen(Vec2 point) { return Rect{0, 0, kScreenWidth, kScreenHeight}.Contains(point); }

// A text as it stands in its box: what is too long is written smaller, then cut.
struct Written {
    float size;
    bool isCut;
    std::string firstLine;
};
Written WrittenIn(const Label& label) {
    const Vec2 room = label.GetObject().Size();
    RichText text;
    for (const float scale : {1.f, 0.92f, 0.84f, 0.75f}) {
        text.Set(label.Text(), {.size = label.size * scale, .cut = {.bold = label.bold}}, label.plain);
        const Vec2 size = text.Wrap(label.wraps ? room.x : Box::kUnset);
        const bool isWithin = size.x <= room.x + 1 && size.y <= room.y + label.size / 2;
        const std::string plain = text.Plain();
        if (isWithin || !label.fits || scale == 0.75f)
            return {label.size * scale, !isWithin && label.fits, plain.substr(0, plain.find('\n'))};
    }
    return {};
}

// How far from there a finger may come down and still meet it, to both sides. Where two touch, both end.
float Reach(const Object& object, Vec2 from, Vec2 way) {
    constexpr float kStep = 5, kEdge = 1;
    float reach = 0;
    for (const float sign : {-1.f, 1.f})
        for (float far = kStep; far <= Input::kFinger / 2; far += kStep, reach += kStep)
            if (Input::TapTargetAt(from + way * ((far - kEdge) * sign)) != &object) break;
    return reach;
}

// From where that is farthest: others may lie upon a large one's middle. What covers the screen is met anywhere.
float Reach(const Object& object) {
    if (object.Size().x >= kScreenWidth && object.Size().y >= kScreenHeight) return Input::kFinger;
    float reach = 0;
    for (const float y : {0.5f, 0.25f, 0.75f})
        for (const float x : {0.5f, 0.25f, 0.75f}) {
            const Vec2 from = Stage::ToScreen(object, {object.Size().x * x, object.Size().y * y});
            reach = std::max(reach, std::min(Reach(object, from, {1, 0}), Reach(object, from, {0, 1})));
            if (reach >= Input::kFinger) return reach;
        }
    return reach;
}

}  // namespace

Looks::Looks(std::filesystem::path folder) : folder(std::move(folder)) {
    std::filesystem::create_directories(this->folder);
}

void Looks::Note() {
    Stage::Place();
    const Object* top = Stage::ObjectAt({kScreenWidth / 2, kScreenHeight / 2});
    const std::string name = ScreenOf(top);
    Screen& screen = screens[name];
    const size_t count = CountShown(Stage::Root());
    const auto shoot = [&](const char* which) {
        Canvas canvas(int(kScreenWidth / kPixel), int(kScreenHeight / kPixel));
        canvas.Clear({0, 0, 0});
        Stage::Draw(canvas);
        canvas.Take().Write(folder / Str(name, which, ".png"));
    };
    if (count > screen.most) shoot(".most"), screen.most = count;
    if (screen.least == 0 || count < screen.least) shoot(".least"), screen.least = count;
    NoteParts(Stage::Root());
}

void Looks::NoteParts(const Object& object) {
    for (const auto& child : object.Children())
        if (child->IsShown()) NoteParts(*child);
    const bool takesTaps = std::ranges::any_of(object.Components(), [](const auto& each) { return each->TakesTaps(); });
    const Label* label = object.FindComponent<Label>();
    if (!takesTaps && (!label || label->Text().empty())) return;
    const Vec2 middle = MiddleOf(object);
    if (!IsOnScreen(middle)) return;
    const Object* top = Stage::ObjectAt(middle);
    const std::string screen = ScreenOf(&object);
    if (top && ScreenOf(top) != screen) return;  // another one lies above
    if (label) NoteText(object, screens[screen]);
    if (takesTaps && top && Input::TapTargetAt(middle) == &object) NoteTarget(object, screens[screen]);
}

void Looks::NoteText(const Object& object, Screen& screen) {
    Label* label = object.FindComponent<Label>();
    if (!label || label->Text().empty()) return;
    const Written text = WrittenIn(*label);
    const long size = std::lround(text.size / kPixel);
    std::string& figures = screen.parts[Str("text\t", object.Path(), "\t", size, text.isCut ? "\tcut" : "\t")];
    if (figures.empty()) figures = text.firstLine;
}

void Looks::NoteTarget(const Object& object, Screen& screen) {
    const Vec2 size = object.Size() * (1 / kPixel);
    const std::string key = Str("target\t", object.Path(), "\t", std::lround(std::min(size.x, size.y)), "\t");
    if (!screen.parts.contains(key)) screen.parts[key] = Str(std::lround(Reach(object) / kPixel));
}

void Looks::Write() {
    std::ofstream file(folder / "screens.tsv");
    file << "screen\tkind\tpath\tpixels\tcut\ttext or reach\n";
    for (const auto& [name, screen] : screens) {
        file << name << "\tscreen\t" << screen.least << "\t" << screen.most << "\t\t\n";
        for (const auto& [key, figures] : screen.parts) file << name << "\t" << key << "\t" << figures << "\n";
    }
}
