// New goods, in no storage yet.
#pragma once

#include <string_view>

#include "game/goods/CangKu.h"
#include "model/Fwd.h"

namespace GoodsManager {

Ref<Goods> CreateGoodsObjByGoodsBase(const Ref<Goods_Base>& gObj_base, int gCount);
// Also "传送卷轴_region", "配方_product" and "生命契约_number". Null: no such goods.
Ref<Goods> CreateGoodsObjByGNameBase(std::string_view gName_base, int gCount);
// "月布_2,丝绸_1", so many times. What follows a goods without a number is not read.
GoodsList CreateGoodsListByStr(std::string_view goodsStr, int times = 1);
Ref<Goods> CreateGoodsObjByMoney(int gCount);  // gold, paid out when it is added
Ref<Goods> CreateGoodsObjByChuanSongJuanZhou(std::string_view quyuName, int gCount);
Ref<Goods> CreateGoodsObjByWork(std::string_view gName, std::string_view gImg_no, int gCount);  // for a work alone
// The best of a type for this level. Null: none.
Ref<Goods> GetGoodsObjAutoByGType(std::string_view gType, int currLevel, int gCount);
// A scroll that a work begins with. Without a picture or a name it looks like any other.
Ref<Goods> CreateGoodsObjByWorkJuanZhou(std::string_view workName, std::string_view goodsImgNo,
                                        std::string_view goodsName);
Ref<Goods> CreateGoodsObjByPeiFang(std::string_view peifangName);
Ref<Goods> CreateGoodsObjByFuMoPeiFang(const PeiFangModel& currPeiFang);        // the recipe of an enchantment
void SetFuMoPeiFangLevel(Goods& gObj);                                          // reads the level from its name
Ref<Goods> CreateGoodsObjByJiNengShi(std::string_view skillName, int sPinJie);  // null for a grade beyond 1 to 5
Ref<Goods> CreateGoodsObjByFuZhuShi(std::string_view skillName, int sPinJie);
Ref<Goods> CreateGoodsObjByCiZhui(std::string_view cName);        // an affix, which goes to the spare ones
Ref<Goods> CreateGoodsObjByYuYan(std::string_view race);          // a book of its language
Ref<Goods> CreateGoodsObjByQiShu(std::string_view hModelName);    // null: nothing to learn from this model
Ref<Goods> CreateGoodsObjByShengMingQiYue(std::string_view hNo);  // of a companion, by its number
// A medal; with an own skill list where the type is 0. And the general one that a recipe makes.
Ref<Goods> CreateGoodsObjByZhiYeXunZhang(std::string_view currZhiYe, std::string_view zName, int pinJie, int level,
                                         std::string_view skillNameStr, int currType);
Ref<Goods> CreateGoodsObjByZhiYeXunZhangPeiFang(const PeiFangModel& pObj_temp);

}  // namespace GoodsManager
