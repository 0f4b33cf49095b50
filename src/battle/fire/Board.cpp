#include "battle/Board.h"

#include <algorithm>
#include <cmath>

#include "battle/Fire.h"
#include "model/FireModel.h"
#include "model/GuaiWu.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/TanSuo.h"

namespace {

// Rows tried for the battle rows 1 to 4, of the enemies; the player's half is the mirror image but for the last two.
constexpr int kRows_di[4][4] = {{4, 3, 2, 1}, {3, 4, 2, 1}, {2, 1, 3, 4}, {1, 2, 3, 4}};
constexpr int kRows_wo[4][4] = {{5, 6, 7, 8}, {6, 5, 7, 8}, {7, 8, 6, 5}, {8, 7, 6, 5}};
constexpr int kColumns[] = {3, 2, 4, 1, 5};

}  // namespace

Board::~Board() = default;

Unit& Board::LoadOne_HeroFireModel(const FireModel& model) {
    if (Unit* old = Find(IdOf(model.HObj->HId))) Delone_hero_prefab(*old);  // a hero stands here once
    auto place = std::ranges::find_if(places, [](const Place& each) { return !each.unit; });
    if (place == places.end()) place = places.emplace(places.end());
    const UnitId id{uint16_t(place - places.begin()), ++place->life};
    const size_t number = id.place;
    auto unit = std::make_unique<Unit>(fire, id, model);
    places[number].unit = std::move(unit);
    places[number].hasLeft = false;
    Unit& bound = *places[number].unit;
    units.push_back(&bound);
    entries.push_back({std::string(bound.HId()), id, bound.side});
    Put(bound, bound.column, bound.row);
    fire.view.Placed(bound);
    return bound;
}

Unit* Board::TryLoad(FireModel& model) {
    const bool isFree = !CheckZuoBiaoJiZhanYong(model.HColNum, model.HRowNum);
    return isFree || ShenQingZuoBiao(model) ? &LoadOne_HeroFireModel(model) : nullptr;
}

Unit* Board::CreateOne_hero_PrefabByZhaoHuan(FireModel& model) {
    if (model.HObj->HName != "影子战士") model.HObj->HGuaiWuType = GuaiWu::普通;
    return TryLoad(model);
}

void Board::Delone_hero_prefab(Unit& unit) {
    Place& place = places[unit.id.place];
    if (place.unit.get() != &unit || std::exchange(place.hasLeft, true)) return;
    unit.isSiWang = true;
    std::ranges::find(entries, unit.id, &Entry::id)->owner = unit.owner;
    std::erase(units, &unit);
    Leave(unit);
    fire.sides.ZhaiLuGongGongBeiDongList(unit.side);
    fire.view.Left(unit);
}

void Board::ClearLeft() {
    for (Place& place : places) {
        if (!place.hasLeft || place.unit->isTeShu || place.unit->IsAwaited()) continue;
        if (place.unit->id == watched) watchedGone = std::move(place.unit);
        place.unit.reset();
        place.hasLeft = false;
    }
}

void Board::TickLeft(int sixtieths) {
    for (const Place& place : places)
        if (place.hasLeft && place.unit->isTeShu) place.unit->TickCD(sixtieths);
}

Units Board::Getone_hero_prefabListByGuanXi(Side side) const {
    Units found;
    for (Unit* unit : units)
        if (unit->side == side && unit->IsActive()) found.push_back(unit);
    return found;
}

Units Board::Getone_hero_prefabListBySkillName(BeiDong name, Side side) const {
    Units found = Getone_hero_prefabListByGuanXi(side);
    std::erase_if(found, [&](const Unit* unit) { return !unit->model.Has(name); });
    return found;
}

Units Board::GetClassListByWeiZheDang(Side side) const {
    Units front;
    for (Unit* unit : Getone_hero_prefabListByGuanXi(side)) {
        const auto held = std::ranges::find(front, unit->column, &Unit::column);
        if (held != front.end()) {
            if (side == Side::敌 ? unit->row < (*held)->row : unit->row > (*held)->row) continue;
            front.erase(held);
        }
        front.push_back(unit);
    }
    return front;
}

Unit* Board::Find(UnitId id) const {
    Unit* unit = FindRemembered(id);
    return unit && !places[id.place].hasLeft ? unit : nullptr;
}

Unit* Board::FindRemembered(UnitId id) const {
    if (!id || id.place >= places.size()) return nullptr;
    const Place& place = places[id.place];
    return place.life == id.life ? place.unit.get() : nullptr;
}

Unit* Board::FindActive(UnitId id) const {
    Unit* unit = Find(id);
    return unit && unit->IsActive() ? unit : nullptr;
}

