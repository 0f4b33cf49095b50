// What a party lacks, for whoever can't win.
#pragma once

#include <string>

namespace HeroManager {

// Against enemies of a level: levels, equipment, and where the next better pieces come from. Empty: nothing.
std::string GetQueShao(int level);

}  // namespace HeroManager
