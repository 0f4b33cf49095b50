// What the player owns: three storages of goods.
//
// A goods' position is "0" while it lies free, the wearer's HId while it is worn (it stays in the bag), or "0_包裹" for
// a container that enlarges storage 0.
#pragma once

#include <string>
#include <string_view>

#include "catalogues/PeiFangCatalogue.h"
#include "model/Fwd.h"

enum CangKu { kBaoGuo, kCangKu, kJunTuanCangKu };  // the bag, the warehouse, the legion's

// Which goods to list. What is left out sets no condition.
struct GoodsTiaoJian {
    std::string_view gPosition = "0";
    std::string_view gSort, gType;
    int gPinZhi = 0;
    std::string_view gName_base;
    int level_begin = 0, level_end = 0;
    int cangkuType = kBaoGuo;
};

// How goods come in.
struct GoodsAdding {
    int cangkuType = kBaoGuo;
    bool isSave = true;
    bool isHuShiGuoLv = true;     // takes also what the player's filter refuses
    bool isBaoShiJinCang = true;  // gems go into their box
};

// How a piece of random equipment is made.
struct ZhuangBeiMaking {
    int gPinZhi = 1;
    int nanDu = 1;
    int count_cizhuiJiaCheng = 0;  // further affixes
    int min_jipinzhi = 0;          // its excellence at least
    int qiangdu = 0;
};

