// Fuses two heroes of one model: who goes gives the other what it is better at.
#pragma once

#include "game/heroes/HeroRongHe.h"
#include "ui/framework/Shows.h"
#include "ui/framework/bench/comPriceButton.h"

class Panel_HeroRongHe : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadHeroRongHe();

private:
    struct Side {
        Child<Button> slot;
        Child<Image> img_hero;
        Child<Object> tran_none;
        Child<Label> text_msg;
        bool (*fits)(const Hero_save& hObj, const Ref<Hero_save>& partner);
        const char *none, *quXiao, *noneFits;
        Text hId = {};  // empty: nobody yet

        Ref<Hero_save> GetHero() const;
    };

    void Show();
    void ShowSide(Side& side, Side& other);
    void SelectHero(Side& side, const Side& other);
    void ShowZiZhi();
    int ShowCount(const char* path, const char* goods) const;
    std::string GetPinGu(bool hasRongHeJi, bool hasFeiCui) const;
    void DoRongHe(const Action& fusion);

    Side zhu{{this, "one_suicong_zhu"},
             {this, "one_suicong_zhu/Image_heroFace"},
             {this, "one_suicong_zhu/comText"},
             {this, "Image_zhu/comText"},
             HeroManager::CheckCanRongHe_zhu,
             "还未选择主随从",
             "取消选择",
             "主随从要先在队伍里锁定"};
    Side fu{{this, "one_suicong_fu"},         {this, "one_suicong_fu/Image_heroFace"},
            {this, "one_suicong_fu/comText"}, {this, "Image_fu/comText"},
            HeroManager::CheckCanRongHe_fu,   "还未选择融合随从",
            "<color=red>取消选择</color>",    "融合随从要与主随从同一模型，没有锁定、派遣，也不穿装备"};
    bool isUseingFeiCuiBaoZhu = false;

    Child<Object> tran_liu{this, "Image_liu"};
    Child<Button> btn_feicui{this, "Image_feicuibaozhu"};
    Child<Object> tran_feicui{this, "Image_feicuibaozhu/Image_select"};
    Child<Label> text_pinggu{this, "Image_pinggu/comText"};
    Child<comPriceButton> btn_ronghe{this, "comButton_ronghe"};
    Shows<&CunDang::list_HeroSave, &CunDang::list_goods_baoguo> company{this, [this] { Show(); }};
};
