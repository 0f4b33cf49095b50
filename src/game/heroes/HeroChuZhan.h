// Whether the party may set out, and fight.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace HeroManager {

Ref<Hero_save> GetDaiBuDong();   // the first of the plan who is too strong: he keeps all at home. Null: nobody
std::string CheckCanDongShen();  // why the party stays where it is: its leader has fallen. Empty: it may leave
std::string CheckCanChuZhan(std::string_view xianDingSortStr);  // the races that an encounter allows; empty: all
std::string CheckCanChuZhanForWork(std::string_view workName);  // how few it lets in; others let in anybody
std::string CheckCanChuZhanForShenYuan();                       // whom the abyss bears
// Its bridge names races. With all of them in the party, each as often as it is named, it fights a rank higher.
bool IsQiaoJianWhole(const Hero_save& hObj, const List<Ref<Hero_save>>& party);

}  // namespace HeroManager
