// Two lists, one above the other: a merchant's stock or a storage, and the bag. What is tapped goes across; nothing is
// done before the player agrees.
#pragma once

#include <optional>

#include "game/goods/GoodsJiaoHuan.h"
#include "ui/framework/widgets/comButton_withSelect.h"
#include "ui/framework/widgets/com_FenYe_prefab.h"

class Panel_GoodsJiaoHuan : public Sheet {
public:
    void OnCreate() override;
    // Mode: "物品交易" with what is offered at so many times its value, or "物品存取" or "军团物品存取" with a storage.
    // hostFace: the picture of whoever stands at the shelves.
    void LoadGoodsJiaoHuan(const std::string& caoZuoType, const List<Ref<Goods>>& list_up, const std::string& hostFace,
                           int currBeiLv_ = 1, const std::function<void()>& traded_ = {});

private:
    void LoadAnNiu();
    void LoadLists(bool isGuiLingIndex);
    void LoadList(GoodsJiaoHuan::Side side, bool isGuiLingIndex);
    void LoadHost(size_t shown);
    void LoadTypes();
    bool IsShown(const Goods& goods);
    void Move(const Ref<Goods>& goods, GoodsJiaoHuan::Side from);
    void LoadPrice(Object& price, const GoodsJiaoHuan::Shown& shown) const;
    void Mark(bool hasAdded, const char* done);
    void TryXiuLi();
    void BeginAgain();
    void DoJiaoYi();
    void DoClose();

    Child<Label> text_showTitle{this, kTitle};
    Child<Button> btn_close{this, kClose};
    Child<Button> btn_shuoming{this, "Image_xinshoushuoming"};
    Child<Object> tran_xinshoushuoming{this, "Image_shuoming"};
    Child<Label> text_showMoney{this, "comText_showMoney"};
    Child<Label> text_showGouMaiBeiLv{this, "comText_showGouMaiBeiLv"};
    Child<Image> img_host{this, "Image_host"};
    Child<Object> tran_content_up{this, "Scroll View_up/Viewport/Content"};
    Child<Object> tran_content_down{this, "Scroll View_down/Viewport/Content"};
    Child<com_FenYe_prefab> class_fenye_up{this, "com_FenYe_prefab_up"};
    Child<com_FenYe_prefab> class_fenye_down{this, "com_FenYe_prefab_down"};
    Child<Object> tran_jinbi{this, "Image_he/Image_jinbi"};
    Child<Label> text_showKongJian_up{this, "Image_he/comText"};
    Child<Label> text_showKongJian_down{this, "Image_kongjian/comText"};
    Child<comButton_withSelect2> btn_gPinJie{this, "comButton_gPinJie"};
    Child<comButton_withSelect2> btn_gSort{this, "comButton_gSort"};
    Child<comButton_withSelect2> btn_gType{this, "comButton_gType"};
    Child<Button> btn_chongzhi{this, "Image_chongzhi"};
    Child<Button> btn_auto{this, "Image_auto"};
    Child<Label> text_auto{this, "Image_auto/Text"};
    Child<Button> btn_xiuli{this, "Image_xiulizhuangbei"};
    Child<Button> btn_suoding{this, "Image_showLock"};
    Child<Label> text_suoding{this, "Image_showLock/Text"};
    Child<Button> btn_caozuoType{this, "comButton_caozuoType"};
    Child<Label> text_caozuoType{this, "comButton_caozuoType/Text"};
    Child<Button> btn_sure{this, "comButton_sure"};

    std::optional<GoodsJiaoHuan> exchange;
    List<Ref<Goods>> offered;  // by the merchant
    std::function<void()> traded;
    int currBeiLv = 1;
    bool isExact = false, isLockedShown = true;
};
