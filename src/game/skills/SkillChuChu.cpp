#include "game/skills/SkillChuChu.h"

#include <map>
#include <set>

#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/Hero_BaseManager.h"
#include "catalogues/Map_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "game/world/MapGuaiWu.h"
#include "model/GuanQia.h"
#include "model/Hero_base.h"
#include "model/Map.h"
#include "model/Skill.h"

namespace {

constexpr const char* kFile = "list_skill_chuchu";

class Index {
public:
    void Add(const HeroFenBuModel& monster, const char* kind, const Text& place, int level) {
        const auto model = Hero_BaseManager::CreateHero_BaseByXiuZheng(monster.HName_Base);
        const auto record =
            New<Skill_ChuChu_Record>({.CType = kind,
                                      .TQuYuName = place,
                                      .TGuaiWuName = monster.HName.substr(monster.HName.starts_with('!')),
                                      .TGuaiWuName_model = monster.HName_Base,
                                      .TGuaiLevel = level});
        const auto add = [&](const char* type, const Text& own, Text Hero_base::*ofModel) {
            AddSkills(type, !own.empty() ? own : model ? (*model).*ofModel : Text(), record);
        };
        add("主动", monster.HSkillNameStr_ZhuDong, &Hero_base::HSkill_ZhuDongStr);
        add("被动", monster.HSkillNameStr_BeiDong, &Hero_base::HSkill_BeiDoneStr);
        add("军团", monster.HSkillNameStr_JunTuan, &Hero_base::HSkill_JunTuanStr);
    }

    SkillManager::ChuChuList list = SkillManager::ChuChuList::Empty();  // in the order of discovery

private:
    // Bare names, as models have them, or entries with levels.
    void AddSkills(const char* type, std::string_view skills, const Ref<Skill_ChuChu_Record>& record) {
        const std::string place = Str(record->CType, "_", record->TQuYuName, "_", record->TGuaiWuName);
        for (const Text& entry : MyTool::GetStringListByStr(skills)) {
            const Text name = entry.substr(entry.starts_with('#'), entry.find('_') - entry.starts_with('#'));
            auto& [skill, places] = known[{type, name}];
            if (!skill) {
                skill = New<Skill_ChuChu>({.SType = type, .SName = name});
                list.push_back(skill);
            }
            if (places.insert(place).second) skill->SList_record.push_back(record);
        }
    }

    struct Known {
        Ref<Skill_ChuChu> skill;
        std::set<std::string> places;
    };
    std::map<std::pair<std::string, std::string>, Known> known;
};

}  // namespace

SkillManager::ChuChuList SkillManager::ReadSkillChuChuList() { return CunDangManager::ReadMsg<ChuChuList>(kFile); }
void SkillManager::SaveSkillChuChuList(const ChuChuList& list_all) { CunDangManager::SaveCunDangData(list_all, kFile); }

SkillManager::ChuChuList SkillManager::ZhaiLuSkillChuChuAll() {
    Index index;
    for (const auto& map : Map_BaseManager::CreateMapListAll())
        for (const auto& region : Map_BaseManager::CreateMapQuYuListByMapName(map->MName)) {
            const auto detail = Map_BaseManager::CreateQuYuObjDetailByName(region->QName);
            for (const auto& monster : MapManager::GetGuaiWuFenBuStrByQuYuObj_all(*detail))
                index.Add(*monster, "聚集点", region->QName, region->QLevel_avg);
        }
    for (const Text& name : GuanQiaCatalogue::GetFuBenNameListAll()) {
        const auto dungeon = GuanQiaCatalogue::CreateGuanQiaByName(name, 0);
        for (const auto& wave : dungeon->GRecordList)
            for (const auto& monster : wave->RGuaiWuFenBuList) index.Add(*monster, "副本", name, monster->HLevel);
    }
    return index.list;
}
