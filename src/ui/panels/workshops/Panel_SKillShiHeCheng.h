// Skill stones of one skill turn into stones of other skills, three and a strengthening stone for each.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/framework/bench/comPriceButton.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_SKillShiHeCheng : public Sheet {
public:
    void OnCreate() override;
    void LoadSkillShiHeCheng(const Text& goodsName, const Text& skillName);

private:
    void LoadShowMsg();
    void DoHeCheng();
    std::string GetResultShow(const List<Ref<Goods>>& made) const;

    Text currGName_skill, currSkillName;
    int currCount_pici = 1;

    Child<Label> text_show{this, "Image_msg/comText_show"};
    Child<Button> btn_setCount{this, "Image_msg/row/comButton_setCount"};
    Child<comPriceButton> btn_doHeCheng{this, "Image_msg/row/comButton_doHeCheng"};
    Child<comScrollText> text_showResult{this, "comScrollText_withborder/comScrollText"};

    Shows<&CunDang::list_baoshi_cangku> box{this, [this] { LoadShowMsg(); }};
};
