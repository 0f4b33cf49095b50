// Encounters and dungeons: how far the player has come in each.
#pragma once

#include <string>
#include <string_view>

#include "catalogues/GuanQiaCatalogue.h"
#include "model/Fwd.h"

namespace GuanQiaManager {

// --- What a target on the map becomes when it is fought (GuanQiaMuBiao.cpp) ---
// Drawn anew each time; the target stays as it is. Null: there is nothing to fight.
Ref<GuanQia> CreateGuanQiaByMuBiao(const QuYuMuBiao& currMuBiao);
Ref<GuanQia> CreateGuanQiaByHuoDongJiaRen(const QuYuMuBiao& currMuBiao);  // the dummies to try heroes on
Ref<GuanQia> CreateGuanQiaByJuJiDian(const QuYuMuBiao& currMuBiao, int currLevel);
Ref<GuanQia> CreateGuanQiaByYuGuai(const QuYuMuBiao& currMuBiao, int currLevel);  // an ambush on the way
Ref<GuanQia> CreateGuanQiaByXiYou_move(const QuYuMuBiao& currMuBiao);  // null: no such wandering rare monster
Ref<GuanQia> CreateGuanQiaByXinShouShiLian(int currOrder);  // a recruit's trial, 1 to 4, in the town where he is
void ChuLiGuanQiaBossBianYi(GuanQia& gObj);                 // mutates the elites of a dungeon

// --- Encounters made when they are fought (GuanQiaTeShu.cpp) ---
// The rift, with the monsters of its region. Null: there are none.
Ref<GuanQia> CreateGuanQiaByLieXi(std::string_view quyuName, std::string_view xiandingSortStr, int nanDu, int qiangdu);
// The lost realm: elites of all small dungeons, and a raid boss in each wave.
Ref<GuanQia> CreateGuanQiaByMiShiHuanJing(std::string_view yaosuStr, int nanDu, int qiangdu);
Ref<GuanQia> CreateXueMaiShiLianFuBenBySuiJi(std::string_view modelName);  // whose blood is tried
Ref<GuanQia> CreateGuanQiaByShenYuanXianJi(std::string_view fubenName);    // corrupted. Null: no such dungeon

// --- Enemies (GuanQiaGuaiWu.cpp) ---
int GetBianYiLevelByNanDu(int currNanDu, int gailv_jiacheng);  // how far one mutates, 0 to 8
std::string GetBianYiName(std::string_view currNameShow, int val_bianyi);
int GetPinZhiByNanDu(int currNanDu);  // 1 to 4
int GetSuiJiLevelByCurrLevel(int currLevel);
// From "model_name" or "model_name_portrait".
Ref<HeroFenBuModel> CreateHeroFenBuModel_putong(std::string_view guaiWuStr, int hLevel, int hPinZhi, int hCount,
                                                float jiacheng, int guaiWuType);
List<Text> ZhaiLuGuanQiaZhongZuListAll(const GuanQia& gObj);  // the races of all, each once

// --- Drops (GuanQiaDiaoLuo.cpp) ---
// Null: nothing, also for a recipe that the player knows. Difficulty and strength count for equipment with a name.
Ref<Goods> CreateGoodsObjByDiaoLuoObj(const DiaoLuoModel& currDiaoLuoObj, int currNanDu, int currQiangDu);

// --- Dungeons ---
void ReadFuBenModelList();
void SaveFuBenModelList();
Ref<FuBenModel> FindFuBenModel(std::string_view fName);        // the player's record. Null: never been there
Ref<FuBenModel> GetFuBenModelByFName(std::string_view fName);  // begun now if need be
// Points earned or spent, and a clear of the difficulty (0: none). False, and nothing changed, without the points.
bool AddFuBenSource(std::string_view fName, int fSource, int currNanDu);
int GetCurrMaxNanDuByFObj(const Ref<FuBenModel>& fObj);    // 1 to 6: each opens with a clear of the one below
int JiSuanFuBenJinBiNeed(const GuanQia& gObj, int nanDu);  // gold to enter
bool HasRuChangQuan(const GuanQia& gObj);                  // the ticket to it, if it asks for one
void PayFuBenNeed(const GuanQia& gObj, int jinBi);         // and the ticket, when the battle has begun
// How far a difficulty lies above the encounter's own.
int GetEWaiNanDuByGName(std::string_view gName, int gNanDu);
std::string GetFuBenNanDuShow(int nanDu);
std::string GetFuBenShowName(std::string_view fubenName);
std::string GetGuanQiaShowName(const GuanQia& guanQia);  // of any encounter, a dungeon with its difficulty
std::string GetGuanQiaPlace(const GuanQia& guanQia);     // whose ground it is fought on
enum { kQuanBu, kXiaoXing, kTuanDui };                   // all dungeons, the small ones, the raids
List<Text> GetFuBenNameListAll(int getType = kQuanBu);   // in the order of lists

Ref<GuanQia> CreateTestGuanQia();  // a pack of stray dogs

}  // namespace GuanQiaManager
