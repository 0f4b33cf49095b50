// All works in hand, and one of them in full.
#pragma once

#include "ui/framework/widgets/comButtonGroup.h"
#include "ui/panels/works/WorkPanel.h"

class Panel_WorkList : public WorkPanel {
public:
    Panel_WorkList() : WorkPanel(true) {}
    void OnCreate() override;
    void LoadWorkList();

private:
    void LoadWorkListMessage();
    void LoadCurrWorkMessage();

    std::string currSort;
    Ref<Work> wObj_curr;

    Child<comButtonGroup> btn_group_sort{this, "comButtonGroup"};
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
    Child<Label> text_none{this, "Scroll View/comText_none"};
    Child<Button> tran_btn_fangqi{this, "comButton_fangqi"};
    Child<Button> tran_btn_dingwei{this, "comButton_dingwei"};
    Child<Button> tran_btn_dingweiandmove{this, "comButton_dingweiandmove"};
};
