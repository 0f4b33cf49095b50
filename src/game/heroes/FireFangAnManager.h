// The ten battle plans: which heroes fight, and on which cells. One of them is current.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace FireFangAnManager {

void ReadFireFangAnList();

Ref<FireFangAn> GetCurrFireFangAn();
Ref<FireFangAn> GetFireFangAnByFName(std::string_view fName);  // null: no such plan

// On and off the current plan. A hero that stands already keeps its cell.
void DoShangZhen(std::string_view hId, int rowNum, int colNum);
void DoXiaZhen(std::string_view hId);

// Without a plan: of the current one.
bool CheckHeroIsInCurrFangAn(std::string_view hId, Ref<FireFangAn> currFangAn = {});
bool CheckZuoBiaoIsZhanYong(const FireFangAn& currFangAn, int rowNum, int colNum);
bool CheckLingDaoLiIsYiChu(Ref<FireFangAn> currFireFangAn = {});  // more leadership than the player has

std::string SetFangAnName(int currIndex, std::string_view fName_new);  // a message, empty on success

}  // namespace FireFangAnManager
