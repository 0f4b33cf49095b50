// Runs that are made without a party or a place to go to.
#pragma once

#include "model/Fwd.h"

namespace GuanQiaManager {
Ref<GuanQia> CreateTestGuanQia();  // a pack of stray dogs
}
namespace TanSuoManager {
Ref<TanSuo> CreateTestTanSuo();  // five heroes against them
}
