#include "ui/panels/works/Panel_MapWorkList.h"

#include <algorithm>
#include <tuple>
#include <unordered_map>

#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/player/User_OtherManager.h"
#include "game/works/WorkFaBu.h"
#include "game/works/WorkManager.h"
#include "game/works/WorkTexts.h"
#include "game/works/WorkTiJiao.h"
#include "game/works/Work_BaseManager.h"
#include "game/world/MapLuJing.h"
#include "game/world/MapManager.h"
#include "model/User.h"
#include "model/Work.h"
#include "ui/panels/main/Panel_Main.h"
#include "ui/panels/works/WorkShow.h"

namespace {
const Register<Panel_MapWorkList> registered;
constexpr const char* kOpen = "未完成";
bool IsFinished(const Ref<Work>& work) { return User_OtherManager::CheckWorkIsDone(work->WName); }

// What the hero can take comes first, easy before hard and near before far.
void Sort(List<Ref<Work>>& works) {
    constexpr int kHarder = 2;  // levels above the hero's that are no trouble yet
    std::unordered_map<std::string_view, size_t> ways;
    const auto wayTo = [&](const Text& region) {
        const auto [way, isNew] = ways.try_emplace(region);
        if (isNew && region != MapManager::Here())
            way->second = MapManager::GetLuJingListByQuYu(MapManager::Here(), region).size() - 1;  // none: far
        return way->second;
    };
    std::ranges::stable_sort(works, {}, [&](const Ref<Work>& work) {
        const bool waits = !work->WName_parent.empty() && !User_OtherManager::CheckWorkIsDone(work->WName_parent);
        const int tooHard = std::max(work->WLevel - currCunDang.currUserObj->UHeroLevel - kHarder, 0);
        return std::tuple(waits, tooHard, wayTo(work->WFromQuYu), work->WLevel);
    });
}

}  // namespace

void Panel_MapWorkList::LoadMapWorkList(const std::string& mapName_) {
    img_changjing->SetPicture("Img_Background/" + mapName_);
    text_showMap->SetText("地图：" + MapManager::GetMapNameShow(mapName_, true, false));
    pages.Filter(
        *btn_group_type, [](const Ref<Work>& work, const Text& type) { return IsFinished(work) == (type != kOpen); },
        kOpen);
    auto works = Work_BaseManager::CreateWorkListByMapName(mapName_, false);
    std::erase_if(works, [](const auto& work) {
        return !work->WZhenYing.empty() && work->WZhenYing != currCunDang.currUserObj->UZhenYing;
    });
    Sort(works);
    pages.none = "这张地图上没有您这个阵营的任务";
    pages.noneFits = "这一类里没有任务";
    pages.Load(works, "Prefabs/Main/one_npcWork_prefab",
               [this](Object& row, const Ref<Work>& work) { FillRow(row, work); });
}

void Panel_MapWorkList::FillRow(Object& row, const Ref<Work>& work) {
    const bool isFinished = IsFinished(work);
    const std::string scroll = WorkManager::FindRenWuJuanZhou(work->WName) ? Str("在包裹里") : Grey("出自战利品");
    row.Get<Image>("Image_npcFace").SetPicture(WorkShow::GetFaceOfGiver(*work));
    row.Get<Label>("comText").SetText(
        Str(WorkManager::GetWorkShowName(*work),
            WorkManager::CheckHasWork(work->WName) ? Str(" ", Green("[执行中]")) : Str(), "\n",
            work->WFromQuYu.empty() ? scroll : MapManager::GetQuYuShowName(work->WFromQuYu)));
    row.Child("Image_down").SetActive(isFinished);
    row.Child("Image_dingwei").SetActive(!isFinished && !work->WFromQuYu.empty());
    const auto tell = [this, work] { Beside<Panel_Main>().OpenWorkNeedDetailByName(work->WName, [this] { Close(); }); };
    MyOnClick(row, tell);
    MyOnClick(row.Child("Image_dingwei"), [this, work, tell] {
        if (!WorkManager::CheckHasWork(work->WName) &&
            (!WorkManager::IsGiven(*work) || !WorkManager::CheckAddWork(*work).empty()))
            return tell();  // nobody speaks of it, or it couldn't be taken
        Beside<Panel_Main>().DoDingWeiAndMove(work->WFromQuYu);
        Close();
    });
}
