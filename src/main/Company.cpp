/*
 * Sets up a player with his company in the current save. Form empties the save's lists, creates
 * the user, raises and fits out the main hero, then adds companions until no more can be led.
 * Everyone but a hired guest passes through Teach and Equip with the same Kit, which callers pick
 * from two tables by way of OfLevel or OfRaid. State is shared through currCunDang and the current
 * battle plan, so a hero has to be in the roster and on the plan before leadership can be checked.
 */
#include "Company.h"

#include <algorithm>
#include <span>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/PlayerTables.h"
#include "catalogues/ShiLiCatalogue.h"
#include "catalogues/SkillEntry.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsTeShu.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroGuYongBing.h"
#include "game/heroes/HeroJinJi.h"
#include "game/heroes/HeroLists.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroSaveSkills.h"
#include "game/heroes/HeroSkills.h"
#include "game/heroes/Hero_ZhiYeXunZhangManager.h"
#include "game/player/UserManager.h"
#include "model/FireFangAn.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_ZhiYeXunZhang.h"
#include "model/Hero_save.h"
#include "model/Skill.h"
#include "model/TaiTanZhiXin.h"
#include "model/User.h"
#include "model/ZhiYe.h"

namespace {

using Hired = Ref<Hero_save>;

constexpr size_t kLegionSkills = 4;  // that a plan may name

// clang-format off
constexpr Kit kLevels[] = {  // as tools/life tells
    {.name = "6级",  .level = 6,  .rank = 1, .skill = 1, .taught = 1, .medal = 1, .pieces = 1,  .quality = 1},
    {.name = "10级", .level = 10, .rank = 1, .skill = 2, .taught = 1, .medal = 1, .pieces = 2,  .quality = 2},
    {.name = "12级", .level = 12, .rank = 2, .skill = 2, .taught = 1, .medal = 1, .pieces = 4,  .quality = 2},
    {.name = "15级", .level = 15, .rank = 2, .skill = 2, .taught = 1, .medal = 1, .pieces = 6,  .quality = 2},
    {.name = "20级", .level = 20, .rank = 3, .skill = 2, .taught = 2, .medal = 1, .pieces = 10, .quality = 3},
    {.name = "25级", .level = 25, .rank = 3, .skill = 3, .taught = 2, .medal = 2, .pieces = 12, .quality = 3},
    {.name = "30级", .level = 30, .rank = 3, .skill = 3, .taught = 3, .medal = 2, .pieces = 16, .quality = 3},
    {.name = "40级", .level = 40, .rank = 4, .skill = 3, .taught = 3, .medal = 2, .pieces = 27, .quality = 3},
    {.name = "45级", .level = 45, .rank = 4, .skill = 4, .taught = 3, .medal = 2, .pieces = 30, .quality = 3},
    {.name = "50级", .level = 50, .rank = 3, .skill = 4, .taught = 3, .medal = 3, .pieces = 33, .quality = 3},
    {.name = "60级", .level = 60, .rank = 4, .skill = 5, .taught = 3, .medal = 3, .pieces = 37, .quality = 3},
};
// Each raid pays for the next: its medals and materials for what the armouries make.
constexpr Kit kRaids[] = {
    {.name = "团1", .rank = 3, .skill = 7,  .taught = 3, .bloodline = 3, .medal = 3, .pieces = 30, .quality = 4, .difficulty = 2},
    {.name = "团2", .rank = 4, .skill = 9,  .taught = 3, .bloodline = 5, .medal = 4, .pieces = 38, .difficulty = 1, .strength = 2, .excellence = 3, .armoury = "两头锤"},
    {.name = "团3", .rank = 4, .skill = 10, .taught = 3, .bloodline = 5, .medal = 5, .pieces = 42, .difficulty = 2, .strength = 3, .excellence = 5, .armoury = "两头锤"},
    {.name = "团4", .rank = 4, .skill = 11, .taught = 3, .bloodline = 5, .medal = 5, .pieces = 42, .difficulty = 2, .strength = 3, .excellence = 8, .armoury = "金鳞号"},
    {.name = "团5", .rank = 4, .skill = 11, .taught = 3, .bloodline = 5, .medal = 6, .pieces = 42, .difficulty = 2, .strength = 4, .excellence = 9, .armoury = "金鳞号"},
    {.name = "团6", .rank = 4, .skill = 11, .taught = 3, .bloodline = 5, .medal = 6, .pieces = 42, .difficulty = 2, .strength = 5, .excellence = 10, .armoury = "金鳞号"},
    {.name = "团7", .rank = 4, .skill = 11, .taught = 3, .bloodline = 5, .medal = 6, .pieces = 42, .difficulty = 4, .strength = 5, .excellence = 10, .armoury = "金鳞号"},
    {.name = "团8", .rank = 4, .skill = 11, .taught = 3, .bloodline = 5, .medal = 6, .pieces = 42, .difficulty = 6, .strength = 5, .excellence = 10, .armoury = "金鳞号"},
};
// clang-format on

// --- What they wear and know ---

// The first set that the armoury made for the profession.
List<Ref<Goods>> MadeFor(const Hero_save& hero, const Kit& kit) {
    // Keeps the armoury's own order and stops taking pieces at three. If it made fewer for this
    // profession the set is simply shorter, and it may be empty.
    auto set = List<Ref<Goods>>::Empty();
    for (const auto& piece : ShiLiCatalogue::GetArmoury(kit.armoury))
        if (set.size() < 3 && Goods_BaseManager::GetZhuangBeiTeShu(piece.name)->zhiYe == hero.HZhiYe)
            set.push_back(
                GoodsManager::CreateZhuangBeiByGName_special(piece.name, kit.difficulty, kit.strength, kit.excellence));
    return set;
}

// For the other hand: a shield, for most others nothing before level 60.
Ref<Goods> OffHandFor(const Hero_save& hero, const Kit& kit, int level) {
    // The order of the list decides: the first type that has a base piece within the level wins,
    // and later types are not looked at. Null when none has one, which Equip takes as an empty
    // hand.
    for (const Text& type : HeroManager::GetZhuangBeiTypeListByZhiYe(hero.HZhiYe))
        if (const auto base = Goods_BaseManager::CreateGoodsBaseObjForMaxLevel("副手", type, level))
            return GoodsManager::CreateZhuangBeiByTiaoJian(
                base->GName_Base, {.gPinZhi = kit.quality, .nanDu = kit.difficulty, .qiangdu = kit.strength});
    return {};
}

// An armoury in the kit replaces the whole guild set, and the quality passed in then has no say
// over those pieces.
void Equip(const Hero_save& hero, const Kit& kit, int level, int quality) {
    auto pieces = kit.armoury.empty()
                      ? HeroManager::CreateZhuangBeiListByHero(hero.HZhiYe, level, quality, kit.difficulty)
                      : MadeFor(hero, kit);
    if (const auto offHand = OffHandFor(hero, kit, level)) pieces.push_back(offHand);
    // What is worn lies in the same list as what is carried. The wearer's id in GPosition is what
    // tells them apart, so it is set before the piece goes in.
    for (const auto& piece : pieces) {
        piece->GPosition = hero.HId;
        Change<&CunDang::list_goods_baoguo>().push_back(piece);
    }
}

// Lifts entries to the level but never lowers one: with level 3, an entry at 1 becomes 3 and one
// at 5 stays at 5.
Text Raised(std::string_view skillStr, int level) {
    List<Text> entries;
    for (SkillEntry& entry : SkillEntry::ParseAll(skillStr)) {
        entry.level = std::max(entry.level, level);
        entries.push_back(entry.ToText());
    }
    return MyTool::JoinStr(entries);
}

// The bloodline comes first because it limits the skill level, and the old skills are raised
// before new ones are added at that same level.
void Teach(Hero_save& hero, const Kit& kit) {
    const bool isMain = HeroManager::CheckIsZhuJue(hero.HId);
    // A bloodline that is already higher stays. Companions get no more than 5 from a kit, while
    // the main character takes the kit's figure whole.
    hero.HXueMai = std::max(hero.HXueMai, isMain ? kit.bloodline : std::min(kit.bloodline, 5));
    const int level = std::min(kit.skill, HeroManager::GetMaxSkillLevelByXueMai(hero.HXueMai));
    for (Text* skills : {&hero.HSkill_ZhuDongStr, &hero.HSkill_BeiDoneStr, &hero.HSkill_JunTuanStr})
        *skills = Raised(*skills, level);
    // Of all profession skills, those of other professions and those already in the hero's text
    // are struck out, so that the roll below can't spend a lesson on them.
    auto lessons = Skill_BaseManager::CreateSkill_ZhuDongNameListByType("职业");
    std::erase_if(lessons, [&](const Text& name) {
        return Skill_BaseManager::CreateSkill_ZhuDongByName(name, 1)->SXianDingZhiYe != hero.HZhiYe ||
               hero.HSkill_ZhuDongStr.find(name) != Text::npos;
    });
    // AddSkill goes by the hero's id, not by the reference, so the hero must already be in the
    // save's list.
    for (const Text& name : MyTool::RollDianFromList(lessons, kit.taught))
        HeroManager::AddSkill(hero.HId, name, level, HeroManager::JiNeng::主动);
    // This asks for the kit's level, not the hero's. The raid kits name no level and so have the
    // default of 60, which gives companions a medal there too.
    if (!isMain && kit.level < 30) return;
    const auto medal = New<Hero_ZhiYeXunZhang>({.Id = MyTool::CreateGuid(),
                                                .XZhiYe = hero.HZhiYe,
                                                .XName = hero.HZhiYe + "勋章",
                                                .XLevel = 1,
                                                .XPinJie = kit.medal,
                                                .XPosition = hero.HId});
    Hero_ZhiYeXunZhangManager::ChongZhiZhiYeXunZhangSkill(*medal);
    Change<&CunDang::list_zhiyexunzhang>().push_back(medal);
}

// One tree of talents, upwards.
void Talk(const Hero_save& hero, const Kit& kit) {
    const int tree = MyTool::RollDianOne(0, 2);
    auto talents = Skill_BaseManager::CreateSkill_BeiDongListForTianFu(hero.HZhiYe);
    // Five pieces open a tier, up to five tiers. A tree takes 15 places in the list and a tier 3,
    // and the first of each tier is chosen: 16 pieces give 3 tiers, and in tree 1 these are places
    // 15, 18 and 21. Fewer than five pieces give no talent.
    for (int tier = 0; tier < std::min(kit.pieces / 5, 5); ++tier)
        currCunDang.currUserOtherObj->TianFuList.push_back(talents[size_t(tree * 15 + tier * 3)]->SName);
}

// --- Who comes along ---

// False: he can't be led as well, and goes home.
bool Join(const Hired& hero, const Kit& kit, int level) {
    hero->HLevel = level;
    // The number is the size of the roster before he is added: beside one hero the newcomer gets
    // "·1".
    hero->HName += Str("·", currCunDang.list_HeroSave.size());  // two of one name would not fight together
    HeroManager::AddHeroSave(hero);
    Company::Place(*hero);
    // Leadership is checked with him already on the plan, so a refusal has to take back both
    // steps. The pop_back relies on his still being the last in the roster. Teaching and equipping
    // wait until he stays, or his goods and medal would be left behind in the save.
    if (FireFangAnManager::CheckLingDaoLiIsYiChu()) {
        FireFangAnManager::DoXiaZhen(hero->HId);
        Change<&CunDang::list_HeroSave>().pop_back();
        return false;
    }
    Teach(*hero, kit);
    Equip(*hero, kit, level, kit.quality);
    return true;
}

// The number must exist, as the hero found for it is dereferenced unchecked. The kit's rank plays
// no part here.
Hired ByNumber(std::string_view no) {
    constexpr int kRank = 1;  // a higher one costs more leadership than it is worth
    return HeroManager::CreateHeroSaveObjByHObj(*HeroManager::CreateHeroObjByHeroNo(no, kRank), false);
}

// A party asks for somebody in front, somebody who heals, and somebody who strikes.
enum Role { kFront, kHealer, kStriker };
// The front is asked first, so a 圣骑士 who can heal still counts as front and does not fill a
// healer's place.
Role RoleOf(const Hero_save& hero) {
    return Company::StandsInFront(hero) ? kFront : Company::Heals(hero) ? kHealer : kStriker;
}

// For permanent hires offers are drawn until one fits the role, so each role must turn up among
// them sooner or later. A temporary one is taken at the first draw whatever his role, and his
// offer is recorded in the save.
Hired Hire(std::string_view type, Role role, int level, int rank) {
    const auto& user = *currCunDang.currUserObj;
    for (;;) {
        const auto offer =
            HeroManager::CreateOneGuYongBingByTiaoJian(type, user.UZhenYing, level, rank, user.UQuYuName, {});
        if (type == GuYongType::临时) Change<&CunDang::list_GuYongBing>().push_back(offer);
        if (type == GuYongType::临时 || RoleOf(*offer->GHObj) == role) return offer->GHObj;
    }
}

// What one drinks and reads before a raid.
void Pack() {
    // The plan names each with "_3" added, while nine of it go into the bag under the plain name.
    for (const char* name : {"高级攻击药剂", "高级防御药剂", "高级魔血药剂", "高级凶暴卷轴"}) {
        FireFangAnManager::GetCurrFireFangAn()->FGoodsNameList.push_back(Str(name, "_3"));
        Change<&CunDang::list_goods_baoguo>().push_back(GoodsManager::CreateGoodsObjByGNameBase(name, 9));
    }
}

template <auto... lists>
void Clear() {
    (Change<lists>().clear(), ...);
}

}  // namespace

