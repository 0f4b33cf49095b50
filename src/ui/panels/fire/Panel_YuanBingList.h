// Both sides' reinforcements that are on their way, or wait for a free cell.
#pragma once

#include "battle/Fire.h"
#include "ui/framework/BaseMonoBehaviour.h"

class Panel_YuanBingList : public Sheet {
public:
    void LoadYuanBingList(const Fire& fire);

private:
    void LoadOneSide(const Fire& fire, Side side, Object& list);

    Child<Object> list_di{this, "Scroll View_di"};
    Child<Object> list_wo{this, "Scroll View_wo"};
};
