// Teachers: one of the party learns something for gold. What is taught makes the difference.
#pragma once

#include "model/Fwd.h"
#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/framework/Shows.h"
#include "ui/framework/bench/comPriceButton.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_XueXi : public BaseMonoBehaviour {
public:
    struct Lesson {
        const char* kind;  // "技能", "专业"
        const char* none;  // told while nothing is chosen
        const char* rule;  // for whom it is
        int step;          // of the guide, which asks for it
        List<Text> (*offerTo)(const Hero_save& hero);
        void (*fillCell)(Object& cell, const Text& name);
        std::string (*picture)(const Text& name);
        std::string (*shownName)(const Text& name);
        std::string (*describe)(const Hero_save& hero, const Text& name);
        Action (*learn)(const Hero_save& hero, const Text& name);
        std::string (*praise)(const Text& name);  // what the hero now can
    };

    void OnCreate() override;
    void LoadXueXi();

protected:
    explicit Panel_XueXi(const Lesson& lesson) : lesson(lesson) {}

private:
    void LoadTopMsg();
    void LoadHeroList();
    void LoadOffer();
    void LoadCurrMsg();
    void TryLearn();

    const Lesson& lesson;
    Ref<Hero_save> currHeroObj;
    Text currName;  // of what was chosen

    Child<Label> text_show_msg{this, "Image_msg/comText"};
    Child<Image> img_showHeroFace{this, "Image_heroFace/Image"};
    Child<Image> img_show{this, "Image_show"};
    Child<comScrollText> text_show_skill{this, "comScrollText_withborder/comScrollText"};
    Child<Object> tran_content_skill{this, "Scroll View_skill/Viewport/Content"};
    Child<Label> text_none{this, "Scroll View_skill/comText_none"};
    Child<Object> tran_content_hero{this, "Scroll View_hero/Viewport/Content"};
    Child<comPriceButton> btn_xuexi{this, "comButton_xuexi"};
    Shows<&CunDang::currUserObj, &CunDang::list_HeroSave> party{this, [this] {
                                                                    LoadTopMsg();
                                                                    LoadHeroList();
                                                                }};
};

// Active skills of the hero's profession.
class Panel_Skill_XueXi : public Panel_XueXi {
public:
    Panel_Skill_XueXi();
};

// A trade, in place of the one that the hero has.
class Panel_ZhuanYe_XueXi : public Panel_XueXi {
public:
    Panel_ZhuanYe_XueXi();
};
