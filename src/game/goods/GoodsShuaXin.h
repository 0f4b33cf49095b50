// Attributes of equipment are rolled anew, a stone for each roll. The hardest raid that the player has won tells how
// strong they become.
#pragma once

#include <string_view>
#include <vector>

#include "game/goods/CangKu.h"
#include "game/player/Action.h"
#include "model/Fwd.h"

// Rolls for the place of one attribute, until one of the wanted comes up. The last one stays.
struct ShuaXin {
    struct ShuXing {
        Text name;
        int value = 0;
    };
    Text gId, name;               // the piece, and the attribute that gives way
    List<Text> candidates;        // what may come in its place
    int most = 1;                 // rolls
    std::vector<ShuXing> wanted;  // any of them, with so much at least; 0: it isn't wanted

    // What came of it
    std::vector<ShuXing> rolled;
    int found = -1;  // which of the wanted

    int FindWanted(const ShuXing& shuXing) const;  // -1: it is none of them
};

namespace GoodsManager {

GoodsList GetShuaXinZhuangBeiList();                 // the pieces that it can be done with
List<Text> GetCanGetShuXingList(const Goods& gObj);  // the attributes that suit a piece and that it doesn't have yet

struct FanWei {
    int least = 0, most = 0;
};
FanWei GetShuaXinFanWei(const Goods& gObj, std::string_view shuXingName);  // what an attribute can become on a piece

Action GetShuaXinPrice(const Goods& gObj, int count);
// There must be enough for all rolls; only those that were made are paid.
Action ShuaXinShuXing(const Ref<ShuaXin>& shuaXin);

}  // namespace GoodsManager
