// The legion's base: one region, and the buildings that the player raises there.
#pragma once

#include <string_view>

#include "game/player/Action.h"
#include "model/Fwd.h"

namespace JunTuanZhuDiManager {

void ReadJunTuanZhuDiObj();

List<Ref<JianZhuModel>> CreateJunTuanZhuDiJianZhuListAll();
void CreateJunTuanZhuDiObj(std::string_view quYuName);
void ChangeJunTuanZHuDiQuYu(std::string_view quYuName);
Action JianZhuDi(const Goods& xuKe, std::string_view quYuName);  // founds it there for a permit, or moves it
void AddJunTuanZhuDiJianZhuLevel(std::string_view jName);
Ref<JianZhuModel> GetJianZhuModelByJName(std::string_view jName);  // null: no base or no such building
int GetJianZhuLevel(std::string_view jName);                       // 0: it isn't built yet
bool HasZhuDi(std::string_view quYuName);                          // whether the base stands in a region
// What it takes to raise one from this level, or to build an array in the open ("野外传送阵", from level 1). Empty:
// it cannot be raised.
List<Ref<Goods>> GetJianZhuShengJiGoodsList(std::string_view jName, int jLevel);
Action ShengJi(std::string_view jName);  // raises a building by a level

int GetGongYi();          // the craft of the legion's smithy: what is forged there becomes better
Action GaiLiangGongYi();  // a level more, up to the smithy's own

// --- Arrays in the open that lead to the base ---
int GetChuanSongZhenMax();                                  // how many there may be
std::string CheckChuanSongZhen(std::string_view quYuName);  // why none can stand there; the empty text: one can
Action JianChuanSongZhen(std::string_view quYuName);
void AddNewChuanSongZhen(std::string_view quYuName);
void DelChuanSongZhen(std::string_view quYuName);

}  // namespace JunTuanZhuDiManager
