// The attributes by the names that authors write and the bestiary shows.
#pragma once

#include <string_view>

#include "model/Hero.h"

// Ties the word for an attribute to the int that holds it, so that code can go from a name in a
// text to the number in some hero's attribute block. The table below is a plain constant array of
// these pairs, with one row for each attribute; whoever has a row applies its pointer to member to
// a block to read or write the value.
struct ShuXing {
    std::string_view name;
    // Only an int member fits this type, so a loop over kShuXing misses the one fractional
    // attribute and has to handle it by itself.
    int Hero::HShuXing::*value;
};

// "普攻间隔" (HSuDu), the one that is no whole number, stands apart.
inline constexpr ShuXing kShuXing[] = {
    {"血量", &Hero::HShuXing::HXue},
    {"血量恢复", &Hero::HShuXing::HXue_add},
    {"盾量", &Hero::HShuXing::HDun},
    {"盾量恢复", &Hero::HShuXing::HDun_add},
    {"蓝量", &Hero::HShuXing::HLan},
    {"蓝量恢复", &Hero::HShuXing::HLan_add},
    {"物伤", &Hero::HShuXing::HGong_wu},
    {"自然伤", &Hero::HShuXing::HGong_ziran},
    {"冰伤", &Hero::HShuXing::HGong_bing},
    {"火伤", &Hero::HShuXing::HGong_huo},
    {"奥伤", &Hero::HShuXing::HGong_ao},
    {"暗伤", &Hero::HShuXing::HGong_an},
    {"神圣伤", &Hero::HShuXing::HGong_shensheng},
    {"护甲", &Hero::HShuXing::HHuJia},
    {"自然抗", &Hero::HShuXing::HFang_ziran},
    {"冰抗", &Hero::HShuXing::HFang_bing},
    {"火抗", &Hero::HShuXing::HFang_huo},
    {"奥抗", &Hero::HShuXing::HFang_ao},
    {"暗抗", &Hero::HShuXing::HFang_an},
    {"命中", &Hero::HShuXing::HMingZhong},
    {"精准", &Hero::HShuXing::HJingZhun},
    {"法穿", &Hero::HShuXing::HFaChuan},
    {"暴击", &Hero::HShuXing::HBaoJi},
    {"暴伤", &Hero::HShuXing::HBaoShang},
    {"暴抗", &Hero::HShuXing::HBaoKang},
    {"反伤", &Hero::HShuXing::HFanShang},
    {"反击", &Hero::HShuXing::HFanJi},
    {"追击", &Hero::HShuXing::HZhuiJi},
    {"格挡", &Hero::HShuXing::HGeDang},
    {"格挡加成", &Hero::HShuXing::HGeDangJiaCheng},
    {"法术格挡", &Hero::HShuXing::HGeDang_fa},
    {"法术格挡加成", &Hero::HShuXing::HGeDangJiaCheng_fa},
    {"闪避", &Hero::HShuXing::HShanBi},
    {"韧性", &Hero::HShuXing::HRenXing},
};
