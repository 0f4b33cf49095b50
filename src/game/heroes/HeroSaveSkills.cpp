#include "game/heroes/HeroSaveSkills.h"

#include <algorithm>

#include "catalogues/Hero_BaseManager.h"
#include "catalogues/SkillEntry.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/Joined.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsSkills.h"
#include "game/heroes/HeroProgress.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroSkills.h"
#include "game/skills/SkillLists.h"
#include "game/skills/SkillStrings.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/Hero_base.h"
#include "model/Hero_save.h"
#include "model/Skill.h"

namespace {

using Save = Hero_save;
using JiNeng = HeroManager::JiNeng;

struct SkillKind {
    Text Save::*skillStr;
    const char* name;
};
constexpr SkillKind kZhuDong = {&Save::HSkill_ZhuDongStr, "主动技能"},
                    kBeiDong = {&Save::HSkill_BeiDoneStr, "被动技能"},
                    kJunTuan = {&Save::HSkill_JunTuanStr, "军团技能"};

constexpr const char* kNoHero = "找不到英雄对象";

const SkillKind& KindOf(JiNeng skillType) {
    return skillType == JiNeng::主动 ? kZhuDong : skillType == JiNeng::被动 ? kBeiDong : kJunTuan;
}

// A longer name that holds it counts, too.
bool Has(const Text& skillStr, std::string_view skillName) { return skillStr.find(skillName) != Text::npos; }

// Changes the entries of this name; the others stay as they are.
template <class Change>
void ChangeEntries(Text& skillStr, std::string_view skillName, Change change) {
    List<Text> entries;
    for (SkillEntry& entry : SkillEntry::ParseAll(skillStr)) {
        if (entry.name == skillName) {
            change(entry);
            entries.push_back(entry.ToText());
        } else {
            entries.push_back(Text(entry.source));
        }
    }
    skillStr = MyTool::JoinStr(entries);
}

void SetJinYong(Text& skillStr, std::string_view skillName, int isJinYong) {
    ChangeEntries(skillStr, skillName, [&](SkillEntry& entry) { entry.isJinYong = isJinYong == 1; });
}

// Another one at the same level. It is switched on.
void Replace(Text& skillStr, std::string_view skillName_old, std::string_view skillName_new) {
    const std::string id = MyTool::CreateGuid();
    ChangeEntries(skillStr, skillName_old, [&](SkillEntry& entry) {
        entry = {.name = skillName_new, .level = entry.level, .hasId = true, .id = id};
    });
}

std::optional<int> GetLevel(const Ref<Save>& hObj, const SkillKind& kind, std::string_view skillName) {
    if (!hObj) return {};
    for (const SkillEntry& entry : SkillEntry::ParseAll(*hObj.*kind.skillStr))
        if (entry.name == skillName && !entry.isJinYong) return entry.level;
    return {};
}

}  // namespace

// --- Learning ---

std::string HeroManager::CheckAddSkill(std::string_view hId, std::string_view skillName, JiNeng skillType) {
    const auto hObj = GetHeroSaveById(hId);
    if (!hObj) return kNoHero;
    return Has(*hObj.*KindOf(skillType).skillStr, skillName) ? "当前技能已掌握" : "";
}

std::string HeroManager::AddSkill(std::string_view hId, std::string_view skillName, int skillLevel, JiNeng skillType) {
    if (std::string refusal = CheckAddSkill(hId, skillName, skillType); !refusal.empty()) return refusal;
    const auto hObj = GetHeroSaveById(hId);
    Text& skillStr = *hObj.*KindOf(skillType).skillStr;
    skillStr +=
        Str(skillStr.empty() ? "" : ",", skillName, "_", std::min(skillLevel, GetMaxSkillLevelByXueMai(hObj->HXueMai)));
    Change<&CunDang::list_HeroSave>();
    return "";
}

std::string HeroManager::ReplaceSkill_BeiDong(std::string_view hId, std::string_view skillName_old,
                                              std::string_view skillName_new) {
    const auto hObj = GetHeroSaveById(hId);
    if (!hObj) return kNoHero;
    if (Has(hObj->HSkill_BeiDoneStr, skillName_new)) return "当前技能已掌握";
    Replace(hObj->HSkill_BeiDoneStr, skillName_old, skillName_new);
    Change<&CunDang::list_HeroSave>();
    return "";
}

Action HeroManager::XueXiQiShu(std::string_view hId, std::string_view qName, int moneyNeed) {
    const auto refusal = [id = Text(hId), name = Text(qName)] {
        const auto hObj = GetHeroSaveById(id);
        if (!hObj) return "找不到随从对象";
        return hObj->HQiShuStr.find(name) == Text::npos ? "" : "已掌握此骑术";
    };
    return {.gold = moneyNeed,
            .poor = Str("钱不够，需要 ", Blue(moneyNeed), " 金币"),
            .refusal = [moneyNeed] { return moneyNeed < 0 ? "不能学了骑术还送钱" : ""; },
            .lastRefusal = refusal,
            .act =
                [id = Text(hId), name = Text(qName)] {
                    Text& known = GetHeroSaveById(id)->HQiShuStr;
                    known += Str(known.empty() ? "" : ",", name);
                    Change<&CunDang::list_HeroSave>();
                }};
}

