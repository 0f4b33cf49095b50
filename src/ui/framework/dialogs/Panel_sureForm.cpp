#include "ui/framework/dialogs/Panel_sureForm.h"

const Register<Panel_sureForm> registered;

void Panel_sureForm::openSureForm(const std::string& text, std::function<void(bool)> callback,
                                  const std::string& title) {
    showTitle->SetText(title);
    class_text->setCurrTextShow(text);
    const auto answer = [this, callback = std::move(callback)](bool yes) {
        return [this, callback, yes] {
            Close();
            if (callback) callback(yes);
        };
    };
    btn1->SetHandler(answer(true));
    for (Button* no : {&*btn2, &*btn_close, &*btn_zhezhao}) no->SetHandler(answer(false));
}
