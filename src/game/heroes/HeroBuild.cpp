/*
 * Builds complete heroes from a template, a numbered row or a save, and clones them. Each way of
 * building prepares a template and ends in CreateHeroObjByHeroBase, then copies over what the
 * template can't hold. In there the order is fixed: equipment, passives, the levels that passives
 * add, active and legion skills, and attributes last, since each step reads what the earlier ones
 * left. The save's list_skill_quanjuweiyi is shared between the heroes of a party and remembers
 * which unique passives are taken.
 */
#include "game/heroes/HeroBuild.h"

#include <algorithm>
#include <ranges>

#include "catalogues/Hero_BaseManager.h"
#include "catalogues/SkillEntry.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDang.h"
#include "core/Lookup.h"
#include "core/MyTool.h"
#include "core/Numbers.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsSkills.h"
#include "game/heroes/HeroGuYongBing.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroShuXing.h"
#include "game/heroes/HeroSkills.h"
#include "game/heroes/Hero_ZhiYeXunZhangManager.h"
#include "game/player/UserSettings.h"
#include "game/skills/SkillJiaCheng.h"
#include "game/skills/SkillLists.h"
#include "game/skills/SkillStrings.h"
#include "game/skills/SkillZuHe.h"
#include "game/skills/TaiTanZhiXinManager.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/Hero_base.h"
#include "model/Hero_save.h"
#include "model/ShuXing.h"
#include "model/Skill.h"
#include "model/User.h"
#include "model/XueMaiJinHuaModel.h"

