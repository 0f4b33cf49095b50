#include "ui/panels/works/Panel_WorksForNPC.h"

#include "core/Tints.h"
#include "game/works/WorkManager.h"
#include "game/works/WorkTexts.h"
#include "game/works/Work_BaseManager.h"
#include "game/world/MapManager.h"
#include "model/Work.h"
#include "ui/panels/main/Panel_Main.h"
#include "ui/panels/works/WorkShow.h"

namespace {

const Register<Panel_WorksForNPC> registered;

// Offers are headers without a reward, but for the special bounties.
bool IsInHand(const Work& work) {
    const bool isBounty = Work_BaseManager::IsTeShuXuanShang(work.WName);
    return work.WJiangLiObj && (!isBounty || WorkManager::CheckHasWork(work.WName));
}

}  // namespace

void Panel_WorksForNPC::LoadHead(const std::string& npcName, const std::string& npcImgNo, const std::string& currDesc) {
    const Text& here = MapManager::Here();
    text_title->SetText(npcName);
    img_changjing->SetPicture(WorkShow::GetScenePath(here, npcName));
    img_show->SetPicture(WorkShow::GetSpeakerPath(npcImgNo));
    text_showMsg->SetText(
        Str("名称：", Tinted("#6F00D2", npcName), currDesc.empty() ? WorkShow::GetPlaceLines(here) : currDesc));
    XiaoHuiAllChildObj_fromPool(*tran_content);
}

Object& Panel_WorksForNPC::AddRow(std::string_view prefab, const std::string& text) {
    Object& row = CreateGameObj_fromPool(prefab, *tran_content);
    row.Get<Label>("comText").SetText(text);
    return row;
}

void Panel_WorksForNPC::LoadWorksForNPC(const std::string& npcName, const std::string& npcImgNo,
                                        const List<Ref<Work>>& list_work,
                                        const std::function<void(const Ref<Work>&)>& callback) {
    LoadHead(npcName, npcImgNo, "");
    bool hasReady = false;
    for (const auto& work : list_work) {
        Object& row = AddRow("Prefabs/Main/one_work_desc_prefab", WorkManager::GetWorkShowName(*work));
        const bool isReady = IsInHand(*work) && WorkManager::CheckWorkIsDone(*work);
        row.Get<Image>("Image_wenhao")
            .SetPicture(!IsInHand(*work) ? "look/task_new"
                        : isReady        ? "look/task_ready"
                                         : "look/task_running");
        row.Child("Image_select").SetActive(isReady && !hasReady);  // what one comes for
        hasReady = hasReady || isReady;
        MyOnClick(row, [this, callback, work] {
            Close();
            callback(work);
        });
    }
    if (const std::string service = Panel_Main::GetBiaoJiMsgByNPCName(npcName); !service.empty()) {
        Object& row = AddRow("Prefabs/Main/one_work_reply_prefab", Wine("我有其它事儿（", service, "）"));
        MyOnClick(row, [this, npcName, face = WorkShow::GetFacePath(npcImgNo)] {
            Close();
            Beside<Panel_Main>().DoFixNPCGongNengClickEvent(npcName, face);
        });
    }
}

void Panel_WorksForNPC::LoadMenuForNPC(const std::string& npcName, const std::string& npcImgNo,
                                       const OrderedMap<std::string>& dic_menu,
                                       const std::function<void(const std::string&)>& callback, CloseType closeType,
                                       const std::string& currDesc) {
    LoadHead(npcName, npcImgNo, currDesc);
    for (const auto& [key, label] : dic_menu) {
        Object& row = AddRow("Prefabs/Main/one_work_reply_prefab", label);
        MyOnClick(row, [this, callback, closeType, key = std::string(key)] {
            if (closeType == kCloseBefore) Close();
            callback(key);
            if (closeType == kCloseAfter) Close();
        });
    }
}
