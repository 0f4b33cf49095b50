// The passives that enhance one active skill: which fit, how they merge, which are on offer.
#include <algorithm>

#include "catalogues/Skill_BaseManager.h"
#include "core/MyTool.h"
#include "model/Skill.h"

bool Skill_BaseManager::CheckSkill_BeiDongZengQiangIsShiPei(const Skill_ZhuDong& skillObj_zhudong,
                                                            const Skill_BeiDong& skillObj_beidong) {
    const std::string& skills = skillObj_beidong.SXianDing_skill;
    const std::string& other = skillObj_beidong.SXianDing_other;
    if (skills.empty()) {
        if (other.empty()) return true;
        if (other == "特殊") return false;
        if (other == "耗蓝") return skillObj_zhudong.SXiaoHao != 0;
        if (other == "读条") return skillObj_zhudong.STime_shifa != 0;
        return other.find(skillObj_zhudong.SSort) != std::string::npos;
    }
    if (skills == skillObj_zhudong.SName) return true;
    return skills.front() != ',' && MyTool::GetStringListByStr(skills).Contains(skillObj_zhudong.SName);
}

Skill_BaseManager::BeiDongList& Skill_BaseManager::HeBingBeiDongList(BeiDongList& list_beidong1,
                                                                     const BeiDongList& list_beidong2) {
    for (const auto& added : list_beidong2) {
        if (const auto held = list_beidong1.Find(&Skill_BeiDong::SName, added->SName)) held->SValue += added->SValue;
        else list_beidong1.push_back(added);
    }
    return list_beidong1;
}

Skill_BaseManager::BeiDongList Skill_BaseManager::CreateSkill_BeiDongListBySkillZhuDong(const Skill_ZhuDong& skillObj) {
    BeiDongList list = CreateSkill_BeiDongListBySType("技能升阶", skillObj.SLevel, 1);
    std::erase_if(list, [&](const auto& beiDong) { return !CheckSkill_BeiDongZengQiangIsShiPei(skillObj, *beiDong); });
    return list;
}

// The guides of several such sets help one another, so each of them counts.
bool Skill_BaseManager::CheckTaoZhuangCiZhuiIsWeiYi(std::string_view cName) { return cName != "丛林向导·套"; }

int Skill_BaseManager::GetRealLevelByFuDong(int sLevel, int sLevel_fudong) {
    if (sLevel_fudong < 1) return sLevel;
    return MyTool::RollDianOne(std::max(sLevel - sLevel_fudong - 1, 1), sLevel + sLevel_fudong);
}
