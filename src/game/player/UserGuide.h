// The guide for beginners.
#pragma once

#include "model/Fwd.h"

namespace UserManager {

// How far a beginner has come: trials won, then the guide's steps, then what follows.
int GetXinShouJinDu();
void SetXinShouJinDu(int jinDu);
inline constexpr int kGuideBegins = 5, kGuideEnds = 31;
inline constexpr int kMayLeave = 17;                               // from then on the company may leave its first town
inline bool IsGuided() { return GetXinShouJinDu() < kGuideEnds; }  // or still in its trials

List<Ref<GoodsMoveModel>> EndXinBingShiLian();  // gives what one begins with, and begins the guide

Ref<XinShouZhiYin> CreateXinShouZhiYinByOrder();  // null: the guide is not at a step
bool HasDoneXinShouZhiYin();                      // what the step asks for is there: done before its turn, or sold
List<Ref<GoodsMoveModel>> DoneXinShouZhiYin();    // pays the step and goes on to the next
List<Text> GetXinShouZhiYinWay();                 // what the step asks to tap, one after the other
List<Text> CreateXinShouTiShi();

}  // namespace UserManager
