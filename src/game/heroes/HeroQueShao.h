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

// What would help most against enemies of a level, a line each, no more than three. Empty: nothing. Whoever isn't let
// in doesn't count; where a work or the place lets only some in (isForAll), nobody is named who could join. A lost run
// may have something of its own to tell.
std::string GetQueShao(int level, bool isForAll = true, const Gate& gate = kOpen, const std::string& ofRun = "");

}  // namespace HeroManager
