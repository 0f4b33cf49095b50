// What normal attacks and skills have in common while they fly and when they arrive.
#pragma once

#include "battle/Fire.h"

// One attack or cast, for all its hits. They arrive in any order, or find nobody.
struct Blow {
    School school = School::物;
    std::vector<UnitId> targets = {};  // the first is the main one
    int mingZhong = 0;
    int first = 0;  // its first damage or heal that wasn't 0
    int sent = 0, arrived = 0;
    std::string line = {};  // for the log

    void Begin(Unit& me, const Units& aimedAt);
    void Arrived(const Unit& me, std::string_view name);  // the last one's arrival ends the line
};

// Whether a blow strikes, or is missed, evaded, parried or dodged.
struct Aim {
    bool isPuGong;
    int mingZhong;
    int shanBi;        // the target's chance to dodge it
    float paoSha = 0;  // seconds that 抛沙 takes off its skill when it evades
};
int MingZhongOn(const Unit& me, const Unit& to, int mingZhong, BeiDong hides);
bool Strikes(Unit& me, Unit& to, const Aim& aim, std::string* log);

Skill_Stat TuDu();  // the poison that weapons and skills are smeared with (unit/TeShuJiNeng.cpp)
// Puts a state of a skill or a weapon on the target, or on its own bearer.
void PutState(Unit& me, Unit& target, const Skill_Stat& state, std::string* log);

void LogHit(std::string* log, const Unit& me, const Unit& to, int damage, bool isBaoJi, bool isGeDang,
            const JiaXueResult& result);
// Whether the target lies dead after a hit. What a kill sets off follows each time: the fallen can be hit until they
// leave.
bool HasFallen(Unit& me, Unit& to);
void GainNuQi(Unit& me, int base);  // a warrior's rage, for what it deals and takes
void GainKuiZeng(Unit& me);         // mana for a critical skill

struct Cast : Blow {
    Ref<Skill_ZhuDong> skill;
    bool isChuFaSkill = false;  // set off by an effect

    float operator[](BeiDong variant) const { return Unit::GetSkillZengQiangValueBySName(&*skill, variant); }
};
// A skill that an effect sets off, for who doesn't bring it along.
Ref<Skill_ZhuDong> NewChuFaSkill(const Unit& me, std::string_view name, int level);
void SkillArrives(Unit& me, Cast& cast, Unit* to, bool isMain);                    // unit/JiNengMingZhong.cpp
void DoTeShuJiNeng(Unit& me, Cast& cast, const Units& targets, std::string* log);  // unit/TeShuJiNeng.cpp
