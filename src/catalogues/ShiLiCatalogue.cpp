#include "catalogues/ShiLiCatalogue.h"

#include <algorithm>

#include "catalogues/Table.h"
#include "core/MyTool.h"

namespace {

using Ware = ShiLiCatalogue::Ware;
using Gift = ShiLiCatalogue::Gift;
using Piece = ShiLiCatalogue::Piece;

const Table<Ware> shops("shops", {Col<&Ware::who>("who"), Names<&Ware::goods>("goods", "goods"),
                                  Number<&Ware::reputation>("reputation", 0), Number<&Ware::loyalty>("loyalty", 0),
                                  Number<&Ware::price>("price", 1), Names<&Ware::currency>("currency", "goods"),
                                  Number<&Ware::limit>("limit", 1)});
const Table<Gift> gifts("gifts", {Names<&Gift::who>("who", "factions"), Names<&Gift::goods>("goods", "goods"),
                                  Number<&Gift::reputation>("reputation", 1), Number<&Gift::loyalty>("loyalty", 0)});
const Table<Piece> armouries("armouries",
                             {Names<&Piece::who>("who", "factions"), Names<&Piece::name>("piece", "named_equipment"),
                              Number<&Piece::difficulty>("difficulty", 1), Number<&Piece::strength>("strength", 0),
                              Number<&Piece::reputation>("reputation", 0), Number<&Piece::gold>("gold", 0),
                              Names<&Piece::materials>("materials", "goods")});

template <class Row>
std::vector<Row> RowsFor(const Table<Row>& table, std::string_view who) {
    std::vector<Row> rows;
    for (const Row& row : table.Rows())
        if (MyTool::GetStringListByStr(row.who).Contains(who)) rows.push_back(row);
    return rows;
}

}  // namespace

std::vector<Ware> ShiLiCatalogue::GetShop(std::string_view who) { return RowsFor(shops, who); }
std::vector<Gift> ShiLiCatalogue::GetGifts(std::string_view who) { return RowsFor(gifts, who); }
std::vector<Piece> ShiLiCatalogue::GetArmoury(std::string_view who) { return RowsFor(armouries, who); }
