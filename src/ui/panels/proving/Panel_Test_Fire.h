// The battle simulator: two sides of test heroes, whose skills the player chooses.
#pragma once

#include "battle/CeShi.h"
#include "ui/framework/Shows.h"
#include "ui/framework/widgets/comButtonGroup.h"
#include "ui/framework/widgets/comDropdown.h"

// Holds settings and a selection, but no heroes: those are in currCunDang and are read from there
// at each drawing.
class Panel_Test_Fire : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadTestFire();  // with everything at its default

private:
    // Needs currGuiMo and both DuiWu to be set, and has to run again whenever one of them changes.
    void CreateHeroList();
    // The side is only text for the display. The DuiWu must be a member, as it is written to
    // later, when the other panel submits.
    void SetDuiWu(const char* side, CeShi::DuiWu& duiWu);
    void BeginFire();

    void LoadSides();
    void LoadHeroList(Object& content, const List<Ref<Hero>>& heroes);
    // Copes with a selected id that is in neither list, by showing a hint in place of the skills.
    void LoadSkillList();
    // The place counts from 0 and may be past the hero's last skill.
    void LoadSkill_zhudong(Object& cell, const Ref<Hero>& hero, size_t place);
    void LoadSkill_beidong(Object& cell, const Ref<Hero>& hero, size_t place);

    // Hold the labels of the widgets, such as "3V3" and "主动技能", and are compared and parsed as
    // such.
    std::string currGuiMo, currShowType;
    CeShi::DuiWu duiWu_di, duiWu_wo;
    Text currSelectHeroId;  // of either side; a hero who is gone is none

    Child<comDropdown> drop_guimo{this, "comDropdown_guimo"};
    Child<Button> btn_msg_di{this, "heroMsg_di"};
    Child<Label> btn_msg_text_di{this, "heroMsg_di/comText"};
    Child<Button> btn_msg_wo{this, "heroMsg_wo"};
    Child<Label> btn_msg_text_wo{this, "heroMsg_wo/comText"};
    Child<Button> btn_clear_all{this, "comButton_zhikong"};
    Child<Button> btn_auto_all{this, "comButton_autoFenPai"};
    Child<Object> tran_content_di{this, "Scroll View_di/Viewport/Content"};
    Child<Object> tran_content_wo{this, "Scroll View_wo/Viewport/Content"};
    Child<Button> btn_fire{this, "Image_fire"};
    Child<Button> btn_skilledit{this, "Image_skilledit"};
    Child<Label> text_showMsg{this, "Image_currHero/comText_showName"};
    Child<comButtonGroup> btn_showType{this, "Image_currHero/comButtonGroup"};
    Child<Object> tran_content_skill{this, "Image_currHero/Scroll View_skill/Viewport/Content"};
    Child<Label> text_showSkillCount{this, "Image_currHero/comText_skillCount"};
    Child<Button> btn_clear_curr{this, "Image_currHero/comButton_clear"};
    Child<Button> btn_auto_curr{this, "Image_currHero/comButton_auto"};

    // Bound to the lists and not to the fields above, so a change of currShowType or
    // currSelectHeroId has to call Draw itself.
    Shows<&CunDang::list_test_di, &CunDang::list_test_wo, &CunDang::list_SkillZuZhuang> heroes{this,
                                                                                               [this] { LoadSides(); }};
};

// What the heroes of one side have in common.
class Panel_Test_Fire_hero : public BaseMonoBehaviour {
public:
    // The empty value means that this panel names no sound for its opening.
    std::optional<YinXiao> OpeningSound() const override { return {}; }
    void OnCreate() override;
    // The callback receives a new DuiWu; the one passed in is only read while loading.
    void LoadTestFireHero(const std::string& currMuBiao, const CeShi::DuiWu& duiWu,
                          std::function<void(const CeShi::DuiWu&)> callback);

private:
    Child<Label> text_currMuBiao{this, "Image_showMuBiao/comText"};
    // The one dropdown here that OnCreate fills.
    Child<comDropdown> drop_zhiye{this, "comDropdown_zhiye"};
    Child<comDropdown> drop_type{this, "comDropdown_type"};
    Child<comDropdown> drop_level{this, "comDropdown_level"};
    Child<comDropdown> drop_pinjie{this, "comDropdown_pinjie"};
    Child<Button> btn_tijiao{this, "comButton_tijiao"};
};
