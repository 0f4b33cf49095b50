// The arena.
#pragma once

#include "model/Fwd.h"

// An arena.
struct JingJiChangModel {
    Text JName;                             // arena name (the key)
    int JScore = 0;                         // arena points
    int JZhouQi = 0;                        // season length in days: 30
    int JLevel = 0;                         // level of the arena's opponents
    Text JState;                            // "报名中" or "已开赛"
    List<Ref<ChangCiModel>> JList_ChangCi;  // the five brackets, in the order "1V1", "3V3", "5V5", "1V3", "1V5"
    List<Text> JList_fubenName;             // dungeon encounter names, one per match
};

// A bracket.
struct ChangCiModel {
    Text JType;                    // "1V1", "3V3", "5V5", "1V3" or "1V5"
    int JChangCi = 0;              // current match, 1 for the first
    int JCount_xianzhi = 0;        // how many own heroes the bracket takes
    int JScore_base = 0;           // points per won match: 1, 2, 3, 5, 10 in the order above
    List<Ref<Hero>> JHeroList_wo;  // the own heroes placed in the bracket
    List<Ref<Hero>> JHeroList_di;  // the opponents of the current match, drawn when the match is set up
    List<Text> JResultList;        // the bracket's log, one rich-text line per result
    int JIsEnd = 0;                // 1: the bracket is over (lost a match or won the last)
};
