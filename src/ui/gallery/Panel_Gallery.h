// Shows every widget and dialog of the framework.
#pragma once

#include "ui/framework/widgets/Pages.h"
#include "ui/framework/widgets/comFenYe.h"
#include "ui/framework/widgets/comTabPanel.h"

class Panel_Gallery : public BaseMonoBehaviour {
public:
    void OnCreate() override;

private:
    void LoadWidgets();
    void LoadLists();
    void LoadDialogs();
    void LoadCells();
    void Say(const std::string& text) { said->SetText(text); }

    Child<Label> said{this, "Image_content1/said/comText"};
    Child<comButtonGroup> pages{this, "comButtonGroup"};
    Pages<int> numbers{this, "Image_content2/Scroll View", "Image_content2/com_FenYe_prefab"};
    Child<ScrollView> all{this, "Image_content2/Scroll View_all"};
    Child<Object> dialogs{this, "Image_content3/Scroll View_dialogs/Viewport/Content"};
    Child<Object> cells{this, "Image_content4/Scroll View_cells/Viewport/Content"};
};
