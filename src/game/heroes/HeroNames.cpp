#include "game/heroes/HeroNames.h"

#include "catalogues/Hero_BaseManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "model/Hero.h"
#include "model/Hero_save.h"

namespace {

std::string Label(std::string_view name, int hPinJie, int hLevel, bool isDead, bool getLevel) {
    std::string label = Tinted(MyTool::GetColorByPinZhi(hPinJie), name);
    if (getLevel) label += Blue("L", hLevel);
    if (isDead) label += Str(" ", Red("死"));
    return label;
}

}  // namespace

std::string HeroManager::GetHeroShowName(const Hero_save& hObj, bool getLevel) {
    return Label(hObj.HName, hObj.HPinJie, hObj.HLevel, hObj.HIsSiWang == 1, getLevel);
}

std::string HeroManager::GetHeroShowName(const Hero& hObj, bool getLevel) {
    const std::string name = MyTool::Replace(hObj.HName, "_变", Str("_", Tinted("#F00078", "变")));
    return Label(name, hObj.HPinJie, hObj.HLevel, hObj.HIsSiWang == 1, getLevel);
}

std::string HeroManager::GenerateRandomChineseName() { return Hero_BaseManager::GenerateRandomChineseName(); }
