// The prophecy orb: draws a special passive for a hero to dream of.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/framework/bench/comPriceButton.h"
#include "ui/framework/widgets/Pages.h"

class Panel_Hero_YuYanBaoZhu : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadYuYanBaoZhuUse();

private:
    Ref<Hero_save> GetHero() const;
    void Show();
    void LoadHeroShow(const Ref<Hero_save>& hero);
    void LoadMessage(const Ref<Hero_save>& hero);
    void LoadSkillAllList();
    void OpenSkill(const Text& name);
    void SelectSuiCong();
    void DoUse(const Action& prophecy);
    void TiHuan();
    void DoTiHuanSkill();

    Text hId;                            // empty: nobody yet
    Ref<Skill_BeiDong> currBeiDong_new;  // drawn, and not yet taken

    Child<Button> btn_hero{this, "Image_hero"};
    Child<Image> img_hero{this, "Image_hero/Image"};
    Child<Object> tran_name{this, "Image_name"};
    Child<Label> text_name{this, "Image_name/comText"};
    Child<Button> btn_select{this, "Image_heroSelect"};
    Child<Label> text_msg{this, "comText"};
    Child<Label> text_skill_has{this, "Image_skill_has/comText"};
    Child<Label> text_skill_new{this, "Image_skill_new/comText"};
    Child<Label> text_pingbi{this, "comText_pingbi"};
    Child<comPriceButton> btn_use{this, "comButton_use"};
    Child<Button> btn_tihuan{this, "comButton_tihuan"};
    Pages<Text> pages{this, "Scroll View_skillall"};
    Shows<&CunDang::list_HeroSave, &CunDang::list_goods_baoguo, &CunDang::currUserOtherObj> company{this,
                                                                                                    [this] { Show(); }};
};
