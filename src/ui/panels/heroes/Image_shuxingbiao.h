// A hero's attributes as a table: what he strikes and guards with, by element, and below it all else that he has.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class Image_shuxingbiao : public BaseMonoBehaviour {
public:
    void LoadShuXing(const Hero& hObj);

private:
    Child<Object> tran_yuansu{this, "Image_yuansu/Image_lie"};
    Child<Object> tran_fuzhu{this, "Image_fuzhu"};
};
