// Battle plans: who stands where.
#pragma once

#include "model/Fwd.h"

struct FireFangAn {
    Text FId;                             // identity (GUID text)
    int FOrder = 0;                       // 1 to 10; the plan's place in the list
    Text FName;                           // name, "方案" followed by the order until the player renames it
    Text FZhenFaId;                       // identity of the formation the plan uses
    List<Ref<FangAnRecord>> FRecordList;  // the placements
    List<Text> FJunTuanNameList;          // legion skills chosen for the battle bar, each entry a skill name
    List<Text> FGoodsNameList;            // consumables chosen for use during a run
};

struct FangAnRecord {
    Text FHId;         // HId of the placed hero
    int FCol_num = 0;  // column 1 to 5
    int FRow_num = 0;  // row 5 to 8 (the own half of the board)
};
