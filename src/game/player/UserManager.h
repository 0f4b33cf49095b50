// The player: the record of a character, the settings, game time, the guide for beginners, and small lists.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace UserManager {

// --- The record (UserManager.cpp) ---
void ReadUserObj();
void SaveUserObj();
// A new game, and another life for the main hero.
void CreateUserObj(std::string_view currZhenYing, std::string_view currZhongZu, std::string_view currModelName,
                   std::string_view currImgNo, std::string_view zhuJueName);
void ChangeZhiYe(std::string_view currZhongZu, std::string_view currHeroModelName, std::string_view currImgNo,
                 std::string_view currZhuJueName);
std::string ReadZhuJueNameForOtherCunDang(int cundangNum);

std::string GetChuShiQuYuNameBySort(std::string_view currHeroSort);  // where a race begins
void UpdateUserObj_quyu(std::string_view quYuName);
bool AddMoney(int addVal, bool isSave);  // false, and nothing changed, when there is not enough
bool AddMoShuXiangNengLiang(int addVal);

int GetMaxKu_xue();
int GetMaxKu_lan();
int GetMaxKu_jingli();
int GetMoveSuDu();
int GetMaxLingDaoLi();                                     // the leadership that a battle plan may use
int GetTotLingDaoLi(Ref<FireFangAn> currFireFangAn = {});  // what it uses; without a plan: the current one
inline int GetMaxLevel() { return 60; }
inline int GetCurrChangeType() { return 0; }
float GetLuShiCD();  // 0: the hearthstone is ready
void SetLuShiCD();
int GetBaoGuoGeZiMaxCount(int cangkuType);
int GetCurrTianFuSKillLevel();

// The professions that a race may take, each with the portraits of a man and a woman ("人型15552,人型4393").
OrderedMap<OrderedMap<std::string>> GetZhuJueImgDicList();
List<Text> GetZhongZuListByZhenYing(std::string_view zhenYing);
List<Text> GetZhiYeListByHSort(std::string_view hSort);

void SetJuQingJinDu(int currJinDu);
std::string GetKongJianLieXiPosition();
std::string ChangeKongJianLieXiPosition();
std::string GetShangRenPosition(int sType);
inline std::string ChangeShangRenPosition(int) { return ""; }

// --- Game time: only actions let it pass ---
void AddTimeLiuDong(float addValue);

// --- Settings (UserSettings.cpp): content/settings.tsv holds them all ---
List<Ref<UserSet>> CreateUserSetListAll();
void ReadUserSetList();
void SaveUserSetList();
std::string GetUserSetByKey(std::string_view key);  // the empty text for an unknown one
int GetUserSetByKey_int(std::string_view key);
void SaveUserSet(std::string_view key, std::string_view value, bool isSave);
void SaveUserSetMore(const OrderedMap<std::string>& values);
OrderedMap<std::string> GetGuoLvDicList();  // what the loot filter goes by
// Whether a page's hint for beginners may show: once each time the game runs, for beginners only.
bool CheckXinShouZhiYinChuXian(std::string_view currKey);

// --- The guide for beginners (UserGuide.cpp) ---
Ref<XinShouZhiYin> CreateXinShouZhiYinByOrder();  // null: the guide is not at a step
List<Ref<GoodsMoveModel>> DoneXinShouZhiYin();    // pays the step and goes on to the next
List<Text> CreateXinShouTiShi();

// --- Small lists (UserLists.cpp) ---
void ReadGoodsZhiDingList();
void SaveGoodsZhiDingList();
void ReadUserXiaoXiList();
void SaveUserXiaoXiList();
void AddXiaoXiOne(std::string_view xType, std::string_view xContent);

void ReadChuanSongJuanZhouList();
void SaveChuanSongJuanZhouList();
std::string AddChuanSongJuanZhou(std::string_view quyuName, int addCount);  // a refusal, or the empty text
List<Ref<ComModel>> CreateChuanSongJuanZhouByQuYuName(std::string_view quyuName);

void ReadMessageList();
void SaveMessageList();
Ref<MessageModel> GetMessageModelById(std::string_view id);
void AddMessage(std::string_view msgType, std::string_view msg, bool isTypeWeiYi, std::string_view fujiaMsg);
void UpdateMessage(std::string_view id, std::string_view msg);
void DelMessage(std::string_view id);
void DelMessageByType(std::string_view msgType);

void ReadCangBaoTuList();
void SaveCangBaoTuList();
std::string AddCangBaoTu();
void DelCangBaoTu(std::string_view quyuName);
inline int GetMaxCangBaoTuPosition() { return 7; }
List<Ref<Goods>> WaBao(std::string_view quyuName);  // digs out what lies there
bool TryOpenXieNengLieXi();                         // whether digging here has torn a rift open

void ReadAutoCaiJi();
void SaveAutoCaiJi();

void ReadFuLuSetModel();
void SaveFuLuSetModel();
int GetMaxFuLuCount();
void AddFuLu(const Ref<Hero>& hObj);
List<Ref<FuLuSetModel_FangAn>>& ReadFuLuSetModel_FangAnList();
void SaveFuLuSetFangAn();

void ReadSiWangLogList();
void SaveSiWangLogList();
void AddSiWangLog(std::string_view text);

void ChongZhiShenYuanXianJiXuQiu();  // draws what the abyss asks for next

void ReadJunTuanKeJiList();
void SaveJunTuanKeJiList();
float GetKeJiValueByName(std::string_view kName);
void AddJunTuanKeJiLevel(std::string_view kName, int level);
Ref<JunTuanKeJiModel> CreateJunTuanKeJiObj(std::string_view kName);

}  // namespace UserManager
