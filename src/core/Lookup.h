// Small tables in the code.
#pragma once

#include <ranges>

// What stands beside a key in a table of pairs, or else something other:
//     constexpr std::pair<std::string_view, int> kChances[] = {{"二阶", 80}, {"三阶", 60}};
//     … Lookup(kChances, grade, 100)
template <std::ranges::range Pairs, class Key>
constexpr auto Lookup(const Pairs& pairs, const Key& key,
                      typename std::ranges::range_value_t<Pairs>::second_type otherwise = {}) {
    for (const auto& [each, value] : pairs)
        if (each == key) return value;
    return otherwise;
}

// The same in a table of upper bounds that rises, as dice are read:
//     constexpr std::pair<int, int> kGrades[] = {{59, 1}, {84, 2}, {100, 3}};
//     … LookupUpTo(kGrades, MyTool::RollDianOne(1, 100))
template <std::ranges::range Pairs, class Key>
constexpr auto LookupUpTo(const Pairs& pairs, const Key& key) {
    for (const auto& [most, value] : pairs)
        if (key <= most) return value;
    return std::ranges::rbegin(pairs)->second;
}
