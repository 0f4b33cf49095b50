// Gathering points and resources: new targets, stored nowhere yet.
#pragma once

#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "game/player/Action.h"
#include "model/Fwd.h"

namespace MapManager {

List<Ref<QuYuMuBiao>> CreateMuBiaoListFor_jujidian(const QuYu& currQuYu);
Ref<QuYuMuBiao> CreateQuYuMuBiaoForJuJiDian(std::string_view quYuName, std::string_view jName,
                                            std::string_view jName_base, int jNanDu, int jNanDu_jujidian,
                                            const List<Text>& guaiDuList, std::string_view jDesc,
                                            std::string_view jZhenYing);
List<Ref<QuYuMuBiao>> CreateMuBiaoListFor_ziyuan(const QuYu& currQuYu);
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
Action ChuiShenYuanHaoJiao(const Ref<Goods>& horn, const Ref<QuYuMuBiao>& called);  // and there they are
std::string GetSuiJiImgNoByGuaiDuiList(const List<Text>& guaiDuiList);  // a portrait of one of them, or nothing

}  // namespace MapManager
