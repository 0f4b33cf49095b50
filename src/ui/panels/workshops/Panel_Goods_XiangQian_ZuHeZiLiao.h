// What gems give by themselves, and what their colours give together.
#pragma once

#include "ui/framework/bench/comKongWeiLian.h"
#include "ui/framework/widgets/Pages.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_Goods_XiangQian_ZuHeZiLiao : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadGoodsXiangQianZiLiao();

private:
    void LoadSkillList(const std::string& type);
    void LoadCurrSkillMsg();

    std::string currType;
    Ref<Skill_BeiDong> currSkillBeiDong;

    Child<comKongWeiLian> gems{this, "Image_zuhe"};
    Child<comScrollText> text_msg{this, "comScrollText"};
    Child<comButtonGroup> btn_group_type{this, "comButtonGroup"};
    Pages<Ref<Skill_BeiDong>> pages{this};
};
