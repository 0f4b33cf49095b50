// How the party comes to another region. Nothing is charged here: each way of travel has its own price.
#include <algorithm>

#include "core/CunDangManager.h"
#include "core/Tints.h"
#include "game/heroes/HeroManager.h"
#include "game/player/UserManager.h"
#include "game/world/MapManager.h"
#include "model/User.h"
#include "ui/panels/main/Panel_Main.h"

void Panel_Main::DoChuanSong(const std::string& toQuYuName, bool isClearXunLu, float seconds_yanchi) {
    currCunDang.currMoveJinDu = 0;
    UserManager::GetInstrance().UpdateUserObj_quyu(toQuYuName);
    // What is planned begins where the party stands now, or it leads nowhere.
    auto& way = currCunDang.list_lujing_move;
    way.erase(way.begin(), isClearXunLu ? way.end() : std::ranges::find(way, toQuYuName));
    AddOneXiaoXi("移动", "队伍到达了" + MapManager::GetInstrance().GetQuYuNameShowWithMap(toQuYuName));
    LoadPaiQanShow();
    if (seconds_yanchi <= 0) return LoadChuanSongResult();
    OpenLoadingForm();
    Delay(seconds_yanchi, [this] {
        CloseLoadingForm();
        LoadChuanSongResult();
    });
}

void Panel_Main::LoadChuanSongResult() {
    LoadQuYuMessage();
    DoPlayBackMusic();
    Delay(0.1f, [this] { TryDoGuYongBingLiKaiShiJian(); });
    if (HeroManager::GetInstrance().CheckNeedBuJiJingLi()) Delay(0.5f, [this] { TryAutoBuJi(); });
}
