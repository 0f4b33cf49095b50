#include "game/goods/GoodsXiuFu.h"

#include <algorithm>

#include "catalogues/Goods_BaseManager.h"
#include "game/Kinds.h"
#include "game/goods/CangKu.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsZhuangBei.h"
#include "model/Goods.h"
#include "model/ShuXing.h"

using shuxing::S;

void GoodsManager::ShuaXinWanJiaZhuangBei() {
    constexpr std::string_view kSorts[] = {"防具", "饰品", "马匹"};
    for (const int cangkuType : {kBaoGuo, kCangKu, kJunTuanCangKu}) {
        for (const auto& gObj : *GetStorage(cangkuType))
            if (gObj->GObj_base && gObj->GZhuangBeiMsg &&
                std::ranges::count(kSorts, std::string_view(gObj->GObj_base->GSort)))
                TryXiuFuZhuangBei(*gObj);
        SaveGoodsList(cangkuType);
    }
}

void GoodsManager::TryXiuFuZhuangBei(Goods& gObj) {
    const float factor = gObj.GObj_base->GSort == GoodsSort::副手 ? 1.4000001f : 1.9000001f;
    S& shuXing = *gObj.GZhuangBeiMsg->GFuJiaShuXing;
    for (const auto field : shuxing::kGong)
        if (shuXing.*field > 0) {
            shuXing.*field = 0;
            TryGetOneShuXing(gObj, factor);
        }
}

void GoodsManager::TryGetOneShuXing(Goods& gObj, float val_shuxingxishu) {
    constexpr std::pair<const char*, shuxing::Field> kOffered[] = {
        {"命中", &S::HMingZhong}, {"暴击", &S::HBaoJi},  {"暴伤", &S::HBaoShang}, {"追击", &S::HZhuiJi},
        {"反击", &S::HFanJi},     {"闪避", &S::HShanBi}, {"反伤", &S::HFanShang}};
    for (const auto& [name, field] : kOffered) {
        if ((*gObj.GZhuangBeiMsg->GFuJiaShuXing).*field != 0) continue;
        if (const auto model = Goods_BaseManager::CreateZhuangBeiShuXingModelByName(name))
            AddZhuangBeiShuXing(gObj, *model, val_shuxingxishu);
        return;
    }
}
