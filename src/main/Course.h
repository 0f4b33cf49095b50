// How battles go, as somebody who watches them would tell: what makes them long, idle or senseless.
#pragma once

#include <map>
#include <string>
#include <vector>

#include "battle/FireView.h"
#include "battle/Unit.h"

// What was seen in some battles.
struct Manner {
    struct Harm {
        long sum = 0, count = 0;
        float Mean() const { return count ? float(sum) / float(count) : 0; }
    };
    // Of a thing that can come true in a battle: how often it could, and how often it did.
    struct Chance {
        int could = 0, did = 0;
    };
    int battles = 0, seconds = 0;
    int longest = 0, tooLong = 0;  // seconds of the longest; how many went on for too long
    int held = 0;                  // the most seconds on end in which nobody of a side could act
    int crowded = 0;               // seconds in which a side had called more than had come
    Harm blows, skills, ticks;     // on the player's heroes, by those who came, not by whom they called
    // Of enemies who are more than common, "火焰之王《火焰新星》": their own skills, those of a phase, and whether they
    // fell by their own hand.
    std::map<std::string, Chance> cast, phases, fell;

    Manner& operator+=(const Manner&);
    // What nobody likes to watch, each in a few words.
    std::vector<std::string> Complaints() const;
};

// Watches one battle.
class Course : public FireView {
public:
    Manner End();  // what was seen

    void Placed(const Unit&) override;
    void Suffers(const Unit&, const Unit* from, std::string_view name, int amount) override;
    void Casts(const Unit&, const Skill_ZhuDong&) override;
    void Falls(const Unit&) override;
    void SecondPassed() override;

private:
    // An enemy who is more than common, and when his skills are due: in battle seconds.
    struct Known {
        UnitId id;
        std::string name;
        int until = -1;
        std::map<std::string, int> due, phases;
        std::vector<std::string> cast;
        bool isByOwnHand = false;
    };
    Known* Find(const Unit&);

    const Fire* fire = nullptr;
    Manner seen;
    std::vector<Known> known;
    int came[2] = {}, held[2] = {};
};
