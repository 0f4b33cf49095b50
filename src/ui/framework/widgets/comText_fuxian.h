// A text that appears letter by letter.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class comText_fuxian : public BaseMonoBehaviour {
public:
    void PlayTextShow(const std::string& currText, const std::string& fixText = "");  // in place of one still appearing

private:
    Routine Type(size_t shown);  // from this letter on

    Child<Label> text_show{this, ""};
    RoutineHandle typing;
};
