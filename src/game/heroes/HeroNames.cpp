#include "catalogues/Hero_BaseManager.h"
#include "core/MyTool.h"
#include "game/heroes/HeroManager.h"

namespace {

std::string Label(std::string_view name, int hPinJie, int hLevel, bool isDead, bool getLevel) {
    std::string label = Str("<color=", MyTool::GetColorByPinZhi(hPinJie), ">", name, "</color>");
    if (getLevel) label += Str("<color=blue>L", hLevel, "</color>");
    if (isDead) label += " <color=red>死</color>";
    return label;
}

}  // namespace

std::string HeroManager::GetHeroShowName(const Ref<Hero::Hero_save>& hObj, bool getLevel) {
    return hObj ? Label(hObj->HName, hObj->HPinJie, hObj->HLevel, hObj->HIsSiWang == 1, getLevel) : "";
}

std::string HeroManager::GetHeroShowName(const Ref<Hero>& hObj, bool getLevel) {
    if (!hObj) return "";
    constexpr std::string_view kMark = "_变";
    std::string name = hObj->HName;
    for (size_t at = 0; (at = name.find(kMark, at)) != name.npos; ++at)
        name.replace(at, kMark.size(), "_<color=#F00078>变</color>");
    return Label(name, hObj->HPinJie, hObj->HLevel, hObj->HIsSiWang == 1, getLevel);
}

std::string HeroManager::GetNumShow(int currNum) {
    const char* color = currNum >= 90   ? "#930000"
                        : currNum >= 80 ? "#6F00D2"
                        : currNum >= 70 ? "#000093"
                        : currNum >= 60 ? "#006000"
                                        : "#5B5B5B";
    return Str("<color=", color, ">", currNum, "</color>");
}

std::string HeroManager::GenerateRandomChineseName() {
    return Hero_BaseManager::GetInstrance().GenerateRandomChineseName();
}
