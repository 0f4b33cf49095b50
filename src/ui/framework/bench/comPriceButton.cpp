#include "ui/framework/bench/comPriceButton.h"

#include "catalogues/Goods_BaseManager.h"
#include "core/Tints.h"
#include "game/player/Action.h"

const auto registered = Register<comPriceButton>().Value("goods", &comPriceButton::goods);

void comPriceButton::LoadAction(const Action& action, std::function<void()> tap, const std::string& text) {
    Image& image = GetObject().Get<Image>();
    if (picture.empty()) picture = image.PicturePath();
    const bool isRefused = !action.GetRefusal().empty();
    image.SetPicture(isRefused ? "look/button_off" : picture);

    if (!text.empty()) text_do->SetText(text);
    std::string price;
    for (const Cost& cost : action.GetCosts())
        if (goods || cost.name == "金币" || !Goods_BaseManager::CreateGoodsBaseByName_base(cost.name))
            price += Str(price.empty() ? "" : " · ", cost.name, " ", cost.needed);
    text_price->SetText(price);
    text_price->GetObject().SetActive(!price.empty());
    MyOnClick(GetObject(), std::move(tap));
}

void comPriceButton::LoadCost(Object& button, const Action& action, std::function<void()> tap) {
    const Cost cost = action.GetCosts().back();
    button.Get<Image>("Image_goods").SetPicture("Piece/" + cost.name);
    button.Get<Label>("comText").SetText(Str(Tinted(cost.held < cost.needed ? "red" : "#4A2A12", cost.needed)));
    MyOnClick(button, std::move(tap));
}
