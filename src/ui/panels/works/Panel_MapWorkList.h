// Every work that the people of a map give, whether it can be taken now or not.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/framework/widgets/Pages.h"

class Panel_MapWorkList : public BaseMonoBehaviour {
public:
    void LoadMapWorkList(const std::string& mapName_);

private:
    void FillRow(Object& row, const Ref<Work>& work);

    Child<Label> text_showMap{this, kTitle};
    Child<Image> img_changjing{this, "Canvas/com_background_content/Image_scene"};
    Child<comButtonGroup> btn_group_type{this, "comButtonGroup"};
    Pages<Ref<Work>> pages{this};
};
