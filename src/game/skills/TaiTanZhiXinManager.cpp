/*
 * Rebuilds the fragments from the relic table at each read and lays the player's saved progress
 * over them. Everything else works on that one list in the current save: activation sets a flag in
 * it, and the bonuses are counted from the flags when asked for, so no total is stored that could
 * fall behind. The fragments have to be read before any of the counts mean something. The plan of
 * skills is kept apart from them and only gets an empty start here.
 */
#include "game/skills/TaiTanZhiXinManager.h"

#include <algorithm>

#include "catalogues/PlayerTables.h"
#include "core/CunDangManager.h"
#include "core/Numbers.h"
#include "core/Tints.h"
#include "game/goods/GoodsCreate.h"
#include "game/player/User_OtherManager.h"
#include "model/Goods.h"
#include "model/TaiTanZhiXin.h"
#include "model/User.h"

namespace {

using SuiPianList = TaiTanZhiXinManager::SuiPianList;
using FangAn = FangAnModel;

// A reference into the current save, not a copy: assigning to it replaces the save's own list.
auto& fragments = currCunDang.list_taitansuipian;

bool IsActive(const Ref<SuiPianModel>& fragment) { return fragment->TIsJiHuo == 1; }

}  // namespace

// --- Fragments ---

void TaiTanZhiXinManager::ReadTaiTanZhiXinSuiPianList() {
    if (!currCunDang.currUserObj) return;
    // Nothing of the stored list is changed here. It serves only as the source of what is carried
    // over into the fresh one.
    const auto stored = CunDangManager::ReadSaved<&CunDang::list_taitansuipian>();
    fragments = CreateTaiTanZhiXinSuiPianListByZhenYing(currCunDang.currUserObj->UZhenYing);
    // Names, works and rewards come from the table, so a change there reaches old saves. Only the
    // flag and the identities of the rewards are taken from the save.
    for (const auto& fragment : fragments)
        if (const auto before = stored.Find(&SuiPianModel::TOrder, fragment->TOrder)) {
            fragment->TIsJiHuo = before->TIsJiHuo;
            // Read again it is the same as it was saved, down to the identities of its rewards.
            const size_t rewards = std::min(fragment->TListJiangLi.size(), before->TListJiangLi.size());
            // The shorter of both lists sets the end, because the table may give more or fewer
            // rewards now than when the list was saved.
            for (size_t i = 0; i < rewards; ++i) fragment->TListJiangLi[i]->GId = before->TListJiangLi[i]->GId;
        }
    // Null means that nothing was ever stored, unlike a list that is merely empty. Only then does
    // the new list count as a change.
    if (stored.IsNull()) Change<&CunDang::list_taitansuipian>();
}

SuiPianList TaiTanZhiXinManager::CreateTaiTanZhiXinSuiPianListByZhenYing(std::string_view zhenYing) {
    auto list = SuiPianList::Empty();
    for (const RelicRow& row : tables::relic.Rows()) {
        // Numbers run from 1 in the order of the table's rows. Saved flags are matched by this
        // number, so a row put in between would pass the flags of later fragments on to their
        // neighbours.
        const int order = int(list.size()) + 1;
        list.push_back(New<SuiPianModel>({
            .TOrder = order,
            .TName = Str("碎片", order),
            .TWorkName = zhenYing == "联盟" ? row.league : row.tribe,
            .TListJiangLi = GoodsManager::CreateGoodsListByStr(row.reward),
        }));
    }
    return list;
}

bool TaiTanZhiXinManager::CheckCanJiHuo(const SuiPianModel& fragment) {
    return fragment.TIsJiHuo != 1 && User_OtherManager::CheckWorkIsDone(fragment.TWorkName);
}

Action TaiTanZhiXinManager::JiHuoTaiTanSuiPian(int currOrder) {
    // The price grows with the number: fragment 3 costs 600.
    const int price = currOrder * 200;
    return {
        .gold = price,
        .poor = Str("钱不够，需要", Blue(price)),
        .refusal =
            [=] {
                // Looked up by number whenever it is asked, since a new read replaces the fragment
                // objects. The act below uses its find unchecked and so relies on this refusal
                // having come back empty.
                const auto fragment = fragments.Find(&SuiPianModel::TOrder, currOrder);
                return fragment && CheckCanJiHuo(*fragment) ? "" : "未达成";
            },
        .act = [=] { Change<&CunDang::list_taitansuipian>().Find(&SuiPianModel::TOrder, currOrder)->TIsJiHuo = 1; }};
}

bool TaiTanZhiXinManager::CheckIsHeChengTaiTanZhiXin() { return std::ranges::all_of(fragments, IsActive); }

// Two for each active fragment: 7 active ones give 14.
int TaiTanZhiXinManager::GetTotLingDaoLi_EWai() {
    constexpr int kPerFragment = 2;
    return kPerFragment * int(std::ranges::count_if(fragments, IsActive));
}

// Whole points only, as the division drops the rest: 9 active fragments give 1 point, 10 give 2.
int TaiTanZhiXinManager::GetTianFuDian() {
    constexpr int kFragments = 5;  // for a point
    return int(std::ranges::count_if(fragments, IsActive)) / kFragments;
}
// Each entry in the list of talents counts as one point spent.
int TaiTanZhiXinManager::GetShengYuTianFuDian() {
    return GetTianFuDian() - int(currCunDang.currUserOtherObj->TianFuList.size());
}

// --- Skills ---

void TaiTanZhiXinManager::ReadTaiTanZhiXinFangAnObj() {
    CunDangManager::Read<&CunDang::currTaiTanZhiXinFangAn>();
    // A plan that was read stays as it is. Otherwise all six lists start empty rather than null.
    if (currCunDang.currTaiTanZhiXinFangAn) return;
    const auto none = List<Text>::Empty();
    currCunDang.currTaiTanZhiXinFangAn = New<FangAn>({none, none, none, none, none, none});
    Change<&CunDang::currTaiTanZhiXinFangAn>();
}
