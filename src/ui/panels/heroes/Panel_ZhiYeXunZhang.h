// The medal that a hero wears, and those it could wear.
#pragma once

#include "model/Fwd.h"
#include "ui/framework/widgets/Pages.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_ZhiYeXunZhangMsg : public Sheet {
public:
    // With a callback the medal can be taken off, which it then hears.
    void LoadZhiYeXunZhangMsg(const Ref<Hero_ZhiYeXunZhang>& xObj, std::function<void()> callback = {});
    std::optional<YinXiao> OpeningSound() const override { return {}; }

private:
    Child<comScrollText> text_msg{this, "Image_msg/comScrollText"};
    Child<Button> tran_del{this, "comButton_xiezai"};
};

class Panel_ZhiYeXunZhang_Select : public BaseMonoBehaviour {
public:
    using XunZhang = Ref<Hero_ZhiYeXunZhang>;
    // What the hero can wear of those that nobody has on.
    void LoadZhiYeXunZhangSelect(const Hero& hero, std::function<void(const XunZhang&)> callback);
    std::optional<YinXiao> OpeningSound() const override { return {}; }

private:
    Pages<XunZhang> pages{this};
};
