#include "ui/panels/fire/Panel_HeroMsg_fire.h"

#include <algorithm>

#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroProgress.h"
#include "game/skills/SkillNames.h"
#include "game/skills/SkillStates.h"
#include "model/Hero.h"
#include "model/ShuXing.h"
#include "model/ZhiYe.h"
#include "ui/framework/cells/HeroMarks.h"
#include "ui/framework/cells/one_skill_show_prefab.h"
#include "ui/panels/fire/Panel_showStatList.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"

namespace {

const Register<Panel_HeroMsg_fire> registered;

constexpr std::pair<std::string_view, std::string_view> kGroups[] = {
    {"攻击", "物伤,冰伤,火伤,奥伤,暗伤,自然伤,神圣伤"},
    {"防御", "护甲,自然抗,冰抗,火抗,奥抗,暗抗"},
    {"攻辅", "命中,精准,法穿,法穿百分比,暴击,暴伤,追击,反击,反伤"},
    {"防辅", "闪避,格挡,格挡加成,法术格挡,法术格挡加成,暴抗,韧性"},
    {"其它", "昏迷增强,昏迷抗性,禁锢增强,禁锢抗性,封印增强,封印抗性,混乱增强,混乱抗性"},
};

std::string LevelOf(const Hero& hero) {
    constexpr int kLast = 60;
    return Str("等级：", Navy(hero.HLevel),
               hero.HLevel < kLast
                   ? Str("   ", Olive(hero.HJingYan), " / ", Olive(HeroManager::GetMaxJingYan(hero.HLevel)))
                   : "  " + Grey("max"));
}

std::string ShuXingOf(const Unit& unit) {
    const Hero& hero = *unit.hero;
    std::string text = Str("类别：", Indigo(hero.HSort), "   模型：", Teal(hero.HName_model), "\n血脉：",
                           Wine(hero.HXueMai), "   领导力：", Tinted("#AE0000", hero.HLingDaoLi));
    for (const auto& [label, names] : kGroups) {
        text += Str("\n", label, "：");
        if (label == "攻辅") text += Panel_HeroMsg_fire::GetShuXingStrByTiaoJian("普攻间隔", unit.GetCurrSuDu(), 0);
        for (const Text& name : MyTool::GetStringListByStr(names)) {
            const auto& shuXing = *shuxing::Find(name);
            const float base = std::max(shuXing.In(*hero.HShuXingObj), 0.f);  // what is below counts as nothing
            text += Panel_HeroMsg_fire::GetShuXingStrByTiaoJian(name, base, float(unit[*shuXing.inBattle]) - base);
        }
    }
    return text + Panel_HeroMsg::GetJieDuanMsg(hero);
}

std::string PuGongOf(const Unit& unit) {
    std::string text = SkillManager::GetPuGongDesc(*unit.hero);
    if (!unit.list_stat_pugongchufa.empty()) text += "\n" + Olive("----------临时状态----------");
    for (const Skill_Stat& state : unit.list_stat_pugongchufa)
        text += Str("\n", Brown(state.SDuiXiang), "  ", Tinted("#616130", state.StateName), "    ",
                    Blue(state.StateGaiLv), "%  ", Blue(state.StateSeconds_tot), "秒");
    return text;
}

}  // namespace

void Panel_HeroMsg_fire::LoadHeroMsgFire(const Unit& unit) {
    const Hero& hero = *unit.hero;
    text_showTitle->SetText(HeroManager::GetHeroShowName(hero, true));
    class_showHeroFace->LoadHeroFaceShow(hero.HImg_face);
    text_showWuXing->SetText(MyTool::GetZhiYeShow(hero.HZhiYe, true));
    HeroMarks::ShowZiZhi(*tran_zizhi, hero.HZiZhi_xue, hero.HZiZhi_fa, hero.HZiZhi_gong, hero.HZiZhi_fang);
    text_showShuXing->setCurrTextShow(ShuXingOf(unit));
    LoadPools(unit);
    LoadStateMsg(unit);
    LoadSkillMsg(unit);
    MyOnClick(*btn_stat_detail, [this, &unit] { Open<Panel_showStatList>().LoadShowStateList(unit); });
}

