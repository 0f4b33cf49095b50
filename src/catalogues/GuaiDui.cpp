#include "catalogues/GuaiDui.h"

#include "core/Numbers.h"
#include "engine/Utf8.h"

namespace {

std::vector<std::string_view> Choices(std::string_view text) {
    std::vector<std::string_view> choices;
    while (!text.empty())
        if (const auto choice = TakeUntil('|', text); !choice.empty()) choices.push_back(choice);
    return choices;
}

}  // namespace

GuaiDui::GuaiDui(std::string_view text) {
    models = Choices(TakeUntil('_', text));
    isXiYou = text.starts_with('!');
    if (isXiYou) text.remove_prefix(1);
    names = Choices(TakeUntil('_', text));
    portrait = TakeUntil('_', text);
}

std::string GuaiDui::Told(std::string_view name) const { return Str(isXiYou ? "!" : "", name); }
