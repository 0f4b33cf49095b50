// A formation's values and passives are rolled anew, until they are as the player wants them. What he wants stays as he
// left it, for the next formation too.
#pragma once

#include "model/ZhenFa.h"
#include "ui/framework/Shows.h"
#include "ui/framework/bench/comCaiLiao.h"
#include "ui/framework/cells/Image_showZhenFa.h"

class Panel_ZhenFaChongZhi : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadChongZhiZhenFa(const Text& zId);

private:
    // A number that a roll must reach.
    struct TiaoJian {
        const char *button, *name;
        int* least;
        int most;
        Text ZhenFa::*shuXingName = nullptr;  // an attribute's own name
    };
    void LoadShuXingSet();
    void LoadTiaoJian(const TiaoJian& tiaoJian);
    void LoadSkill(const char* button, Text& name);
    void SelectSkill(Text& name);
    void Clear();
    void DoChongZhiZhenFa(int count);

    Text currId;
    ZhenFa least;
    int qianli_min = 0, skillCount = 0;  // potential in hundredths
    const TiaoJian list_tiaojian[7] = {
        {"Image_shuxing1_min", "主属性", &least.ZShuXing_zhu, 100, &ZhenFa::ZShuXingName_zhu},
        {"Image_shuxing2_min", "辅属性", &least.ZShuXing_fu, 100, &ZhenFa::ZShuXingName_fu},
        {"Image_shuxing3_min", "次属性", &least.ZShuXing_ciyao, 100, &ZhenFa::ZShuXingName_ciyao},
        {"Image_qianli", "潜力", &qianli_min, 20},
        {"Image_skilljiacheng", "技能加成", &least.ZJiaCheng_SkillXiShu, 20},
        {"Image_renxing", "韧性", &least.ZJiaCheng_RenXing, 20},
        {"Image_skillCount", "不低于", &skillCount, 3},
    };

    Child<Image_showZhenFa> class_showZhenFa{this, "Image_showZhenFa"};
    Child<Object> tran_bottom{this, "Image_bottom"};
    Child<comCaiLiao> materials{this, "Image_bottom/materials"};
    Child<Label> text_showResult{this, "Image_bottom/comText_pinggu"};
    Child<Button> btn_clear{this, "Image_bottom/Image_clear"};
    Shows<&CunDang::list_goods_baoguo, &CunDang::currUserObj> slot{this, [this] { LoadShuXingSet(); }};
};
