#include "battle/Names.h"

#include <array>
#include <unordered_map>

namespace {

constexpr std::array<std::string_view, kMostBeiDong> kBeiDong = {
    "",
#define NAME(name, text) text,
#include "battle/Passives.def"
#undef NAME
};
constexpr std::string_view kSchoolNames[] = {"", "物", "自然", "冰", "火", "奥", "暗", "神圣", "电"};

constexpr auto kTaoZhuang = [] {
    std::array<bool, std::size(kBeiDong)> isSet{};
    for (size_t i = 0; i < isSet.size(); ++i) isSet[i] = kBeiDong[i].ends_with("·套");
    return isSet;
}();

}  // namespace

std::string_view NameOf(BeiDong name) { return kBeiDong[size_t(name)]; }
std::string_view NameOf(School school) { return kSchoolNames[size_t(school)]; }
std::string_view NameOf(Side side) { return side == Side::敌 ? "敌" : "我"; }

BeiDong BeiDongOf(std::string_view name) {
    static const auto places = [] {
        std::unordered_map<std::string_view, BeiDong> places;
        for (size_t i = 0; i < std::size(kBeiDong); ++i) places.emplace(kBeiDong[i], BeiDong(i));
        return places;
    }();
    const auto found = places.find(name);
    return found == places.end() ? BeiDong::无 : found->second;
}
School SchoolOf(std::string_view name) {
    for (size_t i = 1; i < std::size(kSchoolNames); ++i)
        if (kSchoolNames[i] == name) return School(i);
    return School::无;
}

bool IsTaoZhuang(BeiDong name) { return kTaoZhuang[size_t(name)]; }

Key::Key(BeiDong name) {
    static const auto numbers = [] {
        std::array<uint64_t, std::size(kBeiDong)> numbers{};
        for (size_t i = 0; i < numbers.size(); ++i) numbers[i] = Number(kBeiDong[i]);
        return numbers;
    }();
    number = numbers[size_t(name)];
}
