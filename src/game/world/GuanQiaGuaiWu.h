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
// From "model_name" or "model_name_portrait".
Ref<HeroFenBuModel> CreateHeroFenBuModel_putong(std::string_view guaiWuStr, int hLevel, int hPinZhi, int hCount,
                                                float jiacheng, int guaiWuType);
List<Text> ZhaiLuGuanQiaZhongZuListAll(const GuanQia& gObj);  // the races of all, each once

}  // namespace GuanQiaManager
