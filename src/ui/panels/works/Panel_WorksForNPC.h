// Somebody the player talks to: the works that they take back and offer, or a menu of what they do.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class Panel_WorksForNPC : public Sheet {
public:
    enum CloseType { kStayOpen, kCloseBefore, kCloseAfter };  // the callback

    void LoadWorksForNPC(const std::string& npcName, const std::string& npcImgNo, const List<Ref<Work>>& list_work,
                         const std::function<void(const Ref<Work>&)>& callback);
    // The callback gets the key of the chosen label. Without a description the place and its faction are told.
    void LoadMenuForNPC(const std::string& npcName, const std::string& npcImgNo,
                        const OrderedMap<std::string>& dic_menu,
                        const std::function<void(const std::string&)>& callback, CloseType closeType = kCloseBefore,
                        const std::string& currDesc = "");

private:
    void LoadHead(const std::string& npcName, const std::string& npcImgNo, const std::string& currDesc);
    Object& AddRow(std::string_view prefab, const std::string& text);

    Child<Label> text_title{this, kTitle};
    Child<Image> img_changjing{this, "Canvas/com_background_content/Image_changjing"};
    Child<Image> img_show{this, "Canvas/com_background_content/Image_ren"};
    Child<Label> text_showMsg{this, "Canvas/com_background_content/Image_msg/comText"};
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
};
