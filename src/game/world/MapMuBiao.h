// All targets of a region.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace MapManager {

List<Ref<QuYuMuBiao>> CreateQuYuMuBiaoListByQObj(const QuYu& qObj);  // refreshes what stays there
List<Ref<QuYuMuBiao>> CreateQuYuMuBiaoListByJunTuanZhuDi();          // the buildings of the legion's base
Ref<QuYuMuBiao> CreateQuYuMuBiaoForJianZhu(std::string_view quYuName, std::string_view jName, std::string_view jDesc);
Ref<QuYuMuBiao> CreateQuYuMuBiaoForNPC(std::string_view quYuName, std::string_view npcName, std::string_view npcImgNo,
                                       std::string_view jDesc);
Ref<QuYuMuBiao> CreateQuyuMuBiaoForNPC_XianSuo(std::string_view quYuName, std::string_view npcName);  // a clue
// Null: no such encounter.
Ref<QuYuMuBiao> CreateQuYuMuBIaoForGuanQia(std::string_view gName, std::string_view mType);
// In the colour of its kind, unless another is given.
std::string GetMuBiaoNameShow(const QuYuMuBiao& currMuBiao, std::string_view color_replace);

}  // namespace MapManager
