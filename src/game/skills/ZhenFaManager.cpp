#include "game/skills/ZhenFaManager.h"

#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "game/world/MapManager.h"
#include "model/Map.h"
#include "model/ZhenFa.h"

void ZhenFaManager::ReadZhenFaList() { CunDangManager::ReadList<&CunDang::list_zhenfa>(); }
void ZhenFaManager::SaveZhenFaList() { CunDangManager::Save<&CunDang::list_zhenfa>(); }

Ref<ZhenFa> ZhenFaManager::GetZhenFaObjById(std::string_view zId) {
    for (const auto& formation : currCunDang.list_zhenfa)
        if (formation->ZId == zId) return formation;
    return nullptr;
}

int ZhenFaManager::JiSuanZhenFaShuXing(int val_base, int currLevel, float currQianLi) {
    return Round((float(currLevel - 1) * 0.1f * currQianLi + 1) * float(val_base));
}

Ref<ZhenFa::ZhenFaForFire> ZhenFaManager::CreateZhenFaForFireByZhenFaObj(const Ref<ZhenFa>& currZhenFaObj) {
    if (!currZhenFaObj) return {};
    const ZhenFa& known = *currZhenFaObj;
    const auto shuXing = [&](int base) { return JiSuanZhenFaShuXing(base, known.ZLevel, known.ZQianLi); };
    const auto skill = [&](const Text& name) {
        return name.empty() ? nullptr : Skill_BaseManager::GetInstrance().CreateSkill_BeiDongByName(name, known.ZLevel);
    };
    auto cells = List<Ref<Map::ZuoBiao>>::Empty();
    for (const Text& cell : MyTool::GetStringListByStr(known.ZPosition_str)) {
        const size_t mark = std::min(cell.find('_'), cell.size() - 1);
        const int row = MyTool::TryConvertToInt(cell.substr(0, mark)),
                  column = MyTool::TryConvertToInt(cell.substr(mark + 1));
        if (row > 0 && column > 0) cells.push_back(MapManager::GetInstrance().CreateZuoBiaoObjByZuoBiao(row, column));
    }
    return New<ZhenFa::ZhenFaForFire>({.ZId = known.ZId,
                                       .ZName = known.ZName,
                                       .ZList_ZuoBiao = cells,
                                       .ZShuXingName_zhu = known.ZShuXingName_zhu,
                                       .ZShuXingName_fu = known.ZShuXingName_fu,
                                       .ZShuXingName_ciyao = known.ZShuXingName_ciyao,
                                       .ZShuXing_zhu = shuXing(known.ZShuXing_zhu),
                                       .ZShuXing_fu = shuXing(known.ZShuXing_fu),
                                       .ZShuXing_ciyao = shuXing(known.ZShuXing_ciyao),
                                       .ZJiaCheng_SkillXiShu = known.ZJiaCheng_SkillXiShu,
                                       .ZJiaCheng_RenXing = known.ZJiaCheng_RenXing,
                                       .ZSkillObj1 = skill(known.ZSkillName1),
                                       .ZSkillObj2 = skill(known.ZSkillName2),
                                       .ZSkillObj3 = skill(known.ZSkillName3),
                                       .ZLevel = known.ZLevel,
                                       .ZPinJie = known.ZPinJie,
                                       .ZQianLi = known.ZQianLi});
}