namespace {

using BeiDongList = SkillManager::BeiDongList;
using ShuXing = HShuXing;

constexpr std::string_view kXunLianJiaRen = "训练假人";  // the dummy has none of the passives that come by birth

using namespace ZhongZu;
// The riding that each race knows from home.
constexpr std::pair<std::string_view, std::string_view> kQiShuBySort[] = {
    {人类, "军马"},       {兽人, "霜狼"},     {矮人, "山羊"},   {侏儒, "陆行鸟"},
    {暗夜精灵, "夜刃豹"}, {牛头人, "科多兽"}, {巨魔, "迅猛龙"}, {被遗忘者, "骷髅马"},
};

// Sets that only one race can wear. Others ask for their wearer's race or profession where they act.
constexpr std::pair<std::string_view, std::string_view> kSetsOfOneRace[] = {
    {"隐秘袭杀·套", 萨特}, {"飞鱼炸弹·套", 鱼人}, {"空中打击·套", 鹰身人}, {"急风骤雨·套", 鹰身人}};

bool IsOn(const Ref<Skill_BeiDong>& beidong) { return beidong->SIsJinYong != 1; }

// A passive that the hero has already grows by the new one's value, even if it is switched off. One that a hero may
// only have once does not. What counts against the undead is another one than what counts against beasts.
void Merge(BeiDongList& list, const Ref<Skill_BeiDong>& added) {
    if (!added) return;
    const auto same = std::ranges::find_if(list, [&](const Ref<Skill_BeiDong>& each) {
        return each->SName == added->SName && each->SFuJiaMsg == added->SFuJiaMsg;
    });
    // The sum goes into the object that is in the list, which keeps its own level: values of 5 and
    // 10 become 15 under the first one's level.
    if (same == list.end()) list.push_back(added);
    else if (added->SXianZhiType <= 0) (*same)->SValue += added->SValue;
}

// Goes by the name alone, unlike Merge, and adds no value: a passive that is there already stays
// as it is, whatever its attached text.
void AddUnlessThere(BeiDongList& list, const Ref<Skill_BeiDong>& added) {
    if (added && !list.Contains(&Skill_BeiDong::SName, added->SName)) list.push_back(added);
}

void MergeAll(BeiDongList& list, std::string_view skill_beidong_str) {
    for (const auto& beidong : SkillManager::JieXiSkillBeiDongStr(skill_beidong_str)) Merge(list, beidong);
}

// --- Passives ---

void AddZuHe(BeiDongList& list, std::string_view hId) {
    const auto zuHe = SkillManager::GetSkillZuHeObjByHId(hId);
    if (!zuHe) return;
    const std::pair<const Text&, int> slots[] = {{zuHe->ZSkillName_jiacheng, zuHe->ZSkillLevel_jiacheng},
                                                 {zuHe->ZSkillName_zhandou, zuHe->ZSkillLevel_zhandou},
                                                 {zuHe->ZSkillName_teshu, zuHe->ZSkillLevel_teshu}};
    for (const auto& [name, level] : slots) {
        // A slot without a name or level is an empty one.
        if (name.empty() || level <= 0) continue;
        const auto beidong = Skill_BaseManager::CreateSkill_BeiDongByName(name, level);
        // Passives with a negative limit type are kept out of combinations.
        if (beidong && beidong->SXianZhiType >= 0) Merge(list, beidong);
    }
}

// Returns the race that the hero counts as: a disguise changes it.
std::string AddFromZhuangBei(BeiDongList& list, const Hero& hObj) {
    // The hero's own race isn't changed here. The result only decides which sets count; the race
    // itself changes when the hero becomes a unit for battle.
    std::string sort = hObj.HSort;
    for (const auto& gObj : hObj.HZhuangBeiList) {
        // Worn-out pieces give no passives. At durability 1 a piece still gives all of them.
        if (!gObj->GZhuangBeiMsg || gObj->GZhuangBeiMsg->GNaiJiu < 1) continue;
        for (const auto& beidong : GoodsManager::GetBeiDongListFromZhuangBei(gObj)) {
            // A limited passive is refused by its name alone. Merge would take one with another
            // attached text as a different passive and add it.
            if (beidong->SXianZhiType > 0 && list.Contains(&Skill_BeiDong::SName, beidong->SName)) continue;
            const size_t mark = beidong->SFuJiaMsg.find('|');
            // Each disguise starts from the race reached so far, so "人类|萨特" followed by "萨特|鱼人"
            // makes a human count as 鱼人.
            if (beidong->SName == "改头换面" && mark != std::string::npos && mark > 0 &&
                beidong->SFuJiaMsg.substr(0, mark) == sort)
                sort = beidong->SFuJiaMsg.substr(mark + 1);
            Merge(list, beidong);
        }
    }
    return sort;
}

void AddTianFu(BeiDongList& list, std::string_view hId) {
    if (!HeroManager::CheckIsZhuJue(hId) || !currCunDang.currUserOtherObj) return;
    // Talents enter as entries of their own at level 1, without being merged into what is there.
    for (const Text& name : currCunDang.currUserOtherObj->TianFuList)
        if (const auto tianFu = Skill_BaseManager::CreateSkill_BeiDongByName(name, 1)) list.push_back(tianFu);
}

// Takes away incomplete sets, those of others, and what another hero of the party has already.
void RemoveWhatDoesNotCount(BeiDongList& list, std::string_view sort, bool isFromFangAn) {
    List<Text>& list_weiyi = currCunDang.list_skill_quanjuweiyi;
    // Noted before the loop, which may take the set away: the passive added at the end depends on
    // having worn it.
    const bool hadFeiYu = list.Contains(&Skill_BeiDong::SName, "飞鱼炸弹·套");
    for (size_t i = list.size(); i-- > 0;) {
        const Skill_BeiDong& beidong = *list[i];
        const std::string_view wearer = Lookup(kSetsOfOneRace, beidong.SName);
        // Pieces of a set have been summed up by Merge before this point. Two pieces worth 50 each
        // reach 100 and stay; a single one is taken away.
        bool isRemoved = (!wearer.empty() && wearer != sort) ||
                         (beidong.SName.find("·套") != std::string::npos && beidong.SValue < 100);
        // The list outlives this call, so a name that one hero of the party takes is refused to
        // the heroes built after it until the list is emptied.
        if (isFromFangAn && beidong.SXianZhiType == 2) {
            if (list_weiyi.Contains(beidong.SName)) isRemoved = true;
            else list_weiyi.push_back(beidong.SName);
        }
        if (isRemoved) list.erase(list.begin() + ptrdiff_t(i));
    }
    if (hadFeiYu) AddUnlessThere(list, Skill_BaseManager::CreateSkill_BeiDongByName("血爆", 10));
}

// Sources are read from the template outwards. Limited passives keep the first one found, so a
// change of this order changes which one counts. Clearing out comes last, because sets are
// complete only after all sources have been merged.
BeiDongList AssembleBeiDong(const HeroManager::Plan& plan, const Hero& hObj) {
    auto list = BeiDongList::Empty();
    MergeAll(list, plan.hObj_base->HSkill_BeiDoneStr);
    MergeAll(list, plan.skillStr_beidong);
    AddZuHe(list, hObj.HId);
    const std::string sort = AddFromZhuangBei(list, hObj);
    AddTianFu(list, hObj.HId);
    for (const auto& beidong : Hero_ZhiYeXunZhangManager::GetSkillBeiDongListByHId(hObj.HId)) Merge(list, beidong);
    if (hObj.HName_model != kXunLianJiaRen) {
        // This is the passive of the race by birth, even under a disguise. It comes late and only
        // if its name is missing, so one that the template brings isn't doubled.
        AddUnlessThere(list, SkillManager::CreateSkill_SkillBeiDongByZhongZu(hObj.HSort, hObj.HLevel));
        // The trait of a profession comes from level 40 on.
        if (hObj.HLevel >= 40)
            AddUnlessThere(list, SkillManager::CreateSkill_SkillBeiDongByZhiYeTeSe(hObj.HZhiYe, hObj.HLevel));
    }
    RemoveWhatDoesNotCount(list, sort, plan.isFromFangAn);
    return list;
}

// --- Levels that passives add to the hero's other skills ---

struct Boosts {
    int zhuDong = 0, beiDong = 0, junTuan = 0;
    int zhanDou = 0, jiaCheng = 0, teShu = 0;  // passives of one type

