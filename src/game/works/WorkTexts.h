// Works as players read them.
#pragma once

#include <string>

#include "model/Fwd.h"

namespace WorkManager {

std::string GetWorkShowName(const Work& wObj);
std::string GetWorkShowMsg(const Work& wObj);  // all that there is to tell, in lines

}  // namespace WorkManager
