/*
 * Owns the list of saved heroes: finds them, turns a Hero into its saved form, adds, locks and
 * removes them. Other records refer to a hero by its HId alone, so removal has to clear every
 * place that names it. kHeld lists the simple cases and serves both DelHeroSave, which clears
 * them, and FindWuZhu, which looks for names that lead nowhere; the remaining cases are written
 * out in both. The checks for dismissal return a reason, and an empty text means yes.
 */
#include "game/heroes/HeroRoster.h"

#include <algorithm>
#include <array>
#include <set>
#include <tuple>

#include "catalogues/Hero_BaseManager.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroPaiQian.h"
#include "game/heroes/HeroXingDong.h"
#include "game/skills/SkillLists.h"
#include "game/skills/SkillStrings.h"
#include "model/FireFangAn.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_ZhiYeXunZhang.h"
#include "model/Hero_save.h"
#include "model/Skill.h"
#include "model/User.h"

namespace {

// Skills that belong to a boss are dropped from a lasting companion; only a mercenary keeps them.
bool CanKeep(int isBossZhuanShu, bool isGuYongBing) { return isBossZhuanShu != 1 || isGuYongBing; }

std::string ZhuDongStrOf(const Hero& hObj, bool isGuYongBing) {
    SkillManager::ZhuDongSaveList kept;
    for (const auto& skill : hObj.HSkillList_ZhuDong) {
        // Looked up in the catalogue by name and level, which also drops skills that it doesn't
        // know. The saved values come from the hero's own skill, and the catalogue is only asked
        // for the boss mark.
        const auto known = Skill_BaseManager::CreateSkill_ZhuDongByName(skill->SName, skill->SLevel);
        if (known && CanKeep(known->SIsBossZhuanShu, isGuYongBing))
            kept.push_back(New<Skill_ZhuDong_save>(
                {.SId = skill->SId, .SName = skill->SName, .SLevel = skill->SLevel, .SIsJinYong = skill->SIsJinYong}));
    }
    return SkillManager::CreateSKillZhuDongStrBySkillZhuDongSaveList(kept);
}

// Only passives of a hero's own: not what it had from its race, its equipment or a feature of the game.
std::string BeiDongStrOf(const Hero& hObj, bool isGuYongBing) {
    using namespace SkillType;
    constexpr std::array<std::string_view, 6> kOwnTypes = {加成, 战斗, 特殊, 光环, 变异, 职业};
    const List<Text> list_weiyi = SkillManager::GetZhiYeWeiYiSkillList(hObj.HZhiYe);
    // Of the skills in list_weiyi only the first that passes the other tests is kept. If a hero
    // has two of them, the second is left out whatever its level.
    bool hasWeiYi = false;
    List<Text> entries;
    for (const auto& skill : hObj.HSkillList_BeiDong) {
        const auto known = Skill_BaseManager::CreateSkill_BeiDongByName(skill->SName, skill->SLevel);
        const bool isWeiYi = list_weiyi.Contains(skill->SName);
        if (!known || !CanKeep(known->SIsBossZhuanShu, isGuYongBing) || (isWeiYi && hasWeiYi) ||
            std::ranges::find(kOwnTypes, std::string_view(skill->SType)) == kOwnTypes.end())
            continue;
        // Set only after all tests are passed, so a skill that was dropped doesn't use up the
        // single place.
        hasWeiYi |= isWeiYi;
        entries.push_back(Str(skill->SName, "_", skill->SLevel, "_", skill->SId));
    }
    return MyTool::JoinStr(entries);
}

// Writes name, level and SId as for the passives, but with no test of type or uniqueness.
std::string JunTuanStrOf(const Hero& hObj, bool isGuYongBing) {
    List<Text> entries;
    for (const auto& skill : hObj.HSkillList_JunTuan) {
        const auto known = Skill_BaseManager::CreateSkill_JunTuanByName(skill->SName, skill->SLevel);
        if (known && CanKeep(known->SIsBossZhuanShu, isGuYongBing))
            entries.push_back(Str(skill->SName, "_", skill->SLevel, "_", skill->SId));
    }
    return MyTool::JoinStr(entries);
}

// What names a hero by its identity.
template <auto list, auto hero>
struct Held {
    const char* what;
    const char* free;  // what it names once the hero is gone; null: then it goes, too

