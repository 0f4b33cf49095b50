// The player's assembled skills, with which battles are tried out.
#pragma once

#include "engine/InputField.h"
#include "ui/framework/Shows.h"
#include "ui/framework/widgets/comDropdown.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_Test_skill_zuzhuang : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadSkillZuZhuang();

private:
    void LoadSkillList();
    Ref<Skill_ZuZhuang> GetSelected() const;
    void DelSkill();
    void UpdateSkill();

    Text currZId;  // the chosen one: the first, if there was none

    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
    Child<Button> btn_del{this, "comButton_del"};
    Child<Button> btn_update{this, "comButton_update"};
    Child<Button> btn_add{this, "comButton_add"};
    Child<comScrollText> text_show{this, "comScrollText_withborder/comScrollText"};

    Shows<&CunDang::list_SkillZuZhuang> skills{this, [this] { LoadSkillList(); }};
};

// A new one.
class Panel_Test_skill_zuzhuang_add : public BaseMonoBehaviour {
public:
    std::optional<YinXiao> OpeningSound() const override { return {}; }
    void OnCreate() override;
    void LoadSkillZuZhuangAdd();

private:
    void SetSkill(const Ref<Skill_ZhuDong>& skill);  // and proposes a name for it
    void LoadSkillShow();

    Ref<Skill_ZhuDong> currSkill;
    int currLevel = 0;

    Child<comDropdown> drop_level{this, "comDropdown"};
    Child<Button> btn_skill{this, "Image_skill"};
    Child<Label> text_skill{this, "Image_skill/comText"};
    Child<InputField> input_name{this, "comInputField"};
    Child<Button> btn_tijiao{this, "comButton"};
    Child<comScrollText> text_show{this, "comScrollText_withborder/comScrollText"};
};
