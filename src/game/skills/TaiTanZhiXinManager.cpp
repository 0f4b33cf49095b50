#include "game/skills/TaiTanZhiXinManager.h"

#include <algorithm>

#include "core/CunDangManager.h"
#include "core/Numbers.h"
#include "model/TaiTanZhiXin.h"
#include "model/User.h"

namespace {

using SuiPianList = List<Ref<TaiTanZhiXin::SuiPianModel>>;

constexpr int kSuiPianCount = 42;
constexpr int kLingDaoLiPerSuiPian = 2;

}  // namespace

void TaiTanZhiXinManager::ReadTaiTanZhiXinFangAnObj() {
    CunDangManager::Read<&CunDang::currTaiTanZhiXinFangAn>();
    if (currCunDang.currTaiTanZhiXinFangAn) return;
    const auto none = List<Text>::Empty();
    currCunDang.currTaiTanZhiXinFangAn = New<TaiTanZhiXin::FangAnModel>({none, none, none, none, none, none});
    SaveTaiTanZhiXinFangAnObj();
}

void TaiTanZhiXinManager::SaveTaiTanZhiXinFangAnObj() { CunDangManager::Save<&CunDang::currTaiTanZhiXinFangAn>(); }

void TaiTanZhiXinManager::ReadTaiTanZhiXinSuiPianList() {
    if (!currCunDang.currUserObj) return;
    const auto stored =
        CunDangManager::ReadMsg_QuanJu<SuiPianList>(Str("list_taitansuipian", currCunDang.currUserObj->UZhenYing));
    SuiPianList& list = currCunDang.list_taitansuipian = SuiPianList::Empty();
    for (int order = 1; order <= kSuiPianCount; ++order) {
        const auto same = std::ranges::find_if(stored, [=](const auto& suiPian) { return suiPian->TOrder == order; });
        list.push_back(New<TaiTanZhiXin::SuiPianModel>({
            .TOrder = order,
            .TName = Str("碎片", order),
            .TIsJiHuo = same == stored.end() ? 0 : (*same)->TIsJiHuo,
        }));
    }
}

int TaiTanZhiXinManager::GetTotLingDaoLi_EWai() {
    return kLingDaoLiPerSuiPian * int(std::ranges::count_if(currCunDang.list_taitansuipian, [](const auto& suiPian) {
               return suiPian->TIsJiHuo == 1;
           }));
}
