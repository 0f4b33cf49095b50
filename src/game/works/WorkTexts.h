// Works as players read them.
#pragma once

#include <string>

#include "model/Fwd.h"

namespace WorkManager {

std::string GetWorkShowName(const Work& wObj);
std::string GetWorkShowMsg(const Work& wObj);  // all that there is to tell, in lines
// Goes behind the place of goods: who has them there, and the chance that they drop them.
std::string GetWhoHas(const WorkGoods& need);

// The parts of it that screens write. What a work asks for and brings they show in pictures. On a screen each person
// has a line of their own; the one text sets them behind their places, and indents what giving up costs.
struct Sheet {
    std::string sort, title, head, desc, rest;
};
Sheet GetSheet(const Work& wObj, const char* beforePerson = "\n", const char* indent = "");

}  // namespace WorkManager
