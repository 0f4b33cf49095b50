#include "ui/panels/map/Panel_Map_Move.h"

#include <cmath>

#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/Joined.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/Input.h"
#include "engine/Search.h"
#include "game/heroes/HeroChuZhan.h"
#include "game/heroes/HeroLists.h"
#include "game/heroes/HeroProgress.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/ChengJiuManager.h"
#include "game/player/UserGuide.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "game/world/MapLuJing.h"
#include "game/world/MapManager.h"
#include "game/world/MapMuBiaoCunDang.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "ui/panels/main/Panel_Main.h"

namespace {

const Register<Panel_Map_Move> registered;

constexpr const char *kOneByOne = "单点移动", *kOnAndOn = "连续移动";
constexpr float kStepSeconds = 0.04f;

bool IsOneByOne() { return UserManager::GetUserSetByKey(Setting::移动方式) == kOneByOne; }

using MapManager::MapOf;

}  // namespace

void Panel_Map_Move::OnCreate() {
    MyOnClick(*btn_cancel, [this] {
        AudioManager::PlayYinXiao(YinXiao::点击);
        MapManager::SetLuJing({});
        Close();
    });
    MyOnClick(*btn_zanting, [this] {
        AudioManager::PlayYinXiao(YinXiao::点击);
        Close();
    });
    MyOnClick(*btn_moveWay, [this] {
        AudioManager::PlayYinXiao(YinXiao::点击);
        UserManager::SaveUserSet(Setting::移动方式, IsOneByOne() ? kOnAndOn : kOneByOne);
        ShowMoveWay();
    });
}

void Panel_Map_Move::LoadMapMove() {
    AudioManager::PlayYinXiao(YinXiao::队伍行进, true);
    constexpr int kNeighs = 30;  // percent
    if (MyTool::Rolls(kNeighs)) AudioManager::PlayYinXiao(YinXiao::马叫);
    bol_isMoving = false;
    CancelDelays();
    ShowTieShi();
    ShowDuiWu();
    ShowMoveWay();

    const auto refuse = [this](const std::string& why) {
        OpenWaringForm(why);
        Close();
    };
    if (!MapManager::HasLuJing()) return refuse("找不到合适的路径！");
    if (const std::string why = HeroManager::CheckCanChuZhan(""); !why.empty()) return refuse(why);

    const Text& here = MapManager::Here();
    const auto& way = currCunDang.list_lujing_move;
    currMuBiaoQuYu = way[1];
    Beside<Panel_Main>().DrawFengJingAhead(IsOneByOne() ? currMuBiaoQuYu : way.back());
    if (MapOf(here) != MapOf(currMuBiaoQuYu)) return MoveKuaDiTu();
    const auto road = MapManager::GetMapLianJieByTiaoJian(here, currMuBiaoQuYu);
    if (!road) return refuse("找不到合适的路径！");

    ShowDiTu();
    text_jindu->SetText(Str("正在朝 ", MapManager::GetQuYuShowName(currMuBiaoQuYu), " 移动"));

    HeroManager::AddJingLiForCurrFangAn(-2 * road->LuCheng);  // each time one sets out
    totLuCheng = road->LuCheng * 100;
    currJinDu = currCunDang.currMoveJinDu;
    oneStepMove = int(std::lrint((float(UserManager::GetMoveSuDu()) * 0.2f + 1) * 6));
    slider_jindu->SetBounds(0, totLuCheng);
    slider_jindu->SetValue(currJinDu);
    currTime_tot = currSecond_tot_leiji = 0;
    bol_isMoving = true;
}

void Panel_Map_Move::ShowTieShi() {
    const auto faces = HeroManager::GetHeroFaceShowImgList();
    const auto tips = UserManager::CreateXinShouTiShi();
    img_tieshi->SetPicture("Portrait/" + MyTool::RollOneFromList(faces));
    text_tieshi->SetText(std::string(MyTool::RollOneFromList(tips)));
}

void Panel_Map_Move::ShowDuiWu() {
    FillList(*tran_content, "Prefabs/Main/one_heromove_prefab", HeroManager::GetHeroSaveListCurrFangAn(),
             [](Object& cell, const Ref<Hero_save>& hero) {
                 cell.Get<Image>("Image_heroFace").SetPicture("Portrait/" + hero->HImg_face);
                 cell.Get<Slider>("comSlider_onlyshow").SetValue(hero->HJingLi);
             });
}

void Panel_Map_Move::ShowMoveWay() { text_moveWay->SetText(IsOneByOne() ? Blue(kOneByOne) : Plum(kOnAndOn)); }

void Panel_Map_Move::ShowDiTu() {
    const Text map = MapOf(MapManager::Here());
    const auto& way = currCunDang.list_lujing_move;
    text_title->SetText(MapManager::GetMapNameShow(map, true, false));
    tran_map->LoadMap(map, [](const Text&) {});
    tran_map->ShowSelect(way.back());
    tran_map->ShowLuJing(way);
    text_lujing->SetText(Joined(way, "-", [](const Text& region) { return MapManager::GetQuYuShowName(region); }));
}

void Panel_Map_Move::MoveKuaDiTu() {
    HeroManager::AddJingLiForCurrFangAn(-MapManager::GetJingLiNeedKuaDiTu());
    Beside<Panel_Main>().DoChuanSong(currMuBiaoQuYu, false, 0);
    if (IsOneByOne() || !MapManager::HasLuJing()) return Close();
    if (!GetObject().IsActive()) return;
    ShowDiTu();
    slider_jindu->SetValue(0);
    text_jindu->SetText("");
    Delay(1, [this] { GoOn(); });
}

void Panel_Map_Move::OnFrame(float seconds) {
    if (!bol_isMoving || !IsInFront(GetObject())) return;  // what has opened on the way is read first
    currTime_tot += seconds;
    currSecond_tot_leiji += seconds;
    if (currTime_tot >= kStepSeconds) {
        currTime_tot = 0;
        currJinDu += oneStepMove;
        slider_jindu->SetValue(currJinDu);
        if (currJinDu >= totLuCheng) return DaoDa();
    }
    const float sinceStep = float(oneStepMove) * currTime_tot / kStepSeconds;
    tran_map->MoveQiZhi(MapManager::Here(), currMuBiaoQuYu, (float(currJinDu) + sinceStep) / float(totLuCheng));
}

void Panel_Map_Move::DaoDa() {
    constexpr float kDaysPerSecond = 0.2f;
    bol_isMoving = false;
    ChengJiuManager::AddChengJiuOne(23, "区域移动次数", 1, true);
    UserManager::AddTimeLiuDong(currSecond_tot_leiji * kDaysPerSecond);
    Beside<Panel_Main>().DoChuanSong(currMuBiaoQuYu, false, 0);

    if (const auto met = MapManager::TryGetYuGuaiMuBiao()) {
        currCunDang.currMoveJinDu = currJinDu;
        ChengJiuManager::AddChengJiuOne(24, "移动中遇怪次数", 1, true);
        Beside<Panel_Main>().DoYuGuai(met);
        return Close();
    }
    if (IsOneByOne() || !MapManager::HasLuJing()) {
        Input::Opened(Beside<Panel_Main>().GetObject());  // it is seen again, and nobody tapped
        return Close();
    }
    GoOn();
}

void Panel_Map_Move::GoOn() {
    if (!GetObject().IsActive()) return;  // something in the last region holds the party up
    if (!IsInFront(GetObject())) return Delay(0.2f, [this] { GoOn(); });
    LoadMapMove();
}
