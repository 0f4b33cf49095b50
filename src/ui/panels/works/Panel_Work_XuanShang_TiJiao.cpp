#include "ui/panels/works/Panel_Work_XuanShang_TiJiao.h"

#include <algorithm>

#include "core/CunDang.h"
#include "game/Kinds.h"
#include "game/works/WorkManager.h"
#include "game/works/WorkTexts.h"
#include "game/world/MapManager.h"
#include "model/Work.h"
#include "ui/panels/works/Panel_WorkMsg.h"

const Register<Panel_Work_XuanShang_TiJiao> registered;

void Panel_Work_XuanShang_TiJiao::LoadWorkXuanShang(const std::string& mapName_) {
    mapName = mapName_;
    LoadList();
}

void Panel_Work_XuanShang_TiJiao::LoadList() {
    const auto regions = MapManager::GetQuYuNameListByMapName(mapName);
    List<Ref<Work>> bounties;
    std::ranges::copy_if(currCunDang.list_work, std::back_inserter(bounties), [&](const auto& work) {
        return work->WSort == WorkSort::悬赏 && regions.Contains(work->WFromQuYu);
    });
    text_none->SetText(bounties.empty() ? "手上没有这张地图的悬赏" : "");
    FillList(*tran_content, "Prefabs/Main/one_work_prefab", bounties, [this](Object& row, const Ref<Work>& work) {
        row.SetName(work->WName);
        row.Get<Image>("Image_face").SetPicture("Img_JianZhu/告示");
        row.Get<Label>("comText").SetText(WorkManager::GetWorkShowName(*work));
        row.Child("Image_done").SetActive(WorkManager::CheckWorkIsDone(*work));
        row.Child("Image_select").SetActive(false);
        MyOnClick(row, [this, work] {
            Open<Panel_WorkMsg>().LoadWorkMsg(work, [this](const List<Ref<GoodsMoveModel>>& gained) {
                PlayGoodsTiaoDong(gained);
                AudioManager::PlayYinXiao(YinXiao::翻书轻);  // the list is looked at anew
            });
        });
    });
}
