// The player's heroes: the roster that keeps them, and the heroes that are built for play.
#pragma once

#include <array>
#include <string>
#include <string_view>

#include "model/Fwd.h"

// How an owned hero is built for play.
struct HeroMaking {
    bool isSuiJiSkill = false;                         // draws from its pool of skills
    bool isXueMaiLiLian = false;                       // for a trial of blood, with the relics won there
    const List<Ref<Goods>>* list_zhuangBei = nullptr;  // null: what the hero wears
    bool isFromFangAn = false;                         // one of a party, which has some passives only once
};

namespace HeroManager {

using HeroSaveList = List<Ref<Hero_save>>;
using HeroList = List<Ref<Hero>>;
using ZiZhi = std::array<float, 4>;  // aptitudes: life, mana, attack, defence

// --- The roster (HeroRoster.cpp) ---
void ReadHeroSaveList();
void SaveHeroSaveList();
// Every player has a main character, so an empty roster could not be read. Nothing is cleaned up against it.
bool IsRosterLost();

Ref<Hero_save> GetHeroSaveById(std::string_view hId);  // null: not in the roster
Ref<Hero_save> GetHeroSaveZhuJue();                    // the main character
bool CheckIsZhuJue(std::string_view hId);
HeroSaveList GetHeroSaveListFromFangAn(const Ref<FireFangAn>& currFangAn);
HeroSaveList GetHeroSaveListCurrFangAn();

// Callers see to the limit.
inline int GetMaxHeroCount() { return 230; }
void AddHeroSave(const Ref<Hero_save>& hObj_save, bool isSave);
void AddHeroSaveByHObj(const Hero& hObj, bool isSave);
// The saved form of a hero built for play. Only a mercenary keeps skills that belong to bosses.
Ref<Hero_save> CreateHeroSaveObjByHObj(const Hero& hObj, bool isGuYongBing);
Ref<Hero_save> CreateHeroSaveObjByHObj_ForPlayer(std::string_view hName, std::string_view hName_base,
                                                 std::string_view hImgNo, std::string_view skill_zhudong,
                                                 std::string_view skill_beidong, std::string_view skill_juntuan,
                                                 int bianyiLevel);
void DelHeroSave(std::string_view hId);  // the one way out of the roster
void ShiFangHero(std::string_view hId);  // what the hero wore, held or stood on is free for others
void LockHeroSave(std::string_view hId, int isLock);
bool CheckIsChuanDaiZhuangBei(std::string_view hId);  // whether the hero wears equipment
int GetMoneyNeedByHLevelAndPinZhi(int hLevel, int hPinJie);

// --- Energy, experience, bloodline and rank (HeroProgress.cpp) ---
void AddJingLi(std::string_view hId, int addVal);  // energy stays within 0 and 100
void AddJingLi(const OrderedMap<int>& dic_temp);   // by identity
void AddJingLiForCurrFangAn(int addVal);
bool CheckNeedBuJiJingLi();        // whether somebody is tired
int GetMaxJingYan(int currLevel);  // from this level to the next
void AddHeroJingYan(std::string_view hId, int addVal, bool isSave);
int GetMaxXueMaiKeTiSheng(const Hero_save& hObj);
std::string TiShengXueMai(std::string_view hId);  // a refusal, or the empty text
std::string DoHeroJinJi(std::string_view hId);    // what one rank more has brought; empty: nothing happened
inline int GetShangZhenYuYanNeed(int hPinJie) { return hPinJie * 200; }  // the language points that a rank asks for

// --- Trades (HeroProgress.cpp) ---
void ChangeZhuanYe(std::string_view hId, std::string_view currZhiYe);
inline int GetMaxZhuanYeLevel(int currLevel) { return currLevel * 5; }
void AddZhuanYeLevel(std::string_view hId, int addLevel, bool isSave);
HeroSaveList GetQuanJuFuZhiYeHeroList(std::string_view zhuanyeName, int jinglineed);
// Who does a task: with a minimum the least skilled who is good enough, else the most skilled. Null: nobody. The
// message names those who are too tired.
Ref<Hero_save> GetMaxQuanJuFuZhiYeHero(std::string_view zhuanyeName, std::string& msg, int jinglineed,
                                       int val_zhuanye_min);

// --- Skills of owned heroes (HeroSaveSkills.cpp); the texts are refusals, empty on success ---
enum class JiNeng { 主动, 被动, 军团 };
std::string AddSkill(std::string_view hId, std::string_view skillName, int skillLevel, JiNeng skillType);
std::string AddSkillLevel(std::string_view hId, std::string_view skillName, JiNeng skillType, int addLevel);
std::string ReplaceSkill_BeiDong(std::string_view hId, std::string_view skillName_old, std::string_view skillName_new);
// One level more, for a strengthening stone of the level's kind if asked.
std::string DoHeroSkillTiSheng_zhudong(std::string_view hId, std::string_view skillName, bool xiaohaoSkillShi);
std::string DoHeroSkillTiSheng(std::string_view hId, std::string_view skillName, bool xiaohaoSkillShi);
std::string GetNeedSkillShiNameBySkillLevel(int skillLvel, bool isGetColor);
// As the hero has them. Null: it doesn't, or has them switched off.
Ref<Skill_ZhuDong> GetSkillZhuDongBySkillName(std::string_view hId, std::string_view skillName);
Ref<Skill_BeiDong> GetSkillBeiDongBySkillName(std::string_view hId, std::string_view skillName);
Ref<Skill_JunTuan> GetSkillJunTuanBySkillName(std::string_view hId, std::string_view skillName);
void SetSkillZhuDongOrder(std::string_view hId, std::string_view skillOrderStr);
// Switch off (1) and on (0): the plain attack, a skill of each kind, the dream passive.
void SetPuGongJinYongOrNot(std::string_view hId, int isJinYong);
void SetSkillJinYongOrNot(std::string_view hId, std::string_view skillName, int isJinYong);
void SetBeiDongJinYongOrNot(std::string_view hId, std::string_view skillName, int isJinYong);
void SetJunTuanJinYongOrNot(std::string_view hId, std::string_view skillName, int isJinYong);
void SetBeiDongJinYongOrNot_feicui(std::string_view hId, int isJinYong);
std::string XueXiQiShu(std::string_view hId, std::string_view qName, int moneyNeed);

// --- Pets, and whether a party may fight (HeroChuZhan.cpp); the texts are refusals, empty on success ---
std::string SetLieRenChongWuBangDing(std::string_view hId, std::string_view hId_bangding);
std::string JieChuLieRenChongWuBangDing(std::string_view hId);
bool CheckCanDaiChongWu(const Hero& hunter, const Hero& beast);  // whether it follows, by what each costs to lead
void SaveChongWuPosition(std::string_view hId, int hRowNum, int hColNum);
bool CheckIsShangZhen(std::string_view hId, const Ref<FireFangAn>& currFangAn = {});  // without a plan: the current
std::string CheckCanChuZhan(std::string_view xianDingSortStr);  // the races that an encounter allows; empty: all
std::string CheckCanChuZhanForWork(std::string_view workName);

// --- Heroes built for play (HeroBuild.cpp) ---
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
// A party as it goes to battle, in this order: what a party has only once, the first to bear it keeps.
HeroList CreateHeroListForParty(const HeroSaveList& party);
HeroList GetHeroListFromCurrFangAn();
Ref<Hero> CloneHeroObj(const Ref<Hero>& hObj_curr);  // shares nothing with its source
// Generals' and strategists' skills and peculiarities: no hero has any.
inline List<Ref<Skill_ZhuDong>> GetHeroSkillList_WuJiangJi(const Hero&) { return List<Ref<Skill_ZhuDong>>::Empty(); }
inline List<Ref<Skill_JunTuan>> GetHeroSkillList_JunShiJi(const Hero&) { return List<Ref<Skill_JunTuan>>::Empty(); }
inline List<Ref<Skill_BeiDong>> GetHeroSkillList_TeXing(const Hero&) { return List<Ref<Skill_BeiDong>>::Empty(); }

// --- Attributes and leadership (HeroShuXing.cpp) ---
void YingYongShuXingJiaCheng(Hero& hObj, const ZiZhi& list_zizhi_ewai);  // once for each hero that is built
// An attribute's raw value raised by aptitude, level and grade. What restores life and mana stays as it is.
enum class JiaCheng { 血量, 血恢复, 蓝量, 蓝恢复, 伤害, 护甲, 抗性 };
int JiSuanShuXingJiaCheng(int val_base, float currZiZhi, int currLevel, int currPinJie, JiaCheng jType);
// An interval between attacks, shortened by a speed bonus in percent.
inline float JiSuanPuGongSuDuJiaCheng(float val_base, float val_jiacheng) {
    return val_base / (val_jiacheng / 100 + 1);
}
// What a hero costs in a battle plan.
int JiSuanLingDaoLi(const Hero_base& hObj_base, int hPinZhi);
int JiSuanLingDaoLi(const Hero_save& hObj_save);

// --- Aptitudes of generated heroes (HeroZiZhi.cpp), by their place in ZiZhi ---
float GetMaxZiZhiByHeroBase(const Hero_base& hObj_base, int currNanDu, int ziZhiType, int currXueMai);
ZiZhi CreateHeroZiZhiListByNanDu(const Hero_base& hObj_base, int currNanDu, bool isMaxZiZhi);
ZiZhi GetHeroEWaiJiaChengByNanDuAndQiangDu(int guaiWuType, int currNanDu, int currQiangDu, float val_fubenjiacheng);
float GetSuiJiZiZhiByHeroBase(const Hero_base& hObj_base, int currNanDu, int ziZhiType, int currXueMai);

// --- Skills of generated heroes (HeroSkills.cpp) ---
int GetCurrSkillLevelBySuiJi(int hLevel, int hXueMai);
inline int GetMaxSkillLevelByXueMai(int hXueMai) { return hXueMai + 5; }
// A template's skills made a skill string: those marked "#", and others drawn up to the count.
std::string GetSuiJiSkillStr(std::string_view skillStr, int getCount, int hLevel, int hXueMai, int skillLevel_ewai);
std::string HunCanBeiDongSkillStr(std::string_view skillStr_old, std::string_view currZhiYe);
// Mutations: "灰狼_变3" is one of level 3; 0: none. A few bring passives of their own.
int GetBianYiLevelByName(std::string_view heroName);
void ChuLiBianYiGetEWaiBeiDong(Hero_base& hObj_base, std::string_view heroName);
void DoHunLuanSkill(Hero_base& currHeroBase, int currBianYiLevel);  // gives some passives other names

// --- Enemies (HeroGuaiWu.cpp) ---
Ref<Hero> CreateHeroObjByHeroFenBuModel(const HeroFenBuModel& fenbuObj, int currNanDu, int currQiangDu,
                                        bool isMaxZiZhi);
Ref<Hero> CreateHeroObjByTiaoJian_ForPlayer(std::string_view hName, std::string_view hName_base,
                                            std::string_view hImgNo, int bianyiLevel);

// --- What defeated enemies leave (HeroDiaoLuo.cpp) ---
int GetHeroJingYanByTiaoJian(int currLevel, int currPinJie, int guaiWuType, int currNanDu);
int GetMoneyFromHero(const Hero& hObj, float val_jiacheng_ewai);
// The bonuses are percents. Records the kill of a rare monster.
List<Ref<Goods>> GetGoodsListFromHero(const Hero& hObj, int nanDuJiaCheng, float val_diaolv_jiacheng,
                                      float val_pinzhi_jiacheng, int qiangDuJiaCheng);
// A stone of one of its skills, an auxiliary stone or a gem. Null: nothing fell.
enum class BaoShi { 技能石, 辅助石, 宝石 };
Ref<Goods> GetBaoShiDiaoLuoByGaiLv(const Hero& hObj, BaoShi getType, int gailv, int nanDuJiaCheng);
bool CheckIsGetRuChangQuan(const Hero& hObj, int nanDuJiaCheng);  // whether it leaves an entry ticket

// --- Races, professions and what they wear and ride (HeroLists.cpp) ---
List<Text> GetHeroSortNameAll(bool isGetQuanBu);  // with "全部" first, for filters
List<Text> GetHeroZhiYeAll(bool isGetQuanBu);
bool CheckIsRenXing(const Hero& hObj);  // one of the nine peoples
std::string GetHeroZhiYeImgByZhiYeName(std::string_view currZhiYe);
List<Text> GetHeroFaceShowImgList();  // faces for loading screens
List<Text> GetZuoQiBaseNameListCanGet(const Hero& hObj);
List<Text> GetZhuangBeiTypeListByZhiYe(std::string_view currZhiYe);
int GetShuXingNameEnumByName(std::string_view sName);  // 0, life, for an unknown name
// A weapon, armour and jewellery of the guilds' make, for generated heroes.
List<Ref<Goods>> CreateZhuangBeiListByHero(std::string_view zhiYe, int hLevel, int hPinJie, int nanDu);

// --- Names as players see them (HeroNames.cpp) ---
std::string GetHeroShowName(const Hero_save& hObj, bool getLevel);
std::string GetHeroShowName(const Hero& hObj, bool getLevel);
std::string GetNumShow(int currNum);
std::string GenerateRandomChineseName();

// --- What belongs to heroes (HeroRecords.cpp) ---
void ReadHeroZhuangBeiFangAnList();
void SaveHeroZhuangBeiFangAnList();
Ref<ZhuangBeiFangAn> GetZhuangBeiFangAnByOrder(std::string_view hId, int currOrder);  // null: no such set
List<Ref<ZhuangBeiFangAn>> GetZhuangBeiFangAnListByHId(std::string_view hId);         // made when first asked for
void UpdateZhuangBeiFangAnName(std::string_view hId, int currOrder, std::string_view name_new);
void ReadNPCQinMiDuList();
void SaveNPCQinMiDuList();
// How close the player is to somebody who was called on, 5000 at most. Null: never was.
Ref<NPCQinMiDuModel> GetNPCQinMiDuModel(std::string_view npcName);
void AddNPCQinMiDuModel(std::string_view npcName, std::string_view npcImgNo, std::string_view npcPosition,
                        int npcQinMiDu);
void AddQinMiDu(std::string_view npcName, int addVal);
void ReadHeroTuJianList();
void SaveHeroTuJianList();
// Enters where a model was beaten. What is new, or the empty text.
std::string AddTuJian(std::string_view modelName, std::string_view currPlace, bool bol_save);
void ReadZuoQiPeiYangObj();
void SaveZuoQiPeiYangObj();
void ReadTouXiangHanHuaList();
Ref<TouXiangHanHua> GetTouXiangHanHuaByImgNo(std::string_view imgNo);  // null: has none
void SetTouXiangHanHua(std::string_view imgNo, std::string_view hanhua_jisha, std::string_view hanhua_siwang,
                       std::string_view hanhua_chuchang);

// --- Models that the player fuses and improves (HeroMoXing.cpp) ---
void ReadModelRongHeList();
void SaveModelRongHeList();
void ClearFeiQiModel();  // removes the fused models that no hero is built from
// Of two parents, the first that of the hero who takes it over. It is not in the list yet. Null: no name is free.
Ref<Hero_base> GetModelRongHeResult(const Hero_base& hObj_base_1, const Hero_base& hObj_base_2);
std::string GetModelNameSuiJi(std::string_view modelName);  // a free one; empty: there is none
void ReadModelJinHuaList();
void SaveModelJinHuaList();
List<Text> CreateKeYongModelNameList();                             // the models that can be improved
Ref<ModelJinHua> GetModelJinHuaObjByMName(std::string_view mName);  // begun now if need be
// Points earned or spent. False, and nothing changed, without the points.
bool AddModelJinHuaJiFen(std::string_view mName, int addSocre);
// "生命", "攻击" or "防御"; "血量", "护甲", "攻击" or "抗性". Each has a limit.
void AddModelJinHuaZiZhi(std::string_view mName, std::string_view zizhiName, float addValue);
void AddModelJinHuaShuXing(std::string_view mName, std::string_view shuxingName, int addValue);
void UpdateModelJinHuaSkill(std::string_view mName, JiNeng skillType, std::string_view skillName);

// --- Rare monsters (HeroXiYou.cpp) ---
void ReadHeroXiYouList();
void SaveHeroXiYouList();
// Those that live in a region, and those that wander if they are there now.
List<Ref<HXiYouModel>> CreateXiYouListByQuYuName(std::string_view quYuName, bool isGetMoveXiYou);
bool CheckHasXiYouByQuYuName(std::string_view quYuName, bool isGetMoveXiYou);
Ref<HXiYouModel> CreateHXiYouModelByMove(std::string_view xiyouName);  // null: none that wanders bears the name
Ref<Hero> CreateHeroObjByXiYou(const HXiYouModel& currXiYouObj, int currLevel, int currNanDu);  // null: no model
void ChangeXiYouGuaiPosition(std::string_view xiyouName);  // it goes to hide somewhere else

// --- Companions who are sent away, to gather or to train (HeroPaiQian.cpp) ---
void ReadPaiQianList();
void SavePaiQianList();
void AddPaiQianObj(const Ref<PaiQianModel>& pObj, int totDays);  // with its countdown
void DelPaiQianObj(std::string_view pId);
float GetPaiQianDays(const PaiQianModel& pObj);  // that are left; 0: it is over
inline int GetPaiQianJunLiang(int totDays) { return totDays / 10; }
std::string FaFangJunLiang(int totDays);                    // takes the rations for it; a refusal, or the empty text
std::string JieSuanPaiQian(const Ref<PaiQianModel>& pObj);  // ends it, pays for the days that passed, and tells

// --- Mercenaries (HeroGuYongBing.cpp) ---
using GuYongBingList = List<Ref<GuYongBing>>;
void ReadGuYongBingList();  // those that the player has hired; at most one at a time
void SaveGuYongBingList();
GuYongBingList GetGuYongBingListByQuYuName(std::string_view quyuName);  // a region's offers, new every 10 days
void SaveGuYongBingListByQuYuName(std::string_view quyuName, const GuYongBingList& list_save);
void ShuaXinGuYongBing(std::string_view quYuName);
// "临时": stays for a while, and is better; "永久": stays.
Ref<GuYongBing> CreateOneGuYongBingByTiaoJian(std::string_view gType, std::string_view zhenYing, int hLevel,
                                              int hPinJie, std::string_view quyuName,
                                              const List<Text>& list_nameHasGet);
bool TryGuYongOneGuYongBing(std::string_view gId, std::string_view quyuName);  // false: the offer is gone
void DelGuYongBing(std::string_view gId, bool isSave);
Ref<GuYongBing> GetGuYongBingByGId(std::string_view gId);  // null: not hired
Ref<GuYongBing> GetGuYongBingCurrDuiWu();                  // who follows the player now; null: nobody
float GetGuYongDaysByGId(std::string_view gId);
void AddGuYongDays(std::string_view gId, float addDays);

// --- The board (HeroBoard.cpp) ---
// Gives the hero a free cell of the player's half, by its battle row. Without a free one it keeps its place.
void ShenQingZuoBiao(Hero& hObj, const List<Ref<Hero>>& list_has);

}  // namespace HeroManager
