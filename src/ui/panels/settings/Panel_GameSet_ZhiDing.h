// What equipment must have to be taken along: a word in its name, attributes, affixes, excellence. A rule that
// exists changes at once, a new one counts when it is handed in.
#pragma once

#include "model/Fwd.h"
#include "ui/framework/widgets/comButton_withSelect.h"

class Panel_GameSet_ZhiDing : public BaseMonoBehaviour {
public:
    using Callback = std::function<void(const Ref<GoodsZhiDing>&)>;

    void OnCreate() override;
    // Null: a new rule, which gets a name at the end.
    void LoadZhiDingShiQuZhuangBei(const Ref<GoodsZhiDing>& oldZhiDing, Callback callback_);

private:
    void LoadCurrShow();
    void LoadShuXingAndCiZhuiList();
    void Changed();
    void AddRow(const std::string& text, std::function<void()> remove);
    void AddShuXing();
    void AddCiZhui();
    void TiJiao();

    Ref<GoodsZhiDing> currZhiDing;
    bool isNew = false;
    Callback callback;
    int currShuXingValue = 0;

    Child<comButton_withSelect2> drop_shuxing{this, "comButton_withSelect2"};
    Child<Button> btn_value{this, "Image_value"};
    Child<Label> text_btn_value{this, "Image_value/Text"};
    Child<Button> btn_addshuxing{this, "comButton_addshuxing"};
    Child<Button> btn_addcizhui{this, "comButton_addcizhui"};
    Child<Button> btn_addkey{this, "comButton_addkey"};
    Child<Button> btn_jipinzhi{this, "comButton_addjipinzhi"};
    Child<Button> btn_tijiao{this, "comButton_tijiao"};
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
};
