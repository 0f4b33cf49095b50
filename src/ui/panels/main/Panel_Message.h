// The player's notebook. Notes about ruins lead there.
#pragma once

#include "ui/framework/widgets/Pages.h"

class Panel_Message : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadMessage();

private:
    using Note = Ref<MessageModel>;

    void FillRow(Object& row, const Note& note);
    void Write(const Note& note);  // null: a new one
    void Delete(const Note& note);
    void DingWei(const Note& note);

    Child<Button> btn_add{this, "comButton_add"};
    Pages<Note> pages{this};
};
