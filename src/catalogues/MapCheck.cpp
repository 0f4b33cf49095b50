// What the world keeps as a whole, whatever its single rows say.
#include <algorithm>
#include <set>
#include <unordered_map>

#include "catalogues/MapTables.h"
#include "catalogues/PeiFangCatalogue.h"
#include "catalogues/PlayerTables.h"
#include "core/Numbers.h"
#include "model/Goods.h"

using namespace tables;

namespace {

// Which places hang together.
class Net {
public:
    // Hangs the whole group of a under the root of b. If both are in one group already, the root
    // becomes its own parent, which Root has to recognise.
    void Join(std::string_view a, std::string_view b) { parents[Root(a)] = Root(b); }
    bool Joins(std::string_view a, std::string_view b) const { return Root(a) == Root(b); }

private:
    // Climbs until a name has no parent or is its own; without the second test a self-link would
    // loop forever. A name that was never joined is its own root, so it hangs together with itself
    // alone.
    std::string_view Root(std::string_view name) const {
        for (auto up = parents.find(name); up != parents.end() && up->second != name; up = parents.find(name))
            name = up->second;
        return name;
    }
    // Keys and values are views into the table rows, so a Net must not outlive the tables.
    std::unordered_map<std::string_view, std::string_view> parents;
};

// This and MapOf need a name that the table holds, since the pointer from Find is used untested.
const RegionRow& Region(std::string_view name) { return *regions.Find(name); }
const MapRow& MapOf(std::string_view region) { return *maps.Find(Region(region).map); }

// A place without an owner is open to both sides.
bool IsOpen(std::string_view owner, std::string_view side) { return owner.empty() || owner == side; }

int CrossingsAt(std::string_view region) {
    return int(std::ranges::count_if(crossings.Rows(),
                                     [&](const CrossingRow& row) { return row.a == region || row.b == region; }));
}

bool HasCrossing(std::string_view map) {
    return std::ranges::any_of(
        crossings.Rows(), [&](const CrossingRow& row) { return Region(row.a).map == map || Region(row.b).map == map; });
}

// The figures of one map as numbers parted by spaces. Their meaning lies in their position alone,
// so whoever reads them depends on the order of the list below.
std::string FiguresOf(std::string_view map) {
    int cities[6] = {}, count = 0, borders = 0, dungeons = 0, alliance = 0, tribe = 0;
    std::set<int> levels, lengths;
    for (const RegionRow& row : regions.Rows()) {
        if (row.map != map) continue;
        ++count;
        // Shifts the range of -3 to 2 onto the indexes 0 to 5: a capital counts in cities[5], the
        // most dangerous country in cities[0].
        ++cities[row.city + 3];
        // Adds one for a region with any crossing, however many it has, so this counts border
        // regions and not crossings.
        borders += CrossingsAt(row.name) > 0;
        dungeons += row.hasDungeon;
        alliance += row.side == "联盟";
        tribe += row.side == "部落";
        levels.insert(row.level);
    }
    for (const RoadRow& row : roads.FindAll(map)) lengths.insert(row.length);
    std::string figures;
    // cities[3], the open country, is left out; it is the total less the other five. The sets are
    // read at both ends, so the map needs at least one region and one road.
    for (const int figure :
         {count, cities[5], cities[4], cities[2], cities[1], cities[0], borders, dungeons, alliance, tribe,
          *levels.begin(), *levels.rbegin(), int(roads.FindAll(map).size()), *lengths.begin(), *lengths.rbegin()})
        figures += Str(figures.empty() ? "" : " ", figure);
    return figures;
}

// Each group of rules is a method of its own that reads the tables and appends one line for each
// broken rule. A fault does not stop the run, so one build shows them together.
class Check {
public:
    explicit Check(TableBase::Faults& faults) : faults(faults) {}

    void Names() {
        for (const RegionRow& row : regions.Rows()) {
            // Counts characters, not bytes: in UTF-8 the bytes after the first of a character have
            // the form 10xxxxxx and are skipped. "镇" takes three bytes and counts as one.
            const auto count = std::ranges::count_if(row.name, [](char c) { return (c & 0xC0) != 0x80; });
            const bool isNamedTown = row.name.find("镇") != row.name.npos || row.name.find("城") != row.name.npos;
            Expect(count >= 2 && count <= 9 && row.name.find(' ') == row.name.npos, "regions", row.name,
                   "名字要 2 到 9 个字");
            Expect(row.name != "全部" && !maps.Find(row.name), "regions", row.name, "不能和地图同名");
            // Compares both ways: a town or capital without one of the two characters is a fault,
            // and so is wild country with one.
            Expect(isNamedTown == (row.city > 0), "regions", row.name, "镇和主城带“镇”“城”，野外不带");
        }
        for (const ConvertedNameRow& row : convertedNames.Rows())
            Expect(!regions.Find(row.shown) && !maps.Find(row.shown), "converted_names", row.shown, "已经是一处地名");
    }

