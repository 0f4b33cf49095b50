#include "ui/framework/widgets/comText_fuxian.h"

const Register<comText_fuxian> registered;

void comText_fuxian::PlayTextShow(const std::string& currText, const std::string& fixText) {
    typing.Stop();
    text_show->SetText(fixText);
    const size_t fixed = text_show->CountLetters();
    text_show->SetText(fixText + currText);
    typing = Start(Type(fixed));
}

// The lines are broken once, for the whole text: no letter moves after it has appeared.
Routine comText_fuxian::Type(size_t shown) {
    for (; shown < text_show->CountLetters(); co_await Seconds(0.01)) text_show->ShowLetters(++shown);
}
