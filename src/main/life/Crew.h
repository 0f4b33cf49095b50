// Whom a player hires, and whom he takes along.
#pragma once

#include "model/Fwd.h"

namespace Crew {

void Join(const Ref<Hero_save>& hero);

// For good as long as there is leadership, one of each profession, in place of whoever fell behind; and always one
// for a while. Until two stand in front and two heal, whoever does takes the place of those who only strike.
void Hire();

// Who is beaten again and again tries somebody else: one of two who have the same profession leaves, or one who only
// strikes.
void Part();

// Whoever can be led comes along: who stands in front before the others, then two who heal, then those who joined
// first.
void Muster();

// What the plan calls upon: what its heroes can do together, and in dungeons what one drinks and reads before.
void Prepare(bool isHard);

}  // namespace Crew
