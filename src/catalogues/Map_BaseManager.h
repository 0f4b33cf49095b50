// The world: maps and their regions.
#pragma once

#include <string_view>

#include "model/Fwd.h"

namespace Map_BaseManager {

// --- Regions and maps ---
Ref<QuYu> CreateQuYuObjByName(std::string_view qName);  // null: no such region
// With its monsters, people, buildings, dungeons and resources (Map_QuYuDetail.cpp). Costs microseconds.
Ref<QuYu> CreateQuYuObjDetailByName(std::string_view qName);
Ref<TanSuoObj_Base> CreateTanSuoObj_BaseByGuanQiaName(std::string_view gName);  // null: no such encounter
Ref<Map> CreateMapObjByMName(std::string_view mName, bool hasQuYuList);         // null: no such map
List<Ref<Map>> CreateMapListAll();
List<Ref<QuYu>> CreateMapQuYuListByMapName(std::string_view mName);     // "全部": of all maps
List<Text> GetShiWuPeiFangNameListByMapName(std::string_view mapName);  // food recipes that are found only there

// --- Ways on foot ---
List<Ref<MapLianJie>> CreateQuYuLianJieListByMapName(std::string_view mapName);  // the roads of a map
List<Ref<MapLianJie>> CreateMapLianJieListAll();                                 // which maps border each other

// --- Flights of the player's side, ships, ways below the ground (Map_LuXian.cpp) ---
List<Ref<FeiXingDianModel>> CreateMapFeiXingDianListAll();
List<Ref<FeiXingDianModel>> CreateMapHangXianListAll();
List<Ref<FeiXingDianModel>> CreateMapDiJingChuanSongListAll();
bool CheckQuYuHasFeiXingDian(std::string_view quyuName);
bool CheckCanDaoDaFeiXingDian(std::string_view quyuName);  // whether its flight point is open, on this continent

// --- Names that stand for others while the player has them converted (Map_ZhuanHuan.cpp) ---
OrderedMap<Text> GetZhuanHuanDicList_map();
OrderedMap<Text> GetZhuanHuanDicList_quyu(std::string_view mapName);
OrderedMap<Text> GetZhuanHuanDicList_fuben();
OrderedMap<Text> GetShiLiZhuanHuanDicList();
OrderedMap<Text> GetZhuanHuanDicList_npc();
OrderedMap<Text> GetZhuanHuanDicList_guaiwu();  // parts of monsters' names

}  // namespace Map_BaseManager
