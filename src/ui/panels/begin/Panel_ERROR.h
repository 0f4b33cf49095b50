// A fault that the game cannot go on with: its only way out ends the program.
#pragma once

#include "ui/framework/widgets/comScrollText.h"

class Panel_ERROR : public BaseMonoBehaviour {
public:
    void LoadERROR(const std::string& currMsg);

private:
    Child<comScrollText> text_showMsg{this, "comScrollText_withborder/comScrollText"};
    Child<Button> btn_quitgame{this, "comButton"};
};
