// Every name has a picture. A path tells a folder and what shall be seen there, as the game's records hold it:
//
//   Hero_Face/…       whoever has this portrait key or this name, with nothing behind; people of the towns have their
//                     race and sex before their name: "Hero_Face/兽人女/断牙"
//   Outdoors/…        the same in a landscape: without the moon, sun or cobweb that its portrait has behind it
//   Standing/…        the same down to the feet, in the clothes of the portrait; …~1 another one of a monster's kind.
//                     Unarmed/… is the body without the arm that strikes, AtFeet/… what lies before it on the
//                     ground, if anything, Arm/… this arm alone with what it holds: an animal has none. Laid over
//                     each other they are the whole.
//   Cheering/…        with that arm held up, a quarter more around him; Raised/… is that arm alone; Sitting/… on the
//                     ground
//   Pack/2/…, Pack/3/…  so many of a kind
//   Portrait/…        the same in a frame, for cells; Fighter/… as it fills its field before a battle
//   Bust/…            a face of Hero_Face/… whose shoulders end in a round edge, where no frame or table cuts them off
//   Img_Goods/…       a thing, for the frame of its quality to lie over
//   Piece/…           the same thing by itself, as it lies on a workshop's bench; Plan/… its outline on a drawing;
//                     Opened/… a chest with its lid up
//   Img_Skill/…       a skill in its frame
//   Passive/…/…       a passive of this type and name, as a charm; Legion/… a skill of the legion, on its banner
//   Img_Service/…     a service, a trade, a profession, a school, a sort of goods, an entry of a menu
//   State_Good/…      a state that helps whoever has it, as it hangs on a unit; State_Bad/… one that harms
//   Img_JianZhu/…     a building; Hanging/… the board beside its door, Outside/… as it stands on the streets
//   Inside/…          a building from within
//   Img_Background/…  the landscape of a region or a map
//   Trail/…           the same with a trail through the woods, away from its town
//   Sky/…, Land/…, Streets/…   the landscape in three depths, one before the other, for a landscape that moves;
//                     Square/… its lower edge, which stays with the party
//   Ground/…          what a fight in a region or a map is fought on; Ground/副本/… in a dungeon, which may be called
//                     as its region is
//
// Before any of them may stand a mood, which all faces on the picture have then: Shut/Hero_Face/… sleeps, Hurt/… has
// just been hit, Glad/… has won, Sad/… has lost.
//
// Capitals don't matter. Which picture a name has, the tables of words tell (catalogues/PictureWords.h). What scripts
// have drawn under a path of its own, such as "look/button", is found by that: tools/art has a folder for each kind.
#pragma once

#include <cstddef>
#include <string>
#include <string_view>

#include "engine/Geometry.h"

class QuYu;

namespace Look {

void Start();  // from then on all these paths have pictures

// The middle, in units, of what stands behind the streets: a town's landmark, or what a place in the wild is called
// after.
float LandmarkX(const QuYu& region);

// All streets of a people are one picture, and so are all paths over the same ground: each place begins at another of
// their columns.
inline constexpr size_t kColumns = 5;
size_t FirstColumn(const QuYu& region);
// At which column's left side a way comes down to this street; to the first one none does.
int LaneTo(size_t street, const QuYu& region);

// Where somebody's parts are, in shares of Standing/…
struct Build {
    Vec2 shoulder;           // around which the arm of Arm/… swings. {0, 0}: there is none, and nothing swings.
    float top;               // where the head begins
    bool hasGround = false;  // something lies there: AtFeet/…
};
Build BuildOf(std::string_view key);

// Of what a people has in its streets, some things need a column of their own. One of them, or a tree, stands on a
// town's square opposite to what the town is called after: "places/yard/fountain".
bool IsLarge(const std::string& thing);
std::string BesideParty(const QuYu& region);

// What whoever has this portrait key fights with: his profession, what lies in his hand ("sabre"), or what an animal or
// a monster is; and its colour.
struct Arms {
    std::string what;
    Color colour;
};
Arms ArmsOf(std::string_view key);

// Whether whoever has this portrait key has his weapon, or an animal its head, at the left of his picture
bool StrikesToTheLeft(std::string_view key);

}  // namespace Look
