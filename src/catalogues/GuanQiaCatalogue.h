// The encounters that have a name: quest points ("任务_…") and dungeons.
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

namespace GuanQiaCatalogue {

// Built anew with its waves, enemies and drops; the difficulty is the row's and the bonus. Null: no such encounter.
Ref<GuanQia> CreateGuanQiaByName(std::string_view gName, int nanDuJiaCheng);
// The dungeons of a sort, or all: small ones and raids.
inline constexpr std::string_view kXiaoXing = "小型", kTuanDui = "团队";
List<Text> GetFuBenNameListAll(std::string_view sort = {});
bool IsTuanDui(std::string_view gName);  // a raid: one that is broken off goes on at its wave
// The dungeons that something falls in on the easiest difficulty: goods, or what a work begins with, by "任务|" and the
// work.
List<Text> GetFuBenOfDrop(std::string_view goods);
std::string_view GetWorkOfFuBen(std::string_view gName);  // to be done before one may go in; none: empty
const XinBingShiLian* GetXinBingShiLian(std::string_view town, int order);  // null: no such trial

// Only what the row says: its level, region and description, without a wave. Null: no such encounter.
const GuanQia* Find(std::string_view gName);
std::vector<const GuanQia*> FindFuBen(std::string_view qName);  // a region's dungeons, the easiest first
// Who is called that, in an encounter or in any dungeon of a region. Null: nobody.
const HeroFenBuModel* FindEnemy(std::string_view gName, std::string_view hName);
const HeroFenBuModel* FindEnemyOfFuBen(std::string_view qName, std::string_view hName);
Text FaceOf(const HeroFenBuModel& enemy);  // its portrait key; empty: it looks as its model does

// The same for clearing works that have no encounter of their own here (GuanQiaWork.cpp).
const GuanQia* FindOfWork(std::string_view gName);
void AddEnemiesOfWork(GuanQia& gObj);

// --- For encounters that are made when they are fought ---
void GiveOwnSkills(HeroFenBuModel& slot);    // to whoever stands in content/bosses.tsv, by its name
GuanQiaRecordModel& AddWave(GuanQia& gObj);  // an empty one, after the others
// Leaves its enemies the share of their life and attacks that content/shares.tsv has under this name; none: all.
void Weaken(GuanQia& gObj, std::string_view name);
// All enemies of a kind (GuaiWu.h) in the dungeons of a sort.
List<Ref<HeroFenBuModel>> CreateHeroFenBuList(std::string_view sort, int guaiWuType);
List<Ref<DiaoLuoModel>> CreateDiaoLuoList(std::string_view gName);  // content/special_drops.tsv

}  // namespace GuanQiaCatalogue
