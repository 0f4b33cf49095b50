// All bounties taken on one map, to be handed in at one place.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/framework/Shows.h"

class Panel_Work_XuanShang_TiJiao : public BaseMonoBehaviour {
public:
    void LoadWorkXuanShang(const std::string& mapName_);

private:
    void LoadList();

    std::string mapName;
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
    Child<Label> text_none{this, "Scroll View/comText_none"};
    Shows<&CunDang::list_work> works{this, [this] { LoadList(); }};
};
