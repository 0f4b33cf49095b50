#include "ui/framework/dialogs/Image_content_background.h"

#include "core/AudioManager.h"
#include "engine/Input.h"
#include "engine/Search.h"
#include "engine/Stage.h"

const auto registered = Register<Image_content_background>()
                            .Value("currTitle", &Image_content_background::currTitle)
                            .Value("jinYongCloseEvent", &Image_content_background::jinYongCloseEvent);
const Register<Image_close> registeredClose;
const Register<out_click_close> registeredOutside;

void Image_content_background::OnCreate() {
    if (!currTitle.empty()) SetTitValue(currTitle);
    if (jinYongCloseEvent == 0) btn_close->SetHandler([this] { ClosePanel(); });
}

void Image_content_background::SetTitValue(const std::string& text) { text_showTitle->SetText(text); }

void Image_content_background::ClosePanel(const std::function<void()>& action) {
    AudioManager::PlayYinXiao(YinXiao::摩擦);
    if (action) action();
    Object* canvas = GetObject().Parent();
    while (canvas->Name() != "Canvas") canvas = canvas->Parent();
    canvas->Parent()->SetActive(false);
}

void Image_close::OnCreate() {
    GetObject().Get<Button>().SetHandler([this] { doCloseEvent(); });
}

void Image_close::doCloseEvent(const std::function<void()>& action) {
    GetObject().Parent()->SetActive(false);
    if (action) action();
}

void CloseTopmost() {
    if (Object* unfolded = FindShown("dropdown_list")) return unfolded->Get<Button>().OnTap({});
    AnyShown(Stage::Root(), [](Object& each) {
        if (each.Name() == "around") {  // an unfolded list
            each.Get<Button>().OnTap({});
            return true;
        }
        if (each.Name() == "explanation") {  // of a screen, for beginners
            if (!Input::IsTooNew(&each)) each.Parent()->Get<Button>().OnTap({});
            return true;
        }
        Button* const cross = each.Name() == "Image_close" ? each.FindComponent<Button>() : nullptr;
        if (!cross || Input::TapTargetAt(Stage::ToScreen(each, each.Size() * 0.5f)) != &each) return false;
        if (!Input::IsTooNew(&each)) cross->OnTap({});
        return true;
    });
}

void out_click_close::OnCreate() {
    GetObject().Get<Button>().SetHandler([this] {
        if (Input::EndsTyping()) return;  // it only puts the keyboard away: the text would be lost
        AudioManager::PlayYinXiao(YinXiao::摩擦);
        GetObject().Parent()->Parent()->SetActive(false);
    });
}