// --- Stances and forms ---

Text HeroManager::GetXingTai(const Save& hObj) {
    const auto forms = SkillManager::GetZhiYeWeiYiSkillList(hObj.HZhiYe);
    const bool isNew =
        std::ranges::none_of(forms, [&](const Text& form) { return SkillEntry::Has(hObj.HSkill_BeiDoneStr, form); });
    return isNew && !forms.empty() ? forms[0] : "";
}

List<Text> HeroManager::GetXingTaiList(const Save& hObj) {
    constexpr std::string_view kConverted[] = {ZhiYe::战士, ZhiYe::德鲁伊, ZhiYe::牧师};
    if (std::ranges::find(kConverted, std::string_view(hObj.HZhiYe)) == std::end(kConverted)) return {};
    auto forms = SkillManager::GetZhiYeWeiYiSkillList(hObj.HZhiYe);
    std::erase_if(forms, [&](const Text& form) { return SkillEntry::Has(hObj.HSkill_BeiDoneStr, form); });
    return forms;
}

Action HeroManager::XueXiBeiDong(std::string_view hId, std::string_view skillName, const Goods& book) {
    return {.pieces = {{book.GId, 1}},
            .refusal = [id = Text(hId), name = Text(skillName)] { return CheckAddSkill(id, name, JiNeng::被动); },
            .act = [id = Text(hId), name = Text(skillName)] { AddSkill(id, name, 1, JiNeng::被动); }};
}

// --- Raising ---

std::string HeroManager::GetNeedSkillShiNameBySkillLevel(int skillLvel, bool isGetColor) {
    constexpr const char* kStones[] = {"一阶强化石", "二阶强化石", "三阶强化石", "四阶强化石", "五阶强化石"};
    const int grade = std::max((skillLvel + 1) / 2, 1);
    const bool isNone = skillLvel > 10;
    const char* stone = isNone ? "" : kStones[grade - 1];
    if (!isGetColor) return stone;
    return Tinted(isNone ? "" : MyTool::GetColorByPinZhi(grade), stone);
}

namespace {

std::string CheckTiSheng(std::string_view hId, std::string_view skillName, const SkillKind& kind) {
    const auto hObj = HeroManager::GetHeroSaveById(hId);
    if (!hObj) return kNoHero;
    const auto level = GetLevel(hObj, kind, skillName);
    if (!level) return Str("找不到对应的", kind.name);
    const bool isHighest = *level >= HeroManager::GetMaxSkillLevelByXueMai(hObj->HXueMai);
    return isHighest ? "当前技能已达到最大可升级的等级！" : "";
}

Action TiShengSkill(std::string_view hId, std::string_view skillName, HeroManager::JiNeng skillType,
                    bool xiaohaoSkillShi) {
    const SkillKind& kind = KindOf(skillType);
    Action rise{.refusal = [&kind, id = Text(hId), name = Text(skillName)] { return CheckTiSheng(id, name, kind); },
                .act =
                    [&kind, id = Text(hId), name = Text(skillName)] {
                        ChangeEntries(*HeroManager::GetHeroSaveById(id).*kind.skillStr, name,
                                      [](SkillEntry& entry) { ++entry.level; });
                        Change<&CunDang::list_HeroSave>();
                    }};
    if (const auto level = GetLevel(HeroManager::GetHeroSaveById(hId), kind, skillName); level && xiaohaoSkillShi) {
        rise.goods[HeroManager::GetNeedSkillShiNameBySkillLevel(*level, false)] = 1;
        rise.missing = "缺少" + HeroManager::GetNeedSkillShiNameBySkillLevel(*level, true);
    }
    return rise;
}

}  // namespace

Action HeroManager::DoHeroSkillTiSheng_zhudong(std::string_view hId, std::string_view skillName, bool xiaohaoSkillShi) {
    return TiShengSkill(hId, skillName, JiNeng::主动, xiaohaoSkillShi);
}

Action HeroManager::DoHeroSkillTiSheng(std::string_view hId, std::string_view skillName, bool xiaohaoSkillShi) {
    return TiShengSkill(hId, skillName, skillName.find("团·") == skillName.npos ? JiNeng::被动 : JiNeng::军团,
                        xiaohaoSkillShi);
}

// --- Reading ---

std::optional<int> HeroManager::GetSkillLevel(std::string_view hId, std::string_view skillName, JiNeng skillType) {
    return GetLevel(GetHeroSaveById(hId), KindOf(skillType), skillName);
}

Ref<Skill_ZhuDong> HeroManager::GetSkillZhuDongBySkillName(std::string_view hId, std::string_view skillName) {
    const auto level = GetSkillLevel(hId, skillName, JiNeng::主动);
    return level ? Skill_BaseManager::CreateSkill_ZhuDongByName(skillName, *level) : nullptr;
}

// --- Order, on and off ---