bool Company::StandsInFront(const Hero_save& hero) {
    return hero.HZhiYe == ZhiYe::战士 || hero.HZhiYe == ZhiYe::圣骑士;
}

// The fighter is built from a copy, so the hero itself is not touched. Hire asks this before Teach
// and Equip have run, so there the answer rests on what the offer brought along.
bool Company::Heals(const Hero_save& hero) {
    const auto fighter = HeroManager::CreateHeroObjByHeroSave(New(hero));
    return fighter &&
           HeroManager::GetChuZhanSkills(fighter->HSkillList_ZhuDong).Contains(&Skill_ZhuDong::SSort, SkillSort::治疗);
}

// Tries all five columns of a row, from the middle outwards, before going to another row. Rows run
// from 5 to 8: with a zhanWei of 2 the order is 6, 7, 5, 8. Steps of up to 3 reach all four rows
// from any of them. If all twenty cells are taken, nobody is placed and no error is raised.
void Company::Place(const Hero_save& hero) {
    const auto& plan = *FireFangAnManager::GetCurrFireFangAn();
    const int own = 4 + zhiye::Find(hero.HZhiYe)->zhanWei;
    for (const int step : {0, 1, -1, 2, -2, 3, -3})
        for (const int column : {3, 2, 4, 1, 5})
            if (const int row = own + step;
                row >= 5 && row <= 8 && !FireFangAnManager::CheckZuoBiaoIsZhanYong(plan, row, column))
                return FireFangAnManager::DoShangZhen(hero.HId, row, column);
}

