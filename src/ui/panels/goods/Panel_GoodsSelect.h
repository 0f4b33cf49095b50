// Lets the player pick one of some goods, with filters, pages and a comparison.
#pragma once

#include "ui/framework/widgets/comButton_withSelect.h"
#include "ui/framework/widgets/comScrollText.h"
#include "ui/framework/widgets/comToggle.h"
#include "ui/framework/widgets/com_FenYe_prefab.h"

class Panel_GoodsSelect : public BaseMonoBehaviour {
public:
    // Each choice goes to the callback. Closes after it if isCloseForm, else when the opener says so. gObj_duibi: the
    // piece of equipment that would be replaced.
    void LoadGoodsSelect(const List<Ref<Goods>>& list_all_, std::function<void(const Ref<Goods>&)> callback_,
                         bool isCloseForm_, const Ref<Goods>& gObj_duibi_ = {});
    void CloseForm() { Close(); }

private:
    void ResetFilters();
    void LoadCurrTypeByGSort();
    void LoadGoodsList(bool isGuiLingIndex);
    void LoadPage(const List<Ref<Goods>>& page);
    void LoadGoodsMsg();
    bool IsListed(const Goods& gObj) const;

    List<Ref<Goods>> list_all;
    std::function<void(const Ref<Goods>&)> callback;
    bool isCloseForm = true;
    Ref<Goods> gObj_duibi, gObj_select;
    std::string currPinJie, currGSort, currGType;
    bool isWorn = false;  // goods that somebody wears, in place of those in the bag

    Child<comToggle> tog_PinJie{this, "comToggle_gPinJie"};
    Child<comButton_withSelect2> btnGroup_gSort{this, "comButton_gSort"};
    Child<comButton_withSelect2> btnGroup_gType{this, "comButton_gType"};
    Child<Button> btn_chongzhi{this, "Image_chongzhi"};
    Child<Button> btn_from{this, "Image_from"};
    Child<Label> text_btn_from{this, "Image_from/Text"};
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
    Child<com_FenYe_prefab> class_fenye{this, "com_FenYe_prefab"};
    Child<comScrollText> text_showMsg{this, "comScrollText_withborder/comScrollText"};
    Child<Button> tran_showZuangBei_duibi{this, "Image_duibizhuangbei"};
};
