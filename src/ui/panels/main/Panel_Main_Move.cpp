// How the party comes to another region. Nothing is charged here: each way of travel has its own price.
#include <algorithm>
#include <utility>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/Map_BaseManager.h"
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroProgress.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/GuaJi.h"
#include "game/player/UserGuide.h"
#include "game/player/UserLists.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "game/world/MapLuJing.h"
#include "game/world/MapManager.h"
#include "model/Goods.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/User.h"
#include "ui/panels/caiji/Panel_CangBaoTuList.h"
#include "ui/panels/main/Panel_KaiQiDongHua.h"
#include "ui/panels/main/Panel_Main.h"
#include "ui/panels/map/Panel_Map_Move.h"
#include "ui/panels/map/Panel_Map_quyu.h"

// --- The way that is planned ---

void Panel_Main::LoadLuJingMsg() {
    const bool hasWay = MapManager::HasLuJing();
    const auto& way = currCunDang.list_lujing_move;
    text_lujing->SetText(hasWay ? "路径：" + MapManager::GetQuYuNameShowWithMap(way.back()) : Grey("当前没有规划路径"));
    btn_clear_lujing->GetObject().SetActive(hasWay);
    XiaoHuiAllChildObj_fromPool(*tran_content_lujing);
    for (size_t i = 1; i < way.size(); ++i)
        CreateGameObj_fromPool("Prefabs/Main/one_lujing_prefab", *tran_content_lujing)
            .Get<Label>("comText")
            .SetText(std::string(way[i]));
    MyOnClick(*btn_clear_lujing, [this] {
        MapManager::SetLuJing({});
        AudioManager::PlayYinXiao(YinXiao::梆子);
    });
}

void Panel_Main::LoadMoveBtn() {
    constexpr int kMove = 16;  // the guide's step before it sends the player out
    btn_move->GetObject().SetActive(currXinShouJuQingIndex >= kMove);
    MyOnClick(*btn_move, [this] { DoMove(); });
}

bool Panel_Main::MayLeave() {
    constexpr int kSetsOut = 17;  // the guide's step to the capital
    const bool may = currXinShouJuQingIndex >= kSetsOut;
    if (!may) OpenWaringForm("还是先完成新手指引任务吧！");
    return may;
}

void Panel_Main::DoMove() {
    if (!MayLeave()) return;
    GetObject().Parent()->Child("Panel_JianZhu").SetActive(false);  // a work may have sent the party off from there
    // The dead gather by themselves, too, and take ships. They can't walk back, and not every place has a bed for them:
    // in an inn that takes them in, or in the legion's own house.
    const bool hasInn = MapManager::IsWelcome(*currQuYu) && currQuYu->QJianZhuFenBu.find(JianZhu::旅店) != Text::npos;
    const bool hasBed =
        JunTuanZhuDiManager::HasZhuDi(currQuYu->QName) && JunTuanZhuDiManager::GetJianZhuLevel(JianZhu::佣兵舍屋) > 0;
    if (HeroManager::GetHeroSaveZhuJue()->HIsSiWang == 1 && !hasInn && !hasBed) return CheckAndChuanSongHuiCheng();
    const auto plan = [this](const std::string& way) {
        MapManager::SetLuJing(MyTool::GetStringListByStr(way));
        DoMove();
    };
    if (!MapManager::HasLuJing()) return Open<Panel_Map_quyu>().LoadMapQuYu(currQuYu->QMapName, plan, false);
    DoneXinShouZhiYin(17);  // also on the way to a work's place, which may be the capital
    Open<Panel_Map_Move>().LoadMapMove();
}

void Panel_Main::DoDingWeiAndMove(const std::string& mubiaoQuYuName, bool isMove) {
    const Text& here = MapManager::Here();
    if (mubiaoQuYuName.empty()) return OpenWaringForm("当前任务无法定位！");
    if (mubiaoQuYuName == here) return OpenWaringForm("当前已经是目标区域！");
    const std::string refusal = MapManager::DoDingWei(mubiaoQuYuName);
    if (!refusal.empty()) OpenWaringForm(refusal);
    if (isMove) DoMove();
    else if (refusal.empty()) OpenWaringForm("路径成功定位到" + mubiaoQuYuName, kDone);
}

void Panel_Main::LoadKuaiJieLuKou() {
    Button* const boards[] = {&*btn_lukou1, &*btn_lukou2};
    for (Button* board : boards) board->GetObject().SetActive(false);
    if (UserManager::GetUserSetByKey(Setting::路口快捷菜单) != "开启") return;
    size_t used = 0;
    for (const Text& name : MyTool::GetStringListByStr(currQuYu->QMapLianJie)) {
        const auto region = Map_BaseManager::CreateQuYuObjByName(name);
        if (!region || used == std::size(boards)) continue;
        Button& board = *boards[used++];
        board.GetObject().SetActive(true);
        board.GetObject().Get<Label>("Text").SetText(MapManager::GetQuYuShowName(*region, true));
        MyOnClick(board, [this, name] { DoChuanSong(name, false, 0); });
    }
}

