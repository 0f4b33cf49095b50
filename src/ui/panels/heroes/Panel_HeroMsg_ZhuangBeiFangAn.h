// A hero's five sets of equipment: one of them is worn.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class Panel_HeroMsg;

class Panel_HeroMsg_ZhuangBeiFangAn : public BaseMonoBehaviour {
public:
    void LoadZhuangBeiFangAnList(Panel_HeroMsg& class_msg);

private:
    void Rename(Panel_HeroMsg& class_msg, const ZhuangBeiFangAn& fangAn);

    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
};
