// What owned heroes gain on their way: energy, experience and trades. What they gain for goods: HeroJinJi.h.
#pragma once

#include <string_view>

#include "model/Fwd.h"

namespace HeroManager {

void AddJingLi(std::string_view hId, int addVal);  // energy stays within 0 and 100
void AddJingLiForCurrFangAn(int addVal);
bool CheckNeedBuJiJingLi();        // whether somebody is tired
int GetMaxJingYan(int currLevel);  // from this level to the next
void AddHeroJingYan(std::string_view hId, int addVal);
int GetKeXueJingYan(const Hero_save& hObj);  // what he lacks for the last level

// --- Trades ---
void ChangeZhuanYe(std::string_view hId, std::string_view currZhiYe);
inline int GetMaxZhuanYeLevel(int currLevel) { return currLevel * 5; }
void AddZhuanYeLevel(std::string_view hId, int addLevel);

}  // namespace HeroManager
