// A letter with gold and goods to the main character of another slot.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/framework/widgets/Pages.h"

class Panel_YouJian_Create : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadYouJianCreate();  // an empty letter, to whom the last one went

private:
    void LoadYouJianMessage();
    void LoadGoodsListUp();
    void LoadGoodsListDown(PageToShow page = kSamePage);
    void GetNextJieShouRen();
    void ChooseTitle();
    void ChooseMoney();
    void AddGoods(const Ref<Goods>& left);  // some of what is left of a stack
    void Send();
    void Redraw();

    int cundangNum = 0;  // 0: to nobody yet
    std::string currTitle;
    int totMoney = 0;
    OrderedMap<int> dic_goods;  // by identity

    Child<Label> text_jieshou{this, "Image_jieshou/comText"};
    Child<Button> btn_next{this, "Image_next"};
    Child<Button> btn_title{this, "Image_title"};
    Child<Label> text_title{this, "Image_title/comText"};
    Child<Object> tran_content_up{this, "Scroll View_up/Viewport/Content"};
    Child<Label> text_showMoney{this, "comText_showMoney"};
    Child<Button> btn_addMoney{this, "comButton_addMoney"};
    Child<Button> btn_send{this, "comButton_send"};
    Child<comButton_withSelect2> btn_gSort{this, "comButton_withSelect2_gSort"};
    Child<comButton_withSelect2> btn_gType{this, "comButton_withSelect2_gType"};
    Pages<Ref<Goods>> pages{this, "Scroll View_down"};

    Shows<&CunDang::currUserObj, &CunDang::list_goods_baoguo> slot{this, [this] { Redraw(); }};
};
