// Ways from region to region, and the one that the party has planned.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace MapManager {

List<Text> GetLuJingListByQuYu(std::string_view beginQuYu, std::string_view endQuYu);  // on foot, over all maps
// Between regions of a map, or between maps when none is given.
List<Text> GetZuoBiaoListMoveByAStar(std::string_view quYuName_begin, std::string_view quYuName_end,
                                     std::string_view currMapName);
List<Text> GetZuoBiaoListMoveByAStar_FeiXingDian(std::string_view mapName_begin, std::string_view mapName_end);
List<Ref<MapLianJie>> GetMapLianJieListByQuYu(std::string_view quYuName_curr, std::string_view currMapName);
// The road between two regions of a map. Null: none.
Ref<MapLianJie> GetMapLianJieByTiaoJian(std::string_view beginQuYuName, std::string_view endQuYuName);
inline int GetJingLiNeedKuaDiTu() { return 15; }  // energy that it takes to cross from a map to the next

// --- The way that the party has planned: regions, the first one where it stands. Only these change it ---
bool HasLuJing();                                  // there is a step to take
void SetLuJing(const List<Text>& way);             // an empty one: nothing is planned
std::string DoDingWei(std::string_view quYuName);  // plans the one there, or says why not
void DaoDaQuYu(std::string_view quYuName);         // the party came there: the way goes on from there, or it is over

}  // namespace MapManager
