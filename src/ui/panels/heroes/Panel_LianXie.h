// Bonds between kinds of heroes: one is in force, and makes a party stronger that has all four of its kinds.
#pragma once

#include "engine/InputField.h"
#include "ui/framework/Shows.h"
#include "ui/framework/bench/comPriceButton.h"
#include "ui/framework/widgets/comDropdown.h"

class Panel_LianXie : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadLianXie();

private:
    void LoadLianXieList();
    void LoadHuoDui();
    void LoadOne(Object& cell, const Ref<LianXieModel>& bond);
    void ShanChu(const Ref<LianXieModel>& bond);
    void GaiMing(const Ref<LianXieModel>& bond);

    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
    Child<Button> btn_create{this, "comButton_create"};
    Shows<&CunDang::list_lianxie, &CunDang::list_HeroSave, &CunDang::list_FireFangAn> bonds{
        this, [this] { LoadLianXieList(); }};
};

class Panel_LianXie_Create : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadLianXieCreate();

private:
    void LoadPrice();
    List<Text> GetSortList();

    Child<InputField> input_name{this, "comInputField_name"};
    Child<Label> text_showMoney{this, "Image_showMoney/comText"};
    Child<comDropdown> drop_sort1{this, "Image_1/comDropdown_hSort1"}, drop_sort2{this, "Image_2/comDropdown_hSort2"},
        drop_sort3{this, "Image_3/comDropdown_hSort3"}, drop_sort4{this, "Image_4/comDropdown_hSort4"};
    Child<comPriceButton> btn_create{this, "comButton_create"};
    Shows<&CunDang::currUserObj> purse{this, [this] { LoadPrice(); }};
};