void HeroManager::SetSkillZhuDongOrder(std::string_view hId, std::string_view skillOrderStr) {
    const auto hObj = GetHeroSaveById(hId);
    if (!hObj) return;
    hObj->HSkillOrderStr = MyTool::JoinStr(MyTool::GetStringListByStr(skillOrderStr, true));
    Change<&CunDang::list_HeroSave>();
}

void HeroManager::SetPuGongJinYongOrNot(std::string_view hId, int isJinYong) {
    GetHeroSaveById(hId)->HIsJinYongPuGong = isJinYong;
    Change<&CunDang::list_HeroSave>();
}
void HeroManager::SetSkillJinYongOrNot(std::string_view hId, std::string_view skillName, int isJinYong) {
    SetJinYong(GetHeroSaveById(hId)->HSkill_ZhuDongStr, skillName, isJinYong);
    Change<&CunDang::list_HeroSave>();
}
void HeroManager::SwitchSkill(std::string_view hId, Skill_ZhuDong& skill) {
    skill.SIsJinYong = !skill.SIsJinYong;
    if (skill.SId_goods.empty()) SetSkillJinYongOrNot(hId, skill.SName, skill.SIsJinYong);
    else GoodsManager::JinYongZhuangBeiSkill(skill.SId_goods, skill.SName);
}
void HeroManager::SetBeiDongJinYongOrNot(std::string_view hId, std::string_view skillName, int isJinYong) {
    SetJinYong(GetHeroSaveById(hId)->HSkill_BeiDoneStr, skillName, isJinYong);
    Change<&CunDang::list_HeroSave>();
}
void HeroManager::SetJunTuanJinYongOrNot(std::string_view hId, std::string_view skillName, int isJinYong) {
    SetJinYong(GetHeroSaveById(hId)->HSkill_JunTuanStr, skillName, isJinYong);
    Change<&CunDang::list_HeroSave>();
}

void HeroManager::SetBeiDongJinYongOrNot_feicui(std::string_view hId, int isJinYong) {
    Text& mengJing = GetHeroSaveById(hId)->HSkill_BeiDongMengJing;
    if (mengJing.starts_with('!') == (isJinYong == 1)) return;
    if (isJinYong == 1) mengJing.insert(0, "!");
    else mengJing.erase(0, 1);
    Change<&CunDang::list_HeroSave>();
}

// --- From a teacher ---

namespace {

Action Lesson(std::function<std::string()> refusal, std::function<void()> learn) {
    return {.gold = HeroManager::kXueFei,
            .poor = Str("钱不够，需要", Blue(HeroManager::kXueFei), "金"),
            .lastRefusal = std::move(refusal),
            .act = std::move(learn)};
}

}  // namespace

Action HeroManager::XueXiJiNeng(std::string_view hId, std::string_view skillName) {
    return Lesson([id = Text(hId), name = Text(skillName)] { return CheckAddSkill(id, name, JiNeng::主动); },
                  [id = Text(hId), name = Text(skillName)] { AddSkill(id, name, 1, JiNeng::主动); });
}
Action HeroManager::XueXiZhuanYe(std::string_view hId, std::string_view zhuanYe) {
    return Lesson([id = Text(hId)] { return GetHeroSaveById(id) ? "" : kNoHero; },
                  [id = Text(hId), name = Text(zhuanYe)] { ChangeZhuanYe(id, name); });
}

// --- The main character's ---

List<Ref<Skill_BeiDong>> HeroManager::GetChanHuiList(size_t place) {
    const auto hObj = GetHeroSaveZhuJue();
    const auto known = SkillManager::JieXiSkillBeiDongStr(hObj->HSkill_BeiDoneStr);
    const int level = place < known.size() ? known[place]->SLevel : 1;
    auto list = List<Ref<Skill_BeiDong>>::Empty();
    const auto offer = [&](const Ref<Skill_BeiDong>& skill) {
        if (skill && !known.Contains(&Skill_BeiDong::SName, skill->SName)) list.push_back(skill);
    };
    const auto base = Hero_BaseManager::CreateHero_BaseByXiuZheng(hObj->HName_base);
    for (const Text& name : MyTool::GetStringListByStr(base->HSkill_BeiDoneStr))
        offer(Skill_BaseManager::CreateSkill_BeiDongByName(name.substr(name.starts_with('#')), level));
    for (const auto& skill : Skill_BaseManager::CreateSkill_BeiDongListBySType(SkillType::职业, level))
        if (skill->SXianDing_other == hObj->HZhiYe) offer(skill);
    return list;
}

void HeroManager::ChanHui(size_t place, const Ref<Skill_BeiDong>& skill) {
    Text& skillStr = GetHeroSaveZhuJue()->HSkill_BeiDoneStr;
    auto known = SkillManager::JieXiSkillBeiDongStr(skillStr);
    if (place < known.size()) known[place] = skill;
    else known.push_back(skill);
    skillStr = Joined(known, ",", [](const auto& each) { return Str(each->SName, "_", each->SLevel, "_", each->SId); });
    Change<&CunDang::list_HeroSave>();
}
