// The player's heroes: the roster that keeps them, and the heroes that are built for play.
#pragma once

#include <string>
#include <string_view>

#include "core/BaseClass.h"
#include "model/Hero.h"

struct FireFangAn;

class HeroManager : public BaseClass<HeroManager> {
public:
    using HeroSaveList = List<Ref<Hero::Hero_save>>;

    // --- The roster (HeroRoster.cpp) ---
    void ReadHeroSaveList();
    void SaveHeroSaveList();

    Ref<Hero::Hero_save> GetHeroSaveById(std::string_view hId);  // null: not in the roster
    Ref<Hero::Hero_save> GetHeroSaveZhuJue();                    // the main character
    HeroSaveList GetHeroSaveListFromFangAn(const Ref<FireFangAn>& currFangAn);
    HeroSaveList GetHeroSaveListCurrFangAn();

    // Callers see to the limit.
    int GetMaxHeroCount() { return 230; }
    void AddHeroSave(const Ref<Hero::Hero_save>& hObj_save, bool isSave);
    void AddHeroSaveByHObj(const Hero& hObj, bool isSave);
    // The saved form of a hero built for play. Only a mercenary keeps skills that belong to bosses.
    Ref<Hero::Hero_save> CreateHeroSaveObjByHObj(const Hero& hObj, bool isGuYongBing);
    Ref<Hero::Hero_save> CreateHeroSaveObjByHObj_ForPlayer(std::string_view hName, std::string_view hName_base,
                                                           std::string_view hImgNo, std::string_view skill_zhudong,
                                                           std::string_view skill_beidong,
                                                           std::string_view skill_juntuan, int bianyiLevel);
    // The one way out of the roster: everything that the hero wore, held or stood on is free again.
    void DelHeroSave(std::string_view hId);
    void LockHeroSave(std::string_view hId, int isLock);
    bool CheckIsChuanDaiZhuangBei(std::string_view hId);  // whether the hero wears equipment
    int GetMoneyNeedByHLevelAndPinZhi(int hLevel, int hPinJie);

    // --- The board ---
    // Gives the hero a free cell of the player's half, by its battle row. Without a free one it keeps its place.
    void ShenQingZuoBiao(Hero& hObj, const List<Ref<Hero>>& list_has);
};
