// Lets the player pick one of a few passives: an affix, a stance.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class Panel_Goods_CiZhuiSelect : public Sheet {
public:
    // Closed without a choice, it calls nobody back.
    void LoadCiZhuiSelect(const List<Ref<Skill_BeiDong>>& list_cizhui,
                          std::function<void(const Ref<Skill_BeiDong>&)> callback, const std::string& currTitle);

private:
    Child<Label> text_title{this, kTitle};
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
};
