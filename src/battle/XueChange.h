// A change of hit points on its way: what the rules read and rewrite that soften it, turn it aside or survive it.
#pragma once

#include "battle/Fire.h"

struct XueChange {
    XueChange(Unit& me, int amount, const Cause& cause);

    Unit& me;
    const Cause& cause;
    const std::string_view name, text;  // what brings it, and what floats beside the number
    const int asked;
    int amount;              // what is left of it; above 0 it heals
    Unit* hitter = nullptr;  // null: nobody, or fallen
    Unit* from = nullptr;    // whose deed it is: a summon's is its owner's
    UnitId fromId;           // also when it has gone
    const bool isRead;       // whether anybody reads the notes
    std::string notes = {};
    int max = 0, cur = 0;  // hit points, as the rules before death know them

    int Hit() const { return -amount; }
    bool IsAbove(float share) const { return float(Hit()) > share * float(max); }
    bool IsDeadly() const { return cur + amount <= 0; }
    bool Crosses(float share) const {
        return float(cur) >= share * float(max) && float(cur + amount) < share * float(max);
    }
    template <class... Parts>
    void Note(const Parts&... parts) {
        if (isRead) Write(&notes, notes.empty() ? "" : ",", parts...);
    }
};

// Each returns the tag with which a rule has ended the change; empty: it goes on.
using Tag = std::string_view;
constexpr Tag kWuXiao = "[无效]";
Tag TryJiuMing(XueChange&);  // what turns damage aside and keeps from death (unit/JiuMing.cpp)

int ForBeginners(const Unit& me, int amount);  // they are spared, and heal less (unit/AddXue.cpp)

JiaXueResult Heal(XueChange&);            // unit/AddXue.cpp
JiaXueResult Hurt(XueChange&);            // unit/KouXue.cpp
void Die(XueChange&, std::string* line);  // unit/Deaths.cpp
