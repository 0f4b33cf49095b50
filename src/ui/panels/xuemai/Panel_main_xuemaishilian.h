// The hall of the bloodline trial: models that can be improved, what their points buy, and the two ways to earn more.
#pragma once

#include "model/Fwd.h"
#include "ui/framework/Shows.h"
#include "ui/framework/bench/comPriceButton.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_main_xuemaishilian : public BaseMonoBehaviour {
public:
    void LoadXueMaiShiLian();

private:
    void LoadShow();
    void LoadModelList();
    void LoadCurrModelMsg();
    void LoadCurrJiFenDuiHuanList();
    void DuiHuan(const Text& key, int cost);
    void TellTiSheng(const Text& key);
    void DoShiLian();
    void DoJinHua();

    Text currModelName;  // empty: none is chosen

    Child<Object> tran_content_model{this, "Scroll View_model/Viewport/Content"};
    Child<Image> img_model{this, "Image_model_msg/Image_heroFace"};
    Child<Object> tran_zizhi{this, "Image_model_msg/Image_zizhi"};
    Child<Object> tran_shuxing{this, "Image_model_msg/Image_shuxing"};
    Child<comScrollText> text_showModelMsg{this, "Image_model_msg/comScrollText"};
    Child<Object> tran_content{this, "Scroll View_duihuan/Viewport/Content"};
    Child<Label> text_none{this, "Scroll View_duihuan/comText_none"};
    Child<comPriceButton> btn_xuemaijinhua{this, "comButton_xuemaijinhua"};
    Child<Button> btn_tiaozhanshilian{this, "comButton_tiaozhanshilian"};
    Shows<&CunDang::list_model_jinhua> models{this, [this] { LoadShow(); }};
};
