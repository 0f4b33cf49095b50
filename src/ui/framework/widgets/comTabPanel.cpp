#include "ui/framework/widgets/comTabPanel.h"

#include "core/Numbers.h"

namespace {
const Register<comTabPanel> registered;
constexpr int kPages = 5;
}  // namespace

void comTabPanel::LoadTabPanel(std::function<void(const std::string&)> callback) {
    class_btnGroup->LoadButtonGroup([this, callback = std::move(callback)](const std::string& text) {
        const int chosen = class_btnGroup->getCurrActionBtnIndex();
        for (int page = 0; chosen < kPages && page < kPages; ++page)
            if (Object* content = GetObject().Find(Str("Image_content", page + 1))) content->SetActive(page == chosen);
        if (callback) callback(text);
    });
}
