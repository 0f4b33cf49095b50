// The guide for beginners.
#pragma once

#include "model/Fwd.h"

namespace UserManager {

inline constexpr int kMayLeave = 17;  // the step from which on the company may leave its first town

Ref<XinShouZhiYin> CreateXinShouZhiYinByOrder();  // null: the guide is not at a step
List<Ref<GoodsMoveModel>> DoneXinShouZhiYin();    // pays the step and goes on to the next
List<Text> GetXinShouZhiYinWay();                 // what the step asks to tap, one after the other
List<Text> CreateXinShouTiShi();

}  // namespace UserManager
