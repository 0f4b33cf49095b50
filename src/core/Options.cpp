#include "core/Options.h"

#include <algorithm>
#include <cstdlib>
#include <functional>
#include <iostream>
#include <sstream>

#include "engine/ParseNumber.h"

Options::Options(std::string_view help, int count, const char* const* given) : usage(help.substr(0, help.find('\n'))) {
    std::map<std::string, bool, std::less<>> takesValue;
    size_t least = 0, most = 0;
    std::istringstream stream(usage.substr(std::min(usage.find(' '), usage.size())));
    for (std::string word; stream >> word;) {
        if (word.starts_with("[--")) {
            const bool isAlone = word.ends_with(']');
            takesValue[word.substr(1, word.size() - (isAlone ? 2 : 1))] = !isAlone;
            if (!isAlone) stream >> word;
            continue;
        }
        if (!word.starts_with('[')) ++least;
        most = word.find("…") == word.npos ? most + 1 : SIZE_MAX;
    }

    for (int i = 1; i < count; ++i) {
        const std::string word = given[i];
        if (word == "--help") {
            std::cout << help;
            std::exit(0);
        }
        if (!word.starts_with("--")) {
            words.push_back(word);
            continue;
        }
        const auto option = takesValue.find(word);
        if (option == takesValue.end()) Refuse("there is no option " + word);
        if (option->second && ++i == count) Refuse(word + " needs a value");
        options[word] = option->second ? given[i] : "";
    }
    if (words.size() < least) Refuse("something is missing");
    if (words.size() > most) Refuse("\"" + words[most] + "\" is too much");
}

std::optional<std::string> Options::Value(std::string_view option) const {
    const auto found = options.find(option);
    return found == options.end() ? std::nullopt : std::optional(found->second);
}

std::optional<uint32_t> Options::Number(std::string_view option) const {
    const auto text = Value(option);
    if (!text) return std::nullopt;
    uint32_t number = 0;
    if (!ParseNumber(*text, number)) Refuse(std::string(option) + " needs a whole number, not \"" + *text + "\"");
    return number;
}

void Options::Refuse(const std::string& why) const {
    std::cerr << why << "\n" << usage << "\n";
    std::exit(2);
}
