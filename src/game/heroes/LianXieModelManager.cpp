#include "game/heroes/LianXieModelManager.h"

#include <set>

#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/User.h"

namespace {

// Mostly within the middle, sometimes below or above it.
int RollAround(int min, int max, int highProbMin, int highProbMax) {
    const int roll = MyTool::RollDianOne(1, 100);
    if (roll <= 70) return MyTool::RollDianOne(highProbMin, highProbMax);
    if (roll <= 85) return MyTool::RollDianOne(min, highProbMin - 1);
    return MyTool::RollDianOne(highProbMax + 1, max);
}

int RollValue(std::string_view attributeName) {
    if (attributeName == "反伤") return RollAround(50, 100, 60, 80);
    if (attributeName == "暴伤") return RollAround(5, 12, 7, 10);
    if (attributeName == "法穿") return RollAround(5, 10, 6, 8);
    const int roll = MyTool::RollDianOne(1, 100);
    return roll <= 70 ? MyTool::RollDianOne(3, 4) : roll <= 85 ? 5 : roll <= 98 ? 6 : 7;
}

template <size_t count>
void Roll(const char* const (&names)[count], Text& name, int& value) {
    name = names[MyTool::RollDianOne(0, int(count) - 1)];
    value = RollValue(name);
}

}  // namespace

void LianXieModelManager::ReadLianXieList() {
    CunDangManager::ReadList<&CunDang::list_lianxie>();
    for (const auto& bond : currCunDang.list_lianxie) bond->LHSortName.resize(kRaces);
}

Ref<LianXieModel> LianXieModelManager::GetLianXieModelById(std::string_view lId) {
    return currCunDang.list_lianxie.Find(&LianXieModel::LId, lId);
}

Ref<LianXieModel> LianXieModelManager::GetLianXieModelCurrJiHuo() {
    return currCunDang.list_lianxie.Find(&LianXieModel::LIsJiHuo, 1);
}

Action LianXieModelManager::ChuangJian(std::string_view lName, const List<Text>& list_sort) {
    const auto refusal = [=] {
        if (currCunDang.currUserObj->UMoney < kPrice) return "钱不够！";
        if (currCunDang.list_lianxie.size() >= kMost) return "已达到最大可拥有的连携数量";
        return std::set<Text>(list_sort.begin(), list_sort.end()).size() < list_sort.size() ? "类别名称不能重复" : "";
    };
    return {.gold = kPrice, .refusal = refusal, .act = [list_sort, name = Text(lName)] {
                Change<&CunDang::list_lianxie>().push_back(
                    New<LianXieModel>({.LId = MyTool::CreateGuid(), .LName = name, .LHSortName = list_sort}));
            }};
}

void LianXieModelManager::UpdateLianXieModelName(std::string_view lId, std::string_view lName) {
    const auto lObj = GetLianXieModelById(lId);
    if (!lObj) return;
    lObj->LName = lName;
    Change<&CunDang::list_lianxie>();
}

void LianXieModelManager::JiHuoLianXieModel(std::string_view lId) {
    for (const auto& lObj : currCunDang.list_lianxie) lObj->LIsJiHuo = lObj->LId == lId;
    Change<&CunDang::list_lianxie>();
}

void LianXieModelManager::DelLianXieModel(std::string_view lId) {
    if (const auto lObj = GetLianXieModelById(lId)) {
        std::erase(currCunDang.list_lianxie, lObj);
        Change<&CunDang::list_lianxie>();
    }
}

void LianXieModelManager::GetLianXieShuXing() {
    const auto lObj = GetLianXieModelCurrJiHuo();
    if (!lObj || !(lObj->LShuXing_Name_zhu.empty() || lObj->LShuXing_Name_fu.empty() || lObj->LShuXing_Name_ci.empty()))
        return;
    Roll({"增伤", "减伤"}, lObj->LShuXing_Name_zhu, lObj->LShuXing_Value_zhu);
    Roll({"暴击", "暴伤", "命中", "追击", "法穿"}, lObj->LShuXing_Name_fu, lObj->LShuXing_Value_fu);
    Roll({"格挡", "法术格挡", "闪避", "反击", "反伤"}, lObj->LShuXing_Name_ci, lObj->LShuXing_Value_ci);
    Change<&CunDang::list_lianxie>();
}
