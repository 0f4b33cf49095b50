// The book of recipes that churches teach out of, for gold.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/framework/widgets/Pages.h"

class Panel_PeiFangXueXi : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadPeiFangXueXi();

private:
    void LoadPeiFangList();
    void LoadPeiFang(Object& cell, const PeiFangModel& peiFang);
    void OpenPeiFang(const PeiFangModel& peiFang, const Ref<Goods>& sample);

    Child<Image> img_host{this, "Image_host"};
    Child<comButtonGroup> class_type{this, "comButtonGroup"};
    Child<Label> text_showMoney{this, "comText_showmoney"};
    Pages<Ref<PeiFangModel>> pages{this};
    Shows<&CunDang::currUserObj, &CunDang::currUserOtherObj> slot{this, [this] { LoadPeiFangList(); }};
};
