// Goods and equipment.
#pragma once

#include "model/Fwd.h"

// One item or stack of items.
struct Goods {
    Text GId;                          // identity, a new GUID when the item is made
    Text GName_base;                   // catalogue key of the item (the row's GName_Base)
    Text GImg_replace;                 // icon name used instead of the row's GImg_No when not empty
    Ref<Goods_Base> GObj_base;         // the item's own copy of its catalogue row, saved with it
    Text GName;                        // shown name
    Text GFuJiaMsg;                    // what it is about: a scroll's region, a stone's skill …
    Ref<ZhuangBei_Msg> GZhuangBeiMsg;  // equipment block
    int GPinZhi = 0;                   // quality 1 to 6
    int GCount = 0;                    // number of pieces in the stack
    Text GPosition;                    // where the item is: "0" = loose in its storage
    int GIsLock = 0;                   // 1: locked by the player
    Text GDataTemp;                    // scratch text of the screens
};

// The equipment block of an item.
struct ZhuangBei_Msg {
    int GIsSuiJi = 0;                      // 1 for randomly made equipment
    int GCount_xing = 0;                   // strengthening stars
    int GJiPinValue = 0;                   // excellence, 0 to 10
    int GNanDu = 0;                        // difficulty of the source the item came from, as given to the maker
    int GQiangDu = 0;                      // strength of the source, set for named special equipment
    int GCount_CiZhuiJiaCheng = 0;         // number of extra affixes asked for when the item was made
    int GQiHeDu = 0;                       // fit degree ("契合度")
    Ref<HShuXing> GFuJiaShuXing;           // the item's bonus attributes
    Text GCiZhuiStr;                       // affixes
    Text GCiZhuiStr_FuMo;                  // the enchantment
    int GTaoZhuangValue = 0;               // set value
    List<Ref<KongWeiModel>> GKongWeiList;  // sockets, in order
    Text GKongWeiZuHeSkill;                // gem-combination passives made active by the colours in the sockets
    int GNaiJiu = 0;                       // durability, down to 0. Only weapons and armour
    Text GZhiYeXianDing;                   // the one profession that may wear the item
};

// One socket of an equipment item.
struct KongWeiModel {
    Text KType;             // "普通" (for gems), "技能" or "辅助" (for their stones)
    Text KColor;            // of the gem; "黑": empty
    Text KBaoShiName;       // name of the gem set in the socket
    int KBaoShiPinJie = 0;  // grade (quality) of that gem
    Text KSkillName;        // the socket's skill as name, "_" and level
};

// A row of the goods catalogue, copied into each item.
struct Goods_Base {
    Text GSort;          // sort, one of 9: "武器", "副手", "防具", "饰品", "马匹" (the equipment sorts)
    Text GType;          // type within the sort
    Text GName_Base;     // catalogue key and base name
    int GLevel = 0;      // item level
    int GJiaZhi = 0;     // base value in gold
    int GPinZhi = 0;     // the row's quality, 1 to 6
    Text GDesc;          // description
    Text GImg_No;        // icon name (under "Img_Goods/")
    int GCanDieJia = 0;  // 1: stackable
};

// A recipe, built by the recipe catalogue.
struct PeiFangModel {
    Text Id;              // identity
    Text PType;           // "附魔", "食物", "武器", …
    Text PGoodsName;      // catalogue key of the product
    int PMoney_need = 0;  // gold per piece made
    Text PGoodsStr_need;  // materials per piece
    Text PGetWay;         // how the recipe is learned: "教堂学习" (from a trainer) or "掉落配方"
    Text PXianDing;       // of an enchantment: the sorts of equipment that take it; empty: all
    Text PFuJiaMsg;       // of an enchantment: the passive that it gives, packed
    int PGoodsLevel = 0;  // the product's level, filled by the crafting list to sort by it
};

// One equipment attribute of the catalogue's attribute table.
struct ZhuangBeiShuXingModel {
    Text SName;                 // attribute name
    int SValue_base = 0;        // base value
    int SValue_level_add = 0;   // percent of the base value added per item level
    int SValue_pinjie_add = 0;  // percent added per grade
    Text SXianDing;             // equipment types or sorts that may carry the attribute
    int SLevel_min = 0;         // lowest item level that may carry the attribute
};

// A name prefix of equipment.
struct ZhuangBeiQianZhui {
    Text CType;           // "属性前缀" (attribute prefix) or "词条前缀" (affix prefix)
    Text CName;           // the prefix word put before the base name
    Text CCiTiao_BiXuan;  // the attribute or affix that always comes with the prefix
    Text CCiTiaoStr;      // the attributes or affixes the prefix favours, joined by ","
    Text CXianDing;       // equipment types the prefix applies to, joined by ","
};

// One fly-in notice shown when items are gained.
struct GoodsMoveModel {
    Text Img_no;   // icon name (the coin icon for gold)
    Text Content;  // the notice line
};

// One entry of the spare-affix store.
struct GoodsCiZhui {
    Text CType;      // "套装" for a set affix (a name ending in "·套"), otherwise "特殊"
    Text CName;      // affix (passive) name
    int CCount = 0;  // number held
};

// One entry of the gem store.
struct GoodsBaoShiModel {
    Text GType;       // "技能石", "辅助石", "强化石" or "各色宝石", from the end of the gem's name
    Text GName;       // catalogue key of the gem
    int GCount = 0;   // number held
    Text GSkillName;  // the skill a skill or aux stone carries
    int GPinJie = 0;  // grade
};

struct GoodsZhiDing {
    Text ZId;                          // identity (GUID text)
    Text ZType;                        // "装备", "物品" (by its exact name) or "关键字" (part of a name)
    Text ZName;                        // the item's name or the keyword; of equipment rules "装备过滤"
    Text ZZhuangBeiKey;                // for equipment: what its name must contain
    List<Ref<ComModel>> ZShuXingList;  // for equipment: attributes, and the least of each
    List<Text> ZCiZhuiList;            // for equipment: the affixes that it must all have
    int ZJiPinZhi_min = 0;             // for equipment: the least excellence
    int ZIsFanZhuan = 0;               // 1: what matches is refused (not for equipment)
};

// One auction offer.
struct GoodsPaiMai {
    Text Id;                // identity (GUID text)
    Text HFromId;           // identity of the seller
    Text HFromName;         // seller's shown name (a random Chinese name)
    float PDayShengYu = 0;  // days left, in game time
    Ref<Goods> PGoodsObj;   // the offered goods
    int PPrice = 0;         // price per piece in gold
};
