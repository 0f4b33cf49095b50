// The bag and the warehouse: all goods that lie free, and what can be done with them.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/framework/Shows.h"
#include "ui/framework/widgets/comButton_withSelect.h"
#include "ui/framework/widgets/com_FenYe_prefab.h"

class Panel_BaoGuo : public BaseMonoBehaviour {
public:
    std::optional<YinXiao> OpeningSound() const override { return {}; }  // it sounds whenever it is loaded
    void OnCreate() override;
    static void DrawAhead();                    // what lies in the bag, for whoever will look into it soon
    void LoadBaoGuo(const std::string& bName);  // "包裹" or "仓库"

private:
    struct View;
    static const View kViews[2];

    void ShowView(const View& next);
    void ResetFilters();
    void LoadCurrTypeByGSort();
    List<Ref<Goods>> GetGoodsList();
    void LoadGoodsList(bool isGuiLingIndex);

    // --- What can be done with one of them ---
    void OpenGoods(const Ref<Goods>& gObj);
    void Do(const std::string& key, const Ref<Goods>& gObj);
    void DelGoods(const Ref<Goods>& gObj);

    const View* view = nullptr;
    Shows<> goods{this, [this] { LoadGoodsList(false); }};

    Child<Label> text_showTitle{this, kTitle};
    Child<Label> text_showMoney{this, "comText_money"};
    Child<Label> text_kongjian{this, "comText_kongjian"};
    Child<Image> img_top{this, "Canvas/com_background_content/Image_top"};
    Child<Object> tran_shelves{this, "Image_cangku"};
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
    Child<com_FenYe_prefab> class_fenye{this, "com_FenYe_prefab"};
    Child<comButton_withSelect2> btnGroup_gPinJie{this, "comButton_gPinjie"};
    Child<comButton_withSelect2> btnGroup_gShuXing{this, "comButton_gCiTiao"};
    Child<comButton_withSelect2> btnGroup_gSort{this, "comButton_gSort"};
    Child<comButton_withSelect2> btnGroup_gType{this, "comButton_gType"};
    Child<comButton_withSelect3> btnGroup_other{this, "comButton_other"};
    Child<Button> btn_chongzhi{this, "Image_chongzhi"};
    Child<Button> btn_zhengli{this, "Image_zhengli"};
    Child<Button> btn_qiehuan{this, "comButton_qiehuan"};
    Child<Label> text_btn_qiehuan{this, "comButton_qiehuan/comText"};
    Child<Image> img_btn_qiehuan{this, "comButton_qiehuan/Image"};
    Child<Button> btn_shuoming{this, "Image_click_shuoming"};
    Child<Object> tran_xinshoutishi{this, "Image_content_shuoming"};
};
