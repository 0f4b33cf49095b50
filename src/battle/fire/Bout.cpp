#include "battle/Bout.h"

#include <algorithm>
#include <optional>

#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/PictureWords.h"
#include "catalogues/Table.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Random.h"
#include "game/Kinds.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroGuaiWu.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/TanSuo.h"

namespace {

struct Resident {
    Ref<HeroFenBuModel> slot;
    int nanDu, qiangDu;
};

// Whoever is met in a named encounter, by name.
std::optional<Resident> FindResident(const Text& hName) {
    const auto& tables = TableBase::All();
    for (const std::string_view name : (*std::ranges::find(tables, "encounters", &TableBase::Name))->Keys()) {
        if (!GuanQiaCatalogue::FindEnemy(name, hName)) continue;
        const auto guanQia = GuanQiaCatalogue::CreateGuanQiaByName(name, 0);
        for (const auto& wave : guanQia->GRecordList)
            if (const auto slot = wave->RGuaiWuFenBuList.Find(&HeroFenBuModel::HName, hName))
                return Resident{slot, guanQia->GNanDu, guanQia->GQiangDu};
    }
    return {};
}

List<Ref<Hero>> CreateHeroes(std::string_view models, int level, bool isEnemy) {
    auto heroes = List<Ref<Hero>>::Empty();
    for (const Text& model : MyTool::GetStringListByStr(models)) {
        const auto resident = isEnemy ? FindResident(model) : std::nullopt;
        const auto hero = resident ? HeroManager::CreateHeroObjByHeroFenBuModel(*resident->slot, resident->nanDu,
                                                                                resident->qiangDu, false)
                                   : HeroManager::CreateHeroObjByHName_base(model, model, 3, level, {1, 1, 1, 1});
        if (!hero) throw std::invalid_argument(Str("没有这样的随从：", model));
        hero->HPrecent_xue = hero->HPrecent_lan = hero->HJingLi = 100;
        if (!resident) hero->HImg_face = PictureWords::PortraitOf(model);
        heroes.push_back(hero);
    }
    return heroes;
}

}  // namespace

Ref<TanSuo> CreateRun(const Bout& bout) {
    Random dice;
    dice.SetSeed(bout.seed);
    const Random::Instead draws(dice);
    const auto run =
        New<TanSuo>({.TGuanQiaObj = New<GuanQia>({.GType = GuanQiaType::PK, .GName = "比武", .GLevel = bout.level}),
                     .THeroList_wo = CreateHeroes(bout.own, bout.level, false),
                     .THeroList_di = CreateHeroes(bout.enemies, bout.level, true),
                     .TFireLogObj = New<TanSuo::FireLog>(),
                     .TSuDu_curr = bout.speed});
    if (bout.hasLog)
        for (const auto* side : {&run->THeroList_wo, &run->THeroList_di})
            for (const auto& hero : *side) run->TFireLogObj->FHeroDicList[hero->HId] = hero;
    currCunDang.currTanSuoObj = run;
    return run;
}
