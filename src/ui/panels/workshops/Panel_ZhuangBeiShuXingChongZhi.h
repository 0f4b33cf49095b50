// The legion's forge: an attribute of a piece of equipment melts away, and chance puts another one in its place.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/framework/bench/comGongZuoTai.h"
#include "ui/framework/widgets/comButtonGroup.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_ZhuangBeiShuXingChongZhi : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadZhuangBeiShuXingChongZhi();  // with a bare bench

private:
    void Load();
    void LoadMoShiCount();
    void LoadCurrContent();
    void LoadChongZhi();
    void LoadShuXing(Object& row, const Text& name, int value);
    List<Text> GetShuXingNameList() const;
    void DoSelectZhuangBei();
    void DoChongZhi(const Text& name);
    void OpenTiaoJian(const Text& name);

    Ref<Goods> gObj_zhuangbei;
    List<Text> list_shuxingName;  // the rows, where a roll has changed one; empty: in the order of the sheet

    Child<comGongZuoTai> bench{this, "bench"};
    Child<Button> btn_piece{this, "Image_piece"};
    Child<Label> text_goodsCount{this, "stone/comText"};
    Child<Object> tran_xuanwo{this, "vortex"};
    Child<Label> text_xuanwo{this, "vortex/comText"};
    Child<comButtonGroup> btn_group{this, "comButtonGroup"};
    Child<Object> tran_chongzhi{this, "Image_chongzhicizhui"};
    Child<Object> tran_canget{this, "Image_chongzhicizhui/Image_canget"};
    Child<Label> text_canget{this, "Image_chongzhicizhui/Image_canget/comText"};
    Child<Object> tran_content{this, "Image_chongzhicizhui/Scroll View_chongzhicizhui/Viewport/Content"};
    Child<Label> text_none{this, "Image_chongzhicizhui/Scroll View_chongzhicizhui/comText_none"};
    Child<Object> tran_msg{this, "comScrollText_withborder"};
    Child<comScrollText> text_msg{this, "comScrollText_withborder/comScrollText"};

    Shows<&CunDang::list_goods_baoguo> slot{this, [this] { Load(); }};
};
