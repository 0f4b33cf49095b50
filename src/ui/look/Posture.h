// How somebody is built and holds himself, so that a front view is never the same twice: his drawing is bent, the same
// way for the same key.
#pragma once

#include <string_view>
#include <vector>

#include "catalogues/PictureWords.h"
#include "engine/Picture.h"

namespace Posture {

Picture::Layer Bent(std::vector<Picture::Layer> figure, Picture::Bend bend);

// In clothes, with the shoulders in the picture. Words tell the build: "兽人战士", "被遗忘者女 孩子".
Picture::Bend OfPerson(std::string_view key, std::string_view words);
// The same down to the feet, in a picture that is half as high again; and how tall he is there, 1 at most
Picture::Bend OfWhole(std::string_view key, std::string_view words);
float HeightOf(std::string_view words);
Picture::Bend Raised(Vec2 shoulder);  // an arm of his, over his head
// A head alone, or something else that fills the picture
Picture::Bend OfBeing(std::string_view key, const BeingLook& being, bool mayTurnRound);

// Nobody ends in mid-air: what would reach the top or a side is pressed together before it, far enough for a fighter's
// field, which shows a little less. Below, people go on.
Picture::Layer Within(std::vector<Picture::Layer> figure);

// The same below, where nothing hides the end: a bust with a round edge
Picture::Layer Closed(std::vector<Picture::Layer> figure);

// Some hold their things in the other hand.
bool IsLeftHanded(std::string_view key);
Picture::Layer Mirrored(std::vector<Picture::Layer> figure);

}  // namespace Posture
