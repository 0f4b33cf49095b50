// Companions who were sent away, each seen from a window on the way: how long they still take, and what they bring.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class Panel_Main;

class Panel_PaiQian : public BaseMonoBehaviour {
public:
    void LoadPaiQian(Panel_Main& class_main_);

private:
    void LoadJunLiangShow();
    void LoadPaiQianShow();
    void Refresh();
    void LoadOne(Object& cell, const Ref<PaiQianModel>& sent);
    // isJiXu: goes at once for the same again.
    void DoJieSuanJiangLi(const Ref<PaiQianModel>& pObj_jiesuan, bool isJiXu);

    Child<Label> text_showJunLiang{this, "Image_msg/comText_showJunLiang"};
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
    Child<Label> text_none{this, "Scroll View/comText_none"};

    Panel_Main* class_main = nullptr;
};
