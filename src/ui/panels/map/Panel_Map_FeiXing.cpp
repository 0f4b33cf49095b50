#include "ui/panels/map/Panel_Map_FeiXing.h"

#include "catalogues/Map_BaseManager.h"
#include "core/AudioManager.h"
#include "core/Joined.h"
#include "core/Tints.h"
#include "game/player/UserSettings.h"
#include "game/world/ChuanSongManager.h"
#include "game/world/MapLuJing.h"
#include "game/world/MapManager.h"
#include "game/world/MapQuYuMsg.h"
#include "model/Map.h"
#include "ui/panels/main/Panel_Main.h"
#include "ui/panels/map/Panel_Map.h"

namespace {

const Register<Panel_Map_FeiXingDian> registered;
const Register<Panel_Map_FeiXing> registeredList;

using MapManager::MapHere;

}  // namespace

void Panel_Map_FeiXingDian::LoadFeiXingDian(const Ref<QuYuMuBiao>& currMuBiao) {
    list_lujing = {};
    SetImageShow(*img_show, currMuBiao->MImg_path);
    LoadShowMsg();
}

void Panel_Map_FeiXingDian::LoadShowMsg() {
    std::string text = Str("      这是一个飞行点，可以到达任意与之相连的地点。每个链接点收费 ", Blue(300),
                           " 金币，可以为您省去不少时间。");
    if (list_lujing.empty()) {
        text += "\n路径：尚未选择目标";
    } else {
        const auto nameOf = [](const Text& map) { return MapManager::GetMapNameShow(map, true, false); };
        text += Str("\n路径：", Teal(Joined(list_lujing, "、", nameOf)), "\n花费金币：",
                    Red(ChuanSongManager::FeiXingPiao(Stages()).gold), "\n精力精力：",
                    Tinted("#BF0060", ChuanSongManager::kFeiXingJingLi * Stages()));
    }
    text_msg->SetText(text);
    text_do->SetText(list_lujing.empty() ? Indigo("选择目标") : Blue("开始飞行"));
    MyOnClick(*btn_do, [this] { list_lujing.empty() ? ChooseMuBiao() : DoFeiXing(); });
}

void Panel_Map_FeiXingDian::ChooseMuBiao() {
    const auto chosen = [this](const std::string& region) { SetMuBiao(region); };
    if (UserManager::GetUserSetByKey(Setting::飞行点打开地图方式) == "地图版")
        Open<Panel_Map>().LoadMap_World(chosen, true);
    else Open<Panel_Map_FeiXing>().LoadMapFeiXing(chosen);
}

void Panel_Map_FeiXingDian::SetMuBiao(const std::string& region) {
    if (!Map_BaseManager::CheckQuYuHasFeiXingDian(region)) {
        list_lujing = {};
        return OpenWaringForm("选择的区域没有飞行点！");
    }
    AudioManager::PlayYinXiao(YinXiao::点击);
    mubiaoquyuName = region;
    list_lujing = MapManager::GetZuoBiaoListMoveByAStar_FeiXingDian(MapHere(), MapManager::MapOf(region));
    LoadShowMsg();
}

void Panel_Map_FeiXingDian::DoFeiXing() {
    if (!Beside<Panel_Main>().DoChengZuo(mubiaoquyuName, "正在空中颠簸", ChuanSongManager::FeiXingPiao(Stages())))
        return;
    AudioManager::PlayYinXiao(YinXiao::狮鹫);
    Close();
}

void Panel_Map_FeiXing::LoadMapFeiXing(const std::function<void(const std::string&)>& callback_) {
    callback = callback_;
    List<Ref<QuYu>> list_feixingdian;
    for (const auto& map : Map_BaseManager::CreateMapListAll())
        for (const auto& region : Map_BaseManager::CreateMapQuYuListByMapName(map->MName))
            if (Map_BaseManager::CheckQuYuHasFeiXingDian(region->QName) &&
                Map_BaseManager::CheckCanDaoDaFeiXingDian(region->QName))
                list_feixingdian.push_back(region);
    text_msg->SetText(Str("所有飞行路线需要先跑到飞行点，然后手动激活才能使用！\n",
                          Amber("东陆和西陆之间没有飞行路线，可以坐船。"), "\n当前所在位置：",
                          MapManager::GetPositionShowName(MapManager::Here(), "")));
    input_search->SetText("");
    MyOnClick(*btn_search, [this] { pages.Show(); });
    MyOnClick(*btn_worldmap, [this] {
        Close();
        Open<Panel_Map>().LoadMap_World(callback, true);
    });
    pages.none = "这片大陆上还没有开通别的飞行点";
    pages.only = [this](const Ref<QuYu>& region) {
        const std::string& word = input_search->Text();
        return region->QMapName.find(word) != std::string::npos || region->QName.find(word) != std::string::npos;
    };
    pages.Load(
        list_feixingdian, "Prefabs/Main/one_feixing_didian_prefab", [this](Object& cell, const Ref<QuYu>& region) {
            cell.SetName(std::string(region->QName));
            cell.Get<Image>("Image_fengjing").SetPicture("Img_Background/" + region->QName);
            cell.Get<Label>("comText").SetText(Str(MapManager::GetMapNameShow(region->QMapName, true, true), "\n",
                                                   MapManager::GetQuYuShowName(*region, true)));
            MyOnClick(cell, [this, region] {
                OpenMessageForm_long(
                    MapManager::GetQuQuShowMsg(*Map_BaseManager::CreateQuYuObjDetailByName(region->QName)), "区域信息");
            });
            MyOnClick(cell.Child("Image_select"), [this, region] {
                Close();
                callback(region->QName);
            });
        });
}
