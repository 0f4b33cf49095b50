#include "catalogues/GuYongBingCatalogue.h"

#include <algorithm>

#include "catalogues/Table.h"
#include "core/MyTool.h"
#include "core/Random.h"

namespace {

const NameLists models("mercenaries", "heroes|variants");
const NameLists homes("mercenary_homes", "factions");

std::string SideOf(std::string_view zhenYing) { return zhenYing == "联盟" ? "联盟" : "部落"; }

}  // namespace

const std::vector<std::string_view>& GuYongBingCatalogue::RollPool(std::string_view zhenYing, std::string_view shiLi) {
    // The shares of the groups in percent, by the group that is at home: none, or the first to the third.
    constexpr int kShares[4][3] = {{35, 35, 30}, {50, 30, 20}, {30, 50, 20}, {20, 30, 50}};
    int home = 0;
    for (int group = 1; group <= 3; ++group) {
        const auto& here = homes.Get(Str(SideOf(zhenYing), group));
        if (std::ranges::find(here, shiLi) != here.end()) home = group;
    }
    const int roll = MyTool::RollDianOne(1, 100);
    const int group = roll <= kShares[home][0] ? 1 : roll <= kShares[home][0] + kShares[home][1] ? 2 : 3;
    return models.Get(Str(SideOf(zhenYing), group));
}

const std::vector<std::string_view>& GuYongBingCatalogue::YouMing(std::string_view zhenYing) {
    return models.Get(SideOf(zhenYing) + "有名");
}

std::vector<std::string_view> GuYongBingCatalogue::WuMing() {
    std::vector<std::string_view> all;
    for (const char* pool : {"联盟1", "联盟2", "联盟3", "部落1", "部落2", "部落3"})
        all.insert(all.end(), models.Get(pool).begin(), models.Get(pool).end());
    return all;
}

std::string GuYongBingCatalogue::FaceOf(std::string_view model, std::string_view name, int next) {
    const int number = int(1000 + Random::SeedOf(name) % 2000);
    return Str(model, number / kHeads, (number + next) % kHeads);
}

std::optional<GuYongBingCatalogue::Face> GuYongBingCatalogue::ReadFace(std::string_view key) {
    const std::string_view model = key.substr(0, key.find_last_not_of("0123456789") + 1);
    const std::string_view digits = key.substr(model.size());
    if (digits.size() != 4 || (digits[0] != '1' && digits[0] != '2')) return {};
    if (!std::ranges::count(WuMing(), model)) return {};
    return Face{model, digits[0] == '2', digits[3] - '0'};
}
