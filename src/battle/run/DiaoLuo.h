// What encounters hold ready to be found, and how it comes into a run's loot.
#pragma once

#include <string_view>

#include "model/Fwd.h"

// Rolls for each row that the difficulty reaches, its chance times the factor: 250 percent are two for sure, and a
// third in half of the cases. The strength is for equipment with a name. What a dungeon's end (isTongGuan) adds by such
// a last roll may be a second scroll of the same work.
void AddDiaoLuo(const GuanQia& guanQia, const List<Ref<DiaoLuoModel>>& rows, float factor, int qiangDu,
                List<Ref<Goods>>& list_goods, bool isTongGuan = false);

// That factor in a dungeon, so many difficulties above its first: for what lies on the way, which the main hero's luck
// adds to, or at its end.
float GetBeiLv_tuZhong(int above, float drops = 20);
float GetBeiLv_tongGuan(int above);

// What works in hand ask of a victim: it counts as a kill, and what it carries for them comes into the loot.
void CountForWorks(const TanSuo& run, std::string_view hName, List<Ref<Goods>>& loot);

// Equipment that the player's filter refuses is taken apart on the way.
void AddZhanLiPin(TanSuo& run, List<Ref<Goods>>& list_goods);
