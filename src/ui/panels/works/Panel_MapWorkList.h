// Every work that the people of a map give, whether it can be taken now or not.
#pragma once

#include "ui/framework/widgets/Pages.h"
#include "ui/panels/main/Panel_Main.h"

class Panel_MapWorkList : public BaseMonoBehaviour {
public:
    void LoadMapWorkList(Panel_Main& class_main_, const std::string& mapName_);

private:
    void FillRow(Object& row, const Ref<Work>& work);

    Panel_Main* class_main = nullptr;

    Child<Label> text_showMap{this, kTitle};
    Child<comButtonGroup> btn_group_type{this, "comButtonGroup"};
    Pages<Ref<Work>> pages{this};
};
