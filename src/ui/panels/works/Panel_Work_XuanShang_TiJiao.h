// All bounties taken on one map, to be handed in at one place.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class Panel_Work_XuanShang_TiJiao : public BaseMonoBehaviour {
public:
    void LoadWorkXuanShang(const std::string& mapName, const std::function<void()>& callback);  // after each of them

private:
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
    Child<Label> text_none{this, "Scroll View/comText_none"};
};
