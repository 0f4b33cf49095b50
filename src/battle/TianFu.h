// What timed talents do, in the words of their rows.
//
// `name` is the talent's, for the log and the statistics; the numbers float without its "天赋·".
#pragma once

#include "battle/Rules.h"

namespace tianfu {

// --- Whom ---
Units Foes(Unit& me, int count);  // enemies that it can attack, the last drawn first
Unit* Target(Unit& me);           // whom it would attack; null: nobody
Units Allies(const Unit& me);     // itself among them
Units Enemies(const Unit& me);
Unit* Weakest(const Unit& me);  // ally, by its share of hit points
bool IsTuTeng(const Unit& me);
float OfZhaoHuanZhe(const Unit& totem, BeiDong name);  // what a totem's summoner holds of it; 0 for others

// --- Hit points ---
struct Struck {
    int damage = 0;
    bool isKilled = false;
};
// What the target's defence leaves of an attack. 0: of all that the unit has.
Struck Strike(Unit& me, Unit& to, std::string_view name, School school, int attack);
Struck Hurt(Unit& me, Unit& to, std::string_view name, School school, int amount, bool isShown = true);
void Heal(Unit& me, Unit& to, std::string_view name, School school, int amount, bool isShown = true);

// Strikes some enemies for v% of its attack.
void Pulse(Unit& me, float v, BeiDong name, School school, int count);
template <BeiDong name, School school, int count>
void Pulse(Unit& me, float v) {
    Pulse(me, v, name, school, count);
}

// --- States ---
void Put(Unit& me, Unit& to, K type, std::string_view name, int seconds, School school);

// --- Others ---
void Show(const Unit& me, std::string_view picture);  // "审判"
void Summon(Unit& me, std::string_view zhaoHuanStr, int seconds, int most, int count = 1);
void Grow(Unit& me, std::initializer_list<A> names, int amount);

}  // namespace tianfu
