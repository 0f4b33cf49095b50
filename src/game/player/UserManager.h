// The player's record, and game time.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace UserManager {

// A new game, and another life for the main hero.
void CreateUserObj(std::string_view currZhenYing, std::string_view currZhongZu, std::string_view currModelName,
                   std::string_view currImgNo, std::string_view zhuJueName);
void ChangeZhiYe(std::string_view currZhongZu, std::string_view currHeroModelName, std::string_view currImgNo,
                 std::string_view currZhuJueName);
std::string ReadZhuJueNameForOtherCunDang(int cundangNum);

std::string GetChuShiQuYuNameBySort(std::string_view currHeroSort);  // where a race begins
std::string GetHuiChengQuYu();  // where the company wakes when the main character fell
void UpdateUserObj_quyu(std::string_view quYuName);
bool AddMoney(int addVal);  // false, and nothing changed, when there is not enough
bool AddMoShuXiangNengLiang(int addVal);

int GetMaxKu_xue();
int GetMaxKu_lan();
int GetMaxKu_jingli();
int GetMoveSuDu();
int GetMaxLingDaoLi();                                     // the leadership that a battle plan may use
int GetTotLingDaoLi(Ref<FireFangAn> currFireFangAn = {});  // what it uses; without a plan: the current one
inline int GetMaxLevel() { return 60; }
float GetLuShiCD();  // 0: the hearthstone is ready
void SetLuShiCD();
int GetBaoGuoGeZiMaxCount(int cangkuType);

// The professions that a race may take, each with the portraits of a man and a woman ("人型15552,人型4393").
OrderedMap<OrderedMap<std::string>> GetZhuJueImgDicList();
List<Text> GetZhongZuListByZhenYing(std::string_view zhenYing);
List<Text> GetZhiYeListByHSort(std::string_view hSort);

// --- Game time: only actions let it pass ---
void AddTimeLiuDong(float addValue);

}  // namespace UserManager
