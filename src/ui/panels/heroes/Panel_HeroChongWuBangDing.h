// Binds beasts to the company's hunters: each has one, which fights beside it.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/framework/widgets/Pages.h"

class Panel_HeroChongWuBangDing : public BaseMonoBehaviour {
public:
    void LoadHeroChongWuBangDing();

private:
    void LoadOne(Object& row, const Ref<Hero_save>& hunter);
    void OpenHunter(const Ref<Hero_save>& hunter);
    void SelectPet(const Ref<Hero_save>& hunter);
    void ReleasePet(const Ref<Hero_save>& hunter, const Ref<Hero_save>& pet);
    void Changed(const std::string& refusal);

    Pages<Ref<Hero_save>> pages{this};
    Shows<&CunDang::list_HeroSave> heroes{this, [this] { pages.Show(kSamePage); }};
};
