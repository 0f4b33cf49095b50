// The parchment at the foot of the battle: the log's newest line and the unit that is chosen, or more lines.
#pragma once

#include "battle/Fire.h"
#include "ui/framework/BaseMonoBehaviour.h"

class FireMuBiao : public BaseMonoBehaviour {
public:
    void LoadMuBiao(Fire& battle);
    void Select(UnitId unit);  // nobody: the panel is empty
    UnitId Selected() const {
        const Unit* unit = GetUnit();
        return unit ? unit->id : UnitId();
    }
    void LoadShow();                      // the chosen unit as it is now
    void LoadCurrSelectHero_skillShow();  // its skills and their cooldowns

    void OnFrame(float seconds) override;

private:
    void LoadRiZhi();
    const Unit* GetUnit() const { return fire ? fire->board.Watched() : nullptr; }

    Fire* fire = nullptr;
    float cooldownsAt = 0;                   // the second of the battle that they show
    float read = 0;                          // seconds that the log's lines have stood there
    std::vector<Ref<Skill_ZhuDong>> skills;  // that are shown; null: the normal attack

    Child<Button> btn_selectMsg{this, ""};
    Child<Label> text_riZhi{this, "comText_rizhi"};
    Child<Object> tran_riZhi_duo{this, "Content_rizhi_duo"};
    Child<Label> text_showHeroMsg1{this, "comText1"};
    Child<Label> text_showHeroMsg2{this, "comText2"};
    Child<Label> text_showHeroStat{this, "Image_stat/comText"};
    Child<Button> btn_showHeroState{this, "Image_stat"};
    Child<Button> btn_showGongGongBianLiang{this, "Image_gonggong"};
    Child<Object> tran_showSkill_content{this, "Scroll View_zhudong/Viewport/Content"};
};
