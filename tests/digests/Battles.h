// Short seeded battles, one or more for each skill, and the digests of what happens in them.
#pragma once

#include <cstdint>
#include <string>
#include <vector>

struct Battle {
    bool isActive = false;
    std::string name;  // of the skill; the first of the own side has it

    // Units, each by race, then profession, weapon, skills, "首领" or "宠物", "后排", how many, what is left of it:
    // "兽人 猎人 弓 冷箭,野兽 宠物" against "人类 x3 40%". A "宠物" serves the first who is none; who stands at the
    // back has the first of those in front before him. "叫火炮": its name and model. "攻击封印_1": of this level, and
    // by chance, where else it always happens. "在半吞城", of anybody on the own side: where they fight.
    std::string own, enemies;
    uint32_t digest = 0;
};

uint32_t Fight(const Battle& battle, bool isWithout = false);  // …or without the skill

// Gives it a line-up in which the skill makes a difference, and its digest. False: none was found.
bool FindLineUp(Battle& battle);

std::vector<std::string> SkillNames(bool isActive);  // all of content/
