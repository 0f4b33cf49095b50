// The ten battle plans. The current one also names what its party uses by itself: goods and legion skills.
#pragma once

#include "model/Fwd.h"
#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/framework/Shows.h"

class Panel_HeroFangAn : public BaseMonoBehaviour {
public:
    void LoadHeroFangAn();

private:
    void Rename(const FireFangAn& fangAn);
    void LoadGoodsList();
    void SelectGoods();
    void SaveGoods(const List<Ref<Goods>>& chosen);
    void LoadJunTuanSkillList();
    void SelectJunTuanSkill();
    void SaveJunTuanSkills(const List<Text>& chosen);

    // A place of the plan: what stands in it, or an offer to choose.
    void LoadPlace(Object& cell, const std::string& text, std::function<void()> remove, std::function<void()> select);

    Child<Object> tran_content_fangan{this, "Scroll View_fangan/Viewport/Content"};
    Child<Object> tran_content_goods{this, "Scroll View_goods/Viewport/Content"};
    Child<Object> tran_content_juntuan{this, "Scroll View_juntuanskill/Viewport/Content"};
    Shows<&CunDang::currUserObj, &CunDang::list_FireFangAn> plans{this, [this] { LoadHeroFangAn(); }};
};
