// The settings of this save, a page of them at a time. The layout says which there are: whatever is set on a page has
// its setting's name, and keeps what is chosen as a text.
#pragma once

#include "game/player/UserSettings.h"
#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/framework/widgets/comButtonGroup.h"
#include "ui/panels/settings/Image_zhiding.h"

class Panel_GameSet : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadGameSet();

private:
    struct Switch {
        Setting setting;
        std::function<std::string()> get;
        std::function<void(const std::string&)> set;
    };
    struct Page {
        Object* object;
        std::vector<Switch> switches;
    };

    void FindSwitches(Object& within, std::vector<Switch>& switches);
    void LoadPanel_Message();
    void SaveUserSet();
    void ApplyBase();
    void DeleteCunDang();

    std::string currType = "基础设定";  // stays until the hub is left
    OrderedMap<Page> pages;             // by the tab that shows them

    Child<comButtonGroup> btn_group{this, "comButtonGroup"};
    Child<Object> tran_base{this, "Image_base"};
    Child<Object> tran_fire{this, "Image_fire"};
    Child<Object> tran_guolv{this, "Image_guolv"};
    Child<Image_zhiding> tran_zhiding{this, "Image_zhiding"};  // keeps its own rules
    Child<Button> btn_save{this, "comButton_save"};
    Child<Button> btn_chongzhi{this, "comButton_chongzhi"};
    Child<Button> btn_errlog{this, "comButton_errlog"};
    Child<Button> btn_testfire{this, "comButton_testfire"};
    Child<Button> btn_ziyuanset{this, "Image_base/Image_ziyuanset"};
};
