// Lets the player pick one of the company. Only the heroes of the page that is shown are built.
#pragma once

#include "ui/framework/widgets/Pages.h"

class Panel_HeroSelect : public BaseMonoBehaviour {
public:
    using Callback = std::function<void(const Ref<Hero>&)>;
    static constexpr const char* kNone = "没有符合条件的随从";  // what an empty list says

    void LoadHeroSelect(const List<Ref<Hero_save>>& list_hero, Callback callback, const std::string& none = kNone);
    void LoadHeroSelect(const std::function<bool(const Hero_save&)>& fits, Callback callback,
                        const std::string& none = kNone);

private:
    Child<comButton_withSelect2> btnGroup_zhongzu{this, "comButton_zhongzu"};
    Child<comButton_withSelect2> btnGroup_pinjie{this, "comButton_pinjie"};
    Child<comButton_withSelect2> btnGroup_other{this, "comButton_other"};
    Pages<Ref<Hero_save>> pages{this};
};
