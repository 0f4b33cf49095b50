// How stones and gems become finer ones: in the furnace, out of the bag and for gold; in the gem box for nothing, or
// for a statue. And how skill stones come to carry other skills.
#pragma once

#include <string_view>

#include "game/goods/CangKu.h"
#include "game/player/Action.h"
#include "model/Fwd.h"

// What the furnace makes of the pieces in it.
struct RongLuPingGu {
    std::string_view text, color;
    int needed = 0;  // pieces; 0: nothing comes of them
};

namespace GoodsManager {

bool CheckBaoShiCanHeCheng(std::string_view gName);  // up to the third grade
bool CheckBaoShiCanJinJie(std::string_view gName);   // stones with a skill, of the fourth

// --- The furnace ---

// What it takes out of the bag; nothing that is locked. The kinds are those of GetBaoShiType.
GoodsList GetRongLuGoodsList(std::string_view currType);
// `ronglu` holds a copy for each stack of the bag, with as many pieces as were put in.
const RongLuPingGu& GetPingGuResult(const GoodsList& ronglu);
// Three of a kind, or five that differ but for their grade; which of these comes out is up to chance.
Action PinGuAndDoHeCheng(const GoodsList& ronglu);
Action AutoHeChengAll(std::string_view currType);  // every three of a kind, once

// --- The gem box ---

Action DoHeChengForCangKu(const GoodsBaoShiModel& mObj, int count_hecheng);  // so many times three
Action DoXieShenJinJie(const GoodsBaoShiModel& currBObj);                    // to the fifth grade
// Three skill stones and a strengthening stone for each new one, whose skill is any but theirs.
Action DoSkillShiHeCheng(const Text& gName_skill, const Text& skillName, int count_pici);
std::string GetQiangHuaShiName(std::string_view gName_skill);

}  // namespace GoodsManager
