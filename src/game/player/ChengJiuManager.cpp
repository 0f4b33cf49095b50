#include "game/player/ChengJiuManager.h"

#include <algorithm>
#include <limits>

#include "catalogues/PlayerTables.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "game/player/UserManager.h"
#include "model/ChengJiu.h"

namespace {

const AchievementRow* TemplateOf(int id) {
    const auto found = std::ranges::find(tables::achievements.Rows(), id, &AchievementRow::id);
    return found == tables::achievements.Rows().end() ? nullptr : &*found;
}

void Describe(ChengJiu& record, const AchievementRow& row) {
    record.CSort = row.sort;
    record.CJinDu_jieduan1 = row.goal;
    record.CJinDu_jieduan2 = record.CJinDu_jieduan3 = 0;
    record.CDesc = "";
}

}  // namespace

void ChengJiuManager::ReadChengJiuList() {
    CunDangManager::ReadList<&CunDang::list_chengjiu>();
    std::erase_if(currCunDang.list_chengjiu, [](const auto& record) {
        const AchievementRow* row = TemplateOf(record->CId_base);
        if (row) Describe(*record, *row);
        return !row;
    });
}

Ref<ChengJiu> ChengJiuManager::GetChengJiuByName(std::string_view cName) {
    return currCunDang.list_chengjiu.Find(&ChengJiu::CName, cName);
}

void ChengJiuManager::AddChengJiuOne(int Id_base, std::string_view cName, int jindu_add, bool bol_save) {
    auto record = GetChengJiuByName(cName);
    if (const AchievementRow* row = record ? nullptr : TemplateOf(Id_base)) {
        record = New<ChengJiu>({.CId = MyTool::CreateGuid(), .CId_base = Id_base, .CName = cName});
        Describe(*record, *row);
        currCunDang.list_chengjiu.push_back(record);
    }
    constexpr int64_t kMost = std::numeric_limits<int>::max();
    if (record) record->CJinDu_curr = int(std::min(kMost, int64_t(record->CJinDu_curr) + jindu_add));
    if (bol_save) Change<&CunDang::list_chengjiu>();
}

Action ChengJiuManager::LingQuJiangLi(const Ref<ChengJiu>& reached, int getType) {
    const auto refusal = [=] {
        if (getType > 1) return "奖励暂时未投放";
        const bool isReached = reached->CJinDu_jieduan1 > 0 && reached->CJinDu_curr >= reached->CJinDu_jieduan1;
        return isReached && !reached->CIsGetJiangLi1 ? "" : "没有可领取的奖励";
    };
    return {.refusal = refusal, .act = [=] {
                BiaoJiGetJiangLi(reached->CName, getType);
                UserManager::AddMoney(kJiangLi);
            }};
}

void ChengJiuManager::BiaoJiGetJiangLi(std::string_view cName, int getType) {
    if (const auto record = GetChengJiuByName(cName)) {
        if (getType == 1) record->CIsGetJiangLi1 = 1;
        if (getType == 2) record->CIsGetJiangLi2 = 1;
        if (getType == 3) record->CIsGetJiangLi3 = 1;
    }
    Change<&CunDang::list_chengjiu>();
}
