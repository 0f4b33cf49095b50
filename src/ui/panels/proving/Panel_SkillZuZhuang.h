// Fits enhancements into an active skill.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_SkillZuZhuang : public BaseMonoBehaviour {
public:
    using Callback = std::function<void(const Ref<Skill_ZhuDong>&)>;

    // Changes the skill itself. Up to three commands, each with what its button says: "清除重选" empties all places,
    // "提交结果" hands back a fresh skill with what was chosen.
    void LoadSkillZuZhuang(const Ref<Skill_ZhuDong>& currSObj_, const OrderedMap<std::string>& dic_menu,
                           Callback callback_);

private:
    void LoadSkillBeiDongList();
    void DoClickEvent(const std::string& menuName);
    void SelectSkill();

    Ref<Skill_ZhuDong> currSObj;
    Callback callback;

    Child<Object> btn_menu1{this, "comButton1"};
    Child<Object> btn_menu2{this, "comButton2"};
    Child<Object> btn_menu3{this, "comButton3"};
    Child<Object> tran_content_beidong{this, "Scroll View_beidong/Viewport/Content"};
    Child<comScrollText> text_show{this, "comScrollText_withborder/comScrollText"};

    Shows<&CunDang::list_SkillZuZhuang> skill{this, [this] { LoadSkillBeiDongList(); }};
};
