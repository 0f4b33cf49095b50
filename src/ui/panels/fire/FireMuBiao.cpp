#include "ui/panels/fire/FireMuBiao.h"

#include <algorithm>
#include <span>

#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/heroes/HeroNames.h"
#include "game/skills/SkillNames.h"
#include "model/Hero.h"
#include "model/TanSuo.h"
#include "ui/panels/fire/Panel_GongGongBianLiang.h"
#include "ui/panels/fire/Panel_HeroMsg_fire.h"
#include "ui/panels/fire/Panel_showStatList.h"

namespace {

const Register<FireMuBiao> registered;

using Entry = std::pair<A, std::string_view>;
constexpr Entry kGong[] = {{A::物伤, "物"}, {A::自然伤, "自然"}, {A::冰伤, "冰"},    {A::火伤, "火"},
                           {A::奥伤, "奥"}, {A::暗伤, "暗"},     {A::神圣伤, "神圣"}};
constexpr Entry kFang[] = {{A::护甲, "甲"}, {A::自然抗, "自然"}, {A::冰抗, "冰"},
                           {A::火抗, "火"}, {A::奥抗, "奥"},     {A::暗抗, "暗"}};

std::string TextOf(const Unit& unit, std::span<const Entry> entries) {
    std::string text;
    for (const auto& [name, label] : entries)
        if (const int value = unit[name]; value > 0) text += Str(label, ":", Blue(value), " ");
    return text;
}

std::string NameOf(const Unit& unit) {
    const bool isShort = MyTool::Length(unit.hero->HName) <= 5;
    return Str(isShort ? "目标：" : "", HeroManager::GetHeroShowName(*unit.hero, true), "  ",
               Tinted(unit.side == Side::敌 ? "#AE0000" : "#006000", NameOf(unit.side)));
}

std::string PoolsOf(const Unit& unit) {
    std::string text = Str("血:", Blue(MyTool::GetShowNumByNum(unit.xue, 2)));
    if (unit.dun > 0) text += Str(" 盾:", Blue(MyTool::GetShowNumByNum(unit.dun, 2)));
    if (unit.lan > 0) text += Str(" 蓝:", Blue(unit.lan));
    return text;
}

std::string StatesOf(const Unit& unit) {
    const int good = unit.GetZengYiStateCount(), bad = unit.GetJianYiStateCount();
    return Tinted(good > 0 ? "#006000" : "#6C6C6C", good) + "/" + Tinted(bad > 0 ? "#CE0000" : "#6C6C6C", bad);
}

// "12", "3.2"; the empty text when it is ready
std::string SecondsOf(float left) {
    return left <= 0 ? "" : left >= 10 ? std::to_string(Round(left)) : ToText(Round(left, 1));
}

}  // namespace

void FireMuBiao::LoadMuBiao(Fire& battle) {
    fire = &battle;
    cooldownsAt = 0;
    btn_selectMsg->SetHandler([this] {
        if (const Unit* unit = GetUnit()) Open<Panel_HeroMsg_fire>().LoadHeroMsgFire(*unit);
    });
    btn_showHeroState->SetHandler([this] {
        if (const Unit* unit = GetUnit()) Open<Panel_showStatList>().LoadShowStateList(*unit);
    });
    MyOnClick(*btn_showGongGongBianLiang, [this] { Open<Panel_GongGongBianLiang>().LoadGongGongBianLiang(*fire); });
    Select({});
}

void FireMuBiao::Select(UnitId unit) {
    fire->board.Watch(unit);
    LoadRiZhi();
    LoadShow();
    LoadCurrSelectHero_skillShow();
}

void FireMuBiao::LoadShow() {
    const Unit* unit = GetUnit();
    text_showHeroMsg1->SetText(unit ? NameOf(*unit) + "\n" + PoolsOf(*unit) : "");
    text_showHeroMsg2->SetText(unit ? TextOf(*unit, kGong) + "\n" + TextOf(*unit, kFang) : "");
    text_showHeroStat->SetText(unit ? StatesOf(*unit) : "");
    btn_showHeroState->GetObject().SetActive(unit != nullptr);
}

void FireMuBiao::LoadCurrSelectHero_skillShow() {
    std::vector<Ref<Skill_ZhuDong>> own;  // others in another form
    const Unit* unit = GetUnit();
    if (unit) {
        own.emplace_back();  // the normal attack
        std::ranges::copy_if(unit->Skills(), std::back_inserter(own),
                             [](const auto& skill) { return skill->SIsJinYong == 0; });
    }
    if (std::exchange(skills, own) != own)
        FillList(*tran_showSkill_content, "Prefabs/Fire/one_zhudong_show_prefab", own,
                 [](Object& cell, const Ref<Skill_ZhuDong>& skill) {
                     cell.Get<Label>("comText").SetText(
                         skill ? SkillManager::GetSkill_SkillZhuDongShowName(*skill, false) : Navy("普攻"));
                 });
    for (size_t i = 0; i < own.size(); ++i)
        tran_showSkill_content->Children()[i]
            ->Get<Label>("comText_second")
            .SetText(SecondsOf(own[i] ? own[i]->STime_CD_curr : unit->currCD_PuGong));
}

// The line that was the newest a moment ago, and those before it where nobody is chosen.
void FireMuBiao::LoadRiZhi() {
    const auto& lines = fire->log.Newest();
    const auto line = [&](size_t i) { return i < lines.size() ? std::string(lines[i]->FResult) : ""; };
    text_riZhi->SetText(line(0));
    tran_riZhi_duo->SetActive(!GetUnit());
    for (size_t i = 0; i < tran_riZhi_duo->Children().size(); ++i)
        tran_riZhi_duo->Children()[i]->Get<Label>().SetText(line(i + 1));
}

void FireMuBiao::OnFrame(float seconds) {
    constexpr float kStep = 0.3f;   // of battle time
    constexpr float kReads = 0.6f;  // seconds: a line that went at once could not be read
    if ((read += seconds) >= kReads) {
        read = 0;
        LoadRiZhi();
    }
    if (const float now = fire->TotFireTime_detail(); now >= cooldownsAt + kStep) {
        cooldownsAt = now;
        LoadCurrSelectHero_skillShow();
    }
}
