// Hunters and the beasts that are bound to them: a beast fights beside its hunter, for nothing.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace HeroManager {

inline constexpr int kChongWuLevel = 40;  // of a hunter who leads a beast
std::string SetLieRenChongWuBangDing(std::string_view hId, std::string_view hId_bangding);
std::string JieChuLieRenChongWuBangDing(std::string_view hId);
bool CanLead(const Hero_save& hunter, const Hero_save& beast);  // it costs no more to lead than he does
bool IsRenShouHeYi(const Hero& hunter);                         // the beast lends him its passives, and stays at home
Ref<Hero_save> GetLieRenOf(std::string_view hId);               // whose beast it is; null: nobody's
void SetLingDaoLi_EWai(std::string_view hId, int count);        // what the player makes a hunter cost beyond his own
void SaveChongWuPosition(std::string_view hId, int hRowNum, int hColNum);

}  // namespace HeroManager
