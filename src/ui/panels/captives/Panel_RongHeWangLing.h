// Undead who give themselves up for another one: its model, or one of its passives.
#pragma once

#include "game/heroes/HeroWangLing.h"
#include "ui/framework/bench/comPriceButton.h"
#include "ui/panels/heroes/Panel_RongHe.h"

class Panel_RongHeWangLing : public Panel_RongHe {
public:
    Panel_RongHeWangLing();
    void LoadRongHeWangLing();

protected:
    // What differs between both.
    struct Way {
        Side zhu;
        HeroManager::RongHeWangLing (*fuse)(const Ref<Hero_save>& zhu, const Ref<Hero_save>& fu);
        std::string (*foresee)(const Hero_save& zhu, const Hero_save& fu);
        std::string (*describe)(const Hero& hObj);
        bool isTable;  // what it is good for is a list of figures
    };
    explicit Panel_RongHeWangLing(const Way& way);

private:
    void Show() override;
    void Chosen() override { result = ""; }
    std::string GetOther(const Hero& hObj) const override { return way.describe(hObj); }
    std::string GetPinGu(const HeroManager::RongHeWangLing& fusion) const;

    static const Way kMoXing;
    const Way& way;
    std::string result;  // of the last fusion, until somebody else is chosen

    Child<Object> tran_pingGu{this, "Image_pinggu/Scroll View/Viewport/Content"};
    Child<comPriceButton> btn_doronghe{this, "comButton_ronghe"};
    Shows<&CunDang::list_HeroSave, &CunDang::list_goods_baoguo> company{this, [this] { Show(); }};
};

class Panel_RongHeWangLing103 : public Panel_RongHeWangLing {
public:
    Panel_RongHeWangLing103();

private:
    static const Way kBeiDong;
};
