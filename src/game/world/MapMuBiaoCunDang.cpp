/*
 * Keeps the lasting targets of one region at a time in memory and fills them again as game time
 * passes. TurnTo loads another region's list when it is needed, and currMuBiaoQuYuName tells whose
 * list is held. Resources and monster camps each have a timer per region; TryShuaXinQuYuMuBiaoList
 * adds what is due. Functions that alter the list report it through Change. DelQuYuMuBiao,
 * GetQuYuMuBiaoById and DrawYuGuai do not turn to a region but work on the list that is held, so
 * the right one must be loaded first.
 */
#include "game/world/MapMuBiaoCunDang.h"

#include <algorithm>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/GuaiDui.h"
#include "catalogues/Hero_BaseManager.h"
#include "catalogues/MapTables.h"
#include "catalogues/Map_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/DaoJiShiManager.h"
#include "game/world/MapGuaiWu.h"
#include "game/world/MapJuJiDian.h"
#include "game/world/MapManager.h"
#include "model/Goods.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/User.h"
#include "model/Work.h"

namespace {

using Target = Ref<QuYuMuBiao>;
// A reference to the list in the save, so assigning to it replaces the saved list itself.
auto& targets = currCunDang.list_QuYuMuBiao;

// What comes again by itself, and after how much game time.
struct Refresh {
    std::string_view name;
    int time;
    // Each region has its own timers: region X has X_资源 and X_刷怪.
    std::string KeyOf(std::string_view quYuName) const { return Str(quYuName, "_", name); }
};
constexpr Refresh kResources{"资源", 4}, kMonsters{"刷怪", 6};

// True when the time has come, which then begins anew.
bool IsDue(const Refresh& refresh, const QuYu& qObj) {
    // Asking has an effect: a true answer restarts the timer, so ask once and keep the result.
    const std::string key = refresh.KeyOf(qObj.QName);
    if (DaoJiShiManager::GetDaoJiShiMinutesByKey(key) > 0) return false;
    DaoJiShiManager::AddDaoJiShi(refresh.name, key, refresh.time);
    return true;
}

// A camp of monsters whose model content no longer has is one of those who live there today, or is gone.
void RenewCamps(std::string_view quYuName) {
    const auto isKnown = [](const Text& text) {
        return std::ranges::all_of(GuaiDui(text).models, Hero_BaseManager::HasModel);
    };
    std::erase_if(targets, [&](const Target& camp) {
        // A target without packs passes this test, so resources are left alone.
        if (std::ranges::all_of(camp->GuaiDuiStrList, isKnown)) return false;
        // Noted up front, since from here on the camp is either removed or given new packs.
        Change<&CunDang::list_QuYuMuBiao>();
        const auto region = Map_BaseManager::CreateQuYuObjDetailByName(quYuName);
        if (!region) return true;
        // The camp is matched by its base name; one that the region no longer has is removed.
        const auto today = region->QGuaiWuFenBuList.Find(&GuaiWuFenBuModel::JuJiDianName, camp->MName_base);
        if (!today) return true;
        camp->GuaiDuiStrList = today->GuaiDuiStrList;
        camp->MImg_path = Str("Hero_Face/", MapManager::GetSuiJiImgNoByGuaiDuiList(camp->GuaiDuiStrList));
        return false;
    });
}

void Load(std::string_view quYuName) {
    // The order matters: settle the old list while the name still says whose it is, then change
    // the name, then read the new list.
    CunDangManager::Settle<&CunDang::list_QuYuMuBiao>();
    currCunDang.currMuBiaoQuYuName = quYuName;
    CunDangManager::Read<&CunDang::list_QuYuMuBiao>();
    // A list that was read, even an empty one, is only repaired. Null means that nothing is kept
    // for the region, and it is filled below.
    if (!targets.IsNull()) return RenewCamps(quYuName);
    targets = List<Ref<QuYuMuBiao>>::Empty();
    const auto region = Map_BaseManager::CreateQuYuObjDetailByName(quYuName);
    if (!region) return;
    // With both timers gone, the refresh below finds resources and monsters due at once.
    for (const Refresh& refresh : {kResources, kMonsters})  // they run on when a region's targets were lost
        DaoJiShiManager::DelDaoJiShi(refresh.KeyOf(quYuName));
    // Calls back into TurnTo, which does nothing because the name is already set; setting it later
    // would make the two call each other without end.
    MapManager::TryShuaXinQuYuMuBiaoList(*region);
}

// Makes `targets` those of the region, if they are another's.
void TurnTo(std::string_view quYuName) {
    if (currCunDang.currMuBiaoQuYuName != quYuName) Load(quYuName);
}

void AddUnlessThere(const List<Ref<QuYuMuBiao>>& more) {
    // Names are unique in the list and the target already there wins. The check runs after each
    // addition, so doubles within the new ones are dropped as well.
    for (const Target& target : more)
        if (!targets.Contains(&QuYuMuBiao::MName, target->MName)) targets.push_back(target);
}

bool IsChest(const Target& target) {
    if (target->MType != MuBiaoType::资源点) return false;
    const auto goods = Goods_BaseManager::CreateGoodsBaseByName_base(target->MName);
    return goods && goods->GType == GoodsType::宝箱;
}

}  // namespace

