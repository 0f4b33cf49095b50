// A rune rod takes equipment apart: one piece, or all that the player wants taken apart of a quality.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/framework/bench/comGongZuoTai.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/framework/widgets/comButtonGroup.h"
#include "ui/framework/widgets/comScrollText.h"
#include "ui/panels/workshops/Image_content_fenjieguolvset.h"

class Panel_Goods_FenJie : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadGoodsFenJie(const Ref<Goods>& gObj_fuwenbang);

private:
    void LoadGoodsList();
    void LoadGoodsMsg();
    void Select(const Ref<Goods>& gObj);
    void TryFenJieCurr();
    void TryFenJieAll();
    void Done(const Action& work);

    int GetPinZhi();  // the chosen one; 0: all
    int GetRodLevel();
    List<Ref<Goods>> GetListed();

    Ref<Goods> gObj_fuwenbang, gObj_curr;
    std::string result;  // of the last work, until the player turns to another piece

    Child<comGongZuoTai> bench{this, "bench"};
    Child<Object> tran_broken{this, "broken"};
    Child<one_goodsshow_prefab> class_goodsshow{this, "Image_msg/one_goodsshow_prefab"};
    Child<comScrollText> text_showMsg{this, "Image_msg/comScrollText"};
    Child<comButtonGroup> btn_group_pinjie{this, "comButtonGroup"};
    Child<Object> tran_content_goods{this, "Scroll View/Viewport/Content"};
    Child<Label> text_none{this, "Scroll View/comText_none"};
    Child<Button> btn_fenjieguolvset{this, "Image_set"};
    Child<Label> text_showguolvmsg{this, "Image_set/comText_guolvmsg"};
    Child<Button> tran_fenjieall{this, "comButton_fenjieall"};
    Child<Label> text_fenjieall{this, "comButton_fenjieall/Text"};
    Child<Button> tran_lock{this, "comButton_suoding"};
    Child<Button> tran_fenjieone{this, "comButton_fenjiecurr"};
    Child<Label> text_fenjieone{this, "comButton_fenjiecurr/Text"};
    Child<Image_content_fenjieguolvset> tran_content_fenjieguolvset{this, "Image_content_fenjieguolvset"};

    Shows<&CunDang::list_goods_baoguo, &CunDang::list_UserSet> slot{this, [this] { LoadGoodsList(); }};
};
