// The enchanters' workshop: a recipe that suits a piece of equipment gives it one more passive.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/framework/bench/comCaiLiao.h"
#include "ui/framework/bench/comGongZuoTai.h"
#include "ui/framework/bench/comPriceButton.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/framework/widgets/Pages.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_Goods_FuMo : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadGoodsFuMo();  // with a bare bench

private:
    void LoadPeiFangList(PageToShow page = kSamePage);
    void LoadCurrZhuangBeiMsg();
    void LoadChange();
    void LoadGoodsNeedList();
    void SelectZhuangBei();
    void DoFuMo();
    Action GetPrice() const;

    Ref<Goods> gObj_zhuangbei;
    Ref<PeiFangModel> currPeiFang;

    Child<comGongZuoTai> bench{this, "bench"};
    Child<Button> btn_piece{this, "Image_piece"};
    Child<Object> tran_old{this, "change/Image_old"};
    Child<Label> text_old{this, "change/Image_old/comText"};
    Child<Object> tran_arrow{this, "change/Image_arrow"};
    Child<Object> tran_new{this, "change/Image_new"};
    Child<Label> text_new{this, "change/Image_new/comText"};
    Child<comCaiLiao> tran_content_goods{this, "materials"};
    Child<Button> tran_autobuqifromcangku{this, "comButton_autobuqicailiao"};
    Child<Button> tran_tuihuicailiao{this, "comButton_tuihuicailiao"};
    Child<Button> tran_goodsgezi{this, "one_goodsgezi_prefab"};
    Child<one_goodsshow_prefab> class_goodsshow{this, "one_goodsgezi_prefab/one_goodsshow_prefab"};
    Child<Label> text_goodsgezi{this, "one_goodsgezi_prefab/comText"};
    Child<comScrollText> text_showMsg{this, "comScrollText"};
    Pages<Ref<PeiFangModel>> pages{this};
    Child<comPriceButton> btn_dofumo{this, "comButton_begin"};

    Shows<&CunDang::list_goods_baoguo, &CunDang::currUserObj, &CunDang::currUserOtherObj> slot{
        this, [this] { LoadPeiFangList(); }};
};
