// A player of some level with his company, for programs that measure the game.
#pragma once

#include <string_view>

#include "model/Fwd.h"

// What one has by then: whoever argues about what is normal argues about the table in Company.cpp.
struct Kit {
    std::string_view name;  // a level, or the strength of a raid
    int level = 60;
    int rank = 1;       // of all heroes
    int skill = 1;      // the level of their skills, as far as the bloodline goes
    int taught = 1;     // skills that a teacher added
    int bloodline = 0;  // at least
    int medal = 0;      // its grade, and who wears one: the main character alone below level 30
    int pieces = 0;     // of the relic
    int quality = 1;    // of the equipment, and the difficulty and strength that it comes from
    int difficulty = 1, strength = 0;
    int excellence = 0;             // that a workshop gave it
    std::string_view armoury = {};  // who made it; else the guilds
};

namespace Company {

const Kit& OfLevel(int level);
const Kit& OfRaid(int strength, int difficulty);

// A new player: a row of content/protagonists.tsv, a kit, companions from contracts by their numbers ("9,11"), and as
// many hired ones as he can lead. Who is hired for a while goes along, except into raids.
void Form(std::string_view model, const Kit& kit, int level, std::string_view contracts = {});

bool StandsInFront(const Hero_save& hero);
bool Heals(const Hero_save& hero);  // with one of the skills that it fights with, also a weapon's

// Puts somebody on the battle plan where his profession stands, or as near as there is room.
void Place(const Hero_save& hero);

}  // namespace Company
