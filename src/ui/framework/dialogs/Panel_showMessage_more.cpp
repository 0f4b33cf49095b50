#include "ui/framework/dialogs/Panel_showMessage_more.h"

const Register<Panel_showMessage_more> registered;

void Panel_showMessage_more::LoadMessageShow(const std::string& text, const std::string& title, Choice first,
                                             Choice second, int autoCloseSecond) {
    class_background->SetTitValue(title.empty() ? "信息显示" : title);
    text_class->setCurrTextShow(text);
    const auto load = [](Button& button, Choice& choice) {
        button.GetObject().SetActive(!choice.label.empty() && choice.action);
        if (!button.GetObject().IsActive()) return;
        button.GetObject().Get<Label>("Text").SetText(choice.label);
        button.SetHandler(std::move(choice.action));
    };
    load(*btn1, first);
    load(*btn2, second);
    CancelDelays();  // an earlier message's time does not close this one
    if (autoCloseSecond > 0) Delay(float(autoCloseSecond), [this] { CloseForm(); });
}
