#include "ui/panels/works/Panel_WorkMsg.h"

#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/Numbers.h"
#include "game/player/UserSettings.h"
#include "game/works/WorkManager.h"
#include "game/works/WorkTexts.h"
#include "game/works/WorkTiJiao.h"
#include "game/works/WorkZhiYin.h"
#include "game/world/MapManager.h"
#include "model/Goods.h"
#include "model/Work.h"
#include "ui/panels/main/Panel_Main.h"
#include "ui/panels/works/WorkShow.h"

namespace {

const Register<Panel_WorkMsg> registered;

constexpr float kWait = 1;  // after a tap that changes the works in hand

}  // namespace

void Panel_WorkMsg::LoadWorkMsg(const Ref<Work>& given,
                                const std::function<void(const List<Ref<GoodsMoveModel>>&)>& callback_tijiao) {
    const auto held = WorkManager::GetWorkObjById(given->Id);  // who takes a work gets a copy of it
    const Ref<Work> wObj = held ? held : given;
    ShowWork(wObj, WorkShow::GetFaceOfGiver(*wObj));
    const bool isToHandIn = bool(callback_tijiao), isInHand = bool(held);
    btn_tijiao->GetObject().SetActive(isToHandIn);
    btn_jieshou->GetObject().SetActive(!isToHandIn && !isInHand);
    btn_dingwei->GetObject().SetActive(!isToHandIn && isInHand);
    btn_dingweiandmove->GetObject().SetActive(!isToHandIn && isInHand);
    btn_fangqi->GetObject().SetActive(!isToHandIn && isInHand && WorkShow::CanFangQi(*wObj));

    MyOnClick(
        *btn_tijiao, [this, wObj, callback_tijiao] { DoTiJiao(wObj, callback_tijiao); }, kWait);
    MyOnClick(
        *btn_jieshou, [this, wObj] { DoJieShou(wObj); }, kWait);
    MyOnClick(
        *btn_fangqi, [this, wObj] { WorkShow::FangQi(*this, wObj, [this] { Close(); }); }, kWait);
    const auto locate = [this, wObj](bool isMove) {
        if (WorkManager::GetWorkQuYu(*wObj) == MapManager::Here()) Close();  // it covers whom to look for
        if (WorkShow::DingWei(*this, *wObj, isMove) && isMove) AudioManager::PlayYinXiao(YinXiao::梆子);
    };
    MyOnClick(*btn_dingwei, [locate] { locate(false); });
    MyOnClick(*btn_dingweiandmove, [locate] { locate(true); });
}

void Panel_WorkMsg::DoJieShou(const Ref<Work>& work) {
    if (int(currCunDang.list_work.size()) >= WorkManager::kMostWorks)
        return OpenWaringForm(Str("最多同时拥有", WorkManager::kMostWorks, "个任务"));
    WorkManager::AddWorkObj(*work);
    Beside<Panel_Main>().DoneXinShouZhiYin(15);
    WorkShow::TellJieShou(*this, *work, Str("成功接受任务《", WorkManager::GetWorkShowName(*work), "》"));
    AudioManager::PlayYinXiao(YinXiao::翻书轻);
    LoadWorkMsg(work);
    if (UserManager::GetUserSetByKey(Setting::自动任务弹窗) == "关闭") Close();
}

void Panel_WorkMsg::DoTiJiao(const Ref<Work>& work,
                             const std::function<void(const List<Ref<GoodsMoveModel>>&)>& callback) {
    List<Ref<GoodsMoveModel>> gained;
    if (!WorkManager::TiJiaoWorkObj(work->Id, gained)) return OpenWaringForm("任务还没完成吧！");
    AudioManager::PlayYinXiao(YinXiao::任务完成);
    Close();
    callback(gained);
}
