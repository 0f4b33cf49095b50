// A profession's medal as a picture: its grade, its profession, and how full it is.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class Image_xunzhang : public BaseMonoBehaviour {
public:
    // In a socket: nothing, a passive for everybody's skills, one of the profession's.
    enum class Gem { 无, 通用, 职业 };
    static std::vector<Gem> GemsOf(const Hero_ZhiYeXunZhang& medal);
    static Color ColorOf(Gem gem);

    void LoadXunZhang(const Hero_ZhiYeXunZhang& medal);

private:
    Child<Image> img_medal{this, ""};
    Child<Label> text_zhiye{this, "comText"};
};
