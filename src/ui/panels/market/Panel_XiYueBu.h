// A tree house where cloth is washed in moonlight, for materials and a food that is another one each time.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/framework/bench/comCaiLiao.h"
#include "ui/framework/bench/comPriceButton.h"

class Panel_XiYueBu : public BaseMonoBehaviour {
public:
    void LoadXiYueBu();

private:
    void LoadShow();
    void DoZhuanHuan();

    Child<comCaiLiao> tran_content{this, "materials"};
    Child<Label> text_result{this, "comText_msg"};
    Child<comPriceButton> btn_zhuanhuan{this, "comButton_zhuanhuan"};

    Shows<&CunDang::list_goods_baoguo, &CunDang::list_UserSet> slot{this, [this] { LoadShow(); }};
};
