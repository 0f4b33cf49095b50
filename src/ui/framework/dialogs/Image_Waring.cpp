#include "ui/framework/dialogs/Image_Waring.h"

#include <algorithm>

#include "core/MyTool.h"
#include "core/Tints.h"

const Register<Image_Waring> registered;

float GetReadingTime(std::string_view text) { return 0.5f + float(MyTool::Length(MyTool::RemoveStripHtml(text))) / 8; }

void Image_Waring::LoadWaringMessage(const std::string& text, int colorType, float autoCloseSeconds) {
    static constexpr const char* colors[] = {"red", "black", "blue", "#A020F0"};
    text_show->SetText(Tinted(colors[std::clamp(colorType, 0, 3)], text));
    GetObject().MoveToFront();
    CancelDelays();  // an earlier toast's time does not hide this one
    if (autoCloseSeconds > 0) Delay(std::max(autoCloseSeconds, GetReadingTime(text)), [this] { CloseForm(); });
}