namespace GoodsManager {

using GoodsList = List<Ref<Goods>>;

// --- Storages (GoodsCunChu.cpp) ---
GoodsList* GetStorage(int cangkuType);  // null: no such storage
void ReadGoodsList(int cangkuType);
void SaveGoodsList(int cangkuType);
void ReadGoodsBaoShiList();  // the gem box
void SaveGoodsBaoShiList();
void ReadGoodsCiZhuiList();  // the spare affixes
void SaveGoodsCiZhuiList();

bool CheckIsZhuangBei(const Ref<Goods_Base>& gObj_base);
Ref<Goods> CloneGoodsObj(const Ref<Goods>& gObj);  // shares nothing with its source

// All that meet the conditions. By a hero's HId as position: what its current set wears.
GoodsList GetGoodsListByTiaoJian(const GoodsTiaoJian& tiaoJian);

Ref<Goods> GetGoodsObjById(std::string_view gId, int cangkuType = kBaoGuo);  // null: not in this storage
Ref<Goods> GetGoodsObjByGName(std::string_view gName, std::string_view gPosition = "0", int cangkuType = kBaoGuo);
// The free stack of that name that materials are taken from: the largest. Null: none.
Ref<Goods> GetGoodsObjByGNameMaxCount_FromBaoGuo(std::string_view gName);
Ref<Goods> GetGoodsObjByGNameMaxCount_FromCangKu(std::string_view gName);  // the same there, locked or not
Ref<Goods> GetGoodsObjByRenWuPinName(std::string_view gName_renwu, std::string_view gPosition = "0");  // for a work
// Whether a storage holds all of these: enough pieces of what stacks, and the very pieces of all else.
bool CheckGoodsIsHas(const GoodsList& list_goods, int cangkuType = kBaoGuo);
int GetGoodsCountByName(std::string_view gName, int gPinZhi = 0,
                        int cangkuType = kBaoGuo);  // free pieces, by catalogue name

// --- Slots (GoodsCunChu.cpp) ---
int GetBeiBaoKongJianByName(std::string_view gName);  // how many slots a container adds
int GetCurrUseingKongJianByPosition(int cangkuType);
int GetShengYuKongJianByPosition(int cangkuType);  // below 0 when a container was taken away

// --- Where goods lie (GoodsMove.cpp) ---
// Puts on (a hero's HId) and takes off ("0"), and keeps the hero's set in step. A message, empty on success.
std::string ChangeGoodsPosition(std::string_view gId, std::string_view gPosition, bool isSave);
void LockGoodsOrNot(std::string_view gId, int isLock);  // materials are never taken from what is locked
// Enlarges a storage by a container, in place of the one in use (empty: none). A message, empty on success.
std::string ChangeBeiBao(std::string_view gId_new, int cangKuType, std::string_view gId_old);
// How many slots there would be after an exchange, and whether that fits.
int GetPingGuGoodsKongJianByTiaoJian(const GoodsList& list_has, const GoodsList& list_goods_add,
                                     const OrderedMap<int>& dic_goods_del);
bool PingGuGoodsKongJian(const GoodsList& list_goods_add, const OrderedMap<int>& dic_goods_del, int cangkuType);
void AuToZhengLi(int cangkuType);  // joins stacks
List<Text> GetGoodsSortList(bool getQuanBu);
List<Text> GetGoodsTypeListByGoodsSort(std::string_view gSort, bool getQuanBu);

// --- In and out (GoodsAdd.cpp) ---
// The one way in. Copies are stored; gold, medals, affixes, scrolls and gems go where they belong, what the filter
// refuses is sold, and what does not fit comes by mail.
void AddGoodsList(const GoodsList& list_goods, const GoodsAdding& how = {});
inline void AddGoodsOne(const Ref<Goods>& gObj, const GoodsAdding& how = {}) { AddGoodsList({gObj}, how); }
void AddGoodsBaoShiOne(const Ref<Goods>& gObj, std::string_view currType = {},
                       bool isSave = true);                                         // into the gem box
void AddGoodsCiZhui(std::string_view cName, int addCount = 1, bool isSave = true);  // to the spare affixes
bool CheckGoodsCanGet(const Ref<Goods>& gObj, const OrderedMap<std::string>& dic_guolv);
// Merges the second list into the first.
GoodsList& HeBingGoodsList(GoodsList& list_one, const GoodsList& list_two);
void DelGoodsDicList(const OrderedMap<int>& dic_del, int cangkuType = kBaoGuo);  // pieces by identity
void DelGoodsOne(const Goods& gObj, int cangkuType = kBaoGuo);                   // the whole stack

// --- The gem box and the spare affixes (GoodsBaoShi.cpp), beside the adding above ---
void AddGoodsBaoShi(const GoodsList& list_goods, std::string_view currType);
// Out of the box; the caller puts them where they go. A refusal, and nothing changed, when there are not as many.
std::string DelGoodsBaoShi(const GoodsList& list_goods, std::string_view currType);
Ref<Goods> CreateGoodsObjByBaoShiModel(const GoodsBaoShiModel& baoshiObj);
Ref<GoodsCiZhui> GetGoodsCiZhuiByName(std::string_view cName);  // null: none spare
void KouChuCiZhui(std::string_view cName);                      // takes one
bool CheckGoodsIsExitsByName(std::string_view gName);           // in the bag, the warehouse or a mail

// --- Taking equipment apart (GoodsFenJie.cpp) ---
GoodsList GetFenJieCaiLiaoByGoods(const Goods& gObj);  // by chance; the piece itself stays
// Loot as it is picked up: materials in place of the equipment that the player's filter refuses.
GoodsList TryGetAutoFenJieGoodsList(const GoodsList& list_goods);

// --- Changes to a piece in the bag (GoodsFuMo.cpp); the first two give a refusal, or the empty text ---
std::string DoUpdateFuMo(std::string_view gId, std::string_view skillStr, int money_need,
                         const GoodsList& list_goods);  // the materials, by name and count
std::string DoReplaceCiZhui(std::string_view gId, std::string_view cName_old, std::string_view cName_new);
std::string GetCiZhuiShengJiResult(std::string_view cizhui_str, int addLevel);  // affixes with other levels
std::string GetTiShengResultShow(std::string_view shuxingName, float addVal);   // "+5" as a line
void AddZhuangBeiNaiJiuDu(std::string_view gId, int addValue, bool isSave);     // stays within 0 and 100

// --- New goods, in no storage yet (GoodsCreate.cpp) ---
Ref<Goods> CreateGoodsObjByGoodsBase(const Ref<Goods_Base>& gObj_base, int gCount);
// Also "传送卷轴_region", "配方_product" and "生命契约_number". Null: no such goods.
Ref<Goods> CreateGoodsObjByGNameBase(std::string_view gName_base, int gCount);
// "月布_2,丝绸_1", so many times. What follows a goods without a number is not read.
GoodsList CreateGoodsListByStr(std::string_view goodsStr, int times = 1);
Ref<Goods> CreateGoodsObjByMoney(int gCount);  // gold, paid out when it is added
Ref<Goods> CreateGoodsObjByChuanSongJuanZhou(std::string_view quyuName, int gCount);
// A scroll that a work begins with. Without a picture or a name it looks like any other.
Ref<Goods> CreateGoodsObjByWork(std::string_view gName, std::string_view gImg_no, int gCount);  // what a work needs
// The best of a type for this level. Null: none.
Ref<Goods> GetGoodsObjAutoByGType(std::string_view gType, int currLevel, int gCount);
Ref<Goods> CreateGoodsObjByWorkJuanZhou(std::string_view workName, std::string_view goodsImgNo,
                                        std::string_view goodsName);
Ref<Goods> CreateGoodsObjByPeiFang(std::string_view peifangName);
Ref<Goods> CreateGoodsObjByFuMoPeiFang(const PeiFangModel& currPeiFang);        // what enchants a piece
void SetFuMoPeiFangLevel(Goods& gObj);                                          // which its name tells
Ref<Goods> CreateGoodsObjByJiNengShi(std::string_view skillName, int sPinJie);  // null for a grade beyond 1 to 5
Ref<Goods> CreateGoodsObjByFuZhuShi(std::string_view skillName, int sPinJie);
Ref<Goods> CreateGoodsObjByFuZhuShi_SuiJi(int sPinJie);
Ref<Goods> CreateGoodsObjByCiZhui(std::string_view cName);      // an affix, which goes to the spare ones
Ref<Goods> CreateGoodsObjByYuYan(std::string_view race);        // a book of its language
Ref<Goods> CreateGoodsObjByQiShu(std::string_view hModelName);  // null: nothing to learn from this model
Ref<Goods> CreateGoodsObjByHuanLingFu(std::string_view hName_base, std::string_view hName, int currPinZhi);
Ref<Goods> CreateGoodsObjByYongHengFenShen(std::string_view hName);
Ref<Goods> CreateGoodsObjByShengMingQiYue(std::string_view hNo);  // of a companion, by its number
Ref<Goods> CreateGoodsObjByJingYan(int gCount);
// A medal; with an own skill list where the type is 0. And the general one that a recipe makes.
Ref<Goods> CreateGoodsObjByZhiYeXunZhang(std::string_view currZhiYe, std::string_view zName, int pinJie, int level,
                                         std::string_view skillNameStr, int currType);
Ref<Goods> CreateGoodsObjByZhiYeXunZhangPeiFang(const PeiFangModel& pObj_temp);
// Anything of a sort and a type (empty: any) that suits the level. Null: there is none.
Ref<Goods> CreateGoodsObjBySuiJi(std::string_view gSort, std::string_view gType, int gLevel, int gPinZhi, int gCount);

// --- Random equipment (GoodsZhuangBei.cpp) ---
// Null: no such equipment.
Ref<Goods> CreateZhuangBeiByTiaoJian(std::string_view gName_base, const ZhuangBeiMaking& how);
int CreateZhuangBeiJiPinZhi(int nandu, int qiangdu);                // the excellence, 10 at most
void GetZhuangBeiZhuShuXing(Goods& gObj, int nanDu, int jipinzhi);  // adds what its kind always has
List<Text> GetZhuangBeiZhuShuXingNameList(const Goods& gObj);       // and the names of that
int GetMaPiSuDuByPinJie(int currPinJie);                            // of a mount, by chance
std::string_view GetWuQiCiZhuiByType(std::string_view wType);       // what all weapons of a type bear
// One entry of an affix string, with the skill or race that it aims at. Empty: no such affix.
std::string GetCiZhuiStrByTiaoJian(std::string_view cName, int level_min, int level_max);
int GetMaxCiZhuiLevel(const Goods& gObj);  // of an affix that the item may bear
enum class QuZhi { 随机, 上限, 下限 };     // between the bounds, or one of them
// What an attribute is worth on this piece.
int GetZhuangBeiShuXingByTiaoJian(const Goods& gObj, const ZhuangBeiShuXingModel& shuXingModel, float jiaCheng,
                                  QuZhi getType);
// Rolls the attribute and writes it in place of what was there. False for a name that is none.
bool AddZhuangBeiShuXing(Goods& gObj, const ZhuangBeiShuXingModel& shuXingModel, float jiaCheng);
bool SetZhuangBeiShuXingValue(Goods& gObj, std::string_view shuxingName, int shuxingValue);
int JiSuanZhuangBeiShuXing(int val_base, int val_pinjie_jiacheng, int val_level_jiacheng, int currPinJie, int currLevel,
                           float jiaCheng, QuZhi getType, float minBeiLv);

// --- Sockets (GoodsKongWei.cpp) ---
// Of a piece in the bag, by their place. The texts are refusals, empty on success.
void SuiJiShengChengKongWei(Goods& gObj);                                      // those that a new piece has, by chance
std::string DoKaiKong(std::string_view gId, std::string_view gId_kaikongshi);  // one more
std::string XiangQianBaoShi(std::string_view gId, int currKongIndex, std::string_view gId_baoshi);
// Stones and gems come out one grade lower, if they don't turn to dust. Adds to the list what there is to show.
std::string ChaiChuBaoShi(std::string_view gId, int currKongIndex, GoodsList& gList_get);
inline int GetMoneyNeed_xiangqian(int baoshiPinJie) { return 50 * baoshiPinJie * baoshiPinJie + 50; }
inline int GetMoneyNeed_chaichu(int baoshiPinJie) { return 100 * baoshiPinJie * baoshiPinJie + 100; }
// What the gems' colours make together, up to the first empty socket.
List<Ref<Skill_BeiDong>> GetZuHeSkillByXiangQian(const List<Ref<KongWeiModel>>& list_kongwei);
int GaiLvFuZhuBaoShiDel(std::string_view bName);  // the chance of dust, in percent: for an auxiliary stone
int GaiLvGeSeBaoShiDel(int bPinJie);              // and for a coloured gem

// --- Corruption of a piece in the bag (GoodsFuHua.cpp): what it did, or a refusal that begins "错误：" ---
std::string FuHuaZuoQi(std::string_view gId);
std::string FuHuaZhuangBei(std::string_view gId);
int GetFuHuaBaiFenBiBySuiJi();
std::string GetFuHuaShuoMing(std::string_view shuXingName, int val_fuhua);

// --- Equipment with a name of its own (GoodsTeShu.cpp) ---
// Null: no such piece. The excellence is fix_jipinzhi at least.
Ref<Goods> CreateZhuangBeiByGName_special(std::string_view gName, int nanDu, int qiangdu, int fix_jipinzhi);

// --- Treasure (GoodsBaoZang.cpp) ---
GoodsList GetGoodsListByKaiBaoXiang(int gLevel, int currCount);  // in so many chests, the gold first
GoodsList GetGoodsListByCangBaoTu();                             // where a map leads
GoodsList GetGoodsListByFuHuaLieXie(int currQiangDu);            // behind a rift; nothing where it has no strength
List<Text> GetZhuangBeiCiZhuiList();     // the special affixes that treasure maps and exchanges give
List<Text> GetTeShuJiNengShiNameList();  // the skills on the stones that lie behind rifts

// --- Equipment of old saves (GoodsXiuFu.cpp) ---
void ShuaXinWanJiaZhuangBei();  // all that the player has
void TryXiuFuZhuangBei(Goods& gObj);
void TryGetOneShuXing(Goods& gObj, float val_shuxingxishu);  // the first that it lacks

// --- As players see them (GoodsNames.cpp) ---
std::string GetGoodsShowName(const Goods& gObj);
std::string GetGoodsShowName_ByBaseName(std::string_view gName_base);          // empty: no such goods
std::string GetGoodsMsg(const Goods& gObj);                                    // all that there is to tell, in lines
List<Ref<ShiWuDuiHuanModel>> CreateJunLiangDuiHuanList();                      // food for rations, on the player's side
int GetGoodsJiaZhi(const Goods& gObj);                                         // what one piece sells for
int GetXiaoGuoValueByGObj_base(const Goods_Base& gObj_base);                   // the "{30}" of its description
std::string GetGoodsDesc(const Goods_Base& gObj_base);                         // with that number in blue
inline int GetSkilShiLevelByPinJie(int currPinJie) { return 2 * currPinJie; }  // of the skill in a stone
int GetZhuanYeValueByGoodsName(std::string_view gName_base);                   // points for a trade profession
inline int GetZhuanYeValueByGoodsLevel(int goodsLevel) { return 5 * goodsLevel; }
List<Ref<GoodsMoveModel>> GetGoodsMoveListByGoodsList(const GoodsList& list_goods);

// --- Equipment as players see it (ZhuangBeiMsg.cpp) ---
// The whole sheet. Compared with another piece, each attribute tells by how much it differs.
std::string GetZhuangBeiShowMsg(const Ref<Goods>& gObj, const Ref<Goods>& gObj_duibi = {});
std::string GetShuXingShowMsg(std::string_view shuXingName, float shuXingValue, float shuXingValue_duibi,
                              std::string_view showDesc);
OrderedMap<int> GetZhuangBeiShuDingDicList(const Goods& gObj);  // what it adds, by name
bool CheckZhuangBeiHasNaiJiuDu(const Goods& gObj);              // whether it wears out

// --- Recipes (GoodsPeiFang.cpp; by name and by type: PeiFangCatalogue) ---
// Those of a type that the player has learned, in the order of learning.
List<Ref<PeiFangModel>> GetPeiFangListByTiaoJian(std::string_view currType);

// --- What equipment gives to its wearer (GoodsSkills.cpp) ---
// Affixes, gems, what their colours make together, and the enchantment; or affixes only.
inline constexpr bool kOnlyCiZhui = true;
List<Ref<Skill_BeiDong>> GetBeiDongListFromZhuangBei(const Ref<Goods>& gObj, bool isOnlyCiZhui = false);
List<Ref<Skill_ZhuDong>> GetZhuDongListFromZhuangBei(const Ref<Goods>& gObj, int skillLevel_ewai = 0);
void JinYongZhuangBeiSkill(std::string_view gId, std::string_view skillName);  // off when it is on, and back

}  // namespace GoodsManager
