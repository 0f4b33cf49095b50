// The prison: who is kept there, and the rule by which the company keeps whom it has beaten.
#pragma once

#include "game/player/UserFuLu.h"
#include "ui/framework/Shows.h"
#include "ui/framework/widgets/Pages.h"

class Panel_FuLuShouRongSuo : public BaseMonoBehaviour {
public:
    struct Kind;  // of skills

    void OnCreate() override;
    void LoadFuLuShouRongSuo();

private:
    void Show();

    // --- Who is kept ---
    void LoadFuLuList();
    void OpenFuLu(const Ref<Hero_save>& captive);
    void ShouFu(const Ref<Hero_save>& captive);
    void ShiFang(const Ref<Hero_save>& captive);

    // --- The rule ---
    void LoadCurrSet();
    void LoadSkillShow();
    void SelectSkill(size_t place);
    void SaveFangAn();

    const Kind* kind = nullptr;  // whose skills are shown
    uint32_t lastChange = 0;     // each leads back to the first page

    Pages<int> cells{this, "Scroll View_fulu"};
    Child<Label> text_msg{this, "Image_msg/comText"};
    Child<Button> btn_name{this, "Image_tiaojian/Image_name"};
    Child<Label> text_name{this, "Image_tiaojian/Image_name/comText_key"};
    Child<Label> text_unset{this, "Image_tiaojian/Image_name/comText"};
    Child<Button> btn_clear{this, "Image_tiaojian/Image_clear"};
    Child<comButtonGroup> btnGroup_skill{this, "comButtonGroup"};
    Child<Object> tran_skill{this, "Image_skill"};
    Child<Button> btn_save{this, "comButton_save"};
    Child<Button> btn_load{this, "comButton_load"};
    Shows<&CunDang::currFuLuSetModel, &CunDang::currJunTuanZhuDi> rule{this, [this] { Show(); }};
};

// Rules by name, of which one can be put in force.
class Panel_FuLuShouRongSuo_FangAn : public BaseMonoBehaviour {
public:
    using Callback = std::function<void(const FuLuSetModel_FangAn&)>;
    void LoadFuLuShouRongSuoFangAn(Callback callback_);

private:
    void Show();

    Callback callback;

    Child<Label> text_none{this, "Scroll View/comText_none"};
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
    Shows<&CunDang::currFuLuSetFangAnList> presets{this, [this] { Show(); }};
};
