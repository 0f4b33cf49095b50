#include "ui/panels/works/Panel_Work_DuiHua.h"

#include "core/AudioManager.h"
#include "core/Tints.h"
#include "game/works/WorkManager.h"
#include "game/works/WorkTexts.h"
#include "game/works/WorkTiJiao.h"
#include "game/world/MapManager.h"
#include "model/Work.h"
#include "ui/panels/works/WorkShow.h"

const Register<Panel_Work_DuiHua> registered;

void Panel_Work_DuiHua::LoadShow(const Work& work, const std::string& npcName, const std::string& npcNo,
                                 const std::string& says, const std::function<void()>& onDone) {
    text_title->SetText(npcName);
    img_changjing->SetPicture(WorkShow::GetScenePath(MapManager::Here(), npcName));
    img_show->SetPicture(WorkShow::GetSpeakerPath(npcNo));
    text_showMsg->SetText(Str("任务类别：", Moss(work.WSort), "\n任务名称：", WorkManager::GetWorkShowName(work),
                              "\n发布势力：", Moss(work.WFromShiLi)));
    text_desc->SetText(Str("任务描述：", Tinted("#844200", work.WDesc)));
    text_says->setCurrTextShow(Tinted("#0000C6", says));
    MyOnClick(*btn_done, [this, onDone] {
        AudioManager::PlayYinXiao(YinXiao::点击);
        Close();  // first, as what follows may open the next panel
        onDone();
    });
}

void Panel_Work_DuiHua::LoadWorkDuiHua(const Ref<Work>& wObj, const std::string& currNpcName,
                                       const std::string& currNpcNo, const std::function<void()>& callback) {
    std::string says;
    for (const auto& talk : wObj->WList_DuiHua)
        if (!talk->IsDuiHua && WorkManager::NameOf(talk->NPCName) == currNpcName) says += talk->NPCHuiFu;
    LoadShow(*wObj, currNpcName, currNpcNo, says, [wObj, currNpcName, callback] {
        WorkManager::AddWorkJinDu_duihua(wObj->Id, currNpcName);
        callback();
    });
}

void Panel_Work_DuiHua::LoadWorkDown(const Ref<Work>& wObj, const std::string& currNpcName,
                                     const std::string& currNpcNo, const std::function<void()>& callback) {
    LoadShow(*wObj, currNpcName, currNpcNo, wObj->WDialog_done, callback);
}
