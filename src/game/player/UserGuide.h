// The guide for beginners.
#pragma once

#include "model/Fwd.h"

namespace UserManager {

// How far a beginner has come: trials won, then the guide's steps, then what follows.
int GetXinShouJinDu();
void SetXinShouJinDu(int jinDu);
inline constexpr int kGuideBegins = 5, kGuideEnds = 31;
inline bool IsGuided() { return GetXinShouJinDu() < kGuideEnds; }  // or still in its trials

List<Ref<GoodsMoveModel>> EndXinBingShiLian();  // gives what one begins with, and begins the guide

Ref<XinShouZhiYin> CreateXinShouZhiYinByOrder();  // null: the guide is not at a step
List<Ref<GoodsMoveModel>> DoneXinShouZhiYin();    // pays the step and goes on to the next
List<Text> CreateXinShouTiShi();

}  // namespace UserManager
