// Profession medals.
#pragma once

#include "model/Fwd.h"

// A profession medal.
struct Hero_ZhiYeXunZhang {
    Text Id;                   // the GId of the goods item it came from
    enum Type { 正规, 野外 };  // for the peoples, and for all others
    int XType = 正规;
    Text XZhiYe;         // the profession that may wear it
    Text XName;          // name (the item's), coloured by grade when shown
    int XLevel = 0;      // level (the item template's level)
    int XPinJie = 0;     // grade 1 to 6 (the item's quality)
    Text XSkillNameStr;  // passive skill names joined by ","
    Text XPosition;      // "0" = not worn
    int XIsLock = 0;     // 1: locked by the player
};
