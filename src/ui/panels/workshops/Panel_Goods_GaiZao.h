// The reforgers' workshop: one attribute or one affix of a piece of equipment gives way to another.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/framework/bench/comGongZuoTai.h"
#include "ui/framework/widgets/comButtonGroup.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_Goods_GaiZao : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadGoodsGaiZao();  // with a bare bench

private:
    void Load();
    void LoadShowMsg();  // the two prices
    void LoadByType();
    void LoadGaiZao();
    void DoZhuangBeiSelect();
    void ChongZhiShuXing(const Text& name);
    void ChongZhiCiZhui(const Ref<Skill_BeiDong>& ciZhui);
    void Changed(const std::string& rowName);

    Ref<Goods> gObj_select;
    List<Text> list_shuxingName;  // the rows: what has come stands where the old one stood

    Child<Button> btn_shuoming{this, "Image_shuoming"};
    Child<comGongZuoTai> bench{this, "bench"};
    Child<Button> tran_zhuangbei{this, "Image_piece"};
    Child<Label> text_money{this, "money/comText"};
    Child<Label> text_crystal{this, "crystal/comText"};
    Child<comButtonGroup> btn_group_type{this, "comButtonGroup"};
    Child<Object> tran_content_gaizao{this, "Image_content_gaizao"};
    Child<Object> tran_shuxing{this, "Image_content_gaizao/Viewport/Content/shuxing"};
    Child<Object> tran_cizhui{this, "Image_content_gaizao/Viewport/Content/cizhui"};
    Child<Label> text_none{this, "Image_content_gaizao/comText_none"};
    Child<Object> tran_content_zhuangbeimsg{this, "Image_content_msg"};
    Child<comScrollText> text_msg{this, "Image_content_msg/comScrollText"};

    Shows<&CunDang::list_goods_baoguo, &CunDang::currUserObj> slot{this, [this] { Load(); }};
};
