// Points that blows and skills collect on a unit, and what they set free when there are enough.
#include <numeric>
#include <ranges>

#include "battle/Blows.h"
#include "battle/TianFu.h"

using namespace tianfu;

void Unit::AddLianJiDian(int addVal) {
    counters.currCount_LianJiDian += addVal;
    if (counters.currCount_LianJiDian <= 4) return;
    // The cast uses the points up. If it can't start, they stay, and the next one tries again.
    auto skill = GetSkillZhuDongByName(Z::剔骨);
    if (!skill) skill = NewChuFaSkill(*this, Z::剔骨, 8);
    DoGongJi_SKill_ForOther(skill);
}

void Unit::DoAddAnYingZiSheng(int addVal) {
    int& points = counters.totShangHai_anyingzisheng;
    points += addVal;
    if (points == 6 && registry[B::滋生烈焰] > 0) {
        TryDoGongJi_SKill_ForOtherByName(Z::烈焰风暴, 8);
        return;
    }
    if (points < 10) return;
    points -= 10;
    const int level = Round(registry[B::暗影滋生]);
    DoGongJi_SKill_ForOther(NewChuFaSkill(*this, Z::暗影箭雨, level));
}

void Unit::AddEMoZhiWenValue(int addVal) {
    constexpr std::string_view kName = "魔血沸腾·套";
    if (!Is(ZhongZu::恶魔) || registry[B::魔血沸腾·套] <= 0) return;
    counters.totVal_emozhiwen += addVal;
    if (counters.totVal_emozhiwen <= 1000) return;
    counters.totVal_emozhiwen -= 1000;
    const int price = Percent(30, (*this)[A::最大血量]);
    Hurt(*this, *this, kName, School::暗, price, false);
    for (Unit* to : Foes(*this, 3)) Hurt(*this, *to, kName, School::暗, 2 * price);
}

int Unit::GetYuanSuChenDianCountTot() const {
    return std::accumulate(std::begin(counters.yuansuchendian), std::end(counters.yuansuchendian), 0);
}

void Unit::DoNengLiangChongJi() {
    if (registry[B::能量冲击] <= 0 || CheckNeiZhiCD("能量冲击")) return;
    const int attack = Percent(registry[B::能量冲击], (*this)[A::最大盾量]);
    const Units targets = GetKeGongJiHeroClassList(Way::顺位, Random::Rules().Between(3, 5));
    if (targets.empty()) return;
    SetNeiZhiCD("能量冲击", 0.5f);
    Show(*this, "魔爆术");
    for (Unit* to : targets | std::views::reverse) Strike(*this, *to, "能量冲击", School::奥, attack);
}
