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

// Callers see to the limit.
inline int GetMaxHeroCount() { return 230; }
void AddHeroSave(const Ref<Hero_save>& hObj_save);
void AddHeroSaveByHObj(const Hero& hObj);
// The saved form of a hero built for play. Only a mercenary keeps skills that belong to bosses.
Ref<Hero_save> CreateHeroSaveObjByHObj(const Hero& hObj, bool isGuYongBing);
// Why a hero can't be given up, whether it is fused, offered or handed over. The empty text: it can.
std::string CheckCanFangQi(const Hero_save& hObj);
std::string CheckCanLiuFang(const Hero_save& hObj);  // or exiled, as only hired ones can be, too
// The one way out of the roster: what the hero wore, held or stood on is free for others.
void DelHeroSave(std::string_view hId);
std::string FindWuZhu();  // what names a hero or a model that is gone; the empty text: nothing does
void LockHeroSave(std::string_view hId, int isLock);
int GetMoneyNeedByHLevelAndPinZhi(int hLevel, int hPinJie);

}  // namespace HeroManager
