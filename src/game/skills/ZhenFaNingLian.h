// New formations: bought, or made of materials after the player's own plan. What chance gave them can be rolled anew.
#pragma once

#include <string>
#include <string_view>

#include "game/player/Action.h"
#include "model/Fwd.h"
#include "model/ZhenFa.h"

// Rolls until everything is as good as the player wants it.
struct ZhenFaChongZhi {
    Text zId;
    ZhenFa least;        // its values at least, and these passives
    int skillCount = 0;  // and so many passives, whichever
    int most = 1;        // rolls

    // What came of it
    int rolled = 0;
    bool isFound = false;  // the last one became the formation's
    std::string report;
};

namespace ZhenFaManager {

inline constexpr size_t kMost = 20;  // formations that one can have and still make another
inline constexpr int kEyes = 5;      // cells of one that is made
// What such a one strengthens: one attribute out of each list.
inline constexpr const char* kShuXing[] = {
    "物伤,奥伤,冰伤,火伤,暗伤,自然伤,神圣伤,血量恢复,盾量恢复,蓝量恢复",
    "护甲,奥抗,冰抗,火抗,暗抗,自然抗,反伤,昏迷抗性,禁锢抗性,封印抗性,混乱抗性",
    "命中,法穿,暴击,暴伤,暴抗,反击,追击,格挡,格挡加成,法术格挡,法术格挡加成,闪避"};

// Not yet owned. Cells: "2_3,4_3", row and column.
Ref<ZhenFa> CreateOneZhenFa(std::string_view zName, int zPinJie, std::string_view zZuoBiao,
                            const List<Text>& list_shuxingName, const List<Text>& list_skillName,
                            float shuxingJiaCheng);
Ref<ZhenFa> CreateOneZhenFa_SuiJi(std::string_view zName, int zPinJie, std::string_view zZuoBiao,
                                  const List<Text>& list_shuxingName);  // with passives by chance

// One of the four that everybody can buy, by its grade.
Action GouMaiTongYongZhenFa(std::string_view zName, int zPinJie, int money_need);
// After a plan with a name, cells and attributes.
Action NingLian(const ZhenFa& plan);

std::string ChongZhiZhenFa(std::string_view zId, const ZhenFa& zObj_new);  // tells what became different
Action GetChongZhiPrice(int count);
// There must be enough for all rolls; only those that were made are paid.
Action ChongZhi(const Ref<ZhenFaChongZhi>& chongZhi);

}  // namespace ZhenFaManager
