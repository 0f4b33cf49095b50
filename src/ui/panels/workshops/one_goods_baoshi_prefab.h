// A gem or a stone in a list: its name, and how many there are or the skill in it. Its picture tells more.
#pragma once

#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/framework/widgets/comButtonMenu.h"

class one_goods_baoshi_prefab : public BaseMonoBehaviour {
public:
    // The second line. Empty: a skill that content no longer knows, so there is nothing to show.
    static std::string GetContentShow(const Goods& gObj);

    // `title` takes the place of its name; the menu is that of its details.
    void LoadBaoShi(const Ref<Goods>& gObj, const std::string& title = "", const comButtonMenu::Menu& menu = {},
                    comButtonMenu::Callback callback = {});

private:
    Child<one_goodsshow_prefab> img_show{this, "Image"};
    Child<Label> text_show{this, "comText"};
};
