// The workshops, one for equipment and one for everything else: what the player has recipes for is made there, once or
// for as long as it goes on.
#pragma once

#include "engine/Slider.h"
#include "game/goods/GoodsZhiZao.h"
#include "ui/framework/Shows.h"
#include "ui/framework/bench/comCaiLiao.h"
#include "ui/framework/bench/comGongZuoTai.h"
#include "ui/framework/bench/comPriceButton.h"
#include "ui/framework/widgets/Pages.h"
#include "ui/panels/workshops/PeiFangSamples.h"

class Panel_GoodsZhiZao : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void OnFrame(float seconds) override;
    void LoadZhiZaoByType(const std::string& currTitle);

private:
    void LoadPeiFangList();
    void LoadCurrPeiFangMsg();
    void LoadJinDuShow();
    std::string GetMsg();
    Ref<Goods> GetSample();

    void Choose(Text& current, const std::string& choice);
    void SetCount(int count);
    void DoMove(Action (*carry)(const Action&));
    void Begin(bool isBatch);
    void DoZhiZao();

    ZhiZao GetOrder() const;
    Action GetWork() const;

    Text currGoodsType, currGoodsLevel;
    Ref<PeiFangModel> currPeiFang;  // null: there is none of this kind
    int currCount = 1;
    bool isUseFeiCuiBaoZhu = true;
    PeiFangSamples samples;

    bool isZhiZao = false, isXunHuan = false;  // at work; and on to the next one
    float currTotTime = 0;
    int currJinDu = 0;

    Child<Label> text_title{this, kTitle};
    Child<comGongZuoTai> bench{this, "bench"};
    Child<Button> btn_show{this, "Image_show"};
    Child<comCaiLiao> materials{this, "materials"};
    Child<Button> btn_buqi{this, "comButton_autobuqicailiao"};
    Child<Button> btn_tuihui{this, "comButton_tuihuicailiao"};
    Child<Slider> slider_jindu{this, "comSlider_onlyshow"};
    Child<Image> img_hero{this, "Image_hero"};
    Child<Label> text_showMsg{this, "comText_msg"};
    Child<comButton_withSelect2> class_goodsType{this, "comButton_gType"};
    Child<comButton_withSelect2> class_goodsLevel{this, "comButton_gLevel"};
    Pages<Ref<PeiFangModel>> pages{this};
    Child<Button> btn_count_jian{this, "Image_count_jian"};
    Child<Button> btn_count_set{this, "Image_countSet"};
    Child<Label> text_count_set{this, "Image_countSet/Text"};
    Child<Button> btn_count_jia{this, "Image_count_jia"};
    Child<Button> btn_usefeicuibaozhu{this, "feicuibaozhu"};
    Child<Label> text_usefeicuibaozhu{this, "feicuibaozhu/comText"};
    Child<Button> btn_zhizao_more{this, "comButton_zhizao_more"};
    Child<Label> text_btn_zhizao_more{this, "comButton_zhizao_more/Text"};
    Child<comPriceButton> btn_zhizao_one{this, "comButton_zhizao_one"};
    Shows<&CunDang::currUserObj, &CunDang::currUserOtherObj, &CunDang::list_goods_baoguo, &CunDang::list_HeroSave,
          &CunDang::list_UserSet>
        slot{this, [this] { LoadPeiFangList(); }};
};
