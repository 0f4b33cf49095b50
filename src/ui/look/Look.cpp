#include "ui/look/Look.h"

#include <algorithm>
#include <cctype>
#include <memory>
#include <string>

#include "core/Numbers.h"
#include "engine/Drawing.h"
#include "engine/Log.h"
#include "engine/Picture.h"
#include "ui/look/Layers.h"

// The pictures that scripts have drawn: put in by the build.
extern "C" const char art_begin[], art_end[];

namespace {

// The same picture, with all faces on it in this mood
std::shared_ptr<const Picture> InMood(std::string_view mood, std::shared_ptr<const Picture> picture) {
    const int width = picture->Width(), height = picture->Height();
    return std::make_shared<Picture>(width, height, [=](Picture& onto, Rect area, Color tint) {
        const Drawing::Mood now(mood);
        picture->DrawOnto(onto, area, tint);
    });
}

std::shared_ptr<const Picture> Make(std::string_view path) {
    const size_t slash = std::min(path.find('/'), path.size());
    std::string folder(path.substr(0, slash));
    std::ranges::transform(folder, folder.begin(), [](unsigned char letter) { return char(std::tolower(letter)); });
    const std::string_view name = path.substr(std::min(slash + 1, path.size()));
    for (const std::string_view mood : {"shut", "hurt", "glad", "sad"})
        if (mood == folder) return InMood(mood, Pictures::Get(name));
    // Empty places in a bag and in the company
    if (name == "gezi" || name == "border_hero") return std::make_shared<Picture>(1, 1);
    for (const auto folders : {Look::Beings(), Look::Things(), Look::Places()})
        for (const auto& [each, layersOf, width, height] : folders) {
            if (each != folder) continue;
            if (Look::Layers layers = layersOf(name); !layers.empty())
                return std::make_shared<Picture>(Picture::FromLayers(width, height, std::move(layers)));
        }
    Log::Warning(Str("没有图像：", path));
    return nullptr;
}

}  // namespace

Color Look::ColorOf(std::string_view text) {
    Color color;
    ParseColor(text, color);
    return color;
}

std::shared_ptr<const Picture> Look::AsOne(Layers layers) {
    return std::make_shared<Picture>(Picture::FromLayers(256, 256, std::move(layers)));
}

Look::Layers Look::Framed(Layers layers) {
    if (!layers.empty()) layers.push_back({Pictures::Get("look/portrait")});
    return layers;
}

void Look::Start() {
    Pictures::AddPack({art_begin, size_t(art_end - art_begin)});
    Pictures::SetMaker(Make);
}
