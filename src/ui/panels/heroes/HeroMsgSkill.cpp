// The hero sheet's skills: what each does, and what can be done with it.
#include <algorithm>

#include "catalogues/SkillEntry.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/AudioManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/heroes/HeroMengJing.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroSaveSkills.h"
#include "game/heroes/HeroSkills.h"
#include "game/skills/SkillLists.h"
#include "game/skills/SkillNames.h"
#include "game/skills/SkillStrings.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/Skill.h"
#include "ui/framework/cells/one_skill_show_prefab.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"
#include "ui/panels/skills/Panel_SkillMsg.h"
#include "ui/panels/skills/Panel_SkillSelect.h"

using HeroManager::JiNeng;

namespace {

constexpr const char* kCell = "Prefabs/Main/one_skill_show_prefab";
const std::string kQiYong = Green("启用技能"), kJinYong = Red("禁用技能");

// Whether the hero's own string holds the skill; what equipment, race or medals give is not the hero's to change.
bool IsOwn(const Text& skillStr, std::string_view name, bool evenJinYong) {
    return std::ranges::any_of(SkillEntry::ParseAll(skillStr), [&](const SkillEntry& entry) {
        return entry.name == name && entry.level > 0 && !entry.isGuDing && (evenJinYong || !entry.isJinYong);
    });
}

// What stones raise: the hero's own level, without what equipment and medals add to it.
int OwnLevel(const Ref<Hero_save>& saved, Text Hero_save::*skillStr, std::string_view name) {
    for (const SkillEntry& entry : SkillEntry::ParseAll((*saved).*skillStr))
        if (entry.name == name && entry.level > 0) return entry.level;
    return 0;
}

void AddSwitch(Panel_HeroMsg::Menu& actions, int isJinYong, const std::string& suffix = "") {
    if (isJinYong == 1) actions["启用技能" + suffix] = kQiYong;
    else actions["禁用技能" + suffix] = kJinYong;
}

}  // namespace

int Panel_HeroMsg::GetMaxSkillTiShengLevel() const {
    return std::min(HeroManager::GetMaxSkillLevelByXueMai(hObj->HXueMai), 11);
}

// The company list offers more than the other screens: it is where heroes are looked after.
bool Panel_HeroMsg::IsFromHeroList() const {
    return dic_menu.Contains("锁定") || dic_menu.Contains("解锁") || dic_menu.Contains("下阵");
}

void Panel_HeroMsg::LoadSkillList() {
    XiaoHuiAllChildObj_fromPool(*tran_content_skill);
    const auto add = [this](auto fill, auto open) {
        Object& cell = CreateGameObj_fromPool(kCell, *tran_content_skill);
        fill(cell.Get<one_skill_show_prefab>());
        MyOnClick(cell, open);
    };
    add([&](auto& cell) { cell.LoadSkillShow_pugong(hObj->HIsJinYongPuGong == 1); }, [this] { OpenPuGong(); });
    for (const auto& skill : hObj->HSkillList_ZhuDong)
        add([&](auto& cell) { cell.LoadSkillShow_zhudong(skill, false, false); }, [=, this] { OpenSkill(skill); });
    for (const auto& skill : hObj->HSkillList_BeiDong)
        add([&](auto& cell) { cell.LoadSkillShow_beidong(skill); }, [=, this] { OpenSkill(skill); });
    for (const auto& skill : hObj->HSkillList_JunTuan)
        add([&](auto& cell) { cell.LoadSkillShow_juntuan(skill); }, [=, this] { OpenSkill(skill); });
}

void Panel_HeroMsg::OpenPuGong() {
    const bool isJinYong = hObj->HIsJinYongPuGong == 1;
    Menu actions;
    if (bol_canEdit && isJinYong) actions["启用普攻"] = Green("启用普攻");
    if (bol_canEdit && !isJinYong) actions["禁用普攻"] = Red("禁用普攻");
    Open<Panel_SkillMsg_duan>().LoadSkillMessageDuan(
        Str(Purple("普通攻击"), Olive("：", SkillManager::GetPuGongDesc(*hObj))), actions,
        [this, isJinYong](const std::string&) {
            AudioManager::PlayYinXiao(YinXiao::开关);
            HeroManager::SetPuGongJinYongOrNot(hObj->HId, !isJinYong);
        },
        "普攻信息");
}

