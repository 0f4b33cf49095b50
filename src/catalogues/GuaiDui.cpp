#include "catalogues/GuaiDui.h"

#include <algorithm>

namespace {

// Takes off what stands before the mark.
std::string_view Next(std::string_view& text, char mark) {
    const std::string_view part = text.substr(0, text.find(mark));
    text.remove_prefix(std::min(part.size() + 1, text.size()));
    return part;
}

std::vector<std::string_view> Choices(std::string_view text) {
    std::vector<std::string_view> choices;
    while (!text.empty())
        if (const auto choice = Next(text, '|'); !choice.empty()) choices.push_back(choice);
    return choices;
}

}  // namespace

GuaiDui::GuaiDui(std::string_view text) {
    models = Choices(Next(text, '_'));
    isXiYou = text.starts_with('!');
    if (isXiYou) text.remove_prefix(1);
    names = Choices(Next(text, '_'));
    portrait = Next(text, '_');
}
