// The company: everyone who travels with the player, and where the party of the current plan stands.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/framework/widgets/Pages.h"
#include "ui/panels/heroes/Image_zhanwei_prefab.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"

class Panel_HeroList : public BaseMonoBehaviour {
public:
    void LoadHeroList();

private:
    void LoadFilters();
    void LoadCompany();
    void LoadZhanWeiShow();  // with the two below
    void LoadLingDaoLiShow();
    void LoadZhuanYeShow();
    bool IsBefore(const Hero_save& one, const Hero_save& other) const;

    // --- What can be done to one of them (HeroListMenu.cpp) ---
    void OpenHero(const Ref<Hero_save>& hObj);
    void OpenToken(const Ref<Hero_save>& hObj);
    void LoadHeroMsgForm(const Ref<Hero>& hObj, const Panel_HeroMsg::Menu& dic_menu);
    void Do(const std::string& key, const Ref<Hero>& hObj);
    void DoShangZhen(const Hero& hObj);
    void DoLiuFang(const Hero& hObj);

    std::string currOrderWay;
    bool isOnlyCurrFangAn = false;

    Child<comButton_withSelect2> class_sort{this, "comButton_withSelect2_sort"};
    Child<comButton_withSelect2> class_zhiye{this, "comButton_withSelect2_zhiye"};
    Child<Label> text_showHeroCount{this, "comText_showHeroCount"};
    Child<Label> text_showCount{this, "comText_showCount"};
    Pages<Ref<Hero_save>> pages{this};
    Child<Button> btn_fangAn{this, "Image_currFangAn"};
    Child<Label> text_fangAn{this, "Image_currFangAn/comText"};
    Child<Button> btn_lingdaoli{this, "Image_lingdaoli"};
    Child<Label> text_lingdaoli{this, "Image_lingdaoli/comText"};
    Child<Image_zhanwei_prefab> class_zhanwei{this, "Image_zhanwei_prefab"};
    Child<Button> btn_order{this, "Image_order"};
    Child<Label> text_order{this, "Image_order/comText"};
    Child<Button> btn_fanwei{this, "Image_fanwei"};
    Child<Label> text_fanwei{this, "Image_fanwei/comText"};
    Child<Button> btn_zhuanye{this, "Image_zhuanye"};
    Child<Object> tran_content_zhuanye{this, "Image_zhuanye/Content"};
    Child<Object> tran_wuZhuanYe{this, "Image_zhuanye/comText_wu"};
    Child<Button> btn_shuoming{this, "Image_xinshoushuoming"};
    Child<Object> tran_shuoming{this, "Image_content_tishi"};
    Shows<&CunDang::currUserObj, &CunDang::list_HeroSave, &CunDang::list_FireFangAn, &CunDang::currFuLuSetModel>
        company{this, [this] { LoadCompany(); }};
};
