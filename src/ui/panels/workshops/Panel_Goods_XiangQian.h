// A piece of equipment and its sockets: stones go in and come out, and new sockets are made.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/framework/bench/comGongZuoTai.h"
#include "ui/framework/bench/comKongWeiLian.h"
#include "ui/framework/bench/comPriceButton.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_Goods_XiangQian : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadXiangQian();

private:
    void LoadAll();
    void LoadMsg_up();
    void LoadKongList();
    void LoadMsg_down();
    void LoadEmpty();

    void SelectZhuangBei();
    void OpenZhuangBei();
    void DoKaiKong();
    void XiangQian(const Ref<Goods>& baoShi);
    void ChaiChu(const Action& removal);
    void Tell(const std::string& text);

    Text gId;  // of the piece; empty: none is chosen
    int currKongIndex = 0;
    Ref<Goods> currGObj;         // as the slot has it
    Ref<KongWeiModel> currKong;  // the chosen socket of it

    Child<comGongZuoTai> bench{this, "bench"};
    Child<Button> btn_zhuangbei{this, "Image_zhuangbei"};
    Child<comKongWeiLian> list_kong{this, "Image_kongwei"};
    Child<one_goodsshow_prefab> tran_goods{this, "one_goodsshow_prefab"};
    Child<Label> text_showMsg_left{this, "comText_left"};
    Child<Label> text_showMsg_right{this, "comText_right"};
    Child<comScrollText> text_showMsg_down{this, "comScrollText"};
    Child<Object> tran_baoshi{this, "Image_baoshi"};
    Child<Label> text_baoshi{this, "Image_baoshi/comText"};
    Child<Object> list_baoshi{this, "Image_baoshi/Scroll View/Viewport/Content"};
    Child<Button> btn_kaikong{this, "comButton1"};
    Child<Label> text_btn_kaikong{this, "comButton1/Text"};
    Child<Button> tran_button_ziliao{this, "comButton_ziliao"};
    Child<comPriceButton> tran_button_xiangqian{this, "comButton"};
    Child<comPriceButton> tran_button_chaichu{this, "comButton_chaichu"};

    Shows<&CunDang::list_goods_baoguo, &CunDang::currUserObj> piece{this, [this] { LoadAll(); }};
};
