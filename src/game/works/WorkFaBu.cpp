/*
 * Finds out which works the player can get, from whom and where. Offers are created from the
 * catalogue at each call and filtered by side, level and the works already held, so they aren't
 * stored. Bounties that one person gives depend on a countdown instead. The bounties on the notice
 * boards are the exception: they are kept in the save, one for each region, until a new one takes
 * their place.
 */
#include "game/works/WorkFaBu.h"

#include <algorithm>

#include "catalogues/Map_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/Numbers.h"
#include "game/player/DaoJiShiManager.h"
#include "game/works/WorkManager.h"
#include "game/works/Work_BaseManager.h"
#include "model/Map.h"
#include "model/User.h"
#include "model/Work.h"

namespace {

// An empty name means that the person has no such bounty. One that is already held isn't offered a
// second time, even when its countdown is over.
bool IsTeShuOpen(std::string_view wName) {
    return !wName.empty() && !WorkManager::CheckHasWork(wName) && WorkManager::GetDaysUntilNext(wName) <= 0;
}

}  // namespace

float WorkManager::GetDaysUntilNext(std::string_view wName) {
    // The countdown is filed under the work's name followed by 任务刷新. Whatever starts it has to
    // build the same key.
    return DaoJiShiManager::GetDaoJiShiMinutesByKey(Str(wName, "任务刷新"));
}

int WorkManager::GetLeastLevel(const Work& work) {
    constexpr int kAhead = 2;
    // The first work of a chain shows up two levels early: one of level 10 from level 8 on. Later
    // ones ask only for level 1, since the chain itself sets their pace.
    return work.WName_parent.empty() ? work.WLevel - kAhead : 1;
}

bool WorkManager::IsOffered(const Work& work) {
    const User& user = *currCunDang.currUserObj;
    // A work without a side is open to both. The current user must be loaded, as it is
    // dereferenced unchecked.
    return (work.WZhenYing.empty() || work.WZhenYing == user.UZhenYing) && GetLeastLevel(work) <= user.ULevel_jindu &&
           !CheckHasWork(work.WName);
}

List<Text> WorkManager::GetNpcNameListGiveWork(std::string_view currQuYuName) {
    auto names = List<Text>::Empty();
    const auto region = Map_BaseManager::CreateQuYuObjDetailByName(currQuYuName);
    if (!region) return names;
    // Created once for the whole map and then searched for each person, rather than built anew for
    // everybody.
    const auto offers = Work_BaseManager::CreateWorkListByMapName(region->QMapName, true);
    // One offer is enough, so a person is listed once however many works they have.
    for (const auto& person : region->QNPCList)
        if (IsTeShuOpen(Work_BaseManager::GetTeShuXuanShang(person->NPCName)) ||
            std::ranges::any_of(
                offers, [&](const Ref<Work>& work) { return work->WFromNPC == person->NPCName && IsOffered(*work); }))
            names.push_back(person->NPCName);
    return names;
}

List<Ref<Work>> WorkManager::GetWorkListFromNPCName(std::string_view mapName, std::string_view npcName) {
    auto works = List<Ref<Work>>::Empty();
    // Works to hand in come first and are the save's own objects, so a change to them changes the
    // player's progress. The offers that follow are new objects.
    for (const auto& held : currCunDang.list_work)
        if (NameOf(held->WToNPC) == npcName) works.push_back(held);
    for (const auto& offer : Work_BaseManager::CreateWorkListByMapName(mapName, true))
        if (offer->WFromNPC == npcName && IsOffered(*offer)) works.push_back(offer);
    if (const std::string_view bounty = Work_BaseManager::GetTeShuXuanShang(npcName); IsTeShuOpen(bounty))
        works.push_back(Work_BaseManager::CreateWorkByXuanShang_teshu(bounty));
    return works;
}

Text WorkManager::GetHouseOf(std::string_view quYuName, std::string_view npcName) {
    const auto region = Map_BaseManager::CreateQuYuObjDetailByName(quYuName);
    const auto person = region ? region->QNPCList.Find(&Map::NPCModel::NPCName, npcName) : nullptr;
    // The empty text also comes back when the region is unknown or the person doesn't live there.
    return person ? person->NPCJianZhuName : "";
}

void WorkManager::GetWorkNameListAllByDiGui(std::string_view workName, List<Text>& list_workName) {
    // For a chain A, B, C, starting at C appends B and then A. The list isn't cleared first. The
    // walk ends at a work without a parent or one the catalogue doesn't know, so a chain must not
    // lead back into itself.
    for (auto work = Work_BaseManager::CreateWork_simpleByName(workName); work && !work->WName_parent.empty();
         work = Work_BaseManager::CreateWork_simpleByName(work->WName_parent))
        list_workName.push_back(work->WName_parent);
}

// --- The notice boards ---

constexpr int kCapital = 2;

Ref<Work> WorkManager::GetXuanShangWork(std::string_view quyuName) {
    // Bounties are found by the region they come from, so a new one has to carry the region's name
    // to be found next time.
    const auto offer = currCunDang.list_work_xuanshang.Find(&Work::WFromQuYu, quyuName);
    return offer ? offer : ShuaXinXuanShangWork(quyuName);
}

Ref<Work> WorkManager::ShuaXinXuanShangWork(std::string_view quyuName) {
    const auto region = Map_BaseManager::CreateQuYuObjByName(quyuName);
    // An unknown region leaves the stored bounties untouched.
    if (!region) return {};
    const auto bounty = region->QCityLevel == kCapital ? Work_BaseManager::CreateWorkByXuanShang_world(quyuName)
                                                       : Work_BaseManager::CreateWorkByXuanShang(quyuName);
    auto& bounties = Change<&CunDang::list_work_xuanshang>();
    // The old one goes even if no new one could be created. Erasing before adding keeps it at one
    // bounty a region.
    bounties.Erase(&Work::WFromQuYu, quyuName);
    if (bounty) bounties.push_back(bounty);
    return bounty;
}
