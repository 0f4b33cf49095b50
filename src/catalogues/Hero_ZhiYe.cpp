// What a profession makes of a template.
#include <vector>

#include "catalogues/Hero_BaseManager.h"
#include "core/Numbers.h"
#include "model/ShuXing.h"

namespace {

using shuxing::Field, shuxing::S;

struct ZhiYe {
    std::string_view name;
    float ziZhi[4];  // the ceilings of life, mana, attack and defence
    int zhanWei;     // battle row, 1 in front
    float suDu;      // above 1: slower normal attacks
    float gong_wu, huJia, kangXing, xue, lan;
    std::vector<std::pair<Field, float>> attacks;  // schools drawn from the physical attack
    std::vector<std::pair<Field, int>> additions;
};

// clang-format off
const ZhiYe kZhiYe[] = {
    //            aptitudes                    row speed  wu     huJia  kang   xue    lan
    {"战士",     {1.15f, 0.8f, 0.8f, 1.15f},  1,  1,     0.9f,  1.2f,  1.1f,  1.2f,  1,
                 {}, {{&S::HXue_add, 3}, {&S::HGeDangJiaCheng, 10}}},
    {"盗贼",     {0.95f, 0.8f, 1.15f, 0.95f}, 2,  0.9f,  1.2f,  1,     1,     1.05f, 1,
                 {{&S::HGong_ziran, 0.9f}}, {{&S::HShanBi, 5}}},
    {"德鲁伊",   {0.95f, 1.05f, 0.95f, 0.95f},2,  1.1f,  0.8f,  1,     1,     1.05f, 1.3f,
                 {{&S::HGong_ao, 1.08f}, {&S::HGong_ziran, 1.12f}}, {{&S::HLan_add, 4}}},
    {"法师",     {0.8f, 1.2f, 1.2f, 0.85f},   3,  1.2f,  0.7f,  0.8f,  0.9f,  1,     2,
                 {{&S::HGong_bing, 1.18f}, {&S::HGong_huo, 1.2f}, {&S::HGong_ao, 1.15f}}, {{&S::HLan_add, 8}, {&S::HFaChuan, 5}}},
    {"术士",     {0.9f, 1.1f, 1.1f, 0.9f},    3,  1.1f,  0.7f,  0.9f,  0.9f,  1.05f, 1.6f,
                 {{&S::HGong_huo, 1.1f}, {&S::HGong_an, 1.15f}}, {{&S::HLan_add, 5}, {&S::HXue_add, 5}}},
    {"猎人",     {1.05f, 1, 1.1f, 1.05f},     4,  1.05f, 1.05f, 1,     0.95f, 1.1f,  1,
                 {{&S::HGong_huo, 1.05f}, {&S::HGong_ao, 1}, {&S::HGong_ziran, 1.1f}}, {{&S::HLan_add, 3}, {&S::HZhuiJi, 5}}},
    {"萨满",     {1, 1.05f, 1.05f, 1},        4,  0.95f, 0.9f,  1,     1,     1.08f, 1.6f,
                 {{&S::HGong_bing, 1.04f}, {&S::HGong_huo, 1.06f}, {&S::HGong_ziran, 1.1f}}, {{&S::HLan_add, 5}}},
    {"圣骑士",   {1.05f, 1.1f, 1, 1.1f},      4,  1.1f,  0.9f,  1.1f,  1.1f,  1.15f, 1.5f,
                 {{&S::HGong_shensheng, 1.1f}}, {{&S::HLan_add, 6}, {&S::HGeDangJiaCheng_fa, 10}}},
    {"牧师",     {1, 1.15f, 0.9f, 0.9f},      4,  1.1f,  0.7f,  0.9f,  1,     1.1f,  1.8f,
                 {{&S::HGong_an, 1.1f}}, {{&S::HLan_add, 6}, {&S::HDun_add, 5}}},
};
// clang-format on

const ZhiYe* Find(std::string_view name) {
    for (const ZhiYe& zhiYe : kZhiYe)
        if (zhiYe.name == name) return &zhiYe;
    return nullptr;
}

void Scale(int& value, float factor) { value = Round(float(value) * factor); }

}  // namespace

float Hero_BaseManager::CreateHeroZiZhiMaxByZhiYue(float val_base, std::string_view currZhiYe, int zizhiType) {
    const ZhiYe* zhiYe = Find(currZhiYe);
    return zhiYe ? val_base * zhiYe->ziZhi[zizhiType >= 0 && zizhiType < 3 ? zizhiType : 3] : val_base;
}

void Hero_BaseManager::SetHeroChuShiMaxZiZhi(Hero::Hero_base& hObj_base, float val_xue_jiacheng, float val_fa_jiacheng,
                                             float val_gong_jiacheng, float val_fang_jiacheng) {
    hObj_base.HZiZhi_xue_max = CreateHeroZiZhiMaxByZhiYue(val_xue_jiacheng, hObj_base.HZhiYe, 0);
    hObj_base.HZiZhi_lan_max = CreateHeroZiZhiMaxByZhiYue(val_fa_jiacheng, hObj_base.HZhiYe, 1);
    hObj_base.HZiZhi_gong_max = CreateHeroZiZhiMaxByZhiYue(val_gong_jiacheng, hObj_base.HZhiYe, 2);
    hObj_base.HZiZhi_fang_max = CreateHeroZiZhiMaxByZhiYue(val_fang_jiacheng, hObj_base.HZhiYe, 3);
}

void Hero_BaseManager::XiuZhengHeroObjBaseByZhiYue(Hero::Hero_base& hObj_base, std::string_view currZhiYe,
                                                   float zizhi_base) {
    hObj_base.HZhiYe = currZhiYe;
    SetHeroChuShiMaxZiZhi(hObj_base, zizhi_base, zizhi_base, zizhi_base, zizhi_base);
    const ZhiYe* zhiYe = Find(currZhiYe);
    if (!zhiYe) return;

    hObj_base.HZhanWei = zhiYe->zhanWei;
    S& block = *hObj_base.HShuXingObj;
    block.HSuDu *= zhiYe->suDu;
    for (const auto& [field, factor] : zhiYe->attacks) block.*field = Round(float(block.HGong_wu) * factor);
    // The one factor that is applied in double precision: 75 gives 85, not 86.
    if (zhiYe->name == "牧师") block.HGong_shensheng = Round(block.HGong_wu * 1.14);
    Scale(block.HGong_wu, zhiYe->gong_wu);
    Scale(block.HHuJia, zhiYe->huJia);
    for (const Field field : shuxing::kKangXing) Scale(block.*field, zhiYe->kangXing);
    Scale(block.HXue, zhiYe->xue);
    Scale(block.HLan, zhiYe->lan);
    for (const auto& [field, value] : zhiYe->additions) block.*field += value;
}

void Hero_BaseManager::SetHero_base_shuxingjiacheng(Hero::Hero_base& hObj_base, float jiacheng) {
    S& block = *hObj_base.HShuXingObj;
    constexpr Field kAsTheyAre[] = {&S::HMingZhong, &S::HFaChuan, &S::HRenXing};
    shuxing::ForEachSummed([&](Field field) {
        if (std::ranges::find(kAsTheyAre, field) == std::end(kAsTheyAre)) Scale(block.*field, jiacheng);
    });
}
