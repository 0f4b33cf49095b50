// What a party lacks, for whoever can't win.
#pragma once

#include <string>

#include "game/heroes/HeroChuZhan.h"
#include "model/Fwd.h"

namespace HeroManager {

bool HuiZhiLiao(const Hero_save& hero);  // with one of the skills that it fights with, also a weapon's

// Who of those who are let in leaves a place empty although the bag holds something for it. Null: nobody.
Ref<Hero_save> GetKeChuanDai(const Gate& gate = kOpen);
// Who wears an empty set, with his things in another: "沈小满 的装备在装备方案《方案1》里". Empty: nobody.
std::string GetMeiHuanShang(const Gate& gate = kOpen);

// Against enemies of a level: levels, equipment, healers, and where the next better pieces come from. Empty: nothing.
// Whoever isn't let in doesn't count; where a work or the place lets only some in (isForAll), nobody is named who
// could join.
std::string GetQueShao(int level, bool isForAll = true, const Gate& gate = kOpen);

}  // namespace HeroManager
