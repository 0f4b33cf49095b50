// Ruins that the player has found.
#pragma once

#include "core/BaseClass.h"

class TanSuoYiJiManager : public BaseClass<TanSuoYiJiManager> {
public:
    void ReadYiJiDiDianModelList();
    void SaveYiJiDiDianModelList();
};
