// The Titan heart: fragments that the player brings together, and a plan of skills.
#pragma once

#include "core/BaseClass.h"

class TaiTanZhiXinManager : public BaseClass<TaiTanZhiXinManager> {
public:
    void ReadTaiTanZhiXinFangAnObj();
    void SaveTaiTanZhiXinFangAnObj();
    void ReadTaiTanZhiXinSuiPianList();  // the fragments of the player's side, shared by all slots
    int GetTotLingDaoLi_EWai();          // the leadership that its active fragments give
};
