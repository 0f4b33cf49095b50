// The player's works on the hub, and how they are handed in.
#include <algorithm>

#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/QuYuTables.h"
#include "catalogues/WorkTables.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/player/UserSettings.h"
#include "game/player/User_OtherManager.h"
#include "game/works/WorkFaBu.h"
#include "game/works/WorkManager.h"
#include "game/works/WorkTexts.h"
#include "game/works/WorkTiJiao.h"
#include "game/works/WorkZhiYin.h"
#include "game/works/Work_BaseManager.h"
#include "game/world/MapManager.h"
#include "model/Map.h"
#include "model/Work.h"
#include "ui/panels/main/Panel_Main.h"
#include "ui/panels/works/Panel_MapWorkList.h"
#include "ui/panels/works/Panel_WorkMsg.h"
#include "ui/panels/works/WorkShow.h"

namespace {

// Who comes by at times, and what enemies leave.
std::string GetHints(const Work& work) {
    std::string lines;
    const auto& visitors = tables::visitors.Rows();
    const auto visitor = std::ranges::find(visitors, std::string_view(work.WFromNPC), &VisitorRow::name);
    if (visitor != visitors.end() && !visitor->company.empty())
        lines = Str("\n提示：", Tinted("#AE0000", "队伍中有",
                                       visitor->company == "倒下" ? "阵亡的队友" : visitor->company, "时才能看到NPC"));
    const auto falls = [&](const std::string& places) {
        lines += Str("\n来源NPC：", Purple(places, "杀怪掉落任务品"));
    };
    const auto& scrolls = tables::scrolls.Rows();
    if (const auto scroll = std::ranges::find(scrolls, std::string_view(work.WName), &WorkScroll::work);
        scroll != scrolls.end())
        falls(scroll->regions.empty() ? std::string(scroll->map) : MyTool::Replace(scroll->regions, ",", "、"));
    for (const Text& dungeon : GuanQiaCatalogue::GetFuBenOfDrop(Str("任务|", work.WName))) falls(dungeon);
    return lines;
}

// How one comes by a work, and of what kind it is.
std::string GetSourceLines(const Work& work) {
    std::string lines;
    if (const auto region = Map_BaseManager::CreateQuYuObjByName(work.WFromQuYu))
        lines = Str("\n来源地图：", Moss(MapManager::GetMapNameShow(region->QMapName, true, false)), "\n来源区域：",
                    Moss(MapManager::GetQuYuShowName(*region, true)));
    if (!work.WFromNPC.empty()) lines += Str("\n来源NPC：", Purple(work.WFromNPC));
    return lines + GetHints(work) + Str("\n任务类型：", Olive(work.WType), "\n任务等级：", Blue(work.WLevel));
}

}  // namespace

void Panel_Main::LoadMapWorkList() {
    constexpr int kAlone = 30;  // until this step the guide says what to do
    btn_mapwork->GetObject().SetActive(currXinShouJuQingIndex >= kAlone);
    MyOnClick(*btn_mapwork, [this] { Open<Panel_MapWorkList>().LoadMapWorkList(currQuYu->QMapName); });
}

void Panel_Main::LoadPanelMessage_work() {
    text_none_work->SetText(currCunDang.list_work.empty() ? "手上没有任务" : "");
    FillList(*tran_content_work, "Prefabs/Main/one_work_small_prefab", currCunDang.list_work,
             [this](Object& cell, const Ref<Work>& work) {
                 cell.Get<Image>("Image_face").SetPicture(WorkShow::GetFaceOfGiver(*work));
                 cell.Get<Label>("comText").SetText(WorkManager::GetWorkShowName(*work));
                 cell.Get<Image>("Image_wenhao")
                     .SetPicture(WorkManager::CheckWorkIsDone(*work) ? "look/task_ready" : "look/task_running");
                 MyOnClick(cell, [this, work] { Open<Panel_WorkMsg>().LoadWorkMsg(work); });
             });
}

