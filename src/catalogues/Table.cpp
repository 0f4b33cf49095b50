#include "catalogues/Table.h"

#include <algorithm>
#include <cmath>
#include <fstream>
#include <sstream>
#include <stdexcept>
#include <utility>

#include "core/Numbers.h"
#include "engine/ParseNumber.h"
#include "engine/Utf8.h"

// The files, one behind the other, each with a line of its name: put in by the build.
extern "C" const char content_begin[], content_end[];

namespace {

constexpr char kFile = '\x01';  // begins a file in the pack

std::string_view NextLine(std::string_view& text) {
    std::string_view line = TakeUntil('\n', text);
    if (line.ends_with('\r')) line.remove_suffix(1);
    return line;
}

std::vector<std::string_view> Split(std::string_view text, char mark) {
    std::vector<std::string_view> parts;
    for (size_t end; (end = text.find(mark)) != text.npos; text.remove_prefix(end + 1))
        parts.push_back(text.substr(0, end));
    parts.push_back(text);
    return parts;
}

bool IsHeldBy(std::string_view tables, std::string_view name) {
    for (const std::string_view table : Split(tables, '|'))
        for (const TableBase* each : TableBase::All())
            if (each->Name() == table && each->Has(name)) return true;
    return false;
}

std::string Quoted(std::string_view text) { return "\"" + std::string(text) + "\""; }

}  // namespace

bool table_detail::Parse(std::string_view text, std::string_view& value) { return value = text, true; }
bool table_detail::Parse(std::string_view text, Text& value) { return value = text, true; }
bool table_detail::Parse(std::string_view text, int& value) { return ParseNumber(text, value); }
bool table_detail::Parse(std::string_view text, float& value) { return ParseNumber(text, value); }
bool table_detail::Parse(std::string_view text, bool& value) { return value = text == "1", text == "1" || text == "0"; }

// --- Tables ---

std::vector<TableBase*>& TableBase::All() {
    static std::vector<TableBase*> tables;
    return tables;
}

TableBase::TableBase(std::string_view name, std::vector<Column> columns, std::string_view script)
    : name(name), script(script), columns(std::move(columns)) {
    All().push_back(this);
}

std::vector<std::string_view> TableBase::Keys() const {
    Load();
    std::vector<std::string_view> keys;
    for (const auto& [key, range] : ranges) keys.push_back(key);
    std::ranges::sort(keys, {}, [this](std::string_view key) { return ranges.at(key).first; });
    return keys;
}

std::string TableBase::FileOf(std::string_view table, std::string_view key) {
    for (const TableBase* each : All())
        if (each->name == table && each->Has(key)) {
            const auto next = std::ranges::upper_bound(each->files, each->RowsOf(key).first, {}, &File::first);
            return "content/" + std::string(std::prev(next)->second);
        }
    return "content/" + std::string(table) + ".tsv";
}

TableBase::Range TableBase::RowsOf(std::string_view key) const {
    Load();
    const auto found = ranges.find(key);
    return found == ranges.end() ? Range() : found->second;
}

struct TableBase::Source {
    std::string_view file;
    Faults& faults;
    int line = 0;
    std::vector<const Column*> header = {};
    std::vector<std::pair<const Column*, std::string_view>> presets = {};  // of the "[…]" lines

    std::string Place() const { return "content/" + std::string(file) + ":" + std::to_string(line) + ": "; }
    void Fault(const std::string& what) { faults.push_back(Place() + what); }
};

void TableBase::Fill(std::string_view file, std::string_view text, Faults& faults) {
    files.emplace_back(rowCount, file);
    Source source{file, faults};
    while (!text.empty()) {
        const std::string_view line = NextLine(text);
        ++source.line;
        if (line.empty() || line.starts_with('#')) continue;
        if (line.starts_with('[') && line.ends_with(']')) ReadPresets(line.substr(1, line.size() - 2), source);
        else if (!source.header.empty()) ReadRow(line, source);
        else
            for (const std::string_view title : Split(line, '\t')) source.header.push_back(ColumnOf(title, source));
    }
}

const Column* TableBase::ColumnOf(std::string_view title, Source& source) const {
    const auto column = std::ranges::find(columns, title, &Column::name);
    if (column != columns.end()) return &*column;
    source.Fault("没有 " + Quoted(title) + " 这一列");
    return nullptr;
}

void TableBase::ReadPresets(std::string_view line, Source& source) {
    const auto preset = [&](const Column* column, std::string_view value) {
        std::erase_if(source.presets, [&](const auto& each) { return each.first == column; });
        source.presets.emplace_back(column, value);
    };
    if (line.find('=') == line.npos) return preset(&columns[0], line);
    for (const std::string_view each : Split(line, ' ')) {
        const size_t equals = std::min(each.find('='), each.size() - 1);
        preset(ColumnOf(each.substr(0, equals), source), each.substr(equals + 1));
    }
}

void TableBase::ReadRow(std::string_view line, Source& source) {
    const auto cells = Split(line, '\t');
    const auto& header = source.header;
    if (cells.size() != header.size())
        return source.Fault("有 " + std::to_string(cells.size()) + " 格，应为 " + std::to_string(header.size()) +
                            " 格");
    void* row = AddRow();
    for (const auto& [column, value] : source.presets)
        if (column) Set(row, *column, value, source);
    for (size_t i = 0; i < cells.size(); ++i)
        if (header[i]) Set(row, *header[i], cells[i], source);
    ++rowCount;
}

