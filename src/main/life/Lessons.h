// What a player lets his company learn.
#pragma once

#include "model/Fwd.h"

class Diary;

namespace Lessons {

void ReadScrolls();  // the main hero until he has nothing more to learn, then whoever is behind

// Ranks, skills and the relic, the main hero first. No rank is worth somebody who can't be led any more.
void Learn(Diary& diary);

// The best medal of the profession that the hall sells, in place of a lesser one, and as many skills as it holds.
void Decorate(const Hero_save& hero, Diary& diary);

}  // namespace Lessons
