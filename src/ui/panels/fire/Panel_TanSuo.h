// Between two battles of a run: what was won, who stands where, and what can still be done before the next one.
#pragma once

#include "engine/ScrollView.h"
#include "engine/Slider.h"
#include "model/Fwd.h"
#include "ui/framework/widgets/comButtonGroup.h"
#include "ui/framework/widgets/comDaoJiShi.h"
#include "ui/panels/fire/Image_zhanwei_tansuo_prefab.h"

class Panel_TanSuo : public BaseMonoBehaviour {
public:
    void OnCreate() override { LoadTanSuo(); }
    void OnFrame(float seconds) override;

    void DoFire();

private:
    void LoadTanSuo();
    void LoadJinDu();
    // The pages
    void LoadMiddleMessage();
    void LoadZongHeMessage();
    void LoadZhanLiPin();
    void LoadHeroJingYan();
    void LoadJiSha();
    void LoadTanSuoJiaCheng();
    void ShowTanSuoJiaCheng();
    // What can be done
    void LoadMenu();
    void LoadKuMessage();
    void LoadCurrCeLue();
    void ChangeCeLue();
    void PointToCeLue();
    void LoadZhanWeiMessgae();
    void OpenHero(const Ref<Hero>& hObj);
    void FuHuo(const Ref<Hero>& hObj);
    void TellFuHuo(const List<Ref<Hero>>& revived);
    void CheTui();
    void Leave();
    void SelectGoods();
    void UseingGoods(const Ref<Goods>& gObj);
    void TellUsed(std::string_view name);
    void DoBuJi();

    Ref<TanSuo> run;
    std::string autoBuJi;  // "开启" or "关闭"
    float currTotTime_1second = 0;
    std::string currBtnType = "综 合";
    bool bol_isBuJi = false;

    Child<Image> img_changjing{this, "Canvas/Image_changjing"};
    Child<Label> text_title{this, "comTitle/comText"};
    Child<Label> text_time{this, "comText_time"};
    Child<Object> tran_qiang{this, "Image_qiang"};
    Child<Image> img_yuanye{this, "Image_yuanye"};
    Child<ScrollView> scroll_guanqia{this, "Scroll View_guanqia"};
    Child<Object> tran_guanqia{this, "Scroll View_guanqia/Viewport/Content"};
    Child<comDaoJiShi> class_daojishi{this, "Image_daojishi"};
    Child<comButtonGroup> btnGroup{this, "comButtonGroup"};
    Child<Object> tran_zonghe{this, "GameObject_panel/Image_zonghe"};
    Child<Object> tran_zhanlipin{this, "GameObject_panel/Image_zhanlipin"};
    Child<Object> tran_jingyan{this, "GameObject_panel/Image_jingyan"};
    Child<Object> tran_jisha{this, "GameObject_panel/Image_jisha"};
    Child<Slider> slider_xueku{this, "GameObject_menu/comSlider_xueku"};
    Child<Label> text_xueku{this, "GameObject_menu/comSlider_xueku/comText"};
    Child<Slider> slider_lanku{this, "GameObject_menu/comSlider_lanku"};
    Child<Label> text_lanku{this, "GameObject_menu/comSlider_lanku/comText"};
    Child<Button> btn_chetui{this, "GameObject_menu/comButton1"};
    Child<Button> btn_goods{this, "GameObject_menu/comButton2"};
    Child<Button> btn_buji{this, "GameObject_menu/comButton3"};
    Child<Button> btn_fire{this, "GameObject_menu/comButton4"};
    Child<Button> btn_celue{this, "GameObject_menu/Image_currCeLve"};
    Child<Label> text_celue{this, "GameObject_menu/Image_currCeLve/comText"};
    Child<Image> img_celue{this, "GameObject_menu/Image_currCeLve/Image_backColor"};
    Child<Image> img_celue_sign{this, "GameObject_menu/Image_currCeLve/Image_celue"};
    Child<Object> tran_jiantou{this, "GameObject_menu/Image_currCeLve/Image_jiantou"};
    Child<Image_zhanwei_tansuo_prefab> class_zhanwei{this, "Image_zhanwei_tansuo_prefab"};
};
