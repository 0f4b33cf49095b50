// The player's notebook. Notes about ruins lead there.
#pragma once

#include "ui/framework/widgets/Pages.h"

class Panel_Message : public BaseMonoBehaviour {
public:
    void LoadMessage();

private:
    using Note = Ref<MessageModel>;

    void FillRow(Object& row, const Note& note);
    void Write(const Note& note);
    void Delete(const Note& note);
    void DingWei(const Note& note);

    Pages<Note> pages{this};
};