    explicit Boosts(const BeiDongList& list) {
        // Each value is rounded before it is added, so fractions of several passives don't add up
        // to a level. Passives that are switched off raise nothing.
        for (const auto& beidong : list)
            if (int* boost = IsOn(beidong) ? Of(beidong->SName) : nullptr) *boost += Round(beidong->SValue);
    }

private:
    int* Of(std::string_view sName) {
        if (sName.starts_with("主动技能增幅")) return &zhuDong;
        if (sName.starts_with("被动技能增幅")) return &beiDong;
        if (sName == "军团技能增幅") return &junTuan;
        if (sName == "战斗类被动+1") return &zhanDou;
        if (sName == "加成类被动+1") return &jiaCheng;
        if (sName == "特殊类被动+1") return &teShu;
        return nullptr;
    }
};

// Builds them afresh at the higher level: what several sources have summed up is gone.
void Raise(BeiDongList& list, int boost, std::string_view sType) {
    if (boost <= 0) return;
    // Passives whose value doesn't grow with the level are left alone, as are those switched off.
    // An empty type means all types.
    for (auto& beidong : list)
        if (IsOn(beidong) && beidong->SValue_LevelJiaCheng > 0 && (sType.empty() || beidong->SType == sType)) {
            // The value follows from the level only when a passive is created, hence the way
            // through its string: level 3 with a boost of 2 is written out and built again as
            // level 5.
            beidong->SLevel += boost;
            beidong =
                SkillManager::CreateSkill_SkillBeiDongByNameStr(SkillManager::GetSkillBeiDongStrByBeiDongObj(*beidong));
        }
}

// --- Active and legion skills ---

List<Ref<Skill_ZhuDong>> CreateZhuDongList(const Hero& hObj, std::string_view pool, const BeiDongList& list_beidong,
                                           int boost) {
    auto list = List<Ref<Skill_ZhuDong>>::Empty();
    List<Text> taken;
    for (const SkillEntry& entry : SkillEntry::ParseAll(pool)) {
        const auto skill = SkillManager::CreateSkill_SkillZhuDongByNameStr(entry.source, "", boost);
        // The first skill of a name wins, and those of the template come before those in stones.
        if (!skill || taken.Contains(skill->SName)) continue;
        list.push_back(skill);
        // A switched-off skill doesn't claim its name, so a switched-on one of the same name can
        // still follow it.
        if (skill->SIsJinYong == 0) taken.push_back(skill->SName);
    }
    for (const auto& gObj : hObj.HZhuangBeiList)
        for (const auto& skill : GoodsManager::GetZhuDongListFromZhuangBei(gObj, boost)) {
            // A stone's skill for another profession stays in the piece but isn't given to this
            // wearer.
            if (!skill->SXianDingZhiYe.empty() && skill->SXianDingZhiYe != hObj.HZhiYe) continue;
            if (taken.Contains(skill->SName)) continue;
            list.push_back(skill);
            taken.push_back(skill->SName);
        }
    // Runs after the stones' skills have joined, so that passives work on them too.
    for (auto& skill : list) {
        skill = SkillManager::YingYongSkillBeiDongJiaCheng(skill, list_beidong, hObj.HZhiYe);
        SkillManager::KeepFirstCost(*skill, hObj.HZhiYe);
    }
    return list;
}

List<Ref<Skill_JunTuan>> CreateJunTuanList(std::string_view pool, int boost) {
    // Here the boost is written into the string before it is parsed, while active skills get
    // theirs when they are created.
    const std::string raised = boost > 0 ? SkillManager::SkillStrShengJie(pool, boost) : std::string(pool);
    auto list = List<Ref<Skill_JunTuan>>::Empty();
    for (const SkillEntry& entry : SkillEntry::ParseAll(raised))
        if (const auto skill = SkillManager::CreateSkill_SkillJunTuanByNameStr(entry.source)) list.push_back(skill);
    return list;
}

// --- Templates ---

// Draws the skills of a hero that the game makes up.
void DrawSkills(const HeroManager::Plan& plan) {
    // The template's pools are overwritten with what is drawn from them. A template must therefore
    // belong to this one hero; drawing from it again would draw from the earlier result.
    Hero_base& base = *plan.hObj_base;
    const auto draw = [&](std::string_view pool, int count) {
        return HeroManager::GetSuiJiSkillStr(pool, count, plan.hLevel, base.HXueMai, plan.skillLevel_ewai);
    };
    constexpr int kMoreByGuaiWuType[] = {0, 1, 2, 2, 3, 2};
    const bool isKnownType = plan.guaiwuType >= 0 && plan.guaiwuType < int(std::size(kMoreByGuaiWuType));
    // A hero of grade 3 and monster type 4 gets 3 + 3 = 6 passives. Types outside the table add
    // none.
    const int count_beidong = plan.hPinJie + (isKnownType ? kMoreByGuaiWuType[plan.guaiwuType] : 0);

    base.HSkill_ZhuDongStr = draw(base.HSkill_ZhuDongStr, MyTool::RollDianOne(2, 3));
    base.HSkill_BeiDoneStr =
        draw(HeroManager::HunCanBeiDongSkillStr(base.HSkill_BeiDoneStr, base.HZhiYe), count_beidong);
    // Replaces the passives just drawn. The dummy that also bears the dummy's name gets another
    // pair than those that merely share its model.
    if (base.HName_model == kXunLianJiaRen)
        base.HSkill_BeiDoneStr = plan.hName == kXunLianJiaRen ? "永恒不灭_1,死物_1" : "永恒不灭_1,免疫控制_1";
    base.HSkill_JunTuanStr = draw(base.HSkill_JunTuanStr, MyTool::RollDianOne(0, 2));
    HeroManager::ChuLiBianYiGetEWaiBeiDong(base, plan.hName);
}

// A relic adds to the attribute that it is named for: "物伤加成", and "抗性加成" to all resistances.
void AddYiBao(ShuXing& shuXing) {
    constexpr std::string_view kMore = "加成";
    for (const auto& yiBao : currCunDang.currXueMaiJinHua->List_YiBao) {
        std::string_view name = yiBao->YName;
        // "物伤加成" is cut to "物伤" and looked up as an attribute. Relics without the ending, or with
        // a name that is unknown after the cut, add nothing here.
        if (!name.ends_with(kMore)) continue;
        name.remove_suffix(kMore.size());
        if (const auto* named = shuxing::Find(name)) named->Add(shuXing, yiBao->YValue);
        else if (name == "抗性")
            for (const auto field : shuxing::kKangXing) shuXing.*field += yiBao->YValue;
    }
}

// The main character's aptitudes grow with the Titan heart and with points that the player gives out.
HeroManager::ZiZhi ZiZhiOf(const Hero_save& hObj_save) {
    HeroManager::ZiZhi ziZhi = {hObj_save.HZiZhi_xue, hObj_save.HZiZhi_fa, hObj_save.HZiZhi_gong,
                                hObj_save.HZiZhi_fang};
    if (!HeroManager::CheckIsZhuJue(hObj_save.HId)) return ziZhi;
    // Must keep the order of ZiZhi: life, mana, attack, defence. The loop below pairs them by
    // position.
    constexpr Setting kPoints[] = {Setting::分配的生命资质点数, Setting::分配的法力资质点数,
                                   Setting::分配的攻击资质点数, Setting::分配的防御资质点数};
    // Half of the extra leadership, rounded down and 30 at most, goes to each of the four: 45
    // gives 22, and with 8 points given out the aptitude rises by 0.30.
    const int fromTaiTan = std::min(TaiTanZhiXinManager::GetTotLingDaoLi_EWai() / 2, 30);
    for (size_t i = 0; i < ziZhi.size(); ++i)
        ziZhi[i] += 0.01f * float(fromTaiTan + UserManager::GetUserSetByKey_int(kPoints[i]));
    return ziZhi;
}

std::string WithEntries(std::string skillStr, std::initializer_list<std::string_view> entries) {
    // Empty entries leave no stray comma: "a_1" with "" and "b_2" becomes "a_1,b_2".
    for (const std::string_view entry : entries)
        if (!entry.empty()) skillStr.append(skillStr.empty() ? "" : ",").append(entry);
    return skillStr;
}

// The player's order first, then all others by their priority.
void OrderZhuDong(Hero& hObj) {
    auto& list = hObj.HSkillList_ZhuDong;
    auto ordered = List<Ref<Skill_ZhuDong>>::Empty();
    const auto add = [&](const Ref<Skill_ZhuDong>& skill) {
        // Compared by id and not by name, so that two skills of one name both stay in the list.
        if (!ordered.Contains(&Skill_ZhuDong::SId, skill->SId)) ordered.push_back(skill);
    };
    for (const Text& name : MyTool::GetStringListByStr(hObj.HSkillOrderStr)) {
        Ref<Skill_ZhuDong> chosen;
        // Among skills of the same name one that is switched on is preferred; otherwise the first
        // is taken.
        for (const auto& skill : list)
            if (skill->SName == name && (!chosen || (chosen->SIsJinYong == 1 && skill->SIsJinYong != 1)))
                chosen = skill;
        if (chosen) add(chosen);
    }
    // Lower numbers come first, and equal ones keep their order. What the player has placed is
    // skipped when the rest is added.
    std::ranges::stable_sort(list, {}, [](const auto& skill) { return skill->SYouXianJi; });
    for (const auto& skill : list) add(skill);
    list = ordered;
}

}  // namespace

