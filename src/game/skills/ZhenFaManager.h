// Formations: cells that a party takes up, and what it gains by that.
#pragma once

#include <string_view>

#include "core/BaseClass.h"
#include "model/Fwd.h"

class ZhenFaManager : public BaseClass<ZhenFaManager> {
public:
    void ReadZhenFaList();
    void SaveZhenFaList();
    Ref<ZhenFa> GetZhenFaObjById(std::string_view zId);  // null: no such formation
    // As it counts in a battle, at its level.
    Ref<ZhenFaForFire> CreateZhenFaForFireByZhenFaObj(const Ref<ZhenFa>& currZhenFaObj);
    int JiSuanZhenFaShuXing(int val_base, int currLevel, float currQianLi);
};
