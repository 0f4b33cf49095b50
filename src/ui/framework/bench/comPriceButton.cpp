#include "ui/framework/bench/comPriceButton.h"

#include "core/Numbers.h"

const Register<comPriceButton> registered;

void comPriceButton::LoadAction(const Action& action, std::function<void()> tap, const std::string& text) {
    Image& image = GetObject().Get<Image>();
    if (picture.empty()) picture = image.PicturePath();
    const bool isRefused = !action.GetRefusal().empty();
    image.SetPicture(isRefused ? "look/button_off" : picture);

    if (!text.empty()) text_do->SetText(text);
    std::string price;
    for (const Cost& cost : action.GetCosts()) price += Str(price.empty() ? "" : " · ", cost.name, " ", cost.needed);
    text_price->SetText(price);
    text_price->GetObject().SetActive(!price.empty());
    MyOnClick(GetObject(), [=, this, tap = std::move(tap)] {
        if (const std::string why = action.GetRefusal(); !why.empty()) return OpenWaringForm(why);
        tap();
    });
}
