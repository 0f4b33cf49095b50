#include "game/goods/GoodsShuaXin.h"

#include <algorithm>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/GuanQiaCatalogue.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsFuHua.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/goods/ZhuangBeiMsg.h"
#include "game/world/GuanQiaFuBen.h"
#include "model/Goods.h"
#include "model/GuanQia.h"

namespace {

using namespace GoodsManager;

bool CanShuaXin(const Goods& gObj) {
    return IsFreeZhuangBei(gObj) && gObj.GObj_base->GSort != GoodsSort::马匹 &&
           gObj.GObj_base->GSort != GoodsSort::副手 && !IsFuHua(gObj);
}

Ref<Goods> FindPiece(std::string_view gId) { return GetZhuangBeiById(gId, CanShuaXin); }

struct BeiLv {
    float least, most;
};
BeiLv GetBeiLv() {
    constexpr std::string_view kRaids[] = {"不归院冰库",   "不归院查房廊", "不归院缝合室", "不归院药圃",
                                           "不归院绷带房", "敲门神庙",     "大灶烟囱"};  // the hardest first
    constexpr int kHighest = 6;
    int qiangDu = 2, nanDu = 1;
    for (const std::string_view raid : kRaids)
        if (const auto record = currCunDang.list_FuBenData.Find(&FuBenModel::FName, raid);
            record && GuanQiaManager::GetTongGuanCount(*record, kHighest) > 0) {
            qiangDu = GuanQiaCatalogue::Find(raid)->GQiangDu;
            nanDu = GuanQiaCatalogue::Find(raid)->GNanDu;
            break;
        }
    const float least = float(qiangDu) * 0.3f + float(nanDu) * 0.05f + 0.9f;
    return {least, least + 0.3f};
}

int GetValue(const Goods& gObj, std::string_view shuXingName, float beiLv, QuZhi quZhi) {
    const auto model = Goods_BaseManager::CreateZhuangBeiShuXingModelByName(shuXingName);
    return model ? std::max(GetZhuangBeiShuXingByTiaoJian(gObj, *model, beiLv, quZhi), 1) : 0;
}

void Roll(const Goods& gObj, ShuaXin& shuaXin) {
    const auto [least, most] = GetBeiLv();
    while (shuaXin.found < 0 && int(shuaXin.rolled.size()) < shuaXin.most) {
        const Text name = MyTool::RollOneFromList(shuaXin.candidates);
        const float beiLv = float(MyTool::RollDianOne(Round(least * 100), Round(most * 100))) / 100;
        const int value = GetValue(gObj, name, beiLv, QuZhi::随机);
        shuaXin.rolled.push_back({name, value});
        shuaXin.found = shuaXin.FindWanted({name, value});
    }
}

}  // namespace

int ShuaXin::FindWanted(const ShuXing& shuXing) const {
    const auto found = std::ranges::find_if(wanted, [&](const ShuXing& each) {
        return each.value > 0 && each.name == shuXing.name && each.value <= shuXing.value;
    });
    return found == wanted.end() ? -1 : int(found - wanted.begin());
}

GoodsManager::GoodsList GoodsManager::GetShuaXinZhuangBeiList() { return GetBaoGuoList(CanShuaXin); }

List<Text> GoodsManager::GetCanGetShuXingList(const Goods& gObj) {
    const Goods_Base& base = *gObj.GObj_base;
    const std::string_view kind = base.GSort == GoodsSort::防具   ? "护具"
                                  : base.GSort == GoodsSort::饰品 ? "饰品"
                                                                  : std::string_view(base.GType);
    const auto own = GetZhuangBeiShuDingDicList(gObj);
    auto names = List<Text>::Empty();
    for (const auto& model : Goods_BaseManager::CreateZhuangBeiShuXingModelListAll())
        if (!own.Find(model->SName) && (model->SXianDing.empty() || model->SXianDing.find(kind) != Text::npos))
            names.push_back(model->SName);
    return names;
}

GoodsManager::FanWei GoodsManager::GetShuaXinFanWei(const Goods& gObj, std::string_view shuXingName) {
    const auto [least, most] = GetBeiLv();
    return {GetValue(gObj, shuXingName, least, QuZhi::下限), GetValue(gObj, shuXingName, most, QuZhi::上限)};
}

Action GoodsManager::GetShuaXinPrice(const Goods& gObj, int count) {
    Action price{.stack = Stack::First};
    if (NeedsXuanWo(gObj)) price.goods["灵能旋涡"] = count;
    price.goods["烈焰魔石"] = count;
    price.refusal = [goods = price.goods]() -> std::string {
        for (const auto& [name, needed, held] : Action{.goods = goods, .stack = Stack::First}.GetCosts()) {
            if (held >= needed) continue;
            if (needed > 1) return name + "数量不够";
            return Str("缺少", name, "，",
                       name == "灵能旋涡" ? "分解橙色装备可获得"
                                          : Str("配方", GuanQiaManager::GetFuBenShowName("大灶炉膛"), "副本掉落"));
        }
        return "";
    };
    return price;
}

Action GoodsManager::ShuaXinShuXing(const Ref<ShuaXin>& shuaXin) {
    const auto refusal = [=]() -> std::string {
        const auto gObj = FindPiece(shuaXin->gId);
        if (!gObj) return "找不到装备对象";
        const bool isThere = GetZhuangBeiShuDingDicList(*gObj).Find(shuaXin->name) &&
                             !GetZhuangBeiZhuShuXingNameList(*gObj).Contains(shuaXin->name);
        if (!isThere || shuaXin->candidates.empty()) return "没有可重置的属性！";
        return GetShuaXinPrice(*gObj, shuaXin->most).GetRefusal();
    };
    const auto act = [=] {
        const auto gObj = FindPiece(shuaXin->gId);
        Roll(*gObj, *shuaXin);
        void(GetShuaXinPrice(*gObj, int(shuaXin->rolled.size())).Do());  // there was enough for the most
        const auto& [name, value] = shuaXin->rolled.back();
        SetZhuangBeiShuXingValue(*gObj, shuaXin->name, 0);
        SetZhuangBeiShuXingValue(*gObj, name, value);
        Change<&CunDang::list_goods_baoguo>();
    };
    return {.refusal = refusal, .act = act};
}
