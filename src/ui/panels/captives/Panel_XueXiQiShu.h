// The riding trainer: whoever can't ride the merchant's kind of mount yet may learn it.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/framework/widgets/Pages.h"

class Panel_XueXiQiShu : public Sheet {
public:
    void LoadXueXiQiShu(const std::string& qName_);

private:
    Text qName;  // the mount

    Child<Label> text_showMsg{this, "Image_msg/comText_msg"};
    Child<Image> img_zuoqi{this, "Image_zuoqi"};
    Pages<Ref<Hero_save>> pages{this};
    Shows<&CunDang::list_HeroSave> company{this, [this] { pages.Show(kSamePage); }};
};
