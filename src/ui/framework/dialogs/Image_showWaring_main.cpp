#include "ui/framework/dialogs/Image_showWaring_main.h"

#include "core/AudioManager.h"

const Register<Image_showWaring_main> registered;

void Image_showWaring_main::LoadWaringText(const std::string& text) {
    AudioManager::PlayYinXiao(YinXiao::错误);
    GetObject().SetActive(true);
    text_show->SetText(text);
    CancelDelays();
    Delay(2, [this] { Close(); });
}
