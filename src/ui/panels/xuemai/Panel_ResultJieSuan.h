// The end of a bloodline trial: how far it came, and what its model has of it.
#pragma once

#include "ui/framework/widgets/comScrollText.h"

class Panel_ResultJieSuan : public BaseMonoBehaviour {
public:
    std::optional<YinXiao> OpeningSound() const override { return {}; }
    void LoadResultJieSuan();

private:
    Child<Object> tran_jindu{this, "Image_jindu"};
    Child<Image> img_heroFace{this, "Image_heroFace"};
    Child<comScrollText> text_showResult{this, "comScrollText"};
    Child<Button> btn_end{this, "comButton_end"};
};
