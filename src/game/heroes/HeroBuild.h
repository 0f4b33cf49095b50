// Heroes built for play.
#pragma once

#include <string_view>

#include "game/heroes/ZiZhi.h"
#include "model/Fwd.h"

// How an owned hero is built for play.
struct HeroMaking {
    bool isSuiJiSkill = false;                         // draws from its pool of skills
    bool isXueMaiLiLian = false;                       // for a trial of blood, with the relics won there
    const List<Ref<Goods>>* list_zhuangBei = nullptr;  // null: what the hero wears
    bool isFromFangAn = false;                         // one of a party, which has some passives only once
};

namespace HeroManager {

// Built anew each time; what happens to them comes into the save only through the roster.
struct Plan {
    Ref<Hero_base> hObj_base;  // fresh from the catalogue: the hero takes it over and changes it
    std::string_view hName;
    int hPinJie = 1;
    int hLevel = 1;
    ZiZhi zizhi = {1, 1, 1, 1};
    ZiZhi zizhi_ewai = {};              // counts for the attributes only
    std::string_view hId_save;          // empty: a new one
    std::string_view skillStr_beidong;  // further passives
    bool isSuiJiSkill = false;          // draws from the template's skills, unless the player owns the hero
    int skillLevel_ewai = 0;            // added to the drawn skills
    const List<Ref<Goods>>* list_zhuangBei = nullptr;  // null: what the hero wears
    int guaiwuType = 0;
    bool isFromFangAn = false;  // one of a party, which has some passives only once
};
Ref<Hero> CreateHeroObjByHeroBase(const Plan& plan);  // null without a template
// Draws from the model's skills. Null: no such model.
Ref<Hero> CreateHeroObjByHName_base(std::string_view hName_base, std::string_view hName, int hPinJie, int hLevel,
                                    const ZiZhi& list_zizhi, const ZiZhi& list_zizhi_ewai = {},
                                    std::string_view skillStr_beidong = {}, int guaiwuType = 0);
// A companion that the game hands out. The grade counts where the companion has none of its own. Null: no such one.
Ref<Hero> CreateHeroObjByHeroNo(std::string_view currNo, int currPinJie);
Ref<Hero> CreateHeroObjByHeroSave(const Ref<Hero_save>& hObj_save, const HeroMaking& how = {});
Ref<Hero> GetHeroObjByHId(std::string_view hId);
List<Ref<Hero>> GetHeroListFromCurrFangAn();
Ref<Hero> CloneHeroObj(const Ref<Hero>& hObj_curr);  // shares nothing with its source

}  // namespace HeroManager
