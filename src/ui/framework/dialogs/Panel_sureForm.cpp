#include "ui/framework/dialogs/Panel_sureForm.h"

const Register<Panel_sureForm> registered;

void Panel_sureForm::openSureForm(const std::string& text, std::function<void()> yes, const std::function<void()>& no) {
    openTwoWays(text, {"确 定", std::move(yes)}, {"取 消", no});
}

void Panel_sureForm::openTwoWays(const std::string& text, const Way& first, const Way& second) {
    class_text->setCurrTextShow(text);
    const auto bind = [this](Button& button, const std::function<void()>& go) {
        button.SetHandler([this, go] {
            Close();
            go();
        });
    };
    btn1->GetObject().Get<Label>("Text").SetText(first.label);
    btn2->GetObject().Get<Label>("Text").SetText(second.label);
    bind(*btn1, first.go);
    for (Button* other : {&*btn2, &*btn_close, &*btn_zhezhao}) bind(*other, second.go);
}
