// A scene of spoken lines: boxes on the left and the right take turns, and a tap goes on.
#pragma once

#include <deque>

#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/framework/widgets/comText_fuxian.h"

// One speech box.
class Image_dialog : public BaseMonoBehaviour {
public:
    void LoadDialog(const Ref<DialogModel>& line, std::function<void()> callback);

private:
    Child<Image> img_heroFace{this, "Image_heroFace"};
    Child<Label> text_showHeroName{this, "Image_heroFace/Image_heroName/comText"};
    Child<comText_fuxian> text_showContent{this, "Image_msg/comText_fuxian"};
    Child<Button> btn_click{this, "Image_event"};
};

class GameObject_dialog : public BaseMonoBehaviour {
public:
    std::optional<YinXiao> OpeningSound() const override { return {}; }
    // Plays the lines, then runs the action. A scene that is asked for while another is played comes after it.
    void LoadDialogEvent(const List<Ref<DialogModel>>& list, std::function<void()> action);
    void LoadDialogCurr();

private:
    struct Scene {
        List<Ref<DialogModel>> lines;
        std::function<void()> callback;
    };
    void Next();

    Child<Object> tran_zhezhao{this, "Image_zhezhao"};
    Child<Image_dialog> tran_dialog_left{this, "Image_dialog_left"};
    Child<Image_dialog> tran_dialog_right{this, "Image_dialog_right"};

    std::deque<Scene> scenes;  // the one that is played, and those that wait
    size_t currIndex = 0;      // its line
};
