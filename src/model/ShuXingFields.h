// Groups of attributes that rules treat alike.
#pragma once

#include "model/Hero.h"

namespace shuxing {

using S = Hero::HShuXing;
using Field = int S::*;

// Schools run physical, nature, frost, fire, arcane, shadow, holy, which is not the index order of
// the resistances below.
inline constexpr Field kGong[] = {&S::HGong_wu, &S::HGong_ziran, &S::HGong_bing,     &S::HGong_huo,
                                  &S::HGong_ao, &S::HGong_an,    &S::HGong_shensheng};
// Physical and holy have no entry, so an index here is one less than in kGong: frost is 1 here and
// 2 there.
inline constexpr Field kKangXing[] = {&S::HFang_ziran, &S::HFang_bing, &S::HFang_huo, &S::HFang_ao, &S::HFang_an};
// Same order of controls as kKongZhi_KangXing, so one index names a control's enhancement and its
// resistance.
inline constexpr Field kKongZhi_ZengQiang[] = {&S::HZengQiang_hunmi, &S::HZengQiang_jingu, &S::HZengQiang_fengyin,
                                               &S::HZengQiang_hunluan};
inline constexpr Field kKongZhi_KangXing[] = {&S::HKangXing_hunmi, &S::HKangXing_jingu, &S::HKangXing_fengyin,
                                              &S::HKangXing_hunluan};
// Armour stands here because it belongs to no school. A field must be in just one of the five
// lists: in two, ForEachSummed would visit it twice, in none, not at all.
inline constexpr Field kOthers[] = {
    &S::HXue,       &S::HXue_add,           &S::HDun,      &S::HDun_add, &S::HLan,    &S::HLan_add,
    &S::HHuJia,     &S::HMingZhong,         &S::HJingZhun, &S::HFaChuan, &S::HBaoJi,  &S::HBaoShang,
    &S::HBaoKang,   &S::HFanShang,          &S::HFanJi,    &S::HZhuiJi,  &S::HGeDang, &S::HGeDangJiaCheng,
    &S::HGeDang_fa, &S::HGeDangJiaCheng_fa, &S::HShanBi,   &S::HRenXing};

// All that equipment adds and that battles sum up: all but rage, energy, speeds and the percentage of penetration.
template <class Visit>
void ForEachSummed(Visit visit) {
    // The visitor gets a member pointer, not a value, so it can apply one field to several blocks.
    for (const Field field : kOthers) visit(field);
    for (const Field field : kGong) visit(field);
    for (const Field field : kKangXing) visit(field);
    for (const Field field : kKongZhi_ZengQiang) visit(field);
    for (const Field field : kKongZhi_KangXing) visit(field);
}

}  // namespace shuxing
