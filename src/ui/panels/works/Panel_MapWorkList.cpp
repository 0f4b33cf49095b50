#include "ui/panels/works/Panel_MapWorkList.h"

#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/player/User_OtherManager.h"
#include "game/works/WorkManager.h"
#include "game/works/WorkTexts.h"
#include "game/works/Work_BaseManager.h"
#include "game/world/MapManager.h"
#include "model/User.h"
#include "model/Work.h"
#include "ui/panels/main/Panel_Main.h"
#include "ui/panels/works/WorkShow.h"

namespace {
const Register<Panel_MapWorkList> registered;
constexpr const char* kOpen = "未完成";
bool IsFinished(const Ref<Work>& work) { return User_OtherManager::CheckWorkIsDone(work->WName); }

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
    pages.none = "这张地图上没有您这个阵营的任务";
    pages.noneFits = "这一类里没有任务";
    pages.Load(works, "Prefabs/Main/one_npcWork_prefab",
               [this](Object& row, const Ref<Work>& work) { FillRow(row, work); });
}

void Panel_MapWorkList::FillRow(Object& row, const Ref<Work>& work) {
    const bool isFinished = IsFinished(work);
    row.Get<Image>("Image_npcFace").SetPicture(WorkShow::GetFaceOfGiver(*work, "Hero_Face/border_hero"));
    row.Get<Label>("comText").SetText(Str(WorkManager::GetWorkShowName(*work),
                                          WorkManager::CheckHasWork(work->WName) ? Str(" ", Green("[执行中]")) : Str(),
                                          "\n", MapManager::GetQuYuShowName(work->WFromQuYu)));
    row.Child("Image_down").SetActive(isFinished);
    row.Child("Image_dingwei").SetActive(!isFinished && !work->WFromQuYu.empty());
    MyOnClick(row, [this, work] { Beside<Panel_Main>().OpenWorkNeedDetailByName(work->WName); });
    MyOnClick(row.Child("Image_dingwei"), [this, work] {
        Beside<Panel_Main>().DoDingWeiAndMove(work->WFromQuYu);
        Close();
    });
}
