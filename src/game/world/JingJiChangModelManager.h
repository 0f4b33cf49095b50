// The arenas: the player enters copies of heroes, and each contest goes on from match to match until one is lost.
#pragma once

#include <string>
#include <string_view>

#include "game/player/Action.h"
#include "model/Fwd.h"

namespace JingJiChangModelManager {

void ReadJingJiChangModelList();

// An arena begins anew after some time; its score stays. Null: no such arena.
Ref<JingJiChangModel> GetJingJiChangModelByJName(std::string_view jName, bool isShuaXin);
void ChongZhiJingJiChang(std::string_view jName);  // now; without a name all of them, their scores too
List<Ref<JingJiChangModel>> CreateJingJiChangModelListAll();
Ref<JingJiChangModel> CreateJingJiChangByJName(std::string_view jName);  // null: no such arena

// --- Who fights. Contests are "1V1", "3V3", "5V5", "1V3" and "1V5" ---
bool IsOpen(const JingJiChangModel& jObj);                                 // heroes may come and go
List<Ref<Hero_save>> GetHeroListForBaoMing(const JingJiChangModel& jObj);  // those who fight in none of its contests
void AddJingJiHero(std::string_view jName, std::string_view jType, const Ref<Hero>& hObj);  // while there is room
void DelJingJiHero(std::string_view jName, std::string_view jType, std::string_view hId);
bool CheckHeroIsInJingJiChang(const JingJiChangModel& jObj, std::string_view hId);
int GetBaoMingCount(const JingJiChangModel& jObj);
inline constexpr float kMatchDays = 0.5f;                                       // that a match takes
inline constexpr int kBaoMingFei = 200;                                         // for each of them
Action DoBaoMing(std::string_view jName, int money_need);                       // enters them for the contests
void FenPeiHeroListForChangCi(JingJiChangModel& jObj, std::string_view jType);  // new enemies for its match
bool CanTiaoZhan(const JingJiChangModel& jObj, const ChangCiModel& contest);    // whether its match can be fought now
// A dungeon's boss as it fights here. Null: no such model.
Ref<Hero> CreateHeroObjByHeroFenBuModel(const HeroFenBuModel& fenBu, float nanDu, int changCi, int level);

// --- What comes of it ---
void AddJingJiChangChangCi(std::string_view jName, std::string_view jType);  // a match was won
void SetJingJiChangShiBai(std::string_view jName, std::string_view jType);   // or lost
// Below 0 it is spent: false, and nothing changed, when there is not enough.
bool AddJingJiChangScore(std::string_view jName, int score);
JiFen GetJiFen(std::string_view jName, int64_t price);  // the score, as a price
// What the score buys (ShiLiManager::DoDuiHuan): DZhongChengDian of it for a piece, and gold.
List<Ref<DuiHuanModel>> GetShiLiDuiHuanListByJingJiChangName(std::string_view jName);

}  // namespace JingJiChangModelManager
