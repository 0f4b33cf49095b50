// The encounters of clearing works that have no rows of their own: the region's monsters, and last their leader.
#include <unordered_map>

#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/MapTables.h"
#include "catalogues/QuYuTables.h"
#include "catalogues/WorkTables.h"
#include "core/CunDang.h"
#include "model/GuaiWu.h"
#include "model/GuanQia.h"
#include "model/User.h"

namespace {

using std::string_view;

std::string_view First(string_view list) { return list.substr(0, list.find(',')); }

// As the player's side knows it: the other may be told another story there. Null: no such encounter.
const WorkRow* WorkOf(string_view gName) {
    constexpr string_view kWork = "任务_";
    if (!gName.starts_with(kWork)) return nullptr;
    const auto& user = currCunDang.currUserObj;
    const WorkRow* work = WorkTables::Find(gName.substr(kWork.size()), user ? string_view(user->UZhenYing) : "");
    return work && WorkTables::Encounter(*work) == gName ? work : nullptr;
}

// Most are as easy as any quest point. In dangerous regions, and where much is asked of the strong, they are harder.
int NanDuOf(const WorkRow& work) {
    constexpr int kHardest = 8;
    if (work.difficulty == kHardest) return kHardest;
    const bool isDangerous = tables::regions.Find(First(work.where))->city < 0;
    return isDangerous || 20 * work.difficulty + work.level >= 138 ? 2 : 1;
}

}  // namespace

const GuanQia* GuanQiaCatalogue::FindOfWork(string_view gName) {
    static const auto battles = [] {
        std::unordered_map<const WorkRow*, GuanQia> found;
        for (const WorkRow& work : tables::works.Rows())
            if (const std::string name = WorkTables::Encounter(work); !name.empty())
                found[&work] = {.GType = "任务点",
                                .GQuYuName = First(work.where),
                                .GName = name,
                                .GLevel = work.level,
                                .GNanDu = NanDuOf(work),
                                .GDesc = work.battle.substr(0, work.battle.find('|'))};
        return found;
    }();
    const WorkRow* work = WorkOf(gName);
    return work ? &battles.at(work) : nullptr;
}

void GuanQiaCatalogue::AddEnemiesOfWork(GuanQia& gObj) {
    const WorkRow& work = *WorkOf(gObj.GName);
    auto monsters = MonstersOf(gObj.GQuYuName);
    std::erase_if(monsters, [](const MonsterRow* row) { return row->names.starts_with('!'); });
    const int troop = 2 + work.level / 15;
    const int waves = work.difficulty < 3 ? 2 : work.difficulty < 6 ? 3 : 4;
    const auto add = [&](int which, int quality, int count) {
        if (monsters.empty()) return;
        const MonsterRow& row = *monsters[size_t(which) % monsters.size()];
        gObj.GRecordList.back()->RGuaiWuFenBuList.push_back(New<HeroFenBuModel>({.HName_Base = row.Model(),
                                                                                 .HName = First(row.names),
                                                                                 .HPinZhi = quality,
                                                                                 .HCount = count,
                                                                                 .HLevel = work.level,
                                                                                 .HImg_no = row.Face()}));
    };
    for (int wave = 0; wave < waves; ++wave) {
        AddWave(gObj);
        add(wave, 1, troop);
        if (wave > 0) add(wave + 1, 2, troop / 2);
    }
    const size_t bar = work.battle.find('|');
    for (const WorkNeed& need : ReadNeeds(work.needs)) {
        const size_t sign = need.source.find('=');
        gObj.GRecordList.back()->RGuaiWuFenBuList.push_back(New<HeroFenBuModel>(
            {.HName_Base = need.source.substr(0, sign),
             .HName = need.source.substr(sign == string_view::npos ? 0 : sign + 1),
             .HPinZhi = work.difficulty < 5 ? 2 : 3,
             .HCount = 1,
             .HLevel = work.level,
             .HJiaCheng = 0.2f + 0.1f * float(work.difficulty),
             .HGuaiWuType = GuaiWu::强敌,
             .HDialog_str = bar == string_view::npos ? string_view() : work.battle.substr(bar + 1)}));
        auto& slot = *gObj.GRecordList.back()->RGuaiWuFenBuList.back();
        slot.HImg_no = FaceOf(slot);
        GiveOwnSkills(slot);
    }
    Weaken(gObj, gObj.GName);
}
