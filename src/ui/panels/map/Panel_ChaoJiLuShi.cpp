/*
 * Shows a fixed row of slots, each empty or holding the name of a region. A filled slot takes the
 * player to its region or can be cleared, an empty one can record the region where the player
 * stands. Recording and clearing share one question, and after a yes the whole list is built
 * again, so that the cells and their handlers match what is stored.
 */
#include "ui/panels/map/Panel_ChaoJiLuShi.h"

#include "catalogues/Map_BaseManager.h"
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/player/User_OtherManager.h"
#include "game/world/MapManager.h"
#include "model/Map.h"
#include "model/User.h"
#include "ui/panels/main/Panel_Main.h"

namespace {

const Register<Panel_ChaoJiLuShi> registered;

// Expects the name of an existing region; LoadDiDian deals with empty slots itself.
std::string Told(const Text& regionName) {
    const auto region = Map_BaseManager::CreateQuYuObjByName(regionName);
    const auto map = Map_BaseManager::CreateMapObjByMName(region->QMapName, false);
    return Str(MapManager::GetMapNameShow(map->MName, true, false), " ", Olive("[", map->MOrder, "]"), "\n",
               MapManager::GetQuYuShowName(*region, true));
}

}  // namespace

void Panel_ChaoJiLuShi::LoadChaoJiLuShi() { LoadDiDian(); }

void Panel_ChaoJiLuShi::LoadDiDian() {
    // This is a copy, so padding it with empty names up to kChaoJiLuShi leaves the saved list as
    // it is.
    auto regions = currCunDang.currUserOtherObj->ChaoJiLuShiList;
    regions.resize(User_OtherManager::kChaoJiLuShi);
    FillList(*tran_content, "Prefabs/Main/one_chaojilushi_prefab", regions,
             [this, index = 0](Object& cell, const Text& region) mutable {
                 const bool isEmpty = region.empty();
                 cell.Get<Image>("Image_fengjing").SetPicture(isEmpty ? "" : "Img_Background/" + region);
                 cell.Get<Label>("comText").SetText(isEmpty ? "未记录" : Told(region));
                 cell.Child("Image_del").SetActive(!isEmpty);
                 MyOnClick(cell.Child("Image_del"),
                           [this, index] { AskForChange(Str("确定要", Red("清除当前地点"), "吗？"), index, ""); });
                 MyOnClick(cell.Child("Image_select"), [this, index, region] {
                     if (!region.empty()) return DoChuanSong(region);
                     const Text& here = MapManager::Here();
                     AskForChange(Str("确定要", Red("记录地点"), "为", MapManager::GetQuYuShowName(here), "吗？"),
                                  index, here);
                 });
                 ++index;
             });
}

void Panel_ChaoJiLuShi::AskForChange(const std::string& question, int index, const Text& region) {
    Ask(question, [this, index, region] {
        AudioManager::PlayYinXiao(YinXiao::打造);
        User_OtherManager::UpdateChaoJiLuShiQuYu(index, region);
        LoadDiDian();
    });
}

void Panel_ChaoJiLuShi::DoChuanSong(const Text& region) {
    AudioManager::PlayYinXiao(YinXiao::传送);
    constexpr float kSeconds = 1.5f;
    Beside<Panel_Main>().DoChuanSong(region, false, kSeconds);
    // Closing waits as long as the time handed to the main panel for the journey.
    Delay(kSeconds, [this] { Close(); });
}
