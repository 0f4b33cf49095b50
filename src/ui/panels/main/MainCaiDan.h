// The hub's bottom row: a tile for each of the large panels, with what there is to count behind it.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class MainCaiDan : public BaseMonoBehaviour {
public:
    void LoadMenuMessage();
    // Of the tile with this name, if it is there.
    void ShowCount(std::string_view key, const std::string& count);

private:
    OrderedMap<Object*> dic_menuCountShow;
};
