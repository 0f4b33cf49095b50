#include "ui/framework/dialogs/Image_ShengJi.h"

#include <algorithm>
#include <ranges>
#include <utility>
#include <vector>

#include "core/Tints.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroNames.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/ShuXing.h"

namespace {

const Register<Image_ShengJi> registered;

constexpr float kAfter = 0.8f;  // seconds: what was gained is seen first, and in a battle the victors
constexpr float kStays = 3;

// What grew most.
std::string WhatGrew(const Ref<Hero_save>& hero, int before) {
    constexpr size_t kMost = 4;
    const auto former = New<Hero_save>(*hero);
    former->HLevel = before;
    const auto was = HeroManager::CreateHeroObjByHeroSave(former), is = HeroManager::CreateHeroObjByHeroSave(hero);
    std::vector<std::pair<int, std::string_view>> grown;
    for (const auto& each : shuxing::kAll)
        if (const int more = Round(each.In(*is->HShuXingObj) - each.In(*was->HShuXingObj)); more > 0)
            grown.emplace_back(more, each.name);
    std::ranges::stable_sort(grown, std::greater(), &std::pair<int, std::string_view>::first);
    std::string text;
    for (const auto& [more, name] : grown | std::views::take(kMost))
        text += Str(text.empty() ? "" : "  ", name, Green(" +", more));
    return text;
}

}  // namespace

void Image_ShengJi::Look() {
    bool hasRisen = false;
    for (const auto& hero : currCunDang.list_HeroSave) {
        if (!told.Contains(hero->HId) || hero->HLevel < told[hero->HId]) told[hero->HId] = hero->HLevel;
        hasRisen |= hero->HLevel > told[hero->HId];
    }
    if (!hasRisen || std::exchange(isAwaited, true)) return;
    CancelDelays();
    Delay(kAfter, [this] { Show(); });
}

void Image_ShengJi::Show() {
    isAwaited = false;
    constexpr size_t kMost = 4;  // in a settlement all stand in the light anyway
    XiaoHuiAllChildObj_fromPool(*tran_heroes);
    for (const auto& hero : currCunDang.list_HeroSave) {
        const int before = std::exchange(told[hero->HId], hero->HLevel);
        if (hero->HLevel <= before || tran_heroes->Children().size() >= kMost) continue;
        Object& cell = CreateGameObj_fromPool("Prefabs/Main/one_shengji_prefab", *tran_heroes);
        SetImageShow(cell.Get<Image>("Image_heroFace"), "Hero_Face/" + hero->HImg_face);
        cell.Get<Label>("comText").SetText(Str("<size=64>", HeroManager::GetHeroShowName(*hero, false), " 升到了 ",
                                               Blue(hero->HLevel), " 级</size>\n", WhatGrew(hero, before)));
    }
    tran_canvas->SetActive(true);
    Delay(kStays, [this] { tran_canvas->SetActive(false); });
}
