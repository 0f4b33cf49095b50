// Companions who were sent away, each seen from a window on the way: how long they still take, and what they bring.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/framework/Shows.h"

class Panel_PaiQian : public BaseMonoBehaviour {
public:
    void LoadPaiQian();

private:
    void LoadJunLiangShow();
    void LoadPaiQianShow();
    void LoadOne(Object& cell, const Ref<PaiQianModel>& sent);
    void ShowTraveller(Object& cell, const PaiQianModel& sent);  // on his way, as far as the days have passed
    void OpenTraveller(const Ref<PaiQianModel>& sent);           // his sheet, and what can be done with him
    // isJiXu: goes at once for the same again.
    void DoJieSuanJiangLi(const Ref<PaiQianModel>& pObj_jiesuan, bool isJiXu);

    Child<Label> text_showJunLiang{this, "Image_msg/comText_showJunLiang"};
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
    Child<Label> text_none{this, "Scroll View/comText_none"};
    Shows<&CunDang::list_paiqian, &CunDang::list_DaoJiShi, &CunDang::list_goods_baoguo> sent{this,
                                                                                             [this] { LoadPaiQian(); }};
};
