// The medals that nobody wears: what is on them, and what can be made of them.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/framework/Shows.h"
#include "ui/framework/widgets/Pages.h"
#include "ui/framework/widgets/comScrollText.h"
#include "ui/panels/heroes/Image_xunzhang.h"

class Panel_ZhiYeXunZhangList : public BaseMonoBehaviour {
public:
    std::optional<YinXiao> OpeningSound() const override { return {}; }
    void OnCreate() override;
    void LoadZhiYeXunZhangList(std::function<void()> changed);  // hears of each medal that was worked on

private:
    using XunZhang = Ref<Hero_ZhiYeXunZhang>;

    void FillCell(Object& cell, const XunZhang& medal);
    void LoadShowCurrMsg();
    void LoadSkills();
    void DoLockOrNot();
    void DelXunZhang();
    void DoDelZhiYeXunZhang(const XunZhang& medal);

    // --- Changes of the chosen one (XunZhangGaiZao.cpp) ---
    void TiShengLevel();
    void OpenSkill(const Ref<Skill_BeiDong>& skill);
    void RemoveSkill(const Text& skillName);
    void AddSkill();
    void AskChongZhi(const std::string& what, const Action& change, std::function<void()> done);
    void DoChongZhiZhiYeXunZhang();                                // all skills anew
    void DoChongZhiZhiYeXunZhang_one(const Skill_BeiDong& skill);  // one for another
    void Changed(const std::string& news);

    std::function<void()> changed;
    XunZhang currZhiYeXunZhang;
    std::string currCaoZuoType = "精确";   // or "批量": many are deleted, one tap each
    static inline int count_chongzhi = 0;  // how often it was asked whether to change skills

    Child<Image_xunzhang> img_show{this, "Image_msg/Image_show"};
    Child<comScrollText> class_msg{this, "comScrollText_withborder/comScrollText"};
    Child<comButton_withSelect2> class_zhiye{this, "comButton_withSelect2"};
    Child<comToggle> class_tog{this, "comToggle_caozuotype"};
    Child<Button> tran_up{this, "Image_up"};
    Child<Label> text_up{this, "Image_up/Text"};
    Child<Button> tran_chongzhi{this, "Image_chongzhi"};
    Child<Button> tran_del{this, "Image_del"};
    Child<Button> tran_lock{this, "comButton_lock"};
    Child<Label> text_lock{this, "comButton_lock/Text"};
    Pages<XunZhang> pages{this};
    Shows<&CunDang::list_zhiyexunzhang> medals{this, [this] { pages.Show(kSamePage); }};
};
