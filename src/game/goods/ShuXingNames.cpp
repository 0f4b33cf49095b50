/*
 * Turns the attribute names that players see into fields of an attribute block, to read, write or
 * count them. The lookups share ForEach, which joins kShuXing with the control attributes listed
 * here. Attack speed is handled apart, since it is a float and the tables point at int fields.
 * Toughness can be read by name, but SetValue refuses it and CountOf leaves it out.
 */
#include "game/goods/ShuXingNames.h"

#include "catalogues/Hero_ShuXing.h"

namespace shuxing {
namespace {

using S = Hero::HShuXing;

constexpr std::string_view kSuDu = "普攻速度";  // the one that is no whole number

constexpr std::string_view kRenXing = "韧性";  // can be asked for, but equipment never bears it

constexpr ShuXing kKongZhi[] = {
    {"昏迷增强", &S::HZengQiang_hunmi},   {"禁锢增强", &S::HZengQiang_jingu},  {"封印增强", &S::HZengQiang_fengyin},
    {"混乱增强", &S::HZengQiang_hunluan}, {"昏迷抗性", &S::HKangXing_hunmi},   {"禁锢抗性", &S::HKangXing_jingu},
    {"封印抗性", &S::HKangXing_fengyin},  {"混乱抗性", &S::HKangXing_hunluan},
};

template <class Visit>
void ForEach(Visit visit) {
    for (const ShuXing& each : kShuXing)
        if (each.name != kRenXing) visit(each);
    for (const ShuXing& each : kKongZhi) visit(each);
}

int S::*FieldOf(std::string_view name) {
    // Stays null for an unknown name and for 韧性, which ForEach skips; SetValue then returns false
    // and writes nothing.
    int S::*found = nullptr;
    ForEach([&](const ShuXing& each) {
        if (each.name == name) found = each.value;
    });
    return found;
}

}  // namespace

std::optional<float> ValueOf(const S& block, std::string_view name) {
    if (name == kSuDu) return block.HSuDu;
    if (name == kRenXing) return float(block.HRenXing);
    if (const auto field = FieldOf(name)) return float(block.*field);
    return std::nullopt;
}

bool SetValue(S& block, std::string_view name, int value) {
    if (name == kSuDu) return block.HSuDu = float(value), true;
    const auto field = FieldOf(name);
    if (field) block.*field = value;
    return field != nullptr;
}

int CountOf(const S& block) {
    int count = block.HSuDu > 0;
    ForEach([&](const ShuXing& each) { count += block.*each.value > 0; });
    return count;
}

}  // namespace shuxing
