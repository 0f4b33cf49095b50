// The auction house: what others have put up for sale, the cheapest first.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/framework/widgets/Pages.h"

class Panel_PaiMaiHang : public BaseMonoBehaviour {
public:
    std::optional<YinXiao> OpeningSound() const override { return YinXiao::拍卖成功; }
    void LoadPaiMaiHang();

private:
    void LoadPaiMai(Object& row, const Ref<GoodsPaiMai>& lot);
    void AskPaiMai(const GoodsPaiMai& lot);
    void LoadMoneyShow();
    void SetNear(bool isNear);  // to whoever sells

    Child<Object> tran_far{this, "far"}, tran_near{this, "near"};
    Child<Image> img_hall{this, "Canvas/com_background_content/Image_scene"};
    Child<Object> tran_shelves{this, "shelves"};
    Child<Label> text_showMoney{this, "comText_showMoney"};
    Child<comButton_withSelect2> class_sort{this, "comButton_withSelect2_Sort"};
    Child<comButton_withSelect2> class_type{this, "comButton_withSelect2_Type"};
    Pages<Ref<GoodsPaiMai>> pages{this};

    Shows<&CunDang::list_paimai, &CunDang::currUserObj> lots{this, [this] {
                                                                 pages.Show(kSamePage);
                                                                 LoadMoneyShow();
                                                             }};
};