void TableBase::Set(void* row, const Column& column, std::string_view cell, Source& source) {
    if (column.isKey) AddKey(column, cell, source);
    if (cell == "-") return;
    double number = column.min;
    if (!ParseNumber(cell, number) || !std::isfinite(number)) number = column.min;  // "infested" begins with infinity
    const std::string title(column.name);
    if (!column.set(row, cell)) source.Fault(title + " 不能是 " + Quoted(cell));
    else if (number < column.min) source.Fault(title + " 不能小于 " + ToText(column.min));
    else if (number > column.max) source.Fault(title + " 不能大于 " + ToText(column.max));
    if (!column.choices.empty() && !std::ranges::count(Split(column.choices, '|'), cell))
        source.Fault(title + " 只能是 " + std::string(column.choices) + "，不能是 " + Quoted(cell));
    if (!column.refers.empty()) namings.push_back({&column, cell, source.Place()});
}

void TableBase::AddKey(const Column& column, std::string_view key, Source& source) {
    if (key == "-") return source.Fault("没有名称");
    if (!column.mayHaveMarks && !column.isGroup && key.find_first_of("_,|!#") != key.npos)
        source.Fault("名称 " + Quoted(key) + " 含有不能用的符号 _ , | ! #");
    const auto [place, isNew] = ranges.try_emplace(key, Range{rowCount, 0});
    Range& range = place->second;
    if (!isNew && !column.isGroup) source.Fault(Quoted(key) + " 重复");
    else if (range.first + range.count != rowCount) source.Fault(Quoted(key) + " 的各行要写在一起");
    else ++range.count;
}

void TableBase::CheckNames(Faults& faults) const {
    const auto check = [&](const Naming& naming, std::string_view name) {
        if (IsHeldBy(naming.column->refers, name)) return;
        const auto drawn = std::ranges::find(All(), naming.column->refers, &TableBase::name);
        const std::string_view script = drawn == All().end() ? "" : (*drawn)->script;
        faults.push_back(Str(naming.place, naming.column->name, " ", Quoted(name), " 不存在",
                             script.empty() ? "" : Str("，请在 ", script, " 里加上")));
    };
    for (const Naming& naming : namings) {
        if (naming.column->isKey) check(naming, naming.text);
        else
            for (std::string_view entry : Split(naming.text, ',')) {
                if (entry.empty()) continue;  // a list may end in a comma
                entry.remove_prefix(std::min(entry.find_first_not_of("#!"), entry.size()));
                check(naming, entry.substr(0, entry.find('_')));
            }
    }
}

// --- Lists ---

std::vector<NameLists*>& NameLists::All() {
    static std::vector<NameLists*> lists;
    return lists;
}

NameLists::NameLists(std::string_view name, std::string_view tables) : name(name), tables(tables) {
    All().push_back(this);
}

const std::vector<std::string_view>& NameLists::Get(std::string_view key) const {
    TableBase::Load();
    static const std::vector<std::string_view> none;
    const auto found = lists.find(key);
    return found == lists.end() ? none : found->second;
}
List<Text> NameLists::Names(std::string_view key) const {
    const auto& all = Get(key);
    return std::vector<Text>(all.begin(), all.end());
}

void NameLists::Fill(std::string_view text) {
    std::vector<std::string_view>* list = &lists[""];
    while (!text.empty()) {
        const std::string_view line = NextLine(text);
        if (line.empty() || line.starts_with('#')) continue;
        if (line.starts_with('[') && line.ends_with(']')) list = &lists[line.substr(1, line.size() - 2)];
        else list->push_back(line);
    }
}

void NameLists::CheckNames(TableBase::Faults& faults) const {
    if (tables.empty()) return;
    for (const auto& [key, list] : lists)
        for (const std::string_view each : list)
            if (!IsHeldBy(tables, each))
                faults.push_back("content/" + std::string(name) + ".txt: [" + std::string(key) + "] " + Quoted(each) +
                                 " 不存在");
}

// --- All of them ---

namespace {

void FillFile(std::string_view file, std::string_view text, TableBase::Faults& faults) {
    const std::string_view name = file.substr(0, file.find('.'));
    for (TableBase* table : TableBase::All())
        if (file.ends_with(".tsv") && table->Name() == name) return table->Fill(file, text, faults);
    for (NameLists* lists : NameLists::All())
        if (file.ends_with(".txt") && lists->Name() == name) return lists->Fill(text);
    faults.push_back("content/" + std::string(file) + ": 程序里没有这张表");
}

void FillAll(std::string_view packed, TableBase::Faults& faults) {
    while (!packed.empty()) {
        packed.remove_prefix(1);
        const std::string_view file = NextLine(packed);
        const std::string_view text = packed.substr(0, packed.find(kFile));
        packed.remove_prefix(text.size());
        FillFile(file, text, faults);
    }
}

bool isLoaded = false;

}  // namespace

void TableBase::Load() {
    if (std::exchange(isLoaded, true)) return;
    Faults faults;
    FillAll({content_begin, size_t(content_end - content_begin)}, faults);
    if (!faults.empty()) throw std::logic_error(faults.front());  // the build has checked it
}

TableBase::Faults CheckContent(const std::vector<std::filesystem::path>& folders, std::string& packed) {
    isLoaded = true;  // not from the program itself
    std::vector<std::filesystem::path> files;
    for (const auto& folder : folders)
        for (const auto& entry : std::filesystem::directory_iterator(folder)) files.push_back(entry.path());
    std::ranges::sort(files);
    for (const auto& file : files) {
        std::ostringstream text;
        text << std::ifstream(file, std::ios::binary).rdbuf();
        packed += kFile + file.filename().string() + "\n" + text.str();
    }
    TableBase::Faults faults;
    FillAll(packed, faults);
    for (const TableBase* table : TableBase::All()) table->CheckNames(faults);
    for (const NameLists* lists : NameLists::All()) lists->CheckNames(faults);
    return faults;
}