Ref<Hero> HeroManager::CreateHeroObjByHeroBase(const Plan& plan) {
    if (!plan.hObj_base) return {};
    Hero_base& base = *plan.hObj_base;
    // Saved heroes and mercenaries have their skills already. A request to draw is ignored for
    // them, or they would change each time they are built.
    const bool isOwned =
        !plan.hId_save.empty() && (GetHeroSaveById(plan.hId_save) || GetGuYongBingByGId(plan.hId_save));
    if (plan.isSuiJiSkill && !isOwned) DrawSkills(plan);

    // The hero takes over the template's attribute block itself, so what was added to that block
    // beforehand, such as relics, counts for the hero.
    const auto hObj = New<Hero>({
        .HId = plan.hId_save.empty() ? MyTool::CreateGuid() : std::string(plan.hId_save),
        .HSort = base.HSort,
        .HZhiYe = base.HZhiYe,
        .HName = plan.hName,
        .HName_model = base.HName_model,
        .HZhanWei = base.HZhanWei,
        .HLingDaoLi = JiSuanLingDaoLi(base, plan.hPinJie),
        .HPinJie = plan.hPinJie,
        .HXueMai = base.HXueMai,
        .HLevel = plan.hLevel,
        .HZiZhi_xue = plan.zizhi[0],
        .HZiZhi_fa = plan.zizhi[1],
        .HZiZhi_gong = plan.zizhi[2],
        .HZiZhi_fang = plan.zizhi[3],
        .HShuXingObj = base.HShuXingObj,
        .HShuXingObj_EWai = New<ShuXing>(),
        .HZhuangBeiList = List<Ref<Goods>>::Empty(),
        .HImg_face = base.HImg_face,
        .HGuaiWuType = plan.guaiwuType,
        .HQiShuStr = Lookup(kQiShuBySort, base.HSort),
    });
    // A list that is given wins even if it is empty, which shows an owned hero without equipment.
    // Otherwise an owned hero wears the goods whose position is its id, and others wear nothing.
    if (plan.list_zhuangBei) hObj->HZhuangBeiList = *plan.list_zhuangBei;
    else if (isOwned) hObj->HZhuangBeiList = GoodsManager::GetGoodsListByTiaoJian({.gPosition = hObj->HId});

    BeiDongList list_beidong = AssembleBeiDong(plan, *hObj);
    // Counted once, before any level is raised, so that raising a boost doesn't raise the others
    // further.
    const Boosts boosts(list_beidong);
    Raise(list_beidong, boosts.beiDong, "");
    // These come on top of the general boost: a combat passive of level 3 with boosts of 2 and 1
    // ends at level 6.
    Raise(list_beidong, boosts.zhanDou, SkillType::战斗);
    Raise(list_beidong, boosts.jiaCheng, SkillType::加成);
    Raise(list_beidong, boosts.teShu, SkillType::特殊);
    // Needs the passives at their final levels, as they change the active skills.
    hObj->HSkillList_ZhuDong = CreateZhuDongList(*hObj, base.HSkill_ZhuDongStr, list_beidong, boosts.zhuDong);
    hObj->HSkillList_JunTuan = CreateJunTuanList(base.HSkill_JunTuanStr, boosts.junTuan);
    // Rank-ups have done their work on the active skills.
    std::erase_if(list_beidong, [](const auto& beidong) {
        return beidong->SType == SkillType::技能升阶 && !beidong->SName.starts_with("变形·");
    });
    hObj->HSkillList_BeiDong = std::move(list_beidong);
    // Comes last because it works from the hero as a whole, with equipment and final passives in
    // place.
    YingYongShuXingJiaCheng(*hObj, plan.zizhi_ewai);
    return hObj;
}

