#include "ui/framework/dialogs/Image_Waring.h"

#include <algorithm>

#include "core/Tints.h"
#include "ui/framework/Reading.h"

const Register<Image_Waring> registered;

void Image_Waring::LoadWaringMessage(const std::string& text, int colorType, float autoCloseSeconds) {
    static constexpr const char* colors[] = {"red", "black", "blue", "#A020F0"};
    text_show->SetText(Tinted(colors[std::clamp(colorType, 0, 3)], text));
    GetObject().MoveToFront();
    CancelDelays();  // an earlier toast's time does not hide this one
    if (autoCloseSeconds > 0) Delay(std::max(autoCloseSeconds, GetReadingTime(text)), [this] { CloseForm(); });
}
