// Flights between flight points of a continent.
#pragma once

#include "engine/InputField.h"
#include "ui/framework/widgets/Pages.h"

// Where to, and what it costs.
class Panel_Map_FeiXingDian : public BaseMonoBehaviour {
public:
    std::optional<YinXiao> OpeningSound() const override { return YinXiao::翻书重; }
    void LoadFeiXingDian(const Ref<QuYuMuBiao>& currMuBiao);

private:
    int Stages() const { return list_lujing.empty() ? 0 : int(list_lujing.size()) - 1; }
    void LoadShowMsg();
    void ChooseMuBiao();
    void SetMuBiao(const std::string& region);
    void DoFeiXing();

    Child<Label> text_msg{this, "Image_Msg/comText"};
    Child<Image> img_show{this, "Image_img/Image"};
    Child<Button> btn_do{this, "comButton"};
    Child<Label> text_do{this, "comButton/Text"};

    List<Text> list_lujing;  // the maps on the way, both ends included
    Text mubiaoquyuName;
};

// The flight points that can be reached, as a list.
class Panel_Map_FeiXing : public BaseMonoBehaviour {
public:
    void LoadMapFeiXing(const std::function<void(const std::string&)>& callback_);

private:
    Child<Label> text_msg{this, "Image_msg/comText"};
    Child<InputField> input_search{this, "comInputField"};
    Child<Button> btn_search{this, "comButton_search"};
    Child<Button> btn_worldmap{this, "comButton_woldModel"};
    Pages<Ref<QuYu>> pages{this};

    std::function<void(const std::string&)> callback;
};
