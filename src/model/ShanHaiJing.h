// A collection of fragments.
#pragma once

#include "model/Fwd.h"

struct ShanHaiJing {
    using CanPianModel = ::CanPianModel;
};

struct CanPianModel {
    Text CName;
    Text CPosition;
    Text CState;
};
