#include "ui/framework/Shows.h"

#include <algorithm>

#include "core/MyTool.h"
#include "engine/Handler.h"
#include "engine/Image.h"
#include "engine/Input.h"
#include "engine/Label.h"
#include "engine/ScrollView.h"
#include "engine/Stage.h"

namespace {

std::vector<Shown*>& All() {
    static std::vector<Shown*> all;
    return all;
}

// What a player sees of an object, and how far he has scrolled; without places and sizes.
void Describe(const Object& object, std::vector<std::string>& lines) {
    if (!object.IsShown()) return;
    if (const Label* label = object.FindComponent<Label>()) lines.push_back(Str(object.Name(), " ", label->Text()));
    if (const Image* image = object.FindComponent<Image>())
        lines.push_back(Str(object.Name(), " ", image->PicturePath()));
    if (const ScrollView* scroll = object.FindComponent<ScrollView>())
        lines.push_back(Str(object.Name(), " from ", int(scroll->Position()), " on"));
    for (const auto& child : object.Children()) Describe(*child, lines);
}

}  // namespace

Shown::Shown(const Component* owner, std::vector<const uint32_t*> lists, std::function<void()> draw)
    : owner(owner), lists(std::move(lists)), draw(std::move(draw)) {
    All().push_back(this);
}
Shown::~Shown() { std::erase(All(), this); }

bool Shown::IsSeen() const { return Stage::IsSeen(owner->GetObject()); }

void Shown::Draw() {
    drawn = Changes::count;
    Handler::Run("drawing", owner->GetObject(), draw);
}

void Shown::Start() {
    Stage::AfterEachFrame([] {
        if (!Input::IsTouched()) Update();  // nothing changes under a finger
    });
}

void Shown::Update(bool alsoCovered) {
    for (size_t i = 0; i < All().size(); ++i) {  // what is drawn may hold others
        Shown& shown = *All()[i];
        const auto isNewer = [&](const uint32_t* change) { return *change > shown.drawn; };
        const bool isShown = alsoCovered ? shown.owner->GetObject().IsShown() : shown.IsSeen();
        if (isShown && std::ranges::any_of(shown.lists, isNewer)) shown.Draw();
    }
}

void Shown::WasLoaded(const Object& panel) {
    for (Shown* shown : All())
        if (&shown->owner->GetObject() == &panel) shown->drawn = Changes::count;
}

std::string Shown::FindStale() {
    if (Input::IsTouched()) return "";  // it waits
    const auto all = All();
    for (Shown* shown : all) {
        if (!std::ranges::count(All(), shown) || !shown->IsSeen()) continue;
        const Object& object = shown->owner->GetObject();
        std::vector<std::string> before, after;
        Describe(object, before);
        shown->Draw();
        Describe(object, after);
        const auto [was, is] = std::ranges::mismatch(before, after);
        if (was != before.end() || is != after.end())
            return Str(object.Path(), " shows \"", was == before.end() ? "" : *was, "\" instead of \"",
                       is == after.end() ? "" : *is, "\"");
    }
    return "";
}
