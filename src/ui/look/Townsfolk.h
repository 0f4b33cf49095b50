// People of the towns and whoever is for hire there: everybody's face is put together from layers, and always the same
// for the same name.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "catalogues/GuYongBingCatalogue.h"
#include "engine/Picture.h"

namespace Townsfolk {

// A portrait's key tells race and sex with its first two digits, "人型52017": the race by its place among the player's
// (5 for 兽人), 1 for a man and 2 for a woman; or by words, "兽人女/断牙". Any other text is a person of any kind. The
// name tells of age and looks: "背面粉的贾白眉".
std::vector<Picture::Layer> Face(std::string_view key, std::string_view name);
// The same down to the feet: the coat's layer is half as high again as the others.
std::vector<Picture::Layer> Whole(std::string_view key, std::string_view name);
Picture::Layer Hand(std::string_view key, std::string_view name);     // which holds what he has with him
std::string RaceAndSex(std::string_view key, std::string_view name);  // "兽人女"
// Such a coat for somebody else, as far as a portrait shows it or down to the feet
Picture::Layer Coat(std::string_view name);
Picture::Layer LongCoat(std::string_view name);
Picture::Layer Cloak(std::string_view name);        // for a journey
Picture::Layer SeatedCloak(std::string_view name);  // the same on the ground
// The key begins with a race. `outfit` is the profession whose clothes he wears and whose things he holds.
std::vector<Picture::Layer> FaceForHire(std::string_view key, const GuYongBingCatalogue::Face& face,
                                        std::string_view outfit);
std::string_view Ground(std::string_view name);  // the colour behind it
// On a plate: a name that is longer than a line parts at a joint, so that its lines are as equal as can be:
// "给路灯写信的", "远灯".
std::string NameInLines(const std::string& name);

}  // namespace Townsfolk
