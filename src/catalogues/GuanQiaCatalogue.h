// The encounters that have a name: quest points ("任务_…") and dungeons. GuanQiaManager has this operation as its own.
#pragma once

#include <string_view>
#include <vector>

#include "model/Fwd.h"

// Whom a recruit fights in a trial of a starting town: models and names, "乌鸦_偷种子的乌鸦".
struct XinBingShiLian {
    std::string_view town;
    int order = 0;
    std::string_view monster, leader;
};

struct GuanQiaCatalogue {
    // Built anew with its waves, enemies and drops; the difficulty is the row's and the bonus. Null: no such encounter.
    static Ref<GuanQia> CreateGuanQiaByName(std::string_view gName, int nanDuJiaCheng);
    // The dungeons of a sort, "小型" or "团队", or all.
    static List<Text> GetFuBenNameList(std::string_view sort = {});
    static std::string_view GetWorkOfFuBen(std::string_view gName);  // to be done before one may go in; none: empty
    static const XinBingShiLian* GetXinBingShiLian(std::string_view town, int order);  // null: no such trial

    // Only what the row says: its level, region and description, without a wave. Null: no such encounter.
    static const GuanQia* Find(std::string_view gName);
    static std::vector<const GuanQia*> FindFuBen(std::string_view qName);  // a region's dungeons, the easiest first

    // The same for clearing works that have no encounter of their own here (GuanQiaWork.cpp).
    static const GuanQia* FindOfWork(std::string_view gName);
    static void AddEnemiesOfWork(GuanQia& gObj);

    // --- For encounters that are made when they are fought ---
    static void GiveOwnSkills(HeroFenBuModel& slot);  // to whoever stands in content/bosses.tsv, by its name
    static GuanQiaRecordModel& AddWave(GuanQia& gObj);  // an empty one, after the others
    // All enemies of a kind (GuaiWu.h) in the dungeons of a sort.
    static List<Ref<HeroFenBuModel>> CreateHeroFenBuList(std::string_view sort, int guaiWuType);
    static List<Ref<DiaoLuoModel>> CreateDiaoLuoList(std::string_view gName);  // content/special_drops.tsv
};
