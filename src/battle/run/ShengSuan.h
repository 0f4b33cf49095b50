// How a battle would end: the game fights it some times in advance, with the party as it stands. All of it happens on a
// copy of the slot and with dice of its own, so neither the player nor the rules notice.
#pragma once

#include <memory>
#include <string>
#include <string_view>

#include "core/CunDang.h"
#include "core/Random.h"

class RunPlay;

class ShengSuan {
public:
    explicit ShengSuan(const Ref<QuYuMuBiao>& target);
    ~ShengSuan();

    // Fights on for about so many seconds. False: there is nothing left to find out.
    bool Think(double seconds);

    struct Word {
        std::string_view show;
        int order = 0;         // from -2, easily won, to 2
        bool isKnown = false;  // else it is being found out, or the party can't fight there at all
        bool isSure = false;   // every one of the fights was won
        std::string why;       // the party can't fight there

        std::string Tell() const;  // "现在去打：手到擒来", "眼下打不了：主角必须参战！"
    };
    Word Get() const;

private:
    void Begin();

    static constexpr int kFights = 9, kEnough = 3;
    Ref<QuYuMuBiao> target;
    CunDang world;
    Random dice;
    Ref<TanSuo> run;                // null between two fights
    std::unique_ptr<RunPlay> play;  // of that run
    int fought = 0, won = 0;
    int lostZhuJue = 0, lostSomebody = 0;  // won, but the main character fell, or anybody
    bool isRefused = false;
    std::string why;
};
