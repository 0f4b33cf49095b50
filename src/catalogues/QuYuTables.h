// The tables of who and what lives in each region.
#pragma once

#include "catalogues/Figures.h"
#include "catalogues/Table.h"

struct PlaceRow {
    std::string_view region, buildings, resources;
    std::string_view camps;  // "灰背狼_3,守桥营补桥兵_2+1联盟": the size, a difficulty bonus, a side
};
// One kind of monster of a camp; a rare one only where `region` says.
struct MonsterRow {
    std::string_view camp, models, names, face, region;
    float share = 1;  // of its models' life and attacks, where it fights for its camp
    std::string_view Model() const { return models.substr(0, models.find(',')); }  // of several the first
    Text Face() const;  // empty: the model's; so it is for several, who have one each
    static constexpr std::string_view kModels =
        "原样";  // `face` of who looks as the model does, whatever the name tells
};
struct ResidentRow {
    std::string_view region, name, face, building;
};
// What somebody does for everybody, again and again. Without a service they only wear the mark, or stand at the counter
// of a shelf in shops.tsv.
struct ServiceRow {
    std::string_view name, mark, service, shop, goods;
    int price = 1;  // times what the goods are worth
};
// Somebody who comes and goes with the player's works and company.
struct VisitorRow {
    std::string_view region, name, face;
    std::string_view after, until;  // there from the end of the one work ("+…": its beginning) to the end of the other,
    std::string_view company;       // as long as the battle plan has such a hero: a race, or "倒下"
};
// What one reads on coming into an inn or a smithy of a map.
struct WelcomeRow {
    std::string_view map, inn, smithy;
};

namespace tables {
extern const Table<PlaceRow> places;
extern const Table<MonsterRow> camps;
extern const Table<ResidentRow> residents;
extern const Table<ServiceRow> services;
extern const Table<VisitorRow> visitors;
extern const Table<WelcomeRow> welcomes;
}  // namespace tables

// All who roam there, the rare ones too.
std::vector<const MonsterRow*> MonstersOf(std::string_view region);
const MonsterRow* FindMonster(std::string_view name, std::string_view region);  // null: nobody there is called that

// For the build: what the tables' columns can't tell, such as people in a building that isn't there.
void CheckRegions(TableBase::Faults& faults, Figures& figures);
