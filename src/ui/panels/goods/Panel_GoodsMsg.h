// One item, and up to four things to do with it. The opener names them, and hears which one was chosen.
#pragma once

#include "ui/framework/widgets/comButtonMenu.h"
#include "ui/panels/goods/comGoodsMsg.h"

class Panel_GoodsMsg : public BaseMonoBehaviour {
public:
    // fujiaMsg: something more to say below the description.
    void LoadGoodsMsg(const Ref<Goods>& gObj, const comButtonMenu::Menu& dic_menu = {},
                      comButtonMenu::Callback callback = {}, const std::string& fujiaMsg = "");

private:
    Child<comGoodsName> name{this, "comGoodsName"};
    Child<comGoodsMsg> sheet{this, "comGoodsMsg"};
    Child<comButtonMenu> menu{this, "Image_menu"};
};

// The same for equipment.
class Panel_ZhuangBeiMsg : public Panel_GoodsMsg {
public:
    void LoadZhuangBeiMsg(const Ref<Goods>& gObj, const comButtonMenu::Menu& dic_menu = {},
                          comButtonMenu::Callback callback = {}, const std::string& fujiaMsg = "");
};

// One or the other, as the goods ask for it.
void OpenGoodsMsg(BaseMonoBehaviour& opener, const Ref<Goods>& gObj, const comButtonMenu::Menu& dic_menu = {},
                  comButtonMenu::Callback callback = {}, const std::string& fujiaMsg = "");
