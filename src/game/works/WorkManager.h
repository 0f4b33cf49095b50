// The works that the player has taken on, and the bounties.
#pragma once

#include <string_view>

#include "core/BaseClass.h"
#include "model/Fwd.h"

class WorkManager : public BaseClass<WorkManager> {
public:
    // --- The works in hand (WorkManager.cpp) ---
    void ReadWorkList();
    void SaveWorkList();
    void ReadWorkXuanShangList();
    void SaveWorkXuanShangList();

    Ref<Work> GetWorkObjById(std::string_view wId);       // null: not in hand
    Ref<Work> GetWorkObjByWName(std::string_view wName);  // likewise
    bool CheckHasWork(std::string_view wName) { return bool(GetWorkObjByWName(wName)); }
    // Shares nothing with its source but the identity. If asked, kills and talks begin anew.
    Ref<Work> CloneWork(const Work& wObj, bool isClearDoneMsg);

    // Whether all that it asks for is there now: what goods and followers it needs can be lost again.
    bool CheckWorkIsDone(const Work& wObj);
    static bool HasGoods(const WorkGoods& need);  // in one stack that lies free in the bag

    // Whether its scroll may be found: the work is neither done nor in hand, and no scroll of it is in the bag.
    bool CheckCanGetRenWuJuanZhou(std::string_view workName);

    // --- Who and what the works in hand need in a region (WorkZhiYin.cpp) ---
    List<Text> GetGuaiWuNameListFormWork(std::string_view currQuYuName);        // monsters, and heroes to win
    List<Text> GetNpcNameListFormWork(std::string_view currQuYuName);           // who takes something from the player
    List<Ref<JiShaForFire>> GetWorkNeedListForFire(std::string_view quyuName);  // what a battle there counts
};
