// Who splits: two weaker ones come out of the fallen, as long as its line has the strength.
#include <algorithm>

#include "battle/Fire.h"
#include "core/MyTool.h"
#include "game/heroes/FireModelManager.h"
#include "game/heroes/HeroBuild.h"
#include "game/skills/SkillLists.h"
#include "model/FireModel.h"
#include "model/Hero.h"

namespace {

constexpr int kMostOfName = 5;

Ref<Hero> Halve(const Unit& me) {
    const auto half = HeroManager::CloneHeroObj(me.hero);
    half->HId = MyTool::CreateGuid();
    half->HShuXingObj->HXue /= 2;
    half->HShuXingObj_EWai->HXue /= 2;
    std::erase_if(half->HSkillList_BeiDong, [](const auto& skill) {
        const BeiDong name = BeiDongOf(skill->SName);
        return name == B::幻影之姿 || name == B::残影 || name == B::幻影分身;
    });
    std::erase_if(half->HSkillList_ZhuDong,
                  [](const auto& skill) { return SkillManager::CheckSkillIsZhaoHuan(*skill); });
    for (const auto& skill : half->HSkillList_ZhuDong) skill->STime_CD_curr = 0;
    return half;
}

void Enter(Unit& me, const Ref<Hero>& hero) {
    const auto model = FireModelManager::CreateFireModelByHObj(hero, NameOf(me.side), false);
    model->HXue_ChuShi = me.HXue_ChuShi;
    model->HRowNum = me.row;
    model->HColNum = me.column;
    model->HFromHeroId = me.owner ? me.fire.board.HIdOf(me.owner) : me.HId();
    Unit* unit = me.fire.board.CreateOne_hero_PrefabByZhaoHuan(*model);
    if (!unit) {
        me.fire.yuanBing.AddOneYuanBing(model, 0);
        return;
    }
    if (unit->model[B::护主] > 0) me.counters.bol_hashuzhuchongwu = true;
    me.fire.view.Frames(*unit, 3);
}

}  // namespace

void Unit::TryDoFenLie() {
    if (registry[B::分裂] <= 0) return;
    const Units own = fire.board.Getone_hero_prefabListByGuanXi(side);
    const auto isOfName = [&](const Unit* unit) { return unit->Name() == hero->HName; };
    if (std::ranges::count_if(own, isOfName) >= kMostOfName) return;
    const int max = GetShuXingValueByName(A::最大血量);
    if (HXue_ChuShi == 0) HXue_ChuShi = max;
    if (float(HXue_ChuShi) * 0.5f >= float(max)) return;
    for (int i = 0; i < 2; ++i) Guard("分裂", [&] { Enter(*this, Halve(*this)); });
}