// --- Active skills ---

void Panel_HeroMsg::OpenSkill(const Ref<Skill_ZhuDong>& skill) {
    Menu actions;
    if (bol_canEdit && IsFromHeroList()) {
        AddSwitch(actions, skill->SIsJinYong);
        if (skill->SId_goods.empty() && skill->SName != "群体驱散" && skill->SLevel < GetMaxSkillTiShengLevel())
            actions["技能提升"] = Blue("技能提升");
    }
    Open<Panel_SkillMsg_chang>().LoadSkillMessageChang(*skill, actions, [=, this](const std::string& key) {
        if (key == "技能提升")
            return TiShengSkill(JiNeng::主动, skill->SName, SkillManager::GetSkill_SkillZhuDongShowName(*skill, false));
        AudioManager::PlayYinXiao(YinXiao::开关);
        HeroManager::SwitchSkill(hObj->HId, *skill);
        Reload();
        Report("调整技能");
    });
}

// --- Passive and legion skills ---

// Whether it is the one that came out of the emerald dream.
static bool IsDream(const Ref<Hero_save>& saved, const Skill_BeiDong& skill) {
    if (!saved || saved->HSkill_BeiDongMengJing.empty()) return false;
    const auto dream = SkillManager::CreateSkill_SkillBeiDongByNameStr(saved->HSkill_BeiDongMengJing);
    return dream && dream->SName == skill.SName;
}

void Panel_HeroMsg::OpenSkill(const Ref<Skill_BeiDong>& skill) {
    const auto saved = HeroManager::GetHeroSaveById(hObj->HId);
    const bool isOwn = saved && IsOwn(saved->HSkill_BeiDoneStr, skill->SName, true);
    std::string text = SkillManager::GetSkill_SkillBeiDongShowName(*skill, true);
    Menu actions;
    if (!isOwn || skill->SValue_LevelJiaCheng <= 0 || skill->SLevel >= GetMaxSkillTiShengLevel()) {
        text += Str("\n", Grey("不可提升"));
    } else if (bol_canEdit) {
        const int level = OwnLevel(saved, &Hero_save::HSkill_BeiDoneStr, skill->SName);
        if (IsFromHeroList()) actions["提升等级"] = Navy("提升等级");
        text += Str("\n", Grey("可提升，每级提升", Blue(SkillManager::GetMeiJiTiSheng(*skill)), "  [需要",
                               HeroManager::GetNeedSkillShiNameBySkillLevel(level, true), "]"));
    }
    if (bol_canEdit) {
        if (SkillManager::GetZhiYeWeiYiSkillList(hObj->HZhiYe).Contains(skill->SName))
            actions["切换技能"] = Blue("切换技能");
        if (isOwn) AddSwitch(actions, skill->SIsJinYong);
        else if (IsDream(saved, *skill)) {
            AddSwitch(actions, skill->SIsJinYong, "翡翠技能");
            if (!saved->HSkill_BeiDongMengJing_Replace.empty()) actions["切换翡翠技能"] = Blue("切换技能");
        }
    }
    Open<Panel_SkillMsg_duan>().LoadSkillMessageDuan(
        text, actions,
        [=, this](const std::string& key) {
            if (key == "提升等级")
                return TiShengSkill(JiNeng::被动, skill->SName,
                                    SkillManager::GetSkill_SkillBeiDongShowName(*skill, false));
            if (key == "切换技能") return QieHuanSkill(*skill);
            if (key == "切换翡翠技能") return DoQieHuaFeiCuiSkill(saved);
            AudioManager::PlayYinXiao(YinXiao::开关);
            skill->SIsJinYong = key.starts_with("禁用");
            if (key.ends_with("翡翠技能")) HeroManager::SetBeiDongJinYongOrNot_feicui(hObj->HId, skill->SIsJinYong);
            else HeroManager::SetBeiDongJinYongOrNot(hObj->HId, skill->SName, skill->SIsJinYong);
            Report("调整技能");
        },
        "被动技能");
}

