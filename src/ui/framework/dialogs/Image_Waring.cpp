#include "ui/framework/dialogs/Image_Waring.h"

#include <algorithm>

#include "core/MyTool.h"
#include "core/Tints.h"

const Register<Image_Waring> registered;

float GetReadingTime(std::string_view text) {
    constexpr int kRead = 120;  // letters: nobody reads on in a name without end
    return 0.5f + float(std::min(MyTool::Length(MyTool::RemoveStripHtml(text)), kRead)) / 8;
}

void Image_Waring::LoadWaringMessage(const std::string& text, int colorType, float autoCloseSeconds) {
    static constexpr const char* colors[] = {"red", "black", "blue", "#A020F0"};
    text_show->SetText(Tinted(colors[std::clamp(colorType, 0, 3)], text));
    CancelDelays();  // an earlier toast's time does not hide this one
    if (autoCloseSeconds > 0) Delay(std::max(autoCloseSeconds, GetReadingTime(text)), [this] { CloseForm(); });
}
