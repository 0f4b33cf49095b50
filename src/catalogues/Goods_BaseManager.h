// The goods templates that every item is made from, and what equipment rolls its attributes and name with.
//
// Each call builds fresh records, which belong to the caller. The rows stand in content/goods*.tsv, attributes.tsv,
// prefixes.tsv and named_equipment.tsv.
#pragma once

#include <string_view>
#include <vector>

#include "model/Fwd.h"

// A piece of equipment with a name of its own, made from a standard one.
struct ZhuangBeiTeShu {
    struct ShuXing {
        int HShuXing::*field;
        int value = 0;
        bool isAdded = false;             // to what was rolled, instead of replacing it
        int HShuXing::*source = nullptr;  // the attribute that turns into this one; null: the value counts
    };
    std::string_view gName, gName_base;
    int pinZhi = 0;
    std::string_view ciZhui;          // affixes, joined by ","
    std::string_view shuXing;         // attributes to roll; "血量_2" makes it and all that follow stronger by 2
    bool isJiPin = false;             // always of excellence 10
    bool isByQiangDu = false;         // grows with the strength of the place where it is found
    std::string_view zhiYe;           // who alone may wear it; empty: everybody
    std::string_view ciZhuiStr;       // the affixes with fixed levels; empty: they are rolled
    std::vector<ShuXing> shuXingStr;  // attributes with fixed values
};

namespace Goods_BaseManager {

using TemplateList = List<Ref<Goods_Base>>;

Ref<Goods_Base> CreateGoodsBaseByName_base(std::string_view gName_base);  // null: no such goods
// In the order of the table. An empty sort or type matches any.
TemplateList CreateGoodsBaseListByTiaoJian(std::string_view gSort, std::string_view gType);
// The highest level that is not above maxLevel, the first among equals; null when there is none.
Ref<Goods_Base> CreateGoodsBaseObjForMaxLevel(std::string_view gSort, std::string_view gType, int maxLevel);
// Any equipment but mounts within the levels, of this sort if one is given; a bound below 1 is none. Null when
// nothing lies within.
Ref<Goods_Base> CreateGoodsBaseBySuiJi(std::string_view gSort, int level_min, int level_max);

const ZhuangBeiTeShu* GetZhuangBeiTeShu(std::string_view gName);  // null: no such piece
const std::vector<ZhuangBeiTeShu>& GetZhuangBeiTeShuAll();        // in the order of the table

// The 34 attributes that equipment can roll; by name also the 8 against control.
List<Ref<ZhuangBeiShuXingModel>> CreateZhuangBeiShuXingModelListAll();
Ref<ZhuangBeiShuXingModel> CreateZhuangBeiShuXingModelByName(std::string_view sName);  // null: unknown

// "属性前缀" or "词条前缀".
List<Ref<ZhuangBeiQianZhui>> CreateZhuangBeiQianZhuiModelListByType(std::string_view currType);
// The affix prefixes that go well with an attribute prefix.
List<Text> CreateZhuangBeiQianZhuiModelNameListByQianZhuiName(std::string_view qianZhuiName);

}  // namespace Goods_BaseManager
