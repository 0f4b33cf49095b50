#include "game/world/GuanQiaGuaiWu.h"

#include <algorithm>
#include <array>

#include "catalogues/Hero_BaseManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "model/GuanQia.h"
#include "model/Hero_base.h"

namespace {

// What a roll must reach, and the level that it brings at the difficulties from 2 to 9.
struct BianYi {
    int roll;
    std::array<int, 8> levels;
};
constexpr BianYi kBianYi[] = {
    {200, {1, 2, 3, 4, 5, 6, 7, 8}}, {198, {1, 2, 3, 3, 4, 5, 6, 7}}, {195, {1, 2, 2, 3, 4, 5, 6, 7}},
    {190, {1, 1, 2, 2, 3, 4, 5, 6}}, {185, {1, 1, 1, 2, 3, 4, 5, 6}}, {180, {0, 1, 1, 1, 2, 3, 4, 5}},
    {175, {0, 0, 1, 1, 2, 3, 4, 5}}, {170, {0, 0, 0, 1, 2, 3, 4, 5}},
};

}  // namespace

int GuanQiaManager::GetBianYiLevelByNanDu(int currNanDu, int gailv_jiacheng) {
    const int roll = gailv_jiacheng + MyTool::RollDianOne(1, 200);
    if (currNanDu < 2) return 0;
    const auto reached = std::ranges::find_if(kBianYi, [&](const BianYi& row) { return roll >= row.roll; });
    return reached == std::end(kBianYi) ? 0 : reached->levels[size_t(std::min(currNanDu, 9) - 2)];
}

std::string GuanQiaManager::GetBianYiName(std::string_view currNameShow, int val_bianyi) {
    return Str(currNameShow, "_变", val_bianyi);
}

float GuanQiaManager::GetGaiLv(std::string_view gName, const HeroFenBuModel& slot) {
    const int* missed = currCunDang.dic_lianxutansuocount.Find(gName);
    return (float(missed ? *missed : 0) * 0.1f + 1) * float(slot.HGaiLv);
}
void GuanQiaManager::CountLaiGuo(std::string_view gName) { currCunDang.dic_lianxutansuocount[gName] = 0; }
void GuanQiaManager::CountLianXuTanSuo(std::string_view gName) { ++currCunDang.dic_lianxutansuocount[gName]; }

int GuanQiaManager::GetPinZhiByNanDu(int currNanDu) {
    const int roll = MyTool::RollDianOne(1, 100);
    if (roll > 101 - currNanDu) return 4;
    if (roll > 100 - 2 * currNanDu) return 3;
    return roll >= 95 - 5 * currNanDu ? 2 : 1;
}

int GuanQiaManager::GetSuiJiLevelByCurrLevel(int currLevel) {
    return MyTool::RollDianOne(std::max(currLevel - 1, 1), std::max(currLevel + 1, 1));
}

List<Text> GuanQiaManager::ZhaiLuGuanQiaZhongZuListAll(const GuanQia& gObj) {
    auto races = List<Text>::Empty();
    for (const auto& wave : gObj.GRecordList)
        for (const auto& enemy : wave->RGuaiWuFenBuList) {
            const auto model = Hero_BaseManager::CreateHero_BaseByXiuZheng(enemy->HName_Base);
            if (model && !races.Contains(model->HSort)) races.push_back(model->HSort);
        }
    return races;
}
