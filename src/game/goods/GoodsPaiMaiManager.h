// The auction house.
#pragma once

#include "core/BaseClass.h"

class GoodsPaiMaiManager : public BaseClass<GoodsPaiMaiManager> {
public:
    void ReadGoodsPaiMaiList();
    void SaveGoodsPaiMaiList();
};
