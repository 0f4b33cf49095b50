#include "game/heroes/Hero_ZhiYeXunZhangManager.h"

#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"

void Hero_ZhiYeXunZhangManager::ReadHero_ZhiYeXunZhangList() {
    CunDangManager::ReadList(currCunDang.list_zhiyexunzhang, "list_zhiyexunzhang");
}
void Hero_ZhiYeXunZhangManager::SaveHero_ZhiYeXunZhangList() {
    CunDangManager::SaveCunDangData(currCunDang.list_zhiyexunzhang, "list_zhiyexunzhang");
}

Ref<Hero_ZhiYeXunZhang> Hero_ZhiYeXunZhangManager::GetHero_ZhiYeXunZhangByHId(std::string_view hId) {
    for (const auto& xunZhang : currCunDang.list_zhiyexunzhang)
        if (xunZhang->XPosition == hId) return xunZhang;
    return {};
}

List<Ref<Skill::Skill_BeiDong>> Hero_ZhiYeXunZhangManager::GetSkillBeiDongListByHId(std::string_view hId) {
    auto list = List<Ref<Skill::Skill_BeiDong>>::Empty();
    const auto xunZhang = GetHero_ZhiYeXunZhangByHId(hId);
    if (!xunZhang) return list;
    for (const Text& name : MyTool::GetStringListByStr(xunZhang->XSkillNameStr))
        if (const auto skill = Skill_BaseManager::GetInstrance().CreateSkill_BeiDongByName(name, xunZhang->XLevel))
            list.push_back(skill);
    return list;
}