void Board::Watch(UnitId id) {
    watched = id;
    watchedGone.reset();
}

const Unit* Board::Watched() const {
    if (watchedGone || !watched) return watchedGone.get();
    const Place& place = places[watched.place];
    return place.life == watched.life ? place.unit.get() : nullptr;
}

Unit* Board::Getone_hero_prefabById(std::string_view hId) const { return FindActive(IdOf(hId)); }

UnitId Board::IdOf(std::string_view hId) const {
    if (hId.empty()) return {};
    const auto last = std::find_if(entries.rbegin(), entries.rend(), [&](const auto& each) { return each.hId == hId; });
    return last == entries.rend() ? UnitId() : last->id;
}

std::string_view Board::HIdOf(UnitId id) const {
    const auto found = std::ranges::find(entries, id, &Entry::id);
    return found == entries.end() ? std::string_view() : found->hId;
}

Board::Doer Board::DoerOf(UnitId id) const {
    const auto find = [&](UnitId wanted) { return std::ranges::find(entries, wanted, &Entry::id); };
    auto found = find(id);
    if (found == entries.end()) return {};
    const Unit* unit = FindRemembered(id);
    if (const UnitId owner = unit ? unit->owner : found->owner) found = find(owner);
    return {found->hId, found->side};
}

Unit* Board::Getone_hero_prefabByZuoBiao(int row, int column) const {
    if (row < 1 || row > 8 || column < 1 || column > 5) return nullptr;
    Unit* unit = cells[size_t(row)][size_t(column)];
    return unit && unit->IsActive() ? unit : nullptr;
}

bool Board::CheckZuoBiaoJiZhanYong(int column, int row) const {
    if (row < 1 || row > 8 || column < 1 || column > 5) return true;
    return std::ranges::any_of(units, [&](const Unit* unit) { return unit->row == row && unit->column == column; });
}

bool Board::ShenQingZuoBiao(FireModel& model) const {
    const int zhanWei = model.HObj->HZhanWei;
    const size_t order = zhanWei >= 1 && zhanWei <= 4 ? size_t(zhanWei - 1) : 0;
    for (const int row : SideOf(model.HGuanXi) == Side::敌 ? kRows_di[order] : kRows_wo[order])
        for (const int column : kColumns)
            if (!CheckZuoBiaoJiZhanYong(column, row)) {
                model.HRowNum = row;
                model.HColNum = column;
                return true;
            }
    model.HRowNum = model.HColNum = 0;
    return false;
}

bool Board::TryMoveHeroGameObj(Unit& unit, int column, int row, bool huShiTieBi) {
    if (row < 1 || row > 8 || column < 1 || column > 5 || !Find(unit.id)) return false;
    if ((row == unit.row && column == unit.column) || !IsOwnHalf(unit.side, row)) return false;
    const auto stays = [](const Unit& each) {
        return each.model[B::铁壁] > 0 || (each[B::永恒壁垒] > 0 && Roll() < 31);
    };
    Unit* other = Getone_hero_prefabByZuoBiao(row, column);
    if (!huShiTieBi && (stays(unit) || (other && stays(*other)))) return false;
    const int oldColumn = unit.column, oldRow = unit.row;
    Leave(unit);
    Put(unit, column, row);
    if (other) Put(*other, oldColumn, oldRow);
    for (const Unit* moved : {&unit, other})
        if (moved) fire.view.Moved(*moved);
    return true;
}

void Board::Leave(const Unit& unit) {
    Unit*& last = cells[size_t(unit.row)][size_t(unit.column)];
    if (last == &unit) last = nullptr;
}

void Board::Put(Unit& unit, int column, int row) {
    unit.column = column;
    unit.row = row;
    cells[size_t(row)][size_t(column)] = &unit;
    if (fire.run.TGuanQiaObj->GType != GuanQiaType::PK || unit.side != Side::我) return;
    for (const auto& hero : fire.run.THeroList_wo)  // arenas keep the cells for the next bout
        if (hero->HId == unit.HId()) {
            hero->HRowNum = row;
            hero->HColNum = column;
            return;
        }
}

// A projectile goes 30 units of the board, times the speed, every 0.02 s.
float Board::FlightSeconds(const Unit& from, const Unit& to, int speed) {
    const auto height = [](const Unit& unit) { return float(unit.row * 320 + (unit.row >= 5 ? 50 : 0)); };
    const float distance = std::hypot(float(from.column - to.column) * 360, height(from) - height(to));
    return std::ceil(distance / float(30 * speed)) * 0.02f;
}
