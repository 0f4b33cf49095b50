#include "game/heroes/Hero_ZhiYeXunZhangManager.h"

#include <algorithm>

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

Ref<Hero_ZhiYeXunZhang> Hero_ZhiYeXunZhangManager::CreateHero_ZhiYeXunZhangByGoods(const Goods& gObj) {
    List<Text> parts = MyTool::GetStringListByStr(gObj.GFuJiaMsg, false, '|');  // profession, type, skills
    parts.resize(3);
    const auto xunZhang = New<Hero_ZhiYeXunZhang>({
        .Id = gObj.GId,
        .XType = MyTool::TryConvertToInt(parts[1]),
        .XZhiYe = parts[0],
        .XName = gObj.GName,
        .XLevel = gObj.GObj_base->GLevel,
        .XPinJie = gObj.GPinZhi,
        .XSkillNameStr = parts[2],
        .XPosition = "0",
    });
    if (xunZhang->XType == 1) ChongZhiZhiYeXunZhangSkill(*xunZhang);
    return xunZhang;
}

void Hero_ZhiYeXunZhangManager::ChongZhiZhiYeXunZhangSkill(Hero_ZhiYeXunZhang& xunZhang) {
    int count = xunZhang.XPinJie;
    if (count >= 4) {
        const int roll = MyTool::RollDianOne(1, 100);
        count -= roll <= 3 ? 3 : roll <= 30 ? 2 : roll <= 80 ? 1 : 0;
    }
    if (count < 1) return;
    auto pool = Skill_BaseManager::GetInstrance().CreateSkill_BeiDongListBySType("技能升阶通用", 1, 0);
    List<Text> names;
    for (const auto& skill : MyTool::RollDianFromList(pool, count)) names.push_back(skill->SName);
    xunZhang.XSkillNameStr = MyTool::JoinStr(names);
}

void Hero_ZhiYeXunZhangManager::AddHero_ZhiYeXunZhang(const Ref<Hero_ZhiYeXunZhang>& xunZhang) {
    auto& list = currCunDang.list_zhiyexunzhang;
    if (std::ranges::any_of(list, [&](const auto& each) { return each->Id == xunZhang->Id; })) return;
    list.push_back(xunZhang);
    SaveHero_ZhiYeXunZhangList();
}
