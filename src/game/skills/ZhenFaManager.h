// Formations: cells that a party takes up, and what it gains by that.
#pragma once

#include "core/BaseClass.h"

class ZhenFaManager : public BaseClass<ZhenFaManager> {
public:
    void ReadZhenFaList();
    void SaveZhenFaList();
};
