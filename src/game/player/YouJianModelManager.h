// The player's mail. Goods that do not fit into the bag come here.
#pragma once

#include <string>
#include <string_view>

#include "game/player/Action.h"
#include "model/Fwd.h"

namespace YouJianModelManager {

Ref<YouJianModel> CreateYouJianObjByTiaoJian(std::string_view fromName, std::string_view title,
                                             std::string_view content, int money, const List<Ref<Goods>>& list_goods);
void AddYouJian(const Ref<YouJianModel>& letter);
void AddYouJianByGoodsYiChu(const List<Ref<Goods>>& list_goods);  // sends what did not fit
bool IsYiChuFull();  // the bag is, and there are as many of those letters as may be: whoever plays by himself stops

// --- To the main character of another slot, 1 to 4 ---
inline constexpr size_t kMostEnclosed = 10;  // kinds of goods in a letter
List<Ref<Goods>> GetKeYouJiGoodsList();      // what can be sent: of the bag, what lies loose there
// Gold and goods, by identity. They leave the bag and arrive in one step of the disk.
Action JiYouJian(int cundangNum, std::string_view title, int money, const OrderedMap<int>& dic_goods);
// Tells why it cannot; the empty text when it did.
std::string AddYouJianForOtherCunDang(int cundangNum, const Ref<YouJianModel>& letter);

Ref<YouJianModel> GetYouJianById(std::string_view id);  // null: no such letter
void SetYouJianIsRead(std::string_view id);
void DelYouJian(std::string_view id);
int GetYouJianCount_weidu();

// --- Taking attachments: what the bag has no room for comes by a letter again ---
bool HasFuJian(const YouJianModel& letter);
List<Ref<GoodsMoveModel>> GetYouJianFuJian(std::string_view id);  // what came in
// Out of all letters, through the player's filter, and deletes them all. Tells what they brought.
std::string GetYouJianFuJianAll();

}  // namespace YouJianModelManager
