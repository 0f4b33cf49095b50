// Both sides' reinforcements that are on their way, or wait for a free cell.
#pragma once

#include "ui/panels/fire/FirePanel.h"

class Panel_YuanBingList : public FirePanel {
public:
    void LoadYuanBingList(Fire& fire);

private:
    void LoadOneSide(const Fire& fire, Side side, Object& list);

    Child<Object> list_di{this, "Scroll View_di"};
    Child<Object> list_wo{this, "Scroll View_wo"};
};
