// The base of the screens that show a work in full: whoever asks, what they say, what is to be done and what it brings.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class WorkPanel : public BaseMonoBehaviour {
protected:
    explicit WorkPanel(bool isSmall = false) : isSmall(isSmall) {}  // smaller pictures: others lie below it
    // Null: a notice board with a free nail. The face is that of who gave it.
    void ShowWork(const Ref<Work>& work, const std::string& face);

private:
    size_t ShowNeeds(const Work& work);  // and tells how many there are
    void ShowRewards(const Work& work);

    const bool isSmall;

    Child<Label> text_sort{this, "Canvas/com_background_content/Image_title/comText_sort"};
    Child<Label> text_title{this, "Canvas/com_background_content/Image_title/comText"};
    Child<Image> img_changjing{this, "Canvas/com_background_content/Image_changjing"};
    Child<Image> img_show{this, "Canvas/com_background_content/Image_giver/Image_ren"};
    Child<Object> tran_msg{this, "Canvas/com_background_content/Image_msg"};
    Child<Label> text_head{this, "Canvas/com_background_content/Image_msg/comText"};
    Child<Object> tran_board{this, "Image_board"};
    Child<Object> tran_page{this, "Image_page"};
    Child<Label> text_desc{this, "Image_page/Scroll View/Viewport/Content/comText_desc"};
    Child<Object> tran_needs{this, "Image_page/Scroll View/Viewport/Content/Image_needs"};
    Child<Label> text_needs{this, "Image_page/Scroll View/Viewport/Content/Image_needs/comText"};
    Child<Object> tran_content_needs{this, "Image_page/Scroll View/Viewport/Content/Image_needs/Content"};
    Child<Object> tran_jiangli{this, "Image_page/Scroll View/Viewport/Content/Image_jiangli"};
    Child<Object> tran_content_jiangli{this, "Image_page/Scroll View/Viewport/Content/Image_jiangli/Image/Content"};
    Child<Label> text_rest{this, "Image_page/Scroll View/Viewport/Content/comText_rest"};
    Child<Object> tran_done{this, "Canvas/com_background_content/Image_done"};
};
