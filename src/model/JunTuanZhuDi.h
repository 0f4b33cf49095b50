// The legion base.
#pragma once

#include "model/Fwd.h"

struct JunTuanZhuDi {
    Text JQuYuName;                         // region of the base
    List<Text> JChuanSongQuYuList;          // regions that hold a teleport array to the base
    List<Ref<JianZhuModel>> JList_jianzhu;  // the buildings
};

// A building of the base.
struct JianZhuModel {
    Text JName;          // building name (the key)
    Text JImgNo;         // picture key
    int JLevel = 0;      // current level, 0 = not built
    int JLevel_max = 0;  // highest level
    Text JDesc;          // description shown on the building's target
};
