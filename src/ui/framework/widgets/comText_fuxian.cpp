#include "ui/framework/widgets/comText_fuxian.h"

#include "engine/Utf8.h"

const Register<comText_fuxian> registered;

void comText_fuxian::PlayTextShow(const std::string& currText, const std::string& fixText) {
    typing.Stop();
    text_show->SetText(fixText);
    typing = Start(Type(currText));
}

Routine comText_fuxian::Type(std::string currText) {
    // Tags come whole, so that a half one is never seen.
    bool isInTag = false;
    std::string shown = text_show->Text();
    for (const char32_t letter : Letters(currText)) {
        AppendUtf8(shown, letter);
        isInTag = letter == '<' || (isInTag && letter != '>');
        if (isInTag) continue;
        text_show->SetText(shown);
        co_await Seconds(0.01);
    }
}
