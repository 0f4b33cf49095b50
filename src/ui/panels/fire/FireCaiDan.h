// What the player does in battle: battle items, legion skills, the potion.
#pragma once

#include "battle/Fire.h"
#include "ui/framework/BaseMonoBehaviour.h"

class FireCaiDan : public BaseMonoBehaviour {
public:
    void LoadCaiDan(Fire& battle);
    void LoadShow();  // when spirit, cooldowns, items or the potion have changed

private:
    void LoadXuePingShow();
    void LoadDaoJuList();
    void LoadJunTuanSkillList();

    Fire* fire = nullptr;
    std::string shownSkills, shownDaoJu;  // what the cells were made for

    Child<Object> tran_daoju_content{this, "Content_daoju"};
    Child<Object> tran_juntuanSkill_content{this, "Scroll View_menu/Viewport/Content"};
    Child<Button> btn_xueping{this, "comSlider_xueping"};
    Child<Object> slider_xueping{this, "comSlider_xueping/Image_fill"};
    Child<Label> text_xueping_name{this, "comSlider_xueping/comText"};
    Child<Label> text_xueping_precent{this, "comSlider_xueping/comText_baifenbi"};
};
