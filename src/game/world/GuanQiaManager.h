// Encounters and dungeons: how far the player has come in each.
#pragma once

#include <string>
#include <string_view>

#include "core/BaseClass.h"
#include "model/GuanQia.h"

class GuanQiaManager : public BaseClass<GuanQiaManager> {
public:
    // --- Dungeons ---
    void ReadFuBenModelList();
    void SaveFuBenModelList();
    Ref<GuanQia::FuBenModel> GetFuBenModelByFName(std::string_view fName);  // the player's record, begun now if need be
    // Points earned or spent, and a clear of the difficulty (0: none). False, and nothing changed, without the points.
    bool AddFuBenSource(std::string_view fName, int fSource, int currNanDu);
    int GetCurrMaxNanDuByFObj(
        const Ref<GuanQia::FuBenModel>& fObj);                 // 1 to 6: each opens with a clear of the one below
    int JiSuanFuBenJinBiNeed(const GuanQia& gObj, int nanDu);  // gold to enter
    // How far a difficulty lies above the encounter's own.
    int GetEWaiNanDuByGName(std::string_view gName, int gNanDu);
    std::string GetFuBenNanDuShow(int nanDu);
    std::string GetFuBenShowName(std::string_view fubenName);
    enum { kQuanBu, kXiaoXing, kTuanDui };                  // all dungeons, the small ones, the raids
    List<Text> GetFuBenNameListAll(int getType = kQuanBu);  // in the order of lists

    Ref<GuanQia> CreateTestGuanQia();  // a pack of stray dogs
};
