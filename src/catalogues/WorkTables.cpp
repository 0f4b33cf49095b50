#include "catalogues/WorkTables.h"

#include <map>
#include <unordered_map>

#include "catalogues/MapTables.h"
#include "catalogues/PlayerTables.h"
#include "catalogues/QuYuTables.h"
#include "core/MyTool.h"

const Table<WorkRow> tables::works(
    "works",
    {Group<&WorkRow::name>("name"), Choice<&WorkRow::kind>("kind", "运送|夺取|对话|清剿|猎杀|开启|护送|收集|索取|捕捉"),
     Choice<&WorkRow::side>("side", "联盟|部落|对联盟|对部落"), Number<&WorkRow::level>("level", 5, 62),
     Number<&WorkRow::difficulty>("difficulty", 1, 8), Col<&WorkRow::from>("from"), Col<&WorkRow::to>("to"),
     Col<&WorkRow::after>("after"), Names<&WorkRow::where>("where", "regions"), Col<&WorkRow::needs>("needs"),
     Col<&WorkRow::reward>("reward"), Col<&WorkRow::battle>("battle"), Col<&WorkRow::offer>("offer"),
     Col<&WorkRow::done>("done")});
const Table<WorkScroll> tables::scrolls("scrolls",
                                        {Group<&WorkScroll::map>("map", "maps"),
                                         Names<&WorkScroll::regions>("regions", "regions"),
                                         Names<&WorkScroll::work>("work", "works"),
                                         Col<&WorkScroll::picture>("picture"), Col<&WorkScroll::name>("name")});

const Table<BountyRow> tables::bounties("bounties", {Key<&BountyRow::name>("name"), Col<&BountyRow::from>("from"),
                                                     Names<&BountyRow::faction>("faction", "factions"),
                                                     Col<&BountyRow::boss>("boss"), Col<&BountyRow::trophy>("trophy"),
                                                     Col<&BountyRow::reward>("reward"), Col<&BountyRow::offer>("offer"),
                                                     Col<&BountyRow::done>("done")});
const Table<RingRow> tables::ringWorks("ring_works",
                                       {Key<&RingRow::name>("name"),
                                        Choice<&RingRow::kind>("kind", "对话|猎杀|收集|开启|捕捉|夺取"),
                                        Number<&RingRow::difficulty>("difficulty", 1, 8), Col<&RingRow::goods>("goods"),
                                        Col<&RingRow::offer>("offer"), Col<&RingRow::reply>("reply")});

namespace {

using std::string_view;

constexpr string_view kOpenTo = "对", kDungeon = "副本=";

// Cuts what follows the mark off, and returns it.
string_view CutAt(string_view& text, char mark) {
    const size_t at = text.find(mark);
    if (at == text.npos) return {};
    const string_view rest = text.substr(at + 1);
    text = text.substr(0, at);
    return rest;
}

// A row's "+" is the work above it, whose name may stand in two rows.
const std::unordered_map<const WorkRow*, string_view>& Befores() {
    static const auto befores = [] {
        std::unordered_map<const WorkRow*, string_view> found;
        string_view above, name;
        for (const WorkRow& row : tables::works.Rows()) {
            if (row.name != name) above = std::exchange(name, row.name);
            found[&row] = row.after == "+" ? above : row.after.starts_with(kDungeon) ? string_view() : row.after;
        }
        return found;
    }();
    return befores;
}

struct Person {
    string_view region, face;
};

Person PersonOf(string_view name) {
    static const auto people = [] {
        std::unordered_map<string_view, Person> found;
        for (const ResidentRow& row : tables::residents.Rows()) found.emplace(row.name, Person{row.region, row.face});
        for (const VisitorRow& row : tables::visitors.Rows()) found.emplace(row.name, Person{row.region, row.face});
        return found;
    }();
    const auto person = people.find(name);
    return person == people.end() ? Person() : person->second;
}

}  // namespace

