// A list as one text, of what is told of each item:
//     Joined(party, "、", &Hero_save::HName)
#pragma once

#include <functional>
#include <string>
#include <string_view>

template <class Items, class Told>
std::string Joined(const Items& items, std::string_view between, const Told& told) {
    std::string joined;
    for (const auto& item : items) joined.append(joined.empty() ? "" : between).append(std::invoke(told, item));
    return joined;
}
