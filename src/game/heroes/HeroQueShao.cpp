/*
 * Finds out what holds a party back and tells it in a few lines of Chinese text. GetQueShao
 * gathers those heroes of the current plan whom the gate lets in, together with a tally of their
 * equipment, into one Party, and hands it to the functions in kHints one after another. Each of
 * these looks at one kind of lack and answers with an empty text when it doesn't apply. The
 * position in kHints decides which hints are heard, because the later ones are dropped once enough
 * has been told.
 */
#include "game/heroes/HeroQueShao.h"

#include <algorithm>

#include "catalogues/QuYuTables.h"
#include "catalogues/ShiLiCatalogue.h"
#include "catalogues/WorkTables.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroDiaoLuo.h"
#include "game/heroes/HeroLists.h"
#include "game/heroes/HeroRecords.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroShangZhen.h"
#include "game/heroes/HeroSkills.h"
#include "game/player/KuBuJi.h"
#include "game/player/UserManager.h"
#include "game/skills/ZhenFaManager.h"
#include "game/world/MapManager.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/ShiLi.h"
#include "model/Skill.h"
#include "model/User.h"

namespace {

// Each sort counts as one place to fill, so a hero has three of them.
constexpr std::string_view kPlaces[] = {GoodsSort::武器, GoodsSort::防具, GoodsSort::饰品};

bool IsGrown() { return currCunDang.currUserObj->UHeroLevel >= UserManager::GetMaxLevel(); }

// Another of his sets, when he wears one that is empty. Null: he doesn't, or all are.
Ref<ZhuangBeiFangAn> GetOtherSet(const Hero_save& hero) {
    // Whoever wears anything at all gets null, even with places left empty: only a hero with
    // nothing on is taken to have the wrong set chosen.
    if (!HeroManager::IsDressed(hero.HId))
        for (const auto& set : currCunDang.list_HeroZhuangBeiFangAn)
            if (set->HId == hero.HId && HeroManager::CountZhuangBei(*set) > 0) return set;
    return {};
}
// A hero whose things lie in another set isn't bare. He needs to change sets, which
// GetMeiHuanShang tells, and not to find new equipment.
bool IsBare(const Hero_save& hero, std::string_view place) {
    return GoodsManager::GetGoodsListByTiaoJian({.gPosition = hero.HId, .gSort = place}).empty() && !GetOtherSet(hero);
}

// WhyNotChuanDai answers with a reason, so its empty text means that nothing speaks against the
// piece.
bool CanWear(const Hero_save& hero, const Goods& piece) {
    return HeroManager::CheckCanChuanDai(hero.HZhiYe, piece) && HeroManager::WhyNotChuanDai(hero, piece).empty();
}

// What a party wears.
struct Worn {
    // bare counts the empty places and pieces the filled ones, while quality is the sum over those
    // pieces. The places of a hero whose things lie in another set go into none of them.
    int bare = 0, pieces = 0, quality = 0;
    bool isSmithOfUse = false;  // he sells the plainest weapons and armour, no more

