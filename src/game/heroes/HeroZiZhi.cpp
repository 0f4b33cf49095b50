#include "game/heroes/HeroZiZhi.h"

#include <algorithm>
#include <cmath>

#include "catalogues/Hero_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/Lookup.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/heroes/HeroNames.h"
#include "model/Hero_base.h"

namespace {

// How many hundredths fit between what is and what can be; the last one may reach beyond it.
int GetRoom(const HeroManager::ZiZhiFanWei& ziZhi) {
    return std::max(0, int(std::ceil((ziZhi.max - ziZhi.curr) * 100 - 0.01f)));
}

std::string Grow(Hero_save& hObj) {
    constexpr std::pair<int, int> kGrowth[] = {{89, 3}, {96, 4}, {100, 5}};
    const auto ranges = HeroManager::GetZiZhiFanWei(hObj);
    OrderedMap<int> grown;  // in hundredths, in the order in which they began to grow
    for (int left = LookupUpTo(kGrowth, MyTool::RollDianOne(1, 100)); left > 0; --left) {
        List<Text> able;
        for (size_t i = 0; i < ranges.size(); ++i) {
            const int* sofar = grown.Find(HeroManager::kOwnZiZhi[i].name);
            if (GetRoom(ranges[i]) > (sofar ? *sofar : 0)) able.push_back(HeroManager::kOwnZiZhi[i].name);
        }
        if (able.empty()) break;
        ++grown[MyTool::RollOneFromList(able)];
    }
    std::string text = HeroManager::GetHeroShowName(hObj, true) + "的";
    for (const auto& [name, hundredths] : grown) {
        float& value =
            hObj.*std::ranges::find(HeroManager::kOwnZiZhi, name, [](const auto& each) { return each.name; })->value;
        const float more = float(hundredths) / 100;
        value = Round(value + more, 4);
        text += Str(name, "资质提升：", Blue(more), "点，");
    }
    return text;
}

float CreateHeroZiZhiValueByNanDu(const Hero_base& hObj_base, int currNanDu, int ziZhiType, bool isMaxZiZhi) {
    constexpr HeroManager::ZiZhi kLowest = {0.85f, 0.8f, 0.8f, 0.8f};
    const float max = HeroManager::GetMaxZiZhiByHeroBase(hObj_base, currNanDu, ziZhiType, 0);
    const int top = Round(max * 100);
    return float(isMaxZiZhi ? top : MyTool::RollDianOne(Round(max * kLowest[size_t(ziZhiType)] * 100), top)) / 100;
}

}  // namespace

float HeroManager::GetMaxZiZhiByHeroBase(const Hero_base& hObj_base, int currNanDu, int ziZhiType, int currXueMai) {
    const float ceilings[] = {hObj_base.HZiZhi_xue_max, hObj_base.HZiZhi_lan_max, hObj_base.HZiZhi_gong_max,
                              hObj_base.HZiZhi_fang_max};
    const float ceiling = ziZhiType >= 0 && ziZhiType < 4 ? ceilings[ziZhiType] : 0;
    const int xueMai = std::max(hObj_base.HXueMai, currXueMai);
    return float(currNanDu - 1) * 0.01f + (float(xueMai - 1) * 0.02f + 1) * ceiling;
}

HeroManager::ZiZhi HeroManager::CreateHeroZiZhiListByNanDu(const Hero_base& hObj_base, int currNanDu, bool isMaxZiZhi) {
    ZiZhi ziZhi;
    for (size_t type = 0; type < ziZhi.size(); ++type)
        ziZhi[type] = CreateHeroZiZhiValueByNanDu(hObj_base, currNanDu, int(type), isMaxZiZhi);
    return ziZhi;
}

float HeroManager::GetSuiJiZiZhiByHeroBase(const Hero_base& hObj_base, int currNanDu, int ziZhiType, int currXueMai) {
    const float max = GetMaxZiZhiByHeroBase(hObj_base, currNanDu, ziZhiType, currXueMai);
    return float(MyTool::RollDianOne(Round(max * 85), Round(max * 100))) / 100;
}

// --- The broth ---

std::array<HeroManager::ZiZhiFanWei, 4> HeroManager::GetZiZhiFanWei(const Hero_save& hObj) {
    constexpr int kNanDu = 8;
    const auto model = Hero_BaseManager::CreateHero_BaseByXiuZheng(hObj.HName_base);
    std::array<ZiZhiFanWei, 4> ranges;
    for (size_t i = 0; i < ranges.size(); ++i) {
        const float max = GetMaxZiZhiByHeroBase(*model, kNanDu, int(i), hObj.HXueMai - kNanDu);
        ranges[i] = {hObj.*kOwnZiZhi[i].value, float(Round(max * 70)) / 100, float(Round(max * 100)) / 100};
    }
    return ranges;
}

List<Ref<Hero_save>> HeroManager::GetHeTangList() {
    auto list = currCunDang.list_HeroSave;
    std::erase_if(list, [](const auto& hObj) { return hObj->HLevel < 60 || hObj->HIsLock != 0; });
    return list;
}

Action HeroManager::HeTang(const Ref<Hero_save>& hObj) {
    const auto gained = New<Gained>();
    const auto refusal = [=] {
        if (!hObj) return "还没选择随从";
        return std::ranges::any_of(GetZiZhiFanWei(*hObj), GetRoom) ? "" : "已达到可提升上限！";
    };
    return {.goods = {{kYinHunTang, 1}},
            .stack = Stack::Largest,
            .missing = Str("包裹中缺少", kYinHunTang),
            .refusal = refusal,
            .act =
                [=] {
                    gained->text = Grow(*hObj);
                    Change<&CunDang::list_HeroSave>();
                },
            .gained = gained};
}
