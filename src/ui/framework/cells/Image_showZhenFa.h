// A small picture of a formation: four rows of five cells, with its own marked.
#pragma once

#include "model/Fwd.h"
#include "ui/framework/BaseMonoBehaviour.h"

class Image_showZhenFa : public BaseMonoBehaviour {
public:
    void LoadShowZhenFa(const List<Ref<ZuoBiao>>& list_zuobiao);

private:
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
};
