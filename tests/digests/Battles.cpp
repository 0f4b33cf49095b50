/*
 * Fights one battle by the game's own rules and boils its course down to a 32-bit number. The
 * sides are written as words: CreateSide splits them by unit, Words sorts each unit's words into
 * skills, weapon and the rest, and CreateUnit builds heroes from that. Fight puts both sides into
 * a run, ticks the battle on dice with a fixed seed and feeds what it sees to Digest. With
 * isWithout the named skill is taken out and the rest stays, so the two numbers can be held
 * against each other.
 */
#include "digests/Battles.h"

#include <algorithm>
#include <set>

#include "battle/Fire.h"
#include "battle/run/KaiZhan.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Random.h"
#include "game/heroes/HeroBuild.h"
#include "game/skills/SkillJiaCheng.h"
#include "game/skills/SkillStrings.h"
#include "model/Goods.h"
#include "model/GuaiWu.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/Hero_base.h"
#include "model/Skill.h"
#include "model/TanSuo.h"
#include "model/ZhiYe.h"

namespace {

constexpr int kSeconds = 20, kSecondsOfDungeons = 40;  // some of their factors wait for half a minute

// The same for all, whatever becomes of the models in content/.
constexpr HShuXing kShuXing = {.HXue = 140,
                               .HXue_add = 3,
                               .HDun = 20,
                               .HDun_add = 1,
                               .HLan = 100,
                               .HLan_add = 4,
                               .HGong_wu = 30,
                               .HGong_ziran = 30,
                               .HGong_huo = 30,
                               .HGong_bing = 30,
                               .HGong_ao = 30,
                               .HGong_an = 30,
                               .HGong_shensheng = 30,
                               .HHuJia = 20,
                               .HFang_ziran = 10,
                               .HFang_bing = 10,
                               .HFang_huo = 10,
                               .HFang_ao = 10,
                               .HFang_an = 10,
                               .HSuDu = 2,
                               .HMingZhong = 95,
                               .HJingZhun = 5,
                               .HBaoJi = 15,
                               .HFanJi = 10,
                               .HZhuiJi = 10,
                               .HGeDang = 10,
                               .HGeDang_fa = 10,
                               .HShanBi = 10};

constexpr std::string_view kLegionSkill = "团·增强伤害";
constexpr std::string_view kNamed = "叫", kPlace = "在";  // words that begin so
constexpr int kFront = 1, kBack = 4;

// What a unit's words say.
struct Words {
    // The four skill texts are lists in the form "name_level,", each entry with its own comma, so
    // that more can simply be appended.
    std::string zhiYe = "战士", weapon, active, passive, aids, variants, name;
    // Writing a level, as in "name_3", also exempts the passive from MakeSure, so its chance stays
    // as the rules have it.
    std::set<std::string, std::less<>> byChance;  // passives of a written level
    int percent = 100, count = 1;
    int kind = GuaiWu::普通, zhanWei = kFront;

