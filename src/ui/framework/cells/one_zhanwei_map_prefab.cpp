#include "ui/framework/cells/one_zhanwei_map_prefab.h"

#include "core/MyTool.h"
#include "ui/panels/heroes/Image_zhanwei_prefab.h"

namespace {
const auto registered = Register<one_zhanwei_map_prefab>("one_zhanwei_map_prefab");
}  // namespace

void one_zhanwei_map_prefab::LoadZhanWeiMap(const Image_zhanwei_prefab& class_zhanwei, int rowNum, int colNum,
                                            bool isZhenYan) {
    text_showZuoBiao->SetText(Str(rowNum, " - ", colNum));
    tran_zhenfa->SetActive(isZhenYan);
    MyTool::LeftTop(GetObject(), float(class_zhanwei.GetLeftPositionByZuoBiaoX(colNum)),
                    float(class_zhanwei.GetTopPositionByZuoBiaoY(rowNum)));
}
