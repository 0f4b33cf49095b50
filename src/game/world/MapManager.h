// Places as the player knows them, and what stands in them.
#pragma once

#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "model/Fwd.h"

namespace MapManager {

// --- Names (MapManager.cpp) ---
List<Text> GetMapNameListAll();
List<Text> GetQuYuNameListByMapName(std::string_view mapName);
std::string GetMapNameShow(std::string_view mName, bool isGetColor, bool isShowLevel);
std::string GetQuYuShowName(const QuYu& currQuYu, bool isGetColor);
std::string GetQuYuShowName(std::string_view quyuName);         // in colour; empty: no such region
std::string GetQuYuNameShowWithMap(std::string_view quYuName);  // likewise, after its map
// "map_region", in colour. A region that is no more gives the place where its race begins.
std::string GetPositionShowName(std::string_view quYuName, std::string_view hSort);
std::string GetCityNameByMapName(std::string_view mapName);      // its first town; empty: it has none
std::string GetCityNameFromCurrQuYu(std::string_view quYuName);  // of the region's map

// --- A region told in lines: who and what is there, and where it leads (MapQuYuMsg.cpp) ---
std::string GetQuQuShowMsg(const QuYu& currQuYu);  // with its details
std::string CreateQuYuZiYuanShowStrByQuYu(const QuYu& currQuYu);

// --- Ways (MapLuJing.cpp): the places one by one, both ends included; empty: there is none, or one is there ---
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
bool HasLuJing();                           // there is a step to take
void SetLuJing(const List<Text>& way);      // an empty one: nothing is planned
void DaoDaQuYu(std::string_view quYuName);  // the party came there: the way goes on from there, or it is over

// --- Works that begin with a scroll from a fight (MapJuanZhou.cpp): those to be found there now ---
List<Ref<Goods>> GetGoodsListWorkJuanZhouByMapName(std::string_view mapName, std::string_view quyuName);
void CheckAndAddWorkJuanZhou(std::string_view workName, List<Ref<Goods>>& list_goods, std::string_view goodsImgNo,
                             std::string_view goodsName);

// --- What the player writes about a region. Null: nothing yet ---
List<Ref<QuYuBeiZhu>>& ReadQuYuBeiZhuList();
void SaveQuYuBeiZhuList();

// --- Cells of a board ---
std::string GetZuoBiaoStrByZuoBiao(int rowNum, int colNum);
Ref<ZuoBiao> CreateZuoBiaoObjByZuoBiao(int rowNum, int colNum);

// --- Targets that stay (MapMuBiaoCunDang.cpp) ---
// Each region keeps its resources and gathering points in the save. `list_QuYuMuBiao` holds those of one region.
using MuBiaoList = List<Ref<QuYuMuBiao>>;
void ReadQuYuMuBiaoList();  // of the player's region, which is filled on the first visit
void SaveQuYuMuBiaoList();
void TryShuaXinQuYuMuBiaoList(const QuYu& qObj);           // adds what has come since the last time
void AddQuYuMuBiao(const Ref<QuYuMuBiao>& currMuBiaoObj);  // in place of one with the same name
void DelQuYuMuBiao(std::string_view mId);
Ref<QuYuMuBiao> GetQuYuMuBiaoById(std::string_view mId);  // null: not there
void ChongZhiQuYuGuaiDui(std::string_view quyuName);      // empties a region where the party is not
void ChongZhiMuBiaoListAllForQuYu(const QuYu& currQuYu);  // new gathering points only; not in settlements

// --- All targets of a region (MapMuBiao.cpp) ---
MuBiaoList CreateQuYuMuBiaoListByQObj(const QuYu& qObj);  // refreshes what stays there
MuBiaoList CreateQuYuMuBiaoListByJunTuanZhuDi();          // the buildings of the legion's base
Ref<QuYuMuBiao> CreateQuYuMuBiaoForJianZhu(std::string_view quYuName, std::string_view jName, std::string_view jDesc);
Ref<QuYuMuBiao> CreateQuYuMuBiaoForNPC(std::string_view quYuName, std::string_view npcName, std::string_view npcImgNo,
                                       std::string_view jDesc);
Ref<QuYuMuBiao> CreateQuyuMuBiaoForNPC_XianSuo(std::string_view quYuName, std::string_view npcName);  // a clue
Ref<QuYuMuBiao> CreateQuYuMuBIaoForGuanQia(std::string_view gName,
                                           std::string_view mType);  // null: no such encounter
// In the colour of its kind, unless another is given.
std::string GetMuBiaoNameShow(const QuYuMuBiao& currMuBiao, std::string_view color_replace);

// --- Gathering points and resources (MapJuJiDian.cpp): new targets, stored nowhere yet ---
MuBiaoList CreateMuBiaoListFor_jujidian(const QuYu& currQuYu);
Ref<QuYuMuBiao> CreateQuYuMuBiaoForJuJiDian(std::string_view quYuName, std::string_view jName,
                                            std::string_view jName_base, int jNanDu, int jNanDu_jujidian,
                                            const List<Text>& guaiDuList, std::string_view jDesc,
                                            std::string_view jZhenYing);
MuBiaoList CreateMuBiaoListFor_ziyuan(const QuYu& currQuYu);
// The kinds of resources that a region has, each with its chance in percent.
std::vector<std::pair<Text, int>> GetZiYuanList(const QuYu& currQuYu);
// Null: no such kind, or nothing of it grows at this level. To be shown only, it is what usually grows there.
Ref<QuYuMuBiao> CreateMuBiaoObjFor_ziyuan(std::string_view quYuName, std::string_view ziYuanName, int quYuLevel,
                                          bool isShowOnly);
// What a beaten gathering point grows into. Null: it doesn't.
Ref<QuYuMuBiao> TryCreateMuBiaoByMuBiaoOld(const Ref<QuYuMuBiao>& oldMuBiao, int jiaCheng);
// What an abyss horn of a grade from 1 to 4 calls to the player's region, from monsters whose gathering point has
// `fixKey` in its name. Null: no enemies there.
Ref<QuYuMuBiao> TryCreateMuBiaoByShenYuanHaoJiao(int gPinJie, std::string_view fixKey);
Ref<QuYuMuBiao> CreateMuBiaoObjFor_fuhuazhidi(std::string_view quYuName);
Ref<QuYuMuBiao> CreateQuYuMuBiaoForKongJianLieXi(std::string_view quYuName);
std::string GetSuiJiImgNoByGuaiDuiList(const List<Text>& guaiDuiList);  // a portrait of one of them, or nothing

// --- Who lives in a region (MapGuaiWu.cpp) ---
List<Text> GetGuaiWuNameListByQuYuObj(const QuYu& quYuObj, bool getXiYou);  // hostile ones; rare: "!name"
List<Text> GetGuaiWuModelNameListByQuYuObj(const QuYu& quYuObj);
// Enemies for an encounter, one of each group.
List<Ref<HeroFenBuModel>> GetGuaiWuFenBuStrByQuYuObj_all(const QuYu& quYuObj);
List<Ref<HeroFenBuModel>> GetGuaiWuFenBuStrByQuYuObj(const QuYu& quYuObj, int getCount);
// Any region in the open country with hostile monsters, on this map or (empty) on any, but none of those left out.
// Null: there is none.
Ref<QuYu> GetSuiJiQuYuNameHasGuaiWu(std::string_view mapName, const List<Text>& list_paiChu = {});
Text GetSuiJiQuYuNameYeWai();  // any region of the world that is no city and no town
std::string GetNpcImgNoByNPCNameAndQuYuObj(const QuYu& qObj, std::string_view npcName);  // empty: not there
std::string GetNpcImgNoByNPCNameAndQuYuName(std::string_view quYuName, std::string_view npcName);

// --- What the player's works have to do with a target (MapBiaoJi.cpp) ---
// 1 shows "!", 2 "?", 0 nothing. The lists name monsters that the works want, people who take something from the
// player, people who give works, and who stands in the building. Those that are left out are found for the target's
// region; whoever marks all targets there finds them once.
int GetMuBiaoShowImgType(const QuYuMuBiao& currMuBiao, const List<Text>& list_guaiWuName = {},
                         const List<Text>& list_npcName_tijiao = {}, const List<Text>& list_npcName_jieshou = {},
                         const List<Text>& list_npcName_jianzhu = {});

}  // namespace MapManager
