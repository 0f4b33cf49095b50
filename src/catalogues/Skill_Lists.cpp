// The lists that screens, rewards and generators draw skills from.
#include <initializer_list>

#include "catalogues/Skill_BaseManager.h"
#include "catalogues/Table.h"

namespace {

// What players can get, and what they can read of.
const NameLists activeGet("active_get", "active"), activeShow("active_show", "active");
const NameLists passiveGet("passive_get", "passives"), passiveShow("passive_show", "passives");

// The lists that "全部" joins, in its order.
constexpr auto kActive = {"普通", "特殊", "职业"};
constexpr auto kPassiveGet = {"加成",     "战斗",         "光环",     "种族技能", "职业特色技能", "职业", "技能辅助",
                              "技能升阶", "技能升阶通用", "装备词缀", "宝石技能", "宝石组合",     "血瓶"};
constexpr auto kPassiveShow = {"加成",         "变异",     "光环",     "战斗",     "特殊",         "种族技能",
                               "职业特色技能", "职业",     "技能辅助", "技能升阶", "技能升阶通用", "装备词缀",
                               "附魔词缀",     "血瓶技能", "副本要素", "宝石技能", "宝石组合"};

template <class Visitor>
void ForEachName(const NameLists& lists, std::initializer_list<const char*> all, std::string_view type,
                 Visitor&& visit) {
    if (type == "全部")
        for (const char* each : all) ForEachName(lists, all, each, visit);
    else if (!type.empty())
        for (const std::string_view name : lists.Get(type)) visit(name);
}

List<Text> NamesOf(const NameLists& lists, std::initializer_list<const char*> all, std::string_view type) {
    auto names = List<Text>::Empty();
    ForEachName(lists, all, type, [&](std::string_view name) { names.push_back(name); });
    return names;
}

Skill_BaseManager::BeiDongList BeiDongOf(const NameLists& lists, std::initializer_list<const char*> all,
                                         std::string_view type, int level, int spread) {
    auto list = Skill_BaseManager::BeiDongList::Empty();
    ForEachName(lists, all, type, [&](std::string_view name) {
        list.push_back(
            Skill_BaseManager::CreateSkill_BeiDongByName(name, Skill_BaseManager::GetRealLevelByFuDong(level, spread)));
    });
    return list;
}

}  // namespace

List<Text> Skill_BaseManager::CreateSkill_ZhuDongNameListByType(std::string_view sType) {
    return NamesOf(activeGet, kActive, sType);
}
List<Text> Skill_BaseManager::CreateSkill_ZhuDongNameListByType_OnlyShow(std::string_view sType) {
    return NamesOf(activeShow, kActive, sType);
}

Skill_BaseManager::BeiDongList Skill_BaseManager::CreateSkill_BeiDongListBySType(std::string_view sType, int sLevel,
                                                                                 int sLevel_fudong) {
    return BeiDongOf(passiveGet, kPassiveGet, sType, sLevel, sLevel_fudong);
}
Skill_BaseManager::BeiDongList Skill_BaseManager::CreateSkill_BeiDongListBySType_OnlyShow(std::string_view sType,
                                                                                          int sLevel,
                                                                                          int sLevel_fudong) {
    return BeiDongOf(passiveShow, kPassiveShow, sType, sLevel, sLevel_fudong);
}
List<Text> Skill_BaseManager::CreateSkill_BeiDongNameListByType_OnlyShow(std::string_view sType) {
    return NamesOf(passiveShow, kPassiveShow, sType);
}
