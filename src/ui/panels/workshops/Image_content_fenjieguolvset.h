// What a rune rod leaves alone: equipment of a high level or excellence, and what bears the attributes named here.
#pragma once

#include <map>

#include "game/player/UserSettings.h"
#include "ui/framework/widgets/comButtonGroup.h"
#include "ui/framework/widgets/comButton_withSelect.h"

class Image_content_fenjieguolvset : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadFenJieGuoLvSet();

private:
    void LoadLimit(comButtonGroup& group, Setting setting);
    void Save();

    std::map<Setting, std::string> chosen;  // kept when they are saved

    Child<comButtonGroup> drop_level{this, "comDropdown_level"};
    Child<comButtonGroup> drop_jipinzhi{this, "comDropdown_jinpinzhi"};
    Child<comButton_withSelect2> drop_baoliushuxing1{this, "comDropdown_baoliuzhidingshuxing1"};
    Child<comButton_withSelect2> drop_baoliushuxing2{this, "comDropdown_baoliuzhidingshuxing2"};
    Child<comButton_withSelect2> drop_baoliushuxing3{this, "comDropdown_baoliuzhidingshuxing3"};
    Child<Button> btn_save{this, "comButton"};
    Child<Button> btn_close{this, "Image_close"};
};
