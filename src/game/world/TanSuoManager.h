// A run without a party or a place to go to, for tests and tools. Those that players fight begin in
// battle/run/KaiZhan.h.
#pragma once

#include "model/Fwd.h"

namespace GuanQiaManager {
Ref<GuanQia> CreateTestGuanQia();  // a pack of stray dogs
}
namespace TanSuoManager {
Ref<TanSuo> CreateTestTanSuo();  // five heroes against them
}
