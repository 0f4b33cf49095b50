// The party: the heroes of a battle plan, and the beasts that follow their hunters.
#include <algorithm>

#include "battle/Formulas.h"
#include "battle/run/KaiZhan.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "game/Names.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroChongWu.h"
#include "game/heroes/HeroChuZhan.h"
#include "game/heroes/HeroRoster.h"
#include "model/FireFangAn.h"
#include "model/GuaiWu.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/ShuXing.h"

namespace {

using S = HShuXing;
using HeroList = List<Ref<Hero>>;

// --- Beasts ---

float Whole(const Hero& hero, int S::*field) {
    return float((*hero.HShuXingObj).*field + (*hero.HShuXingObj_EWai).*field);
}

template <int S::*... fields>
void AddPoints(const Hero&, Hero& beast, float v) {
    (((*beast.HShuXingObj_EWai).*fields += Round(v)), ...);
}
template <int S::*field>
void AddPercent(const Hero&, Hero& beast, float v) {
    (*beast.HShuXingObj_EWai).*field += Percent(v, (*beast.HShuXingObj).*field);
}
template <int S::*... fields>
void AddShareOfHunter(const Hero& hunter, Hero& beast, float v) {
    (((*beast.HShuXingObj_EWai).*fields += Round(v * Whole(hunter, fields) / 100)), ...);
}
void DodgeTogether(const Hero& hunter, Hero& beast, float v) {
    for (const Hero* each : {&hunter, static_cast<const Hero*>(&beast)}) each->HShuXingObj_EWai->HShanBi += Round(v);
}
void Hurry(const Hero&, Hero& beast, float v) { beast.HShuXingObj_EWai->HSuDu += float(Round(v)); }
void ShowOff(const Hero&, Hero& beast, float) {
    constexpr std::string_view kLaFeng = "拉风";
    auto& skills = beast.HSkillList_BeiDong;
    if (!skills.Contains(&Skill_BeiDong::SName, kLaFeng))
        skills.push_back(Skill_BaseManager::CreateSkill_BeiDongByName(kLaFeng, 6));
}

// What a hunter's passives do when a beast follows.
struct Teaching {
    BeiDong name;
    void (*act)(const Hero& hunter, Hero& beast, float v);
};
constexpr Teaching kTeachings[] = {
    {B::天赋·耐久训练, AddPercent<&S::HXue>},
    {B::天赋·闪电反射, DodgeTogether},
    {B::天赋·凶兽, AddPoints<&S::HBaoShang>},
    {B::天赋·野性侵略, Hurry},
    {B::天赋·生存专家, AddPoints<&S::HFang_ziran, &S::HFang_bing, &S::HFang_huo, &S::HFang_ao, &S::HFang_an>},
    {B::天赋·拉风, ShowOff},
    {B::天赋·皮糙肉厚, AddPercent<&S::HHuJia>},
    {B::狂乱, AddShareOfHunter<&S::HGong_wu>},
    {B::御兽, AddShareOfHunter<&S::HHuJia, &S::HFang_bing, &S::HFang_huo, &S::HFang_ao, &S::HFang_an, &S::HFang_ziran>},
    {B::天赋·野兽之眼, AddPoints<&S::HMingZhong>},
};

const Skill_BeiDong* Find(const Hero& hero, std::string_view name) {
    for (const auto& skill : hero.HSkillList_BeiDong)
        if (skill->SName == name && skill->SIsJinYong != 1) return &*skill;
    return nullptr;
}

// Null: none follows.
Ref<Hero> CreateBeastOf(Hero& hunter, const Hero_save& hunterSave) {
    if (hunter.HZhiYe != ZhiYe::猎人 || hunter.HChongWuId.empty()) return {};
    const auto save = HeroManager::GetHeroSaveById(hunter.HChongWuId);
    if (!save || save->HPinJie > hunterSave.HPinJie || save->HLevel > hunterSave.HLevel) return {};
    if (save->HLevel < hunter.HLevel) {  // it learns from its master
        save->HLevel = hunter.HLevel;
        Change<&CunDang::list_HeroSave>();
    }
    const auto beast = HeroManager::CreateHeroObjByHeroSave(save);
    if (!beast || !HeroManager::CanLead(hunterSave, *save)) return {};
    if (!KaiZhan::Teach(hunter, *beast)) return {};
    if (save->HColNum == 0 || save->HRowNum == 0) beast->HColNum = hunter.HColNum;  // behind or before its master
    return beast;
}

// --- Cells ---

constexpr int kFirstRow = 5, kLastRow = 8, kColumns = 5;

bool CheckPositionIsZhanYong(const HeroList& party, int row, int column) {
    return std::ranges::any_of(party,
                               [&](const auto& hero) { return hero->HRowNum == row && hero->HColNum == column; });
}

bool PlaceInColumn(const HeroList& party, Hero& beast, int column) {
    for (int row = kFirstRow; row <= kLastRow; ++row)
        if (!CheckPositionIsZhanYong(party, row, column)) {
            beast.HRowNum = row;
            beast.HColNum = column;
            return true;
        }
    return false;
}

// Its own cell, else another of its column, else any. False: all are taken.
bool Place(const HeroList& party, Hero& beast) {
    const int row = beast.HRowNum, column = beast.HColNum;
    if (row >= 1 && column >= 1 && !CheckPositionIsZhanYong(party, row, column)) return true;
    if (column >= 1 && PlaceInColumn(party, beast, column)) return true;
    for (int each = 1; each <= kColumns; ++each)
        if (PlaceInColumn(party, beast, each)) return true;
    return false;
}

void AddBeastOf(Hero& hunter, const Hero_save& hunterSave, HeroList& party) {
    const auto beast = CreateBeastOf(hunter, hunterSave);
    if (!beast || party.Contains(&Hero::HId, beast->HId) || !Place(party, *beast)) return;
    beast->HGuaiWuType = GuaiWu::编外;
    party.push_back(beast);
}

}  // namespace

