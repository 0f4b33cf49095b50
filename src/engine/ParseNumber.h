#pragma once

#include <charconv>
#include <string_view>

// False when the text is anything but a number of this kind.
template <class Number>
bool ParseNumber(std::string_view text, Number& value) {
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
    return error == std::errc() && end == text.data() + text.size();
}
