/*
 * Builds the exchange offers for one side from the rations table, one for each row and in the
 * order of the rows. A row carries a place and a person for both sides, and the side asked for
 * decides which pair goes into the offer.
 */
#include "catalogues/JunLiangCatalogue.h"

#include "catalogues/Table.h"
#include "model/HeroRelated.h"

namespace {

constexpr int kJunLiangPerFood = 2;

struct Row {
    std::string_view food;
    std::string_view region, person;    // for "联盟"
    std::string_view region2, person2;  // for the other side
};
const Table<Row> rations("rations",
                         {Names<&Row::food>("food", "goods"), Col<&Row::region>("region"), Col<&Row::person>("person"),
                          Col<&Row::region2>("region2"), Col<&Row::person2>("person2")});

}  // namespace

List<Ref<ShiWuDuiHuanModel>> JunLiangCatalogue::CreateList(std::string_view zhenYing) {
    // Any other text, an empty one too, gets the second pair.
    const bool isLianMeng = zhenYing == "联盟";
    auto list = List<Ref<ShiWuDuiHuanModel>>::Empty();
    for (const Row& row : rations.Rows())
        list.push_back(New<ShiWuDuiHuanModel>({isLianMeng ? row.region : row.region2,
                                               isLianMeng ? row.person : row.person2, row.food, kJunLiangPerFood}));
    return list;
}