    explicit Worn(const List<Ref<Hero_save>>& party) {
        for (const auto& hero : party)
            for (const std::string_view place : kPlaces) {
                const auto there = GoodsManager::GetGoodsListByTiaoJian({.gPosition = hero->HId, .gSort = place});
                // Only the first piece found counts, so a place weighs once however many the list
                // returns.
                if (!there.empty()) ++pieces, quality += there[0]->GPinZhi;
                else if (IsBare(*hero, place)) ++bare, isSmithOfUse |= place != GoodsSort::饰品;
            }
    }
    // Compares the average with 2, 3 or 4 without dividing, so a party without any pieces isn't
    // poor. Five pieces with a sum of 14 are poor at level 20, where 15 is asked for, but not at
    // level 10, where 10 is enough.
    bool IsPoor(int level) const { return quality < pieces * (IsGrown() ? 4 : level < 12 ? 2 : 3); }
};

// Who makes equipment to order for somebody of the player's standing: "，或者找大灶山 大灶口的军需官定做". The empty
// text: nobody yet.
std::string GetZhuangBeiJiang() {
    List<Text> places;
    for (const ServiceRow& person : tables::services.Rows()) {
        const auto faction = currCunDang.list_shili.Find(&ShiLi::SName, person.shop);
        // A shop without a faction in the save counts as closed. Otherwise one piece within the
        // player's standing is enough for its place to be named.
        const auto isOpen = [&](const auto& piece) { return faction && piece.reputation <= faction->SShengWang; };
        if (std::ranges::any_of(ShiLiCatalogue::GetArmoury(person.shop), isOpen))
            places.push_back(MapManager::GetQuYuNameShowWithMap(WorkTables::RegionOfPerson(person.name)));
    }
    return places.empty() ? "" : Str("，或者找", MyTool::JoinStr(places, "、"), "的军需官定做");
}

// What a harder place yields is better, though its quality is the same.
std::string WhereBetterLies(const Worn& worn) {
    if (IsGrown()) return "打过的副本升一档难度" + GetZhuangBeiJiang();
    return Str(worn.isSmithOfUse ? "铁匠铺、" : "", "任务、打得赢的副本");
}

// Filters a list of its own, so the plan keeps those who are turned away. The result may be empty.
List<Ref<Hero_save>> LetIn(const HeroManager::Gate& gate) {
    auto party = HeroManager::GetHeroSaveListCurrFangAn();
    std::erase_if(party, [&](const auto& hero) { return !gate(*hero); });
    return party;
}

// A party against enemies of a level.
struct Party {
    int level;
    bool isForAll;
    // Both references belong to the caller of GetQueShao and must outlive the Party.
    const HeroManager::Gate& gate;
    const std::string& ofRun;
    // Members are initialised in the order in which they are declared. This one needs gate, and
    // worn needs heroes, so they can't change places.
    List<Ref<Hero_save>> heroes = LetIn(gate);
    Worn worn{heroes};
    Ref<Hero_save> idle = isForAll ? HeroManager::GetKeShangZhen(gate) : nullptr;
};

std::string OfRest(const Party& party) { return UserManager::GetXiuXi(party.heroes); }
std::string OfIdle(const Party& party) { return party.idle ? Str(Red(party.idle->HName), " 还没上阵") : ""; }
std::string OfUnworn(const Party& party) {
    // Changing the set comes first, since it may fill all places at once. Only then is the bag
    // searched for single pieces.
    if (const std::string undressed = HeroManager::GetMeiHuanShang(party.gate); !undressed.empty()) return undressed;
    if (const auto bareHanded = HeroManager::GetKeChuanDai(party.gate))
        return Str("包裹里有 ", Red(bareHanded->HName), " 能穿的装备");
    return "";
}
std::string OfRun(const Party& party) { return party.ofRun; }
std::string OfZhenFa(const Party& party) { return party.isForAll ? ZhenFaManager::WhyNone() : ""; }
std::string OfNumber(const Party& party) {
    // The gate is tried on a made-up hero who is nothing but a mercenary. If he is turned away,
    // only permanent companions would help, and both the count and the advice are about those.
    const bool isYongJiu = !party.gate(Hero_save{.HIsGuYongBing = 1});  // raids let no mercenary in
    return party.isForAll && HeroManager::IsShaoRen(isYongJiu)
               ? Str("只有 ", Red(party.heroes.size()), " 人上阵，旅店里",
                     isYongJiu ? "招得到人，要永久的" : "雇得到人")
               : "";
}
std::string OfLevels(const Party& party) {
    // Two levels below the enemies are still good enough. Enemies above the cap are measured by
    // the cap, as nobody could catch up with them: against level 63 with a cap of 60, heroes below
    // 58 are counted.
    const int least = std::min(party.level, UserManager::GetMaxLevel()) - 2;  // raids lie above
    const auto low = std::ranges::count_if(party.heroes, [&](const auto& hero) { return hero->HLevel < least; });
    return low > 0 ? Str(Red(low), " 人等级太低，敌人有 ", Red(party.level), " 级") : "";
}
std::string OfHealers(const Party& party) {
    if (!party.isForAll) return "";  // nobody can choose one
    // Counts heroes, not skills: a hunter who heals as well as his beast is one healer. An
    // HChongWuId that finds nobody leaves beast null.
    const auto healers = std::ranges::count_if(party.heroes, [](const auto& hero) {
        const auto beast = HeroManager::GetHeroSaveById(hero->HChongWuId);  // a dove heals for its hunter
        return HeroManager::HuiZhiLiao(*hero) || (beast && HeroManager::HuiZhiLiao(*beast));
    });
    if (healers == 1 && IsGrown()) return Str("只有 ", Red(1), " 人带治疗技能");  // raids ask for more
    return healers > 0 ? "" : "没有人带治疗技能";
}
std::string OfQuality(const Party& party) {
    const Worn& worn = party.worn;
    // The average is only judged when no place is bare. A poor party has at least one piece, so
    // the division below never meets a zero.
    const bool isPoor = worn.bare == 0 && worn.IsPoor(party.level);
    // Silent while OfUnworn has something to say, because what is owned already should be put on
    // before better things are sought. A grown player is told where to look even if nothing is
    // bare or poor.
    if ((worn.bare == 0 && !isPoor && !IsGrown()) || !OfUnworn(party).empty()) return "";
    return Str(worn.bare > 0 ? Str("还空着 ", Red(worn.bare), " 处没穿装备。") : "",
               isPoor ? Str("装备平均只有 ", Red(Round(float(worn.quality) / float(worn.pieces), 1)), " 品。") : "",
               "更好的装备：" + WhereBetterLies(worn));
}

// What costs the least stands first.
constexpr std::string (*kHints[])(const Party&) = {OfRest,   OfIdle,    OfUnworn, OfRun,    OfNumber,
                                                   OfLevels, OfHealers, OfZhenFa, OfQuality};

}  // namespace

