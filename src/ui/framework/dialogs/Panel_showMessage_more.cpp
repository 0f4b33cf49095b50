#include "ui/framework/dialogs/Panel_showMessage_more.h"

const Register<Panel_showMessage_more> registered;

void Panel_showMessage_more::LoadMessageShow(const std::string& text, const std::string& title,
                                             const std::string& label, std::function<void()> action) {
    class_background->SetTitValue(title.empty() ? "信息显示" : title);
    text_class->setCurrTextShow(text);
    btn->GetObject().SetActive(!label.empty());
    btn->GetObject().Get<Label>("Text").SetText(label);
    btn->SetHandler(std::move(action));
}
