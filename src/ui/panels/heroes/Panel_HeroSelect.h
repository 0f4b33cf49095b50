// Lets the player pick one of some heroes.
#pragma once

#include "ui/framework/widgets/comButton_withSelect.h"
#include "ui/framework/widgets/com_FenYe_prefab.h"

class Panel_HeroSelect : public BaseMonoBehaviour {
public:
    using Callback = std::function<void(const Ref<Hero>&)>;
    void LoadHeroSelect(const List<Ref<Hero>>& list_hero_, Callback callback_);

private:
    void LoadHeroListShow();
    void LoadPage(const List<Ref<Hero>>& page);

    List<Ref<Hero>> list_hero;
    Callback callback;
    std::string currSortName, currPinJie, currOther;

    Child<comButton_withSelect2> btnGroup_zhongzu{this, "comButton_zhongzu"};
    Child<comButton_withSelect2> btnGroup_pinjie{this, "comButton_pinjie"};
    Child<comButton_withSelect2> btnGroup_other{this, "comButton_other"};
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
    Child<com_FenYe_prefab> class_fenye{this, "com_FenYe_prefab"};
};