    void Free(std::string_view hId) const {
        auto& records = currCunDang.*list;
        // Without a match nothing is touched, and Change isn't called for the list.
        if (!records.Contains(hero, hId)) return;
        // With a replacement text, the records are renamed here and the Erase below finds none
        // left. With null the loop does nothing and Erase takes the records out. hId must not
        // point into the field that is being rewritten.
        for (const auto& record : records)
            if (free && (*record).*hero == hId) (*record).*hero = free;
        records.Erase(hero, hId);
        Change<list>();
    }
    template <class Check>
    void Walk(const Check& check) const {
        for (const auto& record : currCunDang.*list) check(what, (*record).*hero);
    }
};

// A further list whose records name a hero in one field of their own belongs here; it is then both
// cleared and checked.
constexpr std::tuple kHeld = {
    Held<&CunDang::list_goods_baoguo, &Goods::GPosition>{"goods", "0"},
    Held<&CunDang::list_HeroZhuangBeiFangAn, &ZhuangBeiFangAn::HId>{"a set of equipment", nullptr},
    Held<&CunDang::list_zhiyexunzhang, &Hero_ZhiYeXunZhang::XPosition>{"a medal", "0"},
    Held<&CunDang::list_skillzuhe, &Skill_ZuHe::HId>{"a combination of skills", ""},
    Held<&CunDang::list_HeroSave, &Hero_save::HChongWuId>{"a hunter", ""},
};

}  // namespace

bool HeroManager::IsRosterLost() { return currCunDang.list_HeroSave.empty(); }
// Before there is a player, nobody is the main hero.
bool HeroManager::CheckIsZhuJue(std::string_view hId) {
    return currCunDang.currUserObj && currCunDang.currUserObj->UHeroId == hId;
}

Ref<Hero_save> HeroManager::GetHeroSaveById(std::string_view hId) {
    return currCunDang.list_HeroSave.Find(&Hero_save::HId, hId);
}

// Needs a loaded player, unlike CheckIsZhuJue.
Ref<Hero_save> HeroManager::GetHeroSaveZhuJue() { return GetHeroSaveById(currCunDang.currUserObj->UHeroId); }

// No plan gives an empty list. Places whose FHId finds nobody are skipped, so the list can be
// shorter than the plan.
List<Ref<Hero_save>> HeroManager::GetHeroSaveListFromFangAn(const Ref<FireFangAn>& currFangAn) {
    auto list = List<Ref<Hero_save>>::Empty();
    if (!currFangAn) return list;
    for (const auto& placed : currFangAn->FRecordList)
        if (const auto hObj = GetHeroSaveById(placed->FHId)) list.push_back(hObj);
    return list;
}

List<Ref<Hero_save>> HeroManager::GetHeroSaveListCurrFangAn() {
    return GetHeroSaveListFromFangAn(FireFangAnManager::GetCurrFireFangAn());
}

void HeroManager::AddHeroSave(const Ref<Hero_save>& hObj_save) {
    Hero_save& hObj = *hObj_save;
    // A share of 0 becomes 100, so nobody joins without life or mana.
    for (int* precent : {&hObj.HCurrPrecent_Xue, &hObj.HCurrPrecent_Lan})
        if (*precent == 0) *precent = 100;
    // Values out of range are reset, not refused: an aptitude of 4 or more becomes 1, and so does
    // an HXueMai from 20 on. Nineteen commas, enough to part twenty entries, empty the text of
    // passives.
    for (float* ziZhi : {&hObj.HZiZhi_gong, &hObj.HZiZhi_fang, &hObj.HZiZhi_xue, &hObj.HZiZhi_fa})
        if (*ziZhi >= 4) *ziZhi = 1;
    if (hObj.HXueMai >= 20) hObj.HXueMai = 1;
    if (std::ranges::count(hObj.HSkill_BeiDoneStr, ',') >= 19) hObj.HSkill_BeiDoneStr = "";

    AudioManager::PlayYinXiao(YinXiao::组队);
    Change<&CunDang::list_HeroSave>().push_back(hObj_save);
}

// Passing false means that skills marked for a boss are lost on joining.
void HeroManager::AddHeroSaveByHObj(const Hero& hObj) { AddHeroSave(CreateHeroSaveObjByHObj(hObj, false)); }

// isGuYongBing only decides which skills are kept; the mark in the record is copied from hObj.
// Life, mana and energy start full, whatever state the hero was in.
Ref<Hero_save> HeroManager::CreateHeroSaveObjByHObj(const Hero& hObj, bool isGuYongBing) {
    return New<Hero_save>({
        .HId = hObj.HId,
        .HSort = hObj.HSort,
        .HZhiYe = hObj.HZhiYe,
        .HName = hObj.HName,
        .HName_base = hObj.HName_model,
        .HPinJie = hObj.HPinJie,
        .HXueMai = hObj.HXueMai,
        .HLevel = hObj.HLevel,
        .HZiZhi_xue = hObj.HZiZhi_xue,
        .HZiZhi_fa = hObj.HZiZhi_fa,
        .HZiZhi_gong = hObj.HZiZhi_gong,
        .HZiZhi_fang = hObj.HZiZhi_fang,
        .HCurrPrecent_Xue = 100,
        .HCurrPrecent_Lan = 100,
        .HJingLi = 100,
        .HSkill_ZhuDongStr = ZhuDongStrOf(hObj, isGuYongBing),
        .HSkill_BeiDoneStr = BeiDongStrOf(hObj, isGuYongBing),
        .HSkill_JunTuanStr = JunTuanStrOf(hObj, isGuYongBing),
        .HImg_face = hObj.HImg_face,
        .HIsGuYongBing = hObj.HIsGuYongBing,
        .HQiShuStr = hObj.HQiShuStr,
    });
}

