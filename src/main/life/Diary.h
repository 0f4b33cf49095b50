// What tools/life tells: a line for each five levels, then what was given up, and how it ended.
#pragma once

#include <array>
#include <map>
#include <set>
#include <string>

class Diary {
public:
    static constexpr int kStep = 5;  // levels that a line tells of
    struct Leg {
        float seconds = 0;
        int fights = 0, lost = 0, fallen = 0, works = 0;
    };
    int tickets = 0;  // used at the gates of raids

    explicit Diary(bool isTalking) : isTalking(isTalking) {}

    Leg& Now();
    void Log(const std::string& what) const;  // for whoever wants to know more
    void LogOnce(const std::string& what);
    void GiveUp(const std::string& what) { ++troubles[what]; }

    void Tell(int step) const;
    void End(const std::string& how) const;

private:
    bool isTalking;
    std::array<Leg, 13> legs;
    std::map<std::string, int> troubles;
    std::set<std::string> told;
};
