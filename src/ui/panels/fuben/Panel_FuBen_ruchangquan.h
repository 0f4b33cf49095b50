// All dungeons whose gate the player has seen.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class Panel_FuBen_ruchangquan : public BaseMonoBehaviour {
public:
    void LoadFuBenRuChangQuan();

private:
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
    Child<Label> text_none{this, "Scroll View/comText_none"};
};
