// One item, and up to four things to do with it. The opener names them, and hears which one was chosen.
#pragma once

#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/framework/widgets/comButtonMenu.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_GoodsMsg : public BaseMonoBehaviour {
public:
    // fujiaMsg: something more to say below the description.
    void LoadGoodsMsg(const Ref<Goods>& gObj, const comButtonMenu::Menu& dic_menu = {},
                      comButtonMenu::Callback callback = {}, const std::string& fujiaMsg = "");

private:
    Child<comScrollText> text_showContent{this, "comScrollText_withborder/comScrollText"};
    Child<one_goodsshow_prefab> class_image_show{this, "one_goodsshow_prefab"};
    Child<comButtonMenu> menu{this, "Image_menu"};
};

// The same for equipment, with its sockets.
class Panel_ZhuangBeiMsg : public BaseMonoBehaviour {
public:
    void LoadZhuangBeiMsg(const Ref<Goods>& gObj, const comButtonMenu::Menu& dic_menu = {},
                          comButtonMenu::Callback callback = {}, const std::string& fujiaMsg = "");

private:
    void LoadKongWei(const Goods& gObj);

    Child<comScrollText> text_showMsg{this, "comScrollText_withborder/comScrollText"};
    Child<one_goodsshow_prefab> class_goodsshow{this, "one_goodsshow_prefab"};
    Child<Object> tran_kongwei{this, "Image_kongwei"};
    Child<comButtonMenu> menu{this, "Image_menu"};
};

// One or the other, as the goods ask for it.
void OpenGoodsMsg(BaseMonoBehaviour& opener, const Ref<Goods>& gObj, const comButtonMenu::Menu& dic_menu = {},
                  comButtonMenu::Callback callback = {}, const std::string& fujiaMsg = "");
