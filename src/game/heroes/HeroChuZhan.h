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
// As it fights with this plan: a copy. Its bridge names races; with all of them in the plan, the fallen, too, each as
// often as it is named, it stands a rank higher. Null: there is nobody of this id.
Ref<Hero_save> CloneForFangAn(std::string_view hId, const Ref<FireFangAn>& fangAn);

}  // namespace HeroManager
