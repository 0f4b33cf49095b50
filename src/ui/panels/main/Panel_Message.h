// The player's notebook. Notes about ruins lead there.
#pragma once

#include "ui/framework/widgets/Pages.h"

class Panel_Message : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadMessage(std::function<void()> callback_);  // after a way was planned

private:
    using Note = Ref<MessageModel>;

    void FillRow(Object& row, const Note& note);
    void Write(const Note& note);  // null: a new one
    void Delete(const Note& note);
    void DingWei(const Note& note);

    std::function<void()> callback;
    Child<Button> btn_add{this, "comButton_add"};
    Pages<Note> pages{this};
};
