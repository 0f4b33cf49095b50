// The last errors of a slot, one at a time.
#pragma once

#include "ui/framework/widgets/comScrollText.h"

class Panel_ErrorLog : public BaseMonoBehaviour {
public:
    void LoadErrorLog(const std::string& cunDangName = "");  // none: the slot in use
    void LoadErrLogMessage();

private:
    void Turn(int step, const char* refusal);
    void Clear();

    Child<comScrollText> text_showMsg{this, "comScrollText_msg/comScrollText"};
    Child<Label> text_showCount{this, "comText_showCount"};
    Child<Button> btn_clear{this, "comButton_clear"};
    Child<Button> btn_lastone{this, "comButton_lastone"};
    Child<Button> btn_nextone{this, "comButton_nextone"};
    Child<Button> btn_siwanglog{this, "Image_siwang"};

    std::string currCunDang;
    List<Text> logList;
    int currIndex = 0;
};
