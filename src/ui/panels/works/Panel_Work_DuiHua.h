// What somebody says about a work in hand: an answer that it asks for, or thanks when it is handed in.
#pragma once

#include "ui/framework/widgets/comScrollText.h"

class Panel_Work_DuiHua : public Sheet {
public:
    void LoadWorkDuiHua(const Ref<Work>& wObj, const std::string& currNpcName, const std::string& currNpcNo,
                        const std::function<void()>& callback);
    void LoadWorkDown(const Ref<Work>& wObj, const std::string& currNpcName, const std::string& currNpcNo,
                      const std::function<void()>& callback);

private:
    void LoadShow(const Work& work, const std::string& npcName, const std::string& npcNo, const std::string& says,
                  const std::function<void()>& onDone);

    Child<Label> text_title{this, kTitle};
    Child<Image> img_changjing{this, "Canvas/com_background_content/Image_changjing"};
    Child<Image> img_show{this, "Canvas/com_background_content/Image_ren"};
    Child<Label> text_showMsg{this, "Canvas/com_background_content/Image_msg/comText"};
    Child<Label> text_desc{this, "Image_page/comText_desc"};
    Child<comScrollText> text_says{this, "Image_page/comScrollText"};
    Child<Button> btn_done{this, "comButton_done"};
};
