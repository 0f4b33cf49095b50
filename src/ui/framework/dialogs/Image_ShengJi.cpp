#include "ui/framework/dialogs/Image_ShengJi.h"

#include <utility>

#include "core/Tints.h"
#include "engine/Search.h"
#include "engine/Stage.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroNames.h"
#include "model/Hero_save.h"
#include "ui/framework/Reading.h"

namespace {

const Register<Image_ShengJi> registered;

constexpr float kAfter = 0.8f;  // seconds: what was gained is seen first
constexpr float kStays = 3;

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
    if (AnyShown(Stage::Root(), IsToBeRead)) return Delay(kAfter, [this] { Show(); });
    isAwaited = false;
    constexpr size_t kMost = 4;
    XiaoHuiAllChildObj_fromPool(*tran_heroes);
    for (const auto& hero : currCunDang.list_HeroSave) {
        const int before = std::exchange(told[hero->HId], hero->HLevel);
        if (hero->HLevel <= before || tran_heroes->Children().size() >= kMost) continue;
        const auto former = New<Hero_save>(*hero);
        former->HLevel = before;
        Object& cell = CreateGameObj_fromPool("Prefabs/Main/one_shengji_prefab", *tran_heroes);
        SetImageShow(cell.Get<Image>("Image_heroFace"), "Hero_Face/" + hero->HImg_face);
        cell.Get<Label>("comText").SetText(Str("<size=64>", HeroManager::GetHeroShowName(*hero, false), " 升到了 ",
                                               Blue(hero->HLevel), " 级</size>\n",
                                               HeroManager::GetGrown(former, hero)));
    }
    tran_canvas->SetActive(true);
    Delay(kStays, [this] { tran_canvas->SetActive(false); });
}
