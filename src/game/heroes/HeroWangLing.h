// Undead who give themselves up: another undead takes on a model made of both, or somebody of another race one of their
// passives.
#pragma once

#include "game/player/Action.h"
#include "model/Fwd.h"

namespace HeroManager {

inline constexpr const char *kYaoJi_moXing = "天灾67号实验药剂", *kYaoJi_beiDong = "天灾103号实验药剂";

// Who may stay is locked: undead for a model, all others for a passive. Who may go is not, and wears nothing.
bool CheckCanRongHe_moXing(const Hero_save& hObj);
bool CheckCanRongHe_beiDong(const Hero_save& hObj);
bool CheckCanRongHe_wangLing(const Hero_save& hObj);

struct RongHeWangLing : Action {
    std::string pingGu;  // what its evaluation finds in the way; empty: nothing, and yet the attempt may be refused
};
// Either may not be chosen yet. What is gained tells what has become of the one who stays.
RongHeWangLing RongHeMoXing(const Ref<Hero_save>& zhu, const Ref<Hero_save>& fu);
RongHeWangLing RongHeBeiDong(const Ref<Hero_save>& zhu, const Ref<Hero_save>& fu);

}  // namespace HeroManager
