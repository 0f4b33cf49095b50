// Rooms that are not furnished yet: nothing leads to them.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class Panel_GongNengZuLin : public BaseMonoBehaviour {
    Child<Label> text_showMoney{this, "comText_money"};
};

// A board game
class Panel_HuangXuanQiJu : public BaseMonoBehaviour {
public:
    void LoadHuangXuanQiJu();

private:
    Child<Button> btn_1{this, "comButton1"};
    Child<Button> btn_2{this, "comButton2"};
    Child<Button> btn_3{this, "comButton3"};
};
