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
    // Every player has a main character, so an empty roster could not be read. Nothing is cleaned up against it.
    bool IsRosterLost() const;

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

    // --- What belongs to heroes (HeroRecords.cpp) ---
    void ReadHeroZhuangBeiFangAnList();
    void SaveHeroZhuangBeiFangAnList();
    Ref<Hero::ZhuangBeiFangAn> GetZhuangBeiFangAnByOrder(std::string_view hId, int currOrder);  // null: no such set
    void ReadModelRongHeList();
    void SaveModelRongHeList();
    void ClearFeiQiModel();  // removes the fused models that no hero is built from
    Ref<Hero::Hero_base> GetHeroBaseObjByModelName(std::string_view hName_base);  // a copy; null: no such fused model
    void ReadGuYongBingList();
    void SaveGuYongBingList();
    Ref<Hero::GuYongBing> GetGuYongBingByGId(std::string_view gId);  // null: not hired
    void ReadHeroXiYouList();
    void ReadNPCQinMiDuList();
    void ReadHeroTuJianList();
    void ReadZuoQiPeiYangObj();
    void ReadPaiQianList();
    void SavePaiQianList();
    void DelPaiQianObj(std::string_view pId);  // ends a dispatch and its countdown
    void ReadModelJinHuaList();
    void ReadTouXiangHanHuaList();
    Ref<Hero::TouXiangHanHua> GetTouXiangHanHuaByImgNo(std::string_view imgNo);  // null: has none
    std::string JieChuLieRenChongWuBangDing(std::string_view hId);               // a message, empty on success

    // --- Heroes built for play ---
    Ref<Hero> CreateHeroObjByTiaoJian_ForPlayer(std::string_view hName, std::string_view hName_base,
                                                std::string_view hImgNo, int bianyiLevel);
    // What a hero costs in a battle plan.
    int JiSuanLingDaoLi(const Hero::Hero_base& hObj_base, int hPinZhi);
    int JiSuanLingDaoLi(const Hero::Hero_save& hObj_save);

    // --- The board ---
    // Gives the hero a free cell of the player's half, by its battle row. Without a free one it keeps its place.
    void ShenQingZuoBiao(Hero& hObj, const List<Ref<Hero>>& list_has);
};
