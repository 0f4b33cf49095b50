// Random equipment.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

// How a piece of random equipment is made.
struct ZhuangBeiMaking {
    int gPinZhi = 1;
    int nanDu = 1;
    int count_cizhuiJiaCheng = 0;  // further affixes
    int min_jipinzhi = 0;          // its excellence at least
    int qiangdu = 0;
};

namespace GoodsManager {

// Null: no such equipment.
Ref<Goods> CreateZhuangBeiByTiaoJian(std::string_view gName_base, const ZhuangBeiMaking& how);
int RollNanDu();                                                    // of what a smith makes, as the legion's craft goes
int CreateZhuangBeiJiPinZhi(int nandu, int qiangdu);                // the excellence, 10 at most
void GetZhuangBeiZhuShuXing(Goods& gObj, int nanDu, int jipinzhi);  // adds what its kind always has
List<Text> GetZhuangBeiZhuShuXingNameList(const Goods& gObj);       // and the names of that
int GetMaPiSuDuByPinJie(int currPinJie);                            // of a mount, by chance
std::string_view GetWuQiCiZhuiByType(std::string_view wType);       // what all weapons of a type bear
// One entry of an affix string, with the skill or race that it aims at. Empty: no such affix.
std::string GetCiZhuiStrByTiaoJian(std::string_view cName, int level_min, int level_max);
int GetMaxCiZhuiLevel(const Goods& gObj);  // of an affix that the item may bear
bool IsWeiYi(const Goods& gObj);           // a legend that isn't of the common make: a party can wear only one
bool NeedsXuanWo(const Goods& gObj);  // standard equipment of the fifth grade: each change takes a "灵能旋涡", too
enum class QuZhi { 随机, 上限, 下限 };  // between the bounds, or one of them
// What an attribute is worth on this piece.
int GetZhuangBeiShuXingByTiaoJian(const Goods& gObj, const ZhuangBeiShuXingModel& shuXingModel, float jiaCheng,
                                  QuZhi getType);
// Rolls the attribute and writes it in place of what was there. False for a name that is none.
bool AddZhuangBeiShuXing(Goods& gObj, const ZhuangBeiShuXingModel& shuXingModel, float jiaCheng);
bool SetZhuangBeiShuXingValue(Goods& gObj, std::string_view shuxingName, int shuxingValue);
int JiSuanZhuangBeiShuXing(int val_base, int val_pinjie_jiacheng, int val_level_jiacheng, int currPinJie, int currLevel,
                           float jiaCheng, QuZhi getType, float minBeiLv);

}  // namespace GoodsManager
