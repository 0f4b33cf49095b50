// Medals for sale: one of each grade for every profession, the better ones only for friends of the region's faction.
#pragma once

#include "game/heroes/Hero_ZhiYeXunZhangManager.h"
#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/framework/Shows.h"
#include "ui/framework/widgets/comButton_withSelect.h"

class Panel_ZhiYeXunZhang_Get : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadZhiYeXunZhang_Get();
    std::optional<YinXiao> OpeningSound() const override { return {}; }

private:
    void LoadShow();
    void TryBuy(const Hero_ZhiYeXunZhangManager::ShangPin& offer);

    Text currShiLi;

    Child<comButton_withSelect2> class_zhiye{this, "comButton_withSelect2"};
    Child<Label> text_showZhongChengDian{this, "Image_shengwang/comText"};
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
    Child<Image> img_laoban{this, "Image_laoban"};
    Child<Label> text_shuoming{this, "Image_msg/comText"};
    Shows<> slot{this, [this] { LoadShow(); }};
};