    void Regions() {
        std::unordered_map<std::string_view, std::set<int>> points;  // by map
        for (const RegionRow& row : regions.Rows()) {
            // The set refuses a number that the map has already, and second is then false.
            Expect(points[row.map].insert(row.point).second, "regions", row.name, "编号重复");
            Expect(row.city >= 0 || (row.side.empty() && row.faction.empty()), "regions", row.name, "险地不归谁管");
            // The rules from here on are for capitals only.
            if (row.city < 2) continue;
            Expect(row.faction == row.name, "regions", row.name, "主城的势力与它同名");
            Expect(row.side == maps.Find(row.map)->side, "regions", row.name, "主城与它的地图同一阵营");
            Expect(CrossingsAt(row.name) == 0, "regions", row.name, "主城不在边界上");
        }
        // Numbers start at 1 and the set holds no duplicates, so the highest equals the size just
        // when there is no gap. With 1, 2 and 4 the highest is 4 but the size 3.
        for (const auto& [map, numbers] : points)
            Expect(*numbers.rbegin() == int(numbers.size()), "regions", map, "编号不连续");
    }

    void Roads() {
        std::set<std::pair<std::string_view, std::string_view>> known;
        std::pair<std::string_view, int> last;
        Net net;
        for (const RoadRow& row : roads.Rows()) {
            const std::string name = Str(row.a, "—", row.b);
            Expect(Region(row.a).map == row.map && Region(row.b).map == row.map, "roads", name, "不在这张图里");
            // minmax puts the two names in a fixed order, so a road from a to b and one from b to
            // a make the same key. A road from a place to itself fails before anything is
            // inserted.
            Expect(row.a != row.b && known.emplace(std::minmax(row.a, row.b)).second, "roads", name, "重复");
            // Lines must rise strictly within a run of rows of the same map; a change of map
            // starts afresh. The empty name in last lets the first row pass.
            Expect(last.first != row.map || last.second < row.line, "roads", name, "line 要从小到大");
            last = {row.map, row.line};
            net.Join(row.a, row.b);
        }
        // Comparing with one end of one road of the map is enough: if every region hangs together
        // with that place, they all hang together. The map must have a road for this lookup.
        for (const RegionRow& row : regions.Rows())
            Expect(net.Joins(row.name, roads.Find(row.map)->a), "roads", row.name, "没有路通到图上别的地方");
    }

    void Crossings() {
        std::set<std::pair<std::string_view, std::string_view>> known;
        for (const CrossingRow& row : crossings.Rows()) {
            const std::string name = Str(row.a, "—", row.b);
            const MapRow &a = MapOf(row.a), &b = MapOf(row.b);
            Expect(a.continent == b.continent, "crossings", name, "隔着海");
            // Rows of maps are compared by address, which works because Find returns the row in
            // the table itself. The key is the pair of maps, so a second crossing between them is
            // a fault even if it joins other regions.
            Expect(&a != &b && known.emplace(std::minmax(a.name, b.name)).second, "crossings", name,
                   "两张图之间只有一处交界");
        }
    }

    void Routes() {
        for (const std::string_view side : {"联盟", "部落"}) {
            // The one flight point that this side has on a map, filled in as the routes are read.
            std::unordered_map<std::string_view, std::string_view> pointOf;  // by map
            Net net;
            for (const RouteRow& row : routes.FindAll(side)) {
                const std::string name = Str(side, " ", row.a, "—", row.b);
                Expect(MapOf(row.a).continent == MapOf(row.b).continent, "routes", name, "飞不过海");
                for (const std::string_view end : {row.a, row.b}) {
                    Expect(Region(end).side.empty() || Region(end).side == side, "routes", name, "落在对面的地方");
                    // emplace leaves an entry that is there already, so the comparison fails only
                    // when the map has another flight point. The first point read is the one that
                    // stays.
                    Expect(pointOf.emplace(Region(end).map, end).first->second == end, "routes", name,
                           "一张图里只有一个飞行点");
                }
                net.Join(row.a, row.b);
            }
            // Compares every point with every other, so a missing link is reported twice, once
            // from either end. Points on different continents need no link.
            for (const auto& [map, point] : pointOf)
                for (const auto& [other, end] : pointOf)
                    Expect(maps.Find(map)->continent != maps.Find(other)->continent || net.Joins(point, end), "routes",
                           point, Str(side, "飞不到 ", end));
        }
        for (const RouteRow& row : routes.FindAll("船"))
            Expect(Region(row.a).city == 1 && Region(row.b).city == 1, "routes", row.a, "码头都在镇上");
        for (const RouteRow& row : routes.FindAll("地下"))
            Expect(Region(row.a).map == Region(row.b).map, "routes", row.a, "地下的路不出这张图");
    }

