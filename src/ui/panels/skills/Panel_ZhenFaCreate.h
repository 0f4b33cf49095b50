// A formation after the player's own plan: its name, five cells and three attributes. Chance gives the rest.
#pragma once

#include "model/ZhenFa.h"
#include "ui/framework/cells/Image_showZhenFa.h"
#include "ui/framework/widgets/comButton_withSelect.h"

class Panel_ZhenFaCreate : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadZhenFaCreate();

private:
    void LoadPlan();
    void NingLian();

    ZhenFa plan;

    Child<Image_showZhenFa> class_zhengfaShow{this, "Image_showZhenFa"};
    Child<Label> text_btn_name{this, "Image_msg/Image_name/comText"};
    Child<comButton_withSelect3> class_shuxing_zhu{this, "Image_msg/comButton_withSelect2_zhu"};
    Child<comButton_withSelect3> class_shuxing_fu{this, "Image_msg/comButton_withSelect2_fu"};
    Child<comButton_withSelect3> class_shuxing_ciyao{this, "Image_msg/comButton_withSelect2_ciyao"};
};

// Where its five cells lie. Only what is saved counts.
class Panel_ZhenFaCreate_SetPosition : public BaseMonoBehaviour {
public:
    void LoadSetPosition(const List<Ref<ZuoBiao>>& list_zuobiao, std::function<void(const Text& cells)> callback_);

private:
    void LoadCells();
    void Choose(int row, int column);
    void Save();

    List<Ref<ZuoBiao>> cells;
    std::function<void(const Text& cells)> callback;

    Child<Image_showZhenFa> class_zhenfa{this, "Image_showZhenFa"};
    Child<Label> text_showMsg{this, "comText"};
    Child<Button> btn_save{this, "comButton_save"};
};
