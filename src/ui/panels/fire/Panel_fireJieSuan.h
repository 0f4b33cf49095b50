// The settlement: what a battle or a whole run has brought, and what it cost. Everything is settled when it opens; it
// only shows it, and leads on. Whoever opens it has set TResult: Open<Panel_fireJieSuan>().LoadFireJieSuan();
#pragma once

#include "model/Fwd.h"
#include "ui/framework/widgets/Pages.h"
#include "ui/framework/widgets/comDaoJiShi.h"
#include "ui/framework/widgets/comDropdown.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_fireJieSuan : public Sheet {
public:
    void LoadFireJieSuan();
    void OnFrame(float seconds) override;

private:
    void LoadDaoJiShi();
    void PlayJieGuo();
    void LoadFrame();
    void LoadPanel();  // the page of currType
    void CheckAndQieHuan();
    void DoBack();

    // --- What it comes to (JieSuanZongHe.cpp) ---
    void LoadPanel_zonghe();
    int JingYanOf(const Hero& fighter) const;
    void LoadDuiWu();
    void LoadWhole(Object& cell, const Hero& fighter);
    void LoadHead(Object& cell, const Hero& fighter);
    void LoadFigure(Object& cell, const Hero& fighter, bool hasLearnt);
    void LoadDuiYuan(Object& cell, const Ref<Hero>& fighter);
    int LoadZhanLiPin();  // what the goods that are not wanted have sold for
    void AddZhanLiPin(const Ref<Goods>& gObj, bool isTaken);
    void ShowAt(float seconds);  // since it was opened

    // --- Reports (JieSuanBaoGao.cpp) ---
    void LoadPanel_shanghaitongji();
    void LoadChoices_shanghaitongji();
    void LoadPanel_shanghairizhi();
    void LoadShangHaiTongJi_shanghairizhi();
    void LoadPanel_jishajilu();
    void OpenJiSha(const Ref<JiShaModel>& kill);
    void AskShouFu(const Ref<JiShaModel>& kill);
    void AskJiuZhi(const Ref<JiShaModel>& kill);

    Ref<TanSuo> run;
    bool bol_isEnd = false;  // the run is over: all shows its sums
    std::string currType;

    static constexpr float kLasts = 0.8f;  // seconds until all is where it belongs
    float shownFor = kLasts;
    struct Member {
        Object* cell;
        float before;  // percent of its level that it came with
        float gained = 0;
        bool hasShengJi = false;
    };
    std::vector<Member> members;
    Ref<Goods> gold;

    std::string currType_shanghaitongji, currHeroName_shanghaitongji, currOrder_shanghaitongji;
    OrderedMap<Text> dic_hero_shanghaitongji;  // whom each name stands for: the first who bears it
    std::string currSelectHId_shanghairizhi, currType_shanghairizhi, currOrder_shanghairizhi;

    Child<Image> img_changjing{this, "Canvas/Image_changjing"};
    Child<Image> img_guangmang{this, "Canvas/Image_guangmang"};
    Child<Image> img_ditan{this, "Canvas/Image_ditan"};
    Child<Label> text_title{this, kTitle};
    Child<Image> img_jieguo{this, "Image_jieguo"};
    Child<Image> img_huizhang{this, "Image_huizhang"};
    Child<Label> text_jieguo{this, "Image_jieguo/comText"};
    Child<comButtonGroup> btn_group_type{this, "comButtonGroup"};
    Child<Button> btn_back{this, "comButton_back"};
    Child<Label> text_btn_back{this, "comButton_back/Text"};
    Child<Object> tran_back{this, "comButton_back/Image_back"};
    Child<comDaoJiShi> class_daojishi{this, "Image_daojishi"};

    Child<Object> tran_zonghe{this, "GameObject_panel/Image_content_zonghe"};
    Child<Object> tran_msg{this, "GameObject_panel/Image_content_zonghe/Image_msg"};
    Child<comScrollText> text_msg{this, "GameObject_panel/Image_content_zonghe/Image_msg/comScrollText"};
    Child<Object> tran_content_budui{this,
                                     "GameObject_panel/Image_content_zonghe/Image_budui/Scroll View/Viewport/Content"};
    Child<Object> tran_content_zhanlipin{
        this, "GameObject_panel/Image_content_zonghe/Image_zhanlipin/Scroll View/Viewport/Content"};
    Child<Object> tran_budui{this, "GameObject_panel/Image_content_zonghe/Image_budui/Scroll View"};
    Child<Object> tran_duiwu{this, "GameObject_panel/Image_content_zonghe/Image_budui/GameObject_duiwu"};
    Child<Object> tran_zhanlipin{this, "GameObject_panel/Image_content_zonghe/Image_zhanlipin"};
    Child<Object> tran_gai{this, "GameObject_panel/Image_content_zonghe/Image_zhanlipin/chest_lid"};

    Child<Object> tran_panel_shanghaitongji{this, "GameObject_panel/Image_content_shanghaitongji"};
    Child<comDropdown> dropdown_type{this, "GameObject_panel/Image_content_shanghaitongji/comDropdown_type"};
    Child<comDropdown> dropdown_hero{this, "GameObject_panel/Image_content_shanghaitongji/comDropdown_hero"};
    Child<Button> btn_order{this, "GameObject_panel/Image_content_shanghaitongji/Image_order"};
    Child<Object> tran_shengxu{this, "GameObject_panel/Image_content_shanghaitongji/Image_order/Image_shengxu"};
    Child<Object> tran_jiangxu{this, "GameObject_panel/Image_content_shanghaitongji/Image_order/Image_jiangxu"};
    Child<Object> tran_tongji{this, "GameObject_panel/Image_content_shanghaitongji/Scroll View"};

    Child<Object> tran_panel_shanghairizhi{this, "GameObject_panel/Image_content_shanghairizhi"};
    Child<comDropdown> dropdown_changci{this, "GameObject_panel/Image_content_shanghairizhi/comDropdown_changci"};
    Child<Object> tran_hero_rizhi{this,
                                  "GameObject_panel/Image_content_shanghairizhi/Scroll View_hero/Viewport/Content"};
    Child<Label> text_currHeroName{this, "GameObject_panel/Image_content_shanghairizhi/comText_currHeroName"};
    Child<Button> btn_showType{this, "GameObject_panel/Image_content_shanghairizhi/Image_showType"};
    Child<Label> text_showType{this, "GameObject_panel/Image_content_shanghairizhi/Image_showType/comText"};
    Child<com_FenYe_prefab> class_fenye_rizhi{this, "GameObject_panel/Image_content_shanghairizhi/com_FenYe_prefab"};
    Child<comScrollText> text_rizhi{
        this, "GameObject_panel/Image_content_shanghairizhi/comScrollText_withborder/comScrollText"};

    Child<Object> tran_panel_jishajilu{this, "GameObject_panel/Image_content_jishajilu"};
    Pages<Ref<JiShaModel>> pages_jisha{this, "GameObject_panel/Image_content_jishajilu/Scroll View",
                                       "GameObject_panel/Image_content_jishajilu/com_FenYe_prefab"};
};
