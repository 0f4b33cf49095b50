// From the offer to the reward.
#pragma once

#include <string>
#include <string_view>

#include "game/player/Action.h"
#include "model/Fwd.h"

namespace WorkManager {

inline constexpr int kMostWorks = 20;  // who has as many takes no others; what follows a work comes all the same
void AddWorkObj(const Work& wObj);     // takes a copy, with the goods that it wants delivered, unless it is held
Action JieShouJuanZhou(const Goods& juanZhou);  // the work that a scroll tells of: `gained` has its name
Action KaiQiHuan(const Goods& xin);             // a letter's, the first of a ring; there is one ring at a time
void AddWorkJinDu_jisha(std::string_view wId, const OrderedMap<int>& dic_add);  // kills by name
void AddWorkJinDu_duihua(std::string_view wId, std::string_view npcName);
List<Ref<Work>> WanChengHuSong();  // those that are done now: whom the party escorts is where he wanted to go
// What those of the current plan would learn from it. The nearer they are to its level, the more; others nothing.
OrderedMap<int> GetJingYanList(const Work& wObj);  // by HId
// Takes what it asks for and pays; false, and nothing changed, when it isn't done. What came in is added to the
// list. Its next work is taken by whoever handed it in.
bool TiJiaoWorkObj(std::string_view wId, List<Ref<GoodsMoveModel>>& list_re);
// What giving up costs: goodwill of its giver, and reputation with the faction that it came from.
int GetQinMiDuOfFangQi(const Work& work);
int GetShengWangOfFangQi(const Work& work);
void FangQiWork(std::string_view wId);

}  // namespace WorkManager
