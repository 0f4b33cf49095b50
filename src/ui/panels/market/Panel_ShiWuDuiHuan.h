// Somebody who gives warm food for army rations.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/framework/Shows.h"

class Panel_ShiWuDuiHuan : public Sheet {
public:
    void LoadShiWuDuiHuan(const std::string& npcName_, const std::string& npcImgNo);

private:
    void LoadShow();
    void AskDuiHuan(const Ref<ShiWuDuiHuanModel>& exchange);  // how much of it

    Child<Label> text_title{this, kTitle};
    Child<Image> img_changjing{this, "Canvas/com_background_content/Image_changjing"};
    Child<Image> img_npc{this, "Canvas/com_background_content/Image_ren"};
    Child<Label> text_content{this, "Canvas/com_background_content/Image_msg/comText"};
    Child<Label> text_junliang{this, "comText_junliang"};
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};

    std::string npcName;
    Shows<&CunDang::list_goods_baoguo> rations{this, [this] { LoadShow(); }};
};