void Panel_Main::LoadZhuXianWork() {
    const auto main = currCunDang.list_work.Find(&Work::WSort, WorkSort::主线);
    tran_zhuxian->SetActive(bool(main));
    if (!main) return;
    tran_zhuxian->Get<Label>("comText").SetText(WorkManager::GetWorkShowName(*main));
    MyOnClick(tran_zhuxian->Child("comButton_xiangqing"), [this, main] { Open<Panel_WorkMsg>().LoadWorkMsg(main); });
    MyOnClick(tran_zhuxian->Child("comButton_dingwei"),
              [this, main] { DoDingWeiAndMove(WorkManager::GetWorkQuYu(*main), false); });
}

// --- Handing in ---

namespace {

void TakeFollowing(Panel_Main& main, const Ref<Work>& next) {
    if (!next) return;
    WorkManager::AddWorkObj(*next);
    WorkShow::TellJieShou(main, *next, Str("获得了后续任务《", WorkManager::GetWorkShowName(*next), "》"));
}

}  // namespace

void Panel_Main::DoTiJiaoWork(const Ref<Work>& work) {
    constexpr int kLastOfRing = 20;
    List<Ref<GoodsMoveModel>> gained;
    if (!WorkManager::TiJiaoWorkObj(work->Id, gained))
        return OpenWaringForm(Str("提交任务《", WorkManager::GetWorkShowName(*work), "》失败！"));
    PlayGoodsTiaoDong(gained);
    if (work->WSort == WorkSort::环任务 && work->WIndex < kLastOfRing)
        TakeFollowing(*this, Work_BaseManager::CreateWorkBySuiJi_Huan(work));
    const auto next = Work_BaseManager::CreateWorkByName(work->WName_child);
    TakeFollowing(*this, next);
    if (next) Open<Panel_WorkMsg>().LoadWorkMsg(next);
}

void Panel_Main::CheckAndTryOpenWork() {
    if (UserManager::GetUserSetByKey(Setting::自动任务弹窗) == "关闭") return;
    auto& shown = currCunDang.list_work_hasTiXing;
    List<Ref<Work>> news;
    for (const auto& work : currCunDang.list_work)
        if (WorkManager::CheckWorkIsDone(*work) && !shown.Contains(work->WName)) news.push_back(work);
    if (news.size() != 1) return;
    shown.push_back(news[0]->WName);
    Open<Panel_WorkMsg>().LoadWorkMsg(news[0]);
}

void Panel_Main::TryDoWanChengHuSongWork() {
    const auto done = WorkManager::WanChengHuSong();
    for (const auto& work : done) OpenWaringForm(Blue("任务", WorkManager::GetWorkShowName(*work), "完成！"));
    if (done.empty()) CheckAndTryOpenWork();
    else ForgetLinShi();
}

bool Panel_Main::HasDoneXuanShang() const {
    return std::ranges::any_of(currCunDang.list_work, [](const Ref<Work>& work) {
        return work->WSort == WorkSort::悬赏 && work->WFromQuYu == MapManager::Here() &&
               WorkManager::CheckWorkIsDone(*work);
    });
}

// --- The chain that leads to a work ---

void Panel_Main::OpenWorkNeedDetailByName(const std::string& wName) {
    List<Text> chain = {wName};
    WorkManager::GetWorkNameListAllByDiGui(wName, chain);
    std::ranges::reverse(chain);
    std::string text;
    for (const Text& name : chain) {
        const std::string title = Str("《", Brown(name), "》");
        if (User_OtherManager::CheckWorkIsDone(name)) {
            text += Str(text.empty() ? "" : "\n", title, " ", Green("已完成"));
            continue;
        }
        if (!text.empty()) text += Str("\n", std::string(36, '-'), "\n");
        if (const auto work = Work_BaseManager::CreateWorkByName(name))
            text += Str("源头任务为", title, GetSourceLines(*work));
    }
    OpenMessageForm_long(text, "任务线详情");
}