    void AddPassive(std::string_view name, std::string_view level = "10") {
        // Made at level 0 just to read its type, so the name has to be a known passive. The type
        // decides the way in: variants are hung on the active skills, aids go into making them,
        // and the others belong to the hero.
        const auto skill = Skill_BaseManager::CreateSkill_BeiDongByName(name, 0);
        std::string& to = skill->SType == "技能升阶" && skill->SXianDing_other == "特殊" ? variants
                          : skill->SType == "技能辅助"                                   ? aids
                                                                                         : passive;
        // A name ending in "·套" is entered three times, once for each piece of a set.
        for (int piece = 0; piece < (name.ends_with("·套") ? 3 : 1); ++piece) to += Str(name, "_", level, ",");
    }
    void Add(std::string_view word) {
        // The order decides: "50%" is a share, "x3" a number of copies, and skills are looked up
        // only after the fixed words. What nothing else claims becomes the weapon, so a misspelt
        // skill ends up there without any message.
        if (zhiye::Find(word)) zhiYe = word;
        else if (word.ends_with("%")) percent = MyTool::TryConvertToInt(word.substr(0, word.size() - 1));
        else if (word.starts_with("x")) count = MyTool::TryConvertToInt(word.substr(1));
        else if (word.starts_with(kNamed)) name = word.substr(kNamed.size());
        else if (word.starts_with(kPlace)) return;  // of the battle
        else if (const size_t end = word.find('_'); end != word.npos) {
            byChance.emplace(word.substr(0, end));
            AddPassive(word.substr(0, end), word.substr(end + 1));
        } else if (word == "宠物") kind = GuaiWu::编外;
        else if (word == "首领") kind = GuaiWu::首领;
        else if (word == "后排") zhanWei = kBack;
        else if (Skill_BaseManager::CreateSkill_ZhuDongByName(word, 1)) active += Str(word, "_10,");
        else if (BeiDongOf(word) != BeiDong::无) AddPassive(word);
        else weapon = word;
    }
};

// What has a chance always happens: after each change of the rules the dice fall otherwise.
void MakeSure(const List<Ref<Skill_BeiDong>>& passives, const Words& words) {
    // The words "&%机率" in the description mark SValue as a chance in percent. 15 becomes 100,
    // while 120 stays.
    for (const auto& passive : passives)
        if (passive->SkillDesc.find("&%机率") != Text::npos && !words.byChance.contains(passive->SName))
            passive->SValue = std::max(passive->SValue, 100.f);
}

// Builds the hero through HeroManager as the game's own code does and then adjusts it. The
// adjustments depend on their order: aids replace the active skills, variants are hung on the
// replacements, and MakeSure comes after both so that it sees the final passives.
Ref<Hero> CreateUnit(std::string_view race, const Words& words) {
    const bool isLord = words.kind == GuaiWu::首领;
    auto worn = List<Ref<Goods>>::Empty();
    if (!words.weapon.empty())
        worn.push_back(
            New<Goods>({.GObj_base = New<Goods_Base>({.GSort = "武器", .GType = words.weapon}),
                        .GZhuangBeiMsg = New<ZhuangBei_Msg>(
                            {.GFuJiaShuXing = New<HShuXing>({.HGong_wu = 50, .HHuJia = 20}), .GNaiJiu = 100})}));
    const auto hero = HeroManager::CreateHeroObjByHeroBase(
        {.hObj_base = New<Hero_base>({.HXueMai = 3,
                                      .HSort = race,
                                      .HZhiYe = words.zhiYe,
                                      .HName_model = race,
                                      .HZhanWei = words.zhanWei,
                                      .HLingDaoLi = 15,
                                      .HShuXingObj = New(kShuXing),
                                      .HSkill_ZhuDongStr = words.active,
                                      .HSkill_BeiDoneStr = words.passive,
                                      .HSkill_JunTuanStr = Str(kLegionSkill, "_5")}),
         .hName = race,
         .hPinJie = isLord ? 6 : 3,
         .hLevel = 30,
         .zizhi = isLord ? HeroManager::ZiZhi{60, 10, 10, 5} : HeroManager::ZiZhi{1, 1, 1, 1},
         .list_zhuangBei = &worn});
    // The skills built with the hero know nothing of the aids, so each is made anew at level 10
    // with them, and the hero's passives are applied to the new one.
    if (!words.aids.empty())
        for (auto& skill : hero->HSkillList_ZhuDong)
            skill = SkillManager::YingYongSkillBeiDongJiaCheng(
                SkillManager::CreateSkill_SkillZhuDongByNameStr(Str(skill->SName, "_10"), words.aids),
                hero->HSkillList_BeiDong, words.zhiYe);
    for (const auto& skill : hero->HSkillList_ZhuDong)  // as if they had them in content/
        for (const auto& variant : Skill_BaseManager::JieXiSkillBeiDongStr(words.variants))
            skill->SBeiDongList_ZengQiang.push_back(variant);
    MakeSure(hero->HSkillList_BeiDong, words);
    for (const auto& skill : hero->HSkillList_ZhuDong) MakeSure(skill->SBeiDongList_ZengQiang, words);
    if (!words.name.empty()) hero->HName = hero->HName_model = words.name;
    if (isLord) {
        hero->HLingDaoLi = 100;
        // front() must not be called on an empty list, and a lord may have been given no active
        // skill.
        if (!hero->HSkillList_ZhuDong.empty())
            hero->HSkillZhuDong_one = hero->HSkillZhuDong_two = hero->HSkillZhuDong_three =
                hero->HSkillList_ZhuDong.front();
    }
    hero->HGuaiWuType = words.kind;
    hero->HIsGuYongBing = 1;  // who isn't loses the skills of bosses
    // For the enemies the share of life is set again in Fight, once the battle has begun.
    hero->HPrecent_xue = hero->HPrecent_lan = words.percent;
    hero->HJingLi = 100;
    return hero;
}

// A beast follows the first who is none.
void FollowMaster(List<Ref<Hero>>& side) {
    const auto isBeast = [](const auto& each) { return each->HGuaiWuType == GuaiWu::编外; };
    // If there are only beasts, they stay on the side without a master.
    const auto master = std::ranges::find_if_not(side, isBeast);
    if (master == side.end()) return;
    // A reference of its own, because erase_if moves the elements that master points into.
    const Ref<Hero> hunter = *master;
    // The test also does the work: each beast is taught to the hunter, and one that Teach refuses
    // leaves the side. With several beasts HChongWuId keeps the id of the last.
    std::erase_if(side, [&](const auto& each) {
        if (!isBeast(each)) return false;
        hunter->HChongWuId = each->HId;
        return !KaiZhan::Teach(*hunter, *each);
    });
}

// The first of the own side has the battle's skill. Without it nobody has.
List<Ref<Hero>> CreateSide(const Battle& battle, bool isOwn, bool isWithout) {
    auto list = List<Ref<Hero>>::Empty();
    for (const Text& unit : MyTool::GetStringListByStr(isOwn ? battle.own : battle.enemies)) {
        Words words;
        // list is still empty only for the first unit; if that has "x3", each of its copies gets
        // the skill.
        const bool hasSkill = isOwn && !isWithout && list.empty();
        if (hasSkill && battle.isActive) words.active = Str(battle.name, "_10,");
        else if (hasSkill) words.AddPassive(battle.name);
        // The first word is the race, so the others are read from 1 on.
        const auto all = MyTool::GetStringListByStr(unit, false, ' ');
        // Compared without its level, so "name_3" is dropped as well as "name", on both sides.
        for (size_t i = 1; i < all.size(); ++i)
            if (!isWithout || all[i].substr(0, all[i].find('_')) != battle.name) words.Add(all[i]);
        for (int i = 0; i < words.count; ++i) list.push_back(CreateUnit(all[0], words));
    }
    if (isWithout)
        for (const auto& each : list)  // some have it by birth
            std::erase_if(each->HSkillList_BeiDong, [&](const auto& skill) { return skill->SName == battle.name; });
    // Comes last because a beast may be written before its master.
    FollowMaster(list);
    return list;
}

// "在半吞城": where it is fought.
std::string PlaceOf(const Battle& battle) {
    // The text is split at blanks only, so the place may have a comma and the next unit behind it,
    // which is cut off. Without a comma the length is still far beyond the end, and substr stops
    // there.
    for (const Text& word : MyTool::GetStringListByStr(battle.own, false, ' '))
        if (word.starts_with(kPlace)) return word.substr(kPlace.size(), word.find(',') - kPlace.size());
    return "比武";
}

class Digest {
public:
    // Xor before the multiplication makes the order count, so the same numbers at other moments
    // give another digest.
    void Add(uint64_t number) { digest = (digest ^ number) * 1099511628211u; }
    // Hundredths are enough: 1.234 and 1.2341 both count as 123. An int would fit this and the
    // overload above equally well, hence the casts at the calls.
    void Add(float number) { Add(uint64_t(Round(number * 100))); }
    void Add(const Fire& fire) {
        for (const Unit* unit : fire.board.All()) {
            Add(unit->HShiChang_cunhuo);
            for (const auto& each : shuxing::kAll)
                if (each.inBattle) Add(uint64_t((*unit)[*each.inBattle]));
            for (const auto& state : unit->states) {
                Add(uint64_t(state->StateType));
                Add(state->StateVal);
                Add(state->StateSeconds_curr);
            }
            for (const auto& skill : unit->Skills()) Add(skill->STime_CD_curr);
        }
    }
    // The shift comes first, so the upper half is folded onto the lower and still counts.
    uint32_t Get() const { return uint32_t(digest ^ digest >> 32); }

private:
    uint64_t digest = 14695981039346656037u;
};

}  // namespace

