// What a party lacks, for whoever can't win.
#pragma once

#include <string>

#include "model/Fwd.h"

namespace HeroManager {

bool HuiZhiLiao(const Hero_save& hero);  // whether one of its own skills heals

// Who of the party leaves a place empty although the bag holds something for it. Null: nobody.
Ref<Hero_save> GetKeChuanDai();

// Against enemies of a level: levels, equipment, healers, and where the next better pieces come from. Empty: nothing.
// Where not everybody may go in (isForAll), nobody is named who could join; where mercenaries may not
// (isForHired), none of them.
std::string GetQueShao(int level, bool isForAll = true, bool isForHired = true);

}  // namespace HeroManager
