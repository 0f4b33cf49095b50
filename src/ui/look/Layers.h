// What the pictures of names are put together from: a file for each kind of names, with a table of their folders.
#pragma once

#include <memory>
#include <span>
#include <string_view>
#include <vector>

#include "engine/Picture.h"

namespace Look {

using Layers = std::vector<Picture::Layer>;

struct Folder {
    std::string_view folder;  // as paths begin, in small letters
    Layers (*layersOf)(std::string_view name);
    int width, height;  // half the units, as everywhere
};
std::span<const Folder> Beings();
std::span<const Folder> Things();
std::span<const Folder> Places();

Color ColorOf(std::string_view text);
std::shared_ptr<const Picture> AsOne(Layers layers);  // 256 x 256
Layers Framed(Layers layers);                         // none stay none

}  // namespace Look
