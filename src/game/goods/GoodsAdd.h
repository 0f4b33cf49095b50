// How goods come in and go out.
#pragma once

#include <string>
#include <string_view>

#include "game/goods/CangKu.h"
#include "model/Fwd.h"

// How goods come in.
struct GoodsAdding {
    int cangkuType = kBaoGuo;
    bool isHuShiGuoLv = true;     // false for loot: what the player's filter refuses is sold
    bool isBaoShiJinCang = true;  // gems go into their box
};

namespace GoodsManager {

// The one way in. Copies are stored; gold, medals, affixes, scrolls and gems go where they belong, and what does
// not fit comes by mail.
void AddGoodsList(const GoodsList& list_goods, const GoodsAdding& how = {});
inline void AddGoodsOne(const Ref<Goods>& gObj, const GoodsAdding& how = {}) { AddGoodsList({gObj}, how); }
// Rewards, with the notices that tell of them.
List<Ref<GoodsMoveModel>> AddJiangLi(const GoodsList& rewards, bool isHuShiGuoLv = false);
void AddGoodsCiZhui(std::string_view cName, int addCount = 1);  // to the spare affixes
// Merges the second list into the first.
GoodsList& HeBingGoodsList(GoodsList& list_one, const GoodsList& list_two);
bool CanJoin(const Goods& stack, const Goods& gObj);  // it lies free, is of the same kind and has room
// Puts on a stack what still fits. True: all did, and `from` still tells how many that were.
bool Pour(Goods& from, Goods& onto);
void TakeOut(GoodsList& list, const OrderedMap<int>& dic_del);                   // pieces by identity
void DelGoodsDicList(const OrderedMap<int>& dic_del, int cangkuType = kBaoGuo);  // the same from a storage
void DelGoodsOne(const Goods& gObj, int cangkuType = kBaoGuo);                   // the whole stack

}  // namespace GoodsManager