    // From where a side's characters begin they get to every region, but for maps of the other side that no road leads
    // to.
    void Walks() {
        for (const std::string_view side : {"联盟", "部落"}) {
            // Holds what can be reached without flying: roads and crossings for everyone, ships
            // only if both harbours are open to the side. Flights are left out, so a region that
            // can only be flown to counts as out of reach.
            Net net;
            for (const RoadRow& row : roads.Rows()) net.Join(row.a, row.b);
            for (const CrossingRow& row : crossings.Rows()) net.Join(row.a, row.b);
            for (const RouteRow& row : routes.FindAll("船"))
                if (IsOpen(Region(row.a).side, side) && IsOpen(Region(row.b).side, side)) net.Join(row.a, row.b);
            // The net is built anew for each side, and every race of that side is tested from its
            // own town. A map of the other side is excused only if it has no crossing at all.
            for (const RaceRow& race : races.Rows())
                for (const RegionRow& row : regions.Rows())
                    if (race.side == side && (IsOpen(MapOf(row.name).side, side) || HasCrossing(row.map)))
                        Expect(net.Joins(race.town, row.name), "regions", row.name, Str("从 ", race.town, " 走不到"));
        }
    }

    void Foods() {
        for (const MapRow& row : maps.Rows()) {
            if (row.food.empty()) continue;
            // The recipe is used without a null test, so the food of a map has to be a name that
            // the catalogue can build.
            const auto recipe = PeiFangCatalogue::CreatePeiFangModelObjByName(row.food);
            Expect(recipe->PType == "食物" && recipe->PGetWay == "掉落配方", "maps", row.food, "不是掉落的食物配方");
        }
    }

    // Only gathers statistics and adds no fault. It goes through the same tables as the rules
    // above.
    void CountAll(Figures& figures) {
        std::unordered_map<std::string_view, int> forks;
        for (const RoadRow& row : roads.Rows()) {
            figures.Count("长", row.length, "的路");
            // A road counts at both of its ends, so a region's number is how many roads meet
            // there.
            ++forks[row.a];
            ++forks[row.b];
        }
        for (const RegionRow& row : regions.Rows()) {
            const MapRow& map = *maps.Find(row.map);
            // Whole-number division drops the last digit: level 37 counts under 30, level 8 under
            // 0.
            figures.Count(row.level / 10 * 10, "级起的地区");
            // A region without a road is not in the map yet; the brackets add it with 0, so it is
            // counted as well.
            figures.Count(forks[row.name], "条路相会的地区");
            if (row.level < map.least) figures.Count("比地图低级的地区");
            if (row.level > map.most) figures.Count(row.city == 1 ? "比地图高级的镇" : "比地图高级的地区");
            if (!row.faction.empty()) figures.Count("归", row.faction, "的地区");
        }
        for (const MapRow& row : maps.Rows()) {
            figures.Count(row.continent, "的地图");
            if (!row.food.empty()) figures.Count("有自己食物的地图");
            figures.OfMap(row.name, FiguresOf(row.name));
        }
        for (size_t i = 0; i < crossings.Rows().size(); ++i) figures.Count("交界");
        for (const RouteRow& row : routes.Rows()) figures.Count(row.kind, "的航线");
        for (const RegionRow& row : regions.Rows()) {
            // The two answers are independent, so a region that both sides fly to is counted three
            // times: for each side and as shared.
            const bool isOurs = HasRoute("联盟", row.name), isTheirs = HasRoute("部落", row.name);
            if (isOurs) figures.Count("联盟的飞行点");
            if (isTheirs) figures.Count("部落的飞行点");
            if (isOurs && isTheirs) figures.Count("两边共用的飞行点");
        }
        for (const ConvertedNameRow& row : convertedNames.Rows()) figures.Count(row.kind, "的旧名");
    }

private:
    // Does nothing when the rule holds. Otherwise it writes the file, the name in quotes and what
    // is wrong with it.
    void Expect(bool isRight, std::string_view table, std::string_view name, std::string_view what) {
        if (!isRight) faults.push_back(Str(TableBase::FileOf(table, name), ": \"", name, "\" ", what));
    }
    TableBase::Faults& faults;
};

}  // namespace

// The order of the calls is the order in which faults are listed. The methods pass nothing to each
// other, as each builds its own sets and nets.
void CheckMaps(TableBase::Faults& faults, Figures& figures) {
    Check check(faults);
    check.Names();
    check.Regions();
    check.Roads();
    check.Crossings();
    check.Routes();
    check.Walks();
    check.Foods();
    check.CountAll(figures);
}
