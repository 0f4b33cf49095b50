// Equipment with a name of its own: content/named_equipment.tsv tells what it is made from.
#pragma once

#include <string_view>

#include "model/Fwd.h"

namespace GoodsManager {

// Null: no such piece. The excellence is fix_jipinzhi at least.
Ref<Goods> CreateZhuangBeiByGName_special(std::string_view gName, int nanDu, int qiangdu, int fix_jipinzhi);

// The same, as a shop shows it: whoever looks again sees the same piece, and gets it. With each that is bought the next
// one is another.
Ref<Goods> CreateZhuangBeiOfShop(std::string_view shop, std::string_view gName, int nanDu, int qiangdu,
                                 int fix_jipinzhi = 0);
List<Ref<Goods>> BuyZhuangBeiOfShop(std::string_view shop, const Ref<Goods>& shown, int count);

}  // namespace GoodsManager
