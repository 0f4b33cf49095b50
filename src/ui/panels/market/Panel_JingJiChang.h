// An arena: who fights in its five contests, whom they meet next, and how it went so far.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/framework/bench/comPriceButton.h"
#include "ui/framework/widgets/comButtonGroup.h"

class Panel_JingJiChang : public BaseMonoBehaviour {
public:
    void LoadJingJiChang(const std::string& jName_, const std::string& jType = "");

private:
    void LoadShow();
    void LoadMainMessage(const JingJiChangModel& arena);
    void LoadCurrTypeMessage(const JingJiChangModel& arena, const ChangCiModel& contest);
    void LoadHeroListWo(const JingJiChangModel& arena, const ChangCiModel& contest);
    void LoadHeroListDi(const ChangCiModel& contest);
    void SelectHero();
    void OpenHero(const Ref<Hero>& hero, bool canLeave);

    Child<Label> text_title{this, kTitle};
    Child<Label> text_level{this, "Image_msg/comText_level/comText"};
    Child<Label> text_days{this, "Image_msg/comText_days/comText"};
    Child<Label> text_score{this, "Image_msg/comText_score/comText"};
    Child<Object> tran_content_hero_di{this, "Content_di"};
    Child<Object> tran_content_hero_wo{this, "Content_wo"};
    Child<Label> text_changci{this, "Image_changci/comText_changci/comText"};
    Child<Label> text_jiangli{this, "Image_changci/comText_jiangli/comText"};
    Child<comButtonGroup> class_jType{this, "comButtonGroup"};
    Child<Label> text_showMsg{this, "Image_content_changci/comText"};
    Child<Label> text_result{this, "Image_content_changci/comText_result"};
    Child<Button> btn_duihuan{this, "comButton_duihuan"};
    Child<comPriceButton> tran_btn_baoming{this, "comButton_baoming"};
    Child<Button> tran_btn_tiaozhan{this, "comButton_tiaozhan"};

    std::string jName, currJType;
    Shows<&CunDang::list_jingjichang, &CunDang::list_DaoJiShi, &CunDang::currUserObj> arenas{this,
                                                                                             [this] { LoadShow(); }};
};
