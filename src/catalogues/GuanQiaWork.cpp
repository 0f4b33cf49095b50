// The encounters of clearing works that have no rows of their own: the region's monsters, and last their leader.
#include <unordered_map>

#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/QuYuTables.h"
#include "catalogues/WorkTables.h"
#include "model/GuaiWu.h"
#include "model/GuanQia.h"

namespace {

using std::string_view;

struct Battle {
    GuanQia row;
    const WorkRow* work = nullptr;
};

std::string_view First(string_view list) { return list.substr(0, list.find(',')); }

const std::unordered_map<std::string, Battle>& Battles() {
    static const auto battles = [] {
        std::unordered_map<std::string, Battle> found;
        for (const WorkRow& work : tables::works.Rows()) {
            const std::string name = WorkTables::Encounter(work);
            if (name.empty()) continue;
            found[name] = {{.GType = "任务点",
                            .GQuYuName = First(work.where),
                            .GName = name,
                            .GLevel = work.level,
                            .GNanDu = work.difficulty < 6 ? 1 : 2,
                            .GDesc = work.battle.substr(0, work.battle.find('|'))},
                           &work};
        }
        return found;
    }();
    return battles;
}

}  // namespace

const GuanQia* GuanQiaCatalogue::FindOfWork(string_view gName) {
    const auto found = Battles().find(std::string(gName));
    return found == Battles().end() ? nullptr : &found->second.row;
}

void GuanQiaCatalogue::AddEnemiesOfWork(GuanQia& gObj) {
    const WorkRow& work = *Battles().at(gObj.GName).work;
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
                                                                                 .HImg_no = row.face}));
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
        GiveOwnSkills(*gObj.GRecordList.back()->RGuaiWuFenBuList.back());
    }
    constexpr float kShare = 0.7f;  // whoever is asked for help at his level should be able to give it
    for (const auto& wave : gObj.GRecordList)
        for (const auto& slot : wave->RGuaiWuFenBuList) slot->HXue_share = slot->HGong_share = kShare;
}
