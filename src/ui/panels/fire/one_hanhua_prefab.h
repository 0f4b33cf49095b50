// What somebody shouts, for two seconds, where it hides nobody if there is such a place.
#pragma once

#include <vector>

#include "ui/framework/BaseMonoBehaviour.h"

class one_hanhua_prefab : public BaseMonoBehaviour {
public:
    // The rooms that he and all who fight take, on the screen
    void LoadHanHua(std::string_view text, const Rect& speaker, const std::vector<Rect>& all);

private:
    Child<Label> text_hanhua{this, "comText"};
    Child<Object> tran_above{this, "Image_wei_above"};  // the tails, by where it lies
    Child<Object> tran_below{this, "Image_wei_below"};
    Child<Object> tran_left{this, "Image_wei_left"};
    Child<Object> tran_right{this, "Image_wei_right"};
};
