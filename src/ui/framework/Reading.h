// What the player has before him to be read or answered: a panel, a box, somebody who speaks. What counts down or goes
// on by itself below it rests meanwhile.
#pragma once

#include <functional>
#include <string_view>

#include "engine/Component.h"

bool IsToBeRead(const Object& object);  // it is the way out of something open, or darkens what lies below
bool IsCovered(const Component& below);
void OnceUncovered(Component& below, std::function<void()> call);  // at once when nothing covers it

float GetReadingTime(std::string_view text);  // seconds that it takes to notice it and to read it
