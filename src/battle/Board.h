// Who stands where: 5 columns of 8 rows, enemies on rows 1 to 4, the player's side on 5 to 8, the front lines between.
//
// Units keep the order of their coming. The fallen stay on the board, inactive, until they leave; whoever leaves is
// gone at the end of the tick, so that a pointer holds until then.
#pragma once

#include <memory>

#include "battle/Unit.h"

class Board {
public:
    explicit Board(Fire& fire) : fire(fire) {}
    ~Board();

    // --- Coming and going ---
    Unit& LoadOne_HeroFireModel(const FireModel&);  // on the cell that the model names
    // On its cell if that is free, else on another of its side. Null: its half is full.
    Unit* TryLoad(FireModel&);
    Unit* CreateOne_hero_PrefabByZhaoHuan(FireModel&);  // the same for who comes in the middle of a battle
    void Delone_hero_prefab(Unit&);
    void ClearLeft();  // at the end of a tick; whose blows still fly stays in memory
    // Those who hold what serves a whole side are remembered: they still answer, and strike, when their side calls.
    void TickLeft(int sixtieths);

    // --- Look-ups ---
    const Units& All() const { return units; }         // also the fallen; more may come while you walk: go by index
    Units Getone_hero_prefabListByGuanXi(Side) const;  // the active ones of a side
    Units Getone_hero_prefabListBySkillName(BeiDong, Side) const;
    Units GetClassListByWeiZheDang(Side) const;  // the front one of each column
    Unit* Find(UnitId) const;                    // null: nobody, or gone
    Unit* FindActive(UnitId) const;
    Unit* FindRemembered(UnitId) const;                        // the same as Find, and who has left but is remembered
    Unit* Getone_hero_prefabById(std::string_view hId) const;  // active, else null
    Unit* Getone_hero_prefabByZuoBiao(int row, int column) const;  // active, else null
    UnitId IdOf(std::string_view hId) const;                       // of the last unit with this hero, also when gone
    std::string_view HIdOf(UnitId) const;                          // the other way round; "" for nobody
    // For whom the deeds of a unit count: for who has summoned it. Also when both have gone.
    struct Doer {
        std::string_view hId;  // "": nobody
        Side side = Side::我;
    };
    Doer DoerOf(UnitId) const;

    // --- Whom the player looks at, also when it has fallen and left ---
    void Watch(UnitId);
    const Unit* Watched() const;  // null: nobody

    // --- Cells ---
    bool CheckZuoBiaoJiZhanYong(int column, int row) const;  // taken, also by the fallen, or off the board
    bool ShenQingZuoBiao(FireModel&) const;                  // a free cell by its battle row
    static bool IsOwnHalf(Side side, int row) { return side == Side::敌 ? row >= 1 && row <= 4 : row >= 5 && row <= 8; }
    // Swaps with whoever stands there. False: refused.
    bool TryMoveHeroGameObj(Unit&, int column, int row, bool huShiTieBi);
    static float FlightSeconds(const Unit& from, const Unit& to, int speed);

private:
    void Leave(const Unit&);  // its cell, which may be somebody else's by now
    void Put(Unit&, int column, int row);

    struct Place {
        std::unique_ptr<Unit> unit;
        uint16_t life = 0;
        bool hasLeft = false;
    };
    Fire& fire;
    std::vector<Place> places;
    UnitId watched;
    std::unique_ptr<Unit> watchedGone;  // when it has left its place
    Units units;
    struct Entry {
        std::string hId;
        UnitId id;
        Side side;
        UnitId owner = {};  // of one who has left
    };
    std::vector<Entry> entries;                   // of everybody who ever came
    std::array<std::array<Unit*, 6>, 9> cells{};  // the last who came to each, by row and column
};
