#include "game/world/TanSuoManager.h"

#include "game/Kinds.h"
#include "game/heroes/HeroBuild.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/TanSuo.h"

namespace {

constexpr int kLevel = 60;
constexpr const char* kDog = "鬣狗";
constexpr std::pair<const char*, const char*> kHeroes[] = {
    {kDog, "大黄"}, {"暗夜精灵牧师", "先敷药"}, {"暗夜精灵法师", "再烤火"}, {"暗夜精灵猎人", "叫帮手"}, {kDog, "小黑"}};

}  // namespace

Ref<GuanQia> GuanQiaManager::CreateTestGuanQia() {
    const auto dogs =
        New<HeroFenBuModel>({.HName_Base = kDog, .HName = "流浪狗", .HPinZhi = 1, .HCount = 5, .HLevel = kLevel});
    const auto wave = New<GuanQiaRecordModel>({1, {dogs}, List<Ref<DiaoLuoModel>>::Empty()});
    return New<GuanQia>({.GType = GuanQiaType::聚集点,
                         .GQuYuName = "无",
                         .GName = "聚集的流浪狗",
                         .GLevel = kLevel,
                         .GNanDu = 1,
                         .GRecordList = {wave},
                         .GDesc = "测试一下"});
}

Ref<TanSuo> TanSuoManager::CreateTestTanSuo() {
    const auto run = New<TanSuo>({.TGuanQiaObj = GuanQiaManager::CreateTestGuanQia(),
                                  .TFireLogObj = New<TanSuo::FireLog>(),
                                  .THeroList_JiSha = List<Ref<JiShaModel>>::Empty(),
                                  .TSuDu_curr = 1});
    for (const auto& [model, name] : kHeroes) {
        const auto hero = HeroManager::CreateHeroObjByHName_base(model, name, 1, kLevel, {1, 1, 1, 1});
        hero->HPrecent_xue = hero->HPrecent_lan = hero->HJingLi = 100;
        run->THeroList_wo.push_back(hero);
    }
    return run;
}
