// Runs that are made without a party or a place to go to.
#pragma once

#include "core/BaseClass.h"
#include "model/Fwd.h"

class TanSuoManager : public BaseClass<TanSuoManager> {
public:
    Ref<TanSuo> CreateTestTanSuo();  // five heroes against a pack of stray dogs
};
