// What the player owns: three storages of goods.
//
// A storage's number is 0 for the bag, 1 for the warehouse, 2 for the legion's. A goods' position is "0" while it lies
// free, the wearer's HId while it is worn (it stays in the bag), or "0_包裹" for a container that enlarges storage 0.
#pragma once

#include <string>
#include <string_view>

#include "catalogues/PeiFangCatalogue.h"
#include "core/BaseClass.h"
#include "model/Goods.h"

class GoodsManager : public BaseClass<GoodsManager>, public PeiFangCatalogue {
public:
    using GoodsList = List<Ref<Goods>>;

    // --- Storages (GoodsCunChu.cpp) ---
    void ReadGoodsList(int cangkuType);
    void SaveGoodsList(int cangkuType);
    void ReadGoodsBaoShiList();  // the gem box
    void SaveGoodsBaoShiList();
    void ReadGoodsCiZhuiList();  // the spare affixes
    void SaveGoodsCiZhuiList();

    bool CheckIsZhuangBei(const Ref<Goods::Goods_Base>& gObj_base);
    Ref<Goods> CloneGoodsObj(const Ref<Goods>& gObj);  // shares nothing with its source

    // All that meet the conditions; an empty text or 0 sets none. By a hero's HId: what its current set wears.
    GoodsList GetGoodsListByTiaoJian(std::string_view gPosition, std::string_view gSort, std::string_view gType,
                                     int gPinZhi, std::string_view gName_base, int level_begin, int level_end,
                                     int cangkuType);

    // --- Recipes (GoodsPeiFang.cpp; by name and by type: PeiFangCatalogue) ---
    // Those of a type that the player has learned, in the order of learning.
    List<Ref<Goods::PeiFangModel>> GetPeiFangListByTiaoJian(std::string_view currType);
};
