// Equipment of old saves: elemental attacks on pieces that no longer bear any give way to other attributes.
#pragma once

#include "model/Fwd.h"

namespace GoodsManager {

void ShuaXinWanJiaZhuangBei();  // all that the player has
void TryXiuFuZhuangBei(Goods& gObj);
void TryGetOneShuXing(Goods& gObj, float val_shuxingxishu);  // the first that it lacks

}  // namespace GoodsManager
