// Lists beside the roster: sets of equipment, people called on, the bestiary, battle cries.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace HeroManager {

Ref<ZhuangBeiFangAn> GetZhuangBeiFangAnByOrder(std::string_view hId, int currOrder);  // null: no such set
List<Ref<ZhuangBeiFangAn>> GetZhuangBeiFangAnListByHId(std::string_view hId);         // made when first asked for
bool IsDressed(std::string_view hId);                 // whether he wears something at present, in the set that is on
bool CheckIsChuanDaiZhuangBei(std::string_view hId);  // or has some in any of his sets
void UpdateZhuangBeiFangAnName(std::string_view hId, int currOrder, std::string_view name_new);
// How close the player is to somebody who was called on. Null: never was.
inline constexpr int kMostQinMiDu = 5000;  // friends for life: nothing changes it any more
Ref<NPCQinMiDuModel> GetNPCQinMiDuModel(std::string_view npcName);
void AddNPCQinMiDuModel(std::string_view npcName, std::string_view npcImgNo, std::string_view npcPosition,
                        int npcQinMiDu);
void AddQinMiDu(std::string_view npcName, int addVal);
void AddTuJian(std::string_view modelName, std::string_view currPlace);  // enters where a model was beaten
Ref<TouXiangHanHua> GetTouXiangHanHuaByImgNo(std::string_view imgNo);    // null: has none
void SetTouXiangHanHua(std::string_view imgNo, std::string_view hanhua_jisha, std::string_view hanhua_siwang,
                       std::string_view hanhua_chuchang);

}  // namespace HeroManager
