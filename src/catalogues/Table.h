// The game's content: tables and lists that authors write with a text editor, in content/.
//
// A table is a file of tab-separated lines, its first line naming the columns; "-" leaves a value unset, "#" begins a
// comment line. The build checks every row and puts the files into the program; a row that makes no sense, or names
// something that no table holds, fails it with file, line and reason.
//
// To add a table, write its file and describe its columns once, where it is used:
//
//     struct HeroRow { std::string_view name, sort; int xueMai; std::string_view skills; };
//     const Table<HeroRow> heroes("heroes", {
//         Key<&HeroRow::name>("name"), Col<&HeroRow::sort>("sort"), Col<&HeroRow::xueMai>("blood"),
//         Names<&HeroRow::skills>("skills", "active"),      // names of rows of the table "active", joined by ","
//     });
//     … heroes.Find("灰狼")->sort
#pragma once

#include <deque>
#include <filesystem>
#include <string>
#include <string_view>
#include <type_traits>
#include <unordered_map>
#include <vector>

struct Column {
    std::string_view name;
    bool (*set)(void* row, std::string_view text);  // false when the text is no such value
    bool isKey = false;
    // Tables whose rows the value names, joined by "|". Names are joined by ","; each may have marks before it ("#",
    // "!") and a level after it ("_3").
    std::string_view refers = {};
};

namespace table_detail {

bool Parse(std::string_view text, std::string_view& value);
bool Parse(std::string_view text, int& value);
bool Parse(std::string_view text, float& value);
bool Parse(std::string_view text, bool& value);  // "1" or "0"

template <auto member>
struct Member;
template <class Row, class Value, Value Row::*member>
struct Member<member> {
    static bool Set(void* row, std::string_view text) { return Parse(text, static_cast<Row*>(row)->*member); }
};

}  // namespace table_detail

template <auto member>
constexpr Column Col(std::string_view name) {
    return {name, &table_detail::Member<member>::Set};
}
template <auto member>
constexpr Column Key(std::string_view name) {
    return {name, &table_detail::Member<member>::Set, true};
}
template <auto member>
constexpr Column Names(std::string_view name, std::string_view tables) {
    return {name, &table_detail::Member<member>::Set, false, tables};
}

// What the checks and the look-ups have in common, whatever a row is.
class TableBase {
public:
    using Faults = std::vector<std::string>;

    std::string_view Name() const { return name; }
    bool Has(std::string_view key) const { return PlaceOf(key) != kNone; }

    // Fills the table from its file's text, which must stay. Tells what is wrong with it, a line each.
    void Fill(std::string_view text, Faults& faults);
    // Once all tables are filled: names that no table holds.
    void CheckNames(Faults& faults) const;

    static std::vector<TableBase*>& All();

    static void Load();  // all tables, at their first use

protected:
    TableBase(std::string_view name, std::vector<Column> columns);
    ~TableBase() = default;
    size_t PlaceOf(std::string_view key) const;  // kNone when there is none
    static constexpr size_t kNone = size_t(-1);

private:
    virtual void* AddRow() = 0;
    void FillLine(const std::vector<const Column*>& header, std::string_view line, int number, Faults& faults);
    std::string Fault(int line, const std::string& what) const;

    struct Naming {
        const Column* column;
        std::string_view text;
        int line;
    };

    std::string_view name;
    std::vector<Column> columns;
    std::unordered_map<std::string_view, size_t> places;
    std::vector<Naming> namings;
    size_t rowCount = 0;
};

template <class Row>
class Table : public TableBase {
public:
    Table(std::string_view name, std::vector<Column> columns) : TableBase(name, std::move(columns)) {}

    const std::deque<Row>& Rows() const {  // in the file's order
        Load();
        return rows;
    }
    const Row* Find(std::string_view key) const {
        const size_t place = PlaceOf(key);
        return place == kNone ? nullptr : &rows[place];
    }

private:
    void* AddRow() override { return &rows.emplace_back(); }
    std::deque<Row> rows;
};

// Names in an order that matters, by key: content/NAME.txt holds a "[key]" line and below it one name a line.
class NameLists {
public:
    // Every name must be a row of one of the tables (joined by "|"; none: any name will do).
    NameLists(std::string_view name, std::string_view tables);

    const std::vector<std::string_view>& Get(std::string_view key) const;  // empty for an unknown key
    std::string_view Name() const { return name; }

    void Fill(std::string_view text);
    void CheckNames(TableBase::Faults& faults) const;
    static std::vector<NameLists*>& All();

private:
    std::string_view name, tables;
    std::unordered_map<std::string_view, std::vector<std::string_view>> lists;
};

// Fills all tables and lists from a folder, and returns what is wrong. The build calls it.
TableBase::Faults CheckContent(const std::filesystem::path& folder, std::string& packed);
