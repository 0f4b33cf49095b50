// What a program was called with. The first line of its help says what it takes, and nothing else is understood:
//     pilot [--saves DIR] [--quiet] FILE [OTHER] [MORE…]
#pragma once

#include <cstdint>
#include <map>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

class Options {
public:
    // Answers --help, and ends the program when the words are none that it takes.
    Options(std::string_view help, int count, const char* const* words);

    bool Has(std::string_view option) const { return options.contains(option); }
    std::optional<std::string> Value(std::string_view option) const;
    std::optional<uint32_t> Number(std::string_view option) const;

    std::vector<std::string> words;  // all but the options

private:
    [[noreturn]] void Refuse(const std::string& why) const;

    std::string usage;
    std::map<std::string, std::string, std::less<>> options;
};
