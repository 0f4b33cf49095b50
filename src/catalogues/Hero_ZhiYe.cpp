// What a profession makes of a template.
#include "catalogues/Hero_BaseManager.h"
#include "core/Numbers.h"
#include "model/Hero_base.h"
#include "model/ZhiYe.h"

namespace {

using shuxing::Field, shuxing::S;

// Multiplies in float and rounds back to a whole number, so scaling twice can differ from scaling
// once by the product.
void Scale(int& value, float factor) { value = Round(float(value) * factor); }

}  // namespace

float Hero_BaseManager::CreateHeroZiZhiMaxByZhiYue(float val_base, std::string_view currZhiYe, int zizhiType) {
    const auto* zhiYe = zhiye::Find(currZhiYe);
    // Every type outside 0 to 2 takes the defence factor, so 3, -1 and 9 give the same result and
    // the index stays in range. An unknown profession returns the base unchanged.
    return zhiYe ? val_base * zhiYe->ziZhi[zizhiType >= 0 && zizhiType < 3 ? zizhiType : kFang] : val_base;
}

void Hero_BaseManager::SetHeroChuShiMaxZiZhi(Hero_base& hObj_base, float val_xue_jiacheng, float val_fa_jiacheng,
                                             float val_gong_jiacheng, float val_fang_jiacheng) {
    // The factors come from the HZhiYe that the template has now, so a new profession must be set
    // before this is called.
    hObj_base.HZiZhi_xue_max = CreateHeroZiZhiMaxByZhiYue(val_xue_jiacheng, hObj_base.HZhiYe, kXue);
    hObj_base.HZiZhi_lan_max = CreateHeroZiZhiMaxByZhiYue(val_fa_jiacheng, hObj_base.HZhiYe, kFa);
    hObj_base.HZiZhi_gong_max = CreateHeroZiZhiMaxByZhiYue(val_gong_jiacheng, hObj_base.HZhiYe, kGong);
    hObj_base.HZiZhi_fang_max = CreateHeroZiZhiMaxByZhiYue(val_fang_jiacheng, hObj_base.HZhiYe, kFang);
}

void Hero_BaseManager::XiuZhengHeroObjBaseByZhiYue(Hero_base& hObj_base, std::string_view currZhiYe, float zizhi_base) {
    hObj_base.HZhiYe = currZhiYe;
    SetHeroChuShiMaxZiZhi(hObj_base, zizhi_base, zizhi_base, zizhi_base, zizhi_base);
    const auto* zhiYe = zhiye::Find(currZhiYe);
    // An unknown profession is still written to HZhiYe, with all four ceilings at the plain base,
    // but the battle row and the attributes stay as they were.
    if (!zhiYe) return;

    hObj_base.HZhanWei = zhiYe->zhanWei;
    S& block = *hObj_base.HShuXingObj;
    block.HSuDu *= zhiYe->suDu;
    // These attacks are shares of the physical attack before its own scaling, so they must come
    // first. With HGong_wu 100, a share of 0.5 and gong_wu 0.8 the result is 50; after the scaling
    // it would be 40. A null field marks an unused slot.
    for (const auto& [field, ofGong_wu] : zhiYe->attacks)
        if (field) block.*field = Round(float(block.HGong_wu) * ofGong_wu);
    // The one factor that is applied in double precision: 75 gives 85, not 86.
    if (zhiYe->name == "牧师") block.HGong_shensheng = Round(block.HGong_wu * 1.14);
    Scale(block.HGong_wu, zhiYe->gong_wu);
    Scale(block.HHuJia, zhiYe->huJia);
    for (const Field field : shuxing::kKangXing) Scale(block.*field, zhiYe->kangXing);
    Scale(block.HXue, zhiYe->xue);
    Scale(block.HLan, zhiYe->lan);
    // Flat amounts come last, so that the factors above do not multiply them.
    for (const auto& [field, value] : zhiYe->additions)
        if (field) block.*field += value;
}

void Hero_BaseManager::SetHero_base_shuxingjiacheng(Hero_base& hObj_base, float jiacheng) {
    S& block = *hObj_base.HShuXingObj;
    constexpr Field kOthers[] = {&S::HMingZhong, &S::HFaChuan, &S::HRenXing};
    const auto isOneOf = [](const auto& fields, Field field) {
        return std::ranges::find(fields, field) != std::end(fields);
    };
    // Attributes in any of the three lists keep their value; the others are multiplied, so a
    // factor of 1.5 turns 40 into 60.
    shuxing::ForEachSummed([&](Field field) {
        const bool staysAsItIs =
            isOneOf(kOthers, field) || isOneOf(shuxing::kZengQiang, field) || isOneOf(shuxing::kKongKang, field);
        if (!staysAsItIs) Scale(block.*field, jiacheng);
    });
}
