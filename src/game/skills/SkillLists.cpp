#include "game/skills/SkillLists.h"

#include <functional>
#include <map>

#include "catalogues/GoodsTables.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "model/Skill.h"
#include "model/ZhiYe.h"

namespace {

using ByOwner = std::map<std::string, std::string, std::less<>>;

// The passives of a category by the race or profession that they belong to.
ByOwner NamesByOwner(std::string_view sType) {
    ByOwner names;
    for (const auto& beidong : Skill_BaseManager::CreateSkill_BeiDongListBySType(sType))
        names.emplace(beidong->SXianDing_other, beidong->SName);
    return names;
}

int SkillLevelOf(int heroLevel) { return heroLevel / 10 + 1; }

Ref<Skill_BeiDong> CreateByOwner(const ByOwner& names, std::string_view owner, int heroLevel) {
    const auto found = names.find(owner);
    if (owner.empty() || found == names.end()) return {};
    return Skill_BaseManager::CreateSkill_BeiDongByName(found->second, SkillLevelOf(heroLevel));
}

}  // namespace

Ref<Skill_BeiDong> SkillManager::CreateSkill_SkillBeiDongByZhongZu(std::string_view hZhongZuName, int currLevel) {
    static const ByOwner names = NamesByOwner("种族技能");
    return CreateByOwner(names, hZhongZuName, currLevel);
}

Ref<Skill_BeiDong> SkillManager::CreateSkill_SkillBeiDongByZhiYeTeSe(std::string_view hZhiYeName, int currLevel) {
    static const ByOwner names = NamesByOwner("职业特色技能");
    return CreateByOwner(names, hZhiYeName, currLevel);
}

List<Text> SkillManager::GetZhiYeWeiYiSkillList(std::string_view currZhiYe) {
    const auto* zhiYe = zhiye::Find(currZhiYe);
    return MyTool::GetStringListByStr(zhiYe ? zhiYe->oneOf : "");
}

List<Text> SkillManager::GetHunLuanTeShuSkillList() { return tables::wildPassives.Names(); }

List<Text> SkillManager::GetSkillListWithOutZhaoHuan() {
    return {"携带水元素", "携带魅魔", "携带地狱犬", "携带虚空行者", "逝者跟随"};
}

bool SkillManager::CheckSkillIsZhaoHuan(const Skill_ZhuDong& currSkillObj) {
    return currSkillObj.SSort == SkillSort::召唤 || currSkillObj.SName == "林精援助" || currSkillObj.SName == "残影";
}

List<Text> SkillManager::GetZhuanYeListAll() {
    return {"采药", "采矿", "钓鱼", "剥皮", "工程", "制造", "附魔", "烹饪", "炼金", "急救", "开锁", "珠宝"};
}

std::string SkillManager::GetZhuanYeImgNoByName(std::string_view zName) {
    return GetZhuanYeListAll().Contains(zName) ? Str("Img_Service/", zName) : "";
}
