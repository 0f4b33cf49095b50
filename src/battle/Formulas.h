// The arithmetic of blows, on numbers alone.
#pragma once

int Percent(float percent, int amount);  // Percent(20, 50) is 10

namespace formulas {

// What armour and resistance leave of an attack. Both count as 0 at least.
int Wu(int attack, int armour, int levelOfTarget);
int Fa(int attack, int resistance, int faChuan, int faChuan_pre);

// A hit after what raises and lowers it, in percent. What is next to nothing becomes 1 to 5.
int JiSuanShangHai_Base(int base, float up, float up_ewai, float down);

}  // namespace formulas
