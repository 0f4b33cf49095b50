#include "catalogues/YiJiTables.h"

namespace tables {

using Bonus = TanSuoYiJi::JiaChengModel;
using Person = TanSuoYiJi::NPCModel;

const Table<YaoSuModel> ruinCells("ruin_cells",
                                  {Key<&YaoSuModel::YName>("name"), Col<&YaoSuModel::YImageNo>("picture"),
                                   Number<&YaoSuModel::YJingLi_need>("energy", 0),
                                   Number<&YaoSuModel::YCount_quanju>("board", 0),
                                   Number<&YaoSuModel::YCount_jiugong>("around", 0),
                                   Number<&YaoSuModel::YGaiLv>("chance", 0, 100), Col<&YaoSuModel::YDesc>("desc")});
const Table<Bonus> ruinBonuses("ruin_bonuses",
                               {Choice<&Bonus::JSort>("sort", "局外|局内"), Choice<&Bonus::JType>("type", "增益|减益"),
                                Key<&Bonus::JName>("name"), Col<&Bonus::JXiaoGuo>("desc")});
const Table<Person> ruinPeople("ruin_people",
                               {Key<&Person::NPCName>("name"), Col<&Person::NPCImgNo>("face"),
                                Names<&Person::NResult>("gives", "ruin_bonuses"), Col<&Person::NDuiHua>("text")});

}  // namespace tables
