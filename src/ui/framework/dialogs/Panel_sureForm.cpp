#include "ui/framework/dialogs/Panel_sureForm.h"

const Register<Panel_sureForm> registered;

void Panel_sureForm::openSureForm(const std::string& text, std::function<void(bool)> callback,
                                  const std::string& title) {
    const auto answer = [callback = std::move(callback)](bool yes) {
        return [callback, yes] {
            if (callback) callback(yes);
        };
    };
    Load(text, title, {"确 定", answer(true)}, {"取 消", answer(false)}, answer(false));
}

void Panel_sureForm::openTwoWays(const std::string& text, const Way& first, const Way& second) {
    Load(text, "操作确认", first, second, [] {});
}

void Panel_sureForm::Load(const std::string& text, const std::string& title, const Way& yes, const Way& no,
                          const std::function<void()>& closed) {
    showTitle->SetText(title);
    class_text->setCurrTextShow(text);
    const auto then = [this](const std::function<void()>& go) {
        return [this, go] {
            Close();
            go();
        };
    };
    const auto load = [&](Button& button, const Way& way) {
        button.GetObject().Get<Label>("Text").SetText(way.label);
        button.SetHandler(then(way.go));
    };
    load(*btn1, yes);
    load(*btn2, no);
    for (Button* away : {&*btn_close, &*btn_zhezhao}) away->SetHandler(then(closed));
}
