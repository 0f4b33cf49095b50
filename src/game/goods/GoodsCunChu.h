// What the player owns: three storages of goods.
//
// A goods' position is "0" while it lies free, the wearer's HId while it is worn (it stays in the bag), or "0_包裹" for
// a container that enlarges storage 0.
#pragma once

#include <functional>
#include <string_view>

#include "game/goods/CangKu.h"
#include "model/Fwd.h"

// Which goods to list. What is left out sets no condition.
struct GoodsTiaoJian {
    std::string_view gPosition = "0";
    std::string_view gSort, gType;
    int gPinZhi = 0;
    std::string_view gName_base;
    int level_begin = 0, level_end = 0;
    int cangkuType = kBaoGuo;
};

namespace GoodsManager {

GoodsList* GetStorage(int cangkuType);  // null: no such storage
void ReadGoodsList(int cangkuType);
void SaveGoodsList(int cangkuType);

bool CheckIsZhuangBei(const Ref<Goods_Base>& gObj_base);
Ref<Goods> CloneGoodsObj(const Ref<Goods>& gObj);  // shares nothing with its source

// Lists the goods that meet the conditions. With a hero's HId as position: those of the set that it wears now.
GoodsList GetGoodsListByTiaoJian(const GoodsTiaoJian& tiaoJian);

// Lists the goods of the bag that fit, in its order.
GoodsList GetBaoGuoList(const std::function<bool(const Goods& gObj)>& fits);
bool CanSpend(const Goods& gObj);  // free and not locked: it may be melted, taken apart or poured into the reserves
bool IsFreeZhuangBei(const Goods& gObj);  // equipment that nobody wears, and that the player has not locked

Ref<Goods> GetGoodsObjById(std::string_view gId, int cangkuType = kBaoGuo);  // null: not in this storage
// Finds equipment of the bag. Null also when it does not fit.
Ref<Goods> GetZhuangBeiById(std::string_view gId, bool (*fits)(const Goods& gObj) = nullptr);
// Chooses the stack that pays, among the free ones of that name. Null: there is none.
Ref<Goods> GetStack(std::string_view gName, Stack stack = Stack::Unlocked, int cangkuType = kBaoGuo);
int GetCaiLiaoCount(std::string_view gName, Stack stack = Stack::Unlocked);  // how many pieces that one has
// Counts the free pieces of a catalogue name.
int GetGoodsCountByName(std::string_view gName, int gPinZhi = 0, int cangkuType = kBaoGuo);

// --- Slots ---
int GetBeiBaoKongJianByName(std::string_view gName);  // how many slots a container adds
int GetCurrUseingKongJianByPosition(int cangkuType);
int GetShengYuKongJianByPosition(int cangkuType);  // below 0 when a container was taken away

}  // namespace GoodsManager
