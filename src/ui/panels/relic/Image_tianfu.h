// The main hero's talents: three trees of five tiers, of which each gives one. Points come from the relic.
#pragma once

#include "model/Fwd.h"
#include "ui/framework/widgets/comButtonGroup.h"

class Image_tianfu : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadTianFu();

private:
    using Talent = Ref<Skill_BeiDong>;

    void LoadTianFuList();
    void LoadCurrSkillMsg();
    void Activate();
    void Cancel();
    void SwitchFrom(const Text& holder);
    void Reset();
    void Changed();  // saves and shows it

    std::string currTianFuType;
    List<Talent> list_beidong;
    Talent currSelectSkillObj;

    Child<comButtonGroup> btn_group_tianfu{this, "comButtonGroup"};
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
    Child<Label> text_showCount{this, "comText_showTianFuDian"};
    Child<Label> text_showMsg{this, "comText_msg"};
    Child<Button> tran_btn_do{this, "comButton_do"};
    Child<Label> text_btn_do{this, "comButton_do/Text"};
    Child<Button> btn_clearall{this, "Image_clearall"};
};