void MapManager::ReadQuYuMuBiaoList() { Load(Here()); }

void MapManager::TryShuaXinQuYuMuBiaoList(const QuYu& qObj) {
    TurnTo(qObj.QName);
    const bool isForResources = IsDue(kResources, qObj), isForMonsters = IsDue(kMonsters, qObj);
    if (isForResources) {
        // Chests go before new resources are added, since one left over would block a new one of
        // the same name. Other resources stay until they are taken.
        std::erase_if(targets, IsChest);
        AddUnlessThere(CreateMuBiaoListFor_ziyuan(qObj));
    }
    if (isForMonsters) AddUnlessThere(CreateMuBiaoListFor_jujidian(qObj));
    if (isForResources || isForMonsters) Change<&CunDang::list_QuYuMuBiao>();
}

void MapManager::AddQuYuMuBiao(const Target& currMuBiaoObj) {
    TurnTo(currMuBiaoObj->MQuYuName);
    targets.Erase(&QuYuMuBiao::MName, currMuBiaoObj->MName);
    targets.push_back(currMuBiaoObj);
    Change<&CunDang::list_QuYuMuBiao>();
}

void MapManager::DelQuYuMuBiao(std::string_view mId) {
    const std::string id(mId);  // the caller's text may lie in the target that goes
    targets.Erase(&QuYuMuBiao::Id, id);
    Change<&CunDang::list_QuYuMuBiao>();
}

Ref<QuYuMuBiao> MapManager::GetQuYuMuBiaoById(std::string_view mId) { return targets.Find(&QuYuMuBiao::Id, mId); }

Ref<QuYuMuBiao> MapManager::DrawYuGuai() {
    if (targets.empty()) return {};
    // The draw is over all targets, resources too, and one without packs means that nobody comes.
    // With three packs among five targets, an even draw brings a fight three times in five.
    const Target& drawn = targets[size_t(MyTool::RollDianOne(0, int(targets.size()) - 1))];
    return drawn->GuaiDuiStrList.IsNull() ? nullptr : drawn;
}

Ref<QuYuMuBiao> MapManager::TryGetYuGuaiMuBiao() {
    const User& user = *currCunDang.currUserObj;
    const auto region = Map_BaseManager::CreateQuYuObjByName(user.UQuYuName);
    const bool isHeld = !region->QZhenYing.empty(), isOwn = isHeld && region->QZhenYing == user.UZhenYing;
    const auto party = HeroManager::GetHeroSaveListCurrFangAn();
    // Also keeps an empty party from the division below.
    if (region->QCityLevel > 0 || isOwn || party.empty()) return nullptr;
    const int count = int(party.size());
    int level = 0;
    for (const auto& hero : party) level += hero->HLevel;
    level /= count;
    // A party whose average level is above that of the region is left in peace.
    if (region->QLevel_avg < level) return nullptr;

    constexpr int kBeginner = 9;  // level
    // For a region of level 20 and three heroes averaging 18, this is 5 * (20 - 3 - 18) + 25 = 20.
    // A beginner comes down to 0, while land held by another side raises it to 70. Each unfinished
    // escort adds 20 more.
    int chance = 5 * (region->QLevel_avg - count - level) + 25;
    if (user.ULevel_jindu <= kBeginner) chance -= 20;
    if (isHeld) chance += 50;
    for (const auto& work : currCunDang.list_work)
        if (const auto& escort = work->WHuSongObj; escort && escort->HIsDone == 0) chance += 20;
    return MyTool::Rolls(chance) ? DrawYuGuai() : nullptr;
}

void MapManager::ChongZhiMuBiaoListAllForQuYu(const QuYu& currQuYu) {
    if (currQuYu.QCityLevel > 0) return;
    TurnTo(currQuYu.QName);
    // Replaces the whole list, so resources go too. The timers are not touched.
    targets = CreateMuBiaoListFor_jujidian(currQuYu);
    Change<&CunDang::list_QuYuMuBiao>();
}

Action MapManager::GouMaiChongZhi(const Ref<QuYu>& currQuYu) {
    constexpr int kPrice = 1000;
    return {.gold = kPrice,
            .poor = Str("需要 ", Blue(kPrice), " 金币"),
            .refusal = [=] { return currQuYu->QCityLevel > 0 ? "无法重置此地的怪堆" : ""; },
            .act = [=] { ChongZhiMuBiaoListAllForQuYu(*currQuYu); }};
}
