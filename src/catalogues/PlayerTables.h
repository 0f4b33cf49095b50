// The tables behind a player's life: what one can be, the settings, the guide, achievements, factions, the legion,
// arenas.
#pragma once

#include "catalogues/Table.h"

struct RaceRow {
    std::string_view name, side, town;
};
struct ProtagonistRow {
    std::string_view name, race, profession, faces;  // faces: of a man and a woman
};
struct SettingRow {
    std::string_view name, value, desc;
};
struct GuideRow {
    std::string_view step, title, goods, equipment, text;
    int gold = 0;
};
struct TrialTalkRow {
    std::string_view stage, text;  // by how many fights the recruit has won
};
struct AchievementRow {
    std::string_view name, sort;
    int id = 0, goal = 0;
};
struct FactionRow {
    std::string_view name, home, desc;
    std::string_view works;  // maps on which it thanks for the works of its side; without a side, for all others
};
struct LegionBuildingRow {
    std::string_view name, picture, desc;
    int level = 0, most = 0;
};
struct LegionBillRow {
    std::string_view name, materials;
    int gold = 0;
};
struct ArenaRow {
    std::string_view name, dungeons;
    int level = 0;
};
struct RelicRow {
    std::string_view letter;                 // in their order they are the line that was cast into the bell
    std::string_view reward, league, tribe;  // goods, and the work that a fragment belongs to on each side
};
struct BoardHeroRow {
    std::string_view name, model;
    int blood = 0, from = 0;
};
// A line of an answer to what newcomers ask. keys: what the question is found by beside its title.
struct QuestionRow {
    std::string_view title, sort, keys, text;
};
// Where players reach the game's makers, and meet each other.
struct ContactRow {
    std::string_view name, address, link;
};
// Something that a version brought.
struct UpdateRow {
    std::string_view version, date, text;  // "2026-09-21"
};

namespace tables {
extern const Table<RaceRow> races;
extern const Table<ProtagonistRow> protagonists;
extern const Table<SettingRow> settings;
extern const Table<GuideRow> guide;
extern const Table<TrialTalkRow> trialTalk;
extern const Table<AchievementRow> achievements;
extern const Table<FactionRow> factions;
extern const Table<LegionBuildingRow> legionBuildings;
extern const Table<LegionBillRow> legionBills;
extern const Table<ArenaRow> arenas;
extern const Table<RelicRow> relic;
extern const Table<BoardHeroRow> boardHeroes;
extern const Table<QuestionRow> questions;
extern const Table<ContactRow> contacts;
extern const Table<UpdateRow> updates;
extern const NameLists tips;
extern const NameLists auction;        // what is offered there beside whole kinds of goods: "常有" and "偶有"
extern const NameLists scrollTargets;  // the cities and towns that a teleport scroll can lead to
extern const NameLists lostElements;   // the dungeon elements that the lost realm draws from
}  // namespace tables