// The table must stay sorted by level. The search looks for the first kit above the level and
// steps back one: 22 finds 25级 and returns 20级. Leaving the first kit out of the search makes
// everything below 10 end at 6级, even level 3.
const Kit& Company::OfLevel(int level) {
    return *std::prev(std::ranges::upper_bound(std::span(kLevels).subspan(1), level, {}, &Kit::level));
}

// Strength 1 with difficulty 1 is the first kit, 3 with 2 the fourth, and sums above 9 stay at the
// last. The sum must be at least 2, as the index is unsigned.
const Kit& Company::OfRaid(int strength, int difficulty) {
    return kRaids[std::min<size_t>(size_t(strength + difficulty - 2), std::size(kRaids) - 1)];
}

void Company::Form(std::string_view model, const Kit& kit, int level, std::string_view contracts) {
    currCunDang.currUserObj = nullptr;
    Clear<&CunDang::list_HeroSave, &CunDang::list_goods_baoguo, &CunDang::list_zhiyexunzhang, &CunDang::list_GuYongBing,
          &CunDang::list_yuyan, &CunDang::list_FuBenData>();
    // The model must be in the table and so must its race: both rows are used without a check.
    const ProtagonistRow& row = *tables::protagonists.Find(model);
    UserManager::CreateUserObj(tables::races.Find(row.race)->side, row.race, model, "人型1", "沈小满");
    FireFangAn& plan = *FireFangAnManager::GetCurrFireFangAn();
    // Old places would block cells for Place and weigh on the leadership check, so the plan starts
    // empty.
    plan.FRecordList.clear(), plan.FJunTuanNameList.clear(), plan.FGoodsNameList.clear();
    // Pieces beyond the kit's number are switched off as well, so a smaller kit after a larger one
    // leaves nothing active.
    for (const auto& piece : currCunDang.list_taitansuipian) piece->TIsJiHuo = piece->TOrder <= kit.pieces;
    User& user = *currCunDang.currUserObj;
    user.UHeroLevel = user.ULevel_jindu = level;
    user.UMoney = 1000000;
    user.UKu_xue = UserManager::GetMaxKu_xue();
    user.UKu_lan = UserManager::GetMaxKu_lan();

    const auto main = HeroManager::GetHeroSaveZhuJue();
    main->HLevel = level;
    // One promotion for each rank above the first: a kit of rank 4 makes three.
    for (int rank = 1; rank < kit.rank; ++rank) HeroManager::DoHeroJinJi(main->HId).act();
    Teach(*main, kit);
    Talk(*main, kit);
    Equip(*main, kit, level, std::max(kit.quality, 2));  // the guide gives better pieces than the smith sells
    Place(*main);

    // Those from contracts come before hired ones and so have first claim on leadership. One who
    // doesn't fit is left out, and the next is still tried.
    for (const Text& no : MyTool::GetStringListByStr(contracts)) Join(ByNumber(no), kit, level);
    // The order is the priority, as hiring ends at the first who can't be led. The main character
    // fills one place of his own role: a 战士 leaves healer, striker, striker, front, striker,
    // healer.
    std::vector<Role> wanted = {kFront, kHealer, kStriker, kStriker, kFront, kStriker, kHealer};
    wanted.erase(std::ranges::find(wanted, RoleOf(*main)));
    if (level < 10) {
        for (const char* no : {user.UZhenYing == "联盟" ? "1" : "7", "6"}) Join(ByNumber(no), kit, level);
        // The comparison serves as the size: one hired companion at levels 8 and 9, none below.
        wanted.resize(level >= 8);  // beside those whom the guide gives
    }
    for (const Role role : wanted)
        if (!Join(Hire(GuYongType::永久, role, level, kit.rank), kit, level)) break;
    // Runs after everybody has been taught, since the keys carry the raised levels. Two heroes
    // with the same skill at the same level give one key, and the places go in roster order until
    // four are filled.
    for (const auto& hero : currCunDang.list_HeroSave)  // what they can do together
        for (const SkillEntry& entry : SkillEntry::ParseAll(hero->HSkill_JunTuanStr))
            if (const Text key = Str(entry.name, "_", entry.level);
                plan.FJunTuanNameList.size() < kLegionSkills && !plan.FJunTuanNameList.Contains(key))
                plan.FJunTuanNameList.push_back(key);
    // A strength above 0 marks a raid. The kits of kLevels leave it at 0 and so go on to the
    // guest.
    if (kit.strength > 0) return Pack();
    // The guest is neither taught nor equipped from the kit, and leadership is not checked for
    // him.
    const auto guest = Hire(GuYongType::临时, kStriker, level, level < 20 ? 2 : level < 40 ? 3 : 4);
    HeroManager::AddHeroSave(guest);
    Place(*guest);
}
