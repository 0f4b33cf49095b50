// Achievements: what the player has done, counted, with a reward for each goal reached.
#pragma once

#include <string_view>

#include "game/player/Action.h"
#include "model/Fwd.h"

namespace ChengJiuManager {

void ReadChengJiuList();

Ref<ChengJiu> GetChengJiuByName(std::string_view cName);  // null: not begun
// Counts on. The name has its brackets filled in; its template is known by number.
void AddChengJiuOne(int Id_base, std::string_view cName, int jindu_add, bool bol_save);
void BiaoJiGetJiangLi(std::string_view cName, int getType);  // the reward of stage 1, 2 or 3 was given
inline constexpr int kJiangLi = 3000;                        // gold for the first stage: the only reward so far
Action LingQuJiangLi(const Ref<ChengJiu>& reached, int getType);

}  // namespace ChengJiuManager
