// The relic: a bell in 42 fragments, each bound to a work. Whoever has done the work can activate it, for all slots of
// the same side. And a plan of skills.
#pragma once

#include <string>
#include <string_view>

#include "game/player/Action.h"
#include "model/Fwd.h"

namespace TaiTanZhiXinManager {

// --- Fragments ---
using SuiPianList = List<Ref<SuiPianModel>>;
void ReadTaiTanZhiXinSuiPianList();                                              // those of the player's side
SuiPianList CreateTaiTanZhiXinSuiPianListByZhenYing(std::string_view zhenYing);  // none is active
bool CheckCanJiHuo(const SuiPianModel& fragment);  // its work is done, and it isn't active yet
Action JiHuoTaiTanSuiPian(int currOrder);          // if its work is done
bool CheckIsHeChengTaiTanZhiXin();                 // whether all are active
int GetTotLingDaoLi_EWai();                        // the leadership that the active ones give
int GetTianFuDian();                               // the talent points that they give
int GetShengYuTianFuDian();                        // those that are left

void ReadTaiTanZhiXinFangAnObj();  // the plan of skills

}  // namespace TaiTanZhiXinManager
