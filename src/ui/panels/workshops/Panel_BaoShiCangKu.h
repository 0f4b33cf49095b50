// The gem box above, the gems of the bag below. What the player taps gathers on the mat between them, and goes over to
// the other side at once: into the box for gold, out of it for nothing. In the box stones can become finer ones.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/framework/bench/comPriceButton.h"
#include "ui/framework/widgets/Pages.h"
#include "ui/framework/widgets/comButtonMenu.h"

class Panel_BaoShiCangKu : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadBaoShiCangKu(bool seeOnly_);  // only to look into it, away from where it stands

private:
    using BaoShi = Ref<GoodsBaoShiModel>;
    enum Way { kCunChu, kQuChu };  // into the box, out of it

    void ShowType(const std::string& type);
    void Show(PageToShow page);
    void SetKey(const std::string& key);

    // --- The box ---
    List<BaoShi> GetBaoShiList() const;  // copies, without what lies on the mat
    void LoadBaoShi(Object& cell, const BaoShi& baoShi);
    comButtonMenu::Menu GetMenu(const GoodsBaoShiModel& baoShi) const;
    void DoMenu(const std::string& key, const GoodsBaoShiModel& baoShi);
    void DoHeCheng(const GoodsBaoShiModel& baoShi);

    // --- The bag ---
    List<Ref<Goods>> GetBaoGuoList() const;
    void LoadBaoShiList_baoguo();
    void AddAll();

    // --- The mat ---
    void AskAndAdd(Way to, Ref<Goods> gObj, int most);
    void Add(const Ref<Goods>& gObj, int count);
    void LoadBaoShiList_temp();
    void LoadTextAndBtn();

    bool seeOnly = false;
    Way way = kCunChu;
    std::string currType, currKey;
    List<Ref<Goods>> list_temp;

    Child<comButtonGroup> btn_group{this, "comButtonGroup"};
    Pages<BaoShi> pages{this, "Scroll View_baoshi"};
    Child<Button> btn_key{this, "Image_key"};
    Child<Label> text_key{this, "Image_key/comText"};
    Child<Object> btn_cha{this, "Image_key/Image_cha"};
    Child<Object> img_way{this, "Image_way"};
    Child<Label> text_way{this, "comText_way"};
    Child<Object> tran_content_temp{this, "Scroll View_zhongzhuan/Viewport/Content"};
    Child<Label> text_show{this, "Image_show/comText"};
    Child<Object> tran_content_baoguo{this, "Scroll View_baoguo/Viewport/Content"};
    Child<Label> text_none{this, "Scroll View_baoguo/comText_none"};
    Child<Button> btn_tijiaoall{this, "Image_tijiaoall"};
    Child<comPriceButton> btn_tijiao{this, "comButton_tijiao"};

    Shows<&CunDang::list_baoshi_cangku, &CunDang::list_goods_baoguo, &CunDang::currUserObj> slot{
        this, [this] { Show(kSamePage); }};
};
