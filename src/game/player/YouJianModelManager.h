// The player's mail. Goods that do not fit into the bag come here.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace YouJianModelManager {

Ref<YouJianModel> CreateYouJianObjByTiaoJian(std::string_view fromName, std::string_view title,
                                             std::string_view content, int money, const List<Ref<Goods>>& list_goods);
void AddYouJian(const Ref<YouJianModel>& letter);
void AddYouJianByGoodsYiChu(const List<Ref<Goods>>& list_goods);  // sends what did not fit
// Into another slot's mailbox. Tells why it cannot; the empty text when it did.
std::string AddYouJianForOtherCunDang(int cundangNum, const Ref<YouJianModel>& letter);

Ref<YouJianModel> GetYouJianById(std::string_view id);  // null: no such letter
void SetYouJianIsRead(std::string_view id);
List<Ref<GoodsMoveModel>> GetYouJianFuJian(std::string_view id);  // takes a letter's attachments
std::string GetYouJianFuJianAll();                                // takes all, and empties the mailbox
void DelYouJian(std::string_view id);
int GetYouJianCount_weidu();

}  // namespace YouJianModelManager
