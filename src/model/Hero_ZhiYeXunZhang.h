// Profession medals.
#pragma once

#include "model/Fwd.h"

// A profession medal.
struct Hero_ZhiYeXunZhang {
    Text Id;             // the GId of the goods item it came from
    int XType = 0;       // 0 = regular ("正规"), 1: field ("野外")
    Text XZhiYe;         // the profession that may wear it
    Text XName;          // name (the item's), coloured by grade when shown
    int XLevel = 0;      // level (the item template's level)
    int XPinJie = 0;     // grade 1 to 6 (the item's quality)
    Text XSkillNameStr;  // passive skill names joined by ","
    Text XPosition;      // "0" = not worn
    int XIsLock = 0;     // 1: locked by the player
};
