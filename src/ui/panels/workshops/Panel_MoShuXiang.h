// The magic box, which the player carries along: what lies in its sockets becomes something else, for energy.
#pragma once

#include "engine/Slider.h"
#include "ui/framework/Shows.h"
#include "ui/framework/bench/comCaiLiao.h"
#include "ui/framework/bench/comPriceButton.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/framework/widgets/Pages.h"
#include "ui/panels/workshops/PeiFangSamples.h"

class Panel_MoShuXiang : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadMoShuXiang();

private:
    void LoadPeiFangList(PageToShow page = kSamePage);
    void LoadPeiFang(Object& cell, const Ref<PeiFangModel>& peiFang);
    void LoadNengLiangMsg();
    void LoadCurrPeiFangMsg();
    void DoAddNengLiang();
    void DoMove(Action (*carry)(const Action& work));
    void ChooseCount();
    void DoHeCheng(int hCount);

    Ref<PeiFangModel> currPeiFang;
    PeiFangSamples samples;

    Child<Slider> slider_nengliang{this, "comSlider_nengliangpre"};
    Child<Label> text_slider_nengliang{this, "comSlider_nengliangpre/comText"};
    Child<Button> btn_buchongnengliang{this, "comButton_buchongnengliang"};
    Child<Object> tran_product{this, "one_goodsgezi_prefab"};
    Child<one_goodsshow_prefab> tran_showGoods{this, "one_goodsgezi_prefab/one_goodsshow_prefab"};
    Child<Label> text_showGoodsMsg{this, "Image_showMsg/comText"};
    Child<Object> tran_pinggu{this, "Image_pinggu"};
    Child<Label> text_pinggu{this, "Image_pinggu/comText"};
    Child<comCaiLiao> class_goodsNeed{this, "goodsNeed"};
    Child<Button> tran_autobuqifromcangku{this, "comButton_autobuqicailiao"};
    Child<Button> tran_tuihuicailiao{this, "comButton_tuihuicailiao"};
    Child<comButtonGroup> btn_group_sort{this, "comButtonGroup"};
    Pages<Ref<PeiFangModel>> pages{this};
    Child<comPriceButton> tran_btn_hecheng{this, "comButton_hecheng"};

    Shows<&CunDang::list_goods_baoguo, &CunDang::currUserObj, &CunDang::currUserOtherObj> slot{
        this, [this] { LoadPeiFangList(); }};
};
