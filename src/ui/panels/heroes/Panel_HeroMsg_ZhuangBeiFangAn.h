// A hero's five sets of equipment: one of them is worn.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/framework/Shows.h"

class Panel_HeroMsg_ZhuangBeiFangAn : public Sheet {
public:
    void LoadZhuangBeiFangAnList(const Text& hId_);

private:
    void LoadList();
    void Rename(const ZhuangBeiFangAn& fangAn);

    Text hId;

    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
    Shows<&CunDang::list_HeroZhuangBeiFangAn> sets{this, [this] { LoadList(); }};
};
