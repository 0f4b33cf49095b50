// Encounters and dungeons: how far the player has come in each.
#pragma once

#include "core/BaseClass.h"

class GuanQiaManager : public BaseClass<GuanQiaManager> {
public:
    void ReadFuBenModelList();
    void SaveFuBenModelList();
};