// --- Arrival ---

void Panel_Main::DoChengZuo(const std::string& toQuYuName, const std::string& title, std::function<void()> arrive) {
    DrawFengJingAhead(toQuYuName);
    Open<Panel_KaiQiDongHua>().LoadKaiQiDongHua(std::move(arrive), title, 2);
}

bool Panel_Main::DoChengZuo(const std::string& toQuYuName, const std::string& title, const Action& ticket) {
    if (Refuses(ticket)) return false;
    Do(ticket, [=, this] {
        AudioManager::PlayYinXiao(YinXiao::传送);
        DoChengZuo(toQuYuName, title, [=, this] { DoChuanSong(toQuYuName, true, 0); });
    });
    return true;
}

void Panel_Main::DoChuanSong(const std::string& toQuYuName, bool isClearXunLu, float seconds_yanchi) {
    UserManager::UpdateUserObj_quyu(toQuYuName);
    if (isClearXunLu) MapManager::SetLuJing({});
    else MapManager::DaoDaQuYu(toQuYuName);
    currCunDang.currMoveJinDu = 0;
    UserManager::AddXiaoXiOne("移动", "队伍到达了" + MapManager::GetQuYuNameShowWithMap(toQuYuName));
    if (seconds_yanchi <= 0) return LoadChuanSongResult();
    DrawFengJingAhead(toQuYuName);
    OpenLoadingForm();
    Delay(seconds_yanchi, [this] {
        CloseLoadingForm();
        LoadChuanSongResult();
    });
}

void Panel_Main::LoadChuanSongResult() {
    ForgetLinShi();
    LoadShown();
    DoPlayBackMusic();
    if (currQuYu->QCityLevel > 0) AudioManager::PlayYinXiao(YinXiao::村落);
    Object& walk = GetObject().Parent()->Child("Panel_Map_Move");
    if (walk.IsActive() && CheckYuDaoZiYuanDian()) {
        OpenWaringForm("遇到了资源点！", kDone);
        walk.SetActive(false);
    }
    if (TryOpenCangBaoTu()) walk.SetActive(false);
    Delay(0.1f, [this] { TryDoGuYongBingLiKaiShiJian(); });
    if (HeroManager::CheckNeedBuJiJingLi()) Delay(0.5f, [this] { TryAutoBuJi(); });
    Delay(0.8f, [this] { TryDoWanChengHuSongWork(); });
}

bool Panel_Main::TryOpenCangBaoTu() {
    if (!currCunDang.list_cangbaotu.Contains(currQuYu->QName) || GuaJi::IsOn(GuaJi::kWaBao)) return false;
    Open<Panel_CangBaoTuList>().LoadCangBaoTuList();
    return true;
}

bool Panel_Main::CheckYuDaoZiYuanDian() {
    const std::string kinds = UserManager::GetUserSetByKey(Setting::移动遇以下资源停留);
    if (kinds.empty()) return false;
    const auto goodsOf = [](std::string_view name) { return Goods_BaseManager::CreateGoodsBaseByName_base(name); };
    const auto& chosen = currCunDang.currUserOtherObj ? currCunDang.currUserOtherObj->ZiYuanSetList : List<Text>();
    return std::ranges::any_of(list_mubiao, [&](const Ref<QuYuMuBiao>& target) {
        const auto find = target->MType == MuBiaoType::资源点 ? goodsOf(target->MName) : nullptr;
        if (!find || kinds.find(find->GType) == std::string::npos) return false;
        // Of a kind of which some are chosen, only those count.
        bool hasChosen = false;
        for (const Text& name : chosen) {
            const auto wanted = goodsOf(name);
            if (!wanted || wanted->GType != find->GType) continue;
            if (wanted->GName_Base == find->GName_Base) return true;
            hasChosen = true;
        }
        return !hasChosen;
    });
}

void Panel_Main::CheckAndChuanSongHuiCheng() {
    const auto hero = HeroManager::GetHeroSaveZhuJue();
    if (hero->HIsSiWang != 1) return;
    const std::string home = UserManager::GetHuiChengQuYu();
    UserManager::SetLuShiCD();
    AudioManager::PlayYinXiao(YinXiao::传送);
    DoChuanSong(home, true, 0);
    OpenWaringForm(Str("因", HeroManager::GetHeroShowName(*hero, true), "阵亡，队伍回到了", home), kDone);
}
