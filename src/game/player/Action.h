// Something that the player can do for a price: it is tested, then done, in one step. It needs no screen:
//     const Action forge{.gold = 500, .goods = {{"铜矿石", 3}}, .refusal = [=] { … }, .act = [=] { … }};
//     if (const std::string refusal = forge.Do(); !refusal.empty()) …
// Nothing is paid for what can't be done. An error in `act` takes everything back, the price too.
#pragma once

#include <cstdint>
#include <functional>
#include <string>
#include <vector>

#include "game/goods/CangKu.h"
#include "model/Fwd.h"

// Points that buy things beside gold: an arena's score, a faction's loyalty points, energy.
struct JiFen {
    std::string name;  // "积分"
    int64_t price = 0;
    std::function<int()> held = nullptr;
    std::function<void(int)> add = nullptr;  // below 0: takes
    std::string poor = "";                   // the refusal when there are fewer; empty: "… 不够！"
};

// What an action has given, for the screen that shows it.
struct Gained {
    List<Ref<Goods>> goods = List<Ref<Goods>>::Empty();
    std::string text = "";
};

struct Cost {
    std::string name;
    int64_t needed = 0;
    int held = 0;
};

struct Action {
    int64_t gold = 0;
    OrderedMap<int> goods = {};                          // by name, each out of a single stack of the bag
    Stack stack = Stack::Unlocked;                       // which one
    OrderedMap<int> pieces = {};                         // by identity: those of the bag that the player chose
    JiFen jiFen = {};                                    // and points
    std::string poor = "金币不足！";                     // the refusal when the gold is lacking
    std::string missing = "";                            // when goods are; empty: it names them, and how many
    int slots = 0;                                       // free places of the bag that it needs
    std::function<std::string()> refusal = nullptr;      // tells what else is in the way; the empty text: nothing
    std::function<std::string()> lastRefusal = nullptr;  // the same, but asked only when all can be paid
    std::function<void()> act = nullptr;                 // does it; none: the caller does
    Ref<Gained> gained = nullptr;                        // filled by `act`, where chance decides or much comes in

    std::string GetRefusal() const;        // why it can't be done now; the empty text: it can
    [[nodiscard]] std::string Do() const;  // does it, unless there is a refusal, which it returns
    std::vector<Cost> GetCosts() const;    // all that it takes, with what the player has of it
    // A line for each of them: red where that is too little.
    std::string GetPriceShow() const;
};
