/*
 * Carries out a line such as "goods 高级攻击药剂 3" on the save being played. Give splits it into a
 * kind, a name and a number, looks the kind up in kGifts and runs the function found there inside
 * Handler::Run. The gifts work through the game's own managers and throw when something named does
 * not exist; Give passes that text on to its caller as an error. A name that was left out arrives
 * empty and a number as 0, and each gift settles what that means.
 */
#include "main/Give.h"

#include <algorithm>
#include <map>
#include <sstream>
#include <stdexcept>

#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/Map_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/Numbers.h"
#include "engine/Handler.h"
#include "engine/Stage.h"
#include "game/Kinds.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsTeShu.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroGuYongBing.h"
#include "game/heroes/HeroProgress.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserManager.h"
#include "game/works/WorkTiJiao.h"
#include "game/works/Work_BaseManager.h"
#include "game/world/GuanQiaFuBen.h"
#include "game/world/MapLuJing.h"
#include "game/world/MapManager.h"
#include "game/world/MapMuBiaoCunDang.h"
#include "game/world/TanSuoYiJiManager.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/User.h"
#include "model/Work.h"

namespace {

using std::string;

// What there is, or an error that names what there is not.
template <class Found>
Found Known(Found found, const string& name) {
    // Takes anything that can be tested, a Ref as well as a pointer, and gives it back, so that it
    // can be wrapped round a lookup in the middle of an expression.
    if (!found) throw std::runtime_error("there is no " + name);
    return found;
}

// The main hero without a name.
Ref<Hero_save> HeroOf(const string& name) {
    return name.empty() ? HeroManager::GetHeroSaveZhuJue()
                        : Known(currCunDang.list_HeroSave.Find(&Hero_save::HName, name), name);
}

// A number of 0 was not given.
void GiveGoods(const string& what, int number) {  // 骑术书籍=霜狼: the goods and what they are for
    // The number means different things: how many for common goods, the quality for plain
    // equipment, and the difficulty for special equipment.
    const int count = std::max(number, 1);
    const size_t end = what.find('=');
    const string name = what.substr(0, end);
    const auto common = GoodsManager::CreateGoodsObjByGNameBase(name, count);
    // Equipment is found by its base name too, but is made anew below to get its quality. A name
    // without a base is tried as special equipment, and if that fails as well, Known throws.
    if (common && !GoodsManager::CheckIsZhuangBei(common->GObj_base)) {
        if (end != string::npos) common->GFuJiaMsg = what.substr(end + 1);
        return GoodsManager::AddGoodsOne(common, {.isBaoShiJinCang = false});  // only what lies in the bag pays
    }
    GoodsManager::AddGoodsOne(Known(common ? GoodsManager::CreateZhuangBeiByTiaoJian(name, {.gPinZhi = count})
                                           : GoodsManager::CreateZhuangBeiByGName_special(name, count, 0, 0),
                                    name));
}

// Adds just the experience missing for the next level, one level at a time. A hero who is already
// at the level or above is left as he is.
void GiveLevel(const string& name, int level) {
    const auto hero = HeroOf(name);
    while (hero->HLevel < level) {
        const int before = hero->HLevel;
        HeroManager::AddHeroJingYan(hero->HId, HeroManager::GetMaxJingYan(before) - hero->HJingYan);
        // Without this the loop would never end for a hero whose level is held back.
        if (hero->HLevel == before) throw std::runtime_error(Str("nobody can lead ", hero->HName, " at such a level"));
    }
}

void GivePlace(const string& region, int) {
    // The region is looked up before anything changes, so an unknown name leaves the player where
    // he is. The path and the targets are renewed after the move and before the scene loads.
    UserManager::UpdateUserObj_quyu(Known(Map_BaseManager::CreateQuYuObjByName(region), region)->QName);
    MapManager::SetLuJing({});
    MapManager::ReadQuYuMuBiaoList();
    Stage::LoadScene("Main");
}

void GiveFallen(const string& name, int) {
    const auto hero = HeroOf(name);
    hero->HIsSiWang = 1;
    hero->HCurrPrecent_Xue = hero->HCurrPrecent_Lan = hero->HJingLi = 0;
    // The hero was altered through his Ref, so the list is named to Change here, with the result
    // unused.
    Change<&CunDang::list_HeroSave>();
}

void GiveHero(const string& who, int level) {  // 科多兽=濒死的科多兽: the model and a name
    constexpr int kRank = 3;
    // Without "=" both parts are the whole word: find gives npos, and npos + 1 wraps to 0. The
    // hero is then named after his model.
    const string model = who.substr(0, who.find('=')), name = who.substr(who.find('=') + 1);
    HeroManager::AddHeroSaveByHObj(*Known(
        HeroManager::CreateHeroObjByHName_base(model, name, kRank, std::max(level, 1), {1.1f, 1, 1.1f, 1}), model));
}

void GiveTrade(const string& who, int level) {  // 采矿=沈小满: the trade and a name
    const size_t end = who.find('=');
    const auto hero = HeroOf(end == string::npos ? "" : who.substr(end + 1));
    HeroManager::ChangeZhuanYe(hero->HId, who.substr(0, end));
    // AddZhuanYeLevel takes a difference, read after the trade has changed: from 30 to 50 it adds
    // 20.
    HeroManager::AddZhuanYeLevel(hero->HId, level - hero->HZhuanYeLevel);
}

void GiveWork(const string& name, int) {
    WorkManager::AddWorkObj(*Known(Work_BaseManager::CreateWorkByName(name), name));
}

// Takes the first temporary offer at the place where the party stands, and hires him by the usual
// way.
void GiveMercenary(const string&, int) {
    const Text& here = MapManager::Here();
    const auto offers = HeroManager::GetGuYongBingListByQuYuName(here);
    HeroManager::TryGuYongOneGuYongBing(
        Known(offers.Find(&GuYongBing::GType, GuYongType::临时), "mercenary here")->GHObj->HId, here);
}

// Enters a win at each difficulty up to the one given: 3 adds ten points at 1, at 2 and at 3.
void GiveWon(const string& dungeon, int difficulty) {
    const auto encounter = Known(GuanQiaCatalogue::Find(dungeon), dungeon);
    constexpr int kPoints = 10;
    for (int each = 1; each <= std::max(difficulty, 1); ++each)
        GuanQiaManager::AddFuBenSource(encounter->GName, kPoints, each);
}

void GiveRuin(const string& bonuses, int level) {
    TanSuoYiJiManager::AddOneYiJiDiDianModel(New<YiJiDiDianModel>(
        {.DId = "ruin", .DQuYuName = MapManager::Here(), .DLevel = std::max(level, 1), .DJiaChengStr = bonuses}));
}

// All gifts share one signature, and those that need just one of the two values ignore the other.
const std::map<string, void (*)(const string& name, int number), std::less<>> kGifts = {
    {"goods", GiveGoods},
    {"gold", [](const string&, int count) { UserManager::AddMoney(count); }},
    {"level", GiveLevel},
    {"place", GivePlace},
    {"fallen", GiveFallen},
    {"hero", GiveHero},
    {"mercenary", GiveMercenary},
    {"days", [](const string&, int days) { UserManager::AddTimeLiuDong(float(days)); }},
    {"won", GiveWon},
    {"work", GiveWork},
    {"trade", GiveTrade},
    {"ruin", GiveRuin},
};

}  // namespace

void Give(const string& words) {
    if (!currCunDang.currUserObj) throw std::runtime_error("no slot is being played");
    std::istringstream stream(words);
    string kind, name;
    int number = 0;
    stream >> kind;
    // A word of nothing but digits and minus signs is the number, anything else the name, in
    // either order. Of several the last one counts, so a name can't contain blanks.
    for (string word; stream >> word;)
        if (word.find_first_not_of("-0123456789") == string::npos) number = std::stoi(word);
        else name = word;
    const auto gift = kGifts.find(kind);
    if (gift == kGifts.end()) throw std::runtime_error("nobody can give " + kind);
    // As a tap would: saved when it is done, undone when it fails.
    string refusal;
    Handler::Run("give", [&] {
        try {
            gift->second(name, number);
        } catch (const std::exception& error) { refusal = error.what(); }
    });
    if (!refusal.empty()) throw std::runtime_error(refusal);
}
