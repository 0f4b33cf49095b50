// People of the towns and whoever is for hire there: everybody's face is put together from layers, and always the same
// for the same name.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "catalogues/GuYongBingCatalogue.h"
#include "catalogues/PictureWords.h"
#include "engine/Picture.h"

// What somebody wears: "beings/bust/…" as far as a portrait shows it, "beings/standing/…" down to the feet
struct Clothes {
    std::string name;
    Color colour = {0, 0, 0, 0};  // transparent: its own
    bool isSkirt = false;
};
// Whoever wears clothes. His head lies partly behind them.
struct Person {
    std::vector<Picture::Layer> behind, before;
    Clothes clothes;
    Color skin;                   // of his hands
    std::string build;            // words that tell it: "兽人女 守门"
    std::string_view profession;  // whose thing he holds, or
    const MarkLook* thing = nullptr;
    std::string_view weapon;                                // in a fight, if he holds nothing else
    std::string_view body;                                  // of a people that is no race of the player's
    Vec2 shoulder = {0.7f, 0.55f}, hand = {0.79f, 0.765f};  // of the arm that strikes, as shares of a whole figure
};

namespace Townsfolk {

// A portrait's key tells race and sex with its first two digits, "人型52017": the race by its place among the player's
// (5 for 兽人), 1 for a man and 2 for a woman; or by words, "兽人女/断牙". Any other text is a person of any kind. The
// name tells of age and looks: "背面粉的贾白眉".
Person Meet(std::string_view key, std::string_view name);
// The key begins with a race. `outfit` is the profession whose clothes he wears and whose things he holds.
Person ForHire(std::string_view key, const GuYongBingCatalogue::Face& face, std::string_view outfit);
Clothes Coat(std::string_view name);             // for somebody else
std::string_view Ground(std::string_view name);  // the colour behind it
// On a plate: a name that is longer than a line parts at a joint, so that its lines are as equal as can be:
// "给路灯写信的", "远灯".
std::string NameInLines(const std::string& name);

}  // namespace Townsfolk
