// How a run begins: against what stands on the map, in an arena, or against any encounter by its name.
//
// The run lives in currCunDang.currTanSuoObj until the next one takes its place: its screens read everything there.
#pragma once

#include <string>
#include <string_view>

#include "battle/Names.h"
#include "game/player/Action.h"
#include "model/Fwd.h"

namespace KaiZhan {

// The party of the current plan against a target, which may ask for an entry. The text is a refusal to show, and
// nothing is paid; the empty text: the run stands ready, it is paid for, and its scene can be loaded.
std::string DoFire(const Ref<QuYuMuBiao>& target, const Action& entry = {});

// In an arena, without costs but time. Own heroes that are left out (null) are the party of the current plan.
std::string DoFire_forPK(std::string_view guanQiaName, const List<Ref<Hero>>& list_di, List<Ref<Hero>> list_wo = {});

// The next match of a contest. Both teams are fresh, whatever became of the heroes since they were entered.
std::string DoFire_forJingJiChang(std::string_view jName, std::string_view jType);

// A battle of the bloodline trial, which has heroes of its own and costs nothing.
void DoFire_forShiLian(const Ref<GuanQia>& guanQia, const List<Ref<Hero>>& party);

// A great pack scatters after one run, whoever wins it, as one that waylays the party does, and a rare foe moves on.
bool IsOnce(const QuYuMuBiao& target);

// The scene that a run begins in: "TanSuo", where supplies are given out, or at once "Fire".
std::string_view GetScene(const TanSuo& run);

// Any encounter of content/ ("任务_磨坊里的影子", "地窖下的地窖"), with nothing checked and nothing paid: for tests,
// tools, and whoever wants to see a screen. Without a player's save some heroes of the house fight.
Ref<TanSuo> CreateRun(std::string_view gName);

// Builds the heroes of a plan who haven't fallen, on their cells, with the beasts of its hunters (DuiWu.cpp).
List<Ref<Hero>> GetHeroListFromFangAn(const Ref<FireFangAn>& currFangAn);
// Applies a hunter's passives to the beast that follows him. False if the two are one: then he gets the beast's
// passives instead, and it doesn't fight.
bool Teach(Hero& hunter, Hero& beast);
// Whether a hero fights in the next battle. A beast does only if its hunter does.
bool Fights(const Hero& hero, const List<Ref<Hero>>& party);

}  // namespace KaiZhan
