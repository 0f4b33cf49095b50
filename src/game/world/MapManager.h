// Places as the player knows them: where he is, their names, and what he writes about them.
#pragma once

#include <string>
#include <string_view>
#include <utility>

#include "model/Fwd.h"

namespace MapManager {

// --- Where the player is ---
const Text& Here();                     // the region
Text MapOf(std::string_view quYuName);  // the map on which a region lies
inline Text MapHere() { return MapOf(Here()); }
Text CapitalOf(std::string_view mapName);    // empty: there is none
bool IsZhuCheng(std::string_view quYuName);  // a capital of the player's side
bool IsWelcome(const QuYu& region);          // nobody holds it, or the player's own side
bool IsDiRen(const QuYuMuBiao& target);      // whether a pack that stands here may be attacked

// --- Names ---
List<Text> GetMapNameListAll();
List<Text> GetQuYuNameListByMapName(std::string_view mapName);
std::string GetMapNameShow(std::string_view mName, bool isGetColor, bool isShowLevel);
std::string GetQuYuShowName(const QuYu& currQuYu, bool isGetColor);
std::string GetQuYuShowName(std::string_view quyuName);         // in colour; empty: no such region
std::string GetQuYuNameShowWithMap(std::string_view quYuName);  // likewise, after its map
std::string GetQuYuLevelShow(const QuYu& currQuYu);             // of its packs, in the colour of how hard they are
// "map_region", in colour. A region that is no more gives the place where its race begins.
std::string GetPositionShowName(std::string_view quYuName, std::string_view hSort);

// --- What the player writes about a region. Null: nothing yet ---
List<Ref<QuYuBeiZhu>>& ReadQuYuBeiZhuList();

// --- Cells of a board ---
std::string GetZuoBiaoStrByZuoBiao(int rowNum, int colNum);
Ref<ZuoBiao> CreateZuoBiaoObjByZuoBiao(int rowNum, int colNum);

}  // namespace MapManager