uint32_t Fight(const Battle& battle, bool isWithout) {
    Random dice;
    dice.SetSeed(1);
    // Set up before the sides are made, so that what is rolled while building heroes comes from
    // the fixed dice too.
    const Random::Instead draws(dice);
    const std::string place = PlaceOf(battle);
    const auto run =
        New<TanSuo>({.TGuanQiaObj = New<GuanQia>({.GType = "PK", .GQuYuName = place, .GName = place, .GLevel = 30}),
                     .THeroList_wo = CreateSide(battle, true, isWithout),
                     .THeroList_di = CreateSide(battle, false, isWithout),
                     .TFireLogObj = New<TanSuo::FireLog>(),
                     .TJunTuanSkillDicListAutoUsing = {{Text(kLegionSkill), 1}},
                     .TSuDu_curr = 4});
    const bool isOfDungeons = battle.name.starts_with("副本·");
    // The factor of a dungeon is looked up in the run, so it is entered there and left out when
    // isWithout is set.
    if (!isWithout && isOfDungeons) run->TDicList_Msg[battle.name] = "30";
    if (!isWithout && battle.name == "副本·排除异己") {
        run->TPaiChuYiJiGaiLv = 100;
        // The races are known only once the enemies have been created, so this cannot go into the
        // initialiser above.
        for (const auto& enemy : run->THeroList_di) run->TFuBenZhongZuList.push_back(enemy->HSort);
    }
    // What the run's last battle left behind
    run->TDic_quanjucount["劫掠_我"] = 1000;
    // The key contains the hero's id and so needs the finished side, which must have at least one
    // unit.
    run->TDic_quanjucount[Str("普攻次数_", run->THeroList_wo[0]->HId)] = 20;
    // This is global and still points to this run after Fight has returned.
    currCunDang.currTanSuoObj = run;
    FireView nobody;
    Fire fire(*run, 1, nobody);
    // At least 1 is left, since whole numbers round down: 30 percent of 3 would be 0.
    for (const auto& enemy : run->THeroList_di)  // a contest heals them first
        if (Unit* unit = fire.board.Getone_hero_prefabById(enemy->HId))
            unit->xue = std::max(unit->xue * enemy->HPrecent_xue / 100, 1);

    Digest digest;
    const int seconds = isOfDungeons ? kSecondsOfDungeons : kSeconds;
    int second = 0;
    // Tick runs before the time is compared, so the battle goes one tick further after the last
    // second; the digest after the loop takes that in.
    for (int tick = 1; fire.Tick() == Fire::Result::Fighting && second < seconds; ++tick) {
        digest.Add(fire.Digest());
        // The whole board is added only at each tenth tick; in between Fire's own digest has to
        // do.
        if (tick % 10 == 0) digest.Add(fire);
        // What follows happens once for each new second, not at each tick.
        if (fire.currTotFireTime == second) continue;
        second = fire.currTotFireTime;
        // Looked up anew each second, because the unit may have left the board by then.
        Unit* me = fire.board.Getone_hero_prefabById(run->THeroList_wo[0]->HId);
        if (!me) continue;
        fire.Do([&] {
            me->AddXiaoHaoByAuto(100);
            if (second == 5) fire.legion.AddJunTuanQiLi(*me, 100);
            // An active skill is tried at seconds 2, 7, 12 and so on. The help above it is given
            // with and without the skill, so that the two battles differ in nothing else.
            if (battle.isActive && !isWithout && second % 5 == 2) me->TryDoGongJi_SKill_ForOtherByName(battle.name, 10);
        });
    }
    digest.Add(fire);
    return digest.Get();
}
