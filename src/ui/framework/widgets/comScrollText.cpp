#include "ui/framework/widgets/comScrollText.h"

#include "engine/ScrollView.h"

namespace {
const auto registered = Register<comScrollText>("comScrollText");
}

void comScrollText::setCurrTextShow(const std::string& text) {
    text_show->SetText(text);
    GetObject().Get<ScrollView>().SetPosition(0);
}
