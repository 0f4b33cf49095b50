// What the pictures of names are: tables of words. Of a kind's rows that with the longest word that the name holds
// decides, of single letters that with the last, of other words of one length the later row. So a new name has a
// picture as soon as one word of it is known.
#pragma once

#include <string>
#include <string_view>

#include "catalogues/Table.h"

// Things, skills, states and services: each row is drawn by the build from its sign and colour.
struct ThingLook {
    std::string_view kind, words, sign, colour;

    std::string_view Picture() const { return words.substr(0, words.find(',')); }
};
// Whoever can be met. People in clothes have a head, others a whole figure.
struct BeingLook {
    std::string_view word, picture, ground;
    std::string_view weapon;           // what he carries if his name tells of nothing else
    std::string_view body, shoulders;  // below its head: all, and what a portrait shows
    std::string_view coat, skin;       // its colours; the skin's is given if it doesn't follow the coat
    bool isClothed = false;
    int heads = 1;                                         // how many pictures it has: "骷髅", "骷髅1", "骷髅2"
    int facing = 1;                                        // the first so many look at us
    int alike = 1;                                         // the first so many can bear the same mark on the head
    float eyesX = 0.5f, eyesY = 0.45f, eyesReach = 0.12f;  // their middle, and how far each is from it: of the picture
    float handX = 0, handY = 0;          // of the body, or of the picture if it has none; 0: nothing to grip with
    float shoulderX = 0, shoulderY = 0;  // of the arm with that hand
    float headX = 0.1f, headY = 0.04f, headSize = 0.8f;  // where the head lies on the body, or all if it has none
};
// What somebody brings along because his name tells of it, and what else tells monsters of one model apart.
struct MarkLook {
    std::string_view word, picture;
    // 手, 提: hangs from the hand, 头: where the eyes are, 颈, 前: below the figure, 后: behind it; 色: no picture
    std::string_view place;
    std::string_view number;  // two digits; without them no monster has it
    std::string_view coat;    // what the colour of the figure moves to, by as much as that is opaque

    bool Hangs() const { return place == "提"; }
    bool IsHeld() const { return place == "手" || Hangs(); }
};
// What a building's picture shows, the body that it stands in on the streets, and where the picture hangs there: its
// middle from the foot, in units. Some need none.
struct BuildingLook {
    std::string_view word, body;
    float signX = 0, signHeight = 0, signSize = 0;
};
// What a map's landscape is put together from, and its colours.
struct LandscapeLook {
    std::string_view map, sky, haze, far, farTint, middle, middleTint, ground, groundTint, squareTint, near, nearTint,
        light, weather, battle;
    std::string_view wild;             // what grows where nobody lives
    std::string_view builders, tribe;  // which people builds there, and which does for the tribe
    int landmarkX = 0;

    std::string_view BuildersFor(std::string_view side) const { return side == "部落" ? tribe : builders; }
    std::string PlaceFor(std::string_view side, bool isInTown) const {
        return isInTown ? std::string(BuildersFor(side)) : "wild_" + std::string(wild);
    }
};
// What the targets of a region stand on, and what stands about between them, joined by ","; by the people that builds
// in a town, elsewhere by what grows there.
struct StreetLook {
    std::string_view place, street, things;
};
// How a town lies, "places/lay/", what its party stands on, "places/square/", and what is behind its second street and
// its third, "places/behind/". Without a lay it has the streets of its people.
struct TownLook {
    std::string_view town, lay, floor, second, third;
};
// How the land lies in the wild, and which words tell it: "places/lie/" and this, in two forms.
struct LieLook {
    std::string_view lie, words;
    std::string_view colour;  // whose it has: "ground", "square", "light", "water"; "white": its own
    std::string_view near;    // what may stand behind the first street: "places/near/" and this
    std::string_view things;  // what lies about there
    bool isOver = false;      // over the paths: it has a way of its own
    bool hasTrees = false;    // what grows in the land stands before it
    bool isWhole = false;     // it leaves no room for another kind
};
// Encounters that are not fought on the ground of their map.
struct GroundLook {
    std::string_view place, ground, piece;  // the last one stands behind the enemy
};

// What a building's inside is put together from: "places/room/" and these.
struct RoomLook {
    std::string_view building, roof, hall, left, back, counter, right;
};
// Whose counter it is: the hall behind it and its pieces, as for a room, and the light that falls in.
struct HouseLook {
    std::string_view name, hall, left, right, light;
    std::string_view host;  // whose face is seen there when nobody sells; empty: nobody
};
// Where a fragment of the relic lies on the picture of the bell.
struct ShardLook {
    std::string_view number;
    int x = 0, y = 0, width = 0, height = 0;
    int letterX = 0, letterY = 0;  // the middle of its face
};

// A lamp on the road of the bloodline trial.
struct LampLook {
    std::string_view number;
    int x = 0, y = 0;            // its middle
    int wholeX = 0, wholeY = 0;  // the same on the road as the trial's end shows it
};

namespace PictureWords {

extern const Table<LandscapeLook> landscapes;
extern const Table<StreetLook> streets;
extern const Table<TownLook> towns;
extern const Table<LieLook> lies;
extern const Table<GroundLook> grounds;
extern const Table<RoomLook> rooms;
extern const Table<HouseLook> houses;
extern const Table<ShardLook> shards;
extern const Table<LampLook> lamps;

// Null when no word fits. Kinds: "goods", "skills", "services"; "goods_mark" and "skills_mark", whose sign is a mark.
const ThingLook* FindThing(std::string_view kind, std::string_view name);
// What else the name tells: "暗影灼烧" burns, and has to do with shadows.
const ThingLook* FindFurtherThing(std::string_view kind, std::string_view name, const ThingLook& first);
const BeingLook* FindBeing(std::string_view name);
const MarkLook* FindBelonging(std::string_view name);
// Whom a portrait key shows. Some are a name themselves; one that ends in digits belongs to a figure of the player's or
// to a model, or to several, as content/portraits.tsv tells.
std::string_view NameOf(std::string_view face);
// A monster that is called by more than its model's name looks it: "雪坡野猪" has the key of 野猪 and two digits for
// the snow. Empty: it looks as its model does. `look`: whom it looks like, if not its model: "草帽强盗".
Text FaceOf(std::string_view model, std::string_view name, std::string_view look = {});
inline constexpr std::string_view kUnmarked = "00";  // ends the key of who looks as his model usually does
Text PortraitOf(std::string_view model);             // of one that is called by its model's name
const MarkLook* MarkOf(std::string_view face);       // null for a model's own
const BuildingLook* FindBuilding(std::string_view name);
const LieLook* FindLie(std::string_view name);  // of a region, a map or a ground
// Some towns are seen at an hour of their own, all other regions as their map.
const LandscapeLook* FindLandscape(std::string_view region, std::string_view map);

// For the build: rows of the game's tables that have no picture, each with a word on what to do.
void CheckPictures(TableBase::Faults& faults);

}  // namespace PictureWords
