#include "ui/panels/works/WorkPanel.h"

#include <algorithm>

#include "core/Tints.h"
#include "game/works/WorkManager.h"
#include "game/works/WorkTexts.h"
#include "game/works/WorkTiJiao.h"
#include "game/world/MapManager.h"
#include "model/Work.h"
#include "ui/panels/works/WorkShow.h"

void WorkPanel::ShowWork(const Ref<Work>& work, const std::string& face) {
    for (Object* part : {&*tran_msg, &*tran_page}) part->SetActive(bool(work));
    tran_board->SetActive(!work);
    tran_done->SetActive(work && WorkManager::CheckWorkIsDone(*work));
    const Text& place = work && !work->WFromQuYu.empty() ? work->WFromQuYu : MapManager::Here();
    img_changjing->SetPicture(WorkShow::GetScenePath(place, work ? work->WFromNPC : Text()));
    if (!work) {
        text_sort->SetText("");
        text_title->SetText("任 务");
        return img_show->SetPicture("");
    }
    const WorkManager::Sheet sheet = WorkManager::GetSheet(*work);
    text_sort->SetText(sheet.sort);
    text_title->SetText(sheet.title);
    text_head->SetText(sheet.head);
    text_rest->SetText(sheet.rest);
    img_show->SetPicture(WorkShow::GetSpeakerPath(face));
    const bool isTight = ShowNeeds(*work) > 1 && !isSmall;
    const std::string desc = isTight ? Str("<size=66>", sheet.desc, "</size>") : sheet.desc;
    if (text_desc->Text() != desc) BeginAtTop(*tran_page);  // another work
    text_desc->SetText(desc);
    ShowRewards(*work);
}

size_t WorkPanel::ShowNeeds(const Work& work) {
    const WorkShow::Needs needs = WorkShow::GetNeeds(work);
    tran_needs->SetActive(!needs.list.empty());
    text_needs->SetText(needs.title);
    // The more there are, the flatter they are, so that the rewards stand below them.
    static constexpr const char* kRows[] = {"Prefabs/Main/one_yaoqiu_prefab", "Prefabs/Main/one_yaoqiu_small_prefab",
                                            "Prefabs/Main/one_yaoqiu_flat_prefab"};
    const size_t height = std::clamp<size_t>(needs.list.size() + isSmall, 1, std::size(kRows)) - 1;
    FillList(*tran_content_needs, kRows[height], needs.list, [](Object& row, const WorkShow::Need& need) {
        row.Get<Image>("Image").SetPicture(need.picture);
        row.Get<Label>("comText_name").SetText(need.name);
        row.Get<Label>("comText_place").SetText(need.place);
        row.Get<Label>("comText").SetText(
            Str(need.done < need.count ? Crimson(need.done) : Green(need.done), " / ", need.count));
    });
    return needs.list.size();
}

void WorkPanel::ShowRewards(const Work& work) {
    const auto rewards = WorkShow::GetJiangLiList(work);
    tran_jiangli->SetActive(!rewards.empty());
    Box box = tran_content_jiangli->GetBox();
    box.columns = std::clamp(int(rewards.size()), 4, 6);
    tran_content_jiangli->SetBox(box);
    FillList(*tran_content_jiangli,
             isSmall ? "Prefabs/Main/one_jiangli_small_prefab" : "Prefabs/Main/one_jiangli_prefab", rewards,
             [](Object& cell, const WorkShow::JiangLi& reward) {
                 cell.Get<Image>("Image").SetPicture(reward.picture);
                 cell.Get<Label>("comText_name").SetText(reward.name);
                 cell.Get<Label>("comText").SetText(Str("× ", Blue(reward.count)));
             });
}