Ref<Hero> HeroManager::CreateHeroObjByHName_base(std::string_view hName_base, std::string_view hName, int hPinJie,
                                                 int hLevel, const ZiZhi& list_zizhi, const ZiZhi& list_zizhi_ewai,
                                                 std::string_view skillStr_beidong, int guaiwuType) {
    // An unknown template name gives a null hero. The extra aptitudes go into the attributes but
    // not into the aptitudes stored with the hero.
    return CreateHeroObjByHeroBase({
        .hObj_base = Hero_BaseManager::CreateHero_BaseByXiuZheng(hName_base),
        .hName = hName,
        .hPinJie = hPinJie,
        .hLevel = hLevel,
        .zizhi = list_zizhi,
        .zizhi_ewai = list_zizhi_ewai,
        .skillStr_beidong = skillStr_beidong,
        .isSuiJiSkill = true,
        .guaiwuType = guaiwuType,
    });
}

Ref<Hero> HeroManager::CreateHeroObjByHeroNo(std::string_view currNo, int currPinJie) {
    const HeroNo* row = Hero_BaseManager::GetHeroNo(currNo);
    if (!row) return {};
    const auto base = Hero_BaseManager::CreateHero_BaseByXiuZheng(row->model);
    // The row's skills replace the template's before the build, since the build reads them from
    // the template.
    base->HSkill_ZhuDongStr = row->zhuDongStr;
    base->HSkill_BeiDoneStr = row->beiDongStr;
    base->HSkill_JunTuanStr = row->junTuanStr;
    // A grade or level of 0 in the row leaves the choice open: the caller's grade and the user's
    // ULevel_jindu are used instead.
    const auto hObj = CreateHeroObjByHeroBase({
        .hObj_base = base,
        .hName = row->name,
        .hPinJie = row->pinJie > 0 ? row->pinJie : currPinJie,
        .hLevel = row->level > 0 ? row->level : currCunDang.currUserObj->ULevel_jindu,
        .zizhi = row->ziZhi,
    });
    // The attributes have been worked out from the row's first aptitudes by now. This replaces the
    // four stored numbers and leaves the attributes as they are.
    if (row->ziZhi_ruDui) {
        const auto& [xue, fa, gong, fang] = *row->ziZhi_ruDui;
        hObj->HZiZhi_xue = xue;
        hObj->HZiZhi_fa = fa;
        hObj->HZiZhi_gong = gong;
        hObj->HZiZhi_fang = fang;
    }
    if (row->xueMai > 0) hObj->HXueMai = row->xueMai;
    if (!row->img_face.empty()) hObj->HImg_face = row->img_face;
    // The row's number is kept behind a bar in the id: a new id followed by "|" and the number.
    hObj->HId = Str(hObj->HId, "|", currNo);
    return hObj;
}