bool KaiZhan::Teach(Hero& hunter, Hero& beast) {
    if (HeroManager::IsRenShouHeYi(hunter)) {
        for (const auto& skill : beast.HSkillList_BeiDong)
            if (skill->SType == SkillType::特殊 &&
                !hunter.HSkillList_BeiDong.Contains(&Skill_BeiDong::SName, skill->SName))
                hunter.HSkillList_BeiDong.push_back(skill);
        return false;
    }
    for (const Teaching& teaching : kTeachings)
        if (const auto* skill = Find(hunter, NameOf(teaching.name))) teaching.act(hunter, beast, skill->SValue);
    return true;
}

bool KaiZhan::Fights(const Hero& hero, const HeroList& party) {
    const auto stands = [](const Hero& each) { return each.HPrecent_xue >= 1 && each.HIsSiWang != 1; };
    if (!stands(hero) || hero.HGuaiWuType != GuaiWu::编外) return stands(hero);
    const auto hunter = party.Find(&Hero::HChongWuId, hero.HId);
    return hunter && stands(*hunter);
}

HeroList KaiZhan::GetHeroListFromFangAn(const Ref<FireFangAn>& currFangAn) {
    auto party = HeroList::Empty();
    std::vector<Ref<Hero_save>> saves;
    if (!currFangAn) return party;
    currCunDang.list_skill_quanjuweiyi = List<Text>::Empty();
    for (const auto& placed : currFangAn->FRecordList) {
        const auto save = HeroManager::CloneForFangAn(placed->FHId, currFangAn);
        if (!save) continue;
        const auto hero = HeroManager::CreateHeroObjByHeroSave(save, {.isFromFangAn = true});
        if (!hero || hero->HIsSiWang != 0) continue;
        hero->HRowNum = placed->FRow_num;
        hero->HColNum = placed->FCol_num;
        party.push_back(hero);
        saves.push_back(save);
    }
    for (size_t i = 0; i < saves.size(); ++i) AddBeastOf(*party[i], *saves[i], party);
    return party;
}
