#include "game/world/LieXi.h"

#include "catalogues/Map_BaseManager.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/heroes/HeroLists.h"
#include "game/player/UserSettings.h"
#include "game/world/GuanQiaTeShu.h"
#include "game/world/MapManager.h"
#include "model/Map.h"

namespace {

void Save(std::string_view region, const std::string& races) {
    UserManager::SaveUserSet(Setting::邪能裂隙所在的区域, region);
    UserManager::SaveUserSet(Setting::邪能裂隙所限定的种族, races);
}

}  // namespace

std::string LieXi::GetQuYu() { return UserManager::GetUserSetByKey(Setting::邪能裂隙所在的区域); }

Ref<QuYuMuBiao> LieXi::CreateMuBiao() {
    return New<QuYuMuBiao>({
        .Id = MyTool::CreateGuid(),
        .MQuYuName = GetQuYu(),
        .MType = MuBiaoType::副本,
        .MName = GuanQiaManager::kLieXi,
        .MImg_path = "Img_JianZhu/旋涡",
        .MNanDu = 5,
        .MDesc = UserManager::GetUserSetByKey(Setting::邪能裂隙所限定的种族),
    });
}

bool LieXi::TryOpen() {
    constexpr int kChance = 40, kRaces = 5;
    if (!MyTool::Rolls(kChance)) return false;
    if (Map_BaseManager::CreateQuYuObjDetailByName(MapManager::Here())->QGuaiWuFenBuList.empty()) return false;
    auto races = HeroManager::GetHeroSortNameAll(false);
    std::erase(races, ZhongZu::其它);
    Save(MapManager::Here(), MyTool::JoinStr(MyTool::RollDianFromList(races, kRaces)));
    return true;
}

void LieXi::Close() { Save("", ""); }
