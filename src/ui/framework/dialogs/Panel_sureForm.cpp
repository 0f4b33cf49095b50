#include "ui/framework/dialogs/Panel_sureForm.h"

const Register<Panel_sureForm> registered;

void Panel_sureForm::openSureForm(const std::string& text, std::function<void()> yes, const std::function<void()>& no) {
    openTwoWays(text, {"确 定", std::move(yes)}, {"取 消", no});
}

void Panel_sureForm::openTwoWays(const std::string& text, const Way& first, const Way& second,
                                 const std::function<void()>& closed) {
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
    bind(*btn2, second.go);
    for (Button* around : {&*btn_close, &*btn_zhezhao}) bind(*around, closed ? closed : second.go);
}
