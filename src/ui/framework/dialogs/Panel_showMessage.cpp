#include "ui/framework/dialogs/Panel_showMessage.h"

#include "core/Numbers.h"

const Register<Panel_showMessage> registered;

void Panel_showMessage::LoadMessageShow(const std::string& text, const std::string& title, int autoCloseSecond) {
    totSeconds = float(autoCloseSecond);
    currTotTime_showSeconds = 0;
    autoClose = autoCloseSecond >= 1;
    text_showSeconds->GetObject().SetActive(autoClose);
    text_showSeconds->SetText(Str(autoCloseSecond));
    class_background->SetTitValue(title.empty() ? "信息显示" : title);
    class_text->setCurrTextShow(text);
}

void Panel_showMessage::OnFrame(float seconds) {
    if (!autoClose) return;
    totSeconds -= seconds;
    currTotTime_showSeconds += seconds;
    if (totSeconds <= 0) return Close();
    if (currTotTime_showSeconds < 0.5f) return;
    currTotTime_showSeconds = 0;
    text_showSeconds->SetText(Str(Round(totSeconds)));
}
