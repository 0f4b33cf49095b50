// Equipment with a name of its own: content/named_equipment.tsv tells what it is made from.
#pragma once

#include <string_view>

#include "model/Fwd.h"

namespace GoodsManager {

// Null: no such piece. The excellence is fix_jipinzhi at least.
Ref<Goods> CreateZhuangBeiByGName_special(std::string_view gName, int nanDu, int qiangdu, int fix_jipinzhi);

}  // namespace GoodsManager
