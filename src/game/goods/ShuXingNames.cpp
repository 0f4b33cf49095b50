#include "game/goods/ShuXingNames.h"

#include <algorithm>

namespace shuxing {
namespace {

using S = Hero::HShuXing;

constexpr std::string_view kSuDu = "普攻速度";  // the one that is no whole number

constexpr std::pair<std::string_view, int S::*> kFields[] = {
    {"血量", &S::HXue},
    {"血量恢复", &S::HXue_add},
    {"盾量", &S::HDun},
    {"盾量恢复", &S::HDun_add},
    {"蓝量", &S::HLan},
    {"蓝量恢复", &S::HLan_add},
    {"物伤", &S::HGong_wu},
    {"自然伤", &S::HGong_ziran},
    {"火伤", &S::HGong_huo},
    {"冰伤", &S::HGong_bing},
    {"奥伤", &S::HGong_ao},
    {"暗伤", &S::HGong_an},
    {"神圣伤", &S::HGong_shensheng},
    {"护甲", &S::HHuJia},
    {"自然抗", &S::HFang_ziran},
    {"冰抗", &S::HFang_bing},
    {"火抗", &S::HFang_huo},
    {"奥抗", &S::HFang_ao},
    {"暗抗", &S::HFang_an},
    {"命中", &S::HMingZhong},
    {"精准", &S::HJingZhun},
    {"法穿", &S::HFaChuan},
    {"暴击", &S::HBaoJi},
    {"暴伤", &S::HBaoShang},
    {"暴抗", &S::HBaoKang},
    {"反伤", &S::HFanShang},
    {"反击", &S::HFanJi},
    {"追击", &S::HZhuiJi},
    {"格挡", &S::HGeDang},
    {"格挡加成", &S::HGeDangJiaCheng},
    {"法术格挡", &S::HGeDang_fa},
    {"法术格挡加成", &S::HGeDangJiaCheng_fa},
    {"闪避", &S::HShanBi},
    {"昏迷增强", &S::HZengQiang_hunmi},
    {"禁锢增强", &S::HZengQiang_jingu},
    {"封印增强", &S::HZengQiang_fengyin},
    {"混乱增强", &S::HZengQiang_hunluan},
    {"昏迷抗性", &S::HKangXing_hunmi},
    {"禁锢抗性", &S::HKangXing_jingu},
    {"封印抗性", &S::HKangXing_fengyin},
    {"混乱抗性", &S::HKangXing_hunluan},
};

int S::*FieldOf(std::string_view name) {
    for (const auto& [known, field] : kFields)
        if (known == name) return field;
    return nullptr;
}

}  // namespace

std::optional<float> ValueOf(const S& block, std::string_view name) {
    if (name == kSuDu) return block.HSuDu;
    if (name == "韧性") return float(block.HRenXing);  // can be asked for, but never rolled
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
    return int(std::ranges::count_if(kFields, [&](const auto& each) { return block.*each.second > 0; })) +
           (block.HSuDu > 0);
}

}  // namespace shuxing
