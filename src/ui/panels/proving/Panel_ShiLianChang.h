// The way to all that can be tried out.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class Panel_ShiLianChang : public BaseMonoBehaviour {
public:
    void OnCreate() override;

private:
    Child<Button> btn_fire{this, "Image_fire"};
    Child<Button> btn_test{this, "Image_test"};
    Child<Button> btn_skill{this, "Image_skill"};
    Child<Button> btn_zhuangbei{this, "Image_zhuangbei"};
    Child<Button> btn_close{this, kClose};
};
