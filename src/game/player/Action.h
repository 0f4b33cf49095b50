// Something that the player can do for a price: it is tested, then done, in one step. It needs no screen:
//     const Action forge{.gold = 500, .goods = {{"铜矿石", 3}}, .refusal = [=] { … }, .act = [=] { … }};
//     if (const std::string refusal = forge.Do(); !refusal.empty()) …
// Nothing is paid for what can't be done. An error in `act` takes everything back, the price too.
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "model/Fwd.h"

struct Cost {
    std::string name;
    int needed = 0;
    int held = 0;
};

struct Action {
    int gold = 0;
    OrderedMap<int> goods = {};                      // by name, each out of its largest free stack
    std::string poor = "金币不足！";                 // what is said to whoever lacks the gold
    std::string missing = "";                        // and the goods; empty: which, and how many
    std::function<std::string()> refusal = nullptr;  // what else is in the way; the empty text: nothing
    std::function<void()> act = nullptr;             // none: what it pays for is up to the caller

    std::string GetRefusal() const;      // why it can't be done now; the empty text: it can
    std::string Do() const;              // does it, unless there is a refusal
    std::vector<Cost> GetCosts() const;  // all that it takes, with what the player has of it
    // A line for each of them: red where that is too little.
    std::string GetPriceShow() const;
};
