// A work in full, and what can be done with it: taken, handed in, given up, or looked for.
#pragma once

#include "ui/framework/widgets/comScrollText.h"

class Panel_WorkMsg : public BaseMonoBehaviour {
public:
    enum Done { kDingWei, kDingWeiAndMove, kFangQi, kJieShou };  // what the callback is told

    // With a hand-in action it can only be handed in; the action gets what came into the bag.
    void LoadWorkMsg(const Ref<Work>& wObj, const std::function<void(int)>& callback,
                     const std::function<void(const List<Ref<GoodsMoveModel>>&)>& callback_tijiao = {});

private:
    void LoadShow(const Work& work);
    void DoJieShou(const Ref<Work>& work, const std::function<void(int)>& callback);
    void DoTiJiao(const Ref<Work>& work, const std::function<void(const List<Ref<GoodsMoveModel>>&)>& callback);
    void DoFangQi(const Ref<Work>& work, const std::function<void(int)>& callback);

    Child<Label> text_title{this, "Canvas/com_background_content/Image_title/comText"};
    Child<Image> img_changjing{this, "Canvas/com_background_content/Image_changjing"};
    Child<Image> img_show{this, "Canvas/com_background_content/Image_ren"};
    Child<Label> text_head{this, "Canvas/com_background_content/Image_msg/comText"};
    Child<Label> text_desc{this, "Image_page/Scroll View/Viewport/Content/comText_desc"};
    Child<Label> text_needs{this, "Image_page/Scroll View/Viewport/Content/comText_needs"};
    Child<Label> text_rest{this, "Image_page/Scroll View/Viewport/Content/comText_rest"};
    Child<Object> tran_jiangli{this, "Image_page/Scroll View/Viewport/Content/Image_jiangli"};
    Child<Object> tran_content_jiangli{this, "Image_page/Scroll View/Viewport/Content/Image_jiangli/Content"};
    Child<Object> tran_done{this, "Image_page/Image_done"};
    Child<Button> btn_dingwei{this, "comButton_dingwei"};
    Child<Button> btn_dingweiandmove{this, "comButton_dingweiandmove"};
    Child<Button> btn_fangqi{this, "comButton_fangqi"};
    Child<Button> btn_tijiao{this, "comButton_tijiao"};
    Child<Button> btn_jieshou{this, "comButton_jieshou"};
};
