// Where goods lie: taken off and put on, locked, put in order.
#pragma once

#include <string>
#include <string_view>

#include "game/goods/CangKu.h"
#include "model/Fwd.h"

namespace GoodsManager {

// Puts on (a hero's HId) and takes off ("0"), and keeps the hero's set in step. A message, empty on success.
std::string ChangeGoodsPosition(std::string_view gId, std::string_view gPosition);
void MoveGoods(const Ref<Goods>& gObj, std::string_view gPosition);  // the same in exchange, which takes no room
void LockGoodsOrNot(std::string_view gId, int isLock);               // materials are never taken from what is locked
// Enlarges a storage by a container, in place of the one in use (empty: none). A message, empty on success.
std::string ChangeBeiBao(std::string_view gId_new, int cangKuType, std::string_view gId_old);
// How many slots there would be after an exchange.
int GetPingGuGoodsKongJianByTiaoJian(const GoodsList& list_has, const GoodsList& list_goods_add,
                                     const OrderedMap<int>& dic_goods_del);
void AuToZhengLi(int cangkuType);  // joins stacks

}  // namespace GoodsManager
