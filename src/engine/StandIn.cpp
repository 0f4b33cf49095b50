#include "engine/StandIn.h"

Picture StandIn(std::string_view) { return Picture(64, 64); }
