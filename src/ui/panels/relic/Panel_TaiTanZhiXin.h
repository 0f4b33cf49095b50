// The relic: what it is, its fragments with the works that they ask for, and what it gives the main hero.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/framework/Shows.h"
#include "ui/framework/widgets/Pages.h"
#include "ui/panels/relic/Image_tianfu.h"
#include "ui/panels/relic/Image_zizhiSet.h"

class Panel_TaiTanZhiXin : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadTaiTanZhiXin();

private:
    using SuiPian = Ref<SuiPianModel>;

    void LoadContent();
    void LoadCount();
    void LoadProgress();  // after a fragment was activated, or its reward taken
    void LoadContent_SuiPian(PageToShow page);
    void LoadBell();
    void FillRow(Object& row, const SuiPian& fragment);
    void ClaimJiangLi(const SuiPian& fragment);
    void JiHuo(const SuiPian& fragment);

    std::string currShowType;

    Child<Image> img_scene{this, "Canvas/com_background_content/Image_scene"};
    Child<Object> tran_zhonglou{this, "Canvas/com_background_content/Image_top"};
    Child<comButtonGroup> btn_group_type{this, "comButtonGroup"};
    Child<Label> text_count{this, "comText_count"};
    Child<Object> tran_content_shuoming{this, "Image_miaoshu"};
    Child<Object> tran_content_suipian{this, "Image_work"};
    Child<Object> tran_content_tianfu{this, "Image_tianfu"};
    Child<Image_zizhiSet> class_zizhi{this, "Image_miaoshu/Image_zizhiSet"};
    Child<Image_tianfu> class_tianfu{this, "Image_tianfu"};
    Child<Object> tran_bell{this, "Image_work/Image_shengqi"};
    Pages<SuiPian> pages{this, "Image_work/Scroll View", "Image_work/com_FenYe_prefab"};
    Shows<&CunDang::list_taitansuipian, &CunDang::currUserOtherObj> progress{this, [this] { LoadProgress(); }};
};
