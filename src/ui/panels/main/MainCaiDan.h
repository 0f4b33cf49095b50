// The hub's bottom row: a tile for each of the large panels, with what there is to count behind it.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class Panel_Main;

class MainCaiDan : public BaseMonoBehaviour {
public:
    void LoadMenuMessage(Panel_Main& class_main);
    // Of the tile with this name, if it is there.
    void ShowCount(std::string_view key, const std::string& count);

private:
    OrderedMap<Object*> dic_menuCountShow;
};
