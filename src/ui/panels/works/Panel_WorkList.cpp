#include "ui/panels/works/Panel_WorkList.h"

#include <algorithm>

#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/works/WorkManager.h"
#include "game/works/WorkTexts.h"
#include "game/works/WorkTiJiao.h"
#include "model/Work.h"
#include "ui/framework/widgets/KeepChosen.h"
#include "ui/panels/works/WorkShow.h"

namespace {

const Register<Panel_WorkList> registered;

constexpr const char *kAll = "全部", *kOther = "其它";

bool IsListed(const Work& work, const std::string& sort) {
    if (sort == kOther) return work.WSort != WorkSort::主线 && work.WSort != WorkSort::支线;
    return sort == kAll || work.WSort == sort;
}

std::string GetPrice(const Work& work) {
    const int fame = WorkManager::GetShengWangOfFangQi(work);
    return fame > 0 ? Str("\n", Tinted("#ff7575", "将扣除 ", Blue(fame), " 点 ", work.WFromShiLi, " 势力的声望")) : "";
}

}  // namespace

void Panel_WorkList::OnCreate() {
    btn_group_sort->LoadButtonGroup([this](const std::string& sort) {
        AudioManager::PlayYinXiao(YinXiao::翻书重);
        currSort = sort;
        LoadWorkListMessage();
    });
    MyOnClick(*tran_btn_fangqi, [this] {
        const auto then = [this] {
            AudioManager::PlayYinXiao(YinXiao::翻书轻);  // the list is looked at anew
            LoadWorkList();
        };
        WorkShow::FangQi(*this, wObj_curr, then, GetPrice(*wObj_curr));
    });
    MyOnClick(*tran_btn_dingwei, [this] { WorkShow::DingWei(*this, *wObj_curr, false); });
    MyOnClick(*tran_btn_dingweiandmove, [this] { WorkShow::DingWei(*this, *wObj_curr, true); });
}

void Panel_WorkList::LoadWorkList() {
    btn_group_sort->SetBtnActive(currSort = kAll);
    wObj_curr = nullptr;
    LoadWorkListMessage();
}

void Panel_WorkList::LoadWorkListMessage() {
    List<Ref<Work>> works;
    std::ranges::copy_if(currCunDang.list_work, std::back_inserter(works),
                         [this](const auto& work) { return IsListed(*work, currSort); });
    KeepChosen(wObj_curr, currCunDang.list_work);  // also when it isn't listed
    if (!wObj_curr && !works.empty()) wObj_curr = works[0];
    text_none->SetText(works.empty() ? "手上没有这样的任务" : "");
    FillList(*tran_content, "Prefabs/Main/one_work_prefab", works, [this](Object& row, const Ref<Work>& work) {
        row.SetName(work->WName);
        row.Get<Image>("Image_face").SetPicture(WorkShow::GetFaceOfGiver(*work, WorkShow::kGaoShi));
        row.Get<Label>("comText").SetText(WorkManager::GetWorkShowName(*work));
        row.Child("Image_done").SetActive(WorkManager::CheckWorkIsDone(*work));
        row.Child("Image_select").SetActive(work == wObj_curr);
        MyOnClick(row, [this, work] {
            AudioManager::PlayYinXiao(YinXiao::点击);
            wObj_curr = work;
            LoadWorkListMessage();
        });
    });
    LoadCurrWorkMessage();
}

void Panel_WorkList::LoadCurrWorkMessage() {
    ShowWork(wObj_curr, wObj_curr ? WorkShow::GetFaceOfGiver(*wObj_curr, WorkShow::kGaoShi) : "");
    tran_btn_fangqi->GetObject().SetActive(wObj_curr && wObj_curr->WSort != WorkSort::主线);
    tran_btn_dingwei->GetObject().SetActive(bool(wObj_curr));
    tran_btn_dingweiandmove->GetObject().SetActive(bool(wObj_curr));
}
