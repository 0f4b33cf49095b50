// Enumerations by the names of their values, which are the game's own words: NameOf(YinXiao::点击) is "点击".
// For enumerations that count from 0 without gaps.
#pragma once

#include <array>
#include <optional>
#include <string_view>
#include <utility>

namespace enum_detail {

template <auto value>
consteval std::string_view Written() {
    std::string_view text = __PRETTY_FUNCTION__;  // "… [with auto value = YinXiao::点击; …]", or "(YinXiao)60"
    text = text.substr(text.find("value = ") + 8);
    text = text.substr(0, text.find_first_of(";]"));
    return text.find('(') == text.npos ? text.substr(text.rfind(':') + 1) : std::string_view();
}

template <class Enum, int count = 0>
consteval int Count() {
    if constexpr (Written<Enum(count)>().empty()) return count;
    else return Count<Enum, count + 1>();
}

template <class Enum>
constexpr auto names = []<int... value>(std::integer_sequence<int, value...>) {
    return std::array{Written<Enum(value)>()...};
}
(std::make_integer_sequence<int, Count<Enum>()>());

}  // namespace enum_detail

template <class Enum>
constexpr std::string_view NameOf(Enum value) {
    const auto place = size_t(value);
    return place < enum_detail::names<Enum>.size() ? enum_detail::names<Enum>[place] : std::string_view();
}

template <class Enum>
constexpr std::optional<Enum> ValueOf(std::string_view name) {
    for (size_t i = 0; i < enum_detail::names<Enum>.size(); ++i)
        if (enum_detail::names<Enum>[i] == name) return Enum(i);
    return std::nullopt;
}
