// The map of a land: one chooses where to go, or only a region.
#pragma once

#include "engine/ScrollView.h"
#include "ui/framework/Shows.h"
#include "ui/framework/widgets/comScrollText.h"
#include "ui/panels/map/Image_map.h"

class Panel_Map_quyu : public Sheet {
public:
    // The callback gets the way there, its regions joined by ","; with noMove the chosen region alone.
    void LoadMapQuYu(const std::string& mapName, const std::function<void(const std::string&)>& callback_,
                     bool noMove_);

private:
    void LoadDiTu(const std::string& mapName);
    void SelectQuYu(const Text& region);
    void LoadQuYuList_down();
    void LoadLineList();  // the way to the selected region
    void LoadLuJing(const List<Text>& way);
    void LoadCurrQuYuMsg();
    void DoChuFa();

    Child<Label> text_title{this, kTitle};
    Child<Image_map> tran_map{this, "Canvas/com_background_content/Image_map"};
    Child<Button> btn_worldmap_img{this, "Image_worldmap"};
    Child<Button> btn_shuoming{this, "Image_xinshoushuoming"};
    Child<Object> tran_shuoming{this, "Canvas/Image_shuoming"};
    Child<ScrollView> scroll_quyu{this, "Scroll View"};
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
    Child<comScrollText> text_msg{this, "comScrollText_withborder/comScrollText"};
    Child<Button> btn_beizhu{this, "comScrollText_withborder/Image_beizhu"};
    Child<Button> btn_lineType{this, "comButton_lineType"};
    Child<Label> text_lineType{this, "comButton_lineType/Text"};
    Child<Button> btn_worldmap{this, "comButton_worldmap"};
    Child<Button> btn_chufa{this, "comButton_chufa"};
    Child<Label> text_chufa{this, "comButton_chufa/Text"};

    Shows<&CunDang::list_QuYuBeiZhu> notes{this, [this] { LoadCurrQuYuMsg(); }};
    std::function<void(const std::string&)> callback;
    bool noMove = false;
    bool isAllLines = false;
    Text currSelectQuYuName;
    List<Text> list_lujing;  // from where the party stands to where it wants to go
};
