// The arenas.
#pragma once

#include "core/BaseClass.h"

class JingJiChangModelManager : public BaseClass<JingJiChangModelManager> {
public:
    void ReadJingJiChangModelList();
    void SaveJingJiChangModelList();
};
