// Lets the player pick one of some goods, with filters, pages and a comparison.
#pragma once

#include "ui/framework/widgets/Pages.h"
#include "ui/panels/goods/comGoodsMsg.h"

struct GoodsChoice {
    Ref<Goods> replaced;                                   // the piece of equipment that would be; null: none
    const char* verb = "选 择";                            // on the button
    std::function<std::string(const Ref<Goods>&)> whyNot;  // greys the button, whose tap tells it
    std::string none = "没有合适的物品";                   // what an empty list says
};

class Panel_GoodsSelect : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    // The choice goes to the callback. Closes after it if isCloseForm, else when the opener says so.
    void LoadGoodsSelect(const List<Ref<Goods>>& list_all, std::function<void(const Ref<Goods>&)> callback,
                         bool isCloseForm, GoodsChoice choice_ = {});
    void CloseForm() { Close(); }

private:
    void SetFrom(bool isWorn_);
    void SetSide(float side);  // of the chosen one's picture
    void LoadFilters();
    void LoadGoodsMsg();  // of the chosen one
    std::string GetRefusal(const Ref<Goods>& gObj) const { return choice.whyNot ? choice.whyNot(gObj) : ""; }

    GoodsChoice choice;
    Ref<Goods> gObj_select;
    bool isWorn = false;  // goods that somebody wears, in place of those in the bag

    Child<comButton_withSelect2> btnGroup_gPinJie{this, "comButton_gPinJie"};
    Child<comButton_withSelect2> btnGroup_gSort{this, "comButton_gSort"};
    Child<comButton_withSelect2> btnGroup_gType{this, "comButton_gType"};
    Child<Button> btn_chongzhi{this, "Image_chongzhi"};
    Child<Button> btn_from{this, "Image_from"};
    Child<Label> text_btn_from{this, "Image_from/Text"};
    Pages<Ref<Goods>> pages{this};
    Child<Object> tran_bijiao{this, "bijiao"};
    Child<Object> tran_duibi{this, "bijiao/Image_duibizhuangbei"};
    Child<comGoodsName> name_duibi{this, "bijiao/Image_duibizhuangbei/comGoodsName"};
    Child<Object> tran_arrow{this, "bijiao/Image_arrow"};
    Child<Object> tran_select{this, "bijiao/Image_chosen"};
    Child<comGoodsName> name_select{this, "bijiao/Image_chosen/comGoodsName"};
    Child<Object> tran_tiaojian{this, "bijiao/Image_chosen/comGoodsName/facts/tiaojian"};
    Child<comGoodsMsg> sheet{this, "comGoodsMsg"};
    Child<Object> tran_rest{this, "rest"};  // what the sheet leaves free
    Child<Button> btn_sure{this, "comButton"};
    Child<Label> text_btn_sure{this, "comButton/Text"};
};
