// Legion skills by name.
#include "catalogues/Skill_BaseManager.h"
#include "catalogues/Table.h"
#include "core/MyTool.h"
#include "model/Skill.h"

namespace {

using JunTuan = Skill_JunTuan;

struct Row : JunTuan {
    bool isListed = false;  // players can get it
};

const Table<Row> skills("legion", {
                                      Key<&JunTuan::SName, Row>("name"),
                                      Col<&JunTuan::SCount_qi, Row>("spirit"),
                                      Col<&JunTuan::SValue, Row>("value"),  // at level 0
                                      Col<&JunTuan::SValue_LevelJiaCheng, Row>("step"),
                                      Col<&Row::isListed>("listed"),
                                      Col<&JunTuan::SDesc, Row>("desc"),
                                  });

}  // namespace

Ref<JunTuan> Skill_BaseManager::CreateSkill_JunTuanByName(std::string_view sName, int sLevel) {
    const Row* row = skills.Find(sName);
    if (!row) return nullptr;
    auto skill = New<JunTuan>(*row);
    skill->SId = MyTool::CreateGuid();
    skill->SLevel = sLevel;
    skill->STime_cd_tot = 15;
    skill->SValue += skill->SValue_LevelJiaCheng * float(sLevel);
    return skill;
}

List<Text> Skill_BaseManager::CreateSkill_JunTuanNameList() {
    List<Text> names;
    for (const Row& row : skills.Rows())
        if (row.isListed) names.push_back(row.SName);
    return names;
}
