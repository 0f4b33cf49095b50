// Clones: a unit as it is now, weaker in attack, at its side for a while.
#include <algorithm>

#include "battle/Fire.h"
#include "core/MyTool.h"
#include "game/heroes/FireModelManager.h"
#include "game/heroes/HeroBuild.h"
#include "game/skills/SkillLists.h"
#include "model/FireModel.h"
#include "model/GuaiWu.h"
#include "model/Hero.h"
#include "model/ShuXing.h"

namespace {

constexpr std::string_view kYingZiZhanShi = "影子战士";  // as strong as its master, and no summon

void PruneSkills(Hero& clone) {
    std::erase_if(clone.HSkillList_BeiDong, [](const auto& passive) {
        const Text& name = passive->SName;
        return name == "幻影之姿" || name == "残影" || name == "幻影分身" || name.starts_with("天赋·") ||
               passive->SXianZhiType == 2;  // one of a side may hold it
    });
    std::erase_if(clone.HSkillList_ZhuDong,
                  [](const auto& skill) { return SkillManager::CheckSkillIsZhaoHuan(*skill); });
    for (const auto& skill : clone.HSkillList_ZhuDong) skill->STime_CD_curr = 0;
}

void Weaken(Hero& clone) {
    for (const shuxing::Field gong : shuxing::kGong)
        for (HShuXing* block : {&*clone.HShuXingObj, &*clone.HShuXingObj_EWai})
            block->*gong = Round(0.5f * float(block->*gong));
}

// A timed one of this name that stands already lives on from the start.
bool TryRenew(const Unit& master, std::string_view name) {
    const Units standing = master.GetZhaoHuanWuList(name, true);
    if (standing.empty()) return false;
    standing.front()->HShiChang_cunhuo_curr = 0;
    return true;
}

}  // namespace

void Unit::DoFenShen(int count, int seconds, std::string_view name) {
    const bool isYingZi = name == kYingZiZhanShi;
    if (!isYingZi && CheckNeiZhiCD("召唤分身")) return;
    SetNeiZhiCD("召唤分身", 0.5f);
    const UnitId ownerId = owner ? owner : id;  // a summon's clone is its master's
    for (int i = 0; i < count; ++i) {
        const Ref<Hero> clone = HeroManager::CloneHeroObj(hero);
        if (isYingZi) clone->HGuaiWuType = GuaiWu::编外;
        else Weaken(*clone);
        if (!name.empty()) clone->HName = name;
        PruneSkills(*clone);
        clone->HId = MyTool::CreateGuid();

        const Unit* master = fire.board.FindActive(ownerId);
        if (master && TryRenew(*master, clone->HName)) continue;
        const auto model = FireModelManager::CreateFireModelByHObj(clone, NameOf(side), false);
        model->HShiChang_cunhuo = float(seconds);
        model->HFromHeroId = master ? master->HId() : HId();
        model->HRowNum = row;
        model->HColNum = column == 5 ? 4 : column + 1;
        Unit* placed = fire.board.CreateOne_hero_PrefabByZhaoHuan(*model);
        if (!placed) continue;
        placed->owner = ownerId;
        if (placed->model[B::护主] > 0) counters.bol_hashuzhuchongwu = true;
        fire.view.Frames(*placed, 3);
    }
}

void Unit::DoHuanYingFenShen() {
    if (model[B::幻影分身] > 0) DoFenShen(2, 30);
}
