// The player's letters, newest first, six to a page. What they bring is taken out here.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/framework/widgets/Pages.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_YouJianList : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadYouJianList();

private:
    void LoadYouJianListShow();
    void LoadCurrYouJianMsg();
    void Select(const Ref<YouJianModel>& letter);
    void DoCurrYouJian();  // takes what is in it; deletes one that is empty
    void GetAll();

    Text currYouJian;  // stays chosen while the panel is closed

    Pages<Ref<YouJianModel>> pages{this, "Scroll View_up"};
    Child<comScrollText> text_showContent{this, "comScrollText"};
    Child<Object> tran_kong{this, "Image_kong"};  // nothing to read
    Child<Object> tran_youpiao{this, "Image_youpiao"};
    Child<Object> tran_fujian{this, "Image_fujian"};
    Child<Object> tran_content_down{this, "Image_fujian/Scroll View/Viewport/Content"};
    Child<Button> btn_getall{this, "comButton_getall"};
    Child<Button> tran_btn{this, "comButton"};
    Child<Label> text_btn{this, "comButton/Text"};

    Shows<&CunDang::list_youjian> letters{this, [this] { LoadYouJianListShow(); }};
};
