// A collection of fragments.
#pragma once

#include "model/Fwd.h"

struct ShanHaiJing {};

struct CanPianModel {
    Text CName;
    Text CPosition;
    Text CState;
};
