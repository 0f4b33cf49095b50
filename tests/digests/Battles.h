// Short seeded battles, one for each skill, and the digests of what happens in them.
#pragma once

#include <string>
#include <vector>

struct Battle {
    bool isActive = false;
    std::string name;  // of the skill; the first of the own side has it
    std::string own,
        enemies;  // "兽人 猎人 弓 冷箭,野兽": race first, then a profession, a weapon, skills, "40%" of its life
    std::string digest;
};

std::string Fight(const Battle& battle);
