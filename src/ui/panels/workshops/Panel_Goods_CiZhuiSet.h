// The affix workshop: affixes come off equipment into a store of spare ones, and from there onto other pieces.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/framework/bench/comCaiLiao.h"
#include "ui/framework/bench/comGongZuoTai.h"
#include "ui/framework/widgets/Pages.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_Goods_CiZhuiSet : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadCiZhuiSet(bool isSeeOnly_);  // far from the legion's smithy nothing is taken off or put on by itself

private:
    void LoadContent(const std::string& type);
    void LoadLists();

    // --- The store ---
    void LoadCiZhuiTiQuPanel();
    void OpenCiZhui(const Ref<GoodsCiZhui>& spare);
    void SuiJi(const Text& cName);
    void InputKey();
    void TiQu();
    void TiQuFrom(const Ref<Goods>& gObj);
    void TiQuMore();

    // --- From there onto a piece ---
    void LoadCiZhuiFuJiaCtl();
    void LoadCurrZhuangBeiMsg();
    void LoadCiZhui(Object& cell, const Ref<Goods>& gObj, const Ref<Skill_BeiDong>& ciZhui);
    void TiHuan(const Ref<Goods>& gObj, const Ref<Skill_BeiDong>& ciZhui, Object& cell);

    bool isSeeOnly = false;
    bool isTiQu = true;    // the page that is shown
    std::string currKey;   // what names in the store must hold
    Text gId_select;       // the piece that affixes go onto
    bool isTiHuan = true;  // its affixes are shown, not its sheet

    Child<comButtonGroup> btn_group_type{this, "comButtonGroup"};

    Child<Object> tran_content_tiqu{this, "Image_content_tiqu"};
    Child<comButtonGroup> class_cType_tiqu{this, "Image_content_tiqu/comButtonGroup"};
    Child<Button> btn_text_currkey{this, "Image_content_tiqu/Image_key"};
    Child<Label> text_currkey{this, "Image_content_tiqu/Image_key/comText"};
    Pages<Ref<GoodsCiZhui>> store{this, "Image_content_tiqu/Scroll View_cizhui", "Image_content_tiqu/com_FenYe_prefab"};
    Child<Button> btn_selectZhuangBei{this, "Image_content_tiqu/Image_selectZhuangBei"};
    Child<Button> bnt_piliangtiqu{this, "Image_content_tiqu/Image_piliangtiqu"};

    Child<Object> tran_content_fujia{this, "Image_content_fujia"};
    Child<comGongZuoTai> bench_fujia{this, "Image_content_fujia/bench"};
    Child<comCaiLiao> materials{this, "Image_content_fujia/Image_cailiao/materials"};
    Child<Object> tran_content_cizhuitihuan{this, "Image_content_fujia/Scroll View_tihuan"};
    Child<Object> list_cizhui{this, "Image_content_fujia/Scroll View_tihuan/Viewport/Content"};
    Child<Label> text_cizhui_none{this, "Image_content_fujia/Scroll View_tihuan/comText_none"};
    Child<Object> tran_content_goodsMsg{this, "Image_content_fujia/comScrollText_withborder"};
    Child<comScrollText> text_goodsMsg{this, "Image_content_fujia/comScrollText_withborder/comScrollText"};
    Child<comButtonGroup> btn_group_caozuo{this, "Image_content_fujia/comButtonGroup_caozuo"};
    Child<comButton_withSelect2> class_type{this, "Image_content_fujia/comButton_gType"};
    Child<comButton_withSelect2> class_pinjie{this, "Image_content_fujia/comButton_gLevel"};
    Pages<Ref<Goods>> pieces{this, "Image_content_fujia/Scroll View", "Image_content_fujia/com_FenYe_prefab"};

    Shows<&CunDang::list_goods_baoguo, &CunDang::list_goods_cizhui> slot{this, [this] { LoadLists(); }};
};
