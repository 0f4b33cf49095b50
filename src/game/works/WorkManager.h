// The works that the player has taken on, and the bounties.
#pragma once

#include "core/BaseClass.h"

class WorkManager : public BaseClass<WorkManager> {
public:
    void ReadWorkList();
    void SaveWorkList();
    void ReadWorkXuanShangList();
    void SaveWorkXuanShangList();
};