Ref<Hero> HeroManager::CreateHeroObjByHeroSave(const Ref<Hero_save>& hObj_save, const HeroMaking& how) {
    if (!hObj_save) return {};
    const Hero_save& save = *hObj_save;
    const auto base = Hero_BaseManager::CreateHero_BaseByXiuZheng(save.HName_base);
    if (!base) return {};
    // Has to come before the build, where the template's block becomes the hero's and the passives
    // are applied to it.
    if (how.isXueMaiLiLian) AddYiBao(*base->HShuXingObj);
    base->HSkill_ZhuDongStr = save.HSkill_ZhuDongStr;
    // The two extra passives join the hero's own string, so they are parsed and merged like the
    // rest.
    base->HSkill_BeiDoneStr =
        WithEntries(save.HSkill_BeiDoneStr, {save.HSkill_BeiDongMengJing, save.HSkill_BeiDongWangLing});
    base->HSkill_JunTuanStr = save.HSkill_JunTuanStr;
    if (save.HXueMai > 0) base->HXueMai = save.HXueMai;
    // The race of the save replaces the template's before the build, because the race passive and
    // the sets depend on it.
    base->HSort = save.HSort;

    const auto hObj = CreateHeroObjByHeroBase({
        .hObj_base = base,
        .hName = save.HName,
        .hPinJie = save.HPinJie,
        .hLevel = save.HLevel,
        .zizhi = ZiZhiOf(save),
        .hId_save = save.HId,
        .isSuiJiSkill = how.isSuiJiSkill,
        .list_zhuangBei = how.list_zhuangBei,
        .isFromFangAn = how.isFromFangAn,
    });
    // From here on come fields that the template has no place for. They are copied after the
    // build, so none of them can influence the skills or attributes worked out in it.
    if (!save.HImg_face.empty()) hObj->HImg_face = save.HImg_face;
    hObj->HJingYan = save.HJingYan;
    hObj->HPrecent_xue = save.HCurrPrecent_Xue;
    hObj->HPrecent_lan = save.HCurrPrecent_Lan;
    hObj->HRowNum = save.HRowNum;
    hObj->HColNum = save.HColNum;
    hObj->HJingLi = save.HJingLi;
    hObj->HZhuanYe = save.HZhuanYe;
    hObj->HZhuanYeLevel = save.HZhuanYeLevel;
    hObj->HIsSiWang = save.HIsSiWang;
    hObj->HIsGuYongBing = save.HIsGuYongBing;
    hObj->HSkillOrderStr = save.HSkillOrderStr;
    hObj->HIsJinYongPuGong = save.HIsJinYongPuGong;
    hObj->HChongWuId = save.HChongWuId;
    hObj->HQiShuStr = save.HQiShuStr;
    // Mercenaries and the main character cost no leadership. For others the saved extra is added
    // to what the build worked out: 5 and 2 give 7.
    const bool isFree = save.HIsGuYongBing == 1 || CheckIsZhuJue(save.HId);
    hObj->HLingDaoLi = isFree ? 0 : hObj->HLingDaoLi + save.HLingDaoLi_EWai;
    // Needs the order string copied above.
    OrderZhuDong(*hObj);
    return hObj;
}

