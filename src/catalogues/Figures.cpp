#include "catalogues/Figures.h"

#include <fstream>

namespace {

struct FigureRow {
    std::string_view what, figure;
};
const Table<FigureRow> world("figures", {Key<&FigureRow::what>("what"), Col<&FigureRow::figure>("count")});
const Table<FigureRow> ofMaps("map_figures", {Key<&FigureRow::what>("map"), Col<&FigureRow::figure>("figures")});

std::string FileOf(const TableBase& table) { return Str(table.Name(), ".tsv"); }

}  // namespace

std::string Figures::Now(std::string_view what) const {
    if (const auto map = maps.find(what); map != maps.end()) return map->second;
    const auto count = counts.find(what);
    return ToText(float(count == counts.end() ? 0 : count->second));
}

void Figures::Compare(TableBase::Faults& faults) const {
    const size_t before = faults.size();
    const auto fault = [&](const TableBase& table, std::string_view what, std::string_view meant) {
        faults.push_back(Str("content/", FileOf(table), ": \"", what, "\" 现在是 ", Now(what), "，不是 ", meant));
    };
    for (const auto* table : {&world, &ofMaps})
        for (const FigureRow& row : table->Rows())
            if (row.figure != Now(row.what)) fault(*table, row.what, row.figure);
    for (const auto& [map, figures] : maps)
        if (!ofMaps.Find(map)) fault(ofMaps, map, "空的");
    if (faults.size() > before) faults.push_back("都是有意改的话，用 tools/figures --write 写进去");
}

void Figures::Write(const std::filesystem::path& folder) const {
    for (const auto* table : {&world, &ofMaps}) {
        std::string text;
        std::ifstream old(folder / FileOf(*table));
        for (std::string line; std::getline(old, line); text += line + "\n") {
            const std::string what = line.substr(0, line.find('\t'));
            if (table->Find(what)) line = Str(what, "\t", Now(what));
        }
        std::ofstream(folder / FileOf(*table)) << text;
    }
}
