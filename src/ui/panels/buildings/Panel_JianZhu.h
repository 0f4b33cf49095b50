// A building from the inside: who is there, and what one can have done.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/framework/Shows.h"

class Panel_Main;

class Panel_JianZhu : public Sheet {
public:
    void LoadJianZhu(const std::string& currJName_);

    void DoZhuSu();  // a night's rest for the whole company

    Panel_Main& Main() { return Beside<Panel_Main>(); }
    const std::string& Name() const { return currJName; }
    const std::string& HostFace() { return img_laoban->PicturePath(); }

private:
    void LoadRoom();
    void LoadYuanZi(const QuYu& region);
    void LoadShuoMingMsg();
    void LoadNPCList();
    void PlacePeople();
    void LoadGongNengList();
    void DoClose();
    void LoadNPC(Object& cell, const std::string& npcName, const std::string& npcImgNo);

    Child<Label> text_title{this, kTitle};
    Child<Button> btn_close{this, kClose};
    Child<Button> btn_zhezhao{this, "Canvas/com_background_content/Image_zhezhao"};
    Child<Button> btn_shuoming{this, "Canvas/com_background_content/Image_xinshoushuoming"};
    Child<Object> tran_xinshoushuoming{this, "Canvas/Image_shuoming"};
    Child<Image> img_changjing{this, "Canvas/com_background_content/Image_changjing"};
    Child<Object> tran_room{this, "Canvas/com_background_content/Image_room"};
    Child<Object> tran_laoban{this, "Canvas/com_background_content/Image_laoban"};
    Child<Image> img_laoban{this, "Canvas/com_background_content/Image_laoban/Image_face"};
    Child<Object> tran_yuanzi{this, "Canvas/com_background_content/tran_yuanzi"};  // before a house without a cellar
    Child<Object> tran_content_npc{this, "Scroll View_npc/Viewport/Content"};
    Child<Label> text_show{this, "Image_msg/comText"};
    Child<Object> tran_msg{this, "Image_msg"};
    Child<Object> tran_content_gongneng{this, "Scroll View_menu/Viewport/Content"};

    std::string currJName;
    Shows<> slot{this, [this] {
                     LoadShuoMingMsg();
                     LoadNPCList();
                     LoadGongNengList();
                 }};
};
