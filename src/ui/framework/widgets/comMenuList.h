// A menu that folds out of its button.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class comMenuList : public BaseMonoBehaviour {
public:
    // Entries in their order, each with its colour (none: blue).
    void LoadComMenuList(const OrderedMap<std::string>& dic_menu, std::function<void(const std::string&)> callback,
                         bool isZhanKai = false);
    void LoadMenuList();

private:
    Child<Object> tran_menu{this, "comButton_menu"};
    Child<Object> tran_menu_content{this, "Scroll View/Viewport/Content"};

    OrderedMap<std::string> dic_menu;
    std::function<void(const std::string&)> callback;
    bool isZhanKai = false;
};