bool HeroManager::HuiZhiLiao(const Hero_save& hero) {
    // The saved record holds skills only as text, so a whole fighter is built from a copy of it
    // and asked. If none can be built, the answer is no.
    const auto fighter = CreateHeroObjByHeroSave(New(hero));
    return fighter && GetChuZhanSkills(fighter->HSkillList_ZhuDong).Contains(&Skill_ZhuDong::SSort, SkillSort::治疗);
}

// Goes through the party in its order and stops at the first hero with a bare place and a piece
// that he may wear. Only one is named, even if several could dress.
Ref<Hero_save> HeroManager::GetKeChuanDai(const Gate& gate) {
    const auto party = LetIn(gate);
    const auto found = std::ranges::find_if(party, [](const auto& hero) {
        return std::ranges::any_of(kPlaces, [&](std::string_view place) {
            const auto isForHim = [&](const auto& piece) { return CanWear(*hero, *piece); };
            return IsBare(*hero, place) &&
                   std::ranges::any_of(GoodsManager::GetGoodsListByTiaoJian({.gSort = place}), isForHim);
        });
    });
    return found == party.end() ? nullptr : *found;
}

// Names the first such hero only; the next one turns up once he has changed his set.
std::string HeroManager::GetMeiHuanShang(const Gate& gate) {
    for (const auto& hero : LetIn(gate))
        if (const auto set = GetOtherSet(*hero))
            return Str(Red(hero->HName), " 的装备在装备方案《", Brown(set->FName), "》里");
    return "";
}

std::string HeroManager::GetQueShao(int level, bool isForAll, const Gate& gate, const std::string& ofRun) {
    constexpr int kTold = 3;  // who mends these hears the others
    const Party party{level, isForAll, gate, ofRun};
    std::string lines;
    // Once three lines are told, the remaining hints aren't even called. told also decides about
    // the line break, which goes before each line but the first.
    for (int told = 0; const auto hint : kHints)
        if (const std::string line = told < kTold ? hint(party) : ""; !line.empty())
            lines += (told++ > 0 ? "\n" : "") + line;
    return lines;
}
