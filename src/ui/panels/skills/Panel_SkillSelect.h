// Lets the player pick one of some skills, which are all of one kind.
#pragma once

#include <tuple>

#include "ui/framework/widgets/Pages.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_SkillSelect : public BaseMonoBehaviour {
public:
    std::optional<YinXiao> OpeningSound() const override { return {}; }
    template <class Skill>
    using Callback = std::function<void(const Ref<Skill>&)>;

    void LoadSkillSelect_zhudong(const List<Ref<Skill_ZhuDong>>& list_skill_, Callback<Skill_ZhuDong> callback_,
                                 const std::string& currTitle);
    // currSkillType_: the category that is shown first.
    void LoadSkillSelect_beidong(const List<Ref<Skill_BeiDong>>& list_skill_, Callback<Skill_BeiDong> callback_,
                                 const std::string& currTitle, const std::string& currSkillType_ = "全部");
    void LoadSkillSelect_juntuan(const List<Ref<Skill_JunTuan>>& list_skill_, Callback<Skill_JunTuan> callback_,
                                 const std::string& currTitle);

private:
    template <class Skill>
    void Load(Pages<Ref<Skill>>& pages, const List<Ref<Skill>>& list, Callback<Skill> callback,
              const std::string& title, const char* types, const std::string& type);
    template <class Skill>
    void LoadFilters(Pages<Ref<Skill>>& pages, const char* types, const std::string& type);

    std::string currKey;
    std::tuple<Ref<Skill_ZhuDong>, Ref<Skill_BeiDong>, Ref<Skill_JunTuan>> selected;  // last, also when it isn't listed

    Child<Label> text_title{this, kTitle};
    Child<comButton_withSelect2> class_skillType{this, "comButton_withSelect2_sort"};
    Child<comButton_withSelect2> class_zhiye{this, "comButton_withSelect2_zhiye"};
    Child<Button> btn_key{this, "comButton_key"};
    Child<Label> text_btn_key{this, "comButton_key/Text"};
    Pages<Ref<Skill_ZhuDong>> zhuDong{this};  // one list area, for the kind that was asked for
    Pages<Ref<Skill_BeiDong>> beiDong{this};
    Pages<Ref<Skill_JunTuan>> junTuan{this};
    Child<comScrollText> text_show{this, "comScrollText_withborder/comScrollText"};
};

// The passives that a hero keeps to dream of: five places, of which some are empty.
class Panel_FeiCuiSkillList : public Sheet {
public:
    void LoadFeiCuiSkillList(const std::string& feicuiSkillStr,
                             std::function<void(const Ref<Skill_BeiDong>&)> callback);
    // Another dream comes in the present one's place, which is lost unless it has been kept: the player is asked first.
    static void AskToKeep(BaseMonoBehaviour& panel, const Ref<Hero_save>& hero, std::function<void()> kept,
                          std::function<void()> notKept);

private:
    Child<Label> text_showCount{this, "comText_showCount"};
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
};
