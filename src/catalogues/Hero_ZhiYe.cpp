// What a profession makes of a template.
#include <vector>

#include "catalogues/Hero_BaseManager.h"
#include "core/Numbers.h"

namespace {

using Block = Hero::HShuXing;
using Field = int Block::*;

struct Factor {
    Field field;
    float factor;
};
struct Addition {
    Field field;
    int value;
};

struct ZhiYe {
    std::string_view name;
    float ziZhi[4];               // the ceilings of life, mana, attack and defence
    int zhanWei;                  // battle row, 1 in front
    float suDu;                   // above 1: slower normal attacks
    std::vector<Factor> attacks;  // schools drawn from the physical attack
    float gong_wu, huJia, kangXing, xue, lan;
    std::vector<Addition> additions;
};

const ZhiYe kZhiYe[] = {
    {"战士",
     {1.15f, 0.8f, 0.8f, 1.15f},
     1,
     1,
     {},
     0.9f,
     1.2f,
     1.1f,
     1.2f,
     1,
     {{&Block::HXue_add, 3}, {&Block::HGeDangJiaCheng, 10}}},
    {"盗贼",
     {0.95f, 0.8f, 1.15f, 0.95f},
     2,
     0.9f,
     {{&Block::HGong_ziran, 0.9f}},
     1.2f,
     1,
     1,
     1.05f,
     1,
     {{&Block::HShanBi, 5}}},
    {"德鲁伊",
     {0.95f, 1.05f, 0.95f, 0.95f},
     2,
     1.1f,
     {{&Block::HGong_ao, 1.08f}, {&Block::HGong_ziran, 1.12f}},
     0.8f,
     1,
     1,
     1.05f,
     1.3f,
     {{&Block::HLan_add, 4}}},
    {"法师",
     {0.8f, 1.2f, 1.2f, 0.85f},
     3,
     1.2f,
     {{&Block::HGong_bing, 1.18f}, {&Block::HGong_huo, 1.2f}, {&Block::HGong_ao, 1.15f}},
     0.7f,
     0.8f,
     0.9f,
     1,
     2,
     {{&Block::HLan_add, 8}, {&Block::HFaChuan, 5}}},
    {"术士",
     {0.9f, 1.1f, 1.1f, 0.9f},
     3,
     1.1f,
     {{&Block::HGong_huo, 1.1f}, {&Block::HGong_an, 1.15f}},
     0.7f,
     0.9f,
     0.9f,
     1.05f,
     1.6f,
     {{&Block::HLan_add, 5}, {&Block::HXue_add, 5}}},
    {"猎人",
     {1.05f, 1, 1.1f, 1.05f},
     4,
     1.05f,
     {{&Block::HGong_huo, 1.05f}, {&Block::HGong_ao, 1}, {&Block::HGong_ziran, 1.1f}},
     1.05f,
     1,
     0.95f,
     1.1f,
     1,
     {{&Block::HLan_add, 3}, {&Block::HZhuiJi, 5}}},
    {"萨满",
     {1, 1.05f, 1.05f, 1},
     4,
     0.95f,
     {{&Block::HGong_bing, 1.04f}, {&Block::HGong_huo, 1.06f}, {&Block::HGong_ziran, 1.1f}},
     0.9f,
     1,
     1,
     1.08f,
     1.6f,
     {{&Block::HLan_add, 5}}},
    {"圣骑士",
     {1.05f, 1.1f, 1, 1.1f},
     4,
     1.1f,
     {{&Block::HGong_shensheng, 1.1f}},
     0.9f,
     1.1f,
     1.1f,
     1.15f,
     1.5f,
     {{&Block::HLan_add, 6}, {&Block::HGeDangJiaCheng_fa, 10}}},
    {"牧师",
     {1, 1.15f, 0.9f, 0.9f},
     4,
     1.1f,
     {{&Block::HGong_an, 1.1f}},
     0.7f,
     0.9f,
     1,
     1.1f,
     1.8f,
     {{&Block::HLan_add, 6}, {&Block::HDun_add, 5}}},
};

constexpr Field kKangXing[] = {&Block::HFang_ziran, &Block::HFang_bing, &Block::HFang_huo, &Block::HFang_ao,
                               &Block::HFang_an};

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
    Block& block = *hObj_base.HShuXingObj;
    block.HSuDu *= zhiYe->suDu;
    for (const Factor& attack : zhiYe->attacks) block.*attack.field = Round(float(block.HGong_wu) * attack.factor);
    // The one factor that is applied in double precision: 75 gives 85, not 86.
    if (zhiYe->name == "牧师") block.HGong_shensheng = Round(block.HGong_wu * 1.14);
    Scale(block.HGong_wu, zhiYe->gong_wu);
    Scale(block.HHuJia, zhiYe->huJia);
    for (Field field : kKangXing) Scale(block.*field, zhiYe->kangXing);
    Scale(block.HXue, zhiYe->xue);
    Scale(block.HLan, zhiYe->lan);
    for (const Addition& addition : zhiYe->additions) block.*addition.field += addition.value;
}

void Hero_BaseManager::SetHero_base_shuxingjiacheng(Hero::Hero_base& hObj_base, float jiacheng) {
    Block& block = *hObj_base.HShuXingObj;
    for (Field field : {&Block::HXue,
                        &Block::HXue_add,
                        &Block::HDun,
                        &Block::HDun_add,
                        &Block::HLan,
                        &Block::HLan_add,
                        &Block::HGong_wu,
                        &Block::HGong_ziran,
                        &Block::HGong_bing,
                        &Block::HGong_huo,
                        &Block::HGong_ao,
                        &Block::HGong_an,
                        &Block::HGong_shensheng,
                        &Block::HHuJia,
                        &Block::HFang_ziran,
                        &Block::HFang_bing,
                        &Block::HFang_huo,
                        &Block::HFang_ao,
                        &Block::HFang_an,
                        &Block::HJingZhun,
                        &Block::HBaoJi,
                        &Block::HBaoShang,
                        &Block::HBaoKang,
                        &Block::HFanJi,
                        &Block::HZhuiJi,
                        &Block::HFanShang,
                        &Block::HShanBi,
                        &Block::HGeDang,
                        &Block::HGeDangJiaCheng,
                        &Block::HGeDang_fa,
                        &Block::HGeDangJiaCheng_fa})
        Scale(block.*field, jiacheng);
}
