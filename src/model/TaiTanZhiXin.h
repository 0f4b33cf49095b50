// The Titan heart.
#pragma once

#include "model/Fwd.h"

struct TaiTanZhiXin {};

// A fragment of the Titan heart.
struct SuiPianModel {
    int TOrder = 0;  // number of the fragment, 1 to 42
    Text TName;      // "碎片" followed by its number
    Text TWorkName;
    List<Ref<Goods>> TListJiangLi;  // the reward of the fragment's work (gold and goods)
    int TIsJiHuo = 0;               // 1: activated
};

// The Titan heart's skill plan.
struct FangAnModel {
    List<Text> SkillList1;  // five plan rows of skill names
    List<Text> SkillList2;
    List<Text> SkillList3;
    List<Text> SkillList4;
    List<Text> SkillList5;
    List<Text> SkillList_ku;  // the pool of collected skill names
};
