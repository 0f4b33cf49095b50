// A dungeon: its gate with the stairs of six difficulties, who waits behind it, and what can be won there or had for
// the points that victories bring. Opened away from the hub it only informs.
#pragma once

#include "model/GuanQia.h"
#include "ui/framework/widgets/Pages.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_FuBen_Msg : public Sheet {
public:
    void OnCreate() override;
    void LoadFuBenMsg(const std::string& fName, bool isAtGate_ = false);

private:
    void LoadFuBenShow();      // what the player has, and what there is to say
    void LoadFuBenMsg_curr();  // the chosen tab

    // --- The gate and its stairs ---
    static constexpr int kSteps = 6;  // difficulties
    void LoadDaMen();
    void LoadTiaoZhan();
    bool CanGoIn();  // else it says why not
    void TiaoZhan(int nanDu);
    void DoFire(int nanDu, const Action& entry);       // asks whether to go on where a raid was broken off
    void DoFire_real(int nanDu, const Action& entry);  // a party that is refused pays nothing
    void GuaJi(int nanDu);                             // fights there again and again

    // --- Who waits there ---
    struct Boss {
        Ref<HeroFenBuModel> fenBu;
        Ref<Hero> hero;
    };
    void LoadBossMsg();
    void OpenAndShowHeroMsg(const Ref<Hero>& hero);
    void DuiHuanXingXiang(const Ref<Hero>& hero, const std::string& token);

    // --- What it holds (FuBenDiaoLuo.cpp) ---
    struct DiaoLuo {
        Ref<DiaoLuoModel> dObj;
        int wave;  // 0: when all of it is won
    };
    List<DiaoLuo> GetDiaoLuoList() const;
    void LoadDiaoLuoList(PageToShow page);
    void LoadOneGoodsObj(Object& cell, const DiaoLuo& loot);
    void BuyDiaoLuo(const Ref<Goods>& shown, const Ref<DiaoLuoModel>& dObj);

    Child<Label> text_name{this, kTitle};
    Child<Label> text_weizhi{this, "Canvas/com_background_content/comText_weizhi"};
    Child<Image> img_changjing{this, "Canvas/com_background_content/Image_damen/Image_hou/Image_changjing"};
    Child<Object> tran_damen{this, "Canvas/com_background_content/Image_damen/Image_hou"};
    Child<comButtonGroup> btn_group_type{this, "comButtonGroup"};
    Child<Object> tran_panel_tiaozhan{this, "Image_panel/GameObject_tiaozhan"};
    Child<Object> tran_panel_bossmsg{this, "Image_panel/GameObject_bossmsg"};
    Child<Object> tran_panel_diaoluomsg{this, "Image_panel/GameObject_diaoluomsg"};
    Child<Label> text_level{this, "Image_panel/GameObject_tiaozhan/Image_dengji/comText"};
    Child<Object> tran_zhen{this, "Image_panel/GameObject_tiaozhan/Image_dengji/Image_zhen"};
    Child<Object> tran_ruchangquan{this, "Image_panel/Image_yongyou/Image_ruchangquan"};
    Child<Label> text_ruchangquan{this, "Image_panel/Image_yongyou/Image_ruchangquan/comText"};
    Child<Label> text_jinbi{this, "Image_panel/Image_yongyou/Image_jinbi/comText"};
    Child<Label> text_jifen{this, "Image_panel/Image_yongyou/Image_jifen/comText"};
    Child<comScrollText> text_fuBenMsg{this, "Image_panel/GameObject_tiaozhan/comScrollText_withborder/comScrollText"};
    Child<Object> tran_content_boss{this, "Image_panel/GameObject_bossmsg/Scroll View/Viewport/Content"};
    Pages<DiaoLuo> pages{this, "Image_panel/GameObject_diaoluomsg/Scroll View",
                         "Image_panel/GameObject_diaoluomsg/com_FenYe_prefab"};

    Ref<GuanQia> gObj;
    Ref<FuBenModel> fObj;
    std::vector<Boss> bosses;
    bool isAtGate = false;  // else it only informs
};
