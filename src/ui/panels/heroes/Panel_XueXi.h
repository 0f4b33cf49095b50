// Teachers: one of the party learns something for gold. What is taught makes the difference.
#pragma once

#include "model/Fwd.h"
#include "ui/framework/widgets/comScrollText.h"
#include "ui/panels/main/Panel_Main.h"

class Panel_XueXi : public BaseMonoBehaviour {
public:
    struct Lesson {
        const char* kind;  // "技能", "专业"
        const char* rule;  // for whom it is
        int step;          // of the guide, which asks for it
    };

    void OnCreate() override;
    void LoadXueXi(Panel_Main& class_main_);

protected:
    explicit Panel_XueXi(const Lesson& lesson) : lesson(lesson) {}

    virtual List<Text> GetOffer(const Hero_save& hero) = 0;
    virtual void FillCell(Object& cell, const Text& name) = 0;
    virtual std::string GetPicture(const Text& name) = 0;
    virtual std::string GetShowName(const Text& name) = 0;
    virtual std::string Describe(const Hero_save& hero, const Text& name) = 0;
    virtual Action Learn(const Hero_save& hero, const Text& name) = 0;
    virtual std::string Praise(const Text& name) = 0;  // what the hero now can

private:
    void LoadTopMsg();
    void LoadHeroList();
    void LoadOffer();
    void LoadCurrMsg();
    void TryLearn();

    const Lesson& lesson;
    Panel_Main* class_main = nullptr;
    Ref<Hero_save> currHeroObj;
    Text currName;  // of what was chosen

    Child<Label> text_show_msg{this, "Image_msg/comText"};
    Child<Image> img_showHeroFace{this, "Image_heroFace/Image"};
    Child<Image> img_show{this, "Image_show"};
    Child<comScrollText> text_show_skill{this, "comScrollText_withborder/comScrollText"};
    Child<Object> tran_content_skill{this, "Scroll View_skill/Viewport/Content"};
    Child<Object> tran_content_hero{this, "Scroll View_hero/Viewport/Content"};
    Child<Button> tran_btn_xuexi{this, "comButton_xuexi"};
    Shows<&CunDang::currUserObj, &CunDang::list_HeroSave> party{this, [this] {
                                                                    LoadTopMsg();
                                                                    LoadHeroList();
                                                                }};
};

// Active skills of the hero's profession.
class Panel_Skill_XueXi : public Panel_XueXi {
public:
    Panel_Skill_XueXi();

private:
    List<Text> GetOffer(const Hero_save& hero) override;
    void FillCell(Object& cell, const Text& name) override;
    std::string GetPicture(const Text& name) override;
    std::string GetShowName(const Text& name) override;
    std::string Describe(const Hero_save& hero, const Text& name) override;
    Action Learn(const Hero_save& hero, const Text& name) override;
    std::string Praise(const Text& name) override;
};

// A trade, in place of the one that the hero has.
class Panel_ZhuanYe_XueXi : public Panel_XueXi {
public:
    Panel_ZhuanYe_XueXi();

private:
    List<Text> GetOffer(const Hero_save& hero) override;
    void FillCell(Object& cell, const Text& name) override;
    std::string GetPicture(const Text& name) override;
    std::string GetShowName(const Text& name) override;
    std::string Describe(const Hero_save& hero, const Text& name) override;
    Action Learn(const Hero_save& hero, const Text& name) override;
    std::string Praise(const Text& name) override;
};
