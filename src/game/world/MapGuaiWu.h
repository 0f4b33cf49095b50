// Who lives in a region.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace MapManager {

List<Text> GetGuaiWuNameListByQuYuObj(const QuYu& quYuObj, bool getXiYou);  // hostile ones; rare: "!name"
// Enemies for an encounter, one of each group.
List<Ref<HeroFenBuModel>> GetGuaiWuFenBuStrByQuYuObj_all(const QuYu& quYuObj);
List<Ref<HeroFenBuModel>> GetGuaiWuFenBuStrByQuYuObj(const QuYu& quYuObj, int getCount);
// Any region in the open country with hostile monsters, on this map or (empty) on any, but none of those left out.
// Null: there is none.
Ref<QuYu> GetSuiJiQuYuNameHasGuaiWu(std::string_view mapName, const List<Text>& list_paiChu = {});
Text GetSuiJiQuYuNameYeWai();  // any region of the world that is no city and no town
std::string GetNpcImgNoByNPCNameAndQuYuObj(const QuYu& qObj, std::string_view npcName);  // empty: not there
std::string GetNpcImgNoByNPCNameAndQuYuName(std::string_view quYuName, std::string_view npcName);

}  // namespace MapManager
