// Hunters and the beasts that are bound to them: a beast fights beside its hunter, for nothing.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace HeroManager {

inline constexpr int kChongWuLevel = 40;      // of a hunter who leads a beast
bool LeadsAnyBeast(const Hero_save& hunter);  // however dear it is to lead
std::string SetLieRenChongWuBangDing(std::string_view hId, std::string_view hId_bangding);
std::string JieChuLieRenChongWuBangDing(std::string_view hId);
// Why it doesn't follow: it may have fallen or outgrown its hunter since they were bound. Empty: it does.
std::string CheckChongWu(const Hero_save& hunter, const Hero_save& beast);
bool IsRenShouHeYi(const Hero& hunter);                // the beast lends him its passives, and stays at home
Ref<Hero_save> GetLieRenOf(std::string_view hId);      // whose beast it is; null: nobody's
Ref<Hero_save> GetGenSuiZhe(const Hero_save& hunter);  // the beast that fights beside him; null: none
Ref<Hero_save> GetGenSuiDe(const Hero_save& beast);    // with whom of the plan it could fight for nothing; null: nobody
// A line for whoever takes it from its hunter, who goes on costing more to lead. The empty text: he doesn't.
std::string GetDuoZhan(const Hero_save& beast);
// One for whoever raises it, as it will be: it leaves its hunter. The empty text: it has none.
std::string GetLiKai(const Hero_save& raised);
// One for whoever would train it: its hunter's level comes by itself. The empty text: it has none, or is as far as he.
std::string GetDaiLian(const Hero_save& beast);
void SetLingDaoLi_EWai(std::string_view hId, int count);  // what the player makes a hunter cost beyond his own
void SaveChongWuPosition(std::string_view hId, int hRowNum, int hColNum);

}  // namespace HeroManager
