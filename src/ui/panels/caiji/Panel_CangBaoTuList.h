// Where treasure maps lead. What lies where the party stands can be dug out.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/framework/bench/comPriceButton.h"

class Panel_CangBaoTuList : public BaseMonoBehaviour {
public:
    std::optional<YinXiao> OpeningSound() const override { return YinXiao::打造; }
    void LoadCangBaoTuList();

private:
    void LoadOne(Object& cell, const Text& quyuName);
    void UseCangBaoTu();
    void DoWaBao(const Text& quyuName);
    void CheckChuFaXieNengLieXi();  // digging may tear a rift open

    Child<Label> text_showPosition{this, "comText_position"};
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
    Child<Label> text_none{this, "Scroll View/comText_none"};
    Child<Label> text_showCount{this, "comText"};
    Child<comPriceButton> btn_use{this, "Image_use"};
    Shows<&CunDang::list_cangbaotu, &CunDang::list_goods_baoguo, &CunDang::currUserObj> maps{
        this, [this] { LoadCangBaoTuList(); }};
};
