#include "catalogues/XueMaiJinHuaModelManager.h"

#include "catalogues/Table.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "model/XueMaiJinHuaModel.h"

namespace {

struct Row : YiBaoModel {
    bool isOffered = true;
};
const Table<Row> relics("trial_relics", {Choice<&Row::YType, Row>("grade", "普通|稀有|特殊"),
                                         Key<&Row::YName, Row>("name"), Number<&Row::YValue, Row>("value", 1),
                                         Col<&Row::isOffered>("offered"), Number<&Row::YXianDingCount, Row>("limit", 0),
                                         Number<&Row::YGetJinDu_min, Row>("from", 0), Col<&Row::YDesc, Row>("desc")});

}  // namespace

Ref<YiBaoModel> XueMaiJinHuaModelManager::CreateYiBaoModelByName(std::string_view yName) {
    const Row* row = relics.Find(yName);
    return row ? New<YiBaoModel>(*row) : nullptr;
}

List<Ref<YiBaoModel>> XueMaiJinHuaModelManager::CreateYiBaoModelListByTiaoJian(std::string_view yType) {
    auto list = List<Ref<YiBaoModel>>::Empty();
    for (const Row& row : relics.Rows())
        if (row.isOffered && row.YType == yType) list.push_back(New<YiBaoModel>(row));
    return list;
}

std::string XueMaiJinHuaModelManager::GetYiBaoShowMsg(const YiBaoModel& currYObj) {
    const std::string_view grade = currYObj.YType;
    const char* color = grade == "普通" ? "#003D79" : grade == "稀有" ? "#A23400" : grade == "特殊" ? "#930093" : "";
    const std::string desc = MyTool::Replace(currYObj.YDesc, "&", Str(Blue(currYObj.YValue)));
    std::string text = Str(Tinted(color, currYObj.YName), "：", Moss(desc));
    if (currYObj.YXianDingCount > 0) text += Str("，", Brown("限定获得 ", Blue(currYObj.YXianDingCount), " 次"));
    return text;
}
