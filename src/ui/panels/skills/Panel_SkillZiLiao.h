// The book of skills: every skill there is, by kind, category and keyword. Beside the one that is open stand some of
// those who have it.
#pragma once

#include "game/skills/SkillChuChu.h"
#include "ui/framework/widgets/Pages.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_SkillZiLiao : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadSkillZiLiao();

private:
    void LoadSort(const std::string& sort);
    void LoadSkillTypeBySkillSort();
    void LoadSkillList(PageToShow page = kFirstPage);
    void LoadSkillMsgCurr();
    Ref<Skill_ChuChu> FindLaiYuan() const;  // of the open one; null: nobody is known to have it
    void LoadLaiYuan(const Ref<Skill_ChuChu>& found);
    void SetKey(const std::string& key);
    void ZhaiLu();

    std::string currSkillSort, currSkillType, currKey;
    Text currSkillName;
    SkillManager::ChuChuList list_chuchu;

    Child<comButtonGroup> btn_group_sort{this, "comButtonGroup"};
    Child<comButton_withSelect2> class_type{this, "comButton_withSelect2"};
    Child<Button> btn_key{this, "Image_key"};
    Child<Label> text_key{this, "Image_key/comText"};
    Child<Button> btn_chongzhi{this, "Image_chongzhi"};
    Pages<Text> pages{this};
    Child<Image> img_skill{this, "Image_skill"};
    Child<comScrollText> text_showSkill{this, "comScrollText_withborder/comScrollText"};
    Child<Object> tran_laiyuan{this, "Content_laiyuan"};
    Child<Label> text_laiyuan{this, "comText_laiyuan"};
    Child<Button> tran_skillChuChu{this, "comButton_guaiwumsg"};
    Child<Button> btn_zhailuskillchuchu{this, "Image_zhailu"};
};

// All of those who have a skill, each in its land.
class Panel_SkillZiLiao_ChuChu : public Sheet {
public:
    void LoadSkillZiLiaoChuChu(const Skill_ChuChu& cObj);

private:
    void LoadLaiYuan(Object& cell, const Skill_ChuChu_Record& record);

    Child<Image> img_skill{this, "Image_skill"};
    Child<comScrollText> text_show{this, "comScrollText_withborder/comScrollText"};
    Pages<Ref<Skill_ChuChu_Record>> pages{this};
};