void Panel_HeroMsg::OpenSkill(const Ref<Skill_JunTuan>& skill) {
    const auto saved = HeroManager::GetHeroSaveById(hObj->HId);
    const bool isOwn = saved && IsOwn(saved->HSkill_JunTuanStr, skill->SName, false);
    std::string text = SkillManager::GetSkill_SkillJunTuanShowName(*skill, true);
    Menu actions;
    if (saved) AddSwitch(actions, skill->SIsJinYong);
    if (isOwn && skill->SValue_LevelJiaCheng > 0 &&
        skill->SLevel == OwnLevel(saved, &Hero_save::HSkill_JunTuanStr, skill->SName)) {
        if (bol_canEdit && IsFromHeroList()) actions["提升等级"] = Navy("提升等级");
        text += Str("\n", Grey("可提升，每级提升", Blue(skill->SValue_LevelJiaCheng)));
    } else {
        text += Str("\n", Grey("不可提升"));
    }
    Open<Panel_SkillMsg_duan>().LoadSkillMessageDuan(
        text, actions,
        [=, this](const std::string& key) {
            if (key == "提升等级")
                return TiShengSkill(JiNeng::军团, skill->SName,
                                    SkillManager::GetSkill_SkillJunTuanShowName(*skill, false));
            AudioManager::PlayYinXiao(YinXiao::开关);
            skill->SIsJinYong = key == "禁用技能";
            HeroManager::SetJunTuanJinYongOrNot(hObj->HId, skill->SName, skill->SIsJinYong);
            Report("调整技能");
        },
        "军团技能");
}

// --- Another in its place ---

// Of a profession's group of skills a hero has one.
void Panel_HeroMsg::QieHuanSkill(const Skill_BeiDong& skill) {
    List<Ref<Skill_BeiDong>> others;
    for (const Text& name : SkillManager::GetZhiYeWeiYiSkillList(hObj->HZhiYe))
        if (name != skill.SName) others.push_back(Skill_BaseManager::CreateSkill_BeiDongByName(name, skill.SLevel));
    Open<Panel_SkillSelect>().LoadSkillSelect_beidong(
        others,
        [this, old = skill.SName](const auto& chosen) {
            const std::string refusal = HeroManager::ReplaceSkill_BeiDong(hObj->HId, old, chosen->SName);
            if (!refusal.empty()) return OpenWaringForm(refusal);
            ShowSwitched();
        },
        "技能选择");
}

void Panel_HeroMsg::ShowSwitched() {
    AudioManager::PlayYinXiao(YinXiao::打造);
    OpenWaringForm("切换技能成功！", kDone);
}

void Panel_HeroMsg::DoQieHuaFeiCuiSkill(const Ref<Hero_save>& currHeroSave) {
    const auto select = [=, this] {
        bol_isTiShiSave = true;
        SelectDream(currHeroSave);
    };
    if (bol_isTiShiSave) return select();
    Panel_FeiCuiSkillList::AskToKeep(
        *this, currHeroSave, [this] { OpenWaringForm("保存成功，请重新执行切换！"); }, select);
}

void Panel_HeroMsg::SelectDream(const Ref<Hero_save>& currHeroSave) {
    Open<Panel_FeiCuiSkillList>().LoadFeiCuiSkillList(
        currHeroSave->HSkill_BeiDongMengJing_Replace, [=, this](const auto& chosen) {
            if (!chosen) return;
            HeroManager::SetMengJing(*currHeroSave, SkillManager::GetSkillBeiDongStrByBeiDongObj(*chosen));
            bol_isTiShiSave = false;
            ShowSwitched();
        });
}

// --- One level more, for a stone ---

void Panel_HeroMsg::TiShengSkill(JiNeng skillType, const std::string& sName, const std::string& showName) {
    const auto level = HeroManager::GetSkillLevel(hObj->HId, sName, skillType);
    if (!level) return OpenWaringForm("技能状态异常");
    const Action rise = skillType == JiNeng::主动 ? HeroManager::DoHeroSkillTiSheng_zhudong(hObj->HId, sName, true)
                                                  : HeroManager::DoHeroSkillTiSheng(hObj->HId, sName, true);
    const std::string question = Str("确定要花费一颗《", HeroManager::GetNeedSkillShiNameBySkillLevel(*level, true),
                                     "》提升《", showName, "》的技能等阶吗？");
    AskAndDo(question, rise, [=, this] {
        AudioManager::PlayYinXiao(YinXiao::打造);
        constexpr const char* kKinds[] = {"主动", "被动", "军团"};
        OpenWaringForm(Str("提升", kKinds[int(skillType)], "技能等阶成功！"), kDone);
    });
}
