// A button with the price of what it does. While something is in the way it is grey, and `tap` tells what.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class comPriceButton : public BaseMonoBehaviour {
public:
    // `tap` asks, or does it at once: [=, this] { AskAndDo("…", action); }
    void LoadAction(const Action& action, std::function<void()> tap, const std::string& text = "");

    // A <costbutton>: the thing that a line's own button takes, and how many.
    static void LoadCost(Object& button, const Action& action, std::function<void()> tap);

    bool goods = true;  // false where a row of materials shows them

private:
    std::string picture;  // the one that the layout gave it

    Child<Label> text_do{this, "Text"};
    Child<Label> text_price{this, "comText_price"};
};
