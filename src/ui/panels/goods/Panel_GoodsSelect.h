// Lets the player pick one of some goods, with filters, pages and a comparison.
#pragma once

#include "ui/framework/widgets/Pages.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_GoodsSelect : public BaseMonoBehaviour {
public:
    // Each choice goes to the callback. Closes after it if isCloseForm, else when the opener says so. gObj_duibi: the
    // piece of equipment that would be replaced.
    void LoadGoodsSelect(const List<Ref<Goods>>& list_all, std::function<void(const Ref<Goods>&)> callback,
                         bool isCloseForm, const Ref<Goods>& gObj_duibi_ = {});
    void CloseForm() { Close(); }

private:
    void LoadFilters();
    void LoadTypeFilter(const std::string& gSort);
    void LoadGoodsMsg();

    Ref<Goods> gObj_duibi, gObj_select;
    bool isWorn = false;  // goods that somebody wears, in place of those in the bag

    Child<comToggle> tog_PinJie{this, "comToggle_gPinJie"};
    Child<comButton_withSelect2> btnGroup_gSort{this, "comButton_gSort"};
    Child<comButton_withSelect2> btnGroup_gType{this, "comButton_gType"};
    Child<Button> btn_chongzhi{this, "Image_chongzhi"};
    Child<Button> btn_from{this, "Image_from"};
    Child<Label> text_btn_from{this, "Image_from/Text"};
    Pages<Ref<Goods>> pages{this};
    Child<comScrollText> text_showMsg{this, "comScrollText_withborder/comScrollText"};
    Child<Button> tran_showZuangBei_duibi{this, "Image_duibizhuangbei"};
};
