// Ruins that the player has found.
#pragma once

#include <string_view>

#include "core/BaseClass.h"

class TanSuoYiJiManager : public BaseClass<TanSuoYiJiManager> {
public:
    void ReadYiJiDiDianModelList();
    void SaveYiJiDiDianModelList();
    void DelOneYiJiDiDianModel(std::string_view dId);
};
