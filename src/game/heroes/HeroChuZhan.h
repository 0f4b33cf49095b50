// Hunters and their beasts, and whether a party may fight.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace HeroManager {

inline constexpr int kChongWuLevel = 40;  // of a hunter who leads a beast
std::string SetLieRenChongWuBangDing(std::string_view hId, std::string_view hId_bangding);
std::string JieChuLieRenChongWuBangDing(std::string_view hId);
// Why it doesn't: it may have fallen or outgrown its hunter since they were bound. Empty: it does.
std::string CheckChongWu(const Hero_save& hunter, const Hero_save& beast);
Ref<Hero_save> GetLieRenOf(std::string_view hId);    // whose beast it is; null: nobody's
Ref<Hero_save> GetGenSuiDe(const Hero_save& beast);  // with whom of the plan it could fight for nothing; null: nobody
// A line for whoever takes it from its hunter, who goes on costing more to lead. The empty text: he doesn't.
std::string GetDuoZhan(const Hero_save& beast);
void SetLingDaoLi_EWai(std::string_view hId, int count);  // what the player makes it cost beyond that
void SaveChongWuPosition(std::string_view hId, int hRowNum, int hColNum);
// Its bridge names races. With all of them in the party, each as often as it is named, it fights a rank higher.
bool IsQiaoJianWhole(const Hero_save& hObj, const List<Ref<Hero_save>>& party);
// Whether the plan, with him at this rank, holds two of a name who are too famous for one party.
bool HasChongMing(const Hero_save& hObj, int hPinJie);
int GetDuiWuLevel();                                // the mean level of those whom the current plan sends
int GetMostLevel(const Hero_save& hObj);            // at which the main character can still lead it
std::string CheckTooStrong(const Hero_save& hObj);  // why the main character can't lead it yet; empty: it can
Ref<Hero_save> GetDaiBuDong();  // the first of the plan who is too strong: he keeps all at home. Null: nobody
// What it takes to lead one who would join, a line each, to stand below the question whether he shall.
std::string GetShangZhenYaoQiu(const Ref<Hero_save>& hObj);
// The main hero when the plan is without him; who else could join it at once: anybody while it has few, later whoever
// is no weaker than its weakest. Null: nobody.
Ref<Hero_save> GetKeShangZhen();
bool IsShaoRen();  // the plan has few, and all that could join them, but the main hero could lead one more
std::string CheckCanDongShen();  // why the party stays where it is: its leader has fallen. Empty: it may leave
std::string CheckCanChuZhan(std::string_view xianDingSortStr);  // the races that an encounter allows; empty: all
std::string CheckCanChuZhanForWork(std::string_view workName);  // how few it lets in; others let in anybody
std::string CheckCanChuZhanForShenYuan();                       // whom the abyss bears

}  // namespace HeroManager
