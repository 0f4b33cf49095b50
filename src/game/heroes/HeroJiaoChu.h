// Who is handed over: for a work, or as an offering.
#pragma once

#include <functional>
#include <string>

#include "model/Fwd.h"

namespace HeroManager {

// What binds a hero to the company: "正在被培养成坐骑". The empty text: nothing does.
std::string GetBangDing(const Hero_save& hObj);
// Who goes when any that fits will do: the newest that nothing binds, or else the newest, whom a question names first.
Ref<Hero_save> GetKeJiaoChu(const std::function<bool(const Hero_save& hObj)>& fits);  // null: nobody fits
std::string AskJiaoChu(const Hero_save& hObj);  // that question. The empty text: none is needed

}  // namespace HeroManager
