// The furnace: three of a kind or five of a grade from the bag become one of the next grade, as soon as it holds them.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/framework/bench/comPriceButton.h"
#include "ui/framework/widgets/comButtonGroup.h"

class Panel_BaoShi_HeCheng : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadBaoShiHeCheng();

private:
    void ShowType(const std::string& type);
    void Show();

    // --- The furnace ---
    void Add(const Ref<Goods>& gObj);
    void TakeOut(const Ref<Goods>& gObj);
    void PinGuAndDoHeCheng();  // when it holds what it needs
    void LoadRongLu();
    void LoadPlace(Object& cell, size_t index, size_t places);
    void LoadPingGu();

    // --- The bag ---
    void LoadBaoGuo();
    void AutoHeChengAll();

    std::string currType;
    List<Ref<Goods>> list_temp;  // a copy for each stack of the bag, with as many pieces as lie in the furnace

    Child<Object> tran_content_ronglu{this, "Image_ronglu"};
    Child<Label> text_pinggu{this, "Image_pinggu/comText_pinggu"};
    Child<comButtonGroup> btn_group{this, "comButtonGroup"};
    Child<Object> tran_content_baoguo{this, "Scroll View_baoguo/Viewport/Content"};
    Child<Label> text_none{this, "Scroll View_baoguo/comText_none"};
    Child<comPriceButton> btn_autoAll{this, "comButton_hechengall"};

    Shows<&CunDang::list_goods_baoguo, &CunDang::currUserObj> slot{this, [this] { Show(); }};
};
