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
//
// Rows may share their key (Group in place of Key): the waves of an encounter, the goods of a shop.
//     for (const EnemyRow& enemy : enemies.FindAll("狼穴")) …
//
// A line "[狼穴]" gives its name to the first column of all rows below it, "[sort=武器 type=剑]" its values to these
// columns; the header line leaves them out. A table may lie in several files, which count as one in the order of their
// names: goods.tsv, goods.medals.tsv.
#pragma once

#include <filesystem>
#include <span>
#include <string>
#include <string_view>
#include <unordered_map>
#include <utility>
#include <vector>

#include "model/Fwd.h"

struct Column {
    std::string_view name;
    bool (*set)(void* row, std::string_view text);  // false when the text is no such value
    bool isKey = false;
    // Tables whose rows the value names, joined by "|". Names are joined by ","; each may have marks before it ("#",
    // "!") and a level after it ("_3").
    std::string_view refers = {};
    std::string_view choices = {};  // the words that the value must be one of, joined by "|"; none: any will do
    double min = -1e9, max = 1e9;   // of a number
    bool isGroup = false;           // rows share this key
    bool mayHaveMarks = false;      // a key that no packed text holds
};

namespace table_detail {

bool Parse(std::string_view text, std::string_view& value);
bool Parse(std::string_view text, Text& value);
bool Parse(std::string_view text, int& value);
bool Parse(std::string_view text, float& value);
bool Parse(std::string_view text, bool& value);  // "1" or "0"

template <auto member>
struct Member;
template <class Owner, class Value, Value Owner::*member>
struct Member<member> {
    using Row = Owner;
};
template <auto member, class Row>
bool Set(void* row, std::string_view text) {
    return Parse(text, static_cast<Row*>(row)->*member);
}
template <auto member>
using RowOf = typename Member<member>::Row;

}  // namespace table_detail

// For a member that the row inherits, name the row as well: Col<&Hero_base::HSort, HeroRow>("race")
template <auto member, class Row = table_detail::RowOf<member>>
constexpr Column Col(std::string_view name) {
    return {name, &table_detail::Set<member, Row>};
}
template <auto member, class Row = table_detail::RowOf<member>>
constexpr Column Key(std::string_view name, std::string_view tables = {}) {  // it may name a row of another table
    return {.name = name, .set = &table_detail::Set<member, Row>, .isKey = true, .refers = tables};
}
template <auto member, class Row = table_detail::RowOf<member>>
constexpr Column Names(std::string_view name, std::string_view tables) {
    return {.name = name, .set = &table_detail::Set<member, Row>, .refers = tables};
}

// A number within bounds.
template <auto member, class Row = table_detail::RowOf<member>>
constexpr Column Number(std::string_view name, double min, double max = 1e9) {
    return {.name = name, .set = &table_detail::Set<member, Row>, .min = min, .max = max};
}
// One of some words, joined by "|".
template <auto member, class Row = table_detail::RowOf<member>>
constexpr Column Choice(std::string_view name, std::string_view choices) {
    return {.name = name, .set = &table_detail::Set<member, Row>, .choices = choices};
}
// A key that may hold the marks that packed texts are cut at.
template <auto member, class Row = table_detail::RowOf<member>>
constexpr Column MarkedKey(std::string_view name) {
    return {.name = name, .set = &table_detail::Set<member, Row>, .isKey = true, .mayHaveMarks = true};
}
// A key that several rows share, which stand together. It names a row of one of the tables, if there are any.
template <auto member, class Row = table_detail::RowOf<member>>
constexpr Column Group(std::string_view name, std::string_view tables = {}) {
    return {.name = name, .set = &table_detail::Set<member, Row>, .isKey = true, .refers = tables, .isGroup = true};
}

// What the checks and the look-ups have in common, whatever a row is.
class TableBase {
public:
    using Faults = std::vector<std::string>;

    std::string_view Name() const { return name; }
    bool Has(std::string_view key) const { return RowsOf(key).count > 0; }
    std::vector<std::string_view> Keys() const;  // in the order of their rows
    // "content/goods.medals.tsv": where the row stands.
    static std::string FileOf(std::string_view table, std::string_view key);

    // Adds the rows of a file's text, which must stay. Tells what is wrong with it, a line each.
    void Fill(std::string_view file, std::string_view text, Faults& faults);
    // Once all tables are filled: names that no table holds.
    void CheckNames(Faults& faults) const;

    static std::vector<TableBase*>& All();

    static void Load();  // all tables, at their first use

protected:
    TableBase(std::string_view name, std::vector<Column> columns, std::string_view script);
    ~TableBase() = default;
    struct Range {
        size_t first = 0, count = 0;
    };
    Range RowsOf(std::string_view key) const;  // none for an unknown key

private:
    struct Source;  // the file that is being read
    struct Naming {
        const Column* column;
        std::string_view text;
        std::string place;
    };

    using File = std::pair<size_t, std::string_view>;  // its first row, its name

    virtual void* AddRow() = 0;
    const Column* ColumnOf(std::string_view title, Source& source) const;
    void ReadPresets(std::string_view line, Source& source);
    void ReadRow(std::string_view line, Source& source);
    void Set(void* row, const Column& column, std::string_view cell, Source& source);
    void AddKey(const Column& column, std::string_view key, Source& source);

    std::string_view name, script;
    std::vector<Column> columns;
    std::unordered_map<std::string_view, Range> ranges;
    std::vector<Naming> namings;
    std::vector<File> files;
    size_t rowCount = 0;
};

template <class Row>
class Table : public TableBase {
public:
    // A table that the build writes names the script that holds its rows.
    Table(std::string_view name, std::vector<Column> columns, std::string_view script = {})
        : TableBase(name, std::move(columns), script) {}

    const std::vector<Row>& Rows() const {  // in the file's order
        Load();
        return rows;
    }
    const Row* Find(std::string_view key) const {  // null for an unknown key
        const Range range = RowsOf(key);
        return range.count ? &rows[range.first] : nullptr;
    }
    std::span<const Row> FindAll(std::string_view key) const {
        const Range range = RowsOf(key);
        return {rows.data() + range.first, range.count};
    }

private:
    void* AddRow() override { return &rows.emplace_back(); }
    std::vector<Row> rows;
};

// Names in an order that matters, by key: content/NAME.txt holds a "[key]" line and below it one name a line.
class NameLists {
public:
    // Every name must be a row of one of the tables (joined by "|"; none: any name will do).
    NameLists(std::string_view name, std::string_view tables);

    const std::vector<std::string_view>& Get(std::string_view key) const;  // empty for an unknown key
    List<Text> Names(std::string_view key = "") const;                     // without a key: of a file that has none
    std::string_view Name() const { return name; }

    void Fill(std::string_view text);
    void CheckNames(TableBase::Faults& faults) const;
    static std::vector<NameLists*>& All();

private:
    std::string_view name, tables;
    std::unordered_map<std::string_view, std::vector<std::string_view>> lists;
};

// Fills all tables and lists from some folders, and returns what is wrong. The build calls it.
TableBase::Faults CheckContent(const std::vector<std::filesystem::path>& folders, std::string& packed);
