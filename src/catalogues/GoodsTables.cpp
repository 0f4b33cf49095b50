#include "catalogues/GoodsTables.h"

#include <algorithm>

#include "core/MyTool.h"
#include "model/ShuXing.h"

namespace {

using Type = EquipmentTypeRow;

// "物伤1.06 火伤1.02"
template <Type::Shares Type::*member>
bool SetShares(void* row, std::string_view text) {
    for (const Text& each : MyTool::GetStringListByStr(text, false, ' ')) {
        const std::string_view entry = each;
        const size_t mark = std::min(entry.find_first_of("0123456789"), entry.size());
        const auto* shuXing = shuxing::Find(entry.substr(0, mark));
        float share = 0;
        if (!shuXing || !table_detail::Parse(entry.substr(mark), share)) return false;
        (static_cast<Type*>(row)->*member).emplace_back(shuXing->name, share);
    }
    return true;
}

}  // namespace

namespace tables {

const Table<Type> equipmentTypes("equipment_types", {Key<&Type::name>("name"),
                                                     Names<&Type::always>("always", "attributes"),
                                                     {"schools", SetShares<&Type::schools>},
                                                     Names<&Type::affix>("affix", "passives"),
                                                     Names<&Type::masterpiece>("masterpiece", "passives"),
                                                     {"factors", SetShares<&Type::factors>}});
const Table<GatheringRow> gathering(
    "gathering", {Group<&GatheringRow::type>("type"), Names<&GatheringRow::goods>("goods", "goods"),
                  Number<&GatheringRow::levels>("levels", 1), Number<&GatheringRow::percent>("percent", 0, 100),
                  Col<&GatheringRow::isForEach>("each"), Number<&GatheringRow::from>("from", 0, 60)});
const NameLists affixPool("affix_pool", "passives");
const NameLists skillStones("skill_stones", "active");
const NameLists wildPassives("wild_passives", "passives");
const NameLists strongActives("strong_actives", "active");

}  // namespace tables