void Panel_HeroMsg_fire::LoadPools(const Unit& unit) {
    const struct {
        const char* label;
        Slider& bar;
        int current, most, recovery;
        bool always;
    } pools[] = {{"生命：", *slider_xue, unit.xue, unit[A::最大血量], unit[A::血恢复], true},
                 {"护盾：", *slider_dun, unit.dun, unit[A::最大盾量], unit[A::盾恢复], false},
                 {"法力：", *slider_lan, unit.lan, unit[A::最大蓝量],
                  zhiye::PaysWithMana(unit.ZhiYe()) ? unit[A::蓝恢复] : 0, false}};
    std::string text = LevelOf(*unit.hero);
    for (const auto& [label, bar, current, most, recovery, always] : pools) {
        const bool isShown = always || most >= 1;
        text +=
            Str("\n", label, std::string(23, ' '), isShown && recovery > 0 ? Str("     恢复：", Navy(recovery)) : "");
        bar.SetValue(most >= 1 ? Round(float(current) * 100 / float(most)) : 0);
        bar.GetObject().Get<Label>("comText").SetText(isShown ? Str(current, " / ", most) : "");
    }
    text_showMsg->SetText(text);
}

std::string Panel_HeroMsg_fire::GetShuXingStrByTiaoJian(std::string_view shuxingName, float val_curr, float val_ewai) {
    val_curr = Round(val_curr, 2);
    val_ewai = Round(val_ewai, 2);
    std::string part = val_curr > 0 ? Str(Blue(val_curr)) : "";
    if (val_ewai > 0) part += Str(part.empty() ? "" : "+", Green(val_ewai));
    if (val_ewai < 0) part += Red(val_ewai);
    return part.empty() ? "" : Str(Olive(shuxingName), "[", part, "] ");
}

void Panel_HeroMsg_fire::LoadStateMsg(const Unit& unit) {
    FillList(*tran_content_stat, "Prefabs/Fire/one_stat_show_prefab", unit.states,
             [&](Object& cell, const auto& state) {
                 const Skill_Stat shown = unit.GetShown(*state);
                 const char* folder = IsZengYi(state) ? "State_Good/" : "State_Bad/";
                 SetImageShow(cell.Get<Image>("Image_show"), folder + state->SImage_Name);
                 cell.Get<Label>("comText_name").SetText(SkillManager::GetStateShowName(shown, false));
                 cell.Get<Label>("comText_seconds").SetText(ToText(state->StateSeconds_curr));
                 MyOnClick(cell, [this, text = SkillManager::GetStateShowName(shown, true)] {
                     OpenMessageForm_duan(text, "状态信息");
                 });
             });
}

void Panel_HeroMsg_fire::LoadSkillMsg(const Unit& unit) {
    const Hero& hero = *unit.hero;
    XiaoHuiAllChildObj_fromPool(*tran_content_skill);
    const auto add = [this](auto fill, const std::string& text, const char* title, bool isLong = false) {
        Object& cell = CreateGameObj_fromPool("Prefabs/Main/one_skill_show_prefab", *tran_content_skill);
        fill(cell.Get<one_skill_show_prefab>());
        MyOnClick(cell, [=, this] { isLong ? OpenMessageForm_long(text, title) : OpenMessageForm_duan(text, title); });
    };
    add([&](auto& cell) { cell.LoadSkillShow_pugong(hero.HIsJinYongPuGong == 1); }, PuGongOf(unit), "普通攻击");
    for (const auto& skill : hero.HSkillList_ZhuDong)
        if (skill->SIsJinYong != 1)
            add([&](auto& cell) { cell.LoadSkillShow_zhudong(skill); },
                SkillManager::GetSkill_SkillZhuDongShowName(*skill, true), "主动技能", true);
    for (const auto& skill : hero.HSkillList_BeiDong)
        if (skill->SIsJinYong != 1 && skill->SIsJiaCheng != 1)
            add([&](auto& cell) { cell.LoadSkillShow_beidong(skill); },
                SkillManager::GetSkill_SkillBeiDongShowName(*skill, true), "被动技能");
    for (const auto& skill : hero.HSkillList_JunTuan)
        add([&](auto& cell) { cell.LoadSkillShow_juntuan(skill); },
            SkillManager::GetSkill_SkillJunTuanShowName(*skill, true), "军团技能");
}
