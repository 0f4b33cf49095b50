// What the end of the program, or an error of ours, breaks off.
#pragma once

#include <string>

#include "model/Fwd.h"

// The run as it stands between two battles goes into the save: should the program end before the run does, the next
// start settles it as if the party had left. After an error of ours it is settled at once, and costs nothing.
void BaoCunZhongDuan(const TanSuo& run);
// A copy through and through goes into the save: the run goes on changing its records.
void BaoCunCopy(const TanSuo& left);
enum class ZhongDuan { 关闭, 出错 };  // the program was closed; a step of it failed
// Settles what was broken off, a run or a bloodline trial. What came of it, for the player; the empty text: there was
// nothing.
std::string JieSuanZhongDuan(ZhongDuan why = ZhongDuan::关闭);
