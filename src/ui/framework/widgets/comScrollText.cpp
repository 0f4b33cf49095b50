#include "ui/framework/widgets/comScrollText.h"

#include "engine/ScrollView.h"

const Register<comScrollText> registered;

void comScrollText::setCurrTextShow(const std::string& text) {
    if (text_show->Text() == text) return;  // whoever reads it stays where he is
    text_show->SetText(text);
    GetObject().Get<ScrollView>().SetPosition(0);
}
