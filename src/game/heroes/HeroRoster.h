// The player's heroes: the roster that keeps them.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace HeroManager {

// Every player has a main character, so an empty roster could not be read. Nothing is cleaned up against it.
bool IsRosterLost();

Ref<Hero_save> GetHeroSaveById(std::string_view hId);  // null: not in the roster
Ref<Hero_save> GetHeroSaveZhuJue();                    // the main character
bool CheckIsZhuJue(std::string_view hId);
List<Ref<Hero_save>> GetHeroSaveListFromFangAn(const Ref<FireFangAn>& currFangAn);
List<Ref<Hero_save>> GetHeroSaveListCurrFangAn();

// How many heroes there may be. Callers test it before they add one.
inline int GetMaxHeroCount() { return 230; }
void AddHeroSave(const Ref<Hero_save>& hObj_save);
void AddHeroSaveByHObj(const Hero& hObj);
// The saved form of a hero built for play. Only a mercenary keeps skills that belong to bosses.
Ref<Hero_save> CreateHeroSaveObjByHObj(const Hero& hObj, bool isGuYongBing);
// Tells why a hero can't be given up: fused, offered or handed over. The empty text: it can.
std::string CheckCanFangQi(const Hero_save& hObj);
std::string CheckCanLiuFang(const Hero_save& hObj);  // the same for exile, which mercenaries can be sent to as well
// Removes a hero. Nothing else may: it also frees what the hero wore and held, and where it stood.
void DelHeroSave(std::string_view hId);
std::string FindWuZhu();  // for tests: a mention of a hero or a model that is gone; the empty text: none
void LockHeroSave(std::string_view hId, int isLock);
int GetMoneyNeedByHLevelAndPinZhi(int hLevel, int hPinJie);

}  // namespace HeroManager
