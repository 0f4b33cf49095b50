// The works that the player has taken on, and the bounties.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace WorkManager {

// --- The works in hand (WorkManager.cpp) ---
void ReadWorkList();
void SaveWorkList();

Ref<Work> GetWorkObjById(std::string_view wId);       // null: not in hand
Ref<Work> GetWorkObjByWName(std::string_view wName);  // likewise
inline bool CheckHasWork(std::string_view wName) { return bool(GetWorkObjByWName(wName)); }
// Shares nothing with its source but the identity. If asked, kills and talks begin anew.
Ref<Work> CloneWork(const Work& wObj, bool isClearDoneMsg);

// Whether all that it asks for is there now: what goods and followers it needs can be lost again.
bool CheckWorkIsDone(const Work& wObj);
// Who a work names, without the "?" that makes somebody a clue.
inline std::string_view NameOf(std::string_view npcName) { return npcName.substr(npcName.starts_with('?')); }
bool HasGoods(const WorkGoods& need);  // in one stack that lies free in the bag
bool IsWanted(const Hero_save& hero, const WorkSuiCong& need);

// Whether its scroll may be found: the work is neither done nor in hand, and no scroll of it is in the bag.
bool CheckCanGetRenWuJuanZhou(std::string_view workName);
bool CheckCanJieShouWork(std::string_view workName);  // neither done nor in hand

// --- From the offer to the reward (WorkTiJiao.cpp) ---
inline constexpr int kMostWorks = 20;
// Takes a copy, with the goods that it wants delivered. A refusal, or the empty text.
std::string AddWorkObj(const Work& wObj);
void AddWorkJinDu_jisha(std::string_view wId, const OrderedMap<int>& dic_add, bool isSave);  // kills by name
void AddWorkJinDu_duihua(std::string_view wId, std::string_view npcName, bool isSave);
// Takes what it asks for and pays; false, and nothing changed, when it isn't done. What came in is added to the
// list. Its next work is taken by whoever handed it in.
bool TiJiaoWorkObj(std::string_view wId, List<Ref<GoodsMoveModel>>& list_re);
void FangQiWork(std::string_view wId);  // costs its giver's goodwill

// --- Texts (WorkTexts.cpp) ---
std::string GetWorkShowName(const Work& wObj);
std::string GetWorkShowMsg(const Work& wObj);  // all that there is to tell, in lines

// --- Who and what the works in hand need in a region (WorkZhiYin.cpp) ---
std::string GetWorkDingWei(const Work& wObj);  // where to go next, perhaps several regions joined by ","
List<Text> GetGuaiWuNameListFormWork(std::string_view currQuYuName);        // monsters, and heroes to win
List<Text> GetNpcNameListFormWork(std::string_view currQuYuName);           // who takes something from the player
List<Ref<JiShaForFire>> GetWorkNeedListForFire(std::string_view quyuName);  // what a battle there counts
// Regions of a map: 1 where a finished work can be handed in, 0 where something is still to be done.
OrderedMap<int> GetQuYuBiaoJiListFromWork(std::string_view mapName);

// --- Offers (WorkFaBu.cpp) ---
List<Text> GetNpcNameListGiveWork(std::string_view currQuYuName);
// What can be handed in to somebody, and then what they offer: only its header, but for the special bounties.
List<Ref<Work>> GetWorkListFromNPCName(std::string_view mapName, std::string_view npcName);
// The works before it in its chain, the nearest first.
void GetWorkNameListAllByDiGui(std::string_view workName, List<Text>& list_workName);

// --- Bounties on the notice boards, one a region (WorkFaBu.cpp) ---
void ReadWorkXuanShangList();
void SaveWorkXuanShangList();
Ref<Work> ShuaXinXuanShangWork(std::string_view quyuName);  // a new one in place of the old; null: there is none

}  // namespace WorkManager
