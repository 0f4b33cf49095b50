#include "ui/framework/dialogs/Panel_sureForm.h"

#include <algorithm>

namespace {

const Register<Panel_sureForm> registered;

// What can't be undone. A question asks for it in red, Str("确定要", Red("删除…")); the button says it, in red, too.
constexpr std::string_view kLosses[] = {"删除", "清除", "清空", "分解", "释放", "流放", "献祭", "废弃", "放弃"};

std::string_view LossAskedFor(std::string_view question) {
    constexpr std::string_view kAsked = "确定要<color=red>";
    const size_t at = question.find(kAsked);
    if (at == question.npos) return "";
    const auto asked = question.substr(at + kAsked.size());
    const auto* loss = std::ranges::find_if(kLosses, [&](std::string_view each) { return asked.starts_with(each); });
    return loss == std::end(kLosses) ? "" : *loss;
}

}  // namespace

void Panel_sureForm::openSureForm(const std::string& text, std::function<void()> yes,
                                  const std::function<void()>& no) {
    const std::string_view loss = LossAskedFor(text);
    openTwoWays(text, {std::string(loss.empty() ? "确 定" : loss), std::move(yes)}, {"取 消", no}, no);
    SetLoss(*btn1, !loss.empty());
}

void Panel_sureForm::openTwoWays(const std::string& text, const Way& first, const Way& second,
                                 const std::function<void()>& closed) {
    class_text->setCurrTextShow(text);
    SetLoss(*btn1, false);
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
    for (Button* away : {&*btn_close, &*btn_zhezhao}) bind(*away, closed);
}