std::vector<WorkNeed> ReadNeeds(string_view needs) {
    std::vector<WorkNeed> list;
    while (!needs.empty()) {
        const string_view others = CutAt(needs, ',');
        WorkNeed need{.what = needs};
        need.source = CutAt(need.what, ':');
        if (const string_view chance = CutAt(need.source, '@'); !chance.empty())
            need.chance = MyTool::TryConvertToInt(chance);
        if (const string_view count = CutAt(need.what, '*'); !count.empty())
            need.count = MyTool::TryConvertToInt(count);
        list.push_back(need);
        needs = others;
    }
    return list;
}

namespace WorkTables {

const WorkRow* Find(string_view wName, string_view side) {
    const auto rows = tables::works.FindAll(wName);
    const WorkRow* found = nullptr;
    for (const WorkRow& row : rows) {
        const bool isOpen = row.side.starts_with(kOpenTo);
        if (rows.size() > 1 && !row.side.empty() && row.side.substr(isOpen ? kOpenTo.size() : 0) == side) return &row;
        if (!found || !isOpen) found = &row;  // for all others the one that names no side, or else the last
    }
    return found;
}

string_view Before(const WorkRow& row) { return Befores().at(&row); }

string_view DungeonBefore(const WorkRow& row) {
    return row.after.starts_with(kDungeon) ? row.after.substr(kDungeon.size()) : string_view();
}

const WorkRow* After(const WorkRow& row, string_view side) {
    static const auto afters = [] {
        std::unordered_multimap<string_view, string_view> found;
        for (const auto& [next, before] : Befores())
            if (!before.empty()) found.emplace(before, next->name);
        return found;
    }();
    const auto [first, last] = afters.equal_range(row.name);
    for (auto each = first; each != last; ++each) {
        const WorkRow* next = Find(each->second, side);
        const bool isTheirs = next && (next->side.empty() || next->side.ends_with(side));
        if (isTheirs && Before(*next) == row.name) return next;
    }
    return nullptr;
}

string_view RegionOfPerson(string_view name) { return PersonOf(name).region; }

string_view FaceOfPerson(string_view name) { return PersonOf(name).face; }

string_view Reply(const WorkRow& row) {
    return row.kind == "对话" ? row.done.substr(0, row.done.find('|')) : string_view();
}
string_view Closing(const WorkRow& row) {
    string_view text = row.done;
    return row.kind == "对话" ? CutAt(text, '|') : text;
}

Place From(const WorkRow& row) { return {RegionOfPerson(row.from), row.from}; }

Place To(const WorkRow& row) {
    if (row.to.empty()) return From(row);
    Place place{.name = row.to, .isClue = row.to.starts_with('?')};
    place.region = place.isClue ? CutAt(place.name, '@') : RegionOfPerson(row.to);
    return place;
}

string_view Map(const WorkRow& row) {
    const string_view from = From(row).region;
    for (const WorkScroll& scroll : tables::scrolls.Rows())
        if (from.empty() && scroll.work == row.name) return scroll.map;
    const RegionRow* home = tables::regions.Find(from.empty() ? To(row).region : from);
    return home ? home->map : string_view();
}

string_view Faction(const WorkRow& row) {
    static const auto friends = [] {  // by side and map
        std::map<std::pair<string_view, Text>, string_view> found;
        for (const FactionRow& faction : tables::factions.Rows())
            for (const Text& map : MyTool::GetStringListByStr(faction.works))
                found.emplace(std::pair(faction.home, map), faction.name);
        return found;
    }();
    const Text map(Map(row));
    for (const string_view side : {row.side, string_view()})
        if (const auto faction = friends.find({side, map}); faction != friends.end()) return faction->second;
    return {};
}

bool IsForBeasts(const WorkRow& row) { return row.kind == "捕捉" || (row.kind == "运送" && !row.where.empty()); }

std::string Encounter(const WorkRow& row) { return row.kind == "清剿" ? Str("任务_", row.name) : ""; }

}  // namespace WorkTables
