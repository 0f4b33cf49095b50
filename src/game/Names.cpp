#include "game/Names.h"

#include <array>
#include <unordered_map>

namespace {

constexpr std::array<std::string_view, kMostBeiDong> kBeiDong = {
    "",
#define NAME(name, text) text,
#include "game/Passives.def"
#undef NAME
};

constexpr auto kTaoZhuang = [] {
    std::array<bool, std::size(kBeiDong)> isSet{};
    for (size_t i = 0; i < isSet.size(); ++i) isSet[i] = kBeiDong[i].ends_with("·套");
    return isSet;
}();

}  // namespace

std::string_view NameOf(BeiDong name) { return kBeiDong[size_t(name)]; }

BeiDong BeiDongOf(std::string_view name) {
    static const auto places = [] {
        std::unordered_map<std::string_view, BeiDong> places;
        for (size_t i = 0; i < std::size(kBeiDong); ++i) places.emplace(kBeiDong[i], BeiDong(i));
        return places;
    }();
    const auto found = places.find(name);
    return found == places.end() ? BeiDong::无 : found->second;
}

bool IsTaoZhuang(BeiDong name) { return kTaoZhuang[size_t(name)]; }
