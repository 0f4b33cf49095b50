// Where treasure maps lead. What lies where the party stands can be dug out.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class Panel_Main;

class Panel_CangBaoTuList : public BaseMonoBehaviour {
public:
    std::optional<YinXiao> OpeningSound() const override { return {}; }
    void LoadCangBaoTuList(Panel_Main& class_main_);

private:
    void LoadOne(Object& cell, const Text& quyuName);
    void UseCangBaoTu();
    void DoWaBao(const Text& quyuName);
    void CheckChuFaXieNengLieXi();  // digging may tear a rift open

    Child<Label> text_showPosition{this, "comText_position"};
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
    Child<Label> text_none{this, "Scroll View/comText_none"};
    Child<Label> text_showCount{this, "comText"};
    Child<Button> btn_use{this, "Image_use"};

    Panel_Main* class_main = nullptr;
};
