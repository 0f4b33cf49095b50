// What all cells that show a hero say alike.
#pragma once

#include <string>

#include "core/Numbers.h"
#include "core/Tints.h"
#include "engine/Label.h"
#include "engine/Object.h"
#include "engine/Slider.h"
#include "model/Hero_save.h"

namespace HeroMarks {

inline std::string Face(const std::string& hImg_face) { return "Portrait/" + hImg_face; }
inline bool HasAura(const Hero_save& hObj) { return hObj.HSkill_BeiDoneStr.find("光环") != std::string::npos; }
// The trade profession in its colour; `none` for a hero without one.
inline std::string Trade(const Hero_save& hObj, const std::string& none) {
    return hObj.HZhuanYe.empty() ? none : Rust(hObj.HZhuanYe);
}
// An aptitude: "×1.05"
inline std::string ZiZhi(float value) {
    const int hundredths = Round(value * 100);
    return Str("×", Brown(hundredths / 100, ".", hundredths / 10 % 10, hundredths % 10));
}
// All four, in the template "zizhitiles" or "zizhibars".
inline void ShowZiZhi(Object& places, float xue, float fa, float gong, float fang) {
    for (size_t i = 0; const float value : {xue, fa, gong, fang}) {
        Object& place = *places.Children()[i++];
        place.Get<Label>("comText").SetText(ZiZhi(value));
        if (Object* bar = place.Find("bar")) bar->Get<Slider>().SetValue(value);
    }
}

}  // namespace HeroMarks
