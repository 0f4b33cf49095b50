/*
 * Lists the ways of travelling in pages and carries out the chosen one. ChuanSongManager has the
 * first word on each journey; only if it does not refuse does the main panel set off.
 */
#include "ui/panels/map/Panel_Map_ChuanSong.h"

#include "core/Tints.h"
#include "game/world/ChuanSongManager.h"
#include "model/User.h"
#include "ui/panels/main/Panel_Main.h"

const Register<Panel_Map_ChuanSong> registered;

void Panel_Map_ChuanSong::LoadMapChuanSong() {
    pages.Load(
        ChuanSongManager::GetChuanSongList, "Prefabs/Main/one_chuansong_prefab",
        [this](Object& cell, const Ref<ChuanSongModel>& way) {
            cell.SetName(std::string(way->CQuYuName));
            cell.Get<Image>("Image_fengjing").SetPicture("Img_Background/" + way->CQuYuName);
            cell.Get<Image>("Image_goods").SetPicture(std::string(way->CImgShow));
            cell.Get<Label>("comText").SetText(
                Str(Navy(way->CMapName), " - ", Tinted("#642100", way->CQuYuName), "\n条件：", Moss(way->CMark)));
            Object& button = cell.Child("Image_select");
            button.SetActive(way->CCanChuanSong);
            // The button shows only where CCanChuanSong is set, but UseChuanSong can still refuse
            // when it is clicked.
            MyOnClick(button, [this, way] { ChooseChuanSong(way); });
        },
        kSamePage);
}

void Panel_Map_ChuanSong::ChooseChuanSong(const Ref<ChuanSongModel>& way) {
    // Only this type asks first, as its question speaks of using a scroll; other ways start at
    // once.
    if (way->CType != "卷轴") return DoChuanSong(*way);
    Ask(Str("确定要", Red("使用传送卷轴"), "传送到", Brown(way->CMapName), " - ", Blue(way->CQuYuName), "吗？"),
        [this, way] { DoChuanSong(*way); });
}

void Panel_Map_ChuanSong::DoChuanSong(const ChuanSongModel& way) {
    // An empty string means that the way was accepted. This comes before the sound and the
    // journey, so a refusal only shows its text and leaves the panel open.
    const std::string refusal = ChuanSongManager::UseChuanSong(way);
    if (!refusal.empty()) return OpenWaringForm(refusal);
    AudioManager::PlayYinXiao(YinXiao::传送);
    constexpr float kSeconds = 1.5f;
    Beside<Panel_Main>().DoChuanSong(way.CQuYuName, true, kSeconds);
    Delay(kSeconds, [this] { Close(); });
}
