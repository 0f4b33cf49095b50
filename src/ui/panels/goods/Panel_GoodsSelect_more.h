// Lets the player choose several of some goods, which the opener gets together, in the order of choosing.
#pragma once

#include "ui/framework/widgets/Pages.h"

class Panel_GoodsSelect_more : public BaseMonoBehaviour {
public:
    using Callback = std::function<void(const List<Ref<Goods>>&)>;

    void OnCreate() override;
    void LoadGoodsSelectMore(const List<Ref<Goods>>& list_goods_, Callback callback_);

private:
    void Toggle(const Ref<Goods>& goods);
    void Choose(List<Ref<Goods>> goods);
    void OpenGoods(const Ref<Goods>& goods);
    bool IsChosen(const Ref<Goods>& goods) const;

    List<Ref<Goods>> list_goods, chosen;
    Callback callback;
    bool hasChosenAll = false;  // by its button, which then takes all back

    Pages<Ref<Goods>> pages{this};
    Child<Object> tran_mat{this, "mat"};
    Child<Label> text_showMsg{this, "Image_msg/comText"};
    Child<Button> btn_tijiao{this, "comButton"};
    Child<Button> btn_selectall{this, "Image_selectall"};
    Child<Label> text_btn_selectall{this, "Image_selectall/Text"};
};
