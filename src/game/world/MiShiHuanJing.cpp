/*
 * Draws a random challenge and keeps it as one text in the user's settings: difficulty, count and
 * elements, parted by underscores. ShuaXin draws a new one for gold, Read takes the text apart and
 * Use empties it.
 */
#include "game/world/MiShiHuanJing.h"

#include <algorithm>

#include "catalogues/PlayerTables.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/player/UserSettings.h"
#include "model/GuanQia.h"

namespace {

int RollNanDu() {
    const int roll = MyTool::RollDianOne(1, 100);
    // Out of 100 rolls, one gives 8, three give 7, four give 6 and thirteen give 5; the other 79
    // roll again for 1 to 4.
    return roll == 100 ? 8 : roll >= 97 ? 7 : roll >= 93 ? 6 : roll >= 80 ? 5 : MyTool::RollDianOne(1, 4);
}

void Draw(int qiangDu) {
    constexpr int kMost = 6;
    // At strength 6, a roll of 10 or more, 91 in 100, adds a seventh element.
    const int count = qiangDu == kMost && MyTool::RollDianOne(1, 100) >= 10 ? kMost + 1 : qiangDu;
    const int nanDu = RollNanDu();
    List<Text> elements = tables::lostElements.Names();
    UserManager::SaveUserSet(
        Setting::迷失幻境的难度强度以及副本要素,
        Str(nanDu, "_", count, "_", MyTool::JoinStr(MyTool::RollDianFromList(elements, count), ",")));
}

}  // namespace

std::string MiShiHuanJing::GetCurr() { return UserManager::GetUserSetByKey(Setting::迷失幻境的难度强度以及副本要素); }
void MiShiHuanJing::Use() { UserManager::SaveUserSet(Setting::迷失幻境的难度强度以及副本要素, ""); }

std::optional<MiShiHuanJing::Drawn> MiShiHuanJing::Read(std::string_view kept) {
    const size_t first = kept.find('_'), last = kept.rfind('_');
    // An emptied setting has no underscores and so gives nothing. For 3_2_a,b the parts are 3, 2
    // and a,b.
    if (std::ranges::count(kept, '_') != 2) return {};
    return Drawn{MyTool::TryConvertToInt(kept.substr(0, first)),
                 MyTool::TryConvertToInt(kept.substr(first + 1, last - first - 1)), kept.substr(last + 1)};
}

int MiShiHuanJing::GetMaxQiangDu() {
    constexpr int kHighest = std::size(kLadder);
    int strength = 0;
    for (const auto& record : currCunDang.list_FuBenData) {  // a later one may find the step taken
        const auto raid =
            std::ranges::find_if(kLadder, [&](const auto& each) { return record->FName.starts_with(each); });
        // A record of no raid on the ladder ends one step past the top and is skipped.
        const int step = int(raid - std::begin(kLadder)) + 1;
        if (step > kHighest || strength >= step) continue;
        if (step == kHighest && record->FTongGuanCount_6 > 0) strength = kHighest + 1;
        else if (record->FTongGuanCount_1 >= 1) strength = step;
    }
    return strength;
}

Action MiShiHuanJing::ShuaXin(int qiangDu) {
    // Strength 3 costs 30000; below 1 it is refused.
    return {.gold = qiangDu * 10000,
            .poor = "钱不够",
            .refusal = [=] { return qiangDu < 1 ? kNone : ""; },
            .act = [=] { Draw(qiangDu); }};
}
