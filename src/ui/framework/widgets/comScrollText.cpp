#include "ui/framework/widgets/comScrollText.h"

#include "engine/ScrollView.h"

const Register<comScrollText> registered;

void comScrollText::setCurrTextShow(const std::string& text) {
    text_show->SetText(text);
    GetObject().Get<ScrollView>().SetPosition(0);
}
