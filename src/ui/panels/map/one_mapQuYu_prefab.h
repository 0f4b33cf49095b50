// A region, or a land, in the list below a map: its number, its name, and what is there.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class one_mapQuYu_prefab : public BaseMonoBehaviour {
public:
    static constexpr float kNarrow = 486, kWide = 596;
    void LoadDiDian(int order, bool isRed, const std::string& name, bool isSelected, float width);  // nothing is there
    // works: 1 one can be handed in there, 0 one is to be done there, none: -1.
    void LoadBiaoJi(const QuYu& region, int works, bool hasXiYou);
    // A tick that chooses it at once.
    void LoadDuiHao(const std::function<void()>& onChoose);

    // In the colour of its kind; red where the party stands.
    static std::string GetQuYuText(const QuYu& region, bool isHere);

private:
    Child<Label> text_order{this, "one_map_dian_prefab/comText"};
    Child<Label> text_name{this, "comText"};
    Child<Object> tran_wenhao{this, "Image_wenhao"};
    Child<Object> tran_tanhao{this, "Image_tanhao"};
    Child<Object> tran_xiyou{this, "Image_xiyou"};
    Child<Object> tran_fuben{this, "Image_fuben"};
    Child<Object> tran_feixingdian{this, "Image_feixingdian"};
    Child<Object> tran_lukou{this, "Image_lukou"};
    Child<Button> btn_duihao{this, "Image_duihao"};
    Child<Object> tran_select{this, "Image_select"};
};