Ref<Hero> HeroManager::GetHeroObjByHId(std::string_view hId) { return CreateHeroObjByHeroSave(GetHeroSaveById(hId)); }

List<Ref<Hero>> HeroManager::GetHeroListFromCurrFangAn() {
    auto list = List<Ref<Hero>>::Empty();
    // The list gets an entry for each saved hero of the plan. Those in the roster keep their own
    // skills although a draw is asked for.
    for (const auto& hObj_save : GetHeroSaveListCurrFangAn())
        list.push_back(CreateHeroObjByHeroSave(hObj_save, {.isSuiJiSkill = true}));
    return list;
}

Ref<Hero> HeroManager::CloneHeroObj(const Ref<Hero>& hObj_curr) {
    const auto clone = MyTool::CloneObj(hObj_curr);
    if (!clone) return clone;
    // The cloned hero must not share its blocks, skills or goods with the first one, so each is
    // replaced by a copy. A new field that refers to an object needs its own step here.
    clone->HShuXingObj = MyTool::CloneObj(clone->HShuXingObj);
    clone->HShuXingObj_EWai = MyTool::CloneObj(clone->HShuXingObj_EWai);
    for (auto& skill : clone->HSkillList_ZhuDong) skill = SkillManager::CloneSkill_SkillZhuDong(*skill);
    for (auto& skill : clone->HSkillList_BeiDong) skill = SkillManager::CloneSkill_SkillBeiDong(*skill);
    for (auto& skill : clone->HSkillList_JunTuan) skill = SkillManager::CloneSkill_SkillJunTuan(*skill);
    // The slots get copies of their own, apart from those in the list above: a change to a skill
    // in the list doesn't show in a slot.
    for (auto* skill : {&clone->HSkillZhuDong_one, &clone->HSkillZhuDong_two, &clone->HSkillZhuDong_three})
        if (*skill) *skill = SkillManager::CloneSkill_SkillZhuDong(**skill);
    for (auto& gObj : clone->HZhuangBeiList) gObj = GoodsManager::CloneGoodsObj(gObj);
    return clone;
}
