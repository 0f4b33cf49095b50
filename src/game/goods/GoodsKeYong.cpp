#include "game/goods/GoodsKeYong.h"

#include "model/Goods.h"

bool GoodsManager::CanSpend(const Goods& gObj) { return gObj.GPosition == "0" && gObj.GIsLock == 0; }
