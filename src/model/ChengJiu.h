// Achievements.
#pragma once

#include "model/Fwd.h"

// One achievement record.
struct ChengJiu {
    Text CId;                 // GUID text of the record
    int CId_base = 0;         // number of its template, 1 to 30
    Text CSort;               // category (for example "获取")
    Text CName;               // concrete name
    int CJinDu_curr = 0;      // progress so far
    int CJinDu_jieduan1 = 0;  // progress needed for stage 1
    int CIsGetJiangLi1 = 0;   // 1 when the stage-1 reward was claimed
    int CJinDu_jieduan2 = 0;  // progress needed for stage 2
    int CIsGetJiangLi2 = 0;   // stage-2 reward claimed
    int CJinDu_jieduan3 = 0;  // progress needed for stage 3
    int CIsGetJiangLi3 = 0;   // stage-3 reward claimed
    Text CDesc;               // description (copied from the template on load)
};

// A curiosity record.
struct QiWenModel {
    Text QSort;
    Text QName;
    int QIsDaCheng = 0;
    Text QDaChengTime;
    Text QDesc;
    int QYouLiDianNeed = 0;
};
