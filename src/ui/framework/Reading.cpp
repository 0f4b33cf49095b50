#include "ui/framework/Reading.h"

#include "core/MyTool.h"
#include "engine/Image.h"
#include "engine/Search.h"
#include "engine/Stage.h"

bool IsToBeRead(const Object& object) {
    const Image* image = object.FindComponent<Image>();
    return object.Name() == "Image_close" || (image && image->PicturePath() == "look/shade");
}

bool IsCovered(const Component& below) {
    bool isCovered = false;
    const auto reachesIt = [&](const Object& each) {
        return IsWithin(&each, below.GetObject()) || (isCovered = IsToBeRead(each));
    };
    if (below.GetObject().IsShown()) AnyShown(Stage::Root(), reachesIt);
    return isCovered;
}

void OnceUncovered(Component& below, std::function<void()> call) {
    constexpr float kLook = 0.3f;  // seconds
    if (!IsCovered(below)) return call();
    below.Delay(kLook, [&below, call = std::move(call)] { OnceUncovered(below, call); });
}

float GetReadingTime(std::string_view text) { return 0.5f + float(MyTool::Length(MyTool::RemoveStripHtml(text))) / 8; }
