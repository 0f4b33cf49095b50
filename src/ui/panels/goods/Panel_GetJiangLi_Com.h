// A reward to be claimed: where it comes from, and what it is. The opener gives it.
#pragma once

#include "model/Fwd.h"
#include "ui/framework/BaseMonoBehaviour.h"

class Panel_GetJiangLi_Com : public Sheet {
public:
    void LoadJiangLi(const List<Ref<Goods>>& list_get, const std::string& laiyuan, std::function<void()> callback);

private:
    Child<Label> text_showLaiYuan{this, "comText"};
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
    Child<Button> btn_lingqu{this, "comButton"};
};
