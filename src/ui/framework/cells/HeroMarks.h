// What all cells that show a hero say alike.
#pragma once

#include <string>

#include "core/Tints.h"
#include "model/Hero_save.h"

namespace HeroMarks {

inline std::string Face(const std::string& hImg_face) { return "Portrait/" + hImg_face; }
inline bool HasAura(const Hero_save& hObj) { return hObj.HSkill_BeiDoneStr.find("光环") != std::string::npos; }
// The trade profession in its colour; `none` for a hero without one.
inline std::string Trade(const Hero_save& hObj, const std::string& none) {
    return hObj.HZhuanYe.empty() ? none : Rust(hObj.HZhuanYe);
}

}  // namespace HeroMarks
