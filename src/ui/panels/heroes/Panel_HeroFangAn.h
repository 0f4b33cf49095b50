// The ten battle plans. The current one also names the party's formation, and what it uses by itself: goods
// and legion skills.
#pragma once

#include "model/Fwd.h"
#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/framework/Shows.h"

class Panel_HeroFangAn : public BaseMonoBehaviour {
public:
    // The callback runs when another plan is the current one, or that one has another name or formation.
    void LoadHeroFangAn(std::function<void()> callback_);

private:
    void LoadFangAnList();  // with all that belongs to the current one
    void Rename(const FireFangAn& fangAn);
    void LoadZhenFa();
    void LoadGoodsList();
    void SelectGoods();
    void SaveGoods(const List<Ref<Goods>>& chosen);
    void LoadJunTuanSkillList();
    void SelectJunTuanSkill();
    void SaveJunTuanSkills(const List<Text>& chosen);

    // A place of the plan: what stands in it, or an offer to choose.
    void LoadPlace(Object& cell, const std::string& text, std::function<void()> remove, std::function<void()> select);

    std::function<void()> callback;

    Child<Object> tran_content_fangan{this, "Scroll View_fangan/Viewport/Content"};
    Child<Button> btn_zhenfa{this, "Image_zhenfa"};
    Child<Label> text_btn_zhenfa{this, "Image_zhenfa/comText"};
    Child<Object> tran_content_goods{this, "Scroll View_goods/Viewport/Content"};
    Child<Object> tran_content_juntuan{this, "Scroll View_juntuanskill/Viewport/Content"};
    Shows<&CunDang::currUserObj, &CunDang::list_FireFangAn, &CunDang::list_zhenfa> plans{this,
                                                                                         [this] { LoadFangAnList(); }};
};
