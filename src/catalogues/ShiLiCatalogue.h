// What factions, and a few people, sell and take: content/shops.tsv, gifts.tsv and armouries.tsv.
#pragma once

#include <string_view>
#include <vector>

#include "model/Fwd.h"

namespace ShiLiCatalogue {

// Rows belong to all that `who` names, joined by ",".
struct Ware {
    std::string_view who, goods;
    int reputation = 0;
    int loyalty = 0;
    int price = 0;
    std::string_view currency;  // goods; gold when there is none
    int limit = 0;              // pieces that one ever gets; 0: no limit
};
struct Gift {
    std::string_view who, goods;
    int reputation = 0;  // for ten pieces
    int loyalty = 0;     // for each
};
struct Piece {
    std::string_view who, name;
    int difficulty = 0, strength = 0, reputation = 0, gold = 0;
    std::string_view materials;  // "月布_2,连结水晶_5"
};

// In the order of the tables; empty for who has nothing of the kind.
std::vector<Ware> GetShop(std::string_view who);
std::vector<Gift> GetGifts(std::string_view who);
std::vector<Piece> GetArmoury(std::string_view who);

}  // namespace ShiLiCatalogue
