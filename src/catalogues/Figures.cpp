#include "catalogues/Figures.h"

namespace {

struct FigureRow {
    std::string_view what;
    int count = 0;
};
const Table<FigureRow> figures("figures", {Key<&FigureRow::what>("what"), Number<&FigureRow::count>("count", 0)});

}  // namespace

void Figures::Compare(TableBase::Faults& faults) const {
    for (const FigureRow& row : figures.Rows()) {
        const auto counted = counts.find(row.what);
        const int count = counted == counts.end() ? 0 : counted->second;
        if (count != row.count)
            faults.push_back(Str("content/figures.tsv: \"", row.what, "\" 现在是 ", count, "，不是 ", row.count));
    }
}
