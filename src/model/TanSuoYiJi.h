// Ruins.
#pragma once

#include "model/Fwd.h"

// One ruin run.
struct TanSuoYiJi {
    struct JiaChengModel {
        Text JSort;     // when it acts: "局外" (before the run) or "局内" (during it)
        Text JType;     // "增益" (good for the player) or "减益" (bad)
        Text JName;     // the bonus name
        Text JXiaoGuo;  // the effect text shown
    };

    // A figure met in a ruin.
    struct NPCModel {
        Text NPCName;   // the figure's name
        Text NPCImgNo;  // portrait key
        Text NDuiHua;   // the line the figure speaks
        Text NResult;   // the ruin bonus the meeting grants
    };

    Text YQuYuName;                          // region the player stood in when the run began
    Text YName;                              // name of the run, always "古老的遗迹"
    int YLevel = 0;                          // level of the ruin
    int YCurrRowNum = 0;                     // row of the party's cell, 1 to 12; 1 at the start (the entrance)
    int YCurrColNum = 0;                     // column of the party's cell, 1 to 10; 1 at the start
    int YJingLi = 0;                         // energy left: 120 at the start
    int YJingLi_max = 0;                     // energy maximum, the same start value
    int YMoney_get = 0;                      // gold gained in the run so far
    List<Ref<Goods>> YGoodsList_get;         // goods gained in the run so far
    List<Ref<Hero>> YHeroList;               // the party
    List<Ref<YaoSuModel>> YYaoSuList;        // the board: 120 cells, 12 rows of 10 columns, row by row
    List<Ref<JiaChengModel>> YJiaChengList;  // the bonuses in force
    int YResult = 0;                         // outcome: 0 while running
    int YCurrBuChang = 0;                    // steps taken in the run
    Text YLastXiaoXi;                        // last message of the run
};

// The element on one cell, made by kind name by TanSuoYiJiManager::CreateYaoSuModelByName.
struct YaoSuModel {
    Text YName;              // element kind
    Text YImageNo;           // image key of the element
    int YLevel = 0;          // level of the element
    int YRowNum = 0;         // row of the cell, 1 to 12
    int YColNum = 0;         // column of the cell, 1 to 10
    Text YDesc;              // description shown
    Text YSkill_need;        // skill needed to deal with the element
    int YJingLi_need = 0;    // energy the element costs
    int YCount_quanju = 0;   // how many of them a board has at most; 0: no limit
    int YCount_jiugong = 0;  // the same for the nine cells around one
    int YGaiLv = 0;          // chance in percent; 0: it fills in
    int YIsTanSuo = 0;       // 1 when the cell is uncovered, 0 while it is hidden
};

// A ruin site the player can enter.
struct YiJiDiDianModel {
    Text DId;           // identity, a new GUID text
    Text DQuYuName;     // region where the site lies
    int DLevel = 0;     // level of the ruin
    Text DJiaChengStr;  // the site's bonuses: "局外" bonus names joined by ","
};
