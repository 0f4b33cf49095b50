// Finds what a player sees, by its name or by its words.
#pragma once

#include <functional>
#include <string>
#include <string_view>

#include "engine/Object.h"

// Calls for every shown object below this one, those that lie on top first, until one call returns true.
bool AnyShown(const Object& object, const std::function<bool(Object&)>& call);

std::string ShownText(const Object& object);  // without its tags

bool IsWithin(const Object* object, const Object& ancestor);
bool IsInFront(const Object& object);  // a finger would meet it in its middle: no dialog or panel lies over it

// The topmost object with this target: the tail of its path, or a text that the player sees, in quotation marks. Null:
// nothing of the kind is shown.
Object* FindShown(std::string_view target);
