// The rare monsters that the player knows, each in its region.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/framework/widgets/Pages.h"

class Panel_XiYouList : public BaseMonoBehaviour {
public:
    void LoadXiYouList();

private:
    Child<comButton_withSelect2> class_map{this, "comButton_withSelect2"};
    Pages<Ref<HXiYouModel>> pages{this};
    Shows<&CunDang::list_xiyou, &CunDang::currUserOtherObj> known{this, [this] { pages.Show(kSamePage); }};
};
