#include "battle/Names.h"

#include <array>

namespace {

constexpr std::string_view kSchoolNames[] = {"", "物", "自然", "冰", "火", "奥", "暗", "神圣", "电"};

}  // namespace

std::string_view NameOf(School school) { return kSchoolNames[size_t(school)]; }
std::string_view NameOf(Side side) { return side == Side::敌 ? "敌" : "我"; }

School SchoolOf(std::string_view name) {
    for (size_t i = 1; i < std::size(kSchoolNames); ++i)
        if (kSchoolNames[i] == name) return School(i);
    return School::无;
}

Key::Key(BeiDong name) {
    static const auto numbers = [] {
        std::array<uint64_t, kMostBeiDong> numbers{};
        for (size_t i = 0; i < numbers.size(); ++i) numbers[i] = Number(NameOf(BeiDong(i)));
        return numbers;
    }();
    number = numbers[size_t(name)];
}
