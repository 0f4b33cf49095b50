// Whoever sells equipment unseen: the kinds that can be had, and what the player thinks of luck.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/framework/Shows.h"

class Panel_DuBoZhuangBei : public BaseMonoBehaviour {
public:
    void LoadDiJingShangRen(const std::string& npcImage);

private:
    void Load();
    void TryGouMai(const Ref<Goods>& offer);
    void GouMai(const Ref<Goods>& offer, int count);

    Child<Label> text_showMoney{this, "Image_msg/comText_showMoney"};
    Child<Image> img_show{this, "Image_msg/Image_npcFace"};
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};

    Shows<&CunDang::list_goods_baoguo, &CunDang::currUserObj> slot{this, [this] { Load(); }};
};
