#include "battle/Formulas.h"

#include <algorithm>

#include "core/MyTool.h"

int Percent(float percent, int amount) { return Round(percent * float(amount) / 100); }

namespace formulas {

int Wu(int attack, int armour, int levelOfTarget) {
    const float fang = float(std::max(armour, 0));
    return Round((1 - fang / (float(10 * levelOfTarget) + fang + 300)) * float(attack));
}

int Fa(int attack, int resistance, int faChuan, int faChuan_pre) {
    int pierced = std::max(faChuan, 0);
    if (pierced > 80) pierced = 80 + Round(float(pierced - 80) / float(pierced - 80 + 50) * 40);
    const float share = 1 - float(std::clamp(faChuan_pre, 0, 80)) / 100;
    const float left = float(std::max(Round(share * float(resistance) - float(pierced)), 0));
    return Round((1 - left / (left + 100)) * float(attack));
}

int JiSuanShangHai_Base(int base, float up, float up_ewai, float down) {
    const float value = float(base) + (up - down) * float(base) / 100;
    const int result = Round(value * (1 + up_ewai / 100));
    return result > 4 ? result : MyTool::RollDianOne(1, 5);
}

}  // namespace formulas
