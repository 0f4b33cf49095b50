// The bloodline trial: battle after battle, fought by a hero who is made out of what was won on the way. All that
// belongs to it is in currCunDang.currXueMaiJinHua and ends with it; only its model keeps the points.
#pragma once

#include <string>
#include <string_view>

#include "game/player/Action.h"
#include "model/Fwd.h"

namespace XueMaiShiLian {

void KaiShi(std::string_view modelName);  // a new one, in place of any other
Action GouMai(const Text& modelName);     // the same, for gold
std::string GetCurrFuBenName();           // what is fought next; empty: everything is won
bool IsEnd();
struct Result {
    Text modelName;
    int won, points;
};
Result JieSuan();  // ends the trial: its model gets the points

// --- Who fights ---
struct ShangXian {
    int max_count_zhudong, max_count_beidong, max_count_hero;
};
ShangXian GetShangXian();          // how much the hero may know, and how many may follow
std::string GetFireCheckResult();  // why there can be no battle; or the empty text
Text GetZhiYe();                   // the hero's profession
Ref<Hero> CreateHeroObjCurr();
Ref<Hero> CreateHeroObjBySuiCong(const Ref<Hero_save>& hObj_save);
std::string DoFire();  // a refusal, or the empty text: the run stands ready for the scene "Fire"

// The player has put one of the trial's party there: the next battle begins so.
void ZhanZai(std::string_view hId, int row, int column);

// --- What the hero knows ---
enum class Kind { ZhuDong, BeiDong };
const OrderedMap<int>& Known(Kind kind);                // name and level
const OrderedMap<int>& Won(Kind kind);                  // not learnt yet
int ShengJi();                                          // replaces what was won at a higher level; how many
std::string XueXi(Kind kind, const std::string& name);  // a refusal, or the empty text
void YiWang(Kind kind, const std::string& name);        // it can be learnt again
void YiDong(const std::string& zhuDong, int by);        // earlier or later among the active ones

// --- What a won battle offers: one of each kind ---
struct JiangLi {
    List<Ref<Hero_save>> suiCong;
    List<Ref<Goods>> zhuangBei;
    List<Ref<YiBaoModel>> yiBao, teShuYiBao;
};
JiangLi CreateJiangLi();
void Get(const Ref<Hero_save>& suiCong);
void Get(const Ref<Goods>& zhuangBei);  // replaces a worse one of its sort
void Get(const Ref<YiBaoModel>& yiBao);

}  // namespace XueMaiShiLian
