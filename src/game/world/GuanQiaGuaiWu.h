// Enemies of encounters: how good they are, how high, and how far they have mutated.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace GuanQiaManager {

int GetBianYiLevelByNanDu(int currNanDu, int gailv_jiacheng);  // how far one mutates, 0 to 8
std::string GetBianYiName(std::string_view currNameShow, int val_bianyi);
int GetPinZhiByNanDu(int currNanDu);  // 1 to 4
int GetSuiJiLevelByCurrLevel(int currLevel);
List<Text> ZhaiLuGuanQiaZhongZuListAll(const GuanQia& gObj);  // the races of all, each once
// The chance in percent of an enemy who comes by chance: it grows with each run at a gathering point until one comes.
float GetGaiLv(std::string_view gName, const HeroFenBuModel& slot);
void CountLaiGuo(std::string_view gName);        // one has come
void CountLianXuTanSuo(std::string_view gName);  // a run has ended

}  // namespace GuanQiaManager