// A mercenary is refused first; for others the rules of CheckCanLiuFang hold.
std::string HeroManager::CheckCanFangQi(const Hero_save& hObj) {
    return hObj.HIsGuYongBing == 1 ? "当前随从是雇佣兵" : CheckCanLiuFang(hObj);
}

// The first reason that applies is the one told, so the main hero hears of his rank even when he
// is locked.
std::string HeroManager::CheckCanLiuFang(const Hero_save& hObj) {
    if (CheckIsZhuJue(hObj.HId)) return "主角是队伍的头领";
    if (hObj.HIsLock == 1) return "当前随从已被锁定";
    return CheckIsPaiQian(hObj) ? "当前随从正在执行派遣任务" : "";
}

// Refuses nobody except an unknown HId: asking CheckCanLiuFang or the like is up to the caller.
// The hero's own record goes last, after everything that names it.
void HeroManager::DelHeroSave(std::string_view hId) {
    const auto hObj = GetHeroSaveById(hId);
    if (!hObj) return;
    hId = hObj->HId;  // the caller's text may lie in a record that goes now
    for (const auto& fangAn : currCunDang.list_FireFangAn)
        if (fangAn) fangAn->FRecordList.Erase(&FangAnRecord::FHId, hId);
    Change<&CunDang::list_FireFangAn>();
    std::apply([&](const auto&... held) { (held.Free(hId), ...); }, kHeld);
    // Walks a copy, so that DelPaiQianObj can take errands out of the real list meanwhile.
    for (const auto& paiQian : List<Ref<PaiQianModel>>(currCunDang.list_paiqian))
        if (paiQian->PHId == hId) DelPaiQianObj(paiQian->PId);
    if (const auto& training = currCunDang.currZuoQiPeiYangObj; training && training->HId == hId)
        Change<&CunDang::currZuoQiPeiYangObj>() = nullptr;
    // erase_if returns how many went, so Change is only called if a contract was removed.
    if (std::erase_if(currCunDang.list_GuYongBing, [&](const auto& hired) { return hired->GHObj->HId == hId; }))
        Change<&CunDang::list_GuYongBing>();
    std::erase(Change<&CunDang::list_HeroSave>(), hObj);
}

// Returns one finding, the last, as each overwrites the one before. An empty text means that every
// name leads to somebody.
std::string HeroManager::FindWuZhu() {
    // With an empty roster nearly every record would name somebody who is gone, which would say
    // nothing about the records.
    if (IsRosterLost()) return "";
    std::set<std::string_view> heroes = {"", "0"};  // belongs to nobody, and says so
    // Heroes in list_HeroSave_weizhi count as present, too. The set holds views into the records,
    // which stay unchanged during the search.
    for (const auto* list : {&currCunDang.list_HeroSave, &currCunDang.list_HeroSave_weizhi})
        for (const auto& hObj : *list) heroes.insert(hObj->HId);
    std::string found;
    const auto check = [&](const char* what, const Text& hId) {
        // Goods can also lie in a container, whose identity ends this way and belongs to no hero.
        const bool isContainer = hId.ends_with("_包裹");
        if (!isContainer && !heroes.contains(hId)) found = Str(what, " names ", hId, ", who is gone");
    };
    std::apply([&](const auto&... held) { (held.Walk(check), ...); }, kHeld);
    for (const auto& fangAn : currCunDang.list_FireFangAn)
        for (const auto& placed : fangAn->FRecordList) check("a plan", placed->FHId);
    for (const auto& paiQian : currCunDang.list_paiqian) check("an errand", paiQian->PHId);
    for (const auto& hired : currCunDang.list_GuYongBing) check("a contract", hired->GHObj->HId);
    if (const auto& training = currCunDang.currZuoQiPeiYangObj) check("a training", training->HId);
    for (const auto& hObj : currCunDang.list_HeroSave)
        if (!Hero_BaseManager::HasModel(hObj->HName_base)) found = Str("no model is left for ", hObj->HName);
    return found;
}

// hId must belong to somebody in the roster.
void HeroManager::LockHeroSave(std::string_view hId, int isLock) {
    GetHeroSaveById(hId)->HIsLock = isLock;
    Change<&CunDang::list_HeroSave>();
}

int HeroManager::GetMoneyNeedByHLevelAndPinZhi(int hLevel, int hPinJie) {
    // Rises evenly with the level but with the square of hPinJie: level 10 and 3 cost 500 + 1350 =
    // 1850.
    return hLevel * 50 + hPinJie * hPinJie * 150;
}
