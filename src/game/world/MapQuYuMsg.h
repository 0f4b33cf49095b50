// A region told in lines: who and what is there, and where it leads.
#pragma once

#include <string>

#include "model/Fwd.h"

namespace MapManager {

std::string GetQuQuShowMsg(const QuYu& currQuYu);  // with its details
std::string CreateQuYuZiYuanShowStrByQuYu(const QuYu& currQuYu);

}  // namespace MapManager
