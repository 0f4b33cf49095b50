/*
 * Keeps the player's battle plans in the current save: it creates them, repairs what was loaded,
 * puts heroes on and off, and renames. ReadFireFangAnList has to run first, as the other functions
 * work on the list it fills. The current plan is known by its name alone, stored with the user, so
 * names must stay unique and a rename has to carry that stored name along. The player's edits are
 * passed on through Change for the list or the user.
 */
#include "game/heroes/FireFangAnManager.h"

#include <algorithm>

#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserManager.h"
#include "model/FireFangAn.h"
#include "model/User.h"

namespace {

constexpr int kFangAnCount = 10;

List<Ref<FireFangAn>> CreateDefaults() {
    List<Ref<FireFangAn>> list;
    for (int order = 1; order <= kFangAnCount; ++order)
        list.push_back(New<FireFangAn>({
            .FId = MyTool::CreateGuid(),
            .FOrder = order,
            .FName = Str("方案", order),
            .FZhenFaId = "",
            .FRecordList = List<Ref<FangAnRecord>>::Empty(),
            .FJunTuanNameList = List<Text>::Empty(),
            .FGoodsNameList = List<Text>::Empty(),
        }));
    return list;
}

}  // namespace

void FireFangAnManager::ReadFireFangAnList() {
    auto& list = currCunDang.list_FireFangAn;
    CunDangManager::Read<&CunDang::list_FireFangAn>();
    if (list.empty()) {
        // A save without plans gets "方案1" to "方案10". They hold no heroes, so the repairs below
        // have nothing to do.
        list = CreateDefaults();
        Change<&CunDang::list_FireFangAn>();
        return;
    }
    for (const auto& fangAn : list)
        if (fangAn)
            for (const auto& placed : fangAn->FRecordList) {
                // A saved row 3 becomes 5, and a saved column 7 becomes 5.
                placed->FRow_num = std::clamp(placed->FRow_num, 5, 8);  // the player's half of the board
                placed->FCol_num = std::clamp(placed->FCol_num, 1, 5);
            }
    // With the roster lost no hero would be found, and the clean-up below would empty each plan.
    if (HeroManager::IsRosterLost()) return;
    size_t removed = 0;
    for (const auto& fangAn : list)
        if (fangAn)
            removed += std::erase_if(fangAn->FRecordList,
                                     [](const auto& placed) { return !HeroManager::GetHeroSaveById(placed->FHId); });
    if (removed) Change<&CunDang::list_FireFangAn>();
}

Ref<FireFangAn> FireFangAnManager::GetCurrFireFangAn() {
    User& user = *currCunDang.currUserObj;
    // A stored name that fits no plan makes the first plan current and is replaced by its name.
    // The result is null just when there are no plans.
    if (const auto named = GetFireFangAnByFName(user.UFangAnName)) return named;
    if (currCunDang.list_FireFangAn.empty()) return {};
    const auto first = currCunDang.list_FireFangAn.front();
    user.UFangAnName = first->FName;
    Change<&CunDang::currUserObj>();
    return first;
}

Ref<FireFangAn> FireFangAnManager::GetFireFangAnByFName(std::string_view fName) {
    return currCunDang.list_FireFangAn.Find(&FireFangAn::FName, fName);
}

void FireFangAnManager::DoShangZhen(std::string_view hId, int rowNum, int colNum) {
    const auto fangAn = GetCurrFireFangAn();
    if (!fangAn || CheckHeroIsInCurrFangAn(hId, fangAn)) return;
    // The record takes the column before the row. Whether the cell is free isn't tested here;
    // CheckZuoBiaoIsZhanYong answers that.
    fangAn->FRecordList.push_back(New<FangAnRecord>({hId, colNum, rowNum}));
    Change<&CunDang::list_FireFangAn>();
}

void FireFangAnManager::DoXiaZhen(std::string_view hId) {
    const auto fangAn = GetCurrFireFangAn();
    if (!fangAn || fangAn->FRecordList.empty()) return;
    auto& placed = fangAn->FRecordList;
    const auto last = std::find_if(placed.rbegin(), placed.rend(), [&](const auto& each) { return each->FHId == hId; });
    // The base of a reverse iterator lies one past its element, so the step by one is needed to
    // erase the hero found and not its neighbour.
    if (last != placed.rend()) placed.erase(std::next(last).base());
    Change<&CunDang::list_FireFangAn>();
}

bool FireFangAnManager::CheckHeroIsInCurrFangAn(std::string_view hId, Ref<FireFangAn> currFangAn) {
    if (!currFangAn) currFangAn = GetCurrFireFangAn();
    return currFangAn && currFangAn->FRecordList.Contains(&FangAnRecord::FHId, hId);
}

bool FireFangAnManager::CheckZuoBiaoIsZhanYong(const FireFangAn& currFangAn, int rowNum, int colNum) {
    return std::ranges::any_of(currFangAn.FRecordList, [&](const auto& placed) {
        return placed->FRow_num == rowNum && placed->FCol_num == colNum;
    });
}

bool FireFangAnManager::CheckLingDaoLiIsYiChu(Ref<FireFangAn> currFireFangAn) {
    if (!currFireFangAn) currFireFangAn = GetCurrFireFangAn();
    return UserManager::GetMaxLingDaoLi() < UserManager::GetTotLingDaoLi(currFireFangAn);
}

std::string FireFangAnManager::SetFangAnName(int currIndex, std::string_view fName_new) {
    Ref<FireFangAn> renamed;
    for (const auto& fangAn : currCunDang.list_FireFangAn) {
        // The index counts from 0 and FOrder from 1: index 2 means the plan with FOrder 3. The
        // whole list is checked for the new name before anything changes.
        if (fangAn->FOrder == currIndex + 1 && !renamed) renamed = fangAn;
        if (fangAn->FOrder != currIndex + 1 && fangAn->FName == fName_new) return "当前方案名称已存在";
    }
    if (!renamed) return "";
    if (renamed->FName == fName_new) return "名字不能跟原名字一样";

    User& user = *currCunDang.currUserObj;
    // Has to come before the plan gets its new name. Otherwise the stored name would fit no plan,
    // and GetCurrFireFangAn would fall back to the first one.
    if (user.UFangAnName == renamed->FName) {
        user.UFangAnName = fName_new;
        Change<&CunDang::currUserObj>();
    }
    renamed->FName = fName_new;
    Change<&CunDang::list_FireFangAn>();
    return "";
}
