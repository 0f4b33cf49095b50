// The relics of the bloodline trial: content/trial_relics.tsv. Each call builds fresh records.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace XueMaiJinHuaModelManager {

Ref<YiBaoModel> CreateYiBaoModelByName(std::string_view yName);  // null: no such relic
// Those that are offered, by grade: "普通", "稀有" or "特殊".
List<Ref<YiBaoModel>> CreateYiBaoModelListByTiaoJian(std::string_view yType);
std::string GetYiBaoShowMsg(const YiBaoModel& currYObj);  // a line with all that it does

}  // namespace XueMaiJinHuaModelManager
