#include "ui/framework/cells/Image_showZhenFa.h"

#include "core/MyTool.h"
#include "model/Map.h"

const Register<Image_showZhenFa> registered;

void Image_showZhenFa::LoadShowZhenFa(const List<Ref<ZuoBiao>>& list_zuobiao) {
    XiaoHuiAllChildObj_fromPool(*tran_content);
    for (int row = 1; row <= 4; ++row)
        for (int column = 1; column <= 5; ++column) {
            Object& cell = CreateGameObj_fromPool("Prefabs/Main/one_zhanwei_map_prefab", *tran_content);
            cell.Get<Label>("comText").SetText(Str(row, " - ", column));
            cell.Child("Image_zhenfa").SetActive(std::ranges::any_of(list_zuobiao, [&](const auto& each) {
                return each->RowNum == row && each->ColNum == column;
            }));
        }
}
