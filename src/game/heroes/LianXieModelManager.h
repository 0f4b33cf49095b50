// Hero bonds: races which, when a party has them all, give it bonuses.
#pragma once

#include "core/BaseClass.h"

class LianXieModelManager : public BaseClass<LianXieModelManager> {
public:
    void ReadLianXieModelList();
    void SaveLianXieModelList();
};
