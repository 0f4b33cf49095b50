#include "game/skills/SkillZuHe.h"

#include <algorithm>

#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "model/Skill.h"

Ref<Skill_ZuHe> SkillManager::GetSkillZuHeObjById(std::string_view zId) {
    return currCunDang.list_skillzuhe.Find(&Skill_ZuHe::ZId, zId);
}

Ref<Skill_ZuHe> SkillManager::GetSkillZuHeObjByHId(std::string_view hId) {
    return currCunDang.list_skillzuhe.Find(&Skill_ZuHe::HId, hId);
}

std::string SkillManager::AddSkill_ZuHe_SuiJi(int nanDu, int qiangDu) {
    const auto names = [](std::string_view sType) {
        List<Text> list;
        for (const auto& skill : Skill_BaseManager::CreateSkill_BeiDongListBySType(sType, 1, 0))
            list.push_back(skill->SName);
        return list;
    };
    const Text jiaCheng = MyTool::RollOneFromList(names(SkillType::加成));
    const int level = GetSkillLevelByNanDuAndQiangDu(nanDu, qiangDu);
    List<Text> forFire = names(SkillType::战斗);
    for (const char* name : {"深度榨取", "奥术爆破", "暗影爆炸"}) forFire.push_back(name);  // won in no other way
    const Text fire = MyTool::RollOneFromList(forFire);
    return AddSkill_ZuHe(jiaCheng, level, fire, GetSkillLevelByNanDuAndQiangDu(nanDu, qiangDu));
}

std::string SkillManager::AddSkill_ZuHe(std::string_view skill_jiacheng, int level_jiacheng,
                                        std::string_view skill_fire, int level_fire, std::string_view skill_teshu,
                                        int level_teshu) {
    if (currCunDang.list_skillzuhe.size() >= kMostZuHe) return "已经达到可获得的技能组合上限";
    const auto jiaCheng = Skill_BaseManager::CreateSkill_BeiDongByName(skill_jiacheng, level_jiacheng, true);
    if (!jiaCheng) return "创建加成被动失败";
    const auto fire = Skill_BaseManager::CreateSkill_BeiDongByName(skill_fire, level_fire, true);
    if (!fire) return "创建战斗被动失败";
    const auto teShu =
        skill_teshu.empty() ? nullptr : Skill_BaseManager::CreateSkill_BeiDongByName(skill_teshu, level_teshu, true);
    currCunDang.list_skillzuhe.push_back(New<Skill_ZuHe>({.ZId = MyTool::CreateGuid(),
                                                          .ZName = "组合技能",
                                                          .ZSkillName_jiacheng = jiaCheng->SName,
                                                          .ZSkillLevel_jiacheng = jiaCheng->SLevel,
                                                          .ZSkillName_zhandou = fire->SName,
                                                          .ZSkillLevel_zhandou = fire->SLevel,
                                                          .ZSkillName_teshu = teShu ? teShu->SName : "",
                                                          .ZSkillLevel_teshu = teShu ? teShu->SLevel : 0}));
    Change<&CunDang::list_skillzuhe>();
    return "";
}

int SkillManager::GetSkillLevelByNanDuAndQiangDu(int nandu, int qiangdu) {
    if (MyTool::RollDianOne(0, 9999) == 0) return 15;
    struct Band {
        float below;
        int least, most;
    };
    constexpr Band kBands[] = {{0.78f, 5, 8}, {0.92f, 9, 10}, {0.98f, 11, 12}, {0.998f, 13, 14}, {2, 14, 14}};
    const float roll = MyTool::RollDianOne(0.f, 1.f);
    const Band& band = *std::ranges::find_if(kBands, [&](const Band& each) { return roll < each.below; });
    const int base = MyTool::RollDianOne(band.least, band.most);
    const float more = (float(nandu) / 10 * 0.15f + float(qiangdu) / 10 * 0.75f) * 0.8f;
    return std::clamp(Round(more + float(base)), 5, 15);
}

void SkillManager::ReName_SkillZuHe(std::string_view zId, std::string_view newName) {
    GetSkillZuHeObjById(zId)->ZName = newName;
    Change<&CunDang::list_skillzuhe>();
}

void SkillManager::PeiZhi_SkillZuHe(std::string_view zId, std::string_view hId) {
    GetSkillZuHeObjById(zId)->HId = hId;
    Change<&CunDang::list_skillzuhe>();
}

void SkillManager::DelSkill_ZuHe(std::string_view zId) {
    if (currCunDang.list_skillzuhe.Erase(&Skill_ZuHe::ZId, zId)) Change<&CunDang::list_skillzuhe>();
}
